/*
 * Supplies the second lesson's note on the Moon prayer, mentioning the sacrifice without saying
 * how it was done.
 */
import type { CourseAddendum } from "../../../src/contract/mansions.ts";

/**
 * Any edit to this file changes its SHA-256, so its entry in digests.ts must then be renewed.
 */
export const LESSON_2: CourseAddendum = {
  source: "课程第二节",
  kind: "课程所引历史文本",
  title: "月亮行星祷词与图形",
  risk: "含动物献祭描述，仅作史料阅读",
  text: "古人向月亮祈祷之前先守斋，换上洁净的衣服，等她升到看得清楚的高处，再称呼她：明亮的、湿润的、走得最快的，白昼与黑夜之间的信使。祷词旁边配一行由短线和小圆组成的图形。史料还记着以动物献祭的一步，这里只说明有过这件事，不录做法。今天可以留下的是安静与称谢：关掉灯，看月亮一分钟，说出一件值得感激的事。",
};
