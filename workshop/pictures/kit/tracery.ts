import { around, type Point, through } from "./shapes.ts";

export interface Wreath {
  count: number;
  /** Where the first petal points. */
  first: number;
  /** How far from the centre two petals meet, and the radius of each. */
  meeting: number;
  radius: number;
  /** Length of the hairline that runs inward from each meeting. */
  mullion?: number;
  /** Petals fuller than a half circle. */
  full?: boolean;
  /** Distance between the two lines of an edge. */
  moulding?: number;
}

/** A wreath of petals, each edge a double line as in window tracery. */
export function wreath(
  centre: Point,
  { count, first, meeting, radius, mullion = 0, full = false, moulding = 6 }: Wreath,
): string {
  const half = 180 / count;
  const [sin, cos] = [Math.sin((half * Math.PI) / 180), Math.cos((half * Math.PI) / 180)];
  const sag = Math.sqrt(radius ** 2 - (meeting * sin) ** 2);
  const heart = meeting * cos + (full ? sag : -sag);
  const inner = radius - moulding;
  const innerMeeting = heart * cos + Math.sqrt(inner ** 2 - (heart * sin) ** 2);
  const edge = (axis: number, distance: number, r: number) => {
    const [from, to] = [around(centre, distance, axis - half), around(centre, distance, axis + half)];
    return `M${from.join(" ")}A${r} ${r} 0 ${full ? 1 : 0} 1 ${to.join(" ")}`;
  };
  let outline = "";
  let hairs = "";
  for (let i = 0; i < count; i += 1) {
    const axis = first + (i * 360) / count;
    outline += edge(axis, meeting, radius);
    hairs += edge(axis, innerMeeting, inner);
    if (mullion)
      hairs += through([around(centre, innerMeeting, axis + half), around(centre, meeting - mullion, axis + half)]);
  }
  return `<path d="${outline}"/><path class="hair" d="${hairs}"/>`;
}
