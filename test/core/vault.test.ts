/*
 * Checks recovery codes and encrypted backups from the typed code to the merged list of people. A
 * code gives a context, the context seals or opens a file, and the opened payload is validated and
 * joined with the stored text. A package kept beside the tests is opened with a fixed code, which
 * ties the present code to that file format. The remaining data is built by small helpers with a
 * fixed clock.
 */
import assert from "node:assert/strict";
import { readFileSync } from "node:fs";
import { test } from "node:test";
import type { SavedProfile } from "../../src/contract/profiles.ts";
import { decodeBase64url } from "../../src/core/base64url.ts";
import { CODE_PATTERN, createRecoveryCode, normalizeCode } from "../../src/core/vault/code.ts";
import { backupContext } from "../../src/core/vault/envelope.ts";
import { asBackup, backupText, openBackup, parseBackup, sealBackup } from "../../src/core/vault/file.ts";
import { createPayload, mergePayload, validatePayload } from "../../src/core/vault/payload.ts";

/**
 * Has to stay the code with which the stored package was sealed; another one no longer opens it.
 */
const CODE = "VPR1-K7QM-3XWD-H9FA-6TRB-ZP4N";
const now = new Date("2026-12-25T06:30:00Z");
/**
 * `savedAt` falls as the letter rises: A gives 1000 - 65 = 935, B 934. `changes` comes last and
 * can replace any field or add unknown ones.
 */
const person = (id: string, changes: object = {}) =>
  ({
    id: `profile-0000000${id}`,
    name: `人${id}`,
    birthDate: "1990-05-01",
    birthTime: "08:30",
    cityId: "3301",
    observationCityId: "3301",
    vocalizedName: "KATIEL",
    savedAt: 1000 - id.charCodeAt(0),
    ...changes,
  }) as SavedProfile;
/**
 * Has the shape of the stored text and takes unknown values, so damaged entries can be put in.
 */
const list = (...profiles: unknown[]) => JSON.stringify({ version: 1, profiles });
const payload = (...people: SavedProfile[]) => createPayload(people, "", now);

test("a code is recognised however it was copied out", () => {
  // A missing prefix is added, and an `l` in place of its 1 is corrected. `VPRM…` merely begins
  // like the prefix and is kept as part of the code. The last row keeps a 1 outside the prefix,
  // which normalizing lets through and `CODE_PATTERN` then refuses.
  const typed: [string, string][] = [
    [" vpr1 k7qm 3xwd h9fa 6trb zp4n ", CODE],
    ["ＶＰＲ１－Ｋ７ＱＭ－３ＸＷＤ－Ｈ９ＦＡ－６ＴＲＢ－ＺＰ４Ｎ", CODE],
    ["K7QM3XWDH9FA6TRBZP4N", CODE],
    ["vprl k7qm 3xwd h9fa 6trb zp4n", CODE],
    ["VPRM3XWDH9FA6TRBZP4N", "VPR1-VPRM-3XWD-H9FA-6TRB-ZP4N"],
    ["01 - 10", ""],
    ["vpr1-k7qm-3xwd-h9fa-6trb-zp41", "VPR1-K7QM-3XWD-H9FA-6TRB-ZP41"],
  ];
  for (const [text, code] of typed) assert.equal(normalizeCode(text), code, text);
  assert.doesNotMatch(normalizeCode(typed.at(-1)![0]), CODE_PATTERN);
  const fresh = createRecoveryCode(crypto);
  assert.match(fresh, CODE_PATTERN);
  assert.equal(normalizeCode(fresh.toLowerCase()), fresh);
});

