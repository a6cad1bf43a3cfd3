/** From birth data to a whole profile: chart, guardian name and the short form for other pages. */
import type {
  BirthInstant,
  ChartPoint,
  ChartRecord,
  GuardianAngelRecord,
  ProfileRecord,
  PublicUser,
} from "../../contract/chart.ts";
import type { PublicPoint, PublicRecord } from "../../contract/engine.ts";
import type { LocationRecord } from "../../contract/places.ts";
import type { SavedProfile } from "../../contract/profiles.ts";
import { calculateChart } from "../chart/cast.ts";
import { chartIntegrityIssue } from "../chart/integrity.ts";
import { parseBirthInstant } from "../time/birth.ts";
import type { ResolveLocation } from "./saved.ts";

/** Names a chart's guardian; an earlier spoken form is kept. */
export type NameGuardian = (chart: ChartRecord, keptVocalizedName: string) => GuardianAngelRecord;

/** The chart of a birth, or the sentence that says what is wrong with it. */
export function castChecked(instant: BirthInstant, place: LocationRecord): ChartRecord {
  const chart = calculateChart(instant, place);
  const issue = chartIntegrityIssue(chart, place);
  if (issue) throw new Error(issue);
  return chart;
}

export interface NewProfile {
  name: string;
  birthDate: string;
  birthTime: string;
  place: LocationRecord;
  chart: ChartRecord;
  /** the same person as stored before: id, spoken name and observation place stay */
  earlier?: SavedProfile;
  /** chosen while there was no profile; goes before the earlier one */
  observationCityId?: string;
  id: string;
  now: number;
}

export function newProfileRecord(input: NewProfile, nameGuardian: NameGuardian): ProfileRecord {
  const { name, birthDate, birthTime, place, chart, earlier, id, now } = input;
  return {
    id: earlier?.id ?? id,
    savedAt: now,
    user: {
      name,
      birthDate,
      birthTime,
      cityId: place.id,
      cityLabel: place.label,
      observationCityId: input.observationCityId || earlier?.observationCityId || place.id,
    },
    chart,
    guardianAngel: nameGuardian(chart, earlier?.vocalizedName ?? ""),
  };
}

/** A stored person with chart and guardian worked out again. */
export function recordFromSavedProfile(
  saved: SavedProfile,
  resolveLocation: ResolveLocation,
  nameGuardian: NameGuardian,
): ProfileRecord {
  const place = resolveLocation(saved.cityId);
  if (!place) throw new Error("地点不在本地行政区索引中");
  const { name, birthDate, birthTime } = saved;
  const chart = castChecked(parseBirthInstant(birthDate, birthTime, place), place);
  const whole = { name, birthDate, birthTime, place, chart, earlier: saved, id: saved.id, now: saved.savedAt };
  return newProfileRecord(whole, nameGuardian);
}

/** What other pages get of a profile: built anew each time, nothing of it shared. */
export function publicRecord({ id, savedAt, user, chart, guardianAngel }: ProfileRecord): PublicRecord {
  const { sun, moon, ascendant, midheaven, fortune, planets, dayNight, location } = chart;
  return {
    id,
    savedAt,
    user: publicUser(user),
    chart: {
      sun: publicPoint(sun),
      moon: publicPoint(moon),
      ascendant: publicPoint(ascendant),
      midheaven: publicPoint(midheaven),
      fortune: publicPoint(fortune),
      planets: Object.fromEntries(
        Object.entries(planets).map(([key, point]) => [key, publicPoint(point)]),
      ) as PublicRecord["chart"]["planets"],
      dayNight,
      location: location ? { id: location.id, label: location.label } : null,
    },
    guardianAngel: guardianAngel
      ? {
          english: guardianAngel.english,
          hebrew: "",
          vocalizedName: guardianAngel.vocalizedName,
          chord: "",
          sphere: "",
        }
      : null,
  };
}

export function publicUser({ name, birthDate, birthTime, cityId, cityLabel }: ProfileRecord["user"]): PublicUser {
  return { name, birthDate, birthTime, cityId, cityLabel };
}

/** The shell writes its own names of signs; the two texts stay empty. */
function publicPoint(point: ChartPoint | undefined): PublicPoint | null {
  if (!point) return null;
  const { signIndex, degree, minute, longitude } = point;
  return { sign: "", signIndex, degree, minute, longitude, label: "" };
}
