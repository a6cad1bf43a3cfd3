/*
 * Builds the static markup of the two-person comparison, with the ids through which the scripts
 * reach it. The button starts disabled and the result block hidden, as fits a page without two
 * saved people. offerPeople then fills the selects and sets the button, and renderCompatibility
 * writes and reveals the result.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { section, status } from "../frame/parts.ts";

export function compatibilitySection(): Markup {
  // Both selects hold just the empty option at first, so neither names a person until they are
  // filled.
  const picker = (id: string, label: string) =>
    html`<label class="field"><span class="field__label">${label}</span><select id="${id}"><option value="">选择档案</option></select></label>`;
  return section(
    {
      id: "compatibilitySection",
      title: "双人星盘适配",
      label: "SYNASTRIA",
      badge: "娱乐项，不作正规学术参考",
    },
    html`<div class="form__line">${picker("firstRecord", "第一份档案")}${picker("secondRecord", "第二份档案")}</div>
${status("compatibilityStatus", "至少需要两份本机档案。")}
<p class="panel__actions"><button class="btn btn--gold" id="compareRecords" type="button" disabled>开始比对</button></p>
<div class="compatibility" id="compatibilityResult" hidden>
<p class="compatibility__head"><b id="compatibilityPercent">—</b> 适配度 <span id="compatibilityPair"></span></p>
<div class="compatibility__texts">
<p class="lede" id="compatibilityPlainTalk"></p>
<p id="compatibilityHarmony"></p>
<p id="compatibilityGrowth"></p>
<p id="compatibilityPractical"></p>
</div>
<div class="compatibility__breakdown" id="compatibilityBreakdown"></div>
<div class="compatibility__aspects" id="compatibilityAspects"></div>
<div class="compatibility__guardians">
<h4>守护天使关系</h4>
<p><b id="guardianRelationType"></b></p>
<p id="guardianRelationText"></p>
</div>
</div>`,
  );
}
