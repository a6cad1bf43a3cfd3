import { listedPlacesOf, townsOf, unitsOf } from "../gazetteer.ts";
import type { Point } from "../sources.ts";
import { byName, type Division, type Place, plainKey } from "./country.ts";

/**
 * Municipalities and localities; of the official subdivisions most have no point in any open source.
 * The newer list leaves out places below 1,000 people, which in the north are whole municipalities:
 * those come from the older one, unless they only changed their name.
 */
export function canada(): Division[] {
  const listed = listedPlacesOf("CA");
  const small = townsOf("CA").filter(
    (town) => !["PPLX", "PPLQ", "PPLH"].includes(town.kind) && !listed.some((place) => isNear(place, town)),
  );
  const candidates = [...listed, ...small];
  const divisions = unitsOf("CA", 1).map(({ code, name }) => {
    const places = new Map<string, Place>();
    for (const place of candidates.filter((candidate) => candidate.units[0] === code)) {
      const key = `place:${code}.${plainKey(place.name)}`;
      if (!places.has(key))
        places.set(key, { key, name: place.name, latitude: place.latitude, longitude: place.longitude });
    }
    return { key: code, name, places: byName([...places.values()]) };
  });
  return byName(divisions);
}

/** Within about three kilometres. */
function isNear(one: Point, other: Point): boolean {
  const north = one.latitude - other.latitude;
  const east = (one.longitude - other.longitude) * Math.cos((one.latitude * Math.PI) / 180);
  return Math.hypot(north, east) < 0.027;
}
