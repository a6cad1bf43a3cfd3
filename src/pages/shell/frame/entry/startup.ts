import { published } from "../../../../platform/publish.ts";

/** The intro film, when its script is there; every member is looked for at the moment of use. */
type Startup = {
  shouldPlay?(): boolean;
  play?(options: { onDone: () => void }): boolean;
  replay?(): boolean;
  reset?(): void;
};

export function startup(): Startup | undefined {
  return published<Startup>("VPL_STARTUP");
}

/** Plays the film if it is due, and goes on after it; a film that fails keeps nobody out. */
export function enterWithStartup(proceed: () => void): void {
  try {
    const film = startup();
    if (film?.play && film.shouldPlay?.() && film.play({ onDone: proceed }) === true) return;
  } catch (error) {
    console.error(error);
  }
  proceed();
}
