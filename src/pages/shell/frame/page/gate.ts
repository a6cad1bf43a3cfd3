import { sigil } from "./sigil.ts";

/** The cover of the book: what the application is, the consent, and one button. */
export const gate = `<section class="gate" id="gate" aria-labelledby="gateTitle"><div class="gate__leaf">
<i class="gate__corner"></i><i class="gate__corner"></i><i class="gate__corner"></i><i class="gate__corner"></i>
<p class="gate__sanctus caps">SANCTU · SANCTU · SANCTS</p>
${sigil}
<h1 class="gate__title" id="gateTitle">VESPERLANTIUM</h1>
<p class="gate__sub">Tessaron · 守护天使星盘</p>
<p class="gate__tagline">进入软件，光芒同临，已由 <b class="gate__name" lang="la">ZEVAVED</b> 守护</p>
<form class="gate__form" id="gateForm" novalidate>
<details class="fold" id="gateDisc"><summary>阅读免责声明</summary>
<p>本软件以象征、记录与节律练习为媒介，是自我觉察与情绪调节的辅助工具，供文化研究、艺术表达与自我调节参考。</p>
<p>它不预测命运，不判断吉凶，不作医学诊断，也不提供现实决策建议；不能替代专业咨询、治疗或医疗意见。若长期感到痛苦，请联系当地专业机构或紧急服务。</p>
<button class="link" type="button" data-open="legal">查看完整《使用声明》</button></details>
<label class="consent"><input type="checkbox" id="consent" autocomplete="off"><span>我已阅读并同意以上免责声明</span></label>
<div class="gate__actions" id="gateActions"><button class="btn btn--seal" id="gateEnterBtn" disabled>进入Tessaron</button></div>
<p class="status" id="gateMsg" role="status"></p>
<p class="gate__fine"><button class="link" type="button" data-open="feedback">异常反馈</button></p>
</form>
<div class="gate__daily">
<p class="gate__daily-head">DAILY · 每日心象</p>
<blockquote class="gate__quote">内在安宁，以诚实面对自己，答案便不再遥远。</blockquote>
<p class="gate__daily-meta">每日零时更新</p>
</div>
<p class="gate__limits">本程序不提供预测、诊断或现实决策建议 · 如遇持续困扰请寻求专业心理帮助</p>
<button class="gate__replay" id="gateReplay" type="button">重看开场 · 光一直都在</button>
<button class="gate__about" type="button" data-open="about">关于与版本</button>
</div></section>`;
