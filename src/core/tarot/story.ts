/** The first paragraph of a reading: the cards told as one story, in the way of their spread. */
import type { TarotSpread } from "../../contract/tarot.ts";
import { firstTheme } from "./deck.ts";
import type { PlacedCard } from "./placed.ts";

/**
 * Cards arrive in the order of the spread's positions. Stories for a fixed spread pick them by
 * place, so they need as many cards as they name.
 */
type Story = (cards: readonly PlacedCard[], spread: TarotSpread) => string;

const quoted = ({ theme }: PlacedCard) => `“${theme}”`;

/** A theme to hold on to or to use. Of a reversed minor card that is the theme itself, without how it went astray. */
const wanted = ({ card, theme }: PlacedCard) => `“${card.suit ? firstTheme(card.upright) : theme}”`;

/**
 * The order of the tests decides. Cups upright followed by cups reversed counts as the same line,
 * not as a turn. The first test also asks for a suit, because two majors would otherwise match as
 * null and null. The last line is reached with at most one major.
 */
function transition({ card: first, reversed }: PlacedCard, { card: second, reversed: turned }: PlacedCard): string {
  if (first.suit && first.suit === second.suit) return "顺着同一条线推进";
  if (reversed !== turned) return "在这里拧了个方向";
  if (!first.suit && !second.suit) return "把问题抬到结构层";
  return !first.suit || !second.suit ? "牵到一个更大的选择" : "顺着前牌往现实落";
}

const one: Story = ([card]) =>
  `${card!.label}落在焦点位，就是把${quoted(card!)}直接摆到桌面上。单牌没有前后牌互证，把它当聚光灯就好，别当判决书。`;

/**
 * The turn is told between the first two cards only. The third is something to act on, so it uses
 * wanted and, if it is a reversed minor, shows its upright theme.
 */
const three: Story = ([now, key, act]) =>
  `三张不能拆开念：现状位${now!.label}先把${quoted(now!)}摆出来；` +
  `关键位${key!.label}${transition(now!, key!)}，事情转成${quoted(key!)}；行动位${act!.label}才用${wanted(act!)}收口。` +
  "所以真正决定结果的不是第一张看着好不好，而是第二张的转折有没有被第三张接住。";

/**
 * The order is the wish, then A and what follows it, then B and what follows it.
 */
const choice: Story = ([wish, a, afterA, b, afterB]) => {
  const outcome = (card: PlacedCard) =>
    `${card.reversed ? "后续容易卡在" : "后续更可能落到"}${card.label}的${quoted(card)}`;
  const friction = (...path: PlacedCard[]) => path.filter(({ reversed }) => reversed).length;
  // Reversed cards on B minus those on A, so a positive number means that A is smoother. With one
  // reversed card on B and none on A it is 1; with one on each side it is 0 and neither path is
  // preferred.
  const lead = friction(b!, afterB!) - friction(a!, afterA!);
  const comparison = !lead
    ? "两条路的阻力数量接近，差别主要在你愿意承担哪种代价"
    : lead > 0
      ? "A 路目前更顺，但仍要核对现实条件"
      : "B 路目前更顺，但别只因为轻松就忽略长期目标";
  return (
    `二选一先看你的核心：${wish!.label}说明你真正想守住的是${wanted(wish!)}。` +
    `A 路由${a!.label}起步，${outcome(afterA!)}；B 路由${b!.label}起步，${outcome(afterB!)}。` +
    `${comparison}。这组牌比较的是路径，不替你作决定。`
  );
};

const triangle: Story = ([you, other, third, between, beyond, protection]) =>
  `这组牌先把三个人分开：你这边${you!.label}是${quoted(you!)}；对方这边${other!.label}是${quoted(other!)}；` +
  `第三方${third!.label}表现为${quoted(third!)}。你和对方之间的${between!.label}，与对方和第三方之间的${beyond!.label}形成对照，` +
  "说明重点要看谁有持续行动、谁只停在情绪或想象。" +
  `最后${protection!.label}不是教你争抢，而是提醒你用${wanted(protection!)}保护尊严和边界。`;

/**
 * Orientation changes the wording for obstacle and support alone; the other three are told the
 * same way whether upright or reversed.
 */
const five: Story = ([root, now, obstacle, support, next]) =>
  `五张连起来是这样：根源位${root!.label}的${quoted(root!)}带出现状位${now!.label}；` +
  `阻力位${obstacle!.label}${obstacle!.reversed ? "把问题反复卡住" : "把问题顶成明面阻力"}，` +
  `助力位${support!.label}却${support!.reversed ? "支援打了折" : "从侧面接住局面"}；` +
  `下一步${next!.label}再以${wanted(next!)}收口。这里的胜负手，是助力能不能比阻力更早变成具体行动。`;

const year: Story = (cards) => {
  // Each start takes three cards: the second quarter is cards 3 to 5, counted from 0. All three
  // are named, but the main line runs from the first to the last. Fewer than twelve cards would
  // leave a quarter without its last month.
  const quarters = [0, 3, 6, 9].map((start, index) => {
    const months = cards.slice(start, start + 3);
    const names = months.map(({ label }) => label).join("、");
    return `第${index + 1}季度由${names}组成，主线从${quoted(months[0]!)}走向${quoted(months[2]!)}`;
  });
  return (
    `十二张别当十二个孤立预言。${quarters.join("；")}。` +
    "真正值得记的是季度之间的转向：每三个月复盘一次实际记录，再决定后面的牌义是否仍适用。"
  );
};

/**
 * Works for any number of cards from one up, because it takes names from the positions instead of
 * fixed places.
 */
const inOrder: Story = (cards, { label }) => {
  const links = cards.map((card) => `${card.position}的${card.label}落在${quoted(card)}`);
  const last = cards.at(-1)!;
  return (
    `${label}要按牌位连读：${links.join("；")}。前面的牌交代条件，中段的牌暴露转折，` +
    `最后${last.label}只表示在当前条件延续时更容易走向${quoted(last)}，不是写死的结局。`
  );
};

/**
 * Keys have to equal the spread ids. A spread without an entry, such as the “custom” one that
 * spreadFor builds for an unusual count, is told by inOrder.
 */
const STORIES = new Map<string, Story>([
  ["one", one],
  ["three", three],
  ["choice", choice],
  ["love-triangle", triangle],
  ["five", five],
  ["year-wheel", year],
]);

export const spreadStory: Story = (cards, spread) => (STORIES.get(spread.id) ?? inOrder)(cards, spread);
