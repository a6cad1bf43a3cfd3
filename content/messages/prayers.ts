import type { Prayer } from "../../src/contract/shell.ts";

/** Read in this order before an angel message. The first three stand in their traditional Chinese wording. */
export const PRAYERS: readonly Prayer[] = [
  {
    title: "天主经",
    text: "在天我等父者，我等愿尔名见圣，尔国临格，尔旨承行于地，如于天焉。我等望尔，今日与我，我日用粮，尔免我债，如我亦免负我债者，又不我许陷于诱惑，乃救我于凶恶。亚孟。",
  },
  {
    title: "圣母经",
    text: "万福玛利亚，满被圣宠者，主与尔偕焉，女中尔为赞美，尔胎子耶稣，并为赞美。天主圣母玛利亚，为我等罪人，今祈天主，及我等死候。亚孟。",
  },
  {
    title: "圣三光荣颂",
    text: "天主圣父，及圣子，及圣神，吾愿其获光荣，厥初如何，今兹亦然，以迨永远及世之世。亚孟。",
  },
  {
    title: "守护天使祷文",
    text: "我的守护天使，你一直都在我身旁。求你借着这个程序，把今天合用的讯息带给我；在偶然与意外之中，也让我认出你的心意。若此刻没有答案，求你陪我安静地等，使我心里清明，待人温柔。amen",
  },
];
