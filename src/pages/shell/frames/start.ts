import { expose } from "../../../platform/publish.ts";
import { bindPalmFrames } from "./palm.ts";
import { closeLegacy, openLegacy } from "./runner.ts";

/** What the frames need before the first page is shown. */
export function startFrames(): void {
  expose({ openLegacy, closeLegacy });
  bindPalmFrames();
}
