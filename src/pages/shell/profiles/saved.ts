/*
 * Shows the saved people as numbered cards and lets one of them be made current. The view leaves
 * an empty container, which `open` fills once the people have been loaded. The button on a card
 * carries the person's id; `switchTo` hands it to the engine, remembers the record that comes back
 * and reloads the page.
 */
import type { PublicRecord } from "../../../contract/engine.ts";
import { arrive, sentenceOf } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { pad2, pageHead, plate } from "../../../ui/parts.ts";
import { $, offerAgain } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { rememberProfile } from "../frame/mirror.ts";
import type { Room } from "../frame/room.ts";
import { toast } from "../frame/toast.ts";
import { loadPeople } from "./people.ts";

/**
 * The pause between the success message and the reload, without which the message would vanish at
 * once.
 */
const RELOAD_MS = 600;

/** The people whose profiles this device keeps, and the way from one to the other. */
export const savedProfiles: Room = {
  view: () =>
    html`<div class="leaf">${pageHead({ level: 2, kicker: "ARCHIVUM · 本机", title: html`已保存<em>档案</em>` })}</div><div id="savedPeople"></div>`,
  open(host) {
    const list = $("#savedPeople", host)!;
    arrive(list, {
      waiting: "正在读取原站档案库…",
      load: loadPeople,
      show: ({ people, currentId }) => fill(list, listHTML(people, currentId)),
      failed: "档案读取失败",
    });
  },
  actions: { "switch-profile": (button) => switchTo(button as HTMLButtonElement) },
};

function listHTML(people: readonly PublicRecord[], currentId?: string): Markup {
  // With no known current id no card matches, so each of them offers its switch button.
  if (!people.length) return plate("尚无出生档案。请到「我的」建立。");
  return html`<div class="archive">${people.map((person, index) => cardHTML(person, index, person.id === currentId))}</div>
<p class="sched-note">档案保存在本机浏览器，与网站共用同一份存储；切换后会按该档案重算星盘与守护内容。</p>`;
}

function cardHTML({ id, user }: PublicRecord, index: number, current: boolean): Markup {
  const facts = [
    ["出生", user.birthDate],
    ["时间", user.birthTime],
    ["地点", user.cityLabel || "未记录"],
  ];
  // The current person's card ends in a mark instead of a button, so it cannot be switched to
  // again. Numbers start at one: index 0 is shown as 1.
  return html`<article class="archive-card${current ? " is-current" : ""}"><span class="archive-card__no">${pad2(index + 1)}</span>
<h3 class="archive-card__name">${user.name}</h3><span class="tag${current ? " tag--gold" : ""}">${current ? "当前档案" : "已保存"}</span>
<dl>${facts.map(([key, value]) => html`<div><dt>${key}</dt><dd>${value}</dd></div>`)}</dl>
${current ? html`<span class="archive-card__mark" aria-hidden="true">✦</span>` : html`<button class="btn" type="button" data-action="switch-profile" data-id="${id}" aria-label="切换到 ${user.name}">切换</button>`}</article>`;
}

/** The whole page starts again on the new person, its hidden engine included. */
async function switchTo(button: HTMLButtonElement): Promise<void> {
  // Stops a second click while the engine is working. After a success the button stays disabled,
  // since the reload replaces it; only a failure offers it again.
  button.disabled = true;
  try {
    // The record is remembered only after activation has succeeded, so a failure leaves the
    // remembered person as it was. A missing engine also throws here and ends in the message
    // below.
    rememberProfile(await engineBridge()!.activateProfile(button.dataset.id!));
    toast("已切换档案");
    setTimeout(() => location.reload(), RELOAD_MS);
  } catch (error) {
    offerAgain(button);
    toast(sentenceOf(error, "切换失败"));
  }
}
