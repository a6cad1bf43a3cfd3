import type { ProfileRecord } from "../../../contract/chart.ts";
import type { LocationRecord } from "../../../contract/places.ts";
import type { Markup } from "../../../ui/html.ts";
import type { Door } from "./doors/door.ts";
import type { PanelId } from "./panels/list.ts";

/**
 * What may change under a section:
 * - `start`: everything stands, and the page's other scripts are here, too;
 * - `person`: another profile is shown, or the same one anew; without a profile at start-up, nobody;
 * - `people`: the list of saved profiles;
 * - `place`: where today's sky is watched from;
 * - `day`: the date at that place;
 * - `shown`: the section's panel was opened;
 * - `return`: someone came back to the page on the same day.
 */
export type Followed = "start" | "person" | "people" | "place" | "day" | "shown" | "return";

/** What a section is drawn from. */
export interface Moment {
  record: ProfileRecord | null;
  /** where the profile's sky is watched from */
  place: LocationRecord | null;
  now: Date;
}

/** One section of the page, with everything that the page has to know of it. */
export interface Section {
  /** the element's id; faults are logged under it */
  id: string;
  /** the panel it stands in, after the sections listed before it */
  panel?: PanelId;
  /** written once, when the site is built */
  markup?: () => Markup;
  /** leads to the section; neighbours that name the same door stand behind it together */
  door?: Door;
  /** what it follows: nobody else calls its `draw` */
  follows?: readonly Followed[];
  draw?: (moment: Moment) => unknown;
  /** wires its own controls, once, before anybody is shown */
  listen?: () => void;
  /** functions that other scripts and frames may call on the window */
  operations?: Record<string, unknown>;
}
