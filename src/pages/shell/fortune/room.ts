/*
 * Ties the day's page to the frame: opening it loads the reading, starts the light and watches for
 * a new day. The function that open returns ends the watch and removes the light's listeners.
 */
import { onNewDay } from "../frame/new-day.ts";
import type { Room } from "../frame/room.ts";
import { loadHomeDaily } from "./daily.ts";
import { openDailyDetail } from "./dialog.ts";
import { homeFxCleanup, initHomeFx } from "./parallax.ts";
import { homeView, writeDate } from "./view.ts";

/** The day's reading, and the light behind it. */
export const fortune: Room = {
  view: homeView,
  open() {
    loadHomeDaily();
    initHomeFx();
    const endWatch = onNewDay(() => {
      writeDate();
      loadHomeDaily();
    });
    return () => {
      endWatch();
      homeFxCleanup();
    };
  },
  motion: initHomeFx,
  actions: { "daily-refresh": loadHomeDaily, "daily-detail": openDailyDetail },
};
