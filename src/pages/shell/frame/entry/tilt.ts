/*
 * Writes the pointer's offset from the sigil's centre to the sigil as two angles, `--rx` and
 * `--ry`.
 */
import { $ } from "../dom.ts";
import { prefersReduced } from "../state.ts";

/** The sigil leans a little towards a mouse or pen. */
export function bindTilt(): void {
  const sigil = $(".sigil");
  if (!sigil || prefersReduced || !matchMedia("(pointer: fine)").matches) return;
  const lean = (x: string, y: string) => {
    sigil.style.setProperty("--rx", x);
    sigil.style.setProperty("--ry", y);
  };
  // Half the window counts as 1, and the clamp stops there: 300 px right of the centre in a 1200
  // px window gives 0.5, so `--ry` becomes 1.60deg.
  const part = (distance: number, whole: number) => Math.max(-1, Math.min(1, distance / (whole / 2)));
  document.addEventListener(
    "pointermove",
    ({ clientX, clientY }) => {
      // The listener stays bound, so the lean works again after `exitApp`.
      if (document.body.classList.contains("is-unlocked")) return;
      const box = sigil.getBoundingClientRect();
      const dx = part(clientX - (box.left + box.width / 2), innerWidth);
      const dy = part(clientY - (box.top + box.height / 2), innerHeight);
      lean(`${(-dy * 2.6).toFixed(2)}deg`, `${(dx * 3.2).toFixed(2)}deg`);
    },
    { passive: true },
  );
  document.documentElement.addEventListener("pointerleave", () => lean("0deg", "0deg"));
}
