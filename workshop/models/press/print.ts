// Pulls a print: the key block in black, colours from stencils, on laid paper.
import sharp, { type Sharp } from "sharp";
import { textWithin } from "../kit/letters.ts";
import { Block, draw, edges, hatch, outline, waver } from "./burin.ts";
import { type Deck, PAPER } from "./manners.ts";
import { type Card, staged } from "./scene.ts";
import { lit, view } from "./view.ts";

/** The block is cut on a sheet this much finer than the print. */
const FINE = 2;
/** Ink creeps a little: jagged edges close, as under a press. */
function squashed(ink: Float32Array, width: number, passes: number): Float32Array {
  let a = ink;
  for (let pass = 0; pass < passes; pass++)
    for (const step of [1, width]) {
      const b = a;
      a = b.map((v, o) => (o < width || o >= b.length - width ? 0 : (2 * v + b[o - step] + b[o + step]) / 4));
    }
  return a.map((v) => Math.min(1, Math.max(0, (v - 0.3) / 0.4)));
}

/** Frame, number and name, drawn on the whole card. */
async function lettering(
  { numeral = "", title = "" }: Card,
  { width, height, frame, rules, mute, unnumbered }: Deck,
): Promise<Buffer> {
  const [left, , right, bottom] = frame;
  const line = (words: string, y: number, size: number): string => {
    if (!words || mute) return "";
    const shapes = textWithin(words, (right - left) * 0.9, size).toPolygons();
    const path = shapes
      .map((p) => `M${p.map(([u, v]) => `${(width / 2 + u).toFixed(2)} ${(y - v).toFixed(2)}`).join("L")}Z`)
      .join("");
    return `<path d="${path}" fill-rule="evenodd"/>`;
  };
  const rects = rules.map(
    ([a, b, c, d, w]) =>
      `<rect x="${a + w / 2}" y="${b + w / 2}" width="${c - a - w}" height="${d - b - w}" fill="none" stroke="#000" stroke-width="${w}"/>`,
  );
  const words = unnumbered
    ? line(numeral, 62, 44) + line(title, (bottom + 1262) / 2, !numeral && title.includes(" ") ? 38 : 46)
    : line([numeral, title].filter(Boolean).join(" · "), (bottom + height) / 2 - 2, 43);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width * FINE}" height="${height * FINE}"><rect width="100%" height="100%" fill="#fff"/>${rects.join("")}${words}</svg>`;
  return sharp(Buffer.from(svg)).greyscale().raw().toBuffer();
}

/** How dark each pixel of the picture is to be cut, 0 to 1, and what is solid black. */
function tones(
  card: Card,
  deck: Deck,
  {
    parts,
    seen,
    light,
  }: { parts: ReturnType<typeof staged>["parts"]; seen: ReturnType<typeof view>; light: Float32Array },
) {
  const { width, height } = seen;
  const [dark, solid] = [new Float32Array(width * height), new Float32Array(width * height)];
  for (let o = 0; o < dark.length; o++) {
    const [x, y] = [o % width, Math.floor(o / width)];
    if (!seen.part[o]) {
      dark[o] = deck.sky(y / height);
      continue;
    }
    const { colour, far = 0, dark: own = 0, rough = 0, calm, paint } = parts[seen.part[o] - 1];
    // far things are lit from the side, so that every ridge has its shade
    const side = seen.normal[3 * o] * Math.sign(card.sun[0]) * 0.85 + seen.normal[3 * o + 1] * 0.3;
    let shade = (far ? 0.42 - 1.5 * side : 1.02 - light[o] * 1.35) + own + (deck.shades[colour] ?? 0);
    if (own >= 1) solid[o] = 1;
    else if (calm || paint || rough) {
      const p = seen.place(x, y, seen.near[o]);
      const [u, v] = [p[0] / (0.14 + far), (p[1] + p[2]) / (0.1 + 0.6 * far)];
      shade += rough * 1.6 * (waver(u, v) + 0.5 * waver(3 * u, 4 * v) - 0.72);
      shade *= 1 - 0.6 * (calm?.(p) ?? 0);
      solid[o] = paint?.(p) ?? 0;
    }
    dark[o] = Math.min(deck.deepest, Math.max(0, shade)) * (1 - 0.55 * far);
  }
  return { dark, solid };
}

