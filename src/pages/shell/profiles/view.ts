/*
 * Draws the profile tab as a head, a segment bar, a card for the person and one or more blocks.
 * The chosen segment in the shared state decides which blocks appear, by looking up their names in
 * `BLOCKS`. Everything here returns markup built from the state and content of that moment;
 * buttons carry only action names, so their behaviour is wired elsewhere.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { icon } from "../../../ui/icon.ts";
import { facts, pageHead, sectionHead } from "../../../ui/parts.ts";
import { kesh } from "../frame/content.ts";
import { segHTML } from "../frame/markup.ts";
import { state } from "../frame/state.ts";
import { settingsBlock } from "./settings.ts";

/**
 * The keys must match the segment names kept in `state.seg.profile`, and their order is the order
 * of the blocks on the overview.
 */
const BLOCKS: Record<string, () => Markup> = {
  overview: overviewBlock,
  files: filesBlock,
  vault: vaultBlock,
  settings: settingsBlock,
};

/** The profile tab. The engine's own view of the profile is loaded into it afterwards. */
export function profileView(): Markup {
  const segment = state.seg.profile ?? "overview";
  // The overview shows every block in turn, its own first; another segment shows just its own, so
  // "vault" gives `["vault"]`. A name without an entry draws no block, because the lookup is
  // optional.
  const blocks = segment === "overview" ? Object.keys(BLOCKS) : [segment];
  return html`<div class="profile-page">${pageHead({
    kicker: "PERSONA · 个人",
    title: html`档案与<em>设置</em>`,
    sub: "档案、星盘、保险箱与显示设置；出生档案由原站代码计算，写入原站同一份本机存储。",
    index: "PERSONA",
  })}
${segHTML("profile", kesh().profile.periods)}
${hero()}
<div id="profileEngineCard" aria-live="polite"></div>
${blocks.map((name) => BLOCKS[name]?.())}</div>`;
}

function hero(): Markup {
  const { version, profile } = kesh();
  const { name, id, since } = profile.identity;
  // The name from the device's state wins; when it is empty, the one from the content takes its
  // place, while id and since come from the content either way.
  return html`<section class="persona" data-reveal>
<span class="persona__avatar" aria-hidden="true">V</span>
<div class="persona__who"><h2 class="persona__name">${state.profile.name || name}</h2><small>${id} · ${since}</small>
<p class="tags"><span class="tag tag--gold">本机档案</span><span class="tag">v${version}</span></p></div>
<button class="btn" type="button" data-action="edit-profile">编辑</button>
</section>`;
}

function overviewBlock(): Markup {
  return html`${sectionHead("概览", "OVERVIEW")}${facts([
    ["当前版本", `v${kesh().version}`],
    ["本机记录", `${state.records.length} 条`],
    ["数据位置", "手机本机存储"],
    ["使用边界", "自我觉察辅助 · 非预测 · 非医疗"],
  ])}`;
}

/**
 * Reads the shell's own copy of the profile in `state`, not the engine's records. `||` makes an
 * empty text count as not filled in, just like a missing one.
 */
function filesBlock(): Markup {
  const { name, birth, place } = state.profile;
  return html`${sectionHead("档案", "FILES · 本机")}${facts([
    ["常用名称", name || "未填写"],
    ["出生日期", birth || "未填写"],
    ["常用地点", place || "未填写"],
  ])}
<div class="leaf-actions"><button class="btn" type="button" data-action="edit-profile">编辑档案</button><button class="btn" type="button" data-action="chart-data">查看星盘数据</button></div>
<p class="leaf-note">档案只保存在本机，用于记录与节律展示；本界面不据此生成任何预测。</p>`;
}

/**
 * The button names only the action "vault"; nothing in this block reads or writes a backup.
 */
function vaultBlock(): Markup {
  return html`${sectionHead("数据保险箱", "VAULT · 本机")}
<section class="setting setting--lead" data-reveal>${icon("i-shield")}<div class="setting__text"><h3 class="setting__title">加密备份 <span class="tag tag--gold">本机</span></h3>
<p class="setting__desc">档案与魔法日记只保存在手机本机。加密备份里只有出生档案，换机或清理前先备份；日记不在其中，清理后找不回来。</p></div>
<button class="btn btn--gold" type="button" data-action="vault">打开数据保险箱</button></section>`;
}
