import type { FortuneFigure } from "../../src/contract/fortune.ts";

/** The sixteen figures as a day's image. Rows run fire, air, water, earth; 1 is one dot, 2 is two. */
export const FIGURES: readonly FortuneFigure[] = [
  { name: "Via", zh: "道路", pattern: "1111", meaning: "变化正在发生，重点是顺着过程校正方向" },
  { name: "Populus", zh: "群众", pattern: "2222", meaning: "环境与他人影响较强，先观察再回应" },
  { name: "Puer", zh: "少年", pattern: "1121", meaning: "行动冲力突出，需要避免抢跑与急答" },
  { name: "Puella", zh: "少女", pattern: "1211", meaning: "协调与审美感增强，适合柔和推进关系" },
  { name: "Acquisitio", zh: "获得", pattern: "2121", meaning: "资源有累积倾向，适合把握可验证的机会" },
  { name: "Amissio", zh: "失去", pattern: "1212", meaning: "适合减负、筛选与结束低效投入" },
  { name: "Fortuna Major", zh: "大吉", pattern: "2211", meaning: "基础支持较稳，适合推进长期目标" },
  { name: "Fortuna Minor", zh: "小吉", pattern: "1122", meaning: "短期助力可用，但仍要靠及时行动承接" },
  { name: "Laetitia", zh: "喜悦", pattern: "1222", meaning: "视野打开，适合学习、交流与恢复信心" },
  { name: "Tristitia", zh: "悲哀", pattern: "2221", meaning: "现实限制较明显，先处理结构与边界" },
  { name: "Conjunctio", zh: "交会", pattern: "2112", meaning: "信息、会面和连接是今天的关键变量" },
  { name: "Carcer", zh: "监牢", pattern: "1221", meaning: "限制带来秩序，适合定规则而非硬冲" },
  { name: "Caput Draconis", zh: "龙首", pattern: "2111", meaning: "新入口出现，适合从小范围开始尝试" },
  { name: "Cauda Draconis", zh: "龙尾", pattern: "1112", meaning: "旧阶段需要收尾，清理后再开始更有效" },
  { name: "Rubeus", zh: "赤红", pattern: "2122", meaning: "情绪与欲望偏强，重要判断需要降温复核" },
  { name: "Albus", zh: "洁白", pattern: "2212", meaning: "清晰、审慎与学习占优，适合核对细节" },
];

/** The elements of a figure's rows, from the top. */
export const ROW_ELEMENTS = ["火", "风", "水", "土"] as const;
