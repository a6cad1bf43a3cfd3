/** Places that are easily mistaken for one another. */
export const PLACE_WARNINGS: ReadonlyMap<string, string> = new Map([
  ["350111", "规范地点：福建省·福州市·晋安区。不要写成“静安区”。"],
  ["310106", "规范地点：上海市·静安区；它不是福州市下属区县。"],
]);

/** What stands below the place lists while no place is chosen. */
export const FIRST_PLACE_NOTE =
  "地点请按国家、省市、区县逐级选择。提醒：福建省福州市的规范区名是“晋安区”，“静安区”属于上海市；迁移占星线路还必须结合准确出生时间，只有日期无法复核前五城市。";

export const CHECKED_PLACE_NOTE = "行政区已按本地地点索引核对；迁移占星线路仍需准确出生时间。";

/** Below a birth time in one of the six summers. It says what has to stand there, so that nobody corrects it twice. */
export const SUMMER_CLOCK_NOTE =
  "1986 至 1991 年的夏天，全国的钟都拨快了一小时；照当时的钟记下的时间，填在这里要早一小时。";
