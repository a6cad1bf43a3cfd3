import { $$ } from "../frame/dom.ts";
import { RITUAL_FRAME_CSS, RITUAL_FRAME_JS } from "./frame-style.ts";

/** Gives the ritual documents in their frames the shell's look, now and whenever a frame loads again. */
export function styleRitualFrames(): void {
  for (const frame of $$<HTMLIFrameElement>("iframe.ritual-frame")) {
    if (frame.dataset.vplTyped === "1") continue;
    frame.dataset.vplTyped = "1";
    frame.addEventListener("load", () => dress(frame));
    dress(frame);
  }
}

function dress(frame: HTMLIFrameElement) {
  try {
    const page = frame.contentDocument;
    if (!page?.head || page.URL === "about:blank") return;
    if (!page.getElementById("vpl-ritual-type")) {
      const style = page.createElement("style");
      style.id = "vpl-ritual-type";
      style.textContent = RITUAL_FRAME_CSS;
      page.head.append(style);
    }
    const script = page.createElement("script");
    script.textContent = RITUAL_FRAME_JS;
    (page.body ?? page.documentElement).append(script);
    script.remove();
  } catch {
    // The page stays readable as its own styles make it.
  }
}
