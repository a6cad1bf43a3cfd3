import type { ForeignLevel } from "../../src/contract/places.ts";

/** What the places of a country are called in its count. */
export const LEVEL_WORDS: Record<ForeignLevel, string> = {
  county: "县级地区",
  "census-subdivision": "市镇等价地区",
  "local-authority": "地方行政区",
  municipality: "市区町村",
  "si-gun-gu": "市·郡·区",
  "planning-area": "规划区",
  district: "县区",
  lga: "地方政府区",
  "territorial-authority": "地方行政区",
  kreis: "县级行政区",
  dzongkhag: "宗级地区",
  "atoll-or-city": "环礁与城市",
  "district-or-dependency": "区与属地",
};

/** Countries whose places have no layer above them but the country. */
export const NATIONWIDE: ReadonlySet<ForeignLevel> = new Set(["dzongkhag", "atoll-or-city", "district-or-dependency"]);
