/** The guardian readings for the shell, which shows this page's own sections. */
import type { ProfileRecord } from "../../../contract/chart.ts";
import type { GuardianModuleView, GuardianProfile, GuardianProfileRow } from "../../../contract/guardian.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { renderArchangel } from "../archangels/view.ts";
import { find } from "../frame/elements.ts";
import { currentOrRestored } from "../frame/interface/current.ts";
import { resolveLocation } from "../frame/places/locations.ts";
import { nameGuardian } from "../frame/profiles/context.ts";
import { readSavedProfiles } from "../frame/profiles/store.ts";
import { renderGuardianResonance } from "./resonance.ts";
import { renderGuardian } from "./view.ts";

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
  if (!record) return { profile: null, profiles, sections: {} };
  if (!record.chart) throw new Error("档案缺少星盘数据，请重新录入出生档案");

  const { guardianAngel: known, chart } = record;
  if (!known?.sigil || !Array.isArray(known.points)) {
    record.guardianAngel = nameGuardian(chart, known?.vocalizedName ?? "");
  }
  renderGuardian(record.guardianAngel);
  const resonanceError = failureOf(() => renderGuardianResonance(chart));
  const archangelError = failureOf(() => renderArchangel(chart));
  return {
    profile: profileOf(record),
    profiles,
    sections: {
      guardian: markupOf("guardianSection"),
      resonance: resonanceError ? "" : markupOf("guardianResonanceSection"),
      sigil: markupOf("sigilSection"),
      archangel: archangelError ? "" : markupOf("archangelSection"),
    },
    resonanceError,
    archangelError,
    guardian: structuredClone(record.guardianAngel),
  };
}

function profileOf({ id, user, chart }: ProfileRecord): GuardianProfile {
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

function markupOf(id: string): string {
  return find(id)?.outerHTML ?? "";
}

/** What went wrong, or nothing: one section's fault leaves the others standing. */
function failureOf(render: () => void): string {
  try {
    render();
    return "";
  } catch (fault) {
    return sentenceOf(fault, "这一栏暂时算不出来，请核对出生资料。");
  }
}
