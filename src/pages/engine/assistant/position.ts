/** Where a movable element lies: remembered as fractions of the free room, so that it fits every window. */
import { readText, removeText, writeText } from "../../../platform/storage.ts";

const MARGIN = 8;

export interface Fractions {
  x: number;
  y: number;
}

interface Room {
  left: number;
  top: number;
  width: number;
  height: number;
}

export function readFractions(key: string): Fractions | null {
  try {
    const { x, y } = JSON.parse(readText(key) ?? "null") ?? {};
    return [x, y].every((part) => Number.isFinite(part) && part >= 0 && part <= 1) ? { x, y } : null;
  } catch {
    return null;
  }
}

export function keepFractions(key: string, fractions: Fractions | null): void {
  if (fractions) writeText(key, JSON.stringify(fractions));
  else removeText(key);
}

/** The part of the window that can be seen: a keyboard or a zoom makes it smaller than the page's. */
export function viewNow(): Room {
  const { offsetLeft = 0, offsetTop = 0, width = innerWidth, height = innerHeight } = window.visualViewport ?? {};
  return { left: offsetLeft, top: offsetTop, width, height };
}

/** Where the upper left corner of an element may lie. */
export function freeRoom(element: HTMLElement): Room {
  const view = viewNow();
  const { width, height } = element.getBoundingClientRect();
  const reserve = Number.parseFloat(getComputedStyle(element).getPropertyValue("--michael-safe-bottom")) || 0;
  return {
    left: view.left + MARGIN,
    top: view.top + MARGIN,
    width: Math.max(0, view.width - width - 2 * MARGIN),
    height: Math.max(0, view.height - height - 2 * MARGIN - reserve),
  };
}

/** Lays an element as near to a point as the view allows; the result is the same place in fractions. */
export function layAt(element: HTMLElement, left: number, top: number): Fractions {
  const room = freeRoom(element);
  const within = (value: number, start: number, extent: number) => Math.min(Math.max(value, start), start + extent);
  const x = within(left, room.left, room.width);
  const y = within(top, room.top, room.height);
  Object.assign(element.style, { left: `${x}px`, top: `${y}px`, right: "auto", bottom: "auto" });
  return { x: room.width && (x - room.left) / room.width, y: room.height && (y - room.top) / room.height };
}

/** Gives an element back to the style sheet. */
export function layAtHome({ style }: HTMLElement): void {
  Object.assign(style, { left: "", top: "", right: "", bottom: "" });
}
