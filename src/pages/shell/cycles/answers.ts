/** The engine's answers as leaves to read: a headline opens a subject, what follows stands below it. */
import type { InsightItem } from "../../../contract/cycles.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { facts, plate } from "../../../ui/parts.ts";

const HEADLINES = [
  "你现在最需要知道的事",
  "今年对你的影响",
  "从生日开始的一年",
  "接下来一个月",
  "你正处在怎样的人生阶段",
  "正在慢慢形成的变化",
  "生活重点",
];

/** Short values that are looked up rather than read. */
const VALUES = ["目标地点", "方位变化", "重心变化", "最适合的线", "评分", "备注"];

export function answersView(items: readonly InsightItem[]): Markup {
  if (!items.length) return plate("本次计算没有返回内容。");
  const read = items.filter(({ label }) => !VALUES.includes(label));
  const values = items.filter(({ label }) => VALUES.includes(label));
  return html`<div class="answers">${read.map(answer)}</div>${
    values.length > 0 && facts(values.map(({ label, text }) => [label, text] as const))
  }`;
}

function answer({ label, text }: InsightItem): Markup {
  return html`<div class="plate${HEADLINES.includes(label) && " plate--head"}"><p class="kv__k">${label}</p><p>${phrases(text)}</p></div>`;
}

/** Large lines break at a pause. The longest clause has none, so it may also break before what it speaks of. */
function phrases(text: string): Markup[] {
  return text.split(/(?<=注意力放在)/).map((part, index) => html`${index > 0 && html`<wbr>`}${part}`);
}
