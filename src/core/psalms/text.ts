/** The psalms' text: the check that it arrived whole, and what is said of its use. */
import type { PsalmTextData } from "../../contract/psalms.ts";
import { PSALM_COUNT } from "./talisman.ts";

/** Returns the data itself, or says which psalm is faulty. */
export function checkedPsalmText(data: unknown): PsalmTextData {
  const { source, psalms } = (data ?? {}) as Partial<PsalmTextData>;
  if (!source || !Array.isArray(psalms) || psalms.length !== PSALM_COUNT) throw new Error("诗篇正文完整性校验失败");
  psalms.forEach((psalm, index) => {
    const whole = Number(psalm?.number) === index + 1 && Array.isArray(psalm.verses) && psalm.verses.length > 0;
    if (!whole) throw new Error(`诗篇第 ${index + 1} 篇资料不完整`);
  });
  return data as PsalmTextData;
}

/** What a psalm has been used for, without a promise. */
export function traditionalUse(psalmId: number): string {
  if (psalmId === 91) return "诗篇 91 在部分传统中常用于护身与防御；此处只呈现历史文本，不保证任何现实效果。";
  if (psalmId === 23) {
    return "诗篇 23 在部分传统中常用于安慰与灵修；此处只呈现历史文本，不替代宗教团体认可的正式版本。";
  }
  return `对应《诗篇》第 ${psalmId} 篇；用途解释因传统而异，本程序不据此承诺结果。`;
}
