/*
 * Shows a turning model above a list of names that can be searched. Opening starts the loading of
 * the book and mounts the model without waiting for the list. Once the book is there, showNames
 * draws the head, the search field and the whole list; after that each input replaces the list
 * alone, so the field keeps its text and focus.
 */
import type { DivineNameEntry, DivineNameList } from "../../../contract/shell.ts";
import { arrive } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { field, pad2, plate } from "../../../ui/parts.ts";
import { loadBook } from "../frame/books.ts";
import { $ } from "../frame/dom.ts";
import { mountModuleModel } from "../frame/models.ts";
import type { Room } from "../frame/room.ts";

/** The index of divine names, searched by name, place and meaning. */
export const divineNames: Room = {
  view: () => html`<div class="inst-stage inst-stage--names" id="namesStage"><span class="inst-stage__word" aria-hidden="true">NOMINA</span></div>
<p class="inst-stage-hint">原站神名检索建模；下方 36 条神名按原站附件逐行转录（拉丁名 · 经文位置 · 释义）。</p>
<div id="namesTabBody"></div>`,
  // Only the result of mounting the model goes back to the caller; the list fills its own place
  // whenever the book arrives.
  open(host) {
    arrive($("#namesTabBody", host), {
      waiting: "正在载入 36 条神名…",
      load: () => loadBook<DivineNameList>("names"),
      show: showNames,
      failed: "神名资料载入失败",
    });
    return mountModuleModel($("#namesStage", host), "assets/reference-library/models/name-search.glb", {
      fit: true,
      fitScale: 0.66,
      rotateSpeed: 0.08,
      goldMode: true,
      goldColor: 0xc59a45,
    });
  },
};

function showNames({ title, scope, entries }: DivineNameList, body: HTMLElement): void {
  fill(
    body,
    html`<div class="plate names-head"><p class="kv__k">神的威名 · 条目</p><p class="kv__v">${entries.length} 条 · ${title}</p><small>${scope}</small></div>
<div class="names-tools">${field("检索", html`<input id="namesSearch" type="search" placeholder="检索神名 / 经文位置 / 含义" autocomplete="off">`)}
<button class="btn" type="button" data-action="open-book" data-book="names">进入阅读（全文 + 建模）</button></div>
<div id="namesListBox">${namesListHTML(entries, "")}</div>
<p class="sched-note">这是来源索引：不把名称、经文对应或附件释义当作可验证效果，也不生成附件中不存在的条目。</p>`,
  );
  const search = $<HTMLInputElement>("#namesSearch", body)!;
  // The search runs over the entries already in memory, so typing causes no further loading.
  search.addEventListener("input", () => fill($("#namesListBox", body)!, namesListHTML(entries, search.value)));
}

/** The names that hold the query, numbered anew. */
function namesListHTML(entries: readonly DivineNameEntry[], query: string): Markup {
  // An empty query is part of every string and so finds all entries, which is how the first list
  // is drawn. Query and entry are both put in lower case: " EL " becomes "el" and would match
  // "Elohim".
  const wanted = query.trim().toLowerCase();
  // A filled searchText is searched instead of the three fields, not together with them. Only an
  // entry without one is searched by name, place and meaning.
  const found = entries.filter(({ searchText, latin, reference, meaning }) =>
    (searchText || `${latin} ${reference} ${meaning}`).toLowerCase().includes(wanted),
  );
  if (!found.length) return plate("未找到匹配条目；可检索拉丁名、经文位置或含义。");
  return html`<ol class="names-list">${found.map(rowHTML)}</ol>`;
}

/**
 * map passes the position among the names found, not in the book, so the first hit is number 1 for
 * any query.
 */
function rowHTML({ latin, reference, meaning, sourceLine }: DivineNameEntry, index: number): Markup {
  return html`<li class="names-row"><span class="names-row__no">${pad2(index + 1)}</span><b class="names-row__latin">${latin}</b><span class="names-row__ref">${reference}</span><span class="names-row__meaning">${meaning}</span><small>${sourceLine}</small></li>`;
}
