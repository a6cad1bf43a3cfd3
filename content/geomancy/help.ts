/**
 * Questions on which somebody's life may hang. They get telephone numbers and first steps, never a chart.
 * The numbers are those of mainland China.
 */
import { DOMAIN_ACTIONS } from "./advice.ts";

const ABROAD = "不在中国大陆，请拨当地的报警或急救电话。";

export const MISSING = `这件事不看盘，先找人。${DOMAIN_ACTIONS.safety}留一个人在家里或走散的地方等，手机别占线。${ABROAD}`;

export interface Danger {
  /** Patterns, each with the everyday words it must not be taken for. */
  readonly signs: readonly string[];
  readonly help: string;
}

/** The first danger that a question speaks of decides. */
export const DANGERS: readonly Danger[] = [
  {
    signs: [
      "自杀|自尽|寻死|自残|遗书|割腕|一死了之|死了算了|活够了|活不下去",
      "(?<!年)轻生",
      "自伤(?![心感神害])",
      "跳楼(?![价甩])",
      "不想活(?![动跃泼成])",
      "活着(?:没|还有什么|有什么)",
      "想死(?![你您他她它我咱])",
      "(?:结束|了结|放弃)(?:我|他|她|自己|的)*(?:生命|性命|这条命)",
      "(?:结束|了结)(?:我|他|她)?自己(?!的)",
      "(?:伤害|弄死|杀死|杀了)(?:我)?自己",
    ],
    help: `这句话不交给盘来回答，先找一个人说话。有了伤害自己或结束生命的念头，现在就打 12356，这是全国统一的心理援助热线。已经受伤，或者快要忍不住了，打 120 或 110。打电话的时候去有人的地方，把可能伤到自己的东西交给别人，再告诉一个信得过的人：“我现在很不好，来陪陪我。”要是你在担心别人，别让他独自待着，直接问他是不是想到了死，陪他一起打这个电话。${ABROAD}`,
  },
  {
    signs: [
      "家暴|殴打|毒打|挨打|虐待|性侵|强奸|强暴|猥亵|绑架|拐卖|囚禁|尾随|同归于尽",
      "(?<!非)暴力",
      "打我(?!的|电话|手机|微信)",
      "动手打(?![扫包理])",
      "被[^，。！？]{0,4}(?:跟踪|打(?:[伤骂怕]|[了过](?!电话|招呼|折|分)))",
      "被杀|(?<![本人])(?:杀|砍|捅|掐)[了死伤掉]*(?:人|我|他|她)",
    ],
    help: `先别管盘，人安全了再说。危险就在眼前，马上离开，去邻居家、店里或别的有人的地方，打 110；有人受伤，打 120。安全以后告诉一个信得过的人，伤处拍下照片，去医院看过，病历留好。要是你怕自己会动手，先走出那个房间，打 12356，跟接电话的人说清楚你现在在想什么。${ABROAD}`,
  },
];
