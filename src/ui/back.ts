/** Something that a page opens step by step, and that the browser's Back undoes before it leaves the page. */
export interface Way {
  /** how many steps there are to undo now */
  depth(): number;
  /** undoes the last one */
  back(): void;
  /** it lies over the page, so its steps are undone before the page's own */
  above?: boolean;
}

const ways: Way[] = [];

/** How many entries of the browser's history lie between the page's first one and the open one. */
let place = 0;

const depth = () => ways.reduce((sum, way) => sum + way.depth(), 0);

/**
 * To be called when a step of a way may have been taken: Back needs an entry for each. What was closed by hand leaves
 * its entry behind, which then serves the next step.
 */
export function stepTaken(way: Way): void {
  if (!ways.length) {
    place = stepOf(history.state);
    history.scrollRestoration = "manual"; // an entry may be older than what the page shows there
    addEventListener("popstate", goBack);
  }
  if (!ways.includes(way)) ways[way.above ? "unshift" : "push"](way);
  addEntries();
}

function addEntries() {
  while (place < depth()) history.pushState({ step: ++place }, "");
}

function goBack({ state }: PopStateEvent): void {
  const before = place;
  place = stepOf(state);
  if (place > before) return; // forwards, where nothing is kept
  if (!depth()) {
    history.back(); // the entry of something that is closed already: on to the page before
    return;
  }
  // One step, or as many as entries were passed. Whoever is kept from leaving stays where they are.
  let left: number;
  do {
    left = depth();
    ways.find((way) => way.depth() > 0)?.back();
  } while (depth() > place && depth() < left);
  addEntries();
}

function stepOf(state: { step?: unknown } | null): number {
  return Number(state?.step) || 0;
}
