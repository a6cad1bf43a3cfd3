/** What lies over the picture of the tree, in percent of its width and height. */
import { html, type Markup } from "../html.ts";

export interface TreeFigure<Id extends string> {
  /** the middle of each badge */
  positions: Readonly<Record<Id, readonly [x: number, y: number]>>;
  /** how wide each badge is */
  widths: Readonly<Record<Id, number>>;
  paths: readonly (readonly [from: Id, to: Id])[];
}

export function badgeStyle<Id extends string>({ positions, widths }: TreeFigure<Id>, id: Id): string {
  const [x, y] = positions[id];
  return `left:${x}%;top:${y}%;width:${widths[id]}%`;
}

/** A line for each path, or one for each of its `kinds`. They end where a badge begins. */
export function treePaths<Id extends string>({ positions, widths, paths }: TreeFigure<Id>, kinds = ["line"]): Markup {
  const badges = Object.entries(positions) as [Id, readonly [number, number]][];
  return html`<svg viewBox="0 0 100 100" preserveAspectRatio="none" aria-hidden="true">
<mask id="treeBadges" maskUnits="userSpaceOnUse" width="100" height="100"><rect width="100" height="100" fill="#fff"/>${badges.map(
    // The picture is twice as high as wide.
    ([id, [x, y]]) => html`<ellipse cx="${x}" cy="${y}" rx="${widths[id] / 2}" ry="${widths[id] / 4}"/>`,
  )}</mask>
<g mask="url(#treeBadges)">${paths.flatMap(([from, to], index) => {
    const [[x1, y1], [x2, y2]] = [positions[from], positions[to]];
    return kinds.map(
      (kind) =>
        html`<line class="tree-path tree-path--${kind}" data-path-index="${index}" style="--path:${index}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"/>`,
    );
  })}</g></svg>`;
}
