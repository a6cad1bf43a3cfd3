/*
 * Publishes what the assistant needs from the page: reading its words, dragging and resetting.
 */
import { makeDraggable } from "../../src/pages/engine/assistant/drag.ts";
import { capturePage } from "../../src/pages/engine/assistant/page.ts";
import type { PageReader } from "../../src/pages/engine/assistant/ready.ts";
import { captureResult } from "../../src/pages/engine/assistant/result.ts";
import { reset } from "../../src/pages/engine/assistant/rewording.ts";
import { publish } from "../../src/platform/publish.ts";

publish<PageReader>("ZevavedContent", {
  // A target takes precedence: its result is captured, and kind and question are ignored.
  capture: (kind, question = "", target = null) => (target ? captureResult(target) : capturePage(kind, question)),
  makeDraggable,
  reset,
});
