/*
 * Holds each card's picture in both decks against its entry in the deck's manifest, taking size,
 * weight and digest from the picture's own bytes. The digests of both decks gather in one set,
 * whose size at the end shows whether two pictures are the same.
 */
import assert from "node:assert/strict";
import { createHash } from "node:crypto";
import { readFileSync } from "node:fs";
import { test } from "node:test";
import { CARDS } from "../../src/core/tarot/deck.ts";

/** A deck's folder, the size of its pictures, and the bytes that each may weigh. */
const DECKS = [
  ["cards", [650, 1281], 110_000],
  ["cards-waite", [854, 1500], 240_000],
] as const;

const divination = new URL("../../site/assets/divination/", import.meta.url);

test("both decks are whole, as their manifests say, and no two cards are alike", () => {
  const pictures = new Set<string>();
  for (const [folder, size, limit] of DECKS) {
    const manifest = JSON.parse(readFileSync(new URL(`${folder}-manifest.json`, divination), "utf8"));
    let totalBytes = 0;
    for (const { id } of CARDS) {
      const file = `${id}.webp`;
      const picture = readFileSync(new URL(`${folder}/${file}`, divination));
      const sha256 = createHash("sha256").update(picture).digest("hex").toUpperCase();
      // where a WebP picture tells its width and height
      const [width, height] = [26, 28].map((at) => picture.readUInt16LE(at) & 0x3fff);
      // `name` is set aside and the rest compared whole, so a missing or additional member fails
      // too.
      const { name: _, ...entry } = manifest.cards.find((card: { id: string }) => card.id === id);
      // The mask kept the lower 14 bits of each number; the two bits above them hold VP8's scaling
      // and not the size.
      assert.deepEqual([width, height], size);
      assert.deepEqual(entry, { id, file, width, height, bytes: picture.length, sha256 });
      assert.ok(picture.length <= limit, `${folder}/${file} weighs ${picture.length} bytes`);
      pictures.add(sha256);
      totalBytes += picture.length;
    }
    assert.deepEqual([manifest.count, manifest.cards.length], [78, 78]);
    // A manifest without `totalBytes` passes, as the sum is then compared with itself.
    assert.equal(manifest.totalBytes ?? totalBytes, totalBytes);
  }
  // Two decks of 78.
  assert.equal(pictures.size, 156);
});
