/*
 * Keeps the page's marks for a new version in step with the checker's state: an entry in the top
 * bar, a dot on the profile tab and a hint in the settings. The elements are created once where
 * they are missing, then shown or hidden by applyUpdateBadges, which looks them up anew on each
 * call and passes over those that are absent.
 */
import { fill, html } from "../../../ui/html.ts";
import { icon } from "../../../ui/icon.ts";
import { kesh } from "../frame/content.ts";
import { $ } from "../frame/dom.ts";
import { updateChecker, updateStateSafe } from "./status.ts";

const profileTab = () => $('.nav__item[data-tab="profile"]');

/** Puts the quiet entry into the top bar and the dot on the profile tab; both show only when there is something new. */
export function ensureUpdateEntry(): void {
  const group = $(".topbar__actions");
  // Looking for the entry first makes a second call harmless; the dot below is guarded in the same
  // way.
  if (group && !$("#updateEntry")) {
    const entry = document.createElement("button");
    entry.id = "updateEntry";
    entry.type = "button";
    entry.className = "iconbtn iconbtn--update";
    entry.hidden = true;
    entry.dataset.action = "check-update";
    fill(entry, html`${icon("i-download")}<i class="iconbtn__dot" aria-hidden="true"></i>`);
    name(entry, "软件更新", "软件更新");
    // Goes before the exit button, else before the last child; in an empty group that is null, and
    // insertBefore then appends.
    group.insertBefore(entry, $('[data-action="exit"]', group) ?? group.lastElementChild);
  }
  const tab = profileTab();
  if (tab && !$(".nav__dot", tab)) {
    tab.insertAdjacentHTML("beforeend", `<i class="nav__dot" aria-hidden="true"></i>`);
  }
  applyUpdateBadges();
}

export function applyUpdateBadges(): void {
  if (!updateChecker()) return;
  const { available, latestVersion, checkedAt } = updateStateSafe();
  const found = `发现新版本 v${latestVersion}`;
  const entry = $("#updateEntry");
  if (entry) {
    entry.hidden = !available;
    entry.classList.toggle("has-update", available);
    name(entry, available ? `软件更新 · ${found}` : "软件更新", available ? found : "软件更新");
  }
  profileTab()?.classList.toggle("has-update", available);
  const hint = $("#settingsUpdateHint");
  if (!hint) return;
  const { version } = kesh();
  // A find comes first, then a finished check, and with neither just the running version.
  hint.textContent = available ? found : checkedAt ? `已是最新 · v${version}` : `当前 v${version}`;
  hint.classList.toggle("is-update", available);
}

function name(entry: HTMLElement, label: string, tooltip: string) {
  entry.setAttribute("aria-label", label);
  entry.title = tooltip;
}
