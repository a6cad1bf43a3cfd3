/*
 * Paints the zodiac wheel on a canvas from back to front: ground, rings, coloured sectors with
 * their signs, a cross, and then the marked points of a chart. Small helpers share one context and
 * turn a longitude and a radius into canvas coordinates. Every call starts by clearing the canvas,
 * so nothing of an earlier chart remains. Line widths and sign sizes depend on how wide the canvas
 * is shown.
 */
import type { ChartRecord } from "../../../contract/chart.ts";
import { toRadians } from "../../../core/angles.ts";
import { SIGN_OUTLINES } from "../../../ui/signs.ts";
import { byId } from "../frame/elements.ts";
import { markedPoints, POINT_COLORS } from "./marks.ts";

const GROUND = "#050505";
const OUTER_RING = "rgb(200 171 98 / .7)";
const INNER_LINES = "rgb(200 171 98 / .4)";
const GLYPHS = "#e3c583";
/** Cardinal, fixed and mutable signs. */
const SECTORS = ["rgba(214,173,85,.16)", "rgba(240,202,117,.08)", "rgba(183,138,57,.11)"];
const MARKER_RADIUS = 7;
/** The field that the outlines of the signs are drawn on. */
const GLYPH_FIELD = 24;
/**
 * Size in canvas pixels while the hairline is 1; it grows along with the hairline.
 */
const GLYPH_SIZE = 21;

/** The zodiac runs clockwise from the top; without a chart the wheel stands empty. */
export function drawChart(chart: ChartRecord | null): void {
  const canvas = byId<HTMLCanvasElement>("chartCanvas");
  const context = canvas.getContext("2d");
  // Without a 2D context the function ends quietly and the canvas stays as it was.
  if (!context) return;
  // All measures come from the width, so the canvas must be square. At 620 the centre is 310, the
  // outer radius 266.6 and the inner 204.6.
  const centre = canvas.width / 2;
  const outer = canvas.width * 0.43;
  const inner = canvas.width * 0.33;
  const hairline = hairlineOf(canvas);
  const at = (longitude: number, radius: number): [number, number] => {
    // Canvas angles start at the right and grow clockwise, because y runs downwards. Taking off 90
    // puts longitude 0 at the top and longitude 90 at the right.
    const angle = toRadians(longitude - 90);
    return [centre + radius * Math.cos(angle), centre + radius * Math.sin(angle)];
  };
  const line = (from: [number, number], to: [number, number]) => {
    context.beginPath();
    context.moveTo(...from);
    context.lineTo(...to);
    context.stroke();
  };
  // Only lays the path; the caller decides whether to fill it, stroke it or both.
  const circle = ([x, y]: [number, number], radius: number) => {
    context.beginPath();
    context.arc(x, y, radius, 0, 2 * Math.PI);
  };

  context.clearRect(0, 0, canvas.width, canvas.height);
  context.fillStyle = GROUND;
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.lineWidth = hairline;
  for (const [radius, colour] of [[outer, OUTER_RING] as const, [inner, INNER_LINES] as const]) {
    context.strokeStyle = colour;
    circle([centre, centre], radius);
    context.stroke();
  }

  SIGN_OUTLINES.forEach((outline, sign) => {
    const start = sign * 30;
    context.lineWidth = hairline;
    context.strokeStyle = INNER_LINES;
    line(at(start, inner), at(start, outer));
    // The three colours repeat through the signs: 0, 3, 6 and 9 share the first, 1, 4, 7 and 10
    // the second.
    context.fillStyle = SECTORS[sign % 3]!;
    context.beginPath();
    context.moveTo(centre, centre);
    // Runs over the 30° of one sign, with the same turn of 90° as in at. Stopping 2 pixels short
    // keeps the fill off the inner ring.
    context.arc(centre, centre, inner - 2, toRadians(start - 90), toRadians(start - 60));
    context.fill();

    // Turns units of the glyph field into canvas pixels: with a hairline of 1 it is 21 / 24 =
    // 0.875.
    const size = (GLYPH_SIZE * hairline) / GLYPH_FIELD;
    context.save();
    // The order matters: move to the middle of the sign, scale, then step back by half the field,
    // so that the outline is centred there. The step back is in field units because it comes after
    // the scaling.
    context.translate(...at(start + 15, inner - 24));
    context.scale(size, size);
    context.translate(-GLYPH_FIELD / 2, -GLYPH_FIELD / 2);
    context.strokeStyle = GLYPHS;
    // Given in field units and scaled too: at 0.875 it shows as about 1.2 pixels.
    context.lineWidth = 1.4;
    context.stroke(new Path2D(outline));
    // Undoes the shift and scaling, without which the next sign would be placed from this one's
    // position.
    context.restore();
  });

  // Drawn after the sectors, whose fills would otherwise lie over the cross.
  context.strokeStyle = INNER_LINES;
  context.lineWidth = hairline;
  line([centre - inner, centre], [centre + inner, centre]);
  line([centre, centre - inner], [centre, centre + inner]);
  if (!chart) return;

  // Each point has a distance of its own, so that points at one longitude stay apart.
  markedPoints(chart).forEach(([key, { longitude }], order) => {
    // The first point sits at 0.56 of the inner radius and the fifth at 0.56 + 0.26 = 0.82, so all
    // five stay inside the ring.
    const distance = inner * (0.56 + 0.065 * order);
    const colour = POINT_COLORS[key];
    circle(at(longitude, distance), MARKER_RADIUS);
    context.fillStyle = GROUND;
    context.fill();
    context.strokeStyle = colour;
    context.lineWidth = 3;
    context.stroke();
    // Adds two hex digits of opacity, 55 being a third, so the point colours must be written as #
    // with six digits.
    context.strokeStyle = `${colour}55`;
    context.lineWidth = hairline;
    // Ends at the marker's edge, since the marker is already filled and a longer line would cross
    // it.
    line([centre, centre], at(longitude, distance - MARKER_RADIUS));
  });
}

/** The canvas keeps its size and is shown smaller on a phone: lines and signs are drawn larger by as much. */
function hairlineOf(canvas: HTMLCanvasElement): number {
  // A canvas that isn't laid out yet has a width of 0, which would break the division below, so
  // the width is estimated from the window.
  const shownWidth = canvas.clientWidth || Math.min(500, innerWidth - 48);
  // Held between 1 and 2: shown 500 pixels wide or more gives 1, 320 gives about 1.56, and 250 or
  // less gives 2.
  return Math.min(2, Math.max(1, 500 / shownWidth));
}