export async function print(card: Card, manner: Deck): Promise<Sharp> {
  const deck = { ...manner, ...(!card.numeral && manner.unnumbered), ...(card.sky && manner.skies?.[card.sky]) };
  const [x0, y0, x1, y1] = deck.frame;
  const [w, h, wide] = [(x1 - x0) * FINE, (y1 - y0) * FINE, deck.width * FINE];
  const { parts, strokes } = staged(card, deck.people);
  const seen = view(parts, card.camera, w, h);
  const light = lit(parts, seen, card.sun, { at: card.camera.to, size: 5 });
  const { dark, solid } = tones(card, deck, { parts, seen, light });
  const block = new Block(w, h);
  hatch(block, seen, parts, dark, deck.manner);
  outline(block, edges(seen, parts, deck.manner.short), light, parts, seen, deck.manner);
  draw(block, strokes, seen, deck.manner.crease * 0.4);

  const sheet = Float32Array.from(await lettering(card, deck), (v) => 1 - v / 255);
  for (let o = 0; o < w * h; o++)
    sheet[(Math.floor(o / w) + y0 * FINE) * wide + (o % w) + x0 * FINE] = Math.max(block.ink[o], solid[o]);
  const ink = squashed(sheet, wide, deck.press);

  const names = Object.keys(deck.colours);
  const slips = names.map((_, i) =>
    [Math.cos(i * 2.4 + 1), Math.sin(i * 2.4 + 1)].map((v) => Math.round(v * deck.slip * FINE)),
  );
  const out = Buffer.alloc(deck.width * deck.height * 3);
  for (let y = 0; y < deck.height; y++)
    for (let x = 0; x < deck.width; x++) {
      // laid paper: close ribs, and chains a thumb's breadth apart
      const rib = 1.8 * Math.sin(y * 1.25) + 3.5 * Math.max(0, Math.cos((x / deck.width) * 2 * Math.PI * 4.2)) ** 60;
      const stain = 14 * (waver(x / 170, y / 170) - 0.5) + 7 * (waver(x / 3, y / 2.2) - 0.5);
      const rgb = PAPER.map((v, k) => v - rib * 0.8 + stain * (1 + 0.25 * k));
      names.forEach((name, i) => {
        const [u, v] = [(x - x0) * FINE + slips[i][0], (y - y0) * FINE + slips[i][1]];
        if (u < 0 || v < 0 || u >= w || v >= h) return;
        const o = v * w + u;
        const part = seen.part[o] ? parts[seen.part[o] - 1] : undefined;
        if ((part?.colour ?? deck.air) !== name) return;
        // colours fade with the distance
        const brush =
          (1 - 0.45 * (part?.far ?? 0)) * (0.86 + 0.2 * waver(x / 45, y / 14) - 0.1 * waver(x / 2.5, y / 2.5));
        const share = brush * (1 - deck.model * (part ? Math.min(1, light[o] * 1.1) : 0.2 + (0.7 * v) / h));
        deck.colours[name].forEach((c, k) => {
          rgb[k] *= 1 - share * (1 - c / PAPER[k]);
        });
      });
      // the block was cut by hand: its lines waver a little
      const [dx, dy] = [waver(x / 65, y / 65), waver(x / 65 + 40, y / 65)].map((v) =>
        Math.round((v - 0.5) * deck.waver * FINE),
      );
      let black = 0;
      for (const v of [0, 1])
        for (const u of [0, 1]) black += (ink[(y * FINE + v + dy) * wide + x * FINE + u + dx] ?? 0) / 4;
      const cover = black * (0.93 - 0.16 * waver(x / 2.2, y / 2.2) * waver(x / 60, y / 60));
      rgb.forEach((v, k) => {
        out[(y * deck.width + x) * 3 + k] = Math.max(0, Math.min(255, v * (1 - cover) + deck.ink[k] * cover));
      });
    }
  return sharp(out, { raw: { width: deck.width, height: deck.height, channels: 3 } });
}
