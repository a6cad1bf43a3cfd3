/** What somebody asks of the cycles: a stretch of time and a place. */
import type { RankingPlace } from "../../../contract/astro-map.ts";
import type { ChartPlace, ProfileRecord } from "../../../contract/chart.ts";
import type { AppContext } from "../../../contract/engine.ts";
import { hasCoordinates } from "../../../core/astro-map/places.ts";
import { placeName } from "../../../core/cycles/reading/asked.ts";
import { type CycleWindow, cycleWindow, utcDate } from "../../../core/cycles/window.ts";
import { fill, html } from "../../../ui/html.ts";
import { byId, on } from "../frame/elements.ts";

/** Until somebody sets them, the day is today and the place is where the current person is. */
let dateChosen = false;
let placeChosen = "";
let offered = "";

const field = (id: string) => byId<HTMLInputElement | HTMLSelectElement>(id);

export function listenToSettings(): void {
  on("cycleDate", "change", () => {
    dateChosen = true;
  });
  on("cycleLocation", "change", () => {
    placeChosen = field("cycleLocation").value;
  });
  on("cycleRange", "change", showRange);
  field("cycleDate").value = utcDate(new Date());
  showRange();
}

/** A stretch of one's own begins as a week. */
function showRange(): void {
  const custom = field("cycleRange").value === "custom";
  byId("cycleEndField").hidden = !custom;
  const end = field("cycleEndDate");
  if (custom && !end.value) end.value = utcDate(askedWindow().start, 7);
}

export function askedWindow(): CycleWindow {
  const date = field("cycleDate");
  if (!dateChosen) date.value = utcDate(new Date());
  return cycleWindow(date.value, field("cycleRange").value, field("cycleEndDate").value, new Date());
}

/** Offers the places anew and answers with the one to look at. */
export function askedPlace(context: AppContext, { chart }: ProfileRecord): RankingPlace & ChartPlace {
  const here = context.getObservationLocation() ?? chart.location;
  // Somebody's own places stand first, also while the lists that hold them can't be loaded.
  const places = new Map<string, RankingPlace & ChartPlace>();
  for (const place of [here, chart.location, ...context.getLocationCatalog()]) {
    if (hasCoordinates(place)) places.set(place.id, place);
  }
  const cities = [...places.values()].filter(({ level }) => level === "city" || level === "recommendation-city");
  const ids = new Set([placeChosen, here.id, chart.location.id, ...cities.map(({ id }) => id)]);
  const listed = [...ids].flatMap((id) => places.get(id) ?? []);
  const options = html`${listed.map((place) => html`<option value="${place.id}">${placeName(place)}</option>`)}`;
  const select = field("cycleLocation");
  // Somebody may have the list open: it is written only when it changed.
  if (options.text !== offered) fill(select, options);
  offered = options.text;
  const target = places.get(placeChosen) ?? places.get(here.id) ?? here;
  select.value = target.id;
  return target;
}

/** The settings in one line. */
export function settingsLine(): string {
  const shown = (id: string) => byId<HTMLSelectElement>(id).selectedOptions[0]?.text;
  const date = field("cycleDate").value.replace(/(\d+)-0?(\d+)-0?(\d+)/, "$1年$2月$3日");
  return [date, shown("cycleRange"), shown("cycleLocation")].filter(Boolean).join(" · ");
}
