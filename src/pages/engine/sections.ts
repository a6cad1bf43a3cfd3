import { altar } from "./altar/section.ts";
import { archangels } from "./archangels/section.ts";
import { assistant } from "./assistant/section.ts";
import { angelCalendar } from "./calendar/section.ts";
import { chart } from "./chart/section.ts";
import { compatibility } from "./compare/section.ts";
import { cycles } from "./cycles/section.ts";
import { fortune } from "./fortune/section.ts";
import { birthForm, currentContext, savedPeople } from "./frame/profiles/section.ts";
import type { Section } from "./frame/section.ts";
import { geomancy } from "./geomancy/section.ts";
import { guardianName, guardianResonance, sigil } from "./guardian/section.ts";
import { hourAngels } from "./hours/section.ts";
import { instruments } from "./instruments/section.ts";
import { journal } from "./journal/section.ts";
import { messages } from "./messages/section.ts";
import { natalReading } from "./natal-reading/section.ts";
import { palm } from "./palm/section.ts";
import { psalms } from "./psalms/section.ts";
import { quiz } from "./quiz/section.ts";
import { sky } from "./sky/section.ts";
import { squares } from "./squares/section.ts";
import { tarot } from "./tarot/section.ts";
import { tree } from "./tree/section.ts";
import { vault } from "./vault/section.ts";

/**
 * Every section of the page. Each panel shows its own in this order, and whatever changes, they are drawn in this
 * order. A new section is a folder of its own and a line here.
 */
export const SECTIONS: readonly Section[] = [
  currentContext,
  vault,
  fortune,
  birthForm,
  chart,
  sky,
  guardianName,
  guardianResonance,
  sigil,
  archangels,
  messages,
  compatibility,
  savedPeople,
  palm,
  tree,
  psalms,
  instruments,
  angelCalendar,
  squares,
  hourAngels,
  journal,
  natalReading,
  tarot,
  geomancy,
  altar,
  quiz,
  cycles,
  assistant,
];
