/**
 * What the report says, section by section. `{first}` and `{second}` name the two leading talents, `{firstTrial}` and
 * `{secondTrial}` something to try; `{photo}`, `{features}` and `{caution}` are the sentences below.
 */
export const REPORT_SECTIONS: readonly (readonly [heading: string, text: string])[] = [
  [
    "先给你结论",
    "这次排在前面的是“{first}”，其次是“{second}”，可以先从它们读起。顺序由预设的起点和你确认的纹理算出，加分大致参照传统说法；它没有测出任何能力，你也不必照着走。",
  ],
  [
    "照片到底提供了什么",
    "{photo}程序筛选了明暗、局部对比和边缘纹理，再由你核对。{features}{caution}左手看先天、右手看后天的说法，没有可以验证的标准；选哪只手，只决定程序看照片的哪几处。",
  ],
  [
    "为什么更偏向这些方向",
    "分数高的排在前面，合不合适要试过才知道。先试“{first}”：{firstTrial}。再试“{second}”：{secondTrial}。同一处纹理，不同作者的解释常常对不上，所以这里不判断运气、寿命、疾病和灾祸。",
  ],
  [
    "怎么试才不容易自我欺骗",
    "两个方向各留三个晚上，每次二十分钟。当晚写两句：哪里更清楚了，哪里对不上。对不上的也留着，别删。六个晚上过后，继续更让你清楚的那一个。",
  ],
  [
    "日常里可能出现的优势和坑",
    "留意细节的人，读书时记得住出处，聊天时听得出语气；麻烦在于巧合看上去很像答案。感情、钱、健康、法律和工作上的决定，先核对能查证的事实。如果练习让你长时间睡不好、害怕或疑心别人，就停下来，找信任的人或专业人士谈谈。",
  ],
  [
    "给你的具体建议",
    "睡前写一行字，记今天注意到的一件小事，比如窗外的声音。漏几天没关系，接着写。一个月后挑个白天从头读一遍，看看自己常留意什么。你值得被好好对待，这用不着手掌照片来证明。",
  ],
];

/** How well the photo could be read; the first entry whose quality is reached speaks. */
export const PHOTO_QUALITY: readonly { readonly from: number; readonly photo: string; readonly caution: string }[] = [
  {
    from: 68,
    photo: "这张照片的光线和纹理都读得清楚。",
    caution: "照片再清楚，看掌相也不会因此变成测量。",
  },
  {
    from: 45,
    photo: "这张照片刚好够做辅助观察。",
    caution: "照片再清楚，看掌相也不会因此变成测量。",
  },
  {
    from: 0,
    photo: "这张照片的可读度偏低。",
    caution: "每个方向的可信度都请看低一些，换一张照片再比一次。",
  },
];

export const CONFIRMED = { some: "你确认的特征有：{list}。", none: "你没有确认哪一种特别的纹理组合。" } as const;

export const PALM_NOTES = {
  历史参考:
    "1894 年出版的 Cheiro's Language of the Hand，作者以 Cheiro 为笔名，书已进入公有领域。掌心的十字、直觉线、月丘与想象力，这几个大的象征方向可以在书里读到；加多少分由本站自己定。书中关于疾病、寿命和灾祸的断言无法核实，没有采用。",
  图像方法:
    "照片先转成灰度，再比较各处的局部对比和边缘密度，由此预选几项，最后由你核对。程序认不出掌纹的名称，报告只是带娱乐性质的学习建议。",
  隐私: "照片只在这一页的内存里处理：不上传，不写入本地存储，也不保存到任何服务器。",
} as const;
