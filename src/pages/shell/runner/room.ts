import { expose } from "../../../platform/publish.ts";
import type { Feature } from "../frame/room.ts";
import { closeLegacy, openLegacy } from "./runner.ts";

/** The frame over everything that shows pages of the older edition. */
export const runner: Feature = {
  start: () => expose({ openLegacy, closeLegacy }),
  actions: {
    legacy: ({ dataset: { legacy: panel, legacyUrl: url, legacyTitle } }) =>
      openLegacy({ ...(panel !== undefined ? { panel } : { url: url! }), title: legacyTitle || "原站模块" }),
  },
};
