/*
 * Describes the ten spheres as fixed data: their names in three scripts, the heavenly sphere they
 * belong to, and the words and exercise shown with them. Each entry also says where its percentage
 * comes from. Seven spheres point to one planet through planetKey; the first, second and tenth
 * have null there and list several factors in proxy instead. Code that scores a sphere therefore
 * has to test planetKey for null before using it as a key.
 */
import type { PlanetKey } from "../../src/contract/chart.ts";

/**
 * Two fields work as a pair: in the entries below, proxy is present exactly where planetKey is
 * null. The type does not enforce this, so a new entry must keep to it by hand.
 */
export interface SephirahEntry {
  /**
   * Runs from 1 to 10 in array order, so the entry with number n stands at index n - 1.
   */
  readonly number: number;
  /**
   * The name in lower case, as in keter for Keter; it suits lookups because it needs no Hebrew or
   * accented letters.
   */
  readonly id: string;
  /**
   * The Hebrew word in Latin letters, not its English meaning.
   */
  readonly name: string;
  /**
   * A translation of the meaning, not of the sound: 王冠 is the crown.
   */
  readonly chinese: string;
  /**
   * Written without vowel points and stored in reading order; the display has to lay it out from
   * right to left.
   */
  readonly hebrew: string;
  /**
   * The planet's sign where planetKey is set, such as ♄ for Saturn; the other three spheres have
   * signs of their own.
   */
  readonly symbol: string;
  /**
   * The planet's Chinese name where planetKey is set, otherwise a wider region such as the zodiac
   * and fixed stars.
   */
  readonly sphere: string;
  /** The planet whose score gives the percentage; null where several are weighed together. */
  readonly planetKey: PlanetKey | null;
  /** What is mainly weighed where no single planet stands for the sphere. */
  readonly proxy?: readonly string[];
  /**
   * Given in Latin letters only; unlike the divine name, it has no Hebrew counterpart here.
   */
  readonly archangel: string;
  /**
   * Same words as divineHebrew, so change both together. YHVH is left as four consonants without
   * vowels.
   */
  readonly divineName: string;
  /**
   * The Hebrew spelling of divineName, again without vowel points.
   */
  readonly divineHebrew: string;
  /**
   * A list of themes joined by Chinese commas, without a closing full stop.
   */
  readonly intention: string;
  /**
   * Complete sentences with their own final punctuation, ready to stand as a paragraph.
   */
  readonly meditation: string;
}

