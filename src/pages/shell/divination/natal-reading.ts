/*
 * Lets somebody choose a topic and has the engine read the natal chart for it. readingForm makes
 * the markup and bindReadingForm gives it its behaviour, so the second must run after the first
 * stands in the host. Requests reach the engine through engineOrFail, which turns a missing engine
 * into an error that can be shown like any other.
 */
import type { AstrologyReadingView, AstrologyTopic } from "../../../contract/natal-reading.ts";
import { arrive, sentenceOf } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { facts, field } from "../../../ui/parts.ts";
import { $, offerAgain } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";

type Topics = Readonly<Record<string, AstrologyTopic>>;

/** Fetches the topics and lets somebody choose; the engine reads the chart. */
export function renderAstrologyInline(host: HTMLElement): void {
  arrive(host, {
    waiting: "正在读取星盘占卜主题…",
    load: () => engineOrFail().astrologyTopics(),
    show: (topics) => {
      fill(host, readingForm(topics));
      bindReadingForm(host);
    },
    failed: "主题载入失败",
  });
}

export function readingForm(topics: Topics): Markup {
  // The topic's id is the option's value and comes back as topicId in the request; the label is
  // only for the reader.
  const options = Object.entries(topics).map(([id, { label }]) => html`<option value="${id}">${label}</option>`);
  return html`<div class="ask"><div>${field("主题", html`<select id="adTopic">${options}</select>`)}
<div class="ask__act"><button class="btn btn--seal" id="adGenerate" type="button">开始解读</button><p class="practice-status" role="status"></p></div></div></div>
<div id="adResult"></div>`;
}

/**
 * Button and status are looked up once, here, so the form must already be in the host. Topic and
 * result are looked up at each click.
 */
export function bindReadingForm(host: HTMLElement): void {
  const button = $<HTMLButtonElement>("#adGenerate", host)!;
  const status = $(".practice-status", host)!;
  button.addEventListener("click", async () => {
    // The button stays disabled while the engine works, so a second click cannot start another
    // reading meanwhile.
    button.disabled = true;
    status.classList.remove("is-error");
    status.textContent = "正在扫描本命盘与行运…";
    try {
      // Reading the topic and finding the engine both stand inside the try, so a missing engine
      // ends in the status line too.
      const topicId = $<HTMLSelectElement>("#adTopic", host)!.value;
      const reading = await engineOrFail().astrologyReading({ topicId });
      status.textContent = reading.dateKey;
      fill($("#adResult", host)!, readingHTML(reading));
    } catch (error) {
      status.classList.add("is-error");
      status.textContent = sentenceOf(error, "解读失败");
    }
    // Reached after success and failure alike, since the catch does not throw again; otherwise a
    // failed reading would leave the button disabled.
    offerAgain(button);
  });
}

function readingHTML({ topic, methodology, natal, current, future, quality }: AstrologyReadingView): Markup {
  const part = (title: string, text: string) =>
    html`<section class="reading__part"><h2 class="reading__head">${title}</h2><p>${text}</p></section>`;
  const basis = facts([
    ["主题", topic.label],
    ["方法", methodology],
    ["代表性检查", `${quality.total} / ${quality.maximum}`],
  ]);
  return html`<div class="reading"><div class="reading__more">${basis}</div>
<div class="reading__part"><p class="lede">${natal}</p></div>${part("眼下", current)}${part("未来 45 天", future)}</div>`;
}

export function engineOrFail() {
  const engine = engineBridge();
  if (!engine) throw new Error("计算引擎未载入");
  return engine;
}
