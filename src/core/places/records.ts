import type { CountryNode, DivisionNode, LocationRecord } from "../../contract/places.ts";

const SEPARATOR = " · ";

/** China keeps one clock, and here at every date: summer time is never applied. */
const CHINA = { timezoneOffsetMinutes: 480, timeZone: "Asia/Shanghai", countryCode: "CN" } as const;

/** One record for each node of the Chinese tree: all provinces, then all cities, then all counties. */
export function chinaRecords(provinces: readonly DivisionNode[]): LocationRecord[] {
  const provincial: LocationRecord[] = [];
  const urban: LocationRecord[] = [];
  const rural: LocationRecord[] = [];
  for (const province of provinces) {
    const provinceCode = province.c;
    provincial.push({ ...start(province, province.n), ...CHINA, level: "province", provinceCode });
    for (const city of province.k ?? []) {
      const prefix = city.n === province.n ? city.n : province.n + SEPARATOR + city.n;
      const codes = { provinceCode, cityCode: city.c };
      urban.push({ ...start(city, `${prefix}中心`), ...CHINA, level: "city", ...codes });
      for (const county of city.k ?? []) {
        const label = prefix + SEPARATOR + county.n;
        rural.push({ ...start(county, label), ...CHINA, level: "county", ...codes, countyCode: county.c });
      }
    }
  }
  return [...provincial, ...urban, ...rural];
}

/** The places abroad in the order of their list. `offsetNow` gives a zone's offset at the moment of asking. */
export function foreignRecords(
  countries: readonly CountryNode[],
  offsetNow: (timeZone: string) => number,
): LocationRecord[] {
  return countries.flatMap((country) =>
    country.k.flatMap((division) =>
      (division.k ?? []).map((place): LocationRecord => {
        const timeZone = place.z!;
        return {
          ...start(place, [country.n, division.n, `${place.n}中心`].join(SEPARATOR)),
          timeZone,
          countryCode: country.c,
          level: country.l,
          provinceCode: division.c,
          cityCode: place.c,
          countyCode: place.c,
          // Worked out at each read: a page that stays open over a change of the clocks keeps the right time.
          get timezoneOffsetMinutes() {
            return offsetNow(timeZone);
          },
        };
      }),
    ),
  );
}

function start(node: DivisionNode, label: string): Pick<LocationRecord, "id" | "label" | "latitude" | "longitude"> {
  return { id: node.c, label, latitude: node.a!, longitude: node.o! };
}
