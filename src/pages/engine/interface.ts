/** `VPL_ENGINE`: the one object through which the shell calculates. The order of its members is fixed. */
import type { EngineInterface } from "../../contract/engine.ts";
import { angelCalendar } from "./calendar/interface.ts";
import { relationship } from "./compare/interface.ts";
import { cycleCities, cycleInsight, cycleMapTheme } from "./cycles/interface.ts";
import { daily } from "./fortune/interface.ts";
import { forwardedMembers as forwarded } from "./frame/interface/forwarded.ts";
import { profileMembers as profiles } from "./frame/interface/profiles.ts";
import { geomancy } from "./geomancy/interface.ts";
import { guardianModule } from "./guardian/interface.ts";
import { hourAngels } from "./hours/interface.ts";
import { astrologyReading, astrologyTopics } from "./natal-reading/interface.ts";
import { psalmTalisman } from "./psalms/interface.ts";
import * as readings from "./readings/interface.ts";
import * as tarot from "./tarot/interface.ts";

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
  planetarySquares: readings.planetarySquares,
  relationship,
  psalmTalisman,
  fourWorlds: forwarded.fourWorlds,
  occultistQuiz: forwarded.occultistQuiz,
  occultistResult: forwarded.occultistResult,
  cycleCities,
  cycleInsight,
  vaultStatus: forwarded.vaultStatus,
  vaultGenerate: forwarded.vaultGenerate,
  vaultBackup: forwarded.vaultBackup,
  vaultRestore: forwarded.vaultRestore,
  vaultRestoreMirror: forwarded.vaultRestoreMirror,
  astrologyTopics,
  astrologyReading,
  tarotMeta: tarot.tarotMeta,
  tarotCards: tarot.tarotCards,
  tarotInterpret: tarot.tarotInterpret,
  tarotDraw: tarot.tarotDraw,
  geomancy,
  practiceList: readings.practiceList,
  practiceSave: forwarded.practiceSave,
  practiceRemove: forwarded.practiceRemove,
  practiceTemplates: forwarded.practiceTemplates,
  practiceCount: forwarded.practiceCount,
};
