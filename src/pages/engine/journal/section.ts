import type { Door } from "../frame/doors/door.ts";
import type { Section } from "../frame/section.ts";
import { journalSection } from "./markup.ts";

const door: Door = {
  id: "journalPortal",
  label: "MAGUS · ARCHIVUM OPERIS",
  title: "魔法日记",
  note: "写下今晚的梦或一次练习，过些日子再回来补上后来。",
  enter: "进入魔法日记",
  room: "journalPortalContent",
  placed: true,
};

/** The journal on the page. Its code belongs to the page's practice tools. */
export const journal: Section = {
  id: "practiceJournal",
  panel: "instrumentsPanel",
  markup: () => journalSection(door),
  door,
};
