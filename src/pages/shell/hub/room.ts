import type { HubModuleEntry } from "../../../contract/shell.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { icon } from "../../../ui/icon.ts";
import { pageHead } from "../../../ui/parts.ts";
import { $ } from "../frame/dom.ts";
import { hubModules, moduleView, openModule } from "../frame/modules.ts";
import type { Room } from "../frame/room.ts";
import { openRoom } from "../frame/rooms.ts";
import { state } from "../frame/state.ts";
import { show } from "../frame/tabs.ts";

/** The functions tab: its contents, or the page of the open module. `rooms` are the modules by their ids. */
export function hub(rooms: Readonly<Record<string, Room>>): Room {
  const openRoomOf = () => rooms[openModule()?.id ?? ""];
  return {
    rooms,
    view: () => (openModule() ? (openRoomOf()?.view?.() ?? moduleView()) : contents()),
    open(host) {
      turnToModule();
      const room = openRoomOf();
      if (room) openRoom(room, host);
    },
    actions: {
      module: ({ dataset }) => {
        const id = dataset.module ?? "";
        rooms[id]?.enter?.();
        show({ hubModule: id });
      },
      "module-back": () => show({ hubModule: undefined }),
      "module-tab": ({ dataset }) => show({ moduleTab: dataset.tab ?? "" }),
    },
  };
}

function contents(): Markup {
  return html`${pageHead({
    kicker: "ARS · 功能",
    title: html`全部<em>功能</em>`,
    sub: "按原站模块整块搬运；点击模块直接进入对应功能区，不再经过卷轴或二次入口。",
    index: "ARS",
  })}<div class="modules">${hubModules().map(cardHTML)}</div>
<p class="hub__note">首页只放每日运势；魔法日记在底栏「魔法日记」；书籍与百科在「魔法图书馆」。</p>`;
}

function cardHTML(module: HubModuleEntry): Markup {
  const { id, label, items } = module;
  const meta = items.slice(3, 6).join(" · ");
  return html`<button class="module" type="button" data-action="module" data-module="${id}" data-reveal><span class="module__kicker">MODULE · 原站模块 ${icon("i-arrow-right")}</span><b class="module__name">${label}</b><span class="module__desc">${describe(module) || "打开原站模块功能区。"}</span>${
    meta && html`<span class="module__meta">${meta}</span>`
  }</button>`;
}

/** A heading in Latin, or a few words, say less than what the module holds. */
function describe({ desc, items }: HubModuleEntry): string {
  const telling = desc.length >= 24 && !desc.includes(" / ") && !/^[A-Za-z\d\s·&/]+$/.test(desc);
  return telling ? desc : items.slice(0, 3).join(" · ");
}

let shown: string | undefined;

/** A page that was turned begins at its top; the way back leads to the card that was opened. */
function turnToModule(): void {
  const { hubModule } = state;
  if (hubModule === shown) return;
  if (hubModule) scrollTo({ top: 0, behavior: "instant" });
  const target = hubModule ? $("#view") : $(`.module[data-module="${shown}"]`);
  if (document.activeElement === document.body) target?.focus({ preventScroll: Boolean(hubModule) });
  shown = hubModule;
}
