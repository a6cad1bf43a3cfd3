/** The exercise on screen. A file of its own, so that it is there before the table of rooms is. */
export const breathState = {
  open: false,
  /** whole seconds: the chosen length, and what is left of it */
  total: 0,
  remain: 0,
  timer: undefined as ReturnType<typeof setInterval> | undefined,
  cycle: undefined as ReturnType<typeof setTimeout> | undefined,
  lastFocus: null as HTMLElement | null,
};
