/*
 * Builds the two states of the comparison page, the working form and the notice shown while too
 * few profiles are saved. Both share the same heading and the same picker row, which is live in
 * one and disabled in the other. The element ids given here are the ones the room looks up to
 * attach its listeners and write the result, so they must change together.
 */
import type { PublicRecord } from "../../../contract/engine.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { field, pageHead } from "../../../ui/parts.ts";
import { ringsSVG } from "./rings.ts";

const head = html`${pageHead({ level: 2, kicker: "COMPARATIO · 双人星盘", title: html`双人星盘<em>适配</em>`, index: "娱乐项 · 不作正规学术参考" })}
<p class="synastry__intro">从本机档案里选择两个人，看看彼此最容易接住对方的地方，以及相处时需要多说清楚的部分。</p>`;

export function formHTML(people: readonly PublicRecord[]): Markup {
  // The value is the profile id, by which the room finds the record again.
  const options = people.map(({ id, user }) => html`<option value="${id}">${user.name} · ${user.birthDate}</option>`);
  return html`<div class="leaf">${head}${tools(options, true)}
<p class="status" id="synStatus" role="status">已可开始比对。</p>
<div class="leaf synastry" id="synResult"></div></div>`;
}

/** What stands there until two people are saved, with the ways to save them. */
export function emptyHTML(count: number): Markup {
  return html`<div class="leaf">${head}
<div class="synastry__waiting">${ringsSVG(0.18, true)}</div>
${tools(html`<option value="">选择档案</option>`, false)}
<p class="status" id="synStatus" role="status">至少需要两份本机档案。</p>
<p>当前已保存 ${count} 份档案。请先在「我的」录入两份出生档案，再回来比对；档案只保存在本机浏览器，不上传。</p>
<p class="tools"><button class="btn btn--gold" type="button" data-action="module-open" data-target="profile">打开我的档案</button><button class="btn" type="button" data-action="open-profile-switch">档案切换</button></p></div>`;
}

/**
 * The same options go into both selects. When not ready, one attribute disables the two selects
 * and the button alike.
 */
function tools(options: Markup | Markup[], isReady: boolean): Markup {
  const away = !isReady && html` disabled`;
  const picker = (id: string, label: string) => field(label, html`<select id="${id}"${away}>${options}</select>`);
  return html`<div class="tools tools--pair leaf__wide">${picker("synFirst", "第一份档案")}<span class="tools__mark" aria-hidden="true">×</span>${picker("synSecond", "第二份档案")}<button class="btn btn--gold" id="synCompare" type="button"${away}>开始比对</button></div>`;
}
