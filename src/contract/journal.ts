/** The practice journal as the engine page hands it to the shell. */

/** Instants are ISO texts in UTC. */
export interface PracticeEntrySummary {
  id: string;
  template: string;
  title: string;
  interpretation: string;
  outcome: string;
  tags: string[];
  /** A plain date is kept as its first moment in UTC. */
  reviewAt: string | null;
  reviewedAt: string | null;
  createdAt: string;
  /** Empty without a profile. */
  profileName: string;
  hasPhotos?: boolean;
}

export interface PracticeEntryInput {
  template: string;
  title: string;
  interpretation: string;
  outcome: string;
  /** Separated by commas. */
  tags: string;
  /** YYYY-MM-DD, or empty. */
  reviewAt: string;
}

/** A stored entry, as far as other modules read it. */
export interface PracticeEntry extends Omit<PracticeEntrySummary, "tags" | "profileName" | "hasPhotos"> {
  tags?: string[];
  profileName?: string;
  photos?: readonly unknown[];
}

/** The members of `VPL_ENGINE` that reach the journal. */
export interface EngineJournal {
  practiceList(): Promise<PracticeEntrySummary[]>;
  practiceSave(input: PracticeEntryInput): Promise<PracticeEntry>;
  practiceRemove(id: string): Promise<unknown>;
  /** Names by key; empty while the journal is absent. */
  practiceTemplates(): Record<string, string>;
}
