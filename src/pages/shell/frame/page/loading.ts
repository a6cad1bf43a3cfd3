/**
 * What stands there while everything else is on its way. Its styles come with the page itself: the sheets that follow
 * it hold up only what lies beneath. The mark and the word also serve wherever else the house is waiting.
 */
export const loadingStyles = `<style>
@font-face { font-family: Cinzel; font-display: block; src: url(/assets/fonts/cinzel-400.woff2) format("woff2"); unicode-range: U+20-7E; }
.boot { position: fixed; inset: 0; z-index: 90; display: grid; place-content: center; justify-items: center; gap: 1rem; background: #050403; transition: opacity .7s, visibility 0s .7s; }
.boot.is-done { opacity: 0; visibility: hidden; pointer-events: none; }
.boot__word { margin-right: -.34em; font: 400 1.375rem/2rem Cinzel, "Trajan Pro", Georgia, serif; letter-spacing: .34em; color: #e3c583; }
.boot__mark { position: relative; width: 2.25rem; height: 2.25rem; border: 1px solid #c8ab62; transform: rotate(45deg); }
.boot__mark::before { content: ""; position: absolute; inset: .6875rem; background: #e3c583; }
.boot__bar { position: relative; width: 9rem; height: 1px; margin: .5rem 0; overflow: hidden; background: rgb(200 171 98 / .26); }
.boot__bar::after { content: ""; position: absolute; inset: 0 60% 0 0; background: #f3d89c; }
.boot span { font: .8125rem/1.5rem Cinzel, serif; letter-spacing: .12em; color: #ada28b; }
@media (prefers-reduced-motion: no-preference) {
  .boot__mark { animation: boot-turn 2.4s ease-in-out infinite; }
  .boot__bar::after { animation: boot-slide 1.1s ease-in-out infinite; }
}
@keyframes boot-turn { to { transform: rotate(225deg); } }
@keyframes boot-slide { from { transform: translateX(-100%); } to { transform: translateX(250%); } }
</style>`;

export const loadingScreen = `<div class="boot" id="boot" aria-hidden="true"><i class="boot__mark"></i><b class="boot__word">VESPERLANTIUM</b><i class="boot__bar"></i><span>INITIALIZING · 正在载入界面</span></div>`;
