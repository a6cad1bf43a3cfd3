import { $ } from "../dom.ts";

const PATIENCE_MS = 1200;

/** The loading screen goes as soon as the letters beneath it are there, and doesn't wait long for them. */
export async function liftLoadingScreen(): Promise<void> {
  await Promise.race([document.fonts.ready, new Promise((over) => setTimeout(over, PATIENCE_MS))]);
  $("#boot")?.classList.add("is-done");
}
