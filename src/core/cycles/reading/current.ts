/** What moves over somebody's birth chart just now, and what that asks of them. */
import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import { POINT_TOPICS } from "../../../../content/cycles/topics.ts";
import type { AspectEvent } from "../../../contract/sky.ts";
import { formatDateTime } from "../format.ts";
import { type CyclesAsked, type Entry, placeName, type Texts } from "./asked.ts";

/**
 * These names are compared with the aspect's own name, character for character. An aspect in
 * neither list gets the neutral wording, so a renamed aspect would lose its tone without an error.
 */
const HARD = ["四分相", "对冲"];
const EASY = ["三分相", "六分相"];
const MOST_EVENTS = 5;

/**
 * Picks one event for the headline and up to five for the list. The two can differ: the list runs
 * by time, while the headline prefers an active event.
 */
export function readCurrent(asked: CyclesAsked): { texts: Texts; events: Entry[] } {
  const { window, events, observation } = asked;
  // Both ends of the window count. Filtering makes a new array, so the sort leaves the caller's
  // events in their order.
  const within = events
    .filter(({ exact }) => exact >= window.start && exact <= window.end)
    .sort((a, b) => Number(a.exact) - Number(b.exact));
  const isActive = ({ active }: AspectEvent) => active;
  // The earliest active event in the window wins, then the earliest one there, then the first
  // active event outside it. If the 3rd holds an inactive event and the 6th an active one, the
  // headline takes the 6th and the list still opens with the 3rd.
  const chosen = within.find(isActive) ?? within[0] ?? events.find(isActive);
  const { title, advice, observe, evidence } = chosen ? told(chosen, asked) : QUIET;
  // A single day rarely holds an exact aspect; what the headline speaks of is still not nothing.
  const listed = within.length || !chosen ? within.slice(0, MOST_EVENTS) : [chosen];
  // The window is shown on the clocks of the place where the person is now, as are the labels of
  // the events.
  const when = [window.start, window.end].map((date) => formatDateTime(date, observation.timeZone));
  return {
    texts: {
      cycleCurrentResult: title,
      cycleCurrentAdvice: advice,
      cycleCurrentObserve: observe,
      cycleCurrentLocation: placeName(observation),
      cycleCurrentDate: when.join(" 至 "),
      cycleCurrentNote: `${evidence} 当前周期复用今日仪表盘的七曜主相位计算。`,
    },
    events: listed.length
      ? listed.map((event) => plainEvent(event, observation.timeZone))
      : [
          {
            title: "近期没有特别强的个人触发",
            body: "这不代表没有事情发生，只是暂时没有一条占星线路需要压过你的现实计划。",
          },
        ],
  };
}

/**
 * Stands in for a told event when none was chosen, and its shape is the return type of told, so
 * both need the same four texts.
 */
const QUIET = {
  title: "这段时间适合稳稳推进原计划",
  advice: "这段时间没有特别突出的提醒。不必为了等一个转机，把正在好好过的日子打乱。",
  observe: "先看睡眠、任务量和真实反馈，再决定是否调整。",
  evidence: "未来扫描范围内没有个人七曜主相位进入显示阈值。",
};

/**
 * Words the headline event by the topic of the birth point that is touched (second), not by the
 * moving planet, which appears only in the evidence. The exact time there uses the birth place's
 * time zone, unlike the list.
 */
function told({ first, second, secondName, aspect, exact }: AspectEvent, { record }: CyclesAsked): typeof QUIET {
  const topic = POINT_TOPICS[second];
  const hard = HARD.includes(aspect.name);
  // Hard is tested first, then easy; what remains is called a point of attention without judging
  // it.
  const mood = hard ? "先处理卡点" : EASY.includes(aspect.name) ? "现在比较好推进" : "近期会更受关注";
  return {
    title: `${topic}：${mood}`,
    advice: hard
      ? `这段时间会把“${topic}”里的卡点放大。先处理最具体的一件事，比反复猜结果更有用。`
      : `这段时间会${EASY.includes(aspect.name) ? "让" : "把"}“${topic}”推到眼前，但机会仍要靠实际行动接住。`,
    observe: `现实里留意：${topic}是否出现新的决定、责任或沟通变化。`,
    evidence: `行运${PLANET_LABELS[first]}${aspect.name}本命${secondName}，精确时间 ${formatDateTime(exact, record.chart.location.timeZone)}。`,
  };
}

/**
 * The short form for the list, with the same three tones as told.
 */
function plainEvent({ second, aspect, exact }: AspectEvent, timeZone?: string): Entry {
  const label = formatDateTime(exact, timeZone);
  const topic = POINT_TOPICS[second];
  if (HARD.includes(aspect.name)) {
    return { label, title: `${topic}需要调整`, body: "先处理最具体的卡点，别在压力最大时同时作太多决定。" };
  }
  if (EASY.includes(aspect.name)) {
    return { label, title: `${topic}更容易推进`, body: "有机会就及时回应，但仍要看现实条件能不能接住。" };
  }
  return { label, title: `${topic}成为重点`, body: "先观察新的决定、责任或沟通是否真的出现。" };
}
