import type { SiteContent } from "../../src/contract/shell.ts";
import { USAGE_STATEMENT } from "../disclaimer/statement.ts";
import { MODULES } from "./modules.ts";

/** What the shell shows in place of its structural texts. */
export const SITE_CONTENT: SiteContent = {
  disclaimer: USAGE_STATEMENT,
  books: [
    { no: "01", title: "神秘学入门 · 金径", desc: "四个阶段的阅读课程 · 附阶段考核与结业证书 · 本站编写" },
    { no: "02", title: "当神秘学来敲门", desc: "写给初学者的入门读本 · 收于本站图书馆" },
    { no: "03", title: "西方神秘学指津", desc: "梳理西方神秘学的概念、人物与源流 · 收于本站图书馆" },
    { no: "04", title: "金枝", desc: "巫术、禁忌与季节仪式的比较 · 题材出自弗雷泽的同名著作" },
    { no: "05", title: "塔罗图钥", desc: "78 张牌的图像与象征 / 中英对照 · 题材出自韦特的同名著作" },
    { no: "06", title: "其实你已经很塔罗了", desc: "从日常情境认识塔罗 · 仅列书目 / 本站没有收录全文" },
    {
      no: "07",
      title: "Gateways Through Light and Shadow",
      desc: "39 卷实践记录 / 狮门模型 · 收于魔法图书馆",
    },
    { no: "08", title: "Imperial Arts · Goetia", desc: "Goetia 实验记录与文献 · 收于魔法图书馆" },
  ],
  volumes: [
    {
      id: "kesh",
      roman: "Ⅰ",
      name: "档案与星盘",
      desc: "出生坐标与星图读数、守护天使名字、守护共振画像、七大天使契合。",
      slots: [
        { title: "出生坐标与星图读数", desc: "由出生的日期、时刻与地点算出行星、上升点和各宫的位置。" },
        { title: "守护天使名字与玫瑰十字", desc: "从星盘的五个点取出希伯来字母，拼成名字并画出它的轨迹。" },
        { title: "守护共振画像", desc: "列出与守护之名呼应的行星特质，并说明每个分数的依据。" },
        { title: "七大天使契合", desc: "比较你的星盘与七位大天使所对应行星的亲近程度。" },
      ],
    },
    {
      id: "animus",
      roman: "Ⅱ",
      name: "每日与周期",
      desc: "今日讯息、状态与颜色节奏、人生周期、地点变化、城市排序与解读。",
      slots: [
        { title: "今日讯息", desc: "每天一句短话，当天打开几次都不会变。" },
        { title: "今日状态与颜色节奏", desc: "按当天天象给出状态描述、一种颜色和适合的行动快慢。" },
        { title: "周期与地点", desc: "查看小限、法达与回归盘，以及换一个地方后星盘的变化。" },
        { title: "前五城市与地点解读", desc: "按你选的主题给城市排序，并写明每座城市靠前的原因。" },
      ],
    },
    {
      id: "cognitio",
      roman: "Ⅲ",
      name: "星图与解读",
      desc: "今日天象仪表盘、个人触发、天使讯息、双人星盘、神秘学家测试。",
      slots: [
        { title: "今日神秘学仪表盘", desc: "汇集月相、月宿、行星时与接下来的精确相位。" },
        { title: "个人触发与天使讯息", desc: "看当天行星与你的本命盘在哪里相遇，再抽一条讯息。" },
        { title: "双人星盘适配", desc: "对照两份档案的相位，分别列出顺畅与需要磨合的地方。" },
        { title: "神秘学家趣味测试", desc: "回答三十道题，看看自己的思路更像历史上的哪一位。" },
      ],
    },
    {
      id: "cura",
      roman: "Ⅳ",
      name: "灵性探究",
      desc: "已保存档案、学习天赋测试、生命之树、护符诗篇、天使日历与幻方。",
      slots: [
        { title: "已保存档案", desc: "在本机保存的几个人之间切换，星盘会随之重新计算。" },
        { title: "神秘学学习天赋辅助测试", desc: "在本机读取一张手掌照片，按民俗说法描述你的学习偏好。" },
        { title: "生命之树源质共振", desc: "把星盘中的行星对应到十个源质，显示各自的比重。" },
        { title: "护符诗篇 / 天使日历 / 幻方", desc: "查找个人诗篇，翻看七日循环，也可以用行星幻方描画名字。" },
      ],
    },
    {
      id: "metrum",
      roman: "Ⅴ",
      name: "仪式与实践",
      desc: "仪式存放、诗篇 150 篇、72 天使与时辰天使、权杖、魔法日记。",
      slots: [
        { title: "仪式存放", desc: "按准备、过程与结束三段阅读仪式文献。" },
        { title: "诗篇 150 篇全集", desc: "逐篇阅读中文、拉丁文与希伯来文，也可按传统用途查找。" },
        { title: "72 天使 / 时辰天使 / 权杖", desc: "查看当值的天使与行星时，并了解各件仪式器具。" },
        { title: "魔法日记 / 实践日志", desc: "写下观察、解释与结果，到约定的日期再回来看。" },
      ],
    },
    {
      id: "archivum",
      roman: "Ⅵ",
      name: "占卜",
      desc: "按主题阅读星盘、手动抽取马赛塔罗、学习 78 张牌、起传统地占盾盘。",
      slots: [
        { title: "星盘占卜", desc: "选一个主题，从本命盘与未来四十五天的天象中读出线索。" },
        { title: "马赛塔罗 · 手动抽牌", desc: "亲手从洗好的牌中抽取，牌面与位置一起解读。" },
        { title: "塔罗学习室", desc: "逐张认识 78 张牌的图像、正位与逆位。" },
        { title: "传统地占盾盘", desc: "由四个母图推演出整面盾盘，再按所问的事解读。" },
      ],
    },
    {
      id: "mythos",
      roman: "Ⅶ",
      name: "图书馆与百科",
      desc: "魔法图书馆、天使恶魔与圣徒百科、诗篇与神名检索、塔罗与占卜资料。",
      slots: [
        { title: "魔法图书馆", desc: "在书架上打开全文读本与文献档案，书签和笔记留在本机。" },
        { title: "天使恶魔与圣徒百科", desc: "三部资料分开检索，条目配有中文译文与插图。" },
        { title: "诗篇与神名检索", desc: "按词语、经文位置或含义查找 150 篇诗篇与 36 条神名。" },
        { title: "塔罗与占卜资料", desc: "查阅牌义、地占图形与各种牌阵的说明。" },
      ],
    },
  ],
  practices: [
    {
      icon: "i-quill",
      title: "魔法日记",
      desc: "写下观察、解释与结果，保存在本机的对象数据库里。",
      tag: "JOURNAL",
    },
    { icon: "i-book", title: "诗篇检索", desc: "150 篇诗篇，可以按功能分类查找。", tag: "PSALMS" },
    { icon: "i-diamond", title: "塔罗学习", desc: "认识 78 张牌与几种固定牌阵。", tag: "TAROT" },
  ],
  practiceCategories: [
    { key: "astrology", label: "占星观察" },
    { key: "ritual", label: "仪式" },
    { key: "dream", label: "梦" },
    { key: "tarot", label: "塔罗" },
    { key: "research", label: "研究笔记" },
  ],
  modules: MODULES,
};
