/** The tarot table: the order of the cards is drawn once; spreading, picking and turning them follows it. */
import type { TarotCore } from "../../../contract/tarot.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { fill } from "../../../ui/html.ts";
import { dropSecondPress } from "../../../ui/second-press.ts";
import { byId, on } from "../frame/elements.ts";
import { prefersReducedMotion } from "../frame/page.ts";
import { chosen, chosenDeck, chosenSpread, fillChoices, nameDeck } from "./choices.ts";
import { bindFanKeys, enterFan, fanMarkup, markFan } from "./fan.ts";
import { clearReading, showReading } from "./reading.ts";
import { drawTable, say, type Table, turnedCount } from "./view.ts";

/**
 * Runs the table through its phases: idle, shuffling, shuffled, expanded. One record holds the
 * phase, the fixed card order and the picks; each step changes it first and then redraws the whole
 * table from it. Changing the spread or deck starts over, as does changing reversals once a
 * shuffle has begun. The handlers check the phase or card themselves before acting, and the
 * returned snapshot gives counts and ids but not the cards.
 */
export function openTable(core: TarotCore) {
  const table: Table = { phase: "idle", deck: [], selected: [], shuffleRun: 0 };
  const count = () => chosenSpread(core).count;
  const fan = byId("tarotDeckFan");

  // Where a control goes that was just used, the keyboard goes on at the next one.
  function enterLaid(): boolean {
    // Only covered cards have a button, so this is the first one still to be turned.
    const covered = byId("tarotDrawnCards").querySelector<HTMLElement>("button");
    covered?.focus({ preventScroll: true });
    if (covered?.matches(":focus-visible")) covered.scrollIntoView({ block: "nearest" });
    return Boolean(covered);
  }

  function reset(message: string): void {
    // The raised run number makes a shuffle timer that is still waiting come to nothing.
    Object.assign(table, { phase: "idle", deck: [], selected: [], shuffleRun: table.shuffleRun + 1 });
    fan.replaceChildren();
    drawTable(core, table);
    say(message);
  }

  function shuffle(): void {
    const run = table.shuffleRun + 1;
    Object.assign(table, { shuffleRun: run, selected: [] });
    fan.replaceChildren();
    try {
      table.deck = core.shuffleDeck({ useReversals: byId<HTMLInputElement>("tarotReversals").checked });
      table.phase = "shuffling";
      say("正在桌面上洗牌，牌序只在这一步重新生成……", "ready");
    } catch (error) {
      Object.assign(table, { phase: "idle", deck: [] });
      say(sentenceOf(error, "当前设备无法完成安全洗牌。"), "error");
    }
    // Drawn after success and failure alike; only a successful shuffle goes on to set the timer.
    drawTable(core, table);
    if (table.phase === "shuffling") setTimeout(endShuffle, prefersReducedMotion() ? 80 : 880, run);
  }

  function endShuffle(run: number): void {
    // If shuffle 2 is waiting and a change of spread raises the run to 3, the timer arrives with 2
    // and stops here.
    if (table.shuffleRun !== run || table.phase !== "shuffling") return;
    table.phase = "shuffled";
    drawTable(core, table);
    say("洗牌完成：78 张牌序已经固定，可以铺开牌面。", "ready");
    // Moves the focus only if no element holds it, so someone who has gone on to another control
    // stays there.
    if (document.activeElement === document.body) byId("tarotExpand").focus({ preventScroll: true });
  }

  function expand(): void {
    if (table.phase !== "shuffled") return;
    table.phase = "expanded";
    fill(fan, fanMarkup(table.deck));
    // Nothing is picked yet; of the places 0 to 77, 38 is one of the two in the middle.
    markFan(fan, new Set(), false, 38);
    drawTable(core, table);
    say("牌带已经铺到桌面；左右滑动，从任意位置抽牌。", "ready");
    enterFan(fan);
    requestAnimationFrame(() => {
      byId("tarotDrawnCards").parentElement!.scrollIntoView();
      const view = fan.parentElement!;
      // Centres the arc: 2000 wide in a view of 800, it is scrolled to 600.
      view.scrollLeft = Math.max(0, (view.scrollWidth - view.clientWidth) / 2);
    });
  }

  function pick(deckIndex: number): void {
    const drawn = table.deck[deckIndex];
    const picked = new Set(table.selected.map((card) => card.deckIndex));
    // Rejects a pick outside the expanded phase, a place without a card, a card already taken and
    // any pick beyond the spread's count.
    if (table.phase !== "expanded" || !drawn || picked.has(deckIndex) || picked.size >= count()) return;
    table.selected = [...table.selected, { ...drawn, deckIndex, revealed: false }];
    const missing = count() - table.selected.length;
    // `add` returns the set itself, so the fan is marked with the new card included. With nothing
    // missing, all its cards are disabled.
    markFan(fan, picked.add(deckIndex), !missing, deckIndex);
    drawTable(core, table, true);
    say(missing ? `还需抽取 ${missing} 张牌。` : "抽牌完成，请逐张翻牌。", "ready");
    // `enterFan` returns false once the fan is full, and the keyboard then goes to the first
    // covered card.
    enterFan(fan) || enterLaid();
  }

  function reveal(index: number): void {
    // Stops for an index without a card as well as for one that is already open.
    if (table.selected[index]?.revealed !== false) return;
    table.selected = table.selected.map((card, place) => (place === index ? { ...card, revealed: true } : card));
    drawTable(core, table);
    const complete = turnedCount(table) === count();
    say(complete ? "牌面已经全部翻开；可自行解读，或使用下方解读。" : "牌面已翻开。", "ready");
    // Next come the remaining covered cards, then free cards in the fan; the reading button is
    // last and by then has been enabled by the redraw.
    enterLaid() || enterFan(fan) || byId("tarotInterpret").focus({ preventScroll: true });
  }

  function interpret(): void {
    const { id, label } = chosenSpread(core);
    try {
      showReading(core.interpretation(table.selected, chosen("tarotTopic"), id, chosen("tarotTone")), label);
    } catch (error) {
      say(sentenceOf(error, "暂时无法生成解读。"), "error");
    }
  }

  function changeDeck(): void {
    const deck = chosenDeck(core);
    nameDeck(deck);
    reset(`已切换为${deck.label}，请重新洗牌。`);
  }

  dropSecondPress(byId("tarotOracle"));
  // The selects must be filled before the first reset, which reads the chosen spread to draw the
  // empty positions.
  fillChoices(core);
  nameDeck(chosenDeck(core));
  reset("78 张牌保持牌背状态，等待洗牌。");
  on("tarotShuffle", "click", shuffle);
  on("tarotExpand", "click", expand);
  on("tarotInterpret", "click", interpret);
  // The listener sits on the container, so it outlives the cards that each shuffle replaces.
  onCard(fan, "deckIndex", pick);
  onCard(byId("tarotDrawnCards"), "selectedIndex", reveal);
  bindFanKeys(fan);
  on("tarotSpread", "change", () => reset("牌阵已切换，请重新洗牌。"));
  for (const deck of byId("tarotOracle").querySelectorAll('[name="tarotDeck"]')) on(deck, "change", changeDeck);
  on("tarotReversals", "change", () => {
    // While idle there is no card order that the setting could contradict.
    if (table.phase !== "idle") reset("正逆位设置已改变，请重新洗牌。");
  });
  // Topic and tone don't affect the cards, so only the reading made with the old ones is cleared.
  for (const id of ["tarotTopic", "tarotTone"]) on(id, "change", clearReading);

  return {
    snapshot: () =>
      Object.freeze({
        phase: table.phase,
        deckId: chosenDeck(core).id,
        spreadId: chosenSpread(core).id,
        deckCount: table.deck.length,
        selectedCount: table.selected.length,
        revealedCount: turnedCount(table),
      }),
  };
}

/** A click on one of the cards that `host` holds, told by the number it carries. */
function onCard(host: HTMLElement, key: "deckIndex" | "selectedIndex", act: (index: number) => void): void {
  on(host, "click", ({ target }) => {
    const index = (target as Element).closest("button")?.dataset[key];
    // The number is still a string here, so "0" passes the test and the first card can be clicked.
    if (index) act(Number(index));
  });
}
