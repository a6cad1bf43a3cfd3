/** One entry of the list: a fold with what was written, and room for what came of it. */
import { TEMPLATE_LABELS } from "../../../../content/journal/templates.ts";
import type { PracticeEntry, PracticePhoto } from "../../../contract/journal.ts";
import { momentText, moonOf, snapshotSummary } from "../../../core/journal/reading.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { moonDisc } from "../../../ui/moon.ts";
import { facts, field } from "../../../ui/parts.ts";

/**
 * Becomes the content of a `details` element, which is why the summary stands first and without a
 * wrapper. It is rendered once for each card; later changes are written into spots found by
 * selector, such as `textarea`, `.entry__kind`, `.entry__said`, `.entry__other` and `.prints a`,
 * so those names must stay in step with the card code. The text area is left empty because the
 * card code sets the outcome or a draft itself. Photographs must keep the entry's order: the nth
 * link is given the nth picture.
 */
export function journalCard(entry: PracticeEntry): Markup {
  // The defaults stand in for lists that were left out, not for null.
  const { title, interpretation, tags = [], customFields = [], photos = [], skySnapshot } = entry;
  const moon = moonOf(skySnapshot);
  return html`<summary><span class="entry__mark">${moon && moonDisc(moon.lit, moon.waxing, moon.phase)}</span><b class="entry__title">${title || "未命名记录"}</b><span class="entry__when"><span class="entry__kind">${kindOf(entry)}</span><time datetime="${entry.createdAt}">${momentText(entry.createdAt)}</time></span></summary>
<div class="entry__body">
<p class="entry__sky">保存时快照：${snapshotSummary(skySnapshot)}</p>
<div class="spread">
<div class="spread__side"><div><h4 class="part-head">当时解释 / 记录</h4><p class="entry__text">${interpretation || "未填写"}</p></div>
${customFields.length ? facts(customFields.map(({ name, value }) => [name || "自定义", value || "—"])) : ""}
${photos.length ? html`<div class="prints prints--large">${photos.map(print)}</div>` : ""}</div>
<div class="spread__side">${field(html`<b class="part-head">后来结果</b>`, html`<textarea rows="5" maxlength="4000" placeholder="复盘时补充后来实际发生了什么"></textarea>`, "field--ruled")}
<div class="entry__other" hidden></div>
<div class="acts"><button class="btn btn--gold" type="button" data-outcome>保存复盘</button><p class="practice-status entry__said"></p></div>
${tags.length ? html`<p class="tags">${tags.map((tag) => html`<span class="tag">${tag}</span>`)}</p>` : ""}</div>
</div>
<p class="entry__foot"><span>复盘提醒：${momentText(entry.reviewAt)}</span><button class="link" type="button" data-delete>删除</button></p>
</div>`;
}

/**
 * `Object.hasOwn` keeps a stored template such as "toString" from finding an inherited member; an
 * unknown one gets the general label.
 */
export function kindOf({ template }: PracticeEntry): string {
  return Object.hasOwn(TEMPLATE_LABELS, template) ? TEMPLATE_LABELS[template]! : "实践日志";
}

/** The picture itself, and the way to all of it, come when the card is opened. */
const print = ({ name }: PracticePhoto) =>
  html`<figure><a target="_blank"><img alt="${name || "实践照片"}" loading="lazy" decoding="async"></a><figcaption>${name || "照片"}</figcaption></figure>`;
