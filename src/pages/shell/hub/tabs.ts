import { html } from "../../../ui/html.ts";
import { pageHead, plate } from "../../../ui/parts.ts";
import { showInRow } from "../../../ui/tab-row.ts";
import { $ } from "../frame/dom.ts";
import { moduleBack, openModule } from "../frame/modules.ts";
import type { Room } from "../frame/room.ts";
import { showRoom } from "../frame/rooms.ts";
import { state } from "../frame/state.ts";

/**
 * A module whose page is a row of sub-tabs over one place for their content. A label is the button's caption and the
 * name of its room. `first` opens by itself; without it the page waits for a choice.
 */
export function moduleTabs(rooms: Readonly<Record<string, Room>>, first = ""): Room {
  /** All such modules share one memory, so the remembered label may belong to another. */
  const chosen = () => (state.moduleTab && Object.hasOwn(rooms, state.moduleTab) ? state.moduleTab : first);
  return {
    rooms,
    view() {
      const { label = "", desc = "" } = openModule() ?? {};
      const tabs = Object.keys(rooms).map(
        (name) =>
          html`<button class="tabs__tab" type="button" role="tab" aria-selected="${String(name === chosen())}" data-action="module-tab" data-tab="${name}">${name}</button>`,
      );
      return html`${moduleBack}${pageHead({ kicker: "ARS · 原站模块", title: label, sub: desc })}
<div class="tabs" role="tablist" aria-label="${label}">${tabs}</div>
<div class="module-tab" id="moduleTabContent">${plate("选择上方横条查看对应内容。")}</div>`;
    },
    open(host) {
      showInRow($('[aria-selected="true"]', host));
      const room = rooms[chosen()];
      if (room) showRoom(room, $("#moduleTabContent", host)!);
    },
  };
}
