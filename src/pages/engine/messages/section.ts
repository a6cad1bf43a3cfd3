/*
 * Joins the daily message and the drawn ones into one section: drawing refreshes the cover, and
 * listening ties the button to the consent box.
 */
import { byId, on } from "../frame/elements.ts";
import type { Section } from "../frame/section.ts";
import { dailyMessageIndex, renderDailyMessage } from "./cover.ts";
import { drawMessage, getUsedMessageIndices } from "./draw.ts";
import { messageSection } from "./markup.ts";

/** The day's message on the cover, and those that are drawn after the prayers. */
export const messages: Section = {
  id: "messageSection",
  panel: "guidancePanel",
  markup: messageSection,
  follows: ["day"],
  draw: ({ now }) => renderDailyMessage(now),
  listen() {
    const prayed = byId<HTMLInputElement>("prayerConfirmed");
    const listen = byId<HTMLButtonElement>("listenMessage");
    on(prayed, "change", () => {
      // Unticking the box locks the button again. A draw leaves the box ticked, so one
      // confirmation serves for further draws.
      listen.disabled = !prayed.checked;
    });
    on(listen, "click", drawMessage);
  },
  operations: { dailyMessageIndex, drawMessage, getUsedMessageIndices, renderDailyMessage },
};
