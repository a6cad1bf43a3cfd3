/** The three paragraphs that a person reads. */
import type { AstrologyTopic, NatalAspect } from "../../contract/natal-reading.ts";
import type { Transit } from "./aspects.ts";
import type { NatalPlacement } from "./placements.ts";

/**
 * The keys must match the aspect names in the content; a name without an entry would print
 * "undefined" in the paragraph.
 */
const ASPECT_LEADS: Readonly<Record<string, string>> = {
  合相: "最明显的是",
  六分相: "比较好用的是",
  四分相: "最容易卡住的是",
  三分相: "比较好用的是",
  对冲: "最容易卡住的是",
};

/**
 * Needs at least two placements, the most relevant first. The aspect may be absent, and a sentence
 * about steady continuation then takes its place.
 */
export function natalParagraph([dominant, second]: readonly NatalPlacement[], aspect: NatalAspect | undefined): string {
  // When both planets share a house, its field and sign have already been told, so only the second
  // planet's role and manner are added.
  const other =
    second.house === dominant.house
      ? `另一条提醒也指向同一件事：${second.role}；你可能更习惯${second.sign[1]}`
      : ownNeed(second);
  const result = aspect
    ? `${ASPECT_LEADS[aspect.name]}：${aspect.outcome}。`
    : "相关行星没有落入主相位容许度，这一块更像稳定延续，不需要硬套转折。";
  return `先说你关心的部分：${ownNeed(dominant)}；${other}，不符合你的部分不用硬套。${result}`;
}

const ownNeed = ({ houseInfo: [, field, sign], sign: [, manner] }: NatalPlacement) =>
  `你可以留意自己在${field}方面的需要，比如${sign}；这份解读给出的倾向是${manner}`;

export function currentParagraph(active: Transit | null, { proof }: AstrologyTopic, dominant: NatalPlacement): string {
  if (!active) {
    return `眼下这份计算没有给出特别突出的新提醒。先留意${dominant.houseInfo[2]}就行，不必为了等一个转折，把手里的事都放下。现实中有变化，还是要以你亲眼看到的情况为准。`;
  }
  const outcome = active.outcome ?? "先看实际情况有没有变化，再决定要不要调整做法";
  return `眼下可以多留意${proof}。比如，最近是更好沟通了，还是一直卡在同一件小事上？${outcome}。${active.exact}前后可以再回头看看，不代表那时一定会发生什么。`;
}

export function futureParagraph(coming: Transit | null, { proof }: AstrologyTopic): string {
  if (!coming) {
    // The 45 days are fixed wording, so they have to agree with the span of the events handed to
    // buildReading.
    return `在本次查看的未来 45 天里，计算没有筛出特别明显的新提醒。这不等于生活不会有变化；如果${proof}这几件事暂时没有变化，就先按自己的节奏走，不用把每一次小波动都当成命运转折。`;
  }
  const outcome = coming.outcome ?? "看实际情况，再决定下一步怎么走";
  return `接下来可以在${coming.exact}前后留意一下${proof}：${outcome}。比如，把现在的想法记下来，到时看看有没有真的变化。这个日期是计算给出的观察提醒，不是事情一定发生的日子。`;
}
