/*
 * Lays out the question form, the help area and the result area as one block. Both answer areas
 * start hidden, and the elements carry the ids by which the form handler and the view find them,
 * so an id changed here must change there too.
 */
import { html, type Markup } from "../../../ui/html.ts";

/** The question, and below it the room for what the figures say. */
export function geomancyTable(): Markup {
  // The seal button has no type and therefore submits the form, which is what starts a cast; the
  // later button names its type so that it stays a plain one. The textarea's limit of 180 matches
  // the upper bound the submit handler checks, but the handler also requires at least 2
  // characters.
  return html`<div class="ask">
<p class="ask__note">仅供历史文化与娱乐复盘，不作医疗、法律、财务、婚恋或其他人生决策。为避免刷新或重复点击改变结果，母形由“问题 + 当前档案 + 观测地点 + 当地日期 + 本命太阳/月亮”生成确定性种子，再按传统奇偶加法固定推导；问题按固定十二宫事务对应读取，解读不调用 AI。</p>
<form id="geomancyForm" novalidate>
<label class="field"><span class="field__label">你的问题</span><textarea id="geomancyQuestion" rows="3" maxlength="180" placeholder="尽量只问一件具体的事"></textarea></label>
<div class="ask__act"><button class="btn btn--seal">生成地占盾盘</button><p class="practice-status" id="geomancyStatus" role="status">等待问题。程序不会根据问题内容篡改随机母形。</p></div>
</form>
<div class="ask__result reading" id="geomancyHelp" hidden></div>
<div class="ask__result" id="geomancyResult" hidden>
<div class="reading geomancy-reading" id="geomancyJudgment">
<h3 class="reading__title" id="geomancyJudge">—</h3>
<section class="reading__part"><h4 class="reading__head">裁判</h4><div class="reading__text" id="geomancyInterpretation"></div></section>
<div class="reading__plate triad" id="geomancySummary" role="group" aria-label="裁判与两位证人摘要"></div>
</div>
<details class="fold shield-fold" id="geomancyFold"><summary>查看完整 16 图盾盘与推导校验</summary>
<div class="shield" id="geomancyShield"></div>
<div class="shield__notes"><p id="geomancyDerivation"></p>
<p>四行自上而下为火、风、水、土。母形是唯一随机层；子形横读母形，侄形、证人和裁判均按同位点数奇偶相加。白话解读先将问题映射到固定十二宫事务，再合看对应宫位、裁判与两位证人的传统象征义。</p></div>
</details>
<p class="ask-michael"><button class="btn" type="button" data-michael-result="geomancyResult">询问本次占卜结果</button></p>
</div>
</div>`;
}
