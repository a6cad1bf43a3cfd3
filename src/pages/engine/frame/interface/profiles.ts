/** The members of `VPL_ENGINE` that deal with profiles and places. */
import type { EngineProfiles, ProfileInput, PublicRecord } from "../../../../contract/engine.ts";
import { astronomyReady } from "../../../../core/astronomy.ts";
import { newProfileRecord, publicRecord } from "../../../../core/profiles/record.ts";
import { normalizeBirthDate, normalizeBirthTime, parseBirthInstant } from "../../../../core/time/birth.ts";
import { ensureForeignLocations, LOCATION_INDEX, resolveLocation } from "../places/locations.ts";
import { createProfileId, nameGuardian } from "../profiles/context.ts";
import { makeCurrent } from "../profiles/display.ts";
import { castSound, keepProfile, readName } from "../profiles/form.ts";
import { loadSessionRecords, restoreSavedRecords } from "../profiles/restore.ts";
import { findSavedPerson, readSavedProfiles } from "../profiles/store.ts";
import { state } from "../state.ts";
import { refuseWithoutPlaces, requireProfile } from "./current.ts";

export const profileMembers: EngineProfiles = {
  locations(query, limit) {
    const wanted = String(query ?? "").trim();
    if (!wanted) return [];
    // A limit that is missing, zero or not a number becomes 12, and anything else is held between
    // 1 and 30: 100 gives 30, -5 gives 1.
    const most = Math.min(30, Math.max(1, Number(limit) || 12));
    const found = [];
    for (const { id, label, countryCode } of LOCATION_INDEX.values()) {
      // The search stops at the first matches in the order of the index, so a short limit doesn't
      // mean the best matches.
      if (found.length >= most) break;
      if (label.includes(wanted)) found.push({ id, label, countryCode });
    }
    return found;
  },

  async locationCatalog() {
    // A failed load is swallowed on purpose here: the catalogue then lists whatever the index
    // already holds.
    await ensureForeignLocations().catch(() => {});
    const byLabel = new Intl.Collator("zh-CN").compare;
    return [...LOCATION_INDEX.values()]
      .filter(({ id, latitude, longitude }) => id && Number.isFinite(latitude) && Number.isFinite(longitude))
      .map(({ id, label, countryCode, level }) => ({ id, label, countryCode: countryCode || "", level: level || "" }))
      .sort((a, b) => byLabel(a.label, b.label));
  },

  savedProfiles: () =>
    readSavedProfiles().map(({ id, name, birthDate, birthTime, cityId, savedAt }) => ({
      id,
      name,
      birthDate,
      birthTime,
      cityId,
      savedAt,
    })),

  restoreProfiles() {
    restoreSavedRecords();
    // Records leave this object through `publicRecord`, not as the page's own state.
    return state.sessionRecords.map(publicRecord);
  },

  currentProfile() {
    // Throws before an empty answer could be given while places are awaited. Unlike
    // `requireProfile`, this member doesn't restore stored profiles.
    refuseWithoutPlaces();
    return state.currentRecord && publicRecord(state.currentRecord);
  },

  activateProfile(id) {
    if (!state.sessionRecords.length) restoreSavedRecords();
    // A function rather than a value, because the list has to be searched again after
    // `loadSessionRecords`.
    const held = () => state.sessionRecords.find((one) => one.id === id);
    // Somebody whose foreign places were missing at start-up may be readable by now.
    if (!held()) loadSessionRecords();
    const record = held();
    if (!record) throw new Error("未找到该档案");
    makeCurrent(record);
    return publicRecord(record);
  },

  // Being async, it turns whatever `calculateProfile` throws into a rejected promise.
  calculateProfile: async (input) => calculateProfile(input),

  // The clone lets a caller change the answer without touching the current record. Without a
  // guardian the answer is an empty object; without a profile the call throws.
  guardianFull: () => structuredClone(requireProfile("请先建立档案").guardianAngel ?? {}),
};

/**
 * The checks come first and throw, so a refused input is neither kept nor made current.
 */
function calculateProfile(input: ProfileInput): PublicRecord {
  if (!astronomyReady()) throw new Error("天文计算组件未能载入");
  const place = resolveLocation(String(input?.cityId ?? ""));
  if (!place) throw new Error("请选择出生地点");
  const birthDate = normalizeBirthDate(input.birthDate);
  const birthTime = normalizeBirthTime(input.birthTime);
  const instant = parseBirthInstant(birthDate, birthTime, place);
  if (Number(instant) > Date.now()) throw new Error("出生时间不能晚于当前时间");
  const name = readName(input.name);
  const chart = castSound(instant, place);
  // Looks for the same person by the normalized date and time and the resolved place id, so it has
  // to follow those steps.
  const earlier = findSavedPerson(name, birthDate, birthTime, place.id);
  const whole = { name, birthDate, birthTime, place, chart, earlier, id: createProfileId(), now: Date.now() };
  const record = newProfileRecord(whole, nameGuardian);
  const saved = keepProfile(record);
  makeCurrent(record);
  // A profile that could not be kept is still current and usable; `saved: false` tells the caller
  // that it was not stored.
  return saved ? publicRecord(record) : { ...publicRecord(record), saved: false };
}
