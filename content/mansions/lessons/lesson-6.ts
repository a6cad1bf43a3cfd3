/*
 * Supplies the sixth lesson's note on modern substitutes, marked as a present-day opinion and not
 * the book's text.
 */
import type { CourseAddendum } from "../../../src/contract/mansions.ts";

export const LESSON_6: CourseAddendum = {
  source: "课程第六讲",
  kind: "现代课程讲义观点",
  title: "现代替代方法",
  risk: "不是《Picatrix》原文；不建议尝试灵体、血液、献祭或有毒材料操作",
  text: "现代的讲法常用别的东西代替祭品和贵重材料：以水果、清水或一段抄写代替献祭，以彩纸或普通金属代替金银。这些是今人的主张，书里没有，也没有谁能证明它们等价。本站不建议照着做仪式；若只是喜欢其中的心意，画一张图、写一句话、把答应自己的事做完，就已经足够。",
};
