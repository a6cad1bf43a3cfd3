/** What stands in the empty question box: it shows what the question will be about. */
export const EXAMPLES = {
  page: "比如：你说把话说清楚，具体该怎么做？请把这一问的背景写完整，不要放隐私。",
  result: "比如：这份结果里，先做哪一件事比较合适？只会读取这一份结果。",
  book: "比如：这一段的“被拒知识”是什么意思？请用这一页举例。",
} as const;
