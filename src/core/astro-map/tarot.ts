/** The card of a theme, and a symbolic split into four feelings that shifts with the distance from the line. */
import { TAROT_THEME_CARDS } from "../../../content/astro-map/correspondences.ts";
import type { MapThemeKey, RankedCity } from "../../contract/astro-map.ts";
import { clamp } from "../clamp.ts";
import { themeOf } from "./themes.ts";

interface Card {
  id: string;
  name: string;
  upright: string;
}

/** As much of the tarot's core as the map asks for; the page may do without it. */
export interface TarotSource {
  CARDS: readonly Card[];
  cardImage?(card: Card, deck: string): string;
}

export interface CityTarotProfile {
  cardId?: string;
  card: Card | null;
  image: string | null;
  /** Whole percentages that make 100, in their order. */
  percentages: Readonly<Record<string, number>>;
  note: string;
}

/** Each feeling's weight on the line itself and how it changes per point of closeness. */
const FEELINGS: readonly [label: string, far: number, perPoint: number][] = [
  ["喜悦", 12, 0.22],
  ["丰盈", 28, 0.5],
  ["痛苦", 38, -0.1],
  ["内耗", 22, -0.16],
];

export function tarotProfile(
  item: Pick<RankedCity, "distanceKm">,
  theme: string,
  tarot?: TarotSource | null,
): CityTarotProfile {
  const known = themeOf(theme);
  const cardId = known && TAROT_THEME_CARDS[theme as MapThemeKey];
  const card = tarot?.CARDS.find(({ id }) => id === cardId) ?? null;
  const closeness = clampPercent(100 - (item.distanceKm ?? 0) / 25);
  const shares = roundedPercentages(FEELINGS.map(([, far, perPoint]) => far + perPoint * closeness));
  return {
    cardId,
    card,
    image: (card && tarot?.cardImage?.(card, "waite")) || null,
    percentages: Object.fromEntries(FEELINGS.map(([label], index) => [label, shares[index]])),
    note: card ? `这座城市的${known?.label ?? "主题"}，更像「${card.name}」：${card.upright}。` : "韦特牌图暂未载入。",
  };
}

export function clampPercent(value: number): number {
  return clamp(Math.round(Number(value) || 0), 0, 100);
}

/** Whole numbers that make 100: what is cut off goes to those that lost most. */
function roundedPercentages(values: readonly number[]): number[] {
  const total = values.reduce((sum, value) => sum + value, 0) || 1;
  const exact = values.map((value) => (value / total) * 100);
  const whole = exact.map(Math.floor);
  const missing = 100 - whole.reduce((sum, value) => sum + value, 0);
  const byLoss = exact.map((value, index) => ({ index, lost: value - whole[index] })).sort((a, b) => b.lost - a.lost);
  for (const { index } of byLoss.slice(0, missing)) whole[index] += 1;
  return whole;
}
