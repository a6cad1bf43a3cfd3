import type { TarotCardInfo } from "../../../contract/tarot.ts";
import { cardPicture } from "../../../ui/cards.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { plate } from "../../../ui/parts.ts";
import { $ } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { closeButton } from "../frame/markup.ts";
import { openLater, openModal } from "../frame/modal.ts";

const DECK = "waite";

/** All cards as a wall of pictures; an opened one says what it means. */
export function openTarotLearning(): void {
  const bridge = engineBridge();
  if (!bridge) return;
  openLater({
    load: () => bridge.tarotCards(DECK),
    show: (cards) =>
      openModal({
        kicker: "DIVINATIO · 78 张牌",
        title: "塔罗学习",
        sub: "正位 / 逆位牌义来自原站塔罗数据；可按名称或牌义检索。",
        full: true,
        body: html`<label class="field lexicon__search"><input id="tlSearch" type="search" autocomplete="off" placeholder="检索牌名 / 正位 / 逆位" aria-label="检索牌名 / 正位 / 逆位"></label>
<div class="lexicon lexicon--plates" id="tlList" data-deck="${DECK}">${cards.map(entryHTML)}</div>`,
        footer: closeButton("关闭", "btn btn--ghost"),
        onMount: (root) => bindList(root, cards),
      }),
    failed: "塔罗数据未载入",
  });
}

function entryHTML({ name, arcana, suit, upright, reversed }: TarotCardInfo): Markup {
  return html`<details><summary>${cardPicture({ name, alt: "" })}<b>${name}</b><small>${arcana === "major" ? "大阿卡纳" : suit}</small></summary>
<div><p><span class="lexicon__key">正位：</span>${upright}</p><p><span class="lexicon__key">逆位：</span>${reversed}</p></div></details>`;
}

function bindList(root: HTMLElement, cards: readonly TarotCardInfo[]): () => void {
  const list = $("#tlList", root)!;
  const search = $<HTMLInputElement>("#tlSearch", root)!;
  // The entries themselves come and go: a picture that is here needn't be fetched or drawn again.
  const entries = [...list.children];
  search.addEventListener("input", () => {
    const wanted = search.value.trim();
    const found = entries.filter((_, place) => {
      const { name, upright, reversed } = cards[place]!;
      return (name + upright + reversed).includes(wanted);
    });
    if (found.length) list.replaceChildren(...found);
    else fill(list, plate("未找到匹配牌。"));
    list.parentElement!.scrollTop = 0;
  });
  // An opened card takes a row of its own, which may lie below the window's edge. Its opening doesn't bubble.
  const showOpened = ({ target }: Event) => {
    if (target instanceof HTMLDetailsElement && target.open) target.scrollIntoView({ block: "nearest" });
  };
  list.addEventListener("toggle", showOpened, true);
  return loadInView(entries, (place) => cards[place]!.image);
}

/** The pictures are large. A browser's own lazy loading would fetch two thirds of them at once. */
function loadInView(entries: readonly Element[], image: (place: number) => string): () => void {
  const watcher = new IntersectionObserver((seen) => {
    for (const { isIntersecting, target } of seen) {
      if (!isIntersecting) continue;
      watcher.unobserve(target);
      $("img", target)!.setAttribute("src", image(entries.indexOf(target)));
    }
  });
  for (const entry of entries) watcher.observe(entry);
  return () => watcher.disconnect();
}
