import type { GuardianAngelRecord } from "../../../contract/chart.ts";
import { byId, setText } from "../elements.ts";

// filled by guardian's own issue: until then the name alone
export function renderGuardian(guardian: GuardianAngelRecord): void {
  setText("guardianSource", guardian.sheet);
  setText("guardianEnglish", guardian.english);
  setText("guardianVocalized", guardian.vocalizedName);
  setText("guardianHebrewTableLetters", guardian.tableHebrewLetters);
  setText("guardianHebrewTraditionalLetters", guardian.traditionalHebrewLetters);
  setText("guardianK11", `K11 ${guardian.k11.toUpperCase()} · ${guardian.k12}`);
  byId("guardianSection").hidden = false;
}
