/** The guardian's sections, empty as the page begins with them, or with what was found, as other pages show them. */
import { tagged } from "../../../contract/builds.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { fold, section } from "../frame/parts.ts";
import { NO_NAME } from "./name.ts";
import { type FoundResonance, NO_RESONANCE } from "./resonance.ts";
import { DRAWING, EMPTY_CANVAS, type SigilPlate } from "./trace.ts";

/**
 * The asset is tagged under its full path, then the first "/engine/" becomes "./", which makes the
 * address relative to the page that shows it.
 */
const ROSE_CROSS = tagged("/engine/assets/rose-cross-numbered-gold.png").replace("/engine/", "./");

/**
 * Without contents the section is hidden and holds placeholders for a later fill by element id;
 * with contents it is complete and visible at once. The parameter has the placeholders' own type,
 * so both forms have the same fields.
 */
export function nameSection(found?: typeof NO_NAME): Markup {
  const name = found ?? NO_NAME;
  // The closing אל stands in spans of its own beside the letters. Writing new letters by id
  // therefore leaves the ending in place, and the contents must not include it.
  return section(
    {
      id: "guardianSection",
      title: "守护天使名字",
      label: "III · NOMEN ANGELI",
      badge: html`<span class="section-badge" id="guardianSource">${name.guardianSource}</span>`,
      hidden: !found,
    },
    html`<div class="nomen">
<p class="nomen__hebrew" dir="rtl" lang="he"><span id="guardianHebrewTableLetters">${name.guardianHebrewTableLetters}</span> <span>אל</span></p>
<small class="nomen__note">希伯来语 · 表格对照 · EL 沿用传统写法</small>
<p class="nomen__voice"><small>元音发音</small><b id="guardianVocalized">${name.guardianVocalized}</b></p>
<ol class="nomen__points" id="guardianPositions" dir="rtl">${name.guardianPositions}</ol>
<dl class="nomen__forms">
<div><dt>英语拼写</dt><dd id="guardianEnglish">${name.guardianEnglish}</dd></div>
<div><dt>希伯来语 · 二十二字母音译对照 · 原版</dt><dd dir="rtl" lang="he"><span id="guardianHebrewTraditionalLetters">${name.guardianHebrewTraditionalLetters}</span> <span>אל</span></dd></div>
<div><dt>表格读取顺序</dt><dd id="guardianK11">${name.guardianK11}</dd></div>
</dl>
</div>`,
  );
}

/**
 * Accepts null as well as nothing, because the resonance is null while its rules are not
 * published. Either way the section comes out hidden, with the waiting texts.
 */
export function resonanceSection(found?: FoundResonance | null): Markup {
  const said = found?.contents ?? NO_RESONANCE;
  // Strength and coverage are also put on the section as data, but only when found. The meter
  // takes the bare number and starts at 0, while the visible text shows a dash until there is a
  // value. The ids must equal the keys of the contents, since a later render writes each text by
  // its key.
  return section(
    {
      id: "guardianResonanceSection",
      title: "守护共振画像",
      label: "IV · FILUM ANGELI",
      badge: html`<span class="section-badge" id="guardianResonanceCoverage">${said.guardianResonanceCoverage}</span>`,
      hidden: !found,
      data: found ? { strength: found.strength, coverage: found.coverage } : {},
    },
    html`<ul class="filum__bounds">
<li><b>可复算数据</b>行星位置、平均交点、整宫制与主要相位</li>
<li><b>现代象征体系</b>上升星座对应的天使线索</li>
<li><b>娱乐性建议</b>同频与养稳的建议，不测量任何真实的东西</li>
</ul>
<div class="filum">
<blockquote class="lede" id="guardianFriendlyAdvice">${said.guardianFriendlyAdvice}</blockquote>
<dl class="filum__facts">
<div><dt>象征强度</dt><dd><b id="guardianResonanceStrength">${said.guardianResonanceStrength}</b>/100 <span id="guardianResonanceStrengthLabel">${said.guardianResonanceStrengthLabel}</span>
<progress id="guardianResonanceMeter" max="100" value="${found?.strength ?? 0}" aria-label="象征强度"></progress></dd></div>
<div><dt>共振类型</dt><dd id="guardianResonanceFrequency">${said.guardianResonanceFrequency}</dd><dd><small id="guardianResonanceFrequencyNote">${said.guardianResonanceFrequencyNote}</small></dd></div>
<div><dt>Angel Thread</dt><dd id="guardianResonanceThread">${said.guardianResonanceThread}</dd><dd><small>按截图所述现代天使占星对应表读取</small></dd></div>
</dl>
</div>
<div class="filum__part"><h4>行星特质</h4><div id="guardianResonanceTraits">${said.guardianResonanceTraits}</div></div>
<div class="filum__part"><h4>分数依据</h4><div id="guardianResonanceEvidence">${said.guardianResonanceEvidence}</div></div>
<div class="filum__part"><h4>怎么和它同频</h4><ol id="guardianSyncActions">${said.guardianSyncActions}</ol></div>
<div class="filum__part"><h4>怎么把力量养稳</h4><ol id="guardianStrengthActions">${said.guardianStrengthActions}</ol></div>
${fold(
  "来源与计算边界",
  html`<p id="guardianResonanceSource">${said.guardianResonanceSource}</p>
<p id="guardianResonanceLimitation">${said.guardianResonanceLimitation}</p>
<p>七颗古典行星按庙旺陷落、视运动、整宫，以及它们与日月和四轴的主要相位计分；天王星、海王星与冥王星不套用古典尊贵。分数是一项公开算法的象征指数，不是仪器读数。</p>`,
)}`,
  );
}

/**
 * With a plate the stage starts in its drawing state and the outline is already inside; without
 * one the section is hidden and the canvas holds empty elements under the same ids.
 */
export function sigilSection(plate?: SigilPlate): Markup {
  // The viewBox of 1000 by 1000 matches the image's stated size, so the coordinates of the trace
  // fall on the numbered places of the picture. Changing one without the other would shift the
  // line off the cross. The sequence runs right to left, which is why its arrows point left.
  return section(
    { id: "sigilSection", title: "玫瑰十字轨迹", label: "V · SIGILLUM", hidden: !plate },
    html`<div class="sigillum">
<div class="sigil-stage${plate && " is-drawing"}" id="sigilStage">
<img src="${ROSE_CROSS}" alt="1至22编号玫瑰十字盘" width="1000" height="1000" loading="lazy" decoding="async">
<svg id="sigilCanvas" viewBox="0 0 1000 1000" fill="none" aria-hidden="true">${plate?.canvas ?? EMPTY_CANVAS}</svg>
</div>
<div class="sigillum__side">
<small>连线次序 · 希伯来字符 → 1–22 编号 → 编号盘坐标 · 从右向左 · 保留既定顺序</small>
<div id="sigilSequence" dir="rtl">${plate?.sequence}</div>
<p class="sigillum__status"><span id="sigilStatus" role="status">${plate && DRAWING}</span><button class="iconbtn" id="replaySigil" type="button" title="重新绘制符印" aria-label="重新绘制符印">↻</button></p>
</div>
</div>`,
  );
}
