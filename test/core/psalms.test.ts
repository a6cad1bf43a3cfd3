/*
 * Checks the way from a name to a psalm number and the completeness test for the psalm text. A
 * name is reduced to Hebrew letters, their values are added up, and the total picks the psalm.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { calculatePsalmTalisman } from "../../src/core/psalms/talisman.ts";
import { checkedPsalmText } from "../../src/core/psalms/text.ts";

test("a name leads to its psalm", () => {
  // Totals up to 150 name the psalm directly; above that the digits are added, so 948 gives 9 + 4
  // + 8 = 21. Final letters count like their basic forms: 20 + 40 + 50 + 80 + 90 = 280. Once
  // Hebrew letters are present, Latin ones and digits are ignored.
  const names: [name: string, hebrew: string, total: number, psalm: number][] = [
    ["Zevaved", "זווד", 23, 23],
    ["מיכאל", "מיכאל", 101, 101],
    ["מִיכָאֵל Michael 7", "מיכאל", 101, 101],
    ["ךםןףץ", "ךםןףץ", 280, 10],
    ["Christopher", "חרסתפר", 948, 21],
    ["Xavier", "קסור", 366, 15],
    ["Zhang", "זהנג", 65, 65],
    ["José", "יס", 70, 70],
    ["Strauß", "סתרסס", 780, 15],
    ["Tshitz", "תשצ", 790, 16],
    ["קנ", "קנ", 150, 150],
    ["קנא", "קנא", 151, 7],
  ];
  for (const [name, hebrew, total, psalm] of names) {
    const result = calculatePsalmTalisman(name);
    assert.deepEqual([result.hebrew, result.total, result.psalmId, result.modern], [hebrew, total, psalm, total > 150]);
  }
  const refused: [name: unknown, reason: RegExp][] = [
    [undefined, /^请输入希伯来姓名/],
    ["  ", /^请输入希伯来姓名/],
    ["Lin 林", /^中文汉字没有原生 Gematria/],
    ["Aeiou 123", /^没有识别到/],
  ];
  for (const [name, reason] of refused) {
    // A predicate is used because a bare RegExp would be matched against the error's string form,
    // which starts with "Error: " and would defeat the ^.
    assert.throws(
      () => calculatePsalmTalisman(name),
      ({ message }: Error) => reason.test(message),
    );
  }
});

test("a damaged psalm text is refused, and the psalm named", () => {
  // Built afresh for each damage, since two of them change the psalms in place.
  const whole = () => ({
    source: {},
    psalms: Array.from({ length: 150 }, (_, index) => ({ number: index + 1, verses: [{ number: "1", text: "…" }] })),
  });
  assert.equal(checkedPsalmText(whole()).psalms.length, 150);
  const damages: [damage: (data: ReturnType<typeof whole>) => unknown, reason: string][] = [
    [() => null, "诗篇正文完整性校验失败"],
    [({ psalms }) => ({ psalms }), "诗篇正文完整性校验失败"],
    [({ source, psalms }) => ({ source, psalms: psalms.slice(1) }), "诗篇正文完整性校验失败"],
    [(data) => Object.assign(data.psalms[11], { number: 13 }) && data, "诗篇第 12 篇资料不完整"],
    [(data) => Object.assign(data.psalms[39], { verses: [] }) && data, "诗篇第 40 篇资料不完整"],
  ];
  for (const [damage, message] of damages) assert.throws(() => checkedPsalmText(damage(whole())), { message });
});
