import { COUNSELS, OPENINGS } from "../../../content/messages/combined.ts";
import { PROVIDED_MESSAGES } from "../../../content/messages/provided.ts";

/** How many messages every page counts on; heard messages are remembered by their position among them. */
export const MESSAGE_COUNT = 1000;

/** The written messages first, then every opening joined to every counsel, without repeats. */
export function buildMessages(): string[] {
  const messages = new Set(PROVIDED_MESSAGES);
  for (const opening of OPENINGS) {
    for (const counsel of COUNSELS) messages.add(`${opening}，${counsel}`);
  }
  return [...messages].slice(0, MESSAGE_COUNT);
}
