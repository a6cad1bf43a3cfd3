/*
 * Checks how the saved list of people is read from stored text, changed and written back. Text
 * goes through openDocument, which yields the people and the remainder it could not read;
 * applyChanges puts a page's changes into that list, and documentText turns the list into text
 * again. readSavedProfiles gives the people usable at one moment with one table of places, so the
 * cases pass in their own clock and places. Several cases save under one context and read under a
 * later one, to show that what is hidden now survives in the text.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import type { LocationRecord } from "../../src/contract/places.ts";
import type { SavedProfile } from "../../src/contract/profiles.ts";
import { applyChanges, documentText, openDocument, readSavedProfiles } from "../../src/core/profiles/document.ts";
import { type ReadingContext, wellFormed } from "../../src/core/profiles/saved.ts";

const place = (id: string, timeZone = "Asia/Shanghai", countryCode = "CN"): LocationRecord => ({
  id,
  label: id,
  latitude: 39.9,
  longitude: 116.4,
  timezoneOffsetMinutes: 480,
  timeZone,
  countryCode,
  level: "city",
  provinceCode: id.slice(0, 2),
});
/**
 * The key beijing leads to the record with id 1101, so a reader that keeps the resolved id turns
 * the code beijing into 1101.
 */
const china = new Map([
  ["1101", place("1101")],
  ["beijing", place("1101")],
  ["3101", place("3101")],
]);
const abroad = new Map([...china, ["intl:US:a2:1", place("intl:US:a2:1", "America/New_York", "US")]]);
const now = Date.parse("2026-06-21T04:00:00Z");
/**
 * The date is cut from the ISO string after a shift of 480 minutes, which makes it the calendar
 * day at UTC+8. With now at 04:00Z the clock there shows 12:00 on 2026-06-21.
 */
const context = (places = china, at = now): ReadingContext => ({
  now: at,
  today: new Date(at + 480 * 60_000).toISOString().slice(0, 10),
  resolveLocation: (code) => places.get(code) ?? null,
});

/**
 * A higher number gives an older savedAt, so person(10) sorts before person(11).
 */
const person = (number: number, changes: Record<string, unknown> = {}) => ({
  id: `profile-0000000${number}`,
  name: `人${number}`,
  birthDate: "1990-05-01",
  birthTime: "08:30",
  cityId: "1101",
  observationCityId: "1101",
  vocalizedName: "KATIEL",
  savedAt: now - number * 1000,
  ...changes,
});
const stored = (...profiles: unknown[]) => JSON.stringify({ version: 1, profiles });
const names = (list: readonly SavedProfile[]) => list.map(({ name }) => name);
/** The list after a page wrote one new person into the text. */
const afterSaving = (text: string, at = context(), profile = person(99, { savedAt: now })) =>
  documentText(applyChanges(openDocument(text, at).people, [{ kind: "calculated", profile: profile as SavedProfile }]));

test("reads twenty people, newest first, each once", () => {
  const many = Array.from({ length: 25 }, (_, number) => person(number + 10));
  const read = readSavedProfiles(stored(...many.toReversed(), ...many.slice(0, 5)), context());
  assert.deepEqual(names(read), names(many.slice(0, 20) as SavedProfile[]));

  // Case and outer spaces do not make a different name. The entry that stands first in the text is
  // kept, although the second has the later savedAt, 9 against 5.
  const twice = [person(1, { name: "Anna", savedAt: 5 }), person(2, { name: " ANNA ", savedAt: 9 })];
  assert.deepEqual(names(readSavedProfiles(stored(...twice), context())), ["Anna"]);
  // Faulty side fields are repaired instead of costing the person: the string "7" becomes a
  // number, ABC is emptied, and the numeric observation place falls back to the resolved cityId.
  const old = person(3, { cityId: "beijing", savedAt: "7", vocalizedName: "ABC", observationCityId: 4 });
  assert.deepEqual(readSavedProfiles(stored(old), context()), [
    { ...person(3), savedAt: 7, vocalizedName: "", observationCityId: "1101" },
  ]);
});

const UNUSABLE_NOW: [string, Record<string, unknown>][] = [
  ["foreign places not loaded", { cityId: "intl:US:a2:1" }],
  ["born tomorrow by a wrong clock", { birthDate: "2026-06-22" }],
  ["born later today", { birthDate: "2026-06-21", birthTime: "12:01" }],
  ["saved two days ahead", { savedAt: now + 2 * 86_400_000 }],
];
for (const [why, changes] of UNUSABLE_NOW) {
  test(`somebody unusable now stays through a save: ${why}`, () => {
    const text = stored(person(1), person(2, changes), person(3));
    assert.deepEqual(names(readSavedProfiles(text, context())), ["人1", "人3"]);
    const written = afterSaving(text);
    // Three days on and with foreign places loaded, each of the four obstacles is gone. Names are
    // compared as sets because a savedAt two days ahead changes the order.
    const later = readSavedProfiles(written, context(abroad, now + 3 * 86_400_000));
    assert.deepEqual(new Set(names(later)), new Set(["人99", "人1", "人2", "人3"]));
  });
}

