/*
 * Composes the picture as SVG from an engraved body, the paths and the badges of the spheres. The
 * body is modelled, lit and engraved once as a PNG, then embedded as a mask through which a
 * full-size rectangle shows. Sphere positions arrive in percent and are turned into pixels of the
 * 736 by 1472 sheet, which the figure's scale and foot point must match.
 */
import { engraving } from "../kit/ink.ts";
import { ringWords } from "../kit/lettering.ts";
import { planetSign } from "../kit/planets.ts";
import { circle, line, type Point, ring, star, through, ticks } from "../kit/shapes.ts";
import { body, grain } from "./body.ts";
import { engrave } from "./burin.ts";
import { look } from "./relief.ts";
import { PATHS, SPHERES, type Sphere } from "./spheres.ts";

const WIDTH = 736;
const HEIGHT = 1472;
/**
 * The relief is computed at 1472 by 2944 and engrave shrinks it back to the sheet, which smooths
 * the lines at four times the work.
 */
const FINENESS = 2;

const centre = ({ x, y }: Sphere): Point => [(x / 100) * WIDTH, (y / 100) * HEIGHT];
/**
 * The diameter is a percentage of the width, even though y is one of the height: 15 gives a radius
 * of 55.2.
 */
const radius = ({ diameter }: Sphere) => ((diameter / 100) * WIDTH) / 2;

/**
 * Holds the promise rather than its result, so a second call made during the work waits for the
 * same figure.
 */
let figure: Promise<string> | undefined;

/** The engraved figure as a mask; it takes the better part of a minute and serves both pictures. */
const engravedFigure = () => {
  figure ??= (async () => {
    const relief = look(body, grain, {
      width: WIDTH * FINENESS,
      height: HEIGHT * FINENESS,
      scale: 578 * FINENESS,
      foot: [364 * FINENESS, 1340 * FINENESS],
      stoop: 0.2,
    });
    return (await engrave({ relief, fineness: FINENESS })).toString("base64");
  })();
  return figure;
};

function sign(sphere: Sphere): string {
  const at = centre(sphere);
  const size = radius(sphere) * 0.42;
  if (sphere.sign === "first mover")
    return (
      circle(at, size) +
      circle(at, 3, 'class="solid"') +
      `<path class="hair" d="${ticks(32, at, size + 4, size + 9)}"/>`
    );
  if (sphere.sign === "fixed stars") return `<path d="${star(12, 5, at, size * 1.15)}"/>`;
  if (sphere.sign === "elements")
    return (
      circle(at, size) +
      line([ring(4, at, size)[0]!, ring(4, at, size)[2]!]) +
      line([ring(4, at, size)[1]!, ring(4, at, size)[3]!])
    );
  // The three named signs have returned by now, which leaves only planet keys.
  return planetSign(sphere.sign, at, size * 2.3);
}

function badge(sphere: Sphere, open: boolean): string {
  const at = centre(sphere);
  const r = radius(sphere);
  const band = r > 60 ? 22 : 17;
  return (
    circle(at, r - 0.7) +
    circle(at, r - band) +
    ringWords(sphere.hebrew, at, r - band / 2 - 0.7, { face: "hebrew", size: band * 0.78, spread: 0.22 }) +
    ringWords("· · · · · · ·", at, r - band / 2 - 0.7, { size: 14, at: 180 }) +
    (open ? "" : sign(sphere))
  );
}

/** The tree of life on a standing figure. `open` leaves the badges' middles free for numbers that a page sets there. */
export async function treeOfLife({ open = false } = {}): Promise<string> {
  const image = await engravedFigure();
  const paths = PATHS.map(([from, to]) => through([centre(from), centre(to)])).join("");
  // The extra 3 pixels keep figure and paths clear of each badge's rim.
  const discs = (attributes: string) => SPHERES.map((s) => circle(centre(s), radius(s) + 3, attributes)).join("");
  // Over the body each path runs in a narrow groove, so that its line stays legible; the face is left whole.
  const face = `<ellipse cx="364" cy="374" rx="44" ry="74" `;
  // Black hides and white shows. The groove is 5.5 wide for a line of 1, leaving 2.25 free on
  // either side; inside the face ellipse both groove and line are masked out.
  const masks = `<defs>
    <mask id="figure">
      <image width="${WIDTH}" height="${HEIGHT}" href="data:image/png;base64,${image}"/>
      <path d="${paths}" stroke="#000" stroke-width="5.5" fill="none" mask="url(#beside-face)"/>${discs('fill="#000" stroke="none"')}
    </mask>
    <mask id="beside-face"><rect width="${WIDTH}" height="${HEIGHT}" fill="#fff"/>${face} fill="#000"/></mask>
    <mask id="paths"><rect width="${WIDTH}" height="${HEIGHT}" fill="#fff"/>${face} fill="#000"/>${discs('fill="#000" stroke="none"')}</mask>
    </defs>`;
  const sheet = { width: WIDTH, height: HEIGHT, weight: 1.4 };
  const all = `width="${WIDTH}" height="${HEIGHT}" class="solid"`;
  return engraving(
    sheet,
    `${masks}<rect ${all} mask="url(#figure)"/><path d="${paths}" stroke-width="1" mask="url(#paths)"/>${SPHERES.map((s) => badge(s, open)).join("")}`,
  );
}
