/*
 * Builds the regions of Singapore from a table in which each planning area is a name, with or
 * without a point. An area without one is looked up among the gazetteer's listed places; plainArea
 * shortens the names on both sides so that they meet.
 */
import { listedPlacesOf } from "../gazetteer.ts";
import { byName, type Division, plainKey } from "./country.ts";

/**
 * The planning areas by region. Those with a point are woods, islands, water or business districts
 * that no list of places has; read off maps, right to about 3 km.
 */
const REGIONS: Record<string, string> = {
  Central: `Bishan, Bukit Merah, Bukit Timah, Downtown Core 1.28 103.85, Geylang, Kallang, Marina East 1.29 103.87,
    Marina South 1.28 103.86, Marine Parade, Museum 1.30 103.85, Newton, Novena, Orchard 1.30 103.83, Outram, Queenstown,
    River Valley, Rochor, Singapore River 1.29 103.84, Southern Islands 1.24 103.83, Straits View 1.27 103.86, Tanglin,
    Toa Payoh`,
  East: "Bedok, Changi, Changi Bay 1.32 104.02, Pasir Ris, Paya Lebar, Tampines",
  North: `Central Water Catchment 1.38 103.80, Lim Chu Kang 1.43 103.72, Mandai 1.41 103.79, Sembawang,
    Simpang 1.44 103.84, Sungei Kadut 1.41 103.75, Woodlands, Yishun`,
  "North-East": `Ang Mo Kio, Hougang, North-Eastern Islands 1.41 104.02, Punggol, Seletar 1.41 103.87, Sengkang, Serangoon`,
  West: `Boon Lay, Bukit Batok, Bukit Panjang, Choa Chu Kang, Clementi, Jurong East, Jurong West, Pioneer 1.32 103.68,
    Tengah 1.36 103.73, Tuas 1.31 103.63, Western Islands 1.26 103.70, Western Water Catchment 1.39 103.69`,
};

export function singapore(): Division[] {
  // If two listed places shorten to the same name, the later one replaces the earlier.
  const listed = new Map(listedPlacesOf("SG").map((place) => [plainArea(place.name), place]));
  return Object.entries(REGIONS).map(([region, areas]) => {
    const places = areas.split(",").map((entry) => {
      // "Museum 1.30 103.85" yields a name and two numbers, "Bishan" a name alone. The name may
      // hold no digit, and trimming first removes the line breaks of the table.
      const [, name, latitude, longitude] = entry.trim().match(/^([^\d]+?)(?: ([\d.]+) ([\d.]+))?$/)!;
      const point = latitude
        ? { latitude: Number(latitude), longitude: Number(longitude) }
        : listed.get(plainArea(name!));
      // An area that the gazetteer doesn't list needs a point in REGIONS.
      if (!point) throw new Error(`${name} has no point`);
      return { key: `area:${plainKey(name!)}`, name: name!, latitude: point.latitude, longitude: point.longitude };
    });
    return { key: plainKey(region), name: region, places: byName(places) };
  });
}

/**
 * "Bishan New Town" and "Bishan" both become "bishan". Just one ending is cut off, and only for
 * the comparison: the name shown stays whole.
 */
function plainArea(name: string): string {
  return name.replace(/ (New Town|Housing Estate|Estate|Village|Park)$/i, "").toLowerCase();
}
