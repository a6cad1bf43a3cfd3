/** What the page says about the psalms' text, and what it keeps beside it. */
export const PSALM_SOURCE = {
  title: "1919年《国语和合译本·诗篇》",
  numbering: "马索拉文本／新教 1–150 编号",
  /** The text was written out for this site; it comes from no single page. */
  url: "",
  note: "和合本属于公有领域。这里以简体字录入，采用现代标点，诗题并入第一节，并逐节与数字版本核对过文字。",
} as const;
