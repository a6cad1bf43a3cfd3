/** The psalm of a name: its number and how it was found at once, its verses as soon as they are here. */
import type { PsalmTalismanResult } from "../../../contract/psalms.ts";
import { calculatePsalmTalisman } from "../../../core/psalms/talisman.ts";
import { type PsalmVerse, traditionalUse } from "../../../core/psalms/text.ts";
import { byId, setText } from "../frame/elements.ts";
import { createTextElement } from "../frame/page.ts";
import { state } from "../frame/state.ts";
import { loadPsalmLibrary } from "./library.ts";

/** Counts the questions, so that a late text doesn't answer an older one. */
let latestTurn = 0;

export function submitPsalmName(event: Event): void {
  event.preventDefault();
  showPsalmOf(byId<HTMLInputElement>("psalmNameInput").value);
}

export function useGuardianPsalmName(): void {
  const record = state.currentRecord;
  if (!record) {
    setText("psalmTalismanStatus", "请先完成一次星盘计算。");
    return;
  }
  const name = `${record.guardianAngel.traditionalHebrewLetters}אל`;
  byId<HTMLInputElement>("psalmNameInput").value = name;
  showPsalmOf(name);
}

function showPsalmOf(name: string): void {
  latestTurn += 1;
  try {
    void renderPsalmTalisman(calculatePsalmTalisman(name));
  } catch (fault) {
    byId("psalmTalismanResult").hidden = true;
    setText("psalmTalismanStatus", (fault as Error).message || "护符诗篇计算失败");
  }
}

export async function renderPsalmTalisman(result: PsalmTalismanResult): Promise<void> {
  latestTurn += 1;
  const turn = latestTurn;
  const { psalmId, steps } = result;
  showCalculation(result);
  showText(`第 ${psalmId} 篇`, "正在载入1919年《国语和合译本》正文…", [
    createTextElement("p", "", "正在载入对应诗篇正文…"),
  ]);
  byId("psalmTalismanResult").hidden = false;
  setText("psalmTalismanStatus", `编号计算完成 · 正在载入第 ${psalmId} 篇正文`);
  try {
    const { source, psalms } = await loadPsalmLibrary();
    if (turn !== latestTurn) return;
    const { verses } = psalms[psalmId - 1];
    showText(`第 ${psalmId} 篇`, `${source.title} · ${source.numbering}`, verses.map(verseParagraph));
    setText(
      "psalmTalismanStatus",
      `计算完成 · ${steps.length} 个希伯来辅音 · 第 ${psalmId} 篇共 ${verses.length} 个正文段落`,
    );
  } catch (fault) {
    console.error("诗篇正文载入失败", fault);
    if (turn !== latestTurn) return;
    showText(`第 ${psalmId} 篇`, "正文载入失败", [createTextElement("p", "", "对应正文未能载入，请刷新页面后重试。")]);
    setText("psalmTalismanStatus", (fault as Error).message || "诗篇正文载入失败");
  }
}

function showCalculation({ hebrew, steps, total, psalmId, method, modern }: PsalmTalismanResult): void {
  setText("psalmHebrewName", hebrew);
  setText("psalmBreakdown", steps.map(({ character, value }) => `${character}=${value}`).join(" + "));
  setText("psalmTotal", `总数值 S = ${total}`);
  setText("psalmId", psalmId);
  setText("psalmMethod", method);
  setText(
    "psalmRuleNote",
    modern
      ? `原始总数 ${total} 超出《诗篇》150篇上限。本结果依附件规定采用现代回落算法，不属于Ceranus时代的原生数学流程。`
      : `总数 ${total} 位于 1–150，直接与第 ${psalmId} 篇对应；该分支符合附件所列的文艺复兴赫尔墨斯护符路径。`,
  );
  setText("psalmTraditionalUse", traditionalUse(psalmId));
}

function showText(title: string, source: string, paragraphs: HTMLElement[]): void {
  setText("psalmTextTitle", title);
  setText("psalmTextSource", source);
  byId("psalmText").replaceChildren(...paragraphs);
}

function verseParagraph({ number, text }: PsalmVerse): HTMLElement {
  const paragraph = createTextElement("p", "", "");
  paragraph.append(createTextElement("sup", "", number), text);
  return paragraph;
}
