import { type ListedPlace, listedPlacesOf, mainTown, type Town, townsOf, type Unit, unitsOf } from "../gazetteer.ts";
import type { Point } from "../sources.ts";
import { byName, type Division, type Place } from "./country.ts";
import { UNIT_POINTS } from "./points-by-hand.ts";

/** The gazetteer gives the zone of its towns; other points get theirs later. */
type ZonedPoint = Point & { timeZone?: string };

interface Country {
  code: string;
  /** "second": units of the second level, grouped by those of the first; "first": one nationwide group. */
  level: "first" | "second";
  /** Words of the official name that a person looking for the place would leave out. */
  plain: (name: string) => string;
}

const strip =
  (...words: RegExp[]) =>
  (name: string) =>
    words.reduce((rest, word) => rest.replace(word, ""), name).trim();

export const GAZETTEER_COUNTRIES: Record<string, Country> = {
  GB: {
    code: "GB",
    level: "second",
    plain: strip(
      /^(City and Borough|City and County|Royal Borough|Metropolitan Borough|Borough|County|District|City) of (?!London|Westminster)/,
      /^(Sir|The) /,
      / (county borough|council|city)$/i,
    ),
  },
  MY: {
    code: "MY",
    level: "second",
    plain: (name) =>
      strip(
        /^(Daerah|Daerha|Bahagian|WP\.|W\.P\.) /,
        / District$/,
      )(name)
        .replace(/^S\.P\. /, "Seberang Perai ")
        .replace(/ \(Dinding\)$/, ""),
  },
  AU: { code: "AU", level: "second", plain: strip(/ \((NSW|SA|Qld|Vic\.|Tas\.)\)$/) },
  NZ: { code: "NZ", level: "second", plain: strip(/ (District|City|Region)$/) },
  NP: { code: "NP", level: "second", plain: strip(/ (Province|Pradesh)$/) },
  LK: { code: "LK", level: "second", plain: strip(/ (District|Province)$/) },
  BT: { code: "BT", level: "first", plain: strip(/ District$/) },
  MV: { code: "MV", level: "first", plain: (name) => name },
  MU: { code: "MU", level: "first", plain: (name) => name },
};

/** The units of a country as the gazetteer lists them, each at its seat or largest town. */
export function gazetteerDivisions({ code, level, plain }: Country): Division[] {
  const towns = townsOf(code);
  const listed = listedPlacesOf(code);
  const place = (unit: Unit): Place => {
    const name = plain(unit.name);
    const point = pointByHand(code, unit) ?? pointOf(unit, name, towns, listed);
    if (!point) throw new Error(`${code}.${unit.code} ${unit.name} has no point`);
    const { latitude, longitude, timeZone } = point;
    return { key: `adm${level === "first" ? 1 : 2}:${unit.code}`, name, latitude, longitude, timeZone };
  };
  const firstLevel = unitsOf(code, 1);
  if (level === "first") return [{ key: "all", name: "全国", places: byName(firstLevel.map(place)) }];

  const secondLevel = unitsOf(code, 2);
  const divisions = firstLevel.map((division) => {
    const units = secondLevel.filter((unit) => unit.code.startsWith(`${division.code}.`) && unit.code !== "ENG.GLA");
    const places = units.map(place);
    if (division.code === "ENG") places.push(...londonBoroughs(towns));
    // Canberra and the Chatham Islands have no units below them.
    if (places.length === 0) {
      const whole = place(division);
      places.push({
        ...whole,
        key: `adm1:${division.code}`,
        name: whole.name.replace("Australian Capital Territory", "Canberra"),
      });
    }
    return { key: division.code, name: plain(division.name), places: byName(places) };
  });
  return byName(divisions);
}

/**
 * The town that gives the unit its name, as far as it lies there, else the unit's seat or largest town. Some towns
 * have no code of the second level; and a name that occurs elsewhere in the first level is only the last resort.
 */
function pointOf(unit: Unit, name: string, towns: Town[], listed: ListedPlace[]): ZonedPoint | undefined {
  const [first, second = ""] = unit.code.split(".");
  const inside = ({ units }: { units: string[] }) => units[0] === first && (second === "" || units[1] === second);
  const sameName = (place: { name: string; units: string[] }) => place.units[0] === first && place.name === name;
  const candidates = towns.filter((town) => inside(town) || (sameName(town) && town.units[1] === ""));
  return mainTown(candidates, name) ?? listed.find(inside) ?? mainTown(towns.filter(sameName)) ?? listed.find(sameName);
}

function pointByHand(country: string, unit: Unit): ZonedPoint | undefined {
  const points = UNIT_POINTS[country];
  return points?.get(unit.code) ?? points?.get(unit.code.split(".").at(-1)!);
}

/** Boroughs are known by their own names, the gazetteer's towns by those of their town halls. */
const BOROUGHS: Record<string, string> = {
  A1: "Barking and Dagenham",
  A2: "Barnet",
  A6: "Bexley",
  B5: "Brent",
  B8: "Bromley",
  C4: "Camden",
  C8: "Croydon",
  D9: "Ealing",
  E3: "Enfield",
  E7: "Greenwich",
  E8: "Hackney",
  F1: "Hammersmith and Fulham",
  F3: "Haringey",
  F4: "Harrow",
  F6: "Havering",
  F9: "Hillingdon",
  G1: "Hounslow",
  G3: "Islington",
  G4: "Kensington and Chelsea",
  G7: "Kingston upon Thames",
  H1: "Lambeth",
  H6: "Lewisham",
  H9: "City of London",
  I4: "Merton",
  I8: "Newham",
  K8: "Redbridge",
  L1: "Richmond upon Thames",
  M8: "Southwark",
  N8: "Sutton",
  O5: "Tower Hamlets",
  O9: "Waltham Forest",
  P1: "Wandsworth",
  P5: "City of Westminster",
};

function londonBoroughs(towns: Town[]): Place[] {
  return Object.entries(BOROUGHS).map(([code, name]) => {
    const inside = towns.filter((town) => town.units[1] === "GLA" && town.units[2] === code);
    const { latitude, longitude, timeZone } = mainTown(inside)!;
    return { key: `adm3:ENG.GLA.${code}`, name, latitude, longitude, timeZone };
  });
}
