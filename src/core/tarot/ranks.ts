import { RANKS } from "../../../content/tarot/minors.ts";

const NAMES = new Map(RANKS.map(([id, name]) => [id, name]));

/** A reading's text quotes a repeated rank by its id; people read its name. */
export const withRankNames = (text: string): string =>
  text.replace(/“(\w+)”/g, (quoted, id: string) => (NAMES.has(id) ? `“${NAMES.get(id)}”` : quoted));
