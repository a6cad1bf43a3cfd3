/** The sigil core's check of its own tables and of the two directions of reading. */
import {
  coordinatesBySigilId,
  createDrawingTrace,
  createTrace,
  hebrewMap,
  type SigilTrace,
  tracePath,
} from "./trace.ts";

/**
 * Order carries the numbers: a letter's index plus one is its place, so א is 1 and ת is 22.
 */
const ALPHABET = "אבגדהוזחטיכלמנסעפצקרשת";
const FINAL_FORMS = { ך: 11, ם: 13, ן: 14, ף: 17, ץ: 18 };
/** Letters that a wrong reading order would swap unnoticed. */
const CONFUSABLE_PAIRS = [
  { text: "םש", traceText: "שם", numbers: [21, 13] },
  { text: "גפ", traceText: "פג", numbers: [17, 3] },
];
/**
 * Its letters touch only places 1, 12, 13, 16 and 19; moving one of those points changes the path
 * expected below.
 */
const SAMPLE = "מעלקעאל";

/**
 * Returns true or throws at the first check that fails, never false.
 */
export function verify(): true {
  // 22 letters and five final forms make 27 keys; a glyph listed twice would collapse into one and
  // lower the count.
  ensure(
    Object.keys(hebrewMap).length === 27 && Object.keys(coordinatesBySigilId).length === 22,
    "希伯来编号映射数量自检失败",
  );
  [...ALPHABET].forEach((letter, index) => {
    ensure(hebrewMap[letter] === index + 1, `基础字母 ${letter} 编号自检失败`);
  });
  for (const [letter, number] of Object.entries(FINAL_FORMS)) {
    ensure(hebrewMap[letter] === number, `终形字母 ${letter} 自检失败`);
  }
  for (const { text, traceText, numbers } of CONFUSABLE_PAIRS) {
    ensure(reads(createTrace(text), traceText, numbers), `易混字母 ${text} 自检失败`);
  }
  const trace = createTrace(SAMPLE);
  ensure(
    reads(trace, "לאעקלעמ", [12, 1, 16, 19, 12, 16, 13]) &&
      tracePath(trace.coordinates) === "M 496 905 L 502 325 L 901 514 L 712 157 L 496 905 L 901 514 L 341 575",
    "玫瑰十字完整样本轨迹自检失败",
  );
  // Reversed before createTrace reverses it again, the text comes out as written: מ, 13, now leads
  // instead of ל, 12.
  ensure(reads(createDrawingTrace(SAMPLE), SAMPLE, [13, 16, 12, 19, 16, 1, 12]), "玫瑰十字双重反转绘制顺序自检失败");
  return true;
}

function reads(trace: SigilTrace, traceText: string, numbers: number[]): boolean {
  // Arrays compare by identity, so their joined text is compared instead.
  return [trace.numbers, trace.ids].every((list) => list.join() === numbers.join()) && trace.traceText === traceText;
}

function ensure(holds: boolean, message: string): void {
  if (!holds) throw new Error(message);
}
