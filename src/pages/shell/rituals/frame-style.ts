/** What the shell adds to the ritual documents: one rule a line, stronger than the page's own where they meet. */
export const RITUAL_FRAME_CSS = `
body { margin: 0; padding: 28px clamp(20px, 5vw, 64px) 88px; background: #050403; color: #f0e7d3; }
.section-label { font-size: 9px; letter-spacing: .3em; color: #c8ab62; }
h2 { font-size: clamp(24px, 3vw, 32px); font-weight: 300; letter-spacing: .12em; }
h3 { font-size: clamp(18px, 2.1vw, 22px); font-weight: 400; letter-spacing: .1em; }
:is(h2, h3)::after { content: ""; display: block; width: 44px; height: 1px; margin-top: 14px; background: linear-gradient(90deg, #e3c583, transparent); }
:is(.panel, .ritual-master-fold, .ritual-opening, .ritual-text) { position: relative; padding: 28px clamp(18px, 4vw, 44px); border: 1px solid rgb(200 171 98 / .26); border-radius: 0; background: linear-gradient(rgb(200 171 98 / .06), transparent 70%); }
:is(.panel, .ritual-text) { transition: border-color .4s, transform .4s; }
:is(.panel, .ritual-text):hover { border-color: rgb(200 171 98 / .52); transform: translateY(-1px); }
:is(.panel, .ritual-text)::before { content: ""; position: absolute; top: -1px; left: -1px; width: 56px; height: 1px; background: #f3d89c; }
:is(.panel, .ritual-prose) p { font-size: 14.5px; line-height: 2.05; }
.ritual-prose > p:first-of-type { color: #f7f1e3; }
.ritual-voces { padding: 14px 20px; border-left: 1px solid #c8ab62; background: rgb(200 171 98 / .05); line-height: 2; }
details { border: 1px solid rgb(200 171 98 / .26); border-radius: 0; background: rgb(5 4 3 / .6); }
summary { padding: 12px 18px; font-size: 15px; letter-spacing: .08em; background: rgb(5 4 3 / .6); cursor: pointer; }
article { padding: 22px clamp(16px, 3vw, 32px); border: 1px solid rgb(200 171 98 / .2); border-radius: 0; background: rgb(200 171 98 / .03); }
.ritual-intention-slot { color: #e3c583; letter-spacing: .22em; }
bdi, [dir="rtl"] { color: #e3c583; }
strong { font-weight: 400; color: #fffaf0; }
.vpl-ritual-reveal { opacity: 0; transform: translateY(16px); transition: opacity .8s cubic-bezier(.16, 1, .3, 1), transform .8s cubic-bezier(.16, 1, .3, 1), border-color .4s; }
.vpl-ritual-reveal.is-in { opacity: 1; transform: none; }
.vpl-ritual-reveal.is-in:is(.panel, .ritual-text):hover { transform: translateY(-1px); transition-duration: .4s; }
@media (max-width: 520px) { body { padding: 18px 14px 64px; } h2 { font-size: 22px; } }
@media (prefers-reduced-motion: reduce) { .vpl-ritual-reveal, .vpl-ritual-reveal.is-in:is(.panel, .ritual-text):hover { opacity: 1; transform: none; transition: none; } }
`.trim();

/** Runs inside the ritual page, once for each document: its blocks come into the light as they are reached. */
export const RITUAL_FRAME_JS = `(() => {
  if (document.getElementById("vpl-ritual-reveal-run")) return;
  const blocks = document.querySelectorAll(".panel, .ritual-text, .ritual-master-fold, article, details");
  for (const block of blocks) block.classList.add("vpl-ritual-reveal");
  if (!("IntersectionObserver" in window)) {
    for (const block of blocks) block.classList.add("is-in");
    return;
  }
  const observer = new IntersectionObserver((entries) => {
    for (const entry of entries) {
      // A block many screens tall never shows 6 % of itself at once.
      const tall = entry.boundingClientRect.height * 0.06 > innerHeight / 2;
      if (!entry.isIntersecting || (entry.intersectionRatio < 0.06 && !tall)) continue;
      entry.target.classList.add("is-in");
      observer.unobserve(entry.target);
    }
  }, { rootMargin: "0px 0px -6% 0px", threshold: [0, 0.06] });
  for (const block of blocks) observer.observe(block);
  const marker = document.createElement("i");
  marker.id = "vpl-ritual-reveal-run";
  marker.hidden = true;
  document.documentElement.append(marker);
})();`;
