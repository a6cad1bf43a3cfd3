/*
 * Supplies the markup of the birth profile dialog without any behaviour. The date and clock
 * selects are empty until bindBirthMoment fills them, and the place selects hold one waiting
 * option each. The ids are the contract with the code that binds the dialog.
 */
import { SUMMER_CLOCK_NOTE } from "../../../../content/places/notes.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { field } from "../../../ui/parts.ts";
import { PICK_HINT } from "./places-picker.ts";

const select = (id: string) => html`<select id="${id}"></select>`;

/** One step of the birth place; what it waits for is its only option. */
const placeStep = (id: string, label: string, waiting: string, shown: boolean, wide = true) =>
  html`<label class="field${wide && " field--wide"}" id="${id}Row"${!shown && html` hidden`}><span class="field__label">${label}</span><select id="${id}Select"${!shown && html` disabled`}><option value="">${waiting}</option></select></label>`;

/**
 * Only the province step is shown at first; the country, city and district rows start hidden with
 * their selects disabled. The summer clock note is hidden too, until the editor finds that it
 * applies.
 */
export function editorBody(name: string): Markup {
  return html`<p class="status" id="pfStatus" role="status" aria-live="polite"></p>
<p class="plate">建议准备两份档案：① 出生档案（准确出生时间 + 出生地）用于守护天使、玫瑰十字等先天灵性内容；② 现居地档案（现居城市）用于每日运势、神秘学仪表盘等当下内容。地点必须从原站地址库逐级选择，手打无效。</p>
<div class="form">
${field("姓名或代号", html`<input id="pfName" maxlength="40" autocomplete="off" placeholder="1–40 个字符" value="${name}">`)}
<div class="form__line">${field("出生年", select("pfYear"))}${field("月", select("pfMonth"))}${field("日", select("pfDay"))}</div>
<div class="form__line">${field("出生时（24 小时）", select("pfHour"))}${field("分", select("pfMinute"))}</div>
<small id="pfSummerClock" role="status" hidden>${SUMMER_CLOCK_NOTE}</small>
<div class="form__place" id="pfLocation">
${placeStep("pfCountry", "国家 / 地区", "正在载入地址库…", false)}
${placeStep("pfProvince", "省 / 州（出生地省级）", "正在载入地址库…", true)}
${placeStep("pfCity", "城市 / 地区", "请先选择省 / 州", false, false)}
${placeStep("pfDistrict", "区县 / 更具体地点（市中心等）", "请先选择城市 / 地区", false)}
</div>
<p class="form__picked" id="pfCityPicked">${PICK_HINT}</p>
</div>`;
}

/**
 * The save button has no action of its own; the editor binds its click by this id.
 */
export const editorFooter = html`<button class="btn" type="button" data-modal-close>取消</button><button class="btn btn--seal" type="button" id="pfSave">计算并保存</button>`;
