import { normalize360 } from "../angles.ts";

const SIGNS = ["白羊", "金牛", "双子", "巨蟹", "狮子", "处女", "天秤", "天蝎", "射手", "摩羯", "水瓶", "双鱼"];

/** A longitude with the short name of its sign; minutes are cut, never rounded up. */
export function shortDegree(longitude: number): string {
  const value = normalize360(longitude);
  const sign = Math.floor(value / 30);
  const within = value - 30 * sign;
  const minutes = Math.floor((within - Math.floor(within)) * 60);
  return `${SIGNS[sign]} ${Math.floor(within)}°${String(minutes).padStart(2, "0")}′`;
}
