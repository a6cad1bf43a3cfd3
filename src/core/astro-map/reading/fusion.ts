/** The first city's traditional reading as it stands on its card. */

import type { RankedCity } from "../../../contract/astro-map.ts";
import { type EnochView, type FusionProfile, fusionProfile } from "../fusion.ts";
import { placeLabel } from "../places.ts";
import type { MapAsked } from "../reading.ts";

/** Which layers somebody wants to see; they change nothing of what is reckoned. */
export interface FusionLayers {
  /**
   * Passed on to fusionProfile, whereas the three switches below only decide which finished parts
   * are worded.
   */
  view: EnochView;
  guardian: boolean;
  enoch: boolean;
  kabbalah: boolean;
}

export interface FusionCard {
  title: string;
  lead: string;
  /**
   * Null unless both the card's name and its picture are there.
   */
  tarot: { name: string; image: string; alt: string; caption: string } | null;
  note: string;
  percentages: [label: string, share: string][];
  direction: string;
  layers: string;
  insights: { label: string; value: string; detail: string }[];
  index: string;
  /**
   * Stays empty when the profile has no chain, and fusionText then leaves the line out.
   */
  chain: string;
  boundary: string;
}

/**
 * Works out the whole profile first and only then applies the layer switches, so hiding a layer
 * leaves the total index as it was.
 */
export function fusionCard(first: RankedCity, asked: MapAsked, layers: FusionLayers): FusionCard {
  const { record, tarot } = asked;
  // Under `all` the city's own theme is used, which the ranking took from its nearest line.
  const theme = asked.theme === "all" ? first.theme : asked.theme;
  const profile = fusionProfile(first, theme, record, record.chart.location, layers.view, tarot);
  const { card, image, note, percentages } = profile.tarot;
  const name = card?.name;
  return {
    title: `第 1 名 · ${placeLabel(first.location)}`,
    lead: `${profile.resultSummary}先看看这条提醒和你的生活有没有关系。下面的传统对应可以慢慢读，不代表搬过去就会实现。`,
    tarot: name && image ? { name, image, alt: `韦特塔罗 · ${name}`, caption: `韦特塔罗：${name}` } : null,
    note: `${note}（象征分布，不是现实概率。）`,
    percentages: Object.entries(percentages).map(([label, share]) => [label, `${share}%`]),
    direction: profile.plainDirection,
    layers: layerLine(profile, layers),
    insights: insights(profile, layers),
    index: `传统对应匹配指数：${Math.round(profile.total)}/100（只表示本站的解释层组合，不是城市成功率或超自然强度）。`,
    chain: profile.fusionChain && `对应链：${profile.fusionChain}`,
    boundary: profile.traditionBoundary,
  };
}

/** Everything the card says, part after part. */
export function fusionText(card: FusionCard): string {
  const { title, lead, tarot, note, percentages, direction, layers, insights, index, chain, boundary } = card;
  // Each pair becomes one line, so a label 喜悦 with the share 20% reads "喜悦 20%".
  const shares = percentages.map((pair) => pair.join(" "));
  const why = insights.flatMap(({ label, value, detail }) => [label, value, detail]);
  return [title, lead, tarot?.caption, note, ...shares, direction, layers, ...why, index, chain, boundary]
    .filter(Boolean)
    .join("\n");
}

/**
 * Drops null, undefined, false and empty texts, which lets callers write a condition and its text
 * as one part without leaving a stray separator.
 */
const joined = (parts: (string | null | undefined | false)[], between = " · ") => parts.filter(Boolean).join(between);

/**
 * Builds one line of scores. The core score and the nearby line always appear, while each other
 * layer needs its switch; a layer that is switched on but has no data says so instead of
 * vanishing.
 */
function layerLine(profile: FusionProfile, shown: FusionLayers): string {
  const { guardianKey, guardianDirection, enoch, kabbalahDetail } = profile;
  const guardian = guardianKey
    ? joined([`守护对应 ${profile.guardianScore}/12`, guardianDirection?.label])
    : "守护对应：来源不足";
  // Three cases: a quarter was found and is scored; the enochiana view gives no score on purpose;
  // otherwise the source is lacking.
  const quarter = enoch
    ? `四方解释层 ${profile.enochScore}/8 · ${enoch.name}`
    : shown.view === "enochiana"
      ? "方位事实保留 · Enochiana 不作统一评分"
      : "方位层：来源不足";
  const sphere = kabbalahDetail ? `卡巴拉 ${profile.kabbalahScore}/10 · ${kabbalahDetail.path}` : "卡巴拉：标签层";
  return joined(
    [
      `天文核心 ${profile.coreScore}/70`,
      profile.lineLabel ? `实际靠近 ${profile.lineLabel}` : "线路待定",
      shown.guardian && guardian,
      shown.enoch && quarter,
      shown.kabbalah && sphere,
    ],
    "；",
  );
}

/**
 * Here a layer needs both its switch and its data, unlike in layerLine, where missing data still
 * gets a text. The order is fixed, and the combined reading closes the list even when all layers
 * are off.
 */
function insights(profile: FusionProfile, shown: FusionLayers): FusionCard["insights"] {
  const { guardianDirection, guardianStrength, enochDirection, bearing, enoch, kabbalahDetail, alignment } = profile;
  const found: FusionCard["insights"] = [];
  if (shown.guardian && guardianDirection) {
    const { label, angel } = guardianDirection;
    // Compared with null so that a strength of 0 is still shown as 0/100.
    const value =
      guardianStrength === null
        ? `方向：${label}`
        : `强度 ${guardianStrength}/100 · ${profile.guardianFrequency || "频率待定"}`;
    found.push({ label: "守护天使", value, detail: joined([label, angel, profile.guardianFrequencyNote]) });
  }
  // Depends on the direction and not on the quarter, so the real bearing is still told when no
  // quarter was matched.
  if (shown.enoch && enochDirection) {
    // A bearing of 0 is a valid value and shows as 0°; only null removes the degrees.
    const degrees = bearing !== null && `${Math.round(bearing)}°`;
    found.push({
      label: "城市方位",
      value: joined([enochDirection, degrees, profile.enochElement]),
      detail: enoch?.note ?? "保留出生地到城市的真实方位；Enochiana 视图不把它换算成统一城市分数。",
    });
  }
  if (shown.kabbalah && kabbalahDetail) {
    const { path, sphere, plain } = kabbalahDetail;
    found.push({ label: "卡巴拉路径", value: path, detail: `${sphere}。${plain}` });
  }
  return [...found, { label: "综合读法", value: alignment.label, detail: alignment.summary }];
}
