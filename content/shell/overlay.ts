/*
 * Supplies the fixed wording that replaces placeholders in the shell's structure, section by
 * section: home, reading, records, legal and profile. The types are cut out of ShellData, so a key
 * renamed in the contract fails to compile here instead of leaving a placeholder on screen.
 */
import type { ShellData } from "../../src/contract/shell.ts";

/** The fixed part of what boot writes over the shell's structure; the day and the profile add the rest. */
export const HOME_OVERLAY: Pick<ShellData["home"], "kicker" | "sub" | "indicators" | "chartTitle" | "chartDesc"> = {
  kicker: "DAILY OBSERVATION",
  sub: "每天一句讯息，连同当日的状态、颜色、行动节奏与随身建议。",
  indicators: [
    { name: "今日状态", val: "—", v: 0.34 },
    { name: "颜色与行动节奏", val: "—", v: 0.34 },
    { name: "随身建议", val: "—", v: 0.34 },
    { name: "今日月宿", val: "—", v: 0.34 },
  ],
  chartTitle: "七日天使能量循环",
  chartDesc: "七日天使能量日历列出每天当值的天使与行星。",
};

/**
 * Counterpart of the meta line under the structure's quote; no quote text is fixed beside it.
 */
export const QUOTE_META = "ANGELUS LOQUITUR · 每日天使传讯 · 原站讯息库";

/**
 * The stats are plain strings, not counted from the slots, so adding a book means updating them by
 * hand, along with the running numbers in no. Each slot here also has a book key, which the
 * structure's placeholder slots lack.
 */
export const READING_OVERLAY: Pick<ShellData["reading"], "heroTitle" | "heroDesc" | "stats" | "slots"> = {
  heroTitle: "魔法图书馆",
  heroDesc: "这里有入门课程、全文读本、塔罗资料、三部百科与两座文献档案。",
  stats: [
    { v: "4", k: "可读全文" },
    { v: "3", k: "3D 书模" },
    { v: "2", k: "馆藏资料" },
  ],
  slots: [
    { no: "01", title: "神秘学入门", book: "journey", desc: "金径四卷 · 阅读 / 阶段考核 / 结业证书" },
    { no: "02", title: "西方神秘学指津", book: "western", desc: "本站编写 · 全文 80 节 · 指津金仪封面" },
    { no: "03", title: "塔罗图钥", book: "tarot", desc: "中英对照与图像资料 · 金世界封面" },
    { no: "04", title: "金枝", book: "bough", desc: "本站编写 · 全文 164 节 · 金仪封面" },
    { no: "05", title: "DK 魔法百科", book: "dk", desc: "全文 271 节 · 金仪封面" },
    { no: "06", title: "当神秘学来敲门", book: "door", desc: "全文 99 节 · 金仪封面" },
    { no: "07", title: "天使恶魔与圣徒百科", book: "spirit", desc: "三界模型 · 天使 / 圣徒 / 恶魔 · 3D 书模" },
    {
      no: "08",
      title: "Gateways Through Light and Shadow",
      book: "gateways",
      desc: "原站魔法图书馆 · 狮门模型与 39 卷实践记录",
    },
    {
      no: "09",
      title: "Imperial Arts · Goetia",
      book: "imperial",
      desc: "原站魔法图书馆 · Goetia 实验记录与文献",
    },
  ],
};

/**
 * The database name in emptyDesc is only display text and doesn't follow a rename of the store.
 */
export const RECORDS_OVERLAY: Pick<ShellData["records"], "periods" | "emptyTitle" | "emptyDesc"> & {
  /**
   * Pick reaches only the top level, so the rows nested under method get a field of their own; the
   * method's title isn't among the overlaid values.
   */
  methodRows: ShellData["records"]["method"]["rows"];
} = {
  periods: [
    { key: "all", label: "全部" },
    { key: "log", label: "实践日志" },
    { key: "profile", label: "已保存档案" },
  ],
  methodRows: [
    { no: "01", t: "观察", d: "写下发生了什么，先不急着说明。" },
    { no: "02", t: "解释", d: "写下你怎样理解它，也留一句别的可能。" },
    { no: "03", t: "结果", d: "过些时候，补上后来真正发生的事。" },
    { no: "04", t: "复盘日期", d: "给自己定一个回来看的日子。" },
  ],
  emptyTitle: "尚无实践日志",
  emptyDesc: "实践日志存于本机对象数据库 vesperlantium-practice-v1，外壳直接读取同一份数据，不复制，也不上传。",
};

export const LEGAL_UPDATED = "原站 index.html · 免责声明原文";
/**
 * Ends with a separator and a space, so that more text can follow directly.
 */
export const LEGAL_HEADING = "使用声明 · ";

/**
 * Typed as the whole identity, so no field may be left out; since holds a note on storage here,
 * not a date.
 */
export const PROFILE_IDENTITY: ShellData["profile"]["identity"] = {
  name: "本机档案",
  id: "VESPERLANTIUM · 原站存储",
  since: "数据仅存本机",
};
