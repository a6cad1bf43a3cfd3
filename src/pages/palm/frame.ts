/** Tells the page that shows the palm test in a frame how tall it is, and where its report begins. */

const SETTLED_MS = 120;
const REPORT_MS = 260;
const SMALLEST_CHANGE_PX = 2;

/** Only in a frame: alone, the page has nobody to tell. */
export function tellFrame(content: HTMLElement, report: HTMLElement): void {
  if (parent === window) return;
  const tell = (message: object) => parent.postMessage(message, "*");

  let told = 0;
  const tellHeight = () => {
    // The content's own height: the document is never lower than the frame that holds it.
    const height = Math.ceil(content.getBoundingClientRect().bottom + scrollY);
    if (!height || Math.abs(height - told) < SMALLEST_CHANGE_PX) return;
    told = height;
    tell({ type: "vpl-palm-height", height });
  };
  const settle = afterwards(SETTLED_MS, tellHeight);
  new ResizeObserver(settle).observe(content);
  addEventListener("load", tellHeight);

  const tellReport = afterwards(REPORT_MS, () => {
    scrollTo({ top: 0, behavior: "instant" }); // the page around it does the scrolling
    tell({ type: "vpl-palm-focus", top: report.getBoundingClientRect().top });
  });
  new MutationObserver(() => !report.hidden && tellReport()).observe(report, { attributeFilter: ["hidden"] });
}

/** Runs once things have been quiet for a while. */
function afterwards(ms: number, run: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  return () => {
    clearTimeout(timer);
    timer = setTimeout(run, ms);
  };
}