test("an observation place that is not loaded is not forgotten", () => {
  const text = stored(person(1, { observationCityId: "intl:US:a2:1" }));
  assert.equal(readSavedProfiles(text, context())[0].observationCityId, "1101");
  // Index 1, because the newly saved person 99 takes the first place.
  assert.equal(readSavedProfiles(afterSaving(text), context(abroad))[1].observationCityId, "intl:US:a2:1");
});

test("what a later version noted stays with its person, also when they are calculated anew", () => {
  const text = stored(person(1, { note: "晨" }), person(2, { note: "昏" }));
  // The profile calculated anew carries no note, so 昏 has to come from the stored entry it
  // replaces.
  const written = JSON.parse(afterSaving(text, context(), person(2, { savedAt: now })));
  assert.deepEqual(
    written.profiles.map((one: Record<string, unknown>) => [one.name, one.note]),
    [
      ["人2", "昏"],
      ["人1", "晨"],
    ],
  );
});

test("what can't be understood is handed over before it would be erased", () => {
  const padding = " ".repeat(50_000);
  // Each row holds the text, the part reported as unread and the people still found. Unread
  // entries are joined by a line break, and a second entry with an id already taken counts as
  // unread. The replace hits the version number, the first ":1," in the text. Trailing spaces are
  // legal JSON, so the padded text still parses though it is longer than 50,000 characters.
  const cases: [string, string, string[]][] = [
    ["{broken", "{broken", []],
    ["[1]", "[1]", []],
    [stored(person(1), { id: "x" }, null), '{"id":"x"}\nnull', ["人1"]],
    [stored(person(1), person(1, { name: "同号" })), JSON.stringify(person(1, { name: "同号" })), ["人1"]],
    [stored(person(1)).replace(":1,", ":2,"), stored(person(1)).replace(":1,", ":2,"), ["人1"]],
    [stored(person(1)) + padding, stored(person(1)) + padding, ["人1"]],
  ];
  for (const [text, unread, people] of cases) {
    const opened = openDocument(text, context());
    assert.equal(opened.unread, unread);
    assert.deepEqual(names(opened.people), people);
  }
  // For another version or an overlong text the plain reader returns nobody, while openDocument
  // still finds 人1 in both.
  assert.deepEqual(readSavedProfiles(cases[4][0], context()), []);
  assert.deepEqual(readSavedProfiles(cases[5][0], context()), []);
});

test("hostile entries are no people, and twenty allowed ones never outgrow the limit", () => {
  // Written as raw text because JSON.parse makes __proto__ an own property, whereas an object
  // literal would set the prototype and stringify would drop it.
  const hostile = `{"version":1,"profiles":[{"__proto__":{"id":"profile-12345678"},"name":"x"},${JSON.stringify(
    person(1, { name: "<img src=x onerror=alert(1)>", cityId: "9".repeat(3000) }),
  )}]}`;
  assert.deepEqual(openDocument(hostile, context()).people, []);
  assert.equal(({} as { id?: string }).id, undefined);
  // 𝔄 takes two UTF-16 units, so twenty of them count 40 in length. Twenty city codes of 2000
  // characters use 40,000 of the limit, which leaves 500 a person for the rest.
  const longest = wellFormed(person(1, { name: "𝔄".repeat(20), cityId: "i".repeat(2000) }));
  assert.ok(longest && documentText(Array(20).fill(longest)).length <= 50_000);
});

test("a change is applied to the list as another tab left it", () => {
  const people = [person(1), person(2)] as SavedProfile[];
  // An adjustment brings over the observation place and not the outdated name beside it.
  const moved = { kind: "adjusted" as const, profile: { ...people[0], observationCityId: "3101", name: "旧名" } };
  const [first] = applyChanges(people, [moved]);
  assert.deepEqual([first.name, first.observationCityId], ["人1", "3101"]);
  assert.deepEqual(applyChanges([], [moved]), [], "cleared people do not come back");

  // The twenty others are dated after the newcomer, so sorting by savedAt alone would push the new
  // person off the end of the list.
  const full = Array.from({ length: 20 }, (_, number) => person(number + 10, { savedAt: now + 50 })) as SavedProfile[];
  const newcomer = { kind: "calculated" as const, profile: person(1) as SavedProfile };
  const kept = applyChanges(full, [newcomer]);
  assert.equal(kept.length, 20);
  assert.equal(kept[0].name, "人1", "also when a wrong clock dated the others later");
});
