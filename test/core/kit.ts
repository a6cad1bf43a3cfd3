import type { LocationRecord } from "../../src/contract/places.ts";

export const beijing: LocationRecord = {
  id: "1101",
  label: "北京市中心",
  latitude: 39.9,
  longitude: 116.4,
  timezoneOffsetMinutes: 480,
  timeZone: "Asia/Shanghai",
  countryCode: "CN",
  level: "city",
  provinceCode: "11",
  cityCode: "1101",
};

/** So far north that in summer the Sun sets after midnight. */
export const fairbanks = { latitude: 64.8378, longitude: -147.7164, timezoneOffsetMinutes: -480 };
