/**
 * The reading and tool operations of `VPL_ENGINE`. The page has none of their modules: each call is refused with
 * the module's name.
 */
import type { PracticeEntrySummary } from "../../../contract/journal.ts";
import { moduleOf } from "../frame/interface/forwarded.ts";

export const planetarySquares = (_planet: string, _operation?: string): unknown =>
  moduleOf("PlanetaryIntentionCore", "幻方");
export const tarotMeta = (): unknown => moduleOf("VesperTarotCore", "塔罗");
export const tarotCards = (_deckId: string): unknown => moduleOf("VesperTarotCore", "塔罗");
export const tarotInterpret = (_input: unknown): unknown => moduleOf("VesperTarotCore", "塔罗");
export const tarotDraw = (_input: unknown): unknown => moduleOf("VesperTarotCore", "塔罗");
export const practiceList = async (): Promise<PracticeEntrySummary[]> =>
  moduleOf("VesperPracticeDB", "实践日志").list();
