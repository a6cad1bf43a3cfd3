/*
 * Fills the tree page with values reckoned from a name or from a restored profile's chart, and
 * binds the controls that switch between the two. Opening paints the name mode at once; the
 * profile is asked for afterwards and takes over by itself if nobody has typed or chosen a mode by
 * then. Both modes pass through setMode, which repaints the badge, the figure and the four worlds
 * together. The function that open returns ends the typing timer, the figure's hover timer and the
 * atmosphere.
 */
import type { PublicRecord } from "../../../contract/engine.ts";
import { treeValuesFromChart, treeValuesFromName } from "../../../core/tree/values.ts";
import { arrive, wish } from "../../../ui/arrive.ts";
import { fill, html } from "../../../ui/html.ts";
import { $, $$ } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import type { Room } from "../frame/room.ts";
import { toast } from "../frame/toast.ts";
import { startAtmosphere } from "./atmosphere.ts";
import { bindFigure } from "./figure.ts";
import { DEFAULT_NAME, fourWorldsHTML, panelHTML } from "./view.ts";

const TYPING_PAUSE_MS = 550;

type Mode = "chart" | "name";

/** How the ten sephiroth stand in a chart or in a name. */
export const tree: Room = {
  view: panelHTML,
  open(host) {
    const field = $<HTMLInputElement>("#fwName", host)!;
    const chartButton = $<HTMLButtonElement>("#treeChartBtn", host)!;
    let name = DEFAULT_NAME;
    // Undefined until a profile with a chart has arrived; until then setMode reckons from the
    // name, whichever mode it is given.
    let person: { name: string; chart: PublicRecord["chart"] } | undefined;
    /** somebody has written or chosen something: from then on nothing changes by itself */
    let isTouched = false;
    let pause: ReturnType<typeof setTimeout> | undefined;
    const figure = bindFigure(host);

    function setMode(mode: Mode) {
      const shown = mode === "chart" ? person : undefined;
      $("#treeModeBadge", host)!.textContent = shown ? `本命盘实算 · ${shown.name}` : "姓名数值代理";
      for (const button of $$("[data-tree-mode]", host)) {
        button.setAttribute("aria-pressed", String(button.dataset.treeMode === mode));
      }
      const note = shown
        ? `依据「${shown.name}」的本命盘实算十源质象征指标；先补短板，再放大优势。`
        : "未建立出生档案时按姓名的希伯来辅音数值生成姓名代理指标；建立档案后可切换为本命盘实算。";
      figure.paint(shown ? treeValuesFromChart(shown.chart) : treeValuesFromName(name), note);
      // In chart mode the empty name makes showFourWorlds clear its place, because that block
      // weighs a name and not a chart.
      showFourWorlds($("#treeFourWorlds", host)!, shown ? "" : name);
    }

    function acceptName() {
      // Submitting may come before the typing pause is over; without this the waiting timer would
      // accept and paint the same name a second time.
      clearTimeout(pause);
      const entered = field.value.trim();
      // An empty or blank field leaves the last accepted name and the painted figure as they are.
      if (!entered) return toast("请输入希伯来名字");
      name = entered;
      setMode("name");
    }

    field.addEventListener("input", () => {
      isTouched = true;
      clearTimeout(pause);
      pause = setTimeout(acceptName, TYPING_PAUSE_MS);
    });
    $("#treeTools", host)!.addEventListener("submit", (event) => {
      event.preventDefault();
      acceptName();
    });
    for (const button of $$("[data-tree-mode]", host)) {
      button.addEventListener("click", () => {
        isTouched = true;
        clearTimeout(pause);
        const mode = button.dataset.treeMode as Mode;
        // Text that was still waiting for its pause is dropped with the timer, so the field shows
        // again the name the values are reckoned from.
        if (mode === "name") field.value = name;
        setMode(mode);
      });
    }

    setMode("name");
    arrive(chartButton, {
      load: async () => (await engineBridge()?.restoreProfiles())?.[0],
      show(latest) {
        if (!latest?.chart) return;
        person = { name: latest.user.name || "当前档案", chart: latest.chart };
        chartButton.disabled = false;
        chartButton.removeAttribute("title");
        if (!isTouched) setMode("chart");
      },
      failed: "",
      fail: () => {}, // the name remains
    });
    const still = startAtmosphere(host);
    return () => {
      clearTimeout(pause);
      figure.release();
      still();
    };
  },
};

/** A Hebrew name weighed in the four worlds; names in other letters have no place there. */
function showFourWorlds(place: HTMLElement, name: string): void {
  const clear = () => fill(place, html``);
  const engine = engineBridge();
  if (!name || !engine) {
    wish(place); // an earlier name's answer is no longer awaited
    clear();
    return;
  }
  arrive(place, {
    load: () => engine.fourWorlds(name),
    show: ({ values, overallScore, overallRating }) =>
      fill(place, fourWorldsHTML(values, overallScore, overallRating.label)),
    failed: "",
    fail: clear,
  });
}
