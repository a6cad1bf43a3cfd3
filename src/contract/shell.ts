/** The records that the shell page publishes for its own scripts, and those it reads from data files. */

/** `KESH`: the shape of the shell. It is rewritten in place once at boot, before the first view reads it. */
export interface ShellData {
  version: string;
  legal: LegalText;
  volumes: (VolumeRecord | ContentVolume)[];
  home: {
    periods: Choice[];
    kicker: string;
    title: string;
    sub: string;
    gauge: { caption: string; note: string };
    indicators: { name: string; val: string; v: number }[];
    quote: { text: string; meta: string };
    practices: PracticeCard[];
    chartTitle: string;
    chartDesc: string;
  };
  reading: {
    periods: Choice[];
    heroTitle: string;
    heroDesc: string;
    slots: LibrarySlot[];
    reader: { title: string; tocTitle: string; placeholder: string; paras: string[] };
    stats: { v: string; k: string }[];
  };
  records: {
    periods: Choice[];
    method: { title: string; rows: { no: string; t: string; d: string }[] };
    stats: { mastery: number; pending: number; week: number };
    emptyTitle: string;
    emptyDesc: string;
    lessonSlots: { no: string; title: string; desc: string }[];
  };
  profile: {
    periods: Choice[];
    identity: { name: string; id: string; since: string };
    files: { k: string; v: string }[];
    /** `password` says whether one is set; it never holds one. */
    vault: { status: string; password: string; last: string };
  };
  directory: DirectoryGroup[];
}

export interface Choice {
  key: string;
  label: string;
}

export interface LegalText {
  title: string;
  updated: string;
  intro: string;
  sections: { h: string; p: string }[];
}

export interface VolumeRecord {
  id: string;
  /** One Unicode Roman numeral character. */
  roman: string;
  latin: string;
  ghost: string;
  name: string;
  sub: string;
  slots: { no: string; name: string; desc: string }[];
}

export interface LibrarySlot {
  no: string;
  title: string;
  desc: string;
  /** The book of the library that the slot opens; a slot without one opens the placeholder reader. */
  book?: string;
}

export interface DirectoryGroup {
  head: string;
  /** Target and label: a tab, `hub:` and a volume, or a document. */
  items: [target: string, label: string][];
}

/** `SITE_CONTENT`: what takes the place of the structural texts at boot. */
export interface SiteContent {
  disclaimer: readonly string[];
  books: { no: string; title: string; desc: string }[];
  volumes: ContentVolume[];
  practices: PracticeCard[];
  practiceCategories: Choice[];
  modules: HubModuleEntry[];
}

export interface ContentVolume {
  id: string;
  roman: string;
  name: string;
  desc: string;
  slots: { title: string; desc: string }[];
}

export interface PracticeCard {
  icon: string;
  title: string;
  desc: string;
  tag: string;
}

/** One panel of the engine page as the hub offers it. */
export interface HubModuleEntry {
  id: string;
  label: string;
  desc: string;
  items: string[];
}

/** One of the fourteen ritual instruments. */
export interface InstrumentItem {
  id: string;
  name: string;
  latin: string;
  /** Stem of the model's file, or empty. */
  file: string;
  /** Gold tint of the model, 24-bit RGB. */
  color: number;
  /** Address of the picture that shows the correct writing, or empty. */
  writing: string;
  writingAlt: string;
  writingNote: string;
  documentTitle: string;
  desc: string;
  consecration: string;
  modelState: string;
  assetNote: string;
}

export interface Prayer {
  title: string;
  text: string;
}

export interface DivineNameList {
  schemaVersion: 1;
  title: string;
  encoding: string;
  sha256: string;
  scope: string;
  entryCount: number;
  entries: DivineNameEntry[];
}

export interface DivineNameEntry {
  id: string;
  latin: string;
  reference: string;
  /** May be empty. */
  meaning: string;
  sourceLine: string;
  /** The source line in lower case and without white space. */
  searchText: string;
}
