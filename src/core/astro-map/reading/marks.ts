/** The places that are marked on the map. */
import type { RankedCity, RankingPlace } from "../../../contract/astro-map.ts";
import { hasCoordinates, placeLabel } from "../places.ts";
import { mapLatitude, mapLongitude } from "../projection.ts";

/**
 * Turns places into labelled points on the flat map. Each place goes through mark, which gives a
 * list of one or none, so the results can be spread together without checks for missing places.
 */
export interface MapMark {
  kind: "birth" | "observation" | "target" | "candidate";
  label: string;
  x: number;
  y: number;
  /** Only on a candidate. */
  rank?: number;
}

/** Where somebody was born is marked once, even if they live there still. */
export function mapMarks(
  birth: RankingPlace,
  observation: RankingPlace | null,
  target: RankingPlace | null,
  ranking: readonly RankedCity[],
): MapMark[] {
  // Compared by id, so a place equal to the birth place gives no second mark.
  const elsewhere = (place: RankingPlace | null) => (place && place.id !== birth.id ? place : null);
  return [
    ...mark("birth", birth, "出生地"),
    ...mark("observation", elsewhere(observation), "当前观测"),
    ...mark("target", elsewhere(target), "目标地点"),
    ...ranking.flatMap(({ location }, index) =>
      mark("candidate", location, `第 ${index + 1} 名`).map((found) => ({ ...found, rank: index + 1 })),
    ),
  ];
}

function mark(kind: MapMark["kind"], place: RankingPlace | null, what: string): MapMark[] {
  if (!hasCoordinates(place)) return [];
  // Coordinates may be texts, hence Number; hasCoordinates has already ruled out those that give
  // no finite number.
  const [x, y] = [mapLongitude(Number(place.longitude)), mapLatitude(Number(place.latitude))];
  return [{ kind, label: `${what} · ${placeLabel(place)}`, x, y }];
}
