import { geoPath } from "d3-geo";
import { mainTown, type Town } from "../gazetteer.ts";
import type { Point } from "../sources.ts";

type Ring = [longitude: number, latitude: number][];
export type Area = { type: "Polygon"; coordinates: Ring[] } | { type: "MultiPolygon"; coordinates: Ring[][] };

/** The main town inside some areas, else their middle. */
export function pointInside(areas: Area[], towns: Town[], ...names: string[]): Point {
  const inside = towns.filter((town) => areas.some((area) => contains(area, town)));
  const town = mainTown(inside, ...names);
  if (town) return town;
  // Measured on the flat map: a ring wound the wrong way would mean the rest of the globe on the sphere.
  const [longitude, latitude] = geoPath(null).centroid({
    type: "GeometryCollection",
    geometries: areas,
  });
  return { latitude, longitude };
}

function contains(area: Area, { latitude, longitude }: Point): boolean {
  const rings = area.type === "Polygon" ? area.coordinates : area.coordinates.flat();
  let inside = false;
  for (const ring of rings) {
    for (let i = 0, j = ring.length - 1; i < ring.length; j = i++) {
      const [x, y] = ring[i]!;
      const [previousX, previousY] = ring[j]!;
      if (y > latitude === previousY > latitude) continue;
      if (longitude < ((previousX - x) * (latitude - y)) / (previousY - y) + x) inside = !inside;
    }
  }
  return inside;
}
