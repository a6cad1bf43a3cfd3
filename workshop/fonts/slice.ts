import { Blob, Direction, Face, Feature, Font, shape, Buffer as Text } from "harfbuzzjs";
import { readTables, type Tables } from "./sfnt.ts";

/** One drawing of the font: its outline, how the outline changes with the weight, and its measures. */
export interface Glyph {
  outline: Buffer;
  variation: Buffer;
  across: Buffer;
  down: Buffer;
}

export interface Sign {
  character: string;
  glyph: Glyph;
  /** the drawing for upright lines, where it is another one */
  upright?: Glyph;
  /** what half-width setting takes away: a shift to the left, and the advance */
  halved?: { shift: number; advance: number };
}

/** A slice of the Chinese serif, opened: the package cuts it by character ranges. */
export function openSlice(file: Buffer): { tables: Tables; sign: (character: string) => Sign } {
  const tables = readTables(file);
  const font = new Font(new Face(new Blob(file), 0));
  const shaped = (character: string, direction: Direction, feature?: string) => {
    const text = new Text();
    text.addText(character);
    text.guessSegmentProperties();
    text.setDirection(direction);
    shape(font, text, feature ? [new Feature(feature, 1)] : []);
    const [glyph, ...more] = text.getGlyphInfosAndPositions();
    if (!glyph?.codepoint || more.length) throw new Error(`${character} is not one drawing of this slice`);
    return glyph;
  };
  return {
    tables,
    sign(character) {
      const plain = shaped(character, Direction.LTR);
      const upright = shaped(character, Direction.TTB).codepoint;
      const half = shaped(character, Direction.LTR, "halt");
      const less = (field: "xOffset" | "xAdvance") => (half[field] ?? 0) - (plain[field] ?? 0);
      const halved = { shift: less("xOffset"), advance: less("xAdvance") };
      return {
        character,
        glyph: glyphOf(tables, plain.codepoint),
        ...(upright !== plain.codepoint && { upright: glyphOf(tables, upright) }),
        ...(halved.advance && { halved }),
      };
    },
  };
}

/** A drawing by its number; number 0 stands for whatever a font lacks. */
export function glyphOf(tables: Tables, id: number): Glyph {
  const [loca, glyf, gvar] = ["loca", "glyf", "gvar"].map((tag) => tables.get(tag)!) as [Buffer, Buffer, Buffer];
  const long = tables.get("head")!.readInt16BE(50) === 1;
  const place = (index: number) => (long ? loca.readUInt32BE(4 * index) : 2 * loca.readUInt16BE(2 * index));
  const longVariations = gvar.readUInt16BE(14) & 1;
  const variations = gvar.readUInt32BE(16);
  const change = (index: number) =>
    variations + (longVariations ? gvar.readUInt32BE(20 + 4 * index) : 2 * gvar.readUInt16BE(20 + 2 * index));
  const outline = glyf.subarray(place(id), place(id + 1));
  if (outline.length && outline.readInt16BE(0) < 0) throw new Error("a drawing made of others can't be taken alone");
  return {
    outline,
    variation: gvar.subarray(change(id), change(id + 1)),
    across: measure(tables, "hhea", "hmtx", id),
    down: measure(tables, "vhea", "vmtx", id),
  };
}

/** Advance and bearing; the last drawings of a font share one advance. */
function measure(tables: Tables, head: string, list: string, id: number): Buffer {
  const full = tables.get(head)!.readUInt16BE(34);
  const table = tables.get(list)!;
  if (id < full) return table.subarray(4 * id, 4 * id + 4);
  const bearing = 4 * full + 2 * (id - full);
  return Buffer.concat([table.subarray(4 * full - 4, 4 * full - 2), table.subarray(bearing, bearing + 2)]);
}
