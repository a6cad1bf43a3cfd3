/** The cover: the usage statement is accepted once, then the way in is open. */
import { writeText } from "../../../../platform/storage.ts";
import { byId, find, setText } from "../elements.ts";
import { preferredPanel, showPanel } from "../panels/show.ts";
import { renderRecord } from "../profiles/display.ts";
import { state } from "../state.ts";
import { startTelemetry } from "../telemetry/session.ts";
import { playAmbientAudio } from "./audio.ts";

const DISCLAIMER_KEY = "vesperlantium-disclaimer-accepted-v1";
const FADE_MS = 560;

/** Accepting can't be taken back: unticking the box changes nothing. */
export function syncDisclaimerActions(): void {
  if (byId<HTMLInputElement>("disclaimerConfirmed").checked && !state.disclaimerAccepted) {
    state.disclaimerAccepted = true;
    writeText(DISCLAIMER_KEY, "true");
  }
  byId<HTMLButtonElement>("enterApp").disabled = !state.disclaimerAccepted;
}

export function openApplication(): void {
  // A second press while the cover fades opens nothing twice.
  if (!document.body.classList.contains("cover-open")) return;
  for (const section of document.querySelectorAll<HTMLElement>("#cycleFeatureFold, #guidancePanel .message-section")) {
    section.hidden = false;
  }
  // No telemetry session runs yet, so the panel that opens by itself is not counted as a visit to it.
  showPanel(preferredPanel());
  writeHeadings();
  document.body.classList.remove("cover-open");
  const cover = byId("entryCover");
  cover.classList.add("is-leaving");
  setTimeout(() => {
    cover.hidden = true;
  }, FADE_MS);
  void playAmbientAudio();
  startTelemetry();
  // Shown again, not chosen: the stored choice may be somebody who can't be shown at the moment.
  if (state.currentRecord) renderRecord(state.currentRecord, { remember: false });
}

function writeHeadings(): void {
  find("brandHome")?.setAttribute("aria-label", "返回档案录入与nga");
  const labels = {
    ".celestial-tab-label": "档案录入与nga",
    ".instruments-tab-label": "实践功能区",
    ".divination-tab-label": "占卜区",
  };
  for (const [selector, label] of Object.entries(labels)) {
    for (const element of document.querySelectorAll(selector)) element.textContent = label;
  }
  setText("brandSubtitle", "ASTRAL ANGELICA");
  setText("divinationHeading", "占卜区");
  setText("fortuneGuidanceHeading", "今日颜色与行动节奏");
  setText("mastheadTitle", "在出生时刻的星图中，辨认守护之名。");
}
