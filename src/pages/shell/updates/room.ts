import type { Feature } from "../frame/room.ts";
import { afterRender } from "../frame/tabs.ts";
import { aboutModal } from "./about.ts";
import { applyUpdateBadges, ensureUpdateEntry } from "./badges.ts";
import { updateModal } from "./modal.ts";
import { updateChecker } from "./status.ts";

const FIRST_CHECK_MS = 1600;

/** News of new versions: a quiet mark on every page, and the dialogs behind it. */
export const updates: Feature = {
  start() {
    ensureUpdateEntry();
    afterRender(applyUpdateBadges);
    updateChecker()?.on?.(applyUpdateBadges);
    setTimeout(async () => {
      try {
        await updateChecker()?.startupCheck?.();
        applyUpdateBadges();
      } catch {
        // the quiet check stays quiet
      }
    }, FIRST_CHECK_MS);
  },
  actions: { "check-update": updateModal, "open-about": aboutModal },
};
