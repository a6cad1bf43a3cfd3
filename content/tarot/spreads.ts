/*
 * Defines the card spreads as compact rows and expands them into SPREADS once, when the module
 * loads. The number of cards is derived from the position names, so the two can't disagree. TONES
 * stands apart and holds opening phrases for the advice.
 */
import type { TarotSpread, TarotTone } from "../../src/contract/tarot.ts";

type Row = readonly [id: string, group: string, label: string, positions: string];

/**
 * The mark 、 separates positions and so can't occur inside a name. Numbers within labels, as in
 * 五牌全景, are plain text and must be kept in step by hand.
 */
const ROWS: readonly Row[] = [
  ["one", "日常", "单牌焦点", "焦点"],
  ["three", "日常", "三牌行动", "现状、关键、行动"],
  ["five", "日常", "五牌全景", "根源、现状、阻力、助力、下一步"],
  ["choice", "决策", "二选一", "你真正要的、方案 A、A 的走向、方案 B、B 的走向"],
  ["decision", "决策", "六牌决策", "问题核心、已知事实、信息缺口、选择成本、可用资源、判断建议"],
  ["problem", "决策", "问题与解法", "问题表面、真正根源、可以调整、近期解法"],
  ["love-triangle", "关系", "爱情三角", "你的状态、对方状态、第三方状态、你与对方、对方与第三方、保护自己的建议"],
  ["relationship", "关系", "关系七牌", "你的需要、对方需要、关系基础、沟通模式、现实阻力、可修复处、近期走向"],
  ["reconciliation", "关系", "关系修复", "裂缝来源、你的责任、对方责任、仍有连接、需要停止、修复条件"],
  ["career", "现实", "事业六牌", "当前位置、真正优势、隐性阻力、合作资源、要补的能力、下一步"],
  ["study", "现实", "学业五牌", "基础状态、薄弱环节、有效方法、外部帮助、近期目标"],
  ["month", "时间", "月度四牌", "月初、月中、月末、整月提醒"],
  ["horseshoe", "进阶", "马蹄七牌", "过去、现在、隐藏因素、主要阻碍、外部影响、建议、可能走向"],
  [
    "celtic-cross",
    "进阶",
    "凯尔特十字",
    "核心、交叉阻力、意识目标、深层根基、刚刚过去、即将出现、你的态度、周围环境、希望与担心、综合走向",
  ],
  ["year-wheel", "进阶", "十二月年轮", "一月、二月、三月、四月、五月、六月、七月、八月、九月、十月、十一月、十二月"],
];

export const SPREADS: readonly TarotSpread[] = ROWS.map(([id, group, label, names]) => {
  // 现状、关键、行动 gives three positions and a count of 3; 焦点, without a separator, gives one.
  const positions = names.split("、");
  return { id, group, label, count: positions.length, positions };
});

/** The voices of the advice, each with three ways to begin. */
export const TONES: Readonly<Record<string, TarotTone>> = {
  friend: { label: "自然朋友", addresses: ["你看啊", "说真的", "咱们把这组牌摊开看"] },
  girlfriend: { label: "闺蜜", addresses: ["宝，我跟你说啊", "姐妹，咱先别急", "宝，你听我捋一下"] },
  brother: { label: "兄弟", addresses: ["兄弟，我跟你说啊", "哥们，咱先稳一下", "兄弟，你看这里"] },
};
