/** The guardian readings as the engine page hands them to the shell: finished markup, shown as it is. */
import type { GuardianAngelRecord } from "./chart.ts";

export interface GuardianProfile {
  id: string;
  name: string;
  birthDate: string;
  birthTime: string;
  cityId: string;
  cityLabel: string;
  observationCityId: string;
  dayNight: "日盘" | "夜盘";
}

export interface GuardianProfileRow {
  id: string;
  name: string;
  birthDate: string;
  birthTime: string;
  cityId: string;
  /** Empty when the place is not known at the moment. */
  cityLabel: string;
  active: boolean;
}

/** Pictures in the markup are addressed from the engine page, beginning with `./assets/`. */
export interface GuardianSections {
  guardian: string;
  resonance: string;
  sigil: string;
  archangel: string;
}

export interface GuardianModuleView {
  profile: GuardianProfile | null;
  profiles: GuardianProfileRow[];
  sections: GuardianSections | Record<string, never>;
  /** Why a section is missing, or empty. These and `guardian` come only with a profile. */
  resonanceError?: string;
  archangelError?: string;
  guardian?: GuardianAngelRecord;
}
