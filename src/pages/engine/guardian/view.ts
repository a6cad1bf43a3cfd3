import type { GuardianAngelRecord, GuardianPointKey } from "../../../contract/chart.ts";
import { englishTableToHebrew } from "../../../core/guardian/vocalize.ts";
import { byId, setText } from "../frame/elements.ts";
import { createTextElement } from "../frame/page.ts";
import { animateSigil } from "./sigil.ts";

const POSITION_LABELS: Record<GuardianPointKey, string> = {
  prenatal: "出生前朔望",
  fortune: "福点",
  ascendant: "上升",
  moon: "月亮",
  sun: "太阳",
};

/** Shows the name and sets its sigil drawing. */
export function renderGuardian(guardian: GuardianAngelRecord): void {
  const positions = guardian.points.map(guardianPosition);
  setText("guardianSource", guardian.sheet);
  setText("guardianEnglish", guardian.english);
  setText("guardianVocalized", guardian.vocalizedName);
  setText("guardianHebrewTableLetters", guardian.tableHebrewLetters);
  setText("guardianHebrewTraditionalLetters", guardian.traditionalHebrewLetters);
  setText("guardianK11", `K11 ${guardian.k11.toUpperCase()} · ${guardian.k12}`);
  byId("guardianPositions").replaceChildren(...positions);
  byId("guardianSection").hidden = false;
  byId("sigilSection").hidden = false;
  animateSigil(guardian.sigil);
}

function guardianPosition({ key, lookup }: GuardianAngelRecord["points"][number]): HTMLElement {
  const code = lookup.genius.code.toUpperCase();
  const letter = createTextElement("b", "", "");
  const hebrew = createTextElement("span", "", englishTableToHebrew(code));
  hebrew.lang = "he";
  letter.append(hebrew, createTextElement("i", "", ` · ${code}`));
  const degree = createTextElement("small", "", lookup.key);
  degree.dir = "ltr";
  const position = document.createElement("li");
  position.append(createTextElement("span", "", POSITION_LABELS[key]), degree, letter);
  return position;
}
