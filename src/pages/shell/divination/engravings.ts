/** The drawings before the three doors. Each stands until its model turns in its place. */
import type { CastFigure } from "../../../contract/geomancy.ts";
import { createSeededShieldChart } from "../../../core/geomancy/shield.ts";
import { onCircle, ticks } from "../../../ui/engraving.ts";
import { html, type Markup } from "../../../ui/html.ts";

/**
 * The box sets the coordinates: "-300 -222 600 470" puts the origin 300 from the left and 222 from
 * the top, so a drawing can be laid out around 0,0. Being decoration, it is hidden from screen
 * readers.
 */
const engraving = (box: string, content: Markup) =>
  html`<svg class="engraving" viewBox="${box}" aria-hidden="true">${content}</svg>`;

/** The zodiac on its band around the Sun, inside the rings of the heavens. */
export function astrolabe(): Markup {
  const signs = Array.from({ length: 12 }, (_, sign) => {
    // Each sign stands in the middle of its 30 degrees, on an ellipse halfway between the band's
    // two edges. Sign 0 is at 15 degrees: x is 167·cos 15° − 8 = 153.3 and y is 51·sin 15° − 8 =
    // 5.2. The 8 is half the symbol's width and centres it.
    const angle = ((sign * 30 + 15) * Math.PI) / 180;
    const [x, y] = [167 * Math.cos(angle) - 8, 51 * Math.sin(angle) - 8].map((value) => value.toFixed(1));
    // The y axis of SVG points down, so signs 0 to 5, at 15 to 165 degrees, form the lower half.
    // They are drawn full and the others faint, which makes the band look tilted in depth.
    const isNear = sign < 6;
    return html`<use href="#z-${sign}" x="${x}" y="${y}" width="16" height="16" opacity="${isNear ? 1 : 0.35}"/>`;
  });
  const rays = Array.from(
    { length: 16 },
    (_, ray) => `M${onCircle(0, 30, ray * 22.5)}L${onCircle(0, ray % 2 ? 38 : 46, ray * 22.5)}`,
  ).join("");
  return engraving(
    "-300 -222 600 470",
    html`<circle r="196"/><circle class="hair" r="188"/><path class="hair" d="${ticks(0, 196, 191, 184)}"/>
<g transform="rotate(-20)"><ellipse rx="188" ry="62"/><ellipse rx="146" ry="40" opacity=".7"/><g class="door__signs">${signs}</g></g>
<g transform="rotate(14)"><ellipse class="hair" rx="186" ry="30"/><ellipse class="hair" rx="62" ry="187"/><ellipse class="hair" rx="124" ry="187"/><ellipse class="hair" rx="187" ry="120"/><path d="M0-212V212" opacity=".6"/><path class="solid" d="M0-219l5 7-5 7-5-7zM0 205l5 7-5 7-5-7z"/></g>
<circle r="26" opacity=".7"/><path class="hair" d="${rays}"/><path class="solid" d="M0-11L11 0 0 11-11 0z"/>`,
  );
}

/** Four backs and the Star. */
export function cardFan(): Markup {
  // Each card turns about a point far below its own lower edge, 330 against 36, so one shape at
  // several angles opens like a hand of cards.
  const card = (turn: number, face: Markup) =>
    html`<g transform="rotate(${turn} 0 330)"><path class="door__card" d="M-66-196H66V36H-66Z"/><path class="hair" d="M-59-189H59V29H-59Z"/>${face}</g>`;
  const back = html`<path class="hair" d="M0-150L40-80 0-10-40-80ZM0-120L23-80 0-40-23-80Z"/><path class="solid" d="M0-86l6 6-6 6-6-6z"/>`;
  const rays = Array.from({ length: 8 }, (_, ray) => {
    const end = ray % 2 ? 38 : 50;
    return `M${onCircle(0, 24, ray * 45)}L${onCircle(0, end, ray * 45)}`;
  }).join("");
  const star = html`<g transform="translate(0 -96)"><circle r="20"/><path d="${rays}"/><path class="solid" d="M0-7l7 7-7 7-7-7z"/></g><path class="hair" d="M-59-18Q-28-30 0-18T59-18M-59-6Q-28-18 0-6T59-6M-59 6Q-28-6 0 6T59 6"/><text y="-168">XVII</text>`;
  // In SVG later shapes cover earlier ones, so this order is the stacking: the outer pair first,
  // then the inner pair, and the upright Star on top.
  return engraving("-300 -280 600 470", html`${[-26, 26, -13, 13].map((turn) => card(turn, back))}${card(0, star)}`);
}

/** A small shield chart, reckoned like every other. */
export function shieldOfPoints(): Markup {
  const { mothers, daughters, nieces, witnesses, judge } = createSeededShieldChart();
  const rows: [figures: CastFigure[], top: number, width: number, size: number][] = [
    [[...mothers, ...daughters], -163.8, 46, 5],
    [nieces, -69.6, 92, 5.6],
    [witnesses, 22.5, 176, 6.2],
    [[judge], 114.6, 0, 6.8],
  ];
  const points = rows.flatMap(([figures, top, width, size]) =>
    figures.flatMap(({ lines }, place) => {
      // Centres a row on x = 0. Eight figures 46 apart run from (0 − 3.5)·46 = −161 to 161; the
      // judge, alone in its row, stands at 0 whatever its width.
      const x = (place - (figures.length - 1) / 2) * width;
      return lines.flatMap((line, row) => {
        const y = top + row * size * 3.05;
        // A line of 1 is a single point on the axis, and a line of any other value is a pair, 1.85
        // sizes to each side: 9.25 for size 5.
        return (line === 1 ? [0] : [-1.85, 1.85]).map((aside) => rhomb(x + aside * size, y, size));
      });
    }),
  );
  return engraving(
    "-300 -222 600 470",
    html`<path d="M-190-196H190V4C190 118 96 182 0 212-96 182-190 118-190 4V-196Z"/><path class="hair" d="M-184-190H184V4C184 114 94 176 0 205-94 176-184 114-184 4V-190Z"/>
<path class="hair" d="M-184-92H184M-184 4H184M-160 98H160M0-190V98M-92-190V4M92-190V4M-138-190V-92M-46-190V-92M46-190V-92M138-190V-92"/><path class="solid" d="${points.join("")}"/>`,
  );
}

/**
 * The path starts at the top corner and runs right, down and left, so size is half the rhomb's
 * width and height.
 */
const rhomb = (x: number, y: number, size: number) =>
  `M${x.toFixed(1)} ${(y - size).toFixed(1)}l${size} ${size}-${size} ${size}-${size}-${size}z`;
