/**
 * The cycle operations of `VPL_ENGINE`. Each waits for the panel's reading of the current profile, then takes its answer
 * from the records that the panel and the map keep.
 */
import { INSIGHT_SECTIONS } from "../../../../content/cycles/insights.ts";
import type {
  AstroMap,
  AstroMapAnswer,
  CycleAnalysis,
  CycleCityList,
  CycleInsight,
  CycleMapView,
  InsightItem,
} from "../../../contract/cycles.ts";
import { requireProfile } from "../frame/interface/current.ts";
import { moduleOf } from "../frame/interface/module.ts";

/**
 * Returns the theme just as it was asked for, undefined included, while the map itself is shown
 * under "all" when none is given. cycleCities differs: it returns the theme the map reports.
 */
export async function cycleMapTheme(theme?: string): Promise<CycleMapView> {
  await readPanel();
  return { theme, ...markup(await mapUnder(theme || "all")) };
}

export async function cycleCities(theme?: string): Promise<CycleCityList> {
  requireProfile("请先建立出生档案");
  await readPanel();
  const map = await mapUnder(String(theme || "all"));
  return {
    theme: map.theme,
    items: ranked(map),
    themesHTML: map.themesHTML,
    summary: map.summary,
    profile: map.profile,
  };
}

/**
 * The three map sections are answered from the map, every other name from the panel's texts.
 * Before a first successful reading shown() gives null, so the texts are empty and so is the list
 * of items.
 */
export async function cycleInsight(section = "advice"): Promise<CycleInsight> {
  requireProfile("请先在“我的”完成出生档案。");
  const texts = (await readPanel())?.texts ?? {};
  if (section === "map" || section === "cities" || section === "reading") return mapInsight(section);
  // An unknown name falls back to "advice" and the answer says so in its section. Own keys are
  // tested, so an inherited name such as "toString" falls back too.
  const known = Object.hasOwn(INSIGHT_SECTIONS, section) ? (section as keyof typeof INSIGHT_SECTIONS) : "advice";
  return { section: known, items: items(INSIGHT_SECTIONS[known].map(([label, id]) => [label, texts[id]])) };
}

/**
 * No theme is passed, so the choice is left to the map. The plain map section also carries the
 * drawing.
 */
async function mapInsight(section: "map" | "cities" | "reading"): Promise<CycleInsight> {
  const map = await mapUnder();
  if (section === "cities") return { section, items: ranked(map) };
  if (section === "reading") {
    const texts = [
      ["把地图读得更像你自己", map.fusion],
      ["主题摘要", map.summary],
      ["核对提示", map.audit],
    ] as const;
    return { section, items: items(texts) };
  }
  const texts = [["地图主题", map.summary] as const, ["核对提示", map.audit] as const];
  return { section, items: items(texts), themesHTML: map.themesHTML, ...markup(map) };
}

/**
 * Waits for the refresh before taking the record; if the reading fails, the rejection passes on to
 * the caller.
 */
async function readPanel() {
  const panel = moduleOf("VesperCycleAnalysis", "周期") as CycleAnalysis;
  await panel.render();
  return panel.shown();
}

/** Prepared for the current profile, then drawn and answered in one go. */
async function mapUnder(theme?: string): Promise<AstroMapAnswer> {
  const map = moduleOf("VesperAstroMap", "周期") as AstroMap;
  await map.prepare();
  return map.show(theme);
}

/**
 * Picks out the four drawing fields, so that spreading them cannot overwrite a section, theme or
 * items set beside them.
 */
function markup({ mapSVG, mapCardsHTML, fusionHTML, legend }: AstroMapAnswer) {
  return { mapSVG, mapCardsHTML, fusionHTML, legend };
}

/**
 * Ranks come from the position, so index 0 is labelled 第 1 名, and the basis closes the list. They
 * are given before empty texts are dropped: an empty second city would leave ranks 1 and 3.
 */
function ranked({ cities, basis }: AstroMapAnswer): InsightItem[] {
  return items([...cities.map((text, index) => [`第 ${index + 1} 名`, text] as const), ["排序依据", basis]]);
}

/** An empty text says nothing and is left out. */
function items(texts: readonly (readonly [label: string, text?: string])[]): InsightItem[] {
  // Returns one item or none for each pair, which flatMap joins in the given order.
  return texts.flatMap(([label, text]) => (text ? [{ label, text }] : []));
}
