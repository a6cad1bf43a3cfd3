import type { MansionRitual } from "../../../contract/mansions.ts";
import { html, type Markup } from "../../../ui/html.ts";

/** The historical image step by step: what the card calls each part, and the element that holds it. */
export const RITUAL_ROWS: readonly { part: keyof MansionRitual; label: string | Markup; id: string }[] = [
  { part: "materials", label: html`制像对象<wbr>与材质`, id: "lunarMansionMaterials" },
  { part: "figure", label: "图案", id: "lunarMansionFigure" },
  { part: "inscription", label: "题字位置", id: "lunarMansionInscription" },
  { part: "election", label: "择时", id: "lunarMansionElection" },
  { part: "incense", label: "熏香", id: "lunarMansionIncense" },
  { part: "prayer", label: "祈词", id: "lunarMansionPrayer" },
  { part: "placement", label: "携带或放置", id: "lunarMansionPlacement" },
  { part: "disposal", label: "后续处置", id: "lunarMansionDisposal" },
];
