/** Where the names come from, and how the hours are counted. */
export const HOUR_METHOD =
  "计算顺序：当地日出→日落为白昼，日落→次日日出为夜晚，昼夜各自等分 12 段；行星按土星→木星→火星→太阳→金星→水星→月亮循环。星期只决定第一白昼时的主星，之后按迦勒底顺序推进。";

/**
 * Each string is a complete citation with title, language and date, meant to be shown as it
 * stands.
 */
export const HOUR_SOURCES: readonly string[] = [
  "Sefer Raziel HaMalakh（《天使拉结尔之书》），希伯来文，13 世纪成形的传统，1701 年阿姆斯特丹刊本",
  "Heptameron, seu Elementa magica（《七日书，或魔法要义》），拉丁文，15 世纪末至 16 世纪，托名阿巴诺的彼得",
  "Francis Barrett, The Magus（《术士》），英文汇编，1801 年，第二卷诸表",
  "Heinrich Cornelius Agrippa, De Occulta Philosophia libri tres（《神秘哲学三书》），拉丁文，1531 / 1533 年",
];

/**
 * Explains the double spellings in names.ts; the years given match the last entry of HOUR_SOURCES.
 */
export const HOUR_VARIANTS =
  "各抄本对同一时辰的拼写并不一致，两种写法都照录。二十四个时辰名与 1531 / 1533 年《神秘哲学三书》的行星智灵、灵体表各成一套，本页分开列出，不互相合并。";
