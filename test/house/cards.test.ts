import assert from "node:assert/strict";
import { createHash } from "node:crypto";
import { readdirSync, readFileSync } from "node:fs";
import { test } from "node:test";
import { CARDS } from "../../src/core/tarot/deck.ts";

interface Entry {
  id: string;
  file: string;
  width: number;
  height: number;
  bytes: number;
  sha256: string;
}

test("both decks lie at their addresses, as their manifests say, and no two cards are alike", () => {
  const seen = new Set<string>();
  const ids = CARDS.map(({ id }) => id).sort();
  for (const [folder, width, height] of [
    ["cards", 650, 1281],
    ["cards-waite", 854, 1500],
  ] as const) {
    const manifest: { count: number; totalBytes?: number; cards: Entry[] } = JSON.parse(
      readFileSync(`site/assets/divination/${folder}-manifest.json`, "utf8"),
    );
    assert.equal(manifest.count, 78);
    assert.deepEqual(manifest.cards.map(({ id }) => id).sort(), ids);
    assert.deepEqual(readdirSync(`site/assets/divination/${folder}`).sort(), ids.map((id) => `${id}.webp`).sort());
    let total = 0;
    for (const card of manifest.cards) {
      const picture = readFileSync(`site/assets/divination/${folder}/${card.file}`);
      const sha256 = createHash("sha256").update(picture).digest("hex").toUpperCase();
      // a WebP picture tells its width and height after its first 26 bytes
      const size = [26, 28].map((at) => picture.readUInt16LE(at) & 0x3fff);
      assert.deepEqual([card.width, card.height, card.bytes, card.sha256], [...size, picture.length, sha256], card.file);
      assert.deepEqual(size, [width, height], card.file);
      seen.add(sha256);
      total += picture.length;
    }
    assert.equal(manifest.totalBytes ?? total, total);
  }
  assert.equal(seen.size, 156);
});
