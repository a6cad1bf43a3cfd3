/*
 * Builds the list row of one sephirah as DOM elements, in four groups: identity, score, match and
 * practice. Each helper returns a finished element that the row or a group appends, so nothing
 * touches the page until the caller places the row. The role decides both the row's class and the
 * word beside the meter.
 */
import type { SephirahResonance } from "../../../core/tree/sephiroth.ts";
import { createTextElement } from "../frame/page.ts";
import { twoDigits } from "./focus.ts";

const ROLE_WORDS: Readonly<Record<SephirahResonance["role"], string>> = {
  strong: "优势源质",
  weak: "待强化",
  balanced: "中段平衡",
};

/** One sephirah in the list: who it is, how strong, what belongs to it, what to practise. */
export function sephirahRow(entry: SephirahResonance): HTMLElement {
  const row = createTextElement("article", `sephirah-row is-${entry.role}`, "");
  row.append(
    group(
      "identity",
      createTextElement("i", "", twoDigits(entry.number)),
      createTextElement("span", "", entry.symbol),
      createTextElement("b", "", `${entry.name} · ${entry.chinese}`),
      hebrew(entry.hebrew),
    ),
    group("score", createTextElement("b", "", `${entry.percent}%`), meter(entry), word(ROLE_WORDS[entry.role])),
    group(
      "match",
      createTextElement("p", "", `${entry.sphere} · ${entry.archangel}`),
      divineName(entry),
      createTextElement("small", "", entry.basis),
    ),
    group(
      "practice",
      createTextElement("p", "", `意图：${entry.intention}`),
      createTextElement("p", "", `冥想：${entry.meditation}`),
    ),
  );
  return row;
}

/**
 * The name becomes the class suffix, so "score" gives "sephirah-row__score"; parts keep the order
 * in which they are passed.
 */
function group(name: string, ...parts: HTMLElement[]): HTMLElement {
  const element = createTextElement("div", `sephirah-row__${name}`, "");
  element.append(...parts);
  return element;
}

/**
 * Shows the percentage twice over, for assistive technology through the aria values and for the
 * stylesheet through a custom property.
 */
function meter({ name, percent }: SephirahResonance): HTMLElement {
  const bar = createTextElement("div", "sephirah-row__meter", "");
  const told = { role: "meter", "aria-valuemin": 0, "aria-valuemax": 100, "aria-valuenow": percent };
  // Attributes hold text, hence the conversion: a percent of 72 is written as "72".
  for (const [key, value] of Object.entries(told)) bar.setAttribute(key, String(value));
  bar.setAttribute("aria-label", `${name} 共振 ${percent}%`);
  // The stylesheet gets a fraction instead of a percentage: 72 becomes "0.72".
  bar.style.setProperty("--v", String(percent / 100));
  return bar;
}

/**
 * The Hebrew goes into an element of its own, so its right-to-left order can't pull the Latin name
 * and the dot around.
 */
function divineName({ divineName: name, divineHebrew }: SephirahResonance): HTMLElement {
  const line = createTextElement("p", "", `${name} · `);
  line.append(hebrew(divineHebrew));
  return line;
}

/**
 * A bdi element isolates the text's direction from its neighbours, and the language mark lets the
 * browser choose a fitting font or voice.
 */
function hebrew(text: string): HTMLElement {
  const element = createTextElement("bdi", "", text);
  element.dir = "rtl";
  element.lang = "he";
  return element;
}

const word = (text: string) => createTextElement("span", "", text);
