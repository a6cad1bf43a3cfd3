import { numbers, type Tables, writeTables } from "./sfnt.ts";
import { type Glyph, glyphOf, type Sign } from "./slice.ts";

/** Taken over as they are: all slices come from one font. */
const SHARED = ["OS/2", "name", "prep", "gasp", "fvar", "avar", "STAT"];

/** A font that holds these signs and no others; they come from these slices of one font. */
export function cutFont(slices: readonly Tables[], signs: readonly Sign[]): Buffer {
  const first = slices[0]!;
  const plain = [...signs].sort((a, b) => a.character.codePointAt(0)! - b.character.codePointAt(0)!);
  const uprights = plain.filter(({ upright }) => upright);
  const glyphs = [glyphOf(first, 0), ...plain.map(({ glyph }) => glyph), ...uprights.map(({ upright }) => upright!)];
  const idOf = (sign: Sign) => 1 + plain.indexOf(sign);
  const tables: Tables = new Map(SHARED.flatMap((tag) => (first.has(tag) ? [[tag, first.get(tag)!]] : [])));

  const outlines = glyphs.map(({ outline }) => Buffer.concat([outline, Buffer.alloc(-outline.length & 3)]));
  tables.set("glyf", Buffer.concat(outlines));
  tables.set("loca", numbers(4, offsets(outlines)));
  tables.set("gvar", variations(first.get("gvar")!, glyphs));
  tables.set("hmtx", Buffer.concat(glyphs.map(({ across }) => across)));
  tables.set("vmtx", Buffer.concat(glyphs.map(({ down }) => down)));
  tables.set("head", changed(first.get("head")!, [50, 1]));
  tables.set("maxp", limits(slices, glyphs.length));
  tables.set("hhea", changed(first.get("hhea")!, [34, glyphs.length]));
  tables.set("vhea", changed(first.get("vhea")!, [34, glyphs.length]));
  tables.set("post", Buffer.concat([numbers(4, [0x00030000]), first.get("post")!.subarray(4, 32)]));
  tables.set("cmap", characterMap(plain.map(({ character }) => character.codePointAt(0)!)));

  const halved = plain.filter(({ halved }) => halved);
  if (halved.length) tables.set("GPOS", layout("halt", halving(halved, idOf)));
  const firstUpright = 1 + plain.length;
  if (uprights.length) tables.set("GSUB", layout("vert", replacing(uprights.map(idOf), firstUpright)));
  return writeTables(tables);
}

function offsets(parts: readonly Buffer[]): number[] {
  const places = [0];
  for (const part of parts) places.push(places.at(-1)! + part.length);
  return places;
}

function changed(table: Buffer, [offset, value]: [offset: number, value: number]): Buffer {
  const copy = Buffer.from(table);
  copy.writeUInt16BE(value, offset);
  return copy;
}

/** What the largest drawing needs, whichever slice it comes from. */
function limits(slices: readonly Tables[], glyphs: number): Buffer {
  const [version, ...tables] = [slices[0]!, ...slices].map((slice) => slice.get("maxp")!);
  const most = Array.from({ length: 13 }, (_, field) =>
    Math.max(...tables.map((one) => one.readUInt16BE(6 + 2 * field))),
  );
  return Buffer.concat([version!.subarray(0, 4), numbers(2, [glyphs, ...most])]);
}

/** How each drawing changes with the weight; the slices share their one list of weights. */
function variations(source: Buffer, glyphs: readonly Glyph[]): Buffer {
  const sharedAt = source.readUInt32BE(8);
  const shared = source.subarray(sharedAt, sharedAt + 2 * source.readUInt16BE(4) * source.readUInt16BE(6));
  const places = numbers(4, offsets(glyphs.map(({ variation }) => variation)));
  const head = Buffer.concat([
    source.subarray(0, 8),
    numbers(4, [20 + places.length]),
    numbers(2, [glyphs.length, 1]),
    numbers(4, [20 + places.length + shared.length]),
  ]);
  return Buffer.concat([head, places, shared, ...glyphs.map(({ variation }) => variation)]);
}

/** Which character has which drawing: runs of neighbours, closed by the entry that every such table ends with. */
function characterMap(codes: readonly number[]): Buffer {
  const runs: { start: number; end: number; id: number }[] = [];
  for (const [index, code] of codes.entries()) {
    const last = runs.at(-1);
    if (last?.end === code - 1) last.end = code;
    else runs.push({ start: code, end: code, id: 1 + index });
  }
  runs.push({ start: 0xffff, end: 0xffff, id: 0x10000 });
  const power = 2 ** Math.floor(Math.log2(runs.length)) * 2;
  const counts = [2 * runs.length, power, Math.log2(power / 2), 2 * runs.length - power];
  const body = numbers(2, [
    ...[0, ...counts],
    ...runs.map(({ end }) => end),
    0,
    ...runs.map(({ start }) => start),
    ...runs.map(({ start, id }) => id - start),
    ...runs.map(() => 0),
  ]);
  return Buffer.concat([numbers(2, [0, 1, 3, 1]), numbers(4, [12]), numbers(2, [4, body.length + 4]), body]);
}

/** A layout table with one feature that holds for every script, made of one rule. */
function layout(feature: string, { type, rule }: { type: number; rule: Buffer }): Buffer {
  const tag = (name: string) => Buffer.from(name, "latin1");
  return Buffer.concat([
    numbers(2, [1, 0, 10, 30, 44]), // version; where scripts, features and rules begin
    numbers(2, [1]),
    tag("DFLT"),
    numbers(2, [8, 4, 0, 0, 0xffff, 1, 0]),
    numbers(2, [1]),
    tag(feature),
    numbers(2, [8, 0, 1, 0]),
    numbers(2, [1, 4, type, 0, 1, 8]),
    rule,
  ]);
}

function coverage(ids: readonly number[]): Buffer {
  return numbers(2, [1, ids.length, ...ids]);
}

function replacing(ids: readonly number[], firstUpright: number) {
  const head = numbers(2, [2, 6 + 2 * ids.length, ids.length, ...ids.map((_, index) => firstUpright + index)]);
  return { type: 1, rule: Buffer.concat([head, coverage(ids)]) };
}

function halving(signs: readonly Sign[], idOf: (sign: Sign) => number) {
  const SHIFT_AND_ADVANCE = 0x0005;
  const values = signs.flatMap(({ halved }) => [halved!.shift, halved!.advance]);
  const head = numbers(2, [2, 8 + 2 * values.length, SHIFT_AND_ADVANCE, signs.length, ...values]);
  return { type: 1, rule: Buffer.concat([head, coverage(signs.map(idOf))]) };
}
