/*
 * Supplies the third lesson's note on lunar incense, leaving out recipe and amounts because the
 * materials and smoke can harm.
 */
import type { CourseAddendum } from "../../../src/contract/mansions.ts";

export const LESSON_3: CourseAddendum = {
  source: "课程第三节",
  kind: "课程所引历史文本",
  title: "月亮熏香",
  risk: "含动物组织、血液与烟熏风险，仅作史料阅读",
  text: "每颗行星在史料里都有自己的熏香。归给月亮的一类，把树脂、香草和种子同动物组织、血液揉成小丸，晾干后投进炭火。动物成分不洁，密闭房间里的浓烟伤人，所以配方与分量都不抄录。真正属于月亮的气味其实很淡：雨后的窗台，洗净晾干的布，夜里的一杯清水。",
};
