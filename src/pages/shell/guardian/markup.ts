/*
 * Holds the HTML of the guardian page for each state of a reading: waiting, failed, the birth
 * profiles and the results. The functions only turn a view into markup and neither fetch nor keep
 * anything. Buttons carry a `data-action` name, and the room maps the guardian ones to its
 * handlers. The result sections arrive as finished strings from the engine, whereas the intake
 * panel is composed here.
 */
import type { GuardianModuleView, GuardianProfile, GuardianProfileRow } from "../../../contract/guardian.ts";
import { declareMarkup, html, type Markup } from "../../../ui/html.ts";

export function loadingHTML(text = "正在按原站代码索引本机档案…"): Markup {
  return html`<p class="gx-loading" role="status">${text}</p>`;
}

export function errorHTML(text = "守护天使读取失败"): Markup {
  return html`<div class="gx-error" role="alert"><p>${text}</p>
<button class="btn" type="button" data-action="guardian-refresh">重新读取</button><button class="btn" type="button" data-action="edit-profile">录入出生档案</button></div>`;
}

/** Whose guardian this is, and whose it could be. */
export function intakeHTML(view: GuardianModuleView): Markup {
  // Without a profile the panel still stands, but three places change: the current entry, the
  // explanation and the buttons, where entering a profile becomes the main action. The list
  // depends on `profiles` alone.
  const { profile, profiles } = view;
  return html`<section class="panel intake-panel" id="guardianIntake" aria-labelledby="guardianIntakeHeading">
<div class="section-head"><h2 class="section-title" id="guardianIntakeHeading">出生档案与 NGA 索引</h2><span class="section-note">I · NATIVITAS</span><span class="section-badge" aria-hidden="true">A</span></div>
<div class="gx-index">
<div class="gx-current"><p class="gx-label">当前用于计算的出生档案</p>${
    profile
      ? currentHTML(profile, view.guardian)
      : html`<b>尚未建立</b><small>录入出生档案后，本页会自动索引并计算，无需再次输入。</small>`
  }</div>
<div><p class="gx-label">本机档案（与原站共用同一份存储）</p>${
    profiles.length
      ? html`<div class="gx-profile-list">${profiles.map(rowHTML)}</div>`
      : html`<p class="gx-status">尚无已保存档案。录入出生档案后这里会列出可切换的档案。</p>`
  }</div>
</div>
<p class="gx-status">${
    profile
      ? "当前结果按这份档案实时计算：守护天使名（NGA）、K11/K12、两种希伯来写法、玫瑰十字轨迹与七大天使契合。切换档案会立即按原站算法重算；出生时刻与出生地决定全部结果，请确保准确。"
      : "守护天使名与玫瑰十字属于先天灵性内容，必须使用准确的出生日期、出生时间与出生地点；地点沿用原站地址库与时区数据。没有档案时本页不会伪造任何结果。"
  }</p>
<div class="gx-actions"><small>采用当地标准时间与城市中心坐标。</small>${
    profile
      ? html`<button class="btn" type="button" data-action="edit-profile">新建 / 重算出生档案</button>${primary("guardian-refresh", "重新索引并计算", "btn--gold")}`
      : primary("edit-profile", "录入出生档案", "btn--seal")
  }</div>
</section>`;
}

/**
 * The main button of a row; its ornament is hidden from screen readers, so they hear the label
 * alone.
 */
function primary(action: string, label: string, cls: string): Markup {
  return html`<button class="btn ${cls}" type="button" data-action="${action}"><span aria-hidden="true">✦</span>${label}</button>`;
}

function currentHTML(profile: GuardianProfile, guardian: GuardianModuleView["guardian"]): Markup {
  const { name, birthDate, birthTime, cityLabel, dayNight } = profile;
  const born = `${birthDate} ${birthTime} · ${cityLabel || "地点未记录"} · ${dayNight}`;
  // The guardian may be absent although a profile exists; each missing code then leaves a blank
  // after its label instead of the word undefined.
  const code = `NGA · K11 ${guardian?.k11?.toUpperCase() ?? ""} · K12 ${guardian?.k12 ?? ""}`;
  return html`<b>${name}</b><small>${born}</small><small class="gx-tag">${code}</small>`;
}

function rowHTML({ id, name, birthDate, birthTime, cityLabel, active }: GuardianProfileRow): Markup {
  // One choice sets class, attribute, hint and tag together, so that an active row cannot show
  // half of its marks. The attribute and the tag are built with `html` because they are markup,
  // not text.
  const [cls, current, hint, tag] = active
    ? [" is-current", html` aria-current="true"`, "当前正在计算的档案", html`<em>当前索引</em>`]
    : ["", "", "切换到这份档案并重新计算", ""];
  // `data-id` is what the room passes to `guardianActivateProfile` when the row is pressed.
  return html`<button class="gx-profile${cls}" type="button" data-action="guardian-profile" data-id="${id}"${current} title="${hint}"><b>${name}</b><small>${`${birthDate} ${birthTime} · ${cityLabel || ""}`}</small>${tag}</button>`;
}

/** The engine's own sections as they come; only their pictures are addressed from here. */
export function resultHTML({ sections, resonanceError, archangelError }: GuardianModuleView): Markup {
  // A section the engine left out becomes an empty string, so one missing part does not hide the
  // others. Only when all four are empty does the error message take their place.
  const { guardian = "", resonance = "", sigil = "", archangel = "" } = sections;
  const parts = [guardian, resonance, sigil, archangel];
  if (!parts.some(Boolean))
    return html`<div class="gx-error" role="alert">原站结果区没有返回内容，请重新索引档案。</div>`;
  // Errors of single sections are reported below the results and do not replace them. Two errors
  // are joined by a semicolon; with none the string is empty and the paragraph is left out.
  const limits = [
    resonanceError && `守护共振画像：${resonanceError}`,
    archangelError && `七大天使契合：${archangelError}`,
  ]
    .filter(Boolean)
    .join("；");
  return html`<div class="gx-results">${parts.map(engineSection)}${
    limits && html`<p class="gx-status" role="status">部分区块受限：${limits}</p>`
  }</div>`;
}

/** A section as the engine page wrote it, with its pictures taken from the shell's copies. */
function engineSection(markup: string): Markup {
  // Only double-quoted `src` values that begin with `./assets/` change: `./assets/a.png` becomes
  // `assets/guardian/a.png`. Other addresses stay as the engine wrote them.
  return declareMarkup(markup.replaceAll('src="./assets/', 'src="assets/guardian/'));
}
