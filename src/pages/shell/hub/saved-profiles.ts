/*
 * Lists the stored profiles as numbered cards and switches to another one. renderSavedProfiles
 * reads the people and the current profile from the engine bridge, and showProfiles draws them,
 * giving a switch button to those that are not current. A click runs switchTo, which activates the
 * profile, remembers the result and reloads the page.
 */
import type { PublicRecord } from "../../../contract/engine.ts";
import { esc } from "../../../ui/esc.ts";
import { nearest, offerAgain } from "../dom.ts";
import { engineBridge } from "../engine-bridge.ts";
import { pad2 } from "../markup.ts";
import { rememberProfile } from "../profiles/mirror.ts";
import { toast } from "../toast.ts";

/**
 * Leaves the toast a moment on screen before the reload wipes it.
 */
const RELOAD_MS = 600;

/** The people whose profiles this device keeps, and the way from one to the other. */
export async function renderSavedProfiles(host: HTMLElement): Promise<void> {
  host.innerHTML = `<p class="plate" role="status">正在读取原站档案库…</p>`;
  try {
    const bridge = engineBridge();
    // Thrown into the catch below, so a missing engine is reported in the same place as a failed
    // read.
    if (!bridge) throw new Error("计算引擎未载入");
    const [people, current] = await Promise.all([bridge.restoreProfiles(), bridge.currentProfile()]);
    // The reader may have left the sub-tab during the reads; then nothing is drawn. Without a
    // current profile no card is marked and each one gets a button.
    if (host.isConnected) showProfiles(host, people, current?.id);
  } catch (error) {
    host.innerHTML = `<p class="plate">${esc((error as Error)?.message || "档案读取失败")}</p>`;
  }
}

function showProfiles(host: HTMLElement, people: readonly PublicRecord[], currentId?: string): void {
  if (!people.length) {
    host.innerHTML = `<p class="plate">尚无出生档案。请到「我的」建立。</p>`;
    return;
  }
  const cards = people.map((person, index) => cardHTML(person, index, person.id === currentId));
  host.innerHTML = `<div class="archive">${cards.join("")}</div>
<p class="sched-note">档案保存在本机浏览器，与网站共用同一份存储；切换后会按该档案重算星盘与守护内容。</p>`;
  // One listener serves all the cards. It sits on the new archive element and not on the host, so
  // drawing again discards it with the old cards instead of adding a second.
  host.firstElementChild!.addEventListener("click", ({ target }) => {
    const button = nearest(target, "[data-switch-profile]") as HTMLButtonElement | null;
    if (button) switchTo(button);
  });
}

function cardHTML({ id, user }: PublicRecord, index: number, current: boolean): string {
  const facts = [
    ["出生", user.birthDate],
    ["时间", user.birthTime],
    ["地点", user.cityLabel || "未记录"],
  ];
  return `<article class="archive-card${current ? " is-current" : ""}"><span class="archive-card__no">${pad2(index + 1)}</span>
<h2 class="archive-card__name">${esc(user.name)}</h2><span class="tag${current ? " tag--gold" : ""}">${current ? "当前档案" : "已保存"}</span>
<dl>${facts.map(([key, value]) => `<div><dt>${key}</dt><dd>${esc(value)}</dd></div>`).join("")}</dl>
${current ? `<span class="archive-card__mark" aria-hidden="true">✦</span>` : `<button class="btn" type="button" data-switch-profile="${esc(id)}" aria-label="切换到 ${esc(user.name)}">切换</button>`}</article>`;
}

/** The whole page starts again on the new person, its hidden engine included. */
async function switchTo(button: HTMLButtonElement): Promise<void> {
  // Blocks a second switch while the first is running; after success the button stays disabled
  // until the reload.
  button.disabled = true;
  try {
    // Activation must succeed before anything is remembered; a failure skips the toast and the
    // reload as well.
    rememberProfile(await engineBridge()!.activateProfile(button.dataset.switchProfile!));
    toast("已切换档案");
    setTimeout(() => location.reload(), RELOAD_MS);
  } catch (error) {
    offerAgain(button);
    toast((error as Error)?.message || "切换失败");
  }
}
