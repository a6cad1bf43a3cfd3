/*
 * Supplies the fifth lesson's note on timing, which weighs the Moon first, then the matching
 * planet, then the hour.
 */
import type { CourseAddendum } from "../../../src/contract/mansions.ts";

export const LESSON_5: CourseAddendum = {
  source: "课程第五节",
  kind: "课程所引原理",
  title: "制像择时原则",
  risk: "传统理论记录，不代表效果已经科学验证",
  text: "制像择时要看三层。先看月亮：她在哪一宿，光在增加还是减少，是否离太阳太近。再看与所求之事相应的行星：它应当有力，与月亮以柔和的相位相连，不被火星或土星妨碍。最后看动手的时刻：上升星座和行星时都要合乎这件事，材料事先备齐，在这段时间里开始并完成。三层很少同时合适，传统的做法是先守住月亮，其余尽力而为。",
};
