/** Writes the whole table from its record. */
import type { DrawnCard, TarotCore } from "../../../contract/tarot.ts";
import { fill } from "../../../ui/html.ts";
import { byId, setText } from "../frame/elements.ts";
import { chosenDeck, chosenSpread } from "./choices.ts";
import { laidMarkup, type PickedCard } from "./laid.ts";
import { clearReading } from "./reading.ts";

export interface Table {
  phase: "idle" | "shuffling" | "shuffled" | "expanded";
  /** the order of the last shuffle */
  deck: readonly DrawnCard[];
  /** in the order of picking: the first card takes the first position */
  selected: readonly PickedCard[];
  /** Rises with each shuffle and each reset: a shuffle that was overtaken never ends. */
  shuffleRun: number;
}

export const turnedCount = ({ selected }: Table): number => selected.filter(({ revealed }) => revealed).length;

export function say(message: string, type?: "ready" | "error"): void {
  const line = byId("tarotStatus");
  line.textContent = message;
  line.className = type ? `tarot-status is-${type}` : "tarot-status";
}

export function drawTable(core: TarotCore, table: Table, dealt = false): void {
  const { phase, selected } = table;
  const spread = chosenSpread(core);
  const turned = turnedCount(table);
  clearReading();
  byId("tarotOracle").dataset.phase = phase;
  byId("tarotDeckStack").hidden = phase === "expanded";
  byId("tarotDeckStack").classList.toggle("is-shuffling", phase === "shuffling");
  byId("tarotDeckFan").hidden = phase !== "expanded";
  byId("tarotDrawnCards").dataset.count = String(spread.count);
  fill(byId("tarotDrawnCards"), laidMarkup(core, { spread, selected, deckId: chosenDeck(core).id, dealt }));
  const progress = `已选 ${selected.length} / ${spread.count} · 已翻 ${turned}`;
  setText("tarotSelectionStatus", selected.length ? progress : `需抽取 ${spread.count} 张牌`);
  drawActs(phase, turned === spread.count);
}

/** The one golden button is the next thing to do; while cards are drawn, that is the fan. */
function drawActs(phase: Table["phase"], complete: boolean): void {
  const next = complete ? "tarotInterpret" : { shuffled: "tarotExpand", expanded: "" }[phase as string];
  const acts = { tarotShuffle: phase !== "shuffling", tarotExpand: phase === "shuffled", tarotInterpret: complete };
  for (const [id, ready] of Object.entries(acts)) {
    const button = byId<HTMLButtonElement>(id);
    button.disabled = !ready;
    button.classList.toggle("btn--seal", id === (next ?? "tarotShuffle"));
  }
}
