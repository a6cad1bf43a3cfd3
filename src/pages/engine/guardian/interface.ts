/** The guardian readings for the shell, which shows the same sections as this page. */
import type { ProfileRecord } from "../../../contract/chart.ts";
import type { GuardianModuleView, GuardianProfile, GuardianProfileRow } from "../../../contract/guardian.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import type { Markup } from "../../../ui/html.ts";
import { archangelSection } from "../archangels/markup.ts";
import { archangelMatch } from "../archangels/match.ts";
import { currentOrRestored } from "../frame/interface/current.ts";
import { resolveLocation } from "../frame/places/locations.ts";
import { nameGuardian } from "../frame/profiles/context.ts";
import { readSavedProfiles } from "../frame/profiles/store.ts";
import { nameSection, resonanceSection, sigilSection } from "./markup.ts";
import { nameContents } from "./name.ts";
import { resonanceOf } from "./resonance.ts";
import { sigilPlate } from "./trace.ts";

/**
 * Collects the saved profiles, the current person and four ready sections as plain strings. The
 * name and sigil are written without a guard, so a fault in either fails the whole call, while
 * resonance and archangel each report their own error.
 */
export function guardianModule(): GuardianModuleView {
  const record = currentOrRestored();
  const profiles = readSavedProfiles().map(
    ({ id, name, birthDate, birthTime, cityId }): GuardianProfileRow => ({
      id,
      name,
      birthDate,
      birthTime,
      cityId,
      cityLabel: resolveLocation(cityId)?.label ?? "",
      active: id === record?.id,
    }),
  );
  // The list is built before this check, so a page without a current person still gets the saved
  // profiles to choose from.
  if (!record) return { profile: null, profiles, sections: {} };
  if (!record.chart) throw new Error("档案缺少星盘数据，请重新录入出生档案");

  const { guardianAngel: known, chart } = record;
  // A record may hold a name without its sigil or points. It is then computed again from the
  // chart, with the vocalized name carried over if there is one.
  if (!known?.sigil || !Array.isArray(known.points)) {
    // This writes to the record itself, so whoever holds the same object sees the completed name.
    record.guardianAngel = nameGuardian(chart, known?.vocalizedName ?? "");
  }
  // Read again after the step above, because `known` may still be the incomplete value.
  const { guardianAngel } = record;
  const resonance = attempt(() => resonanceSection(resonanceOf(chart)));
  const archangel = attempt(() => archangelSection(archangelMatch(chart)));
  return {
    profile: profileOf(record),
    profiles,
    sections: {
      guardian: nameSection(nameContents(guardianAngel)).text,
      resonance: resonance.markup,
      sigil: sigilSection(sigilPlate(guardianAngel.sigil)).text,
      archangel: archangel.markup,
    },
    resonanceError: resonance.error,
    archangelError: archangel.error,
    guardian: structuredClone(guardianAngel),
  };
}

function profileOf({ id, user, chart }: ProfileRecord): GuardianProfile {
  // An empty observation city falls back to the birth city, and any chart not marked "day" is
  // labelled as a night chart.
  const { name, birthDate, birthTime, cityId, cityLabel, observationCityId } = user;
  return {
    id,
    name,
    birthDate,
    birthTime,
    cityId,
    cityLabel: cityLabel || "",
    observationCityId: observationCityId || cityId,
    dayNight: chart.dayNight === "day" ? "日盘" : "夜盘",
  };
}

/** A section's markup, or why there is none: one section's fault leaves the others standing. */
function attempt(write: () => Markup): { markup: string; error: string } {
  try {
    // The writer is called inside the try, so faults in the calculation are caught as well as
    // those in the markup. That is why callers pass a function and not a finished section.
    return { markup: write().text, error: "" };
  } catch (fault) {
    return { markup: "", error: sentenceOf(fault, "这一栏暂时算不出来，请核对出生资料。") };
  }
}
