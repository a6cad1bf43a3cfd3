/** The controls of the palm test: a photo, the features that it suggests and people correct, the report. */
import { PALM_STATUS, PALM_TILES } from "../../../../content/palm/status.ts";
import type { PalmFeature } from "../../../../content/palm/talents.ts";
import { analyzePixels, type Hand, type PalmSample } from "../../../core/palm/photo.ts";
import { palmReport } from "../../../core/palm/report.ts";
import { sentenceOf, wish } from "../../../ui/arrive.ts";
import { fill, html } from "../../../ui/html.ts";
import { byId, find, on, setText } from "../frame/elements.ts";
import { prefersReducedMotion } from "../frame/page.ts";
import { drawPhoto, openPhoto } from "./photo.ts";
import { setStatus } from "./status.ts";

const READABLE = 45;

/** What the photo on the page shows; none before the first one and after clearing. */
let sample: PalmSample | undefined;

/** Wires the test, where the page has it. */
export function initMysticTalent(): void {
  if (!find("mysticTalentTest")) return;
  on("mysticPalmPhoto", "change", () => choosePhoto());
  on("mysticPalmHand", "change", () => chosenFile() && chooseHand());
  on("mysticTalentAnalyze", "click", renderReport);
  on("mysticTalentClear", "click", clearAll);
  clearAll();
}

const chosenFile = () => byId<HTMLInputElement>("mysticPalmPhoto").files?.[0];

async function choosePhoto(): Promise<void> {
  const file = chosenFile();
  if (!file) return clearAll();
  setStatus(PALM_STATUS.reading);
  await loadPhoto(file, (error) => {
    clearAll();
    setStatus(sentenceOf(error, PALM_STATUS.failed), "error");
  });
}

/** The same photo is read again, now as a palm of the other hand. */
async function chooseHand(): Promise<void> {
  await loadPhoto(chosenFile()!, () => setStatus(PALM_STATUS.handFailed, "error"));
}

/** Only the latest choice counts: an earlier photo, or its failure, changes nothing any more. */
async function loadPhoto(file: File, fail: (error: unknown) => void): Promise<void> {
  const canvas = byId<HTMLCanvasElement>("mysticPalmCanvas");
  const wanted = wish(canvas);
  try {
    const photo = await openPhoto(file);
    if (!wanted()) return photo.close();
    sample = analyzePixels(drawPhoto(photo, canvas), byId<HTMLSelectElement>("mysticPalmHand").value as Hand);
    showSample(sample);
  } catch (error) {
    if (wanted()) fail(error);
  }
}

function showSample({ all, quality, suggestions }: PalmSample): void {
  const values = [
    `${Math.round(quality)} / 100`,
    Math.round(all.mean),
    all.contrast.toFixed(1),
    `${Math.round(all.edgeDensity * 100)}%`,
  ];
  fill(
    byId("mysticPalmMetrics"),
    html`${PALM_TILES.map((name, tile) => html`<div><small>${name}</small><strong>${values[tile]}</strong></div>`)}`,
  );
  tick((feature) => suggestions[feature]);
  offer(true);
  if (quality < READABLE) setStatus(PALM_STATUS.dim, "warning");
  else setStatus(PALM_STATUS.read, "ready");
}

const boxes = () => [...document.querySelectorAll<HTMLInputElement>("[data-palm-feature]")];

/** Ticks made by the program stand out, so that they get checked. */
function tick(isSeen: (feature: PalmFeature) => boolean): void {
  for (const box of boxes()) {
    box.checked = isSeen(box.dataset.palmFeature as PalmFeature);
    box.closest("label")!.classList.toggle("is-auto-suggested", box.checked);
  }
}

/** A report that was shown belongs to the photo before. */
function offer(isRead: boolean): void {
  byId("mysticPalmCanvas").hidden = !isRead;
  for (const id of ["mysticTalentAnalyze", "mysticTalentClear"]) byId<HTMLButtonElement>(id).disabled = !isRead;
  byId("mysticTalentReport").hidden = true;
}

function renderReport(): void {
  if (!sample) return;
  const features = boxes().flatMap(({ checked, dataset }) => (checked ? [dataset.palmFeature as PalmFeature] : []));
  const { sections, length, meta } = palmReport(features, sample.quality);
  const report = byId("mysticTalentReport");
  const body = byId("mysticTalentReportBody");
  fill(
    body,
    html`${sections.map(([heading, text]) => html`<h5 aria-level="${body.dataset.level}">${heading}</h5><p>${text}</p>`)}`,
  );
  setText("mysticTalentReportMeta", meta);
  report.dataset.reportLength = String(length);
  report.hidden = false;
  setStatus(PALM_STATUS.reported, "ready");
  report.scrollIntoView({ block: "nearest", behavior: prefersReducedMotion() ? "auto" : "smooth" });
}

function clearAll(): void {
  wish(byId("mysticPalmCanvas"));
  sample = undefined;
  byId<HTMLInputElement>("mysticPalmPhoto").value = "";
  byId("mysticPalmMetrics").replaceChildren();
  tick(() => false);
  offer(false);
  setStatus(PALM_STATUS.empty);
}
