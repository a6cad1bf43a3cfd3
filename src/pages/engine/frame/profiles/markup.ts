/*
 * Builds the markup for the birth form, the bar with the current profile, and the archive. It
 * contains only the starting state: placeholders, disabled controls and empty lines that the
 * scripts fill in later. The scripts find their elements by id, and `formFields` finds its inputs
 * by name, so either kind of name has to be changed in both places.
 */
import { FIRST_PLACE_NOTE, SUMMER_CLOCK_NOTE } from "../../../../../content/places/notes.ts";
import { html, type Markup } from "../../../../ui/html.ts";
import { formSection, section } from "../parts.ts";

/** The birth form. */
export function profileForm(): Markup {
  // Each select starts with a single option. Its value is empty by default, which `chosenPlace`
  // refuses as no choice; the country starts at "CN" and so counts as chosen from the beginning.
  // Extra attributes carry their own leading space, since they are set directly after the quote
  // that closes the id.
  const picker = (id: string, label: string, text: string, attributes?: Markup, value = "") =>
    html`<label class="field"><span class="field__label">${label}</span><select id="${id}"${attributes}><option value="${value}">${text}</option></select></label>`;
  // `coordinatesPreview` must keep exactly its order of value and explanation, because
  // `updateCoordinates` reaches them by position. The name's limit of 40 matches the sentence in
  // `readName`, which checks the value again on submission.
  return formSection(
    {
      id: "profileForm",
      title: "出生档案",
      label: "I · NATIVITAS",
      open: true,
    },
    html`<div class="form">
<label class="field"><span class="field__label">姓名或代号</span><input id="name" name="name" maxlength="40" required></label>
<fieldset class="form__place"><legend>出生地 <small>必选 · 国家与行政区选择</small></legend>
${picker("birthCountry", "国家", "中国", undefined, "CN")}
${picker("birthProvince", "州 / 省级地区", "选择州 / 省级地区")}
${picker("birthCity", "城市 / 县级地区", "请先选择州 / 省级地区", html` disabled`)}
${picker("birthPlace", "区县 / 中心地点", "请先选择城市或县级地区", html` name="birthPlaceId" disabled`)}
<small class="field--wide" id="locationCount"></small>
</fieldset>
<div class="form__line">
<label class="field"><span class="field__label">出生日期</span><input id="birthDate" name="birthDate" type="date" required></label>
<label class="field"><span class="field__label">出生时间</span><input id="birthTime" name="birthTime" type="time" step="60" required></label>
</div>
<small id="summerClockNote" role="status" hidden>${SUMMER_CLOCK_NOTE}</small>
<div class="plate" id="coordinatesPreview"><b>—</b><small>选择出生城市后自动填入</small></div>
<small id="locationAccuracyNote">${FIRST_PLACE_NOTE}</small>
<p class="status" id="formStatus" role="status"></p>
<div class="panel__actions"><small>采用当地标准时间与城市中心坐标。</small><button class="btn" type="reset">清空</button><button class="btn btn--seal" type="submit">计算星盘</button></div>
</div>`,
  );
}

/**
 * The bar above the panels: whose profile is in use, and where today's sky is watched from. On a narrow page it is one
 * line, which opens the rest.
 */
export function currentContext(): Markup {
  // These selects all start disabled, the country included, unlike those of the birth form. They
  // have no visible label of their own, so the name goes into `aria-label`.
  const picker = (id: string, name: string, text: string, value = "") =>
    html`<div class="field"><select id="${id}" aria-label="${name}" disabled><option value="${value}">${text}</option></select></div>`;
  // The short line, the selector and the status start with the words that `showCurrentContext`
  // also uses when there is no current person and no saved one, so the first drawing of an empty
  // page doesn't change the text.
  return html`<section class="context" id="currentContext" aria-label="正在使用">
<button class="context__line" id="currentContextLine" type="button" aria-expanded="false" aria-controls="currentContextFields">尚无档案</button>
<div class="context__fields" id="currentContextFields">
<label class="field context__profile"><span class="field__label">当前档案</span><select id="currentProfile" disabled><option value="">尚无档案</option></select></label>
<fieldset class="context__place"><legend class="field__label">今日观测地点</legend>
${picker("observationCountry", "观测地点国家", "中国", "CN")}
${picker("observationProvince", "观测地点省级地区", "省级地区")}
${picker("observationCity", "观测地点城市或县级地区", "城市 / 县级地区")}
${picker("observationPlace", "观测地点区县或中心地点", "区县 / 中心地点")}
</fieldset>
<p class="status" id="currentContextStatus" role="status">可先选择今日观测地点；完成星盘计算后自动应用。本命盘仍使用出生地点。</p>
</div>
</section>`;
}

/**
 * `listPeople` replaces the placeholder and the count, and enables the button as soon as there is
 * a record to clear.
 */
export function archiveSection(): Markup {
  return section(
    {
      id: "archiveSection",
      title: "本机档案",
      label: "TABULARIUM",
      badge: html`<span class="section-badge" id="archiveCount">0 份</span>`,
    },
    html`<div class="archive" id="archiveList"><p>尚无计算结果。</p></div>
<p class="panel__actions"><button class="btn" id="clearArchive" type="button" disabled>清除档案</button></p>`,
  );
}
