/*
 * Offers the saved people in a dialog and makes the picked one current without reloading the page.
 * The people are loaded first and then passed to `showSwitch`, which builds a row for each and
 * wires the clicks. A pick goes to the engine, its record is remembered, and the tab is drawn
 * anew.
 */
import type { PublicRecord } from "../../../contract/engine.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { plate } from "../../../ui/parts.ts";
import { $, nearest, offerAgain } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { closeButton } from "../frame/markup.ts";
import { rememberProfile } from "../frame/mirror.ts";
import { closeModal, openLater, openModal } from "../frame/modal.ts";
import { render } from "../frame/tabs.ts";
import { toast } from "../frame/toast.ts";
import { birthLine } from "./birth-moment.ts";
import { editProfileModal } from "./editor.ts";
import { loadPeople } from "./people.ts";

/** Lists the saved people and makes another one current. */
export function openProfileSwitch(): void {
  openLater({
    load: loadPeople,
    show: ({ people, currentId }) => showSwitch(people, currentId),
    failed: "档案读取失败",
  });
}

function showSwitch(people: readonly PublicRecord[], currentId?: string): void {
  const rows = people.map((person) => rowHTML(person, person.id === currentId));
  const close = openModal({
    kicker: "PROFILES · 原站档案",
    title: "档案切换",
    sub: "每日运势等当下内容请使用现居地档案；守护天使等先天灵性内容使用出生档案。",
    body: html`${rows.length ? html`<div class="people">${rows}</div>` : plate("尚无档案。")}
<p class="leaf-note">建议准备两份档案：出生档案（准确出生时刻与出生地）和现居地档案（现居城市）。</p>`,
    footer: html`${closeButton("关闭", "btn")}<button class="btn btn--gold" type="button" id="pfNew">新建档案</button>`,
    // `close` is read only inside the later click, not in the body of `onMount`, which may not
    // touch it before `openModal` has returned.
    onMount(root) {
      $("#pfNew", root)!.addEventListener("click", () => {
        // This dialog goes first, so that the editor does not open on top of it.
        closeModal(true);
        editProfileModal();
      });
      // One listener serves the whole list. Without people the list is not in the dialog, hence
      // the `?.`; clicks between rows find no button and do nothing.
      $(".people", root)?.addEventListener("click", async ({ target }) => {
        const row = nearest(target, "[data-pick-profile]") as HTMLButtonElement | null;
        if (!row) return;
        // The current person needs no activation, so the dialog just closes.
        if (row.hasAttribute("aria-current")) return closeModal(true);
        row.disabled = true;
        try {
          const record = await engineBridge()!.activateProfile(row.dataset.pickProfile!);
          // Remembering comes before drawing, so that the new page can already use the new person.
          // If activation fails, none of these steps run and the dialog stays open with its row
          // offered again.
          rememberProfile(record);
          close(true);
          toast(`已切换到 ${record.user.name}`);
          render(); // nothing of the former person stays
        } catch (error) {
          offerAgain(row);
          toast(sentenceOf(error, "切换失败"));
        }
      });
    },
  });
}

function rowHTML({ id, user }: PublicRecord, current: boolean): Markup {
  // `aria-current` does double duty: it marks the row for assistive technology, and the click
  // handler reads it to skip activation.
  return html`<button class="person" type="button" data-pick-profile="${id}"${current && html` aria-current="true"`}>
<b>${user.name}${current && " · 当前"}</b><small>${birthLine(user)}</small><span class="person__mark">${current ? "✓" : "切换"}</span></button>`;
}
