import type { PublicRecord } from "../../../contract/engine.ts";
import { esc } from "../../../ui/esc.ts";
import { $, nearest, offerAgain } from "../dom.ts";
import { type EngineBridge, engineBridge } from "../engine-bridge.ts";
import { closeModal, isModalOpen, openModal } from "../modal.ts";
import { rooms } from "../rooms.ts";
import { state } from "../state.ts";
import { toast } from "../toast.ts";
import { editProfileModal } from "./editor.ts";
import { rememberProfile } from "./mirror.ts";
import { renderInPlace } from "./render.ts";
import { birthLine } from "./rows.ts";

/** Lists the saved people and makes another one current. */
export async function openProfileSwitch(): Promise<void> {
  const bridge = engineBridge();
  if (!bridge) return toast("计算引擎未载入");
  try {
    const [people, current] = await Promise.all([bridge.restoreProfiles(), bridge.currentProfile()]);
    // Whatever was opened while the engine was loading is not shut with its text.
    if (!isModalOpen()) showSwitch(bridge, people, current?.id);
  } catch (error) {
    toast((error as Error)?.message || "档案读取失败");
  }
}

function showSwitch(bridge: EngineBridge, people: readonly PublicRecord[], currentId?: string): void {
  const rows = people.map((person) => rowHTML(person, person.id === currentId)).join("");
  const close = openModal({
    kicker: "PROFILES · 原站档案",
    title: "档案切换",
    sub: "每日运势等当下内容请使用现居地档案；守护天使等先天灵性内容使用出生档案。",
    body: `${rows ? `<div class="people">${rows}</div>` : `<p class="plate">尚无档案。</p>`}
<p class="leaf-note">建议准备两份档案：出生档案（准确出生时刻与出生地）和现居地档案（现居城市）。</p>`,
    footer: `<button class="btn" type="button" data-modal-close>关闭</button><button class="btn btn--gold" type="button" id="pfNew">新建档案</button>`,
    onMount(root) {
      $("#pfNew", root)!.addEventListener("click", () => {
        closeModal(true);
        editProfileModal();
      });
      $(".people", root)?.addEventListener("click", async ({ target }) => {
        const row = nearest(target, "[data-pick-profile]") as HTMLButtonElement | null;
        if (!row) return;
        if (row.hasAttribute("aria-current")) return closeModal(true);
        row.disabled = true;
        try {
          const record = await bridge.activateProfile(row.dataset.pickProfile!);
          rememberProfile(record);
          close(true);
          toast(`已切换到 ${record.user.name}`);
          if (state.tab === "home") rooms.loadHomeDaily();
          else renderInPlace();
        } catch (error) {
          offerAgain(row);
          toast((error as Error)?.message || "切换失败");
        }
      });
    },
  });
}

function rowHTML({ id, user }: PublicRecord, current: boolean): string {
  return `<button class="person" type="button" data-pick-profile="${esc(id)}"${current ? ' aria-current="true"' : ""}>
<b>${esc(user.name)}${current ? " · 当前" : ""}</b><small>${esc(birthLine(user))}</small><span class="person__mark">${current ? "✓" : "切换"}</span></button>`;
}
