/** What the day offers to wear, eat and carry, and its number: fixed for a person, a place and a date. */
import { ELEMENT_DATA } from "../../../content/fortune/elements.ts";
import { CARRY_BY_METRIC } from "../../../content/fortune/metrics.ts";
import type { ProfileRecord } from "../../contract/chart.ts";
import type { DailySuggestions, ElementProfile, MetricScore } from "../../contract/fortune.ts";
import type { LocationRecord } from "../../contract/places.ts";
import { DAY_MS } from "../sky/civil-day.ts";
import { stableHash, stablePick } from "../stable.ts";
import { winterOffset } from "../time/zones.ts";
import { locationFingerprint, profileFingerprint } from "./natal.ts";

/** The element of a sign, which may be followed by a degree; earth when it is none. */
export function elementForSign(sign: string): ElementProfile {
  const { fire, earth, air, water } = ELEMENT_DATA;
  return [fire, earth, air, water].find(({ signs }) => signs.some((name) => sign.startsWith(name))) ?? earth;
}

export function stableSuggestions(
  element: ElementProfile,
  personalElement: ElementProfile,
  seed: string,
  { weakest, strongest }: { weakest: MetricScore; strongest: MetricScore },
): DailySuggestions {
  const accessories = [...personalElement.accessories, ...element.accessories];
  return {
    accessory: `想搭点配饰，可以试试：${stablePick(accessories, seed, "accessory")}`,
    food: `今天的饮食灵感：${stablePick(element.foods, seed, "food")}`,
    carry: `给${weakest.label}留点照顾，可以带上：${stablePick(CARRY_BY_METRIC[weakest.key], seed, "carry")}`,
    scent: `喜欢花香的话，可以参考：${stablePick(personalElement.scents, seed, "scent")}`,
    rhythm: `${element.rhythm}；${strongest.label}相关的事先做，${weakest.label}这部分别赶着完成`,
  };
}

/** The day's two colours and one that the ascendant keeps; a repeated one is named once. */
export function dayColors(element: ElementProfile, personalElement: ElementProfile, ascendantSign: string): string[] {
  const own = personalElement.colors[stableHash(ascendantSign) % personalElement.colors.length];
  return [...new Set([...element.colors, own].map(([name]) => name))];
}

/** 1 to 9, one more each day, also across a change of clocks: the place counts with its winter time. */
export function stableLuckyNumber(record: ProfileRecord, location: Partial<LocationRecord>, dateKey: string): number {
  const { timeZone } = location;
  const timezoneOffsetMinutes = timeZone
    ? winterOffset(timeZone, Number(dateKey.slice(0, 4)))
    : location.timezoneOffsetMinutes;
  const place = locationFingerprint({ ...location, timezoneOffsetMinutes });
  const own = stableHash(`${profileFingerprint(record)}|${place}|daily-number-v2`) % 9;
  return ((own + Math.floor(Date.parse(dateKey) / DAY_MS)) % 9) + 1;
}
