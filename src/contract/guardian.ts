/** The guardian readings as the engine page hands them to the shell: finished markup, shown as it is. */
import type { GuardianAngelRecord, ProfileUser } from "./chart.ts";

export interface GuardianProfile extends ProfileUser {
  id: string;
  dayNight: "日盘" | "夜盘";
}

/** The label of a place that is not known at the moment is empty. */
export interface GuardianProfileRow extends Omit<ProfileUser, "observationCityId"> {
  id: string;
  active: boolean;
}

/** Pictures in the markup are addressed from the engine page, beginning with `./assets/`. */
interface GuardianSections {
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
