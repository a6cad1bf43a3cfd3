/*
 * Fills a sub-tab with a searchable list of names under a turning model. renderNamesTab draws the
 * frame, starts the model, then waits for the book and hands it to showNames, which replaces the
 * body below the stage and leaves the stage alone. From then on each keystroke filters the entries
 * already in memory through namesListHTML, without another load.
 */
import type { DivineNameEntry, DivineNameList } from "../../../contract/shell.ts";
import { esc } from "../../../ui/esc.ts";
import { loadBook } from "../books.ts";
import { $ } from "../dom.ts";
import { pad2 } from "../markup.ts";
import { mountModuleModel } from "./stages.ts";

export async function renderNamesTab(host: HTMLElement): Promise<void> {
  host.innerHTML = `<div class="inst-stage inst-stage--names" id="namesStage"><span class="inst-stage__word" aria-hidden="true">NOMINA</span></div>
<p class="inst-stage-hint">原站神名检索建模；下方 36 条神名按原站附件逐行转录（拉丁名 · 经文位置 · 释义）。</p>
<div id="namesTabBody"><p class="plate" role="status">正在载入 36 条神名…</p></div>`;
  // Mounted before the book is awaited, so a slow or failed load does not hold up the model. The
  // host must already be on the page: mountModuleModel gives up at once on a stage that is not
  // connected.
  mountModuleModel($("#namesStage", host), "assets/reference-library/models/name-search.glb", {
    fit: true,
    fitScale: 0.66,
    rotateSpeed: 0.08,
    goldMode: true,
    goldColor: 0xc59a45,
  });
  // Looked up before the wait. If the host is redrawn meanwhile, the late answer lands in this
  // detached element and not in the new content.
  const body = $("#namesTabBody", host)!;
  try {
    showNames(body, await loadBook<DivineNameList>("names"));
  } catch (error) {
    body.innerHTML = `<p class="plate">${esc((error as Error)?.message || "神名资料载入失败")}</p>`;
  }
}

function showNames(body: HTMLElement, { title, scope, entries }: DivineNameList): void {
  body.innerHTML = `<div class="plate names-head"><p class="kv__k">神的威名 · 条目</p><p class="kv__v">${entries.length} 条 · ${esc(title)}</p><small>${esc(scope)}</small></div>
<div class="names-tools"><label class="field"><span class="field__label">检索</span><input id="namesSearch" type="search" placeholder="检索神名 / 经文位置 / 含义" autocomplete="off"></label>
<button class="btn" type="button" data-action="open-book" data-book="names">进入阅读（全文 + 建模）</button></div>
<div id="namesListBox">${namesListHTML(entries, "")}</div>
<p class="sched-note">这是来源索引：不把名称、经文对应或附件释义当作可验证效果，也不生成附件中不存在的条目。</p>`;
  const search = $<HTMLInputElement>("#namesSearch", body)!;
  search.addEventListener("input", () => {
    // Just the list box is redrawn; the search field lies outside it and so keeps its focus and
    // caret while the reader types.
    $("#namesListBox", body)!.innerHTML = namesListHTML(entries, search.value);
  });
}

/** The names that hold the query, numbered anew. */
export function namesListHTML(entries: readonly DivineNameEntry[], query: unknown): string {
  // A missing query becomes an empty string, which every text includes, so the full list is shown.
  const wanted = String(query ?? "")
    .trim()
    .toLowerCase();
  const found = entries.filter(({ searchText, latin, reference, meaning }) =>
    (searchText || `${latin} ${reference} ${meaning}`).toLowerCase().includes(wanted),
  );
  // An empty book also ends here, even without a query.
  if (!found.length) return `<p class="plate">未找到匹配条目；可检索拉丁名、经文位置或含义。</p>`;
  return `<ol class="names-list">${found.map(rowHTML).join("")}</ol>`;
}

function rowHTML({ latin, reference, meaning, sourceLine }: DivineNameEntry, index: number): string {
  return `<li class="names-row"><span class="names-row__no">${pad2(index + 1)}</span><b class="names-row__latin">${esc(latin)}</b><span class="names-row__ref">${esc(reference)}</span><span class="names-row__meaning">${esc(meaning)}</span><small>${esc(sourceLine)}</small></li>`;
}
