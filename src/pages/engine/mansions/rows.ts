import type { LunarMansionField } from "../../../contract/mansions.ts";
import { html, type Markup } from "../../../ui/html.ts";

/** The element of each text on the card. */
export const MANSION_IDS: Readonly<Record<LunarMansionField, string>> = {
  number: "lunarMansionNumber",
  name: "lunarMansionName",
  score: "lunarMansionScore",
  grade: "lunarMansionGrade",
  ritual: "lunarMansionRitual",
  effect: "lunarMansionEffect",
  reasons: "lunarMansionReasons",
  risk: "lunarMansionRisk",
  materials: "lunarMansionMaterials",
  figure: "lunarMansionFigure",
  inscription: "lunarMansionInscription",
  election: "lunarMansionElection",
  incense: "lunarMansionIncense",
  prayer: "lunarMansionPrayer",
  placement: "lunarMansionPlacement",
  disposal: "lunarMansionDisposal",
  uses: "lunarMansionUses",
  variant: "lunarMansionVariant",
};

/** The historical image step by step, as the card calls each part. */
export const RITUAL_ROWS: readonly (readonly [label: string | Markup, field: LunarMansionField])[] = [
  [html`制像对象<wbr>与材质`, "materials"],
  ["图案", "figure"],
  ["题字位置", "inscription"],
  ["择时", "election"],
  ["熏香", "incense"],
  ["祈词", "prayer"],
  ["携带或放置", "placement"],
  ["后续处置", "disposal"],
  ["完整用途清单", "uses"],
  ["月宿名校对", "variant"],
];
