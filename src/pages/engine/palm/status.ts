/*
 * Writes the palm test's status line, its text and its state class together.
 */
import { byId } from "../frame/elements.ts";

/**
 * Replacing className whole drops the previous kind; the two base classes must therefore be
 * repeated.
 */
export function setStatus(message: string, kind?: "ready" | "warning" | "error"): void {
  const line = byId("mysticTalentStatus");
  line.textContent = message;
  line.className = `status mystic-talent-status${kind ? ` is-${kind}` : ""}`;
}
