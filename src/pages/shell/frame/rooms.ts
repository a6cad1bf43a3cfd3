import { fill, html } from "../../../ui/html.ts";
import type { TabId } from "./navigation.ts";
import type { Feature, Room } from "./room.ts";
import { motionAllowed } from "./state.ts";

/** Everything that the shell holds. The frame is given it at the start and knows no feature by name. */
export interface House {
  tabs: Readonly<Record<TabId, Room>>;
  /** features without a place of their own: they come when they are called */
  everywhere: readonly Feature[];
}

let house: House;
let features: readonly Feature[] = [];

/** The open rooms, the outermost first; `undo` takes back what the opening did. */
let visits: { room: Room; host: HTMLElement; undo?: unknown }[] = [];

export function furnish(given: House): void {
  house = given;
  features = [...Object.values(given.tabs).flatMap(withInner), ...given.everywhere];
  for (const feature of new Set(features)) guarded(() => feature.start?.());
}

function withInner(room: Room): Room[] {
  return [room, ...Object.values(room.rooms ?? {}).flatMap(withInner)];
}

export function tabRoom(tab: TabId): Room {
  return house.tabs[tab];
}

/** Puts a room into a place of the open page, instead of what is there. */
export function showRoom(room: Room, host: HTMLElement): void {
  closeRooms(host);
  fill(host, room.view?.() ?? html``);
  openRoom(room, host);
}

/** Opens a room whose markup stands in `host` already. */
export function openRoom(room: Room, host: HTMLElement): void {
  const visit: (typeof visits)[number] = { room, host };
  visits.push(visit);
  visit.undo = guarded(() => room.open?.(host));
}

/** Closes the rooms in a place, or all of them, the innermost first. Their markup stays. */
export function closeRooms(place: Node = document): void {
  const leaving = visits.filter(({ host }) => place.contains(host) || !host.isConnected);
  visits = visits.filter((visit) => !leaving.includes(visit));
  for (const { undo } of leaving.reverse()) if (typeof undo === "function") guarded(() => undo());
}

/** A room that fails takes neither the page nor the other rooms with it; its fault is reported like any other. */
function guarded<T>(step: () => T): T | undefined {
  try {
    return step();
  } catch (error) {
    reportError(error);
    return undefined;
  }
}

/** Tells the open rooms that motion was switched. */
export function moveRooms(): void {
  for (const { room } of visits) room.motion?.(motionAllowed());
}

/**
 * Runs an action of whichever feature has it, with the element that brings its arguments; false when nobody has it. An
 * open room answers before the others, so that it may give a word of theirs its own meaning.
 */
export function act(name: string, element: HTMLElement = document.body): boolean {
  const inside = visits.map(({ room }) => room).reverse();
  const feature = [...inside, ...features].find(({ actions }) => actions && Object.hasOwn(actions, name));
  feature?.actions?.[name]?.(element);
  return feature !== undefined;
}
