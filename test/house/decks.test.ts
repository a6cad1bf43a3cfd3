/*
 * Compares the manifest of each deck in `DECKS` with the pictures on disk, card by card, and
 * collects the digests to show that no picture is used twice.
 */
import assert from "node:assert/strict";
import { createHash } from "node:crypto";
import { readFileSync } from "node:fs";
import { test } from "node:test";
import { CARDS } from "../../src/core/tarot/deck.ts";

/** A deck's folder, the size of its pictures, and what each may weigh. */
const DECKS: [folder: string, size: [number, number], limit: number][] = [["cards", [650, 1281], 110_000]];

const read = (path: string): Buffer => readFileSync(new URL(`../../site/assets/divination/${path}`, import.meta.url));

test("every card has its own picture in each deck, and the manifests tell their true sizes and digests", () => {
  const seen = new Set<string>();
  for (const [folder, size, limit] of DECKS) {
    const { count, cards } = JSON.parse(read(`${folder}-manifest.json`).toString());
    assert.deepEqual([count, cards.length], [78, 78]);
    // A card without an entry makes `find` return undefined, and taking it apart then throws, so a
    // gap in the manifest cannot go unnoticed.
    for (const { id } of CARDS) {
      const picture = read(`${folder}/${id}.webp`);
      const { file, width, height, bytes, sha256 } = cards.find((card: { id: string }) => card.id === id);
      const digest = createHash("sha256").update(picture).digest("hex").toUpperCase();
      // Digests are compared as text, so the manifest has to write them in capitals, as `digest`
      // is.
      assert.deepEqual([file, bytes, sha256], [`${id}.webp`, picture.length, digest]);
      // the frame of a WebP begins with its width and height
      assert.deepEqual([width, height, picture.readUInt16LE(26), picture.readUInt16LE(28)], [...size, ...size], file);
      assert.ok(bytes <= limit, `${folder}/${file} weighs ${bytes} bytes`);
      seen.add(digest);
    }
  }
  // Grows with `DECKS`: 78 for one deck, 156 for two. The set spans all decks, so a picture shared
  // between two of them would also be missed here.
  assert.equal(seen.size, 78 * DECKS.length);
});
