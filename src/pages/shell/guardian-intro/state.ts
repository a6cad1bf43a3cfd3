export type IntroPhase = "converge" | "reveal" | "embrace" | "exit";

/** The intro that is playing, or the last one. */
export const guardianIntro = {
  running: false,
  root: null as HTMLElement | null,
  /** gives the page back */
  uncover: undefined as (() => void) | undefined,
  ended: () => {},
  timers: [] as ReturnType<typeof setTimeout>[],
  raf: 0,
  angelRaf: 0,
  phase: "idle" as IntroPhase | "idle" | "done",
};

/** When each phase begins, in ms from the start; `safety` ends an intro that nothing else has ended. */
export const GUARDIAN_INTRO_AT = { reveal: 2300, embrace: 3800, exit: 5300, done: 5850, safety: 9800 };

export const GUARDIAN_INTRO_COPY: Record<IntroPhase, { title: string; line: string }> = {
  converge: { title: "你的守护者，正在靠近", line: "请慢慢呼吸。你不需要一个人扛住所有事。" },
  reveal: { title: "光，正在为你聚拢", line: "你的守护天使听见了你的名字。" },
  embrace: { title: "让这束光，先替你挡一会儿风", line: "愿温柔与勇气，与你同在。" },
  exit: { title: "愿温柔与勇气，与你同在。", line: "" },
};
