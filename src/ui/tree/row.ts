import type { SephirahResonance } from "../../contract/tree.ts";
import { html, type Markup } from "../html.ts";
import { pad2 } from "../parts.ts";

const ROLE_WORDS: Readonly<Record<SephirahResonance["role"], string>> = {
  strong: "优势源质",
  weak: "待强化",
  balanced: "中段平衡",
};

/** Phones would show some of the planets' signs as coloured pictures. */
export const plainSign = (sign: string) => `${sign}\ufe0e`;

export const hebrew = (text: string) => html`<bdi lang="he" dir="rtl">${text}</bdi>`;

/** Some of the ten in one line, each with its strength. */
export const withPercent = (entries: readonly SephirahResonance[]) =>
  entries.map(({ name, percent }) => `${name} ${percent}%`).join(" · ");

/** One sephirah in the list: who it is, how strong, what belongs to it, what to practise. */
export function sephirahRow(entry: SephirahResonance): Markup {
  const { id, number, symbol, name, chinese, percent, role } = entry;
  return html`<article class="sephirah-row is-${role}" data-sephirah-row="${id}">
<div class="sephirah-row__identity"><i>${pad2(number)}</i><span>${plainSign(symbol)}</span><b>${name} · ${chinese}</b>${hebrew(entry.hebrew)}</div>
<div class="sephirah-row__score"><b>${percent}%</b><div class="sephirah-row__meter" role="meter" aria-valuemin="0" aria-valuemax="100" aria-valuenow="${percent}" aria-label="${name} 共振 ${percent}%" style="--v:${percent / 100}"></div><span>${ROLE_WORDS[role]}</span></div>
<div class="sephirah-row__match"><p>${entry.sphere} · ${entry.archangel}</p><p>${entry.divineName} · ${hebrew(entry.divineHebrew)}</p><small>${entry.basis}</small></div>
<div class="sephirah-row__practice"><p>意图：${entry.intention}</p><p>冥想：${entry.meditation}</p></div>
</article>`;
}
