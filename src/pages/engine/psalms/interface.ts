import type { PsalmTalismanResult } from "../../../contract/psalms.ts";
import { calculatePsalmTalisman } from "../../../core/psalms/talisman.ts";

const CHINESE_REFUSAL = "中文汉字没有原生 Gematria；请先输入自己确认的无调拼音。";

/** The number of a name's psalm with its calculation; the text is the page's affair. */
export function psalmTalisman(name: string): PsalmTalismanResult {
  return calculatePsalmTalisman(name, CHINESE_REFUSAL);
}
