import type { Markup } from "../../../ui/html.ts";

/** What clicks do, by the word in `data-action`. The element that carries it brings the arguments. */
export type Actions = Readonly<Record<string, (element: HTMLElement) => unknown>>;

/** What a feature offers wherever people are: its dialogs, and the actions that lead to them. */
export interface Feature {
  actions?: Actions;
  /** once, when the page boots and before anybody is inside */
  start?(): void;
}

/** A tab, a module of the functions tab, or a sub-tab: a feature with a place of its own. */
export interface Room extends Feature {
  /** the markup to begin with, written anew whenever the page is built; without it the place is empty */
  view?(): Markup;
  /** somebody comes in through the door, which is not every time the page is built; before `view` */
  enter?(): void;
  /** fills and binds what stands on the page now; a function that it returns runs before the markup goes */
  open?(host: HTMLElement): Opened;
  /** motion was switched while the room is open */
  motion?(moving: boolean): void;
  /** the rooms inside this one */
  rooms?: Readonly<Record<string, Room>>;
}

// biome-ignore lint/suspicious/noConfusingVoidType: a room with nothing to take back returns nothing
type Opened = (() => void) | Promise<void | boolean> | void;
