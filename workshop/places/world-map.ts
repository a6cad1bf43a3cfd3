import { geoEquirectangular, geoPath } from "d3-geo";
import { feature } from "topojson-client";
import { readSource } from "./sources.ts";

/** Land only: borders would have to take sides. One degree is 1000/360 units, so lines can be drawn over it. */
export function makeWorldMap(): string {
  const atlas = readSource<{ objects: { land: object } }>("world-atlas/land-110m.json");
  const projection = geoEquirectangular()
    .scale(1000 / (2 * Math.PI))
    .translate([500, 250])
    .precision(0);
  const outline = geoPath(projection).digits(1)(feature(atlas, atlas.objects.land));
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1000 500" width="1000" height="500">
<path d="${outline}" fill="#332919" stroke="#a98e55" stroke-width=".7" stroke-linejoin="round"/>
</svg>
`;
}
