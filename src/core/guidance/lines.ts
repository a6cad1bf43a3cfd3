/**
 * Takes the engine's lines about the day apart again. Each line is an item's whole text: label, value and reason run
 * together without anything between them, such as 木星巨蟹座 05°12′ · 逆行为什么：地心黄经 95.206°；…
 */
import { GUIDE_FACT_HEADS } from "../../../content/guidance/panels.ts";
import { GUIDE_PLANET_META } from "../../../content/guidance/planets.ts";

const WHY = "为什么：";
const DOT = " · ";
const PLANET = new RegExp(
  `^(${Object.keys(GUIDE_PLANET_META).join("|")})([^\\s·]{2,3}座)\\s*([\\d.]+°[\\d.]+′)\\s*·\\s*(顺行|逆行|接近留|留)`,
);

export interface GuidePlanet {
  name: string;
  sign: string;
  degree: string;
  state: string;
  /** Ecliptic, in degrees; unknown where the reason doesn't tell it. */
  longitude: number | null;
}

export interface GuideFact {
  label: string;
  value: string;
}

/** What a line doesn't say is empty. */
export interface GuideEvent {
  title: string;
  aspect: string;
  phase: string;
  timing: string;
  exact: string;
  window: string;
  why: string;
}

function guideSplitWhy(raw: unknown): { head: string; why: string } {
  const text = String(raw ?? "");
  const at = text.indexOf(WHY);
  if (at < 0) return { head: text.trim(), why: "" };
  return { head: text.slice(0, at).trim(), why: text.slice(at + WHY.length).trim() };
}

/** Null for a line that doesn't read as a planet's. */
export function guidePlanetStatus(raw: unknown): GuidePlanet | null {
  const { head, why } = guideSplitWhy(raw);
  const match = PLANET.exec(head);
  if (!match) return null;
  const [, name, sign, degree, state] = match;
  const longitude = /地心黄经\s*(-?[\d.]+)\s*°/.exec(why)?.[1];
  return { name, sign, degree, state, longitude: longitude === undefined ? null : Number(longitude) };
}

export function guideFactParts(raw: unknown): GuideFact {
  const { head } = guideSplitWhy(raw);
  const known = GUIDE_FACT_HEADS.find(([start]) => head.startsWith(start));
  if (known) return { label: known[1], value: head.slice(known[0].length).trim() };
  const [label, ...rest] = head.split(DOT);
  return { label: label || "今日天象", value: rest.join(DOT) || "—" };
}

/** An aspect is named with its phase while it is felt, and with its next exact moment before. */
export function guideEventParts(raw: unknown): GuideEvent {
  const { head, why } = guideSplitWhy(raw);
  const [title, named = "", ...after] = head.replace("下一次精确相位", `${DOT}$&`).split(DOT);
  const [, aspect, phase] = /^(.*?)(入相|出相|精确)?$/.exec(named)!;
  const rest = after.join(DOT);
  const find = (pattern: RegExp) => pattern.exec(rest)?.[1].trim() ?? "";
  return {
    title,
    aspect,
    phase: phase ?? "",
    timing: find(/(?:影响窗口内|下一次精确相位)(.*?)精确时刻/),
    exact: find(/精确时刻：([^；。]*)/),
    window: find(/影响窗口：([^。]*)/),
    why,
  };
}

export const guideSignShort = (sign: unknown): string => String(sign ?? "").replace(/座$/, "");
