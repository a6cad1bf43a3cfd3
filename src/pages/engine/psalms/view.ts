/** The psalm of a name: its number and how it was found at once, its verses as soon as they are here. */
import type { PsalmTalismanResult } from "../../../contract/psalms.ts";
import { calculatePsalmTalisman } from "../../../core/psalms/talisman.ts";
import { traditionalUse } from "../../../core/psalms/text.ts";
import { arrive, sentenceOf, wish } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { versesHTML } from "../../../ui/psalms/verses.ts";
import { byId, setText } from "../frame/elements.ts";
import { state } from "../frame/state.ts";
import { loadPsalmLibrary } from "./library.ts";

export function submitPsalmName(event: Event): void {
  // Without this the browser would submit the form itself and load the page anew, losing the
  // result.
  event.preventDefault();
  showPsalmOf(byId<HTMLInputElement>("psalmNameInput").value);
}

export function useGuardianPsalmName(): void {
  const record = state.currentRecord;
  if (!record) {
    setText("psalmTalismanStatus", "请先完成一次星盘计算。");
    return;
  }
  // Appends alef and lamed to the stored letters, so והו becomes והואל.
  const name = `${record.guardianAngel.traditionalHebrewLetters}אל`;
  byId<HTMLInputElement>("psalmNameInput").value = name;
  // Setting the value from a script fires no submit event, so the calculation is started directly.
  showPsalmOf(name);
}

function showPsalmOf(name: string): void {
  // Whatever becomes of this name, an earlier psalm's text is no longer awaited.
  wish(byId("psalmText"));
  try {
    // A name that can't be calculated throws here, before anything is rendered, and lands in the
    // catch below. The rendering is async and not awaited, so a failure inside it wouldn't reach
    // that catch.
    void renderPsalmTalisman(calculatePsalmTalisman(name));
  } catch (fault) {
    // Hides the result of an earlier name, which would otherwise stand beneath the message about
    // this one.
    byId("psalmTalismanResult").hidden = true;
    setText("psalmTalismanStatus", sentenceOf(fault, "护符诗篇计算失败"));
  }
}

/**
 * Works in two stages: the number and its calculation are written at once with a loading note,
 * then the verses replace that note when the library has arrived. A failed load changes the text
 * and the status line but leaves the calculation standing.
 */
export async function renderPsalmTalisman(result: PsalmTalismanResult): Promise<void> {
  const { psalmId, steps } = result;
  const title = `第 ${psalmId} 篇`;
  showCalculation(result);
  showText(title, "正在载入1919年《国语和合译本》正文…", html`<p>正在载入对应诗篇正文…</p>`);
  byId("psalmTalismanResult").hidden = false;
  setText("psalmTalismanStatus", `编号计算完成 · 正在载入${title}正文`);
  await arrive(byId("psalmText"), {
    load: loadPsalmLibrary,
    show({ source, psalms }) {
      // Psalm numbers start at 1 and the array at 0, so psalm 23 is read from index 22. This
      // relies on the library holding the psalms in order without gaps.
      const { verses } = psalms[psalmId - 1]!;
      showText(title, `${source.title} · ${source.numbering}`, versesHTML(verses));
      setText(
        "psalmTalismanStatus",
        `计算完成 · ${steps.length} 个希伯来辅音 · ${title}共 ${verses.length} 个正文段落`,
      );
    },
    failed: "诗篇正文载入失败",
    fail(reason) {
      showText(title, "正文载入失败", html`<p>对应正文未能载入，请刷新页面后重试。</p>`);
      setText("psalmTalismanStatus", reason);
    },
  });
}

function showCalculation({ hebrew, steps, total, psalmId, method, modern }: PsalmTalismanResult): void {
  setText("psalmHebrewName", hebrew);
  // Steps valued 40 and 10 read as "מ=40 + י=10".
  setText("psalmBreakdown", steps.map(({ character, value }) => `${character}=${value}`).join(" + "));
  setText("psalmTotal", `总数值 S = ${total}`);
  setText("psalmId", psalmId);
  setText("psalmMethod", method);
  // Both notes quote the unreduced total; the modern flag alone decides which rule is explained.
  setText(
    "psalmRuleNote",
    modern
      ? `原始总数 ${total} 超出《诗篇》150篇上限。本结果依附件规定采用现代回落算法，不属于Ceranus时代的原生数学流程。`
      : `总数 ${total} 位于 1–150，直接与第 ${psalmId} 篇对应；该分支符合附件所列的文艺复兴赫尔墨斯护符路径。`,
  );
  setText("psalmTraditionalUse", traditionalUse(psalmId));
}

function showText(title: string, source: string, paragraphs: Markup): void {
  setText("psalmTextTitle", title);
  setText("psalmTextSource", source);
  fill(byId("psalmText"), paragraphs);
}
