/** Sixteen compass points clockwise from north, 22.5° apart. */
export const DIRECTIONS = [
  "北",
  "北东北",
  "东北",
  "东东北",
  "东",
  "东东南",
  "东南",
  "南东南",
  "南",
  "南西南",
  "西南",
  "西西南",
  "西",
  "西西北",
  "西北",
  "北西北",
] as const;

/** The numerals of 1 to 9. */
export const ROMAN = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX"] as const;

export const WEEKDAYS = ["星期日", "星期一", "星期二", "星期三", "星期四", "星期五", "星期六"] as const;

/** The days of a lunar month, 1 to 30. */
export const LUNAR_DAYS = (
  "初一 初二 初三 初四 初五 初六 初七 初八 初九 初十 十一 十二 十三 十四 十五 " +
  "十六 十七 十八 十九 二十 廿一 廿二 廿三 廿四 廿五 廿六 廿七 廿八 廿九 三十"
).split(" ");
