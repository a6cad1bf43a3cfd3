/** The last paragraph of a reading: what to do today, and what to watch. */
import type { TopicContent } from "../../../content/tarot/topics.ts";
import { stableIndex } from "./choices.ts";
import { clipChars } from "./length.ts";
import type { PlacedCard } from "./placed.ts";

const PREFIXES = new Map([
  ["girlfriend", "宝，"],
  ["brother", "兄弟，"],
]);
const OPENERS = ["说白了呢", "落到现实里啊", "所以咱先稳一下", "这事真要往前走呢"];

/** The small step of a card, as short as a reading wants it. */
export const shortMove = ({ card }: PlacedCard): string => clipChars(card.move, 24);

export function actionParagraph(
  cards: readonly PlacedCard[],
  { id, first, lens }: TopicContent,
  toneId: string,
  driver: PlacedCard,
  risk: PlacedCard,
): string {
  const opener = OPENERS[stableIndex(cards, id, OPENERS.length)]!;
  const today = first.startsWith("先") ? first : `先${first}`;
  return (
    `${PREFIXES.get(toneId) ?? ""}${opener}，结果能不能往你想要的方向走，关键是${lens.goal}。` +
    `今天${today}，别同时开好几条战线；再借${driver.card.name}试一件眼前做得到的小事：${shortMove(driver)}` +
    `做完先别急着下结论，接下来看看${lens.proof}。` +
    "把说过的话和实际做的事分开记，过些时候回看，比只记住一个好听的答案有用。" +
    `如果${risk.label}提醒的麻烦真的出现，就先停一下：是还缺信息，需要把话说开，还是该换个做法？${lens.avoid}。` +
    "牌只能帮你换个角度想，最后怎么选，要看现实情况和你的意愿。"
  );
}
