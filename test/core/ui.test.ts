/*
 * Checks three helpers of the interface: the `html` template, the loading of late answers, and the
 * choice of a sentence for an error. Promises are resolved by hand, so the order of answers is
 * fixed.
 */
import assert from "node:assert/strict";
import test from "node:test";
import { arrive, sentenceOf } from "../../src/ui/arrive.ts";
import { declareMarkup, html } from "../../src/ui/html.ts";

test("markup escapes what comes from outside, once", () => {
  const typed = `<img onerror="x">`;
  const row = html`<b title="${typed}">${typed}</b>`;
  const escaped = "&lt;img onerror=&quot;x&quot;&gt;";
  assert.equal(String(row), `<b title="${escaped}">${escaped}</b>`);
  // Zero is printed, while false, null and undefined vanish. Nested lists are flattened, and
  // pieces that are already markup are not escaped again.
  const items = [html`<i>${0}</i>`, false, null, ["&", declareMarkup("<hr>")]];
  assert.equal(String(html`<p>${items}${undefined}</p>`), "<p><i>0</i>&amp;<hr></p>");
});

test("only the newest wish arrives, and only where its place still is", async () => {
  const answers: (() => void)[] = [];
  const shown: string[] = [];
  const place = { isConnected: true };
  const ask = (answer: string) =>
    arrive(place, {
      // The resolver is stored during the call itself, so `arrive` must call `load` at once for
      // `answers[1]` to exist below.
      load: () => new Promise<string>((resolve) => answers.push(() => resolve(answer))),
      show: (text) => shown.push(text),
      failed: "没有读到",
    });
  const asked = [ask("older"), ask("newer")];
  // The newer request answers first; the older answer then comes too late and reports false.
  answers[1]!();
  answers[0]!();
  assert.deepEqual(await Promise.all(asked), [false, true]);
  const late = ask("nobody waits");
  place.isConnected = false;
  answers[2]!();
  assert.equal(await late, false);
  assert.deepEqual(shown, ["newer"]);
});

test("people read sentences, never the browser's words", (t) => {
  const logged = t.mock.method(console, "error", () => {});
  // Without a prototype, `instanceof Error` is false, so it has to be recognised by its
  // properties.
  const elsewhere = Object.assign(Object.create(null), { name: "Error", message: "请先建立档案" }); // another frame's
  assert.equal(sentenceOf(elsewhere, "没有读到"), "请先建立档案");
  for (const fault of [new TypeError("Cannot destructure"), undefined, new Error("")]) {
    assert.equal(sentenceOf(fault, "没有读到"), "没有读到");
  }
  // Only the three faults replaced by the general sentence are logged.
  assert.equal(logged.mock.callCount(), 3);
});
