/** `VPL_ENGINE`: the one object through which the shell calculates. The order of its members is fixed. */
import type { EngineInterface } from "../../contract/engine.ts";
import { angelCalendar } from "./calendar/interface.ts";
import { relationship } from "./compare/interface.ts";
import { cycleCities, cycleInsight, cycleMapTheme } from "./cycles/interface.ts";
import { daily } from "./fortune/interface.ts";
import { profileMembers as profiles } from "./frame/interface/profiles.ts";
import { fourWorlds } from "./gematria/interface.ts";
import { geomancy } from "./geomancy/interface.ts";
import { guardianModule } from "./guardian/interface.ts";
import { hourAngels } from "./hours/interface.ts";
import { journalMembers as journal } from "./journal/interface.ts";
import { astrologyReading, astrologyTopics } from "./natal-reading/interface.ts";
import { psalmTalisman } from "./psalms/interface.ts";
import { occultistQuiz, occultistResult } from "./quiz/interface.ts";
import { planetarySquares } from "./squares/interface.ts";
import * as tarot from "./tarot/interface.ts";
import { vaultMembers as vault } from "./vault/interface.ts";

/**
 * Members are listed by name, not spread from their groups, so something added to `profiles`,
 * `vault`, `journal` or `tarot` stays out of the shell's reach until it is entered here, and a
 * group's own order can't disturb this one. The type makes a forgotten or unknown member a compile
 * error. The values are taken once, as the module loads. A function called through this object has
 * `engine` as its `this`, not the group it came from, so it must not lean on `this` to find its
 * neighbours; the journal's members are arrow functions and don't.
 */
export const engine: EngineInterface = {
  version: 1,
  locations: profiles.locations,
  locationCatalog: profiles.locationCatalog,
  savedProfiles: profiles.savedProfiles,
  restoreProfiles: profiles.restoreProfiles,
  currentProfile: profiles.currentProfile,
  activateProfile: profiles.activateProfile,
  calculateProfile: profiles.calculateProfile,
  daily,
  angelCalendar,
  hourAngels,
  cycleMapTheme,
  guardianFull: profiles.guardianFull,
  guardianModule,
  planetarySquares,
  relationship,
  psalmTalisman,
  fourWorlds,
  occultistQuiz,
  occultistResult,
  cycleCities,
  cycleInsight,
  vaultStatus: vault.vaultStatus,
  vaultGenerate: vault.vaultGenerate,
  vaultBackup: vault.vaultBackup,
  vaultRestore: vault.vaultRestore,
  vaultRestoreMirror: vault.vaultRestoreMirror,
  astrologyTopics,
  astrologyReading,
  tarotMeta: tarot.tarotMeta,
  tarotCards: tarot.tarotCards,
  tarotInterpret: tarot.tarotInterpret,
  tarotDraw: tarot.tarotDraw,
  geomancy,
  practiceList: journal.practiceList,
  practiceSave: journal.practiceSave,
  practiceRemove: journal.practiceRemove,
  practiceTemplates: journal.practiceTemplates,
  practiceCount: () => 0,
};
