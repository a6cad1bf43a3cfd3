/** From the features that somebody confirmed to a ranking of talents and the report about it. */
import { CONFIRMED, PHOTO_QUALITY, REPORT_SECTIONS } from "../../../content/palm/report.ts";
import { PALM_FEATURES, type PalmFeature, TALENTS, type TalentId } from "../../../content/palm/talents.ts";
import { clamp } from "../clamp.ts";

export interface RankedTalent {
  id: TalentId;
  label: string;
  score: number;
}

export interface PalmTalentReport {
  ranking: RankedTalent[];
  sections: [heading: string, text: string][];
  /** characters of the six texts */
  length: number;
  meta: string;
}

/** The highest score first; equal ones keep the talents' own order. */
export function scoreTalents(features: readonly PalmFeature[]): RankedTalent[] {
  const confirmed = PALM_FEATURES.filter(({ id }) => features.includes(id));
  return TALENTS.map(({ id, label, score }) => ({
    id,
    label,
    score: clamp(
      confirmed.reduce<number>((sum, { adds }) => sum + (adds[id] ?? 0), score),
      30,
      92,
    ),
  })).sort((a, b) => b.score - a.score);
}

/** `quality` tells how well the photo could be read. */
export function palmReport(features: readonly PalmFeature[], quality: number): PalmTalentReport {
  const ranking = scoreTalents(features);
  const [first, second] = ranking.map(({ id }) => TALENTS.find((talent) => talent.id === id)!);
  const { photo, caution } = PHOTO_QUALITY.find(({ from }) => quality >= from)!;
  const labels = PALM_FEATURES.filter(({ id }) => features.includes(id)).map(({ label }) => label);
  const parts: Record<string, string> = {
    first: first!.label,
    second: second!.label,
    firstTrial: first!.trial,
    secondTrial: second!.trial,
    photo,
    caution,
    features: labels.length ? CONFIRMED.some.replace("{list}", labels.join("、")) : CONFIRMED.none,
  };
  const sections = REPORT_SECTIONS.map(([heading, text]): [string, string] => [
    heading,
    text.replace(/\{(\w+)\}/g, (_, part: string) => parts[part]!),
  ]);
  const length = sections.reduce((sum, [, text]) => sum + [...text].length, 0);
  const meta = `约 ${length} 字 · 图片只在本机内存处理 · 可读度 ${Math.round(quality)}/100`;
  return { ranking, sections, length, meta };
}