test("a package of December 2026 opens, also from among somebody's notes, and only with its code", async () => {
  // This file must not be sealed anew when the format changes, or it would no longer show that
  // existing packages open.
  const text = readFileSync(new URL("backup-of-2026-12-25.vplbackup", import.meta.url), "utf8");
  // Imitates a copy out of a notes program: curly quotes, a line break after each 60 characters,
  // and text before and after.
  const noted = `恢复包：\n${text.replaceAll('"', "”").replace(/.{60}/g, "$&\n")}\n（2026 年冬）`;
  const context = await backupContext(CODE, crypto);
  for (const kept of [text, noted]) {
    const { profiles } = await openBackup(asBackup(parseBackup(kept)), context, crypto);
    assert.deepEqual(
      profiles.profiles.map(({ name, birthDate, cityId }) => [name, birthDate, cityId]),
      [
        ["林听澜", "2000-01-24", "3301"],
        ["Marta", "1987-06-02", "intl:US:a2:fips:01003"],
      ],
    );
  }
  const file = asBackup(JSON.parse(text));
  // Replaces the first K only. A wrong code gets its own sentence, whereas altered data under the
  // right code fails in decryption with `OperationError`.
  const other = await backupContext(CODE.replace("K", "L"), crypto);
  await assert.rejects(openBackup(file, other, crypto), { message: "恢复码与恢复包不匹配" });
  const { envelope } = file;
  // Depends on these four letters being in the stored ciphertext; otherwise nothing is changed and
  // the package opens.
  const changed = { ...file, envelope: { ...envelope, ciphertext: envelope.ciphertext.replace("sK3z", "sK4z") } };
  await assert.rejects(openBackup(changed, context, crypto), { name: "OperationError" });
  // In packages of another length the last letter has bits to spare.
  assert.deepEqual([...decodeBase64url("AA")], [0]);
  // Two letters carry 12 bits, 8 for the byte and 4 to spare. In `AB` the spare bits are 0001, and
  // anything but zeros is refused, so one byte has one spelling.
  assert.throws(() => decodeBase64url("AB"), SyntaxError);
  for (const nonsense of [null, 7, {}, { ...file, envelope: { ...envelope, iv: `${envelope.iv}A` } }]) {
    assert.throws(() => asBackup(nonsense), { message: "不是有效的 VESPERLANTIUM 恢复包" });
  }
});

test("the longest list that can be stored opens again, without what later versions noted", async () => {
  // The unknown field alone adds 20 × 1,500 = 30,000 characters, or 90,000 bytes in UTF-8.
  const long = Array.from({ length: 20 }, (_, n) =>
    person(String.fromCharCode(65 + n), { name: "名".repeat(40), later: "注".repeat(1500) }),
  );
  const context = await backupContext(CODE, crypto);
  const file = await sealBackup(payload(...long), context, crypto, now);
  const { profiles } = await openBackup(asBackup(JSON.parse(backupText(file))), context, crypto);
  assert.equal(profiles.profiles.length, 20);
});

test("payloads of another form are refused", () => {
  const whole = payload(person("A"));
  // One more than the 20 allowed. They share one id, so entries are counted, not different people.
  const many = Array.from({ length: 21 }, () => person("A"));
  const refused: [unknown, string][] = [
    [null, "恢复内容格式无效"],
    [{ ...whole, schemaVersion: "2" }, "恢复内容格式无效"],
    [{ ...whole, profiles: { version: 1, profiles: {} } }, "恢复内容格式无效"],
    [{ ...whole, profiles: { version: 1, profiles: many } }, "恢复档案数量超出限制"],
    [{ ...whole, profiles: { version: 1, profiles: ["x".repeat(50_000)] } }, "恢复档案内容过大"],
  ];
  for (const [value, message] of refused) assert.throws(() => validatePayload(value), { message });
  assert.equal(validatePayload({ ...whole, schemaVersion: 1 }).profiles.profiles.length, 1);
});

test("a backup joins the stored people; whoever finds no place is set aside, not lost", () => {
  // The same id as in the backup but another name: the backup's entry wins, and the replaced one
  // is not set aside.
  const older = person("B", { name: "旧的" });
  const merged = mergePayload(payload(person("A"), person("B")), list(older, person("C")));
  assert.deepEqual(JSON.parse(merged.text), { version: 1, profiles: [person("A"), person("B"), person("C")] });
  assert.equal(merged.aside, "");

  // The ids run from F to Y, so C is a different person. Its `savedAt` of 933 is later than the
  // highest here, 930, yet the backup's people keep the places.
  const full = Array.from({ length: 20 }, (_, n) => person(String.fromCharCode(70 + n), { name: `满${n}` }));
  const crowded = mergePayload(payload(...full), list(person("C"), "乱码"));
  assert.equal(crowded.people.length, 20);
  // One JSON text per line; the entry that is no person is kept too, with its quotes.
  assert.deepEqual(crowded.aside.split("\n"), [JSON.stringify(person("C")), '"乱码"']);

  // A stored text of an unknown version is set aside whole and unchanged.
  const later = JSON.stringify({ version: 2, people: {} });
  assert.equal(mergePayload(payload(person("A")), later).aside, later);
});
