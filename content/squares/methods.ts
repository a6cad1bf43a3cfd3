import type { CourseCatalogEntry } from "../../src/contract/squares.ts";

/** What the methods rest on, as it is named beside them. */
export const COURSE_SOURCES = [
  "Heinrich Cornelius Agrippa von Nettesheim",
  "Gaṇitakaumudī",
  "本站整理",
  "《神秘哲学三书》",
] as const;

/** The methods that people can run themselves. */
export const COURSE_CATALOG: readonly CourseCatalogEntry[] = [
  { id: "numeric-square", status: "available", label: "七行星数字幻方", sourceMode: "traditional" },
  { id: "square-construction", status: "available", label: "幻方构造步骤", sourceMode: "traditional" },
  { id: "hebrew-name-sigil", status: "available", label: "希伯来名称路径", sourceMode: "traditional" },
  {
    id: "sator-fixed-comparison",
    status: "fixed_reconstruction_only",
    label: "SATOR 固定对照",
    sourceMode: "author_hypothesis",
  },
  {
    id: "five-letter-talisman",
    status: "modern_generalization",
    label: "五字母护符实验",
    sourceMode: "modern_generalization",
  },
];
