import type { Planet } from "../kit/planets.ts";

export interface Sphere {
  id: string;
  /** Centre in percent of the picture's width and height, and the badge's outer diameter in percent of its width. */
  x: number;
  y: number;
  diameter: number;
  hebrew: string;
  sign: Planet | "first mover" | "fixed stars" | "elements";
}

const sphere = (id: string, x: number, y: number, diameter: number, hebrew: string, sign: Sphere["sign"]): Sphere => ({
  id,
  x,
  y,
  diameter,
  hebrew,
  sign,
});

/** The ten spheres; the pages lay their buttons and paths over these very places. */
export const SPHERES: Sphere[] = [
  sphere("keter", 49.73, 13.86, 18.5, "כתר", "first mover"),
  sphere("chokmah", 63.3, 22.8, 13, "חכמה", "fixed stars"),
  sphere("binah", 35.46, 23.03, 12.5, "בינה", "saturn"),
  sphere("chesed", 66.85, 31.59, 12.5, "חסד", "jupiter"),
  sphere("geburah", 31.52, 30.98, 12.5, "גבורה", "mars"),
  sphere("tiphareth", 48.91, 37.3, 12.5, "תפארת", "sun"),
  sphere("netzach", 60.87, 48.85, 12.5, "נצח", "venus"),
  sphere("hod", 36.96, 48.23, 12.5, "הוד", "mercury"),
  sphere("yesod", 49.73, 57, 14, "יסוד", "moon"),
  sphere("malkuth", 48.78, 86.14, 13.5, "מלכות", "elements"),
];

/** The 22 paths, as numbers of the spheres they join. */
export const PATHS = "1-2 1-3 1-6 2-3 2-4 2-6 3-5 3-6 4-5 4-6 4-7 5-6 5-8 6-7 6-8 6-9 7-8 7-9 7-10 8-9 8-10 9-10"
  .split(" ")
  .map((pair) => pair.split("-").map((number) => SPHERES[Number(number) - 1]!) as [Sphere, Sphere]);
