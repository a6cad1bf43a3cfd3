import type { ShellData } from "../../src/contract/shell.ts";
import { LEGAL } from "./legal.ts";
import { VOLUMES } from "./volumes.ts";

/** The shell before its content is laid over it at boot. */
export const STRUCTURE: ShellData = {
  version: "3.0.0",
  legal: LEGAL,
  volumes: VOLUMES,
  home: {
    periods: [
      { key: "day", label: "今日" },
      { key: "week", label: "本周" },
      { key: "month", label: "本月" },
    ],
    kicker: "DAILY OBSERVATION",
    title: "今日心象",
    sub: "可以在今日、本周与本月之间切换，看不同长短的一段时间。",
    gauge: { caption: "MOOD INDEX · 心境指数占位", note: "数值占位 · 不具预测效力" },
    indicators: [
      { name: "情绪张力", val: "--", v: 0.2 },
      { name: "专注度", val: "--", v: 0.2 },
      { name: "社交能量", val: "--", v: 0.2 },
      { name: "睡眠倾向", val: "--", v: 0.2 },
    ],
    quote: { text: "内在安宁，以诚实面对自己，答案便不再遥远。", meta: "示例文案 · 接入后每日更新" },
    practices: [
      { icon: "i-wind", title: "呼吸引导", desc: "占位：放三分钟的呼吸节拍。", tag: "3 MIN" },
      { icon: "i-feather", title: "情绪书写", desc: "占位：放一个问题和一张空白页。", tag: "5 MIN" },
      { icon: "i-pulse", title: "身体扫描", desc: "占位：放从头到脚的放松引导。", tag: "8 MIN" },
    ],
    chartTitle: "七日节律",
    chartDesc: "占位：放最近七天的心境曲线。",
  },
  reading: {
    periods: [
      { key: "shelf", label: "书架" },
      { key: "reading", label: "在读" },
      { key: "done", label: "已读" },
      { key: "clips", label: "摘录" },
    ],
    heroTitle: "继续阅读位",
    heroDesc: "占位：放最近在读的书与上次停下的位置。",
    slots: [
      { no: "01", title: "书目占位 01", desc: "封面 / 3D 书模位 · 书名与作者待填" },
      { no: "02", title: "书目占位 02", desc: "封面 / 3D 书模位 · 书名与作者待填" },
      { no: "03", title: "书目占位 03", desc: "封面 / 3D 书模位 · 书名与作者待填" },
      { no: "04", title: "书目占位 04", desc: "封面 / 3D 书模位 · 书名与作者待填" },
      { no: "05", title: "书目占位 05", desc: "封面 / 3D 书模位 · 书名与作者待填" },
      { no: "06", title: "书目占位 06", desc: "封面 / 3D 书模位 · 书名与作者待填" },
    ],
    reader: {
      title: "阅读器占位",
      tocTitle: "目录占位",
      placeholder: "这里将放书的正文，可由 TXT、EPUB 或本机文件接入；下面几段只用来检查排版。",
      paras: [
        "一行放下三十来个字，眼睛就不必来回奔走。行与行之间留够空白，读到末尾时，也容易找到下一行的开头。这一段用来检查行宽与行距是否舒服。",
        "夜里读书，纸色宜暖，字色宜淡，对比却不能太低。屏幕比灯光亮得多时，眼睛很快会累。这一段用来检查背景与文字的颜色，在暗处是否仍然清楚。",
        "标点应当安静地待在字的旁边，不抢行首，也不挤在一起。数字如 1920、字母如 Lux 夹在中文里时，前后要透一点气。这一段用来检查混排。",
      ],
    },
    stats: [
      { v: "--", k: "本周阅读" },
      { v: "--", k: "正在读" },
      { v: "--", k: "已读" },
    ],
  },
  records: {
    periods: [
      { key: "all", label: "全部" },
      { key: "lesson", label: "错题" },
      { key: "log", label: "日志" },
    ],
    method: {
      title: "复盘四步",
      rows: [
        { no: "01", t: "事件", d: "只写看得见、听得到的经过。" },
        { no: "02", t: "想法", d: "记下当时脑中闪过的那句话。" },
        { no: "03", t: "情绪", d: "给感受一个名字，再标出轻重。" },
        { no: "04", t: "替代想法", d: "写一句同样说得通、却更宽的话。" },
      ],
    },
    stats: { mastery: 0, pending: 0, week: 0 },
    emptyTitle: "还没有记录",
    emptyDesc: "第一条可以很短，一句话就够。",
    lessonSlots: [
      { no: "01", title: "错题占位 01", desc: "占位：放一次判断失误与当时的理由。" },
      { no: "02", title: "错题占位 02", desc: "占位：放反复出现的同一种反应。" },
      { no: "03", title: "错题占位 03", desc: "占位：放已经想通、值得留着的一课。" },
    ],
  },
  profile: {
    periods: [
      { key: "overview", label: "概览" },
      { key: "files", label: "档案" },
      { key: "vault", label: "保险箱" },
      { key: "settings", label: "设置" },
    ],
    identity: { name: "名称占位", id: "ID 占位", since: "加入时间占位" },
    files: [
      { k: "常用名称", v: "占位" },
      { k: "出生日期", v: "占位" },
      { k: "常用地点", v: "占位" },
    ],
    vault: { status: "未备份", password: "未设置", last: "--" },
  },
  directory: [
    {
      head: "主导航",
      items: [
        ["home", "首页 · 今日心象"],
        ["reading", "阅读 · 书架"],
        ["records", "记录 · 错题与日志"],
        ["hub", "功能 · 七卷"],
        ["profile", "我的 · 档案与设置"],
      ],
    },
    { head: "功能分卷", items: VOLUMES.map(({ id, roman, name }) => [`hub:${id}`, `${roman} · ${name}`]) },
    {
      head: "文档",
      items: [
        ["legal", "使用声明"],
        ["about", "关于与版本"],
      ],
    },
  ],
};
