import type { FigureTone } from "../../src/contract/geomancy.ts";

export const TONE_LABELS: Readonly<Record<FigureTone, string>> = {
  supportive: "偏支持",
  neutral: "仍在变化",
  challenging: "需要谨慎",
};

export const DIRECT_ANSWERS: Readonly<Record<FigureTone, string>> = {
  supportive: "先说结论：可以考虑往前试一试，但要先把条件核实好；不是说什么都不用准备就能成。",
  neutral: "先说结论：现在还不能说行不行。不妨先问清一个关键问题，或者试一小步，有了真实回应再决定。",
  challenging: "先说结论：眼下别急着再投入更多，先解决已经看得见的阻碍，再决定要不要继续。",
};

export const TONE_OPENERS: Readonly<Record<FigureTone, string>> = {
  supportive: "白话说，现阶段的条件偏向可推进，但不是无条件顺利。",
  neutral: "白话说，这件事仍在变化，眼下更像“可以观察并试一步”，还不到下死结论的时候。",
  challenging: "白话说，当前阻力或代价更突出，先处理风险比追结果更重要。",
};

/** Points drawn at random say nothing of an illness, a pregnancy or a child: neither comfort nor fright may come of them. */
export const NO_VERDICT = {
  domains: ["wellbeing", "children", "pets"],
  label: "不判断好坏",
  answer: "先说结论：身体和孩子的事，盘说不出好坏。要看眼前的真实情况，也听听医生、老师这些懂行的人怎么说。",
  opener: "白话说，排出来的图形只能帮你把心里的事理一理，不代表病情，也不代表以后。",
  reminder: "：图形名字里的“失去”“监牢”这些字眼，是中世纪的人给点阵取的名字，和你、和你惦记的人都没有关系。",
} as const;

export const TIMING_NOTE = "如果你想知道具体哪天，这里不能给出可靠日期；可以先看目前缺什么条件、接下来能做什么。";

/** What is left to the reader: a question, where care is due, `{timing}`, and a look back later. */
export const PRACTICAL_CHECK =
  "问问自己：哪些是我已经知道的，还缺哪一样，下一步能做什么？比如先把一件事问清楚，不用反复猜结果。牵涉感情的事，先要两个人都知情、都愿意；工作、钱、健康、法律和安全上的事，盘只帮你把问题排出先后，还要去问专业的人，看靠得住的证据。{timing}过些日子记下实际发生了什么，对照看看哪几句提醒用上了，别为了对上解读去改自己的记忆。";

export const CHECK_TIMING = {
  asked: "把图形换算成日子的传统办法，各家写法不同，所以这里只排出准备、推进、回看的先后，不说哪一天一定会怎样。",
  other: "问题变了就重新写、重新排，别拿旧盘去套新的事。",
} as const;

export const REMINDER_LEAD = "这次与你问题相关的提醒是";

export const REMINDER_END = "先看看哪些条件掌握在你手里，哪些还需要等别人的真实回应；两者不一定会一起改变。";

export const DISCLAIMER = "这只是文化娱乐解读，不是事实预测，也不能代替你或专业人士作决定。";

export const EVIDENCE_LEAD = "想了解为什么这样说，可以对照依据：";

export const REFUSAL = "当前盾盘证据不足以形成有代表性的解读，请重新核对问题。";

/** How the paragraphs of a reading begin after the question; where the first phrase is missing, the next one counts. */
export const PARAGRAPH_STARTS = [
  ["先说结论："],
  ["白话说，"],
  [REMINDER_LEAD],
  ["问问自己："],
  ["本次可复核种子固定在", DISCLAIMER],
  [EVIDENCE_LEAD],
] as const;
