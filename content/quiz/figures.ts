/*
 * Data for a quiz that matches thirty answers with one of eight historical figures. An answer's
 * letter picks a column of ANSWERS_COUNT_FOR, the question's group of ten picks the row, and the
 * figure found there gets the credit; OCCULTIST_RANK decides between equal scores, and the
 * winner's key leads to its name and text. Freewalker stands in all three rows, restorer and
 * synthesist in two and the other five in one, so the figures can't all reach the same score.
 */
import type { FigureKey } from "../../src/contract/quiz.ts";

/** The figures in the order that settles a tie. */
export const OCCULTIST_RANK: readonly FigureKey[] = [
  "restorer",
  "synthesist",
  "freewalker",
  "soulmender",
  "comparatist",
  "cataloguer",
  "contemplative",
  "dreamseer",
];

/** Whom the answers A to D of a question count for: ten questions on the way in, ten on the world, ten on images. */
export const ANSWERS_COUNT_FOR: readonly (readonly [FigureKey, FigureKey, FigureKey, FigureKey])[] = [
  ["restorer", "synthesist", "freewalker", "soulmender"],
  ["comparatist", "cataloguer", "freewalker", "contemplative"],
  ["restorer", "synthesist", "freewalker", "dreamseer"],
];

/**
 * Each text keeps one pattern: a fact from the figure's life, what the answers suggest, a small
 * exercise and a closing caveat. Keep the caveat when rewording.
 */
export const OCCULTIST_RESULTS: Readonly<Record<FigureKey, { readonly name: string; readonly text: string }>> = {
  restorer: {
    name: "约翰内斯·罗伊希林",
    text: "罗伊希林三十多岁跟一位犹太医生学希伯来文，后来拿原文核对拉丁文《圣经》。这组答案里，你也总往回找：谁写的，哪一版在先。下次遇到两种译文，并排抄下，圈出不同的字。步骤漏了不要紧，仪式灵不灵也不衡量你；这是一种兴趣，不给性格下定论。",
  },
  synthesist: {
    name: "乔瓦尼·皮科·德拉·米兰多拉",
    text: "皮科二十三岁时列出九百条论题，别人的说法和自己的看法分开写。你选的答案常在几门学问之间搭线，又记得哪句话是谁说的。读到相近的想法，不妨画两栏，左边记出处，右边写联想。有些体系合不到一处，就让它们各说各的。",
  },
  freewalker: {
    name: "帕拉塞尔苏斯",
    text: "帕拉塞尔苏斯在巴塞尔讲医学，不照惯例用拉丁文，改说德语。从答案看，你也愿意绕开现成的路，试过再说。选一件十分钟能做完、随时能停的小事，记下前后的差别。独立用不着靠冒险来证明；别人要怎么走，由他们自己选。",
  },
  soulmender: {
    name: "马尔西利奥·费奇诺",
    text: "费奇诺自己常受忧郁之苦，后来给读书人写了一部照料身心的书。选答案时，你多半先看一种说法能不能让人好过些、日子顺一些。今晚可以问问一位朋友近况，听完再开口。这份爱好替代不了心理或医疗帮助，别人的难处也不必都由你来解决。",
  },
  comparatist: {
    name: "阿塔纳修斯·基歇尔",
    text: "埃及、希伯来和中国的文字，基歇尔都拿来比较过，其中不少联系后来证明是他弄错了。远方文化的相似处也吸引着你，你还想知道它们有没有真的往来。找两个相像的符号，各查年代和产地。查不出关系就把差别留着，不急着下大结论，同样严谨。",
  },
  cataloguer: {
    name: "海因里希·阿格里帕",
    text: "阿格里帕把草木、金属和动物归在七颗行星名下，一章一章列出来。收集、分类、补上漏掉的一格，大概也是你的乐趣。先挑个小题目，比如窗台上的三种植物，每种写一张卡片。出处比数量要紧；传统的对应关系，不能当作用药或安全的依据。",
  },
  contemplative: {
    name: "雅各布·伯麦",
    text: "一次内心体验，鞋匠伯麦放了十二年才动笔写下。这组答案偏向安静，你会先留意心里起了什么反应。睡前可以写三行：一个画面、一句梦话、一点联想。这些体会属于你个人，并非外来的讯息，也不是疏远亲友和日常生活的理由。",
  },
  dreamseer: {
    name: "帕梅拉·科尔曼·史密斯",
    text: "史密斯画过一套塔罗牌，也常边听音乐边画下眼前浮现的景象。你的灵感多从画面、梦和直觉来。醒后花五分钟，画出梦里的一样东西。梦可以拿来创作和观察自己，不是预言；这结果不证明超能力，也不能用来判断疾病、前世或替别人做决定。",
  },
};
