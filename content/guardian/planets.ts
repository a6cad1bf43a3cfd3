/*
 * Holds the fixed Chinese wording that describes ten bodies, from the Sun to Pluto, as companions.
 * A body key picks one profile, which brings its name, its kind of resonance, its character and
 * two sets of three suggestions. Nothing is computed and no state is kept; the import is of a type
 * alone, so it is gone at run time. The keys are the same ones that the direct routes in routes.ts
 * list as anchors, so an anchor found there can be looked up here without translation.
 */
import type { BodyKey } from "../../src/contract/chart.ts";

/** What a planet is like as a companion, and small things to do with it. */
export interface GuardianPlanetProfile {
  /**
   * The Chinese name for display. Lookups go by the record's key, so rewording a label breaks no
   * lookup by body.
   */
  readonly label: string;
  /** A symbolic kind of resonance, not a number of Hertz. */
  readonly frequency: string;
  /**
   * A run of short phrases without a closing full stop, so a sentence built around it has to bring
   * its own ending.
   */
  readonly trait: string;
  /** To fall into step with the planet. */
  readonly sync: readonly [string, string, string];
  /** To grow stronger in what it stands for. */
  readonly strengthen: readonly [string, string, string];
}

/**
 * The Record type demands an entry for each BodyKey and rejects unknown keys, so a body added to
 * the contract fails type checking until it has a profile here. Likewise, sync and strengthen are
 * tuples: two or four suggestions would not compile.
 */
export const GUARDIAN_PLANET_PROFILES: Readonly<Record<BodyKey, GuardianPlanetProfile>> = {
  sun: {
    label: "太阳",
    frequency: "日光·整合型",
    trait: "看得清，有主心骨，肯担责任，也能稳稳照亮身边的人",
    sync: ["每天只定一条主线，先把它做完", "早上晒一会儿太阳，把呼吸放匀", "有想法就直说，不必撑场面"],
    strengthen: ["今天兑现一个小小的承诺", "到点就休息，给明天留些力气", "说出别人的好，也站稳自己的位置"],
  },
  moon: {
    label: "月亮",
    frequency: "月潮·感受型",
    trait: "感受细，记性好，会照料人，也听得见周围的节奏",
    sync: ["睡前用一句话记下今天最清楚的情绪", "把吃饭和睡觉的时间固定下来", "先承认自己的感受，再开口回应"],
    strengthen: [
      "在家里留一个让你安心的小角落",
      "少熬一次夜，也少替别人透支一次心情",
      "需要什么就明白说出来，不让人猜",
    ],
  },
  mercury: {
    label: "水星",
    frequency: "信使·流动型",
    trait: "善观察，会说话，爱学习，能把零散的消息连成线，情况一变就跟着调整",
    sync: ["把一件担心的事拆成事实、感受和猜测", "读或写十分钟，手机先放远一点", "重要的消息发出前，再核对一遍"],
    strengthen: ["一段时间只看一个信息来源", "用三句话讲清一个复杂的问题", "下结论之前，先多问一句"],
  },
  venus: {
    label: "金星",
    frequency: "和声·滋养型",
    trait: "懂得相处，爱美，也招人喜欢；知道什么值得珍惜，温和而有分寸",
    sync: [
      "整理一件常穿的衣服，或一处天天用的角落",
      "答应之前分一分：是喜欢，还是想讨好",
      "谢谢一个人，并说清谢的是哪件事",
    ],
    strengthen: [
      "放下一件为了讨人喜欢才接的累人事",
      "好好照顾身体，也照顾自己的品味",
      "喜欢什么、到哪里为止，两样都说出来",
    ],
  },
  mars: {
    label: "火星",
    frequency: "火种·行动型",
    trait: "有胆量，断得干脆，守得住界线，也敢竞争，想好了就动手",
    sync: ["先做今天最需要勇气的那件小事", "快走一段路，或把肩背慢慢拉开", "生气时先停一停，再说清你的界线"],
    strengthen: [
      "把打算缩成今天就能做的一步",
      "少争一场没有结果的输赢，急着拍板的事放到明天",
      "把力气用来保护，不用来证明",
    ],
  },
  jupiter: {
    label: "木星",
    frequency: "扩展·信念型",
    trait: "望得远，愿意学也愿意给，总在成长，能把眼前的事放进更大的意义里",
    sync: ["每天记下一份得到的支持", "给正在学的东西画一张路线图", "想分享时，先看看自己还有多少余力"],
    strengthen: ["给大目标立一块路标，一个月内走得到", "给乐观的估计找两条证据", "请教一位可靠的人，然后照着试一次"],
  },
  saturn: {
    label: "土星",
    frequency: "钟摆·秩序型",
    trait: "有条理，耐得住，分得清本分与界限，靠长年累月攒下扎实的东西",
    sync: [
      "每天守住一个两分钟的小习惯",
      "理一理哪些是你的责任，哪些只是在替别人背着",
      "为要紧的事留一段不被打断的时间",
    ],
    strengthen: ["先完成最小的那个版本", "列一张清单，做完一项划掉一项", "拒绝时话说短，意思说明白"],
  },
  uranus: {
    label: "天王星",
    frequency: "闪电·革新型",
    trait: "独立，敢破旧例，常能一眼看出换个排法就通的地方",
    sync: ["记下突然冒出的点子，再想想怎么验证", "挑一个旧习惯，换种做法试一天", "独处一阵，再去听一句真实的反馈"],
    strengthen: ["一次只改动一个关键的地方", "试新东西之前，先定好安全的底线", "把不服气变成一处拿得出手的改进"],
  },
  neptune: {
    label: "海王星",
    frequency: "雾海·想象型",
    trait: "想象丰富，容易共情，亲近梦与艺术，心软时会忘了边界",
    sync: ["听一段音乐，随手画几笔，或静静呼吸一会儿", "把梦写下来，但不当作预言", "想帮忙时，先看看自己撑不撑得住"],
    strengthen: [
      "把灵感做成一件看得见的小作品",
      "避开让人发飘的刺激，比如深夜没完没了地刷屏",
      "做大决定前，再核实一个事实",
    ],
  },
  pluto: {
    label: "冥王星",
    frequency: "深井·转化型",
    trait: "看得见深处的动机，能结束旧的循环，把散开的力气收拢到一处",
    sync: ["写下你最想绕开的那个问题", "清掉一项早已不管用的安排", "用稳定的界线，代替对人的掌控"],
    strengthen: ["大的改变，从退得回来的小步开始", "停下一种总在消耗你的相处方式", "向靠得住的人求助，不独自硬扛"],
  },
};
