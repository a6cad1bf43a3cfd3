/*
 * Checks the lookup tables of angels, moon phases and decans at the edges of their ranges. Each
 * table pairs an input with its expected answer, including inputs outside the normal range:
 * longitudes wrap round the circle, minutes are clamped to the day.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { decanRulerForLongitude, moonPhase, tabooForRuler, themesForRuler } from "../../src/core/angels/guidance.ts";
import { angelForLongitude, angelForMinuteOfDay, angelTimeRange } from "../../src/core/angels/shem.ts";

test("an angel for every five degrees and every twenty minutes", () => {
  const byLongitude: [number, number, string, string][] = [
    [0, 1, "Vehuiah", "והו"],
    [360, 1, "Vehuiah", "והו"],
    [-0.1, 72, "Mumiah", "מום"],
    [244.99, 49, "Vehuel", "והו"],
  ];
  // Five degrees make one angel, counted from 1: 244.99 / 5 is 48.998, so number 49. -0.1 wraps to
  // 359.9 and falls to the last. Numbers 1 and 49 share their Hebrew letters, so number and name
  // are compared as well.
  for (const [longitude, number, name, hebrew] of byLongitude) {
    const angel = angelForLongitude(longitude);
    assert.deepEqual([angel.number, angel.name, angel.hebrew], [number, name, hebrew]);
  }
  const byMinute: [unknown, number, string][] = [
    [0, 1, "00:00–00:20"],
    [59.9, 3, "00:40–01:00"],
    [1439, 72, "23:40–24:00"],
    [100000, 72, "23:40–24:00"],
    [-5, 1, "00:00–00:20"],
    ["soon", 1, "00:00–00:20"],
  ];
  // 59.9 lies in the third twenty minutes. Text that is no number falls back to the first angel.
  for (const [minute, number, label] of byMinute) {
    const angel = angelForMinuteOfDay(minute as number);
    assert.deepEqual([angel.number, angel.label], [number, label]);
  }
  assert.equal(angelTimeRange(72).label, "23:40–24:00");
});

test("phases and decans change at their borders", () => {
  const phases: [number, string][] = [
    [-10, "new"],
    [22.49, "new"],
    [22.5, "waxing-crescent"],
    [180, "full"],
    [337.5, "new"],
  ];
  // Phases are 45° wide and centred on their angle, so new runs from 337.5 up to, but not
  // including, 22.5.
  for (const [angle, key] of phases) assert.equal(moonPhase(angle).key, key, `${angle}`);
  const decans: [number, string, number][] = [
    [5, "mars", 0],
    [15, "sun", 1],
    [30, "mercury", 3],
    [-5, "mars", 35],
  ];
  // -5 is 355, hence index 35, the last of 36 decans.
  for (const [longitude, key, index] of decans) {
    const ruler = decanRulerForLongitude(longitude);
    assert.deepEqual([ruler.key, ruler.decanIndex], [key, index]);
  }
  assert.deepEqual(
    [themesForRuler("uranus"), tabooForRuler("uranus")],
    [["保护"], "避免仓促决定，先核对事实与现实条件。"],
  );
});
