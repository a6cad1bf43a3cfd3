/** Where on Earth each planet rose, set or culminated at one moment: 28 lines, four for each of the seven. */
import { MAP_LINE_COLORS } from "../../../content/astro-map/lines.ts";
import { MAP_THEME_BY_PLANET } from "../../../content/astro-map/themes.ts";
import { PLANET_KEYS, PLANET_LABELS } from "../../../content/chart/planets.ts";
import type { AstroMapLine, LineCourse, MapAngle } from "../../contract/astro-map.ts";
import type { PlanetKey } from "../../contract/chart.ts";
import { normalize360, toDegrees, toRadians } from "../angles.ts";
import {
  type AstronomyLibrary,
  type EquatorialPosition,
  equatorialPosition,
  type GroundPosition,
  siderealDegrees,
} from "../astronomy.ts";
import { haversineKm } from "../places/between.ts";
import { mapPath, mapPoint } from "./projection.ts";
import { mapLineResult, mapLineTitle } from "./themes.ts";

const ANGLES: readonly MapAngle[] = ["MC", "IC", "ASC", "DSC"];
const OUTERMOST_LATITUDE = 88;

/** Empty without a library or a moment; a planet that can't be placed is left out. */
export function astroMapLines(library: AstronomyLibrary | null | undefined, instant: Date): AstroMapLine[] {
  // A date of another frame is read as the moment it stands for.
  const moment = typeof instant?.getTime === "function" ? instant.getTime() : Number.NaN;
  if (!library || Number.isNaN(moment)) return [];
  const sidereal = siderealDegrees(moment, library);
  return PLANET_KEYS.flatMap((key) => {
    const position = positionOf(key, moment, library);
    return position ? ANGLES.map((angle) => lineOf(key, angle, position, sidereal)) : [];
  }).filter(({ path }) => path);
}

function positionOf(key: PlanetKey, moment: number, library: AstronomyLibrary): EquatorialPosition | null {
  try {
    const position = equatorialPosition(key, moment, library);
    return Number.isFinite(position.ra) && Number.isFinite(position.dec) ? position : null;
  } catch {
    return null;
  }
}

function lineOf(key: PlanetKey, angle: MapAngle, { ra, dec }: EquatorialPosition, sidereal: number): AstroMapLine {
  const course: LineCourse = { angle, baseLongitude: normalize360(ra - sidereal), declination: dec };
  const step = angle === "MC" || angle === "IC" ? 4 : 2;
  const points = [];
  for (let latitude = -OUTERMOST_LATITUDE; latitude <= OUTERMOST_LATITUDE; latitude += step) {
    const longitude = lineLongitudeAtLatitude(course, latitude);
    if (longitude !== null) points.push(mapPoint(latitude, longitude));
  }
  return {
    id: `${key}-${angle.toLowerCase()}`,
    key,
    label: `${PLANET_LABELS[key]} ${angle}`,
    title: mapLineTitle(key, angle),
    result: mapLineResult(key, angle),
    theme: MAP_THEME_BY_PLANET[key],
    color: MAP_LINE_COLORS[key],
    points,
    path: mapPath(points),
    rightAscension: ra,
    siderealDegrees: sidereal,
    ...course,
  };
}

/** Null where the planet never rises or never sets. */
export function lineLongitudeAtLatitude(line: LineCourse | null | undefined, latitude: number): number | null {
  if (!line || !isNumeric(latitude)) return null;
  const { angle, baseLongitude, declination } = line;
  if (angle === "MC") return normalize360(baseLongitude);
  if (angle === "IC") return normalize360(baseLongitude + 180);
  const cosine = -Math.tan(toRadians(latitude)) * Math.tan(toRadians(declination));
  if (!(Math.abs(cosine) <= 1)) return null;
  const halfDay = toDegrees(Math.acos(cosine));
  return normalize360(baseLongitude + (angle === "ASC" ? -halfDay : halfDay));
}

/** To where the line crosses the place's own parallel; infinite where it never does. */
export function distanceToLineKm(
  line: LineCourse | null | undefined,
  place: GroundPosition | null | undefined,
): number {
  if (!place || !isNumeric(place.latitude) || !isNumeric(place.longitude)) return Number.POSITIVE_INFINITY;
  const { latitude, longitude } = { latitude: Number(place.latitude), longitude: Number(place.longitude) };
  const crossing = lineLongitudeAtLatitude(line, latitude);
  if (crossing === null) return Number.POSITIVE_INFINITY;
  return haversineKm({ latitude, longitude }, { latitude, longitude: crossing });
}

/** Lists of places may carry their coordinates as texts; an empty one is no coordinate. */
function isNumeric(value: unknown): boolean {
  return value !== null && value !== "" && Number.isFinite(Number(value));
}
