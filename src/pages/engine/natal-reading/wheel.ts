/** The birth chart behind a reading: houses from the ascendant's sign at the left downwards, the topic's ones lit. */
import { GUIDE_PLANET_META } from "../../../../content/guidance/planets.ts";
import type { ChartRecord } from "../../../contract/chart.ts";
import type { AstrologyTopic } from "../../../contract/natal-reading.ts";
import { mod } from "../../../core/angles.ts";
import { byRelevance, placementsOf } from "../../../core/natal-reading/placements.ts";
import { onCircle, ticks } from "../../../ui/engraving.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { SIGN_OUTLINES } from "../../../ui/signs.ts";

/**
 * Middle of the drawing in viewBox units. The svg below repeats it as a literal 300 in its circles
 * and centre mark, so both have to change together.
 */
const CENTRE = 300;
/**
 * Radii from here down to CORE run inwards from the edge. SIGNS is half-way through the band
 * between FIELD and RIM, (205 + 262) / 2 being 233.5.
 */
const RIM = 262;
const SIGNS = 233;
const FIELD = 205;
const BODIES = 184;
const NAMES = 152;
const NUMERALS = 92;
const CORE = 70;
/**
 * Side of a drawn sign. The outlines are scaled by 26 / 24, and half of the side, 13, is taken off
 * each coordinate to centre the sign.
 */
const GLYPH = 26;
/** Two names closer than this would touch. */
const NAME_APART = 14;
/**
 * Indexed from 0 for the first house, while topic.houses counts from 1.
 */
const NUMBERS = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "XI", "XII"];

/** Degrees from the first house's beginning, which lies at the left. */
const at = (radius: number, degrees: number) => onCircle(CENTRE, radius, 180 - degrees);
/**
 * The two coordinates stay text, so arithmetic on them needs Number first.
 */
const xy = (radius: number, degrees: number) => at(radius, degrees).split(" ");

/**
 * Houses here are whole signs: an ascendant at 100° gives firstSign 3, and the first house begins
 * at 90°, not at the ascendant itself. The chart must have at least one placement, since lead is
 * read without a check.
 */
export function houseWheel(chart: ChartRecord, topic: AstrologyTopic): Markup {
  const placements = placementsOf(chart);
  const [lead] = byRelevance(placements, topic);
  const firstSign = Math.floor(chart.ascendant.longitude / 30);
  // With firstSign 3, a longitude of 95 becomes 5 and one of 80 becomes 350. The sorting matters
  // because apart compares direct neighbours.
  const bodies = placements
    .map(({ key, label, point }) => ({ key, label, degrees: mod(point.longitude - firstSign * 30, 360) }))
    .sort((a, b) => a.degrees - b.degrees);
  // Same order as bodies, so names[order] belongs to bodies[order]. Only the names move; the dots
  // and the lead's line keep the true degrees.
  const names = apart(bodies.map(({ degrees }) => degrees));

  // House 3 covers 60° to 90°: the outer arc runs forwards, a line goes in to the core, and the
  // inner arc returns with the opposite sweep flag. Thirty degrees keep the large-arc flag at 0.
  const lit = topic.houses.map((house) => {
    const [from, to] = [(house - 1) * 30, house * 30];
    return `M${at(FIELD, from)}A${FIELD} ${FIELD} 0 0 0 ${at(FIELD, to)}L${at(CORE, to)}A${CORE} ${CORE} 0 0 1 ${at(CORE, from)}Z`;
  });
  const spokes = NUMBERS.map((_, house) => `M${at(CORE, house * 30)}L${at(RIM, house * 30)}`).join("");

  // Later shapes cover earlier ones, so the lit houses come first and lie beneath the lines. Signs
  // wrap round the zodiac: firstSign 10 and index 5 give 15 % 12, sign 3.
  return html`<svg class="houses engraving" viewBox="20 20 560 560" role="img" aria-label="本命七曜与本题的宫位，由${lead.label}牵头">
<path class="houses__lit" d="${lit.join("")}"/>
<circle cx="300" cy="300" r="${RIM}" opacity=".7"/><circle cx="300" cy="300" r="${FIELD}" opacity=".5"/><circle class="hair" cx="300" cy="300" r="${CORE}"/><circle class="hair" cx="300" cy="300" r="270"/>
<path opacity=".35" d="${spokes}"/><path class="hair" d="${ticks(CENTRE, RIM, RIM + 5, RIM + 8)}"/>
${NUMBERS.map((number, house) => {
  const [x, y] = xy(NUMERALS, house * 30 + 15);
  const sign = xy(SIGNS, house * 30 + 15).map((value) => Number(value) - GLYPH / 2);
  return html`<path class="houses__sign" transform="translate(${sign.join(" ")}) scale(${GLYPH / 24})" d="${SIGN_OUTLINES[(firstSign + house) % 12]}"/><text class="houses__no" x="${x}" y="${y}">${number}</text>`;
})}
${bodies.map(({ key, label, degrees }, order) => {
  const [x, y] = xy(BODIES, degrees);
  const [nameX, nameY] = xy(NAMES, names[order]);
  const isLead = key === lead.key;
  return html`${isLead && html`<path class="houses__lead" d="M${at(CORE, degrees)}L${at(NAMES - 22, degrees)}"/>`}<circle class="${isLead ? "solid" : "houses__body"}" cx="${x}" cy="${y}" r="${isLead ? 8 : 6}"/><text class="houses__name ${isLead && "is-lead"}" x="${nameX}" y="${nameY}">${GUIDE_PLANET_META[label].glyph}</text>`;
})}
<path class="solid" d="M300 293l7 7-7 7-7-7z"/></svg>
<figcaption class="wheel-caption">亮起的是这个主题要看的宫位；这次由${lead.label}牵头</figcaption>`;
}

/** Moves crowded names aside, half of the way each, until none touches its neighbour. */
function apart(sorted: readonly number[]): number[] {
  // A copy, as the caller's array is read-only.
  const names = [...sorted];
  // Parting one pair can crowd the next, hence the rounds. The cap ends the loop even where no
  // solution exists: 26 names would need 364 degrees.
  for (let round = 0; round < 40; round += 1) {
    let moved = false;
    for (let order = 0; order < names.length; order += 1) {
      // The last name's neighbour is the first one, a full turn further on, so 360 is added there.
      const next = (order + 1) % names.length;
      // Names at 100 and 106 miss 8 degrees and move to 96 and 110. Results may leave the range 0
      // to 360, which is harmless for a place on a circle.
      const missing = NAME_APART - (names[next] - names[order] + (next ? 0 : 360));
      // Repeated halving approaches the wanted gap without quite meeting it; the tolerance stops
      // such remainders from using up the rounds.
      if (missing <= 0.01) continue;
      names[order] -= missing / 2;
      names[next] += missing / 2;
      moved = true;
    }
    if (!moved) break;
  }
  return names;
}
