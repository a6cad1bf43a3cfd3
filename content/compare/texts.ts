/** What a comparison says. `{list}` names pairs of points, `{strongest}` and `{weakest}` a category each. */

export const HARMONY = {
  some: "最顺的地方在这里：{list}。这些部分通常比较容易互相理解，也适合拿来当关系里的“共同底盘”。",
  none: "盘面没有特别抢眼的和谐主相位，默契更需要靠相处、兑现承诺和一次次把话说清楚来建立。",
} as const;

export const GROWTH = {
  some: "容易卡住的地方是：{list}。这不是坏结论，只是提醒你们别在情绪上来时替对方作解释。",
  none: "没有看到很突出的紧张主相位，不过“很像”也可能让人默认对方应该懂自己，重要的事还是要直接说。",
} as const;

/** The first entry whose percentage is reached speaks. */
export const PLAIN_TALK: readonly { readonly from: number; readonly text: string }[] = [
  {
    from: 80,
    text: "你们属于比较容易接住对方的组合。尤其是{strongest}，很多时候不用绕太多弯就能跟上彼此。分数高不代表永远不吵，而是吵完以后通常更容易找到共同语言。",
  },
  {
    from: 65,
    text: "你们有真切的默契，也有几处节奏不同。{strongest}是很好的连接点；遇到卡住时，先回到这一点，会比争谁更有道理有效。",
  },
  {
    from: 50,
    text: "你们不是“一拍即合型”，更像需要相处后才慢慢懂对方。别急着把差异解释成不在乎，很多问题只是表达方式和反应速度不同。",
  },
  {
    from: 0,
    text: "你们的默认节奏差异较大，相处不能只靠感觉。把话说具体、把承诺做小一点，反而更容易建立可靠的关系。",
  },
];

export const PRACTICAL =
  "{weakest}是目前最需要照顾的部分。像好朋友一样给你们一个简单建议：发生分歧时，先各自说“我现在需要什么”，再讨论解决办法；不要一边猜、一边替对方下结论。";

/** How two guardian names stand to each other. */
export const GUARDIAN_RELATIONS = {
  同频守望型:
    "你们的守护字母有较多重合，像是很容易认出对方在意什么。舒服的地方会很自然，但也别因为“你懂我”就省略沟通。",
  互补协作型: "你们的守护字母不太一样，但盘面能互相接力。一个人不擅长的地方，另一个人往往能换一种方式补上。",
  磨合成长型: "你们的守护字母和盘面节奏差得比较明显。这不等于不合，只是更需要把边界、期待和各自的节奏说清楚。",
} as const;

export type GuardianRelation = keyof typeof GUARDIAN_RELATIONS;
