import { around, crosslet, type Point } from "./shapes.ts";

type Face = "capitals" | "hebrew" | "figures";

/** Widths of the letters in hundredths of their size, measured in the served fonts. */
const WIDTHS: Record<Face, string> = {
  capitals:
    "A71 B59 C76 D81 E58 F54 G80 H81 I34 J32 K66 L56 M93 N84 O84 P58 Q84 R68 S48 T62 U79 V74 W98 X66 Y66 Z65 ·17 +70",
  hebrew:
    "א59 ב54 ג38 ד49 ה61 ו33 ז30 ח63 ט64 י32 כ55 ך50 ל50 מ63 ם58 נ37 ן28 ס58 ע53 פ57 ף55 צ53 ץ49 ק57 ר48 ש73 ת61 ·25 +70",
  figures: "048 133 240 339 445 541 647 743 849 947",
};

const advances = Object.fromEntries(
  Object.entries(WIDTHS).map(([face, row]) => [
    face,
    new Map(row.split(" ").map((entry) => [entry[0]!, Number(entry.slice(1)) / 100])),
  ]),
) as Record<Face, Map<string, number>>;

const SPACE = 0.3;

const widthOf = (face: Face, letter: string) => advances[face].get(letter) ?? SPACE;

interface Lettering {
  face?: Face;
  size: number;
  /** Extra room after each letter, in parts of the size. */
  spread?: number;
}

const glyph = (letter: string, [x, y]: Point, turn: number, { face = "capitals", size }: Lettering) =>
  `<text class="${face}" font-size="${size}" transform="translate(${x.toFixed(2)} ${y.toFixed(2)}) rotate(${turn.toFixed(2)})">${letter}</text>`;

/** Words on one line, centred; Hebrew runs from the right. */
export const words = (text: string, [x, y]: Point, style: Lettering & { turn?: number }) =>
  `<text class="${style.face ?? "capitals"}" font-size="${style.size}" letter-spacing="${(style.spread ?? 0) * style.size}" transform="translate(${x.toFixed(2)} ${y.toFixed(2)}) rotate(${style.turn ?? 0})">${text}</text>`;

interface OnRing extends Lettering {
  /** The angle at which the middle of the text stands, or its beginning with `start`. */
  at?: number;
  start?: boolean;
  /** Spread the letters evenly until they fill this many degrees. */
  fill?: number;
  /** Feet outward: for text at the bottom of a ring that is read from within. */
  inverted?: boolean;
}

/** Letters set one by one on a ring, heads outward; Hebrew runs against the clock. */
export function ringWords(text: string, centre: Point, radius: number, style: OnRing): string {
  const { face = "capitals", size, spread = 0.12, at = 0, fill, inverted = false } = style;
  const letters = [...text];
  const degrees = (length: number) => ((length / radius) * 180) / Math.PI;
  const natural = letters.map((letter) => degrees((widthOf(face, letter) + spread) * size));
  const total = natural.reduce((sum, width) => sum + width, 0);
  const extra = fill === undefined ? 0 : (fill - total) / letters.length;
  const length = total + extra * letters.length;
  const direction = (face === "hebrew" ? -1 : 1) * (inverted ? -1 : 1);
  let angle = style.start ? at : at - (direction * length) / 2;
  return letters
    .map((letter, i) => {
      const step = natural[i]! + extra;
      const middle = angle + (direction * step) / 2;
      angle += direction * step;
      if (letter === "+") return crosslet(around(centre, radius, middle), size * 0.78, middle);
      return letter === " " ? "" : glyph(letter, around(centre, radius, middle), middle + (inverted ? 180 : 0), style);
    })
    .join("");
}

interface OnDrum extends Lettering {
  /** How far round the drum the text reaches, in degrees from the front; what lies farther is not seen. */
  horizon?: number;
  /** How much lower the front stands than the sides. */
  sag?: number;
}

/** Words running round an upright drum, seen from the front: towards the sides the letters grow narrow. */
export function drumWords(text: string, [x, y]: Point, radius: number, style: OnDrum): string {
  const { face = "capitals", size, spread = 0.12, horizon = 72, sag = 0 } = style;
  const letters = [...text];
  const steps = letters.map((letter) => (((widthOf(face, letter) + spread) * size) / radius) * (180 / Math.PI));
  const direction = face === "hebrew" ? -1 : 1;
  let angle = (-direction * steps.reduce((sum, step) => sum + step, 0)) / 2;
  return letters
    .map((letter, i) => {
      const middle = angle + (direction * steps[i]!) / 2;
      angle += direction * steps[i]!;
      if (letter === " " || Math.abs(middle) > horizon) return "";
      const [sin, cos] = [Math.sin((middle * Math.PI) / 180), Math.cos((middle * Math.PI) / 180)];
      const tilt = -sin * sag * 0.9;
      return `<text class="${face}" font-size="${size}" transform="matrix(${cos.toFixed(3)} ${(tilt / radius).toFixed(3)} 0 1 ${(x + sin * radius).toFixed(2)} ${(y + sag * cos).toFixed(2)})">${letter}</text>`;
    })
    .join("");
}
