/*
 * Explanatory texts for the magic-square tools, each split into purpose, principle and boundary.
 * METHOD_NOTES is keyed by the ids of the course catalogue, except square-construction: its
 * explanation depends on how a square is built, so it comes from CONSTRUCTION_NOTES by family.
 * SEAL_NOTES is chosen by whether a seal can be determined. The satisfies clause checks the shape
 * of each note while keeping the exact keys and texts in the type.
 */
import type { ConstructionFamily, UserNotes } from "../../src/contract/squares.ts";

/** What each method is for, how it works, and where its sources end. */
export const METHOD_NOTES = {
  "numeric-square": {
    purpose: "用于数学核验、历史重建、符号设计或学习行星幻方结构。",
    principle: "先取资料中登记的标准行星幻方，再按选定的旋转或镜像变换；行、列和两条主对角线仍保持同一和值。",
    boundary: "旋转与镜像在数学上等价；传统象征可能依据数字 1 的朝向区分，本工具不把方向变换解释成新的历史原图。",
  },
  "hebrew-name-sigil": {
    purpose: "把明确的希伯来名称转成可复核的行星幻方路径。",
    principle:
      "先按标准盖玛特里亚数值表读取 Unicode 希伯来字符，仅在数值超出幻方范围且末尾为零时删去尾零，再按顺序连接对应格点。",
    boundary:
      "拉丁转写不能唯一确定希伯来拼写；要得到准确路径必须提供明确的希伯来 Unicode 字母。词尾终形按常用小盖玛特里亚的基础值处理。",
  },
  "sator-fixed-comparison": {
    purpose: "研究经典 SATOR 字母方阵以及资料登记的固定逆向对照。",
    principle: "保留原始 5×5 回文方阵，并逐格转录固定的逆向结果供对照。",
    boundary: "这里只验证这一组固定输入输出；没有通用坐标置换规范，不能推广为任意方阵逆变换。",
  },
  "five-letter-talisman": {
    purpose: "按资料中的 SAMAL / TOMIM 示例设计可复核的 5×5 字母护符实验。",
    principle: "第一个五字符词旋成 X，第二个词按内外倒置规则排成十字，中心保持不变，再用两个填充字符补足空格。",
    boundary: "这是由资料单个实例推广出的现代构造约定，不等于所有输入都会形成传统词方或具有历史用途。",
  },
} as const satisfies Record<string, UserNotes>;

/**
 * Shared by the three construction families, whose notes differ only in principle; an edit here
 * changes all three.
 */
const steps = {
  purpose: "用于逐步学习和复核该行星幻方是怎样构成的。",
  boundary: "构造步骤可数学复现；其中的宇宙论含义属于传统或作者解释，不等于对现实的因果证明。",
};

/** Squares of different orders are built in different ways. */
export const CONSTRUCTION_NOTES: Readonly<Record<ConstructionFamily, UserNotes>> = {
  "knight-queen-and-diamond": {
    purpose: steps.purpose,
    principle:
      "在模方格中按斜向骑士步放数；目标格已占用时改用向下的王后步。另提供菱形书写及越界反射数据，便于逐步复核。",
    boundary: steps.boundary,
  },
  "doubly-even-complement-mask": {
    purpose: steps.purpose,
    principle: "从右上角起笔逐行由右向左写满数字，以每个 4×4 区块的两条对角线作为遮罩，再以互补数补足其余格。",
    boundary: steps.boundary,
  },
  "solar-five-pass": {
    purpose: steps.purpose,
    principle: "按资料登记的五次书写方向提取两条对角线和四个 M 形数列，叠加得到太阳行星印记的构造层。",
    boundary: steps.boundary,
  },
};

/**
 * Shared by both seal notes. The boundary names Mars, Venus and the Moon, and it is shown for
 * available seals too, so it has to read correctly in either case.
 */
const seal = {
  purpose: "重建规则明确的行星印记构造层，不把构造层包装成传统成图摹本。",
  boundary: "火星、金星和月亮缺少唯一确定完整线稿的规则，因此不生成伪造印记图形。",
};

/** For a seal that the sources determine, and for one that they don't. */
export const SEAL_NOTES: Readonly<Record<"available" | "missing", UserNotes>> = {
  available: {
    purpose: seal.purpose,
    principle: "把资料中登记的连续数列、对角遮罩或五次书写叠加到对应数字幻方，输出可复核的构造层。",
    boundary: seal.boundary,
  },
  missing: {
    purpose: seal.purpose,
    principle: "只列出已知构造关系和缺失条件；规则不足以唯一确定线稿时停止生成。",
    boundary: seal.boundary,
  },
};
