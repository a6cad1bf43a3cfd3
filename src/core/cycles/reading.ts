/** One whole reading of somebody's cycles. The page is written from it, and so are the summary and what other pages get. */
import type { ProfectionYear } from "./profection.ts";
import type { CyclesAsked, Entry, Texts } from "./reading/asked.ts";
import { readCurrent } from "./reading/current.ts";
import { type LifeStage, readProgression, readStage } from "./reading/life.ts";
import { readMonth } from "./reading/month.ts";
import { type PlaceReading, readPlace } from "./reading/place.ts";
import { readSolarReturn, readYear } from "./reading/year.ts";

export interface CycleReading extends Omit<PlaceReading, "texts"> {
  /** Every single text under the id of the element that shows it. */
  texts: Texts;
  year: ProfectionYear;
  events: Entry[];
  stages: LifeStage[];
  timeline: Entry[];
}

export function readCycles(asked: CyclesAsked): CycleReading {
  const current = readCurrent(asked);
  const year = readYear(asked);
  const month = readMonth(asked);
  const stage = readStage(asked);
  const progression = readProgression(asked);
  const { texts: placeTexts, ...place } = readPlace(asked);
  const now = { label: "现在", title: current.texts.cycleCurrentResult, body: current.texts.cycleCurrentObserve };
  return {
    texts: {
      ...current.texts,
      ...year.texts,
      ...readSolarReturn(asked),
      ...month.texts,
      ...stage.texts,
      ...progression.texts,
      ...placeTexts,
    },
    year: year.year,
    events: current.events,
    stages: stage.stages,
    timeline: [now, year.entry, month.entry, progression.entry],
    ...place,
  };
}