/** The ten spheres of the tree of life, from the crown down. */
export const SEPHIROTH: readonly SephirahEntry[] = [
  {
    number: 1,
    id: "keter",
    name: "Keter",
    chinese: "王冠",
    hebrew: "כתר",
    symbol: "○",
    sphere: "第一动天",
    planetKey: null,
    proxy: ["sun", "saturn"],
    archangel: "Metatron",
    divineName: "Ehyeh",
    divineHebrew: "אהיה",
    intention: "统一、神圣意志、回到最核心的方向",
    meditation:
      "坐稳，让呼吸慢下来，想象头顶上方有一团安静的白光。不追逐任何画面，只一次次回到同一个问题：我真正愿意追随的最高原则是什么？",
  },
  {
    number: 2,
    id: "chokmah",
    name: "Chokmah",
    chinese: "智慧",
    hebrew: "חכמה",
    symbol: "✶",
    sphere: "黄道与恒星天",
    planetKey: null,
    proxy: ["jupiter", "sun"],
    archangel: "Raziel",
    divineName: "Yah",
    divineHebrew: "יה",
    intention: "智慧、创造冲动、让生命力找到出口",
    meditation: "挑一个刚冒头的想法，先不管行不行得通，连着写十分钟。写完只留下一个具体的、接着就能做的下一步。",
  },
  {
    number: 3,
    id: "binah",
    name: "Binah",
    chinese: "理解",
    hebrew: "בינה",
    symbol: "♄",
    sphere: "土星",
    planetKey: "saturn",
    archangel: "Tzaphkiel",
    divineName: "YHVH Elohim",
    divineHebrew: "יהוה אלהים",
    intention: "理解、边界、责任、把经验凝成结构",
    meditation: "写下一条要守住的界线，和一份愿意担起的责任。再想象一只深色的容器，把纷乱的事一件件收进去，各归其位。",
  },
  {
    number: 4,
    id: "chesed",
    name: "Chesed",
    chinese: "慈悲",
    hebrew: "חסד",
    symbol: "♃",
    sphere: "木星",
    planetKey: "jupiter",
    archangel: "Tzadkiel",
    divineName: "El",
    divineHebrew: "אל",
    intention: "仁慈、扩展、信任、建立可持续的秩序",
    meditation:
      "回想此刻已经在身边的支持：一个人、一间屋子、一门手艺。然后选一种不会掏空自己的给法，在分寸之内大方一次。",
  },
  {
    number: 5,
    id: "geburah",
    name: "Geburah",
    chinese: "力量",
    hebrew: "גבורה",
    symbol: "♂",
    sphere: "火星",
    planetKey: "mars",
    archangel: "Khamael",
    divineName: "Elohim Gibor",
    divineHebrew: "אלהים גבור",
    intention: "勇气、裁断、纪律、切断不再服务于目标之物",
    meditation: "说出一件该停下或该拒绝的事，再用一句不伤人的话把界线讲明白。力气留给决定，不拿来发泄。",
  },
  {
    number: 6,
    id: "tiphareth",
    name: "Tiphareth",
    chinese: "美",
    hebrew: "תפארת",
    symbol: "☉",
    sphere: "太阳",
    planetKey: "sun",
    archangel: "Raphael",
    divineName: "YHVH Eloah ve-Daath",
    divineHebrew: "יהוה אלוה ודעת",
    intention: "平衡、整合、真诚、自我与更高目标相协调",
    meditation:
      "想象胸口有一轮温热的金色太阳，借着它的光，依次看看自己的愿望、该尽的本分和身边的人。找那条三者都不必牺牲的中间路。",
  },
  {
    number: 7,
    id: "netzach",
    name: "Netzach",
    chinese: "胜利",
    hebrew: "נצח",
    symbol: "♀",
    sphere: "金星",
    planetKey: "venus",
    archangel: "Haniel",
    divineName: "YHVH Tzabaoth",
    divineHebrew: "יהוה צבאות",
    intention: "情感、欲望、吸引、美感、持久投入",
    meditation: "问问自己：如果没有人会夸奖，我还喜欢它吗？用一首歌、一种颜色或一段林间小路把感觉找回来，再做选择。",
  },
  {
    number: 8,
    id: "hod",
    name: "Hod",
    chinese: "荣耀",
    hebrew: "הוד",
    symbol: "☿",
    sphere: "水星",
    planetKey: "mercury",
    archangel: "Zevaved",
    divineName: "Elohim Tzabaoth",
    divineHebrew: "אלהים צבאות",
    intention: "语言、分析、分类、让复杂经验可以被理解",
    meditation: "把眼下的麻烦分成四栏：事实、感受、猜测、下一步。只照着核实得了的事实去做，其余的先留在纸上。",
  },
  {
    number: 9,
    id: "yesod",
    name: "Yesod",
    chinese: "基础",
    hebrew: "יסוד",
    symbol: "☾",
    sphere: "月亮",
    planetKey: "moon",
    archangel: "Gabriel",
    divineName: "Shaddai El Chai",
    divineHebrew: "שדי אל חי",
    intention: "想象、梦、潜意识、情绪记忆与内在安全",
    meditation: "睡前记下今天最强的一种情绪，和还记得的一小段梦。呼吸放稳，看着它们就好，不解释，也不预测。",
  },
  {
    number: 10,
    id: "malkuth",
    name: "Malkuth",
    chinese: "王国",
    hebrew: "מלכות",
    symbol: "⊕",
    sphere: "四元素与大地",
    planetKey: null,
    proxy: ["ascendant", "fortune"],
    archangel: "Sandalphon",
    divineName: "Adonai Melekh",
    divineHebrew: "אדני מלך",
    intention: "身体、物质生活、执行、让理念在现实中成形",
    meditation: "把注意力放到脚底，感觉呼吸落下去。收拾一小块地方，再完成一件十五分钟之内做得完的实事。",
  },
];
