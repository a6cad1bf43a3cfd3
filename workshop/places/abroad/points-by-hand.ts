/*
 * Holds points for units by country and parses them once, when the module is loaded, into one map
 * per country. The rows stay plain text so that they are easy to read and extend; the name at the
 * end of each is for the reader and never reaches the map.
 */
import type { Point } from "../sources.ts";

/**
 * Units for which neither list of places has one inside, or only a neighbour's: read off maps, right to about 3 km.
 * Each row: the last part of the unit's code, latitude, longitude, name.
 */
const ROWS: Record<string, string> = {
  AU: `
01 -35.28 149.13 Australian Capital Territory
54480 -33.63 118.21 Kent
53010 -33.31 117.74 Dumbleyung
51080 -34.04 117.64 Broomehill-Tambellup
61010 -42.56 146.83 Central Highlands (Tas.)
70540 -12.54 130.68 Belyuen
35670 -12.47 142.15 Napranum
36960 -10.58 142.22 Torres Strait Island
74550 -15.64 130.47 Victoria Daly
74560 -12.44 130.75 Wagait
37570 -15.94 145.32 Wujal Wujal
41750 -33.65 134.89 Elliston
44000 -29.40 130.74 Maralinga Tjarutja
51470 -29.72 115.90 Carnamah
51610 -28.50 114.79 Chapman Valley
52030 -29.88 116.02 Coorow
52240 -34.25 117.50 Cranbrook
52310 -32.82 117.18 Cuballing
52380 -27.42 117.90 Cue
52940 -31.20 117.03 Dowerin
54130 -33.94 118.92 Jerramungup
54620 -32.42 118.39 Kondinin
54690 -30.82 117.48 Koorda
30450 -25.12 143.22 Barcoo
30900 -22.91 139.91 Boulia
31750 -27.99 143.82 Bulloo
31950 -17.74 139.55 Burke
32600 -18.21 142.24 Croydon
32750 -24.33 139.46 Diamantina
33100 -18.29 143.48 Etheridge
34830 -11.86 142.18 Mapoon
54760 -32.68 118.24 Kulin
55390 -29.69 121.03 Menzies
55530 -29.19 115.44 Mingenew
55880 -30.82 117.86 Mount Marshall
55950 -30.91 118.26 Mukinbudin
56160 -26.14 116.16 Murchison
56370 -32.07 118.40 Narembeen
56860 -31.09 118.21 Nungarin
57000 -29.44 116.29 Perenjori
57630 -28.64 119.05 Sandstone
58190 -31.64 117.49 Tammin
58260 -29.53 115.76 Three Springs
62010 -40.09 148.02 Flinders (Tas.)
58400 -31.11 117.79 Trayning
58470 -25.05 115.21 Upper Gascoyne
58540 -31.09 116.45 Victoria Plains
58680 -32.68 116.67 Wandering
58890 -33.33 116.73 West Arthur
59030 -31.29 118.70 Westonia
59100 -32.78 117.50 Wickepin
59320 -33.56 117.43 Woodanilling
59330 -31.30 117.36 Wyalkatchem
65210 -43.10 147.75 Tasman
71150 -12.47 130.85 Darwin Waterfront Precinct
71700 -13.85 136.42 Groote Archipelago`,
  MV: `
30 4.26 72.99 Northern Ari Atoll
40 4.18 73.51 Male
38 4.37 73.65 Kaafu Atoll`,
  MY: `
0904 4.30 101.15 Kampar
1225 6.18 116.23 Tuaran
1215 6.71 117.03 Pitas
1301 1.54 110.57 Asajaya
1224 5.27 116.97 Tongod`,
  NP: `
12095506 27.98 83.23 Arghakhanchi
12095508 29.53 80.43 Baitadi
12095510 29.45 81.49 Bajura
12095457 27.03 85.00 Bara
12095466 27.87 84.92 Dhading
12095470 28.95 82.90 Dolpa
12095472 28.00 84.63 Gorkha
12095473 28.07 83.25 Gulmi
12095476 28.70 82.19 Jajarkot
12095482 27.55 83.05 Kapilbastu
12095486 27.21 86.80 Khotang
12095493 29.55 82.16 Mugu
12095496 27.65 84.13 Nawalparasi
12095531 27.53 83.67 Nawalparasi
12095497 27.91 85.15 Nuwakot
12095498 27.32 86.50 Okhaldhunga
12095500 27.15 87.77 Panchthar
12095511 28.11 85.30 Rasuwa
12095513 28.30 82.63 Rolpa
12095514 28.60 82.65 Rukum
12095532 28.63 82.49 Rukum
12095520 27.21 85.91 Sindhuli
12095527 27.97 84.27 Tanahun
12095528 27.35 87.67 Taplejung
12095529 27.12 87.55 Terathum`,
  NZ: `
068 -45.10 170.97 Waitaki District
10 -43.95 -176.56 Chatham Islands`,
};

/**
 * Only the countries with a block in ROWS have a map; a lookup for another gives undefined at run
 * time, whatever the type says, so callers need a fallback. Codes are the keys, which is why the
 * two rows named Rukum, 12095514 and 12095532, both survive. If a code were repeated within a
 * country, the later row would win.
 */
export const UNIT_POINTS: Record<string, Map<string, Point>> = Object.fromEntries(
  Object.entries(ROWS).map(([country, rows]) => [
    country,
    new Map(
      rows
        .trim()
        .split("\n")
        .map((row) => {
          // Fields are parted by exactly one space, and whatever follows the third is dropped, so
          // a name may have several words. A doubled space would shift the fields: "01  -35.28
          // 149.13" would be read as latitude 0 and longitude -35.28, without an error.
          const [code, latitude, longitude] = row.split(" ");
          // The code stays a string because its leading zeros count: as a number, "068" would
          // become 68 and no longer be found.
          return [code!, { latitude: Number(latitude), longitude: Number(longitude) }];
        }),
    ),
  ]),
);
