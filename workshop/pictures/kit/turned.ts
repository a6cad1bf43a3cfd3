import { curve, type Point, through } from "./shapes.ts";

/** Radius and place along the axis. */
export type Station = readonly [radius: number, along: number];

export interface Lay {
  /** Where the axis' zero lies, and how many units one measure takes. */
  origin: Point;
  unit: number;
  /** Upright: the axis rises. Lying: it runs to the left, so that Hebrew reads from the foot towards the head. */
  lying?: boolean;
}

export const laid = ({ origin: [x, y], unit, lying }: Lay, [radius, along]: Station): Point =>
  lying ? [x - along * unit, y + radius * unit] : [x + radius * unit, y - along * unit];

/** The outline of something turned on a lathe, closed at both ends. */
export function solid(lay: Lay, profile: readonly Station[], smooth = true): string {
  const side = (sign: number) => profile.map(([r, along]) => laid(lay, [r * sign, along]));
  const back = side(-1).reverse();
  return smooth ? `${curve(side(1))}${curve(back).replace("M", "L")}Z` : through([...side(1), ...back], true);
}

/** Lines across it, from edge to edge; a little sag shows its roundness. */
export const across = (lay: Lay, stations: readonly Station[], sag = 0) =>
  stations
    .map(([r, along]) => {
      const [a, b, c] = [laid(lay, [-r, along]), laid(lay, [0, along - sag * r * 2]), laid(lay, [r, along])];
      return `M${a.join(" ")}Q${b.join(" ")} ${c.join(" ")}`;
    })
    .join("");
