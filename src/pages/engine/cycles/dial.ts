/** The year of life as a dial: the ring from birthday to birthday, the house as a sector, the age in the middle. */
import { toRadians } from "../../../core/angles.ts";
import type { ProfectionYear } from "../../../core/cycles/profection.ts";
import { html, type Markup } from "../../../ui/html.ts";

const MIDDLE = 150;

/** A point at so many degrees from the top, clockwise. */
function at(radius: number, degrees: number): string {
  const angle = toRadians(degrees);
  return [MIDDLE + Math.sin(angle) * radius, MIDDLE - Math.cos(angle) * radius]
    .map((part) => part.toFixed(1))
    .join(" ");
}

const arc = (radius: number, from: number, to: number) =>
  `M${at(radius, from)}A${radius} ${radius} 0 ${to - from > 180 ? 1 : 0} 1 ${at(radius, to)}`;
const spoke = (degrees: number) => `M${at(98, degrees)}L${at(122, degrees)}`;
const SPOKES = Array.from({ length: 12 }, (_, house) => spoke(house * 30)).join("");

export function yearDial({ age, house, start, end }: ProfectionYear, now: Date): Markup {
  const done = ((Number(now) - Number(start)) / (Number(end) - Number(start))) * 360;
  const [from, to] = [(house - 1) * 30, house * 30];
  const [x, y] = at(140, done).split(" ");
  return html`<circle class="hair" cx="150" cy="150" r="140"/><path class="done" d="${arc(140, 0, done)}"/><path d="M150 16V4"/><circle class="solid" cx="${x}" cy="${y}" r="4"/>
<g class="hair"><circle cx="150" cy="150" r="122"/><circle cx="150" cy="150" r="98"/><path d="${SPOKES}"/></g>
<path class="house" d="${arc(110, from, to)}"/><path d="${arc(122, from, to)}${spoke(from)}${spoke(to)}"/>
<text class="gauge__score" x="150" y="168">${age}</text><text class="gauge__unit" x="150" y="200">岁 · 第 ${house} 宫</text>`;
}
