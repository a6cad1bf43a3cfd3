import type { Door } from "../frame/doors/door.ts";
import type { Section } from "../frame/section.ts";
import { journalSection } from "./markup.ts";

const door: Door = {
  id: "journalPortal",
  label: "MAGUS · ARCHIVUM OPERIS",
  title: "魔法日记",
  note: "记下今晚看见的、梦见的、做过的；过些日子，再回来写后来怎样了。",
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
