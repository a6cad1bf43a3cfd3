/*
 * Checks the bundled content together with the code that reads it: the number and order of
 * messages, the search text of the divine names and what each instrument can show. The counts are
 * exact, so adding or removing an entry makes a test fail.
 */
import assert from "node:assert/strict";
import { readFileSync } from "node:fs";
import test from "node:test";
import { INSTRUMENT_ITEMS } from "../../content/instruments/instruments.ts";
import { COUNSELS, OPENINGS } from "../../content/messages/combined.ts";
import { PROVIDED_MESSAGES } from "../../content/messages/provided.ts";
import { readDivineNames } from "../../src/core/divine-names/entries.ts";
import { buildMessages } from "../../src/core/messages/pool.ts";

test("the message pool holds 1000 different messages at the positions that browsers remember", () => {
  const messages = buildMessages();
  assert.equal(new Set(messages).size, 1000);
  assert.equal(messages.length, 1000);
  assert.equal(PROVIDED_MESSAGES.length, 272);
  // The provided messages fill positions 0 to 271; after them each opening runs through 32
  // counsels. Position 975 is 703 places on, and 703 = 21 × 32 + 31.
  assert.equal(messages[272], `${OPENINGS[0]}，${COUNSELS[0]}`);
  assert.equal(messages[975], `${OPENINGS[21]}，${COUNSELS[31]}`);
  assert.equal(messages[999], `${OPENINGS[22]}，${COUNSELS[23]}`);
});

test("the divine names are found by the words people search", () => {
  // The list is stored as GB18030, and reading it as UTF-8 would garble the Chinese. The relative
  // path needs the project root as working directory.
  const names = readDivineNames(new TextDecoder("gb18030").decode(readFileSync("content/divine-names/names.txt")));
  const found = (query: string) => names.filter(({ searchText }) => searchText.includes(query)).length;
  assert.equal(names.length, 36);
  assert.deepEqual(["yhvh", "诗篇", "elohaykedem", "elolam——创世纪21:33永恒之神"].map(found), [8, 7, 1, 1]);
  assert.throws(() => readDivineNames("EL OLAM 创世纪21:33"), /第 1 行/);
});

test("every instrument has something to show on its stage", () => {
  assert.equal(INSTRUMENT_ITEMS.length, 14);
  assert.deepEqual(
    INSTRUMENT_ITEMS.filter(({ file, writing }) => !file && !writing),
    [],
  );
});
