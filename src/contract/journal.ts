/** The practice journal: how its entries lie in the browser, and what other pages get of them. */
import type { SkySnapshot } from "./sky.ts";

export interface PracticePhoto {
  name: string;
  /** a media type; the bytes carry it too */
  type: string;
  blob: Blob;
}

export interface CustomField {
  name: string;
  value: string;
}

/** A stored entry. Instants are ISO texts in UTC. */
export interface PracticeEntry {
  id: string;
  schemaVersion: 1;
  template: string;
  title: string;
  /** what was written at the time */
  interpretation: string;
  /** what came of it */
  outcome: string;
  tags: string[];
  customFields: CustomField[];
  photos: PracticePhoto[];
  /** A plain date is kept as its first moment in UTC. */
  reviewAt: string | null;
  reviewedAt: string | null;
  createdAt: string;
  profileId: string | null;
  profileName: string | null;
  skySnapshot: SkySnapshot | null;
}

/** An entry as the shell lists it; the name is empty without a profile. */
export interface PracticeEntrySummary
  extends Pick<
    PracticeEntry,
    "id" | "template" | "title" | "interpretation" | "outcome" | "tags" | "reviewAt" | "reviewedAt" | "createdAt"
  > {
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
  /** YYYY-MM-DD, YYYY-MM-DDTHH:MM by the device's clock, or empty. */
  reviewAt: string;
}

/** The error of a refused entry names the field that is to blame. */
export type Refusal = Error & { field?: keyof PracticeEntryInput | "photos" };

/** `VesperPracticeDB` */
export interface PracticeJournal {
  /** Names by key. */
  templates: Readonly<Record<string, string>>;
  /** In the order of their ids. */
  list(): Promise<PracticeEntry[]>;
  remove(id: string): Promise<void>;
  save(input?: Partial<PracticeEntryInput>): Promise<PracticeEntry>;
}

/** The members of `VPL_ENGINE` that reach the journal. */
export interface EngineJournal {
  /** The newest first. */
  practiceList(): Promise<PracticeEntrySummary[]>;
  practiceSave(input?: Partial<PracticeEntryInput>): Promise<PracticeEntry>;
  practiceRemove(id: string): Promise<unknown>;
  /** Names by key; empty while the journal is absent. */
  practiceTemplates(): Readonly<Record<string, string>>;
}
