// Page, knight, queen and king of a suit.
import type { Card } from "../../scene.ts";
import { from, SUN } from "../views.ts";

const RANKS = {
  page: { title: "PVER", camera: from(1.12, 1.02) },
  knight: { title: "EQVES", camera: from(1.7, 1.52, 0.08, 13) },
  queen: { title: "REGINA", camera: from(1.12, 1.01) },
  king: { title: "REX", camera: from(1.12, 1.01) },
};

export const court = (
  suit: string,
  of: string,
  cards: Record<keyof typeof RANKS, Pick<Card, "people" | "beasts"> & Partial<Card>>,
): Card[] =>
  (Object.keys(RANKS) as (keyof typeof RANKS)[]).map((rank) => ({
    id: `${suit}-${rank}`,
    title: `${RANKS[rank].title} ${of}`,
    camera: RANKS[rank].camera,
    sun: SUN,
    place: ["mound"],
    ...cards[rank],
  }));
