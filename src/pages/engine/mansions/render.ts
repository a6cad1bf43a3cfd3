import { COMMON_SOURCES } from "../../../../content/mansions/common.ts";
import type { CourseAddendum, LunarMansionReading } from "../../../contract/mansions.ts";
import { shortDegree } from "../../../core/mansions/degree.ts";
import { find, setText } from "../frame/elements.ts";
import { createTextElement } from "../frame/page.ts";
import { RITUAL_ROWS } from "./rows.ts";

const LOST = "底本缺文；没有可核验内容，不推测、不补造。";

/** Fills a part that a page may do without. */
function fill(id: string, text: string): void {
  const element = find(id);
  if (element) element.textContent = text;
}

const shown = (id: string, visible: boolean) => {
  const element = find(id);
  if (element) element.hidden = !visible;
};

function addendum({ source, title, text, kind, risk }: CourseAddendum): HTMLElement {
  const section = document.createElement("section");
  section.className = "mansion__passage";
  section.append(
    createTextElement("h5", "", `${source} · ${title}`),
    createTextElement("p", "", text),
    createTextElement("small", "", `${kind}；${risk}`),
  );
  return section;
}

/** Shows a reading on the card of the day. */
export function renderMansion(reading?: LunarMansionReading | null): void {
  const card = find("lunarMansionToday");
  if (!card || !reading) return;

  setText("lunarMansionNumber", `第 ${reading.number} 宿`);
  setText("lunarMansionName", reading.name);
  const range = `${shortDegree(reading.start)}–${shortDegree(reading.end)}`;
  setText("lunarMansionRange", `${range} · 月亮 ${shortDegree(reading.longitude)}`);
  setText("lunarMansionScore", reading.score);
  setText("lunarMansionGrade", reading.grade);
  setText("lunarMansionEffect", reading.effect);
  setText("lunarMansionRitual", reading.practice);
  setText("lunarMansionReasons", reading.reasons.join("；"));

  fill("lunarMansionUses", reading.uses.join("；"));
  const { name, variant } = reading;
  fill("lunarMansionVariant", variant === name ? name : `${name}；第四卷异名 ${variant}`);
  for (const { part, id } of RITUAL_ROWS) fill(id, reading.ritual?.[part] || LOST);

  const [i4, iv9] = reading.primarySources;
  fill("lunarMansionI4Zh", i4.translation);
  fill("lunarMansionIV9Zh", iv9.translation);
  fill("lunarMansionI4Latin", i4.original);
  fill("lunarMansionIV9Latin", iv9.original);
  fill("lunarMansionCommonZh", `${COMMON_SOURCES.i4.zh}\n\n${COMMON_SOURCES.iv9.zh}`);
  fill("lunarMansionCommonLatin", `${COMMON_SOURCES.i4.latin}\n\n${COMMON_SOURCES.iv9.latin}`);

  const { level, categories } = reading.risk;
  const risk = `史料安全等级：${level}。涉及：${categories.join("、")}。危险内容仅作历史文献保存，不作为今日实践指引。`;
  setText("lunarMansionRisk", risk);
  shown("lunarMansionRisk", true);
  shown("lunarMansionSteps", reading.ritual !== null);
  shown("lunarMansionMissing", reading.missingText);
  shown("lunarMansionMissingFigure", reading.missingFigure);

  const addenda = find("lunarMansionCourseAddenda");
  if (addenda && !addenda.childElementCount) addenda.append(...reading.courseAddenda.map(addendum));
  card.hidden = false;
}
