const CENTRE = 250;
const LETTERS = "אבגדהוזחטיכלמנסעפצקרשת";

const spot = (degrees: number, radius: number) => {
  const angle = (degrees * Math.PI) / 180;
  return `${round(CENTRE + radius * Math.sin(angle))} ${round(CENTRE - radius * Math.cos(angle))}`;
};
const round = (n: number) => Math.round(n * 10) / 10;

/** Strokes across a ring, from one radius to another. */
const marks = (degrees: number[], from: number, to: number) =>
  degrees.map((angle) => `M${spot(angle, from)}L${spot(angle, to)}`).join("");

const diamond = (radius: number) =>
  `M${CENTRE} ${CENTRE - radius}L${CENTRE + radius} ${CENTRE}L${CENTRE} ${CENTRE + radius}L${CENTRE - radius} ${CENTRE}Z`;

const steps = (step: number) => Array.from({ length: 360 / step }, (_, index) => index * step);
const hours = steps(30);
const minutes = steps(5).filter((angle) => angle % 30 !== 0);

/** The letters run against the clock, as Hebrew is read, and stand upright on their ring. */
const letters = [...LETTERS]
  .map((letter, index) => {
    const turn = round((-360 / LETTERS.length) * index);
    const [x, y] = spot(turn, 198).split(" ");
    return `<text x="${x}" y="${y}" transform="rotate(${turn} ${x} ${y})">${letter}</text>`;
  })
  .join("");

/** The engraving of the gate: two turning rings, the emblem, a sweep and two points on their orbits. */
export const sigil = `<div class="sigil"><svg class="engraving" viewBox="0 0 500 500" aria-hidden="true" focusable="false">
<g class="sigil__ring sigil__ring--outer"><circle cx="250" cy="250" r="244"/><path class="hair" d="${marks(minutes, 244, 236)}"/><path d="${marks(hours, 244, 226)}"/></g>
<g class="sigil__ring sigil__ring--inner"><circle cx="250" cy="250" r="218"/><circle class="hair" cx="250" cy="250" r="176"/>${letters}</g>
<g class="sigil__emblem"><circle cx="250" cy="250" r="168" stroke-dasharray=".1 6" stroke-linecap="round" stroke-width="1.6"/><path d="${diamond(168)}${diamond(141)}${diamond(98)}"/><path class="hair" d="${diamond(156)}${diamond(122)}${diamond(68)}M250 82V418M82 250H418"/><path class="solid" d="${diamond(26)}"/></g>
<path class="sigil__sweep hair" d="M250 250V6"/>
<g class="sigil__orbit"><circle class="solid" cx="250" cy="6" r="3.5"/></g><g class="sigil__orbit sigil__orbit--back"><circle class="solid" cx="250" cy="426" r="2.5"/></g>
</svg></div>`;
