/** The birth form: from what was typed to the profile on the page. */
import type { ProfileRecord } from "../../../../contract/chart.ts";
import type { LocationRecord } from "../../../../contract/places.ts";
import { MAX_SAVED_RECORDS } from "../../../../contract/profiles.ts";
import { astronomyReady } from "../../../../core/astronomy.ts";
import { castChecked, newProfileRecord } from "../../../../core/profiles/record.ts";
import { validName } from "../../../../core/profiles/saved.ts";
import { normalizeBirthDate, normalizeBirthTime, parseBirthInstant } from "../../../../core/time/birth.ts";
import { sentenceOf } from "../../../../ui/arrive.ts";
import { byId } from "../elements.ts";
import { isolated, revealElement } from "../page.ts";
import { selectedCity } from "../places/pickers.ts";
import { redraw } from "../redraw.ts";
import { state } from "../state.ts";
import { sendTelemetry } from "../telemetry/session.ts";
import { createProfileId, nameGuardian } from "./context.ts";
import { renderRecord } from "./display.ts";
import { forgetErrors, formFields, readField, setFormStatus } from "./form-status.ts";
import { findSavedPerson, noteChange, persistRecords } from "./store.ts";

/**
 * Runs in a fixed order: read the fields, calculate, keep, show. Reading or calculating may throw,
 * and then the list of people is still untouched; the sentence of the error goes to the status
 * line.
 */
export async function handleSubmit(event: Event): Promise<void> {
  event.preventDefault();
  const form = byId<HTMLFormElement>("profileForm");
  const submit = form.querySelector<HTMLButtonElement>("[type=submit]")!;
  // The disabled button is the lock against a second calculation. It is set only after `readForm`
  // succeeds, which is early enough because nothing is awaited before it.
  if (submit.disabled) return;
  forgetErrors();
  try {
    const birth = readForm(form);
    submit.disabled = true;
    form.setAttribute("aria-busy", "true");
    setFormStatus("正在计算星盘与朔望点…");
    // Gives the browser a turn to paint the sentence above before the calculation occupies the
    // thread. The fields have been read by now, so typing during the wait doesn't alter this
    // calculation.
    await new Promise((shown) => setTimeout(shown));
    const record = calculate(birth);
    const saved = keepProfile(record);
    // From here on the profile stands; a view that fails is logged and changes nothing about that.
    isolated("显示档案", () => renderRecord(record));
    redraw("people");
    // Cleared only after `calculate` has put it into the record. A calculation that throws leaves
    // the choice in place for the next attempt.
    state.pendingObservationId = "";
    setFormStatus(successText(birth, saved), "ok");
    isolated("统计", () => sendTelemetry("chart_success"));
    isolated("移到结果", () => {
      const portal = byId("guardianPortal");
      revealElement(portal.dataset.entered === "true" ? byId("guardianSection") : portal);
    });
  } catch (fault) {
    setFormStatus(sentenceOf(fault, "计算失败，请核对输入"), "error");
    isolated("统计", () => sendTelemetry("chart_error", "", "error"));
  } finally {
    // Runs after success and failure alike; otherwise one failed attempt would leave the form
    // locked.
    submit.disabled = false;
    form.removeAttribute("aria-busy");
  }
}

type Birth = ReturnType<typeof readForm>;

/**
 * Stops at the first thing that is wrong, so one field at a time is marked: place, name, date,
 * then time. The later steps need the earlier results, as the instant is worked out from the date,
 * the time and the place.
 */
function readForm(form: HTMLFormElement) {
  if (!astronomyReady()) throw new Error("天文计算组件未能载入，请刷新页面");
  const place = chosenPlace();
  const fields = formFields(form);
  const name = readField(fields.name, readName);
  const birthDate = readField(fields.birthDate, normalizeBirthDate, "出生日期无效，请重新选择");
  const birthTime = readField(fields.birthTime, normalizeBirthTime, "出生时间无效，请重新选择");
  // A failure to form the instant is blamed on the time field, though its value is ignored here; a
  // birth in the future is blamed on the date field below. A birth at exactly the present moment
  // passes.
  const instant = readField(fields.birthTime, () => parseBirthInstant(birthDate, birthTime, place));
  readField(fields.birthDate, () => {
    if (Number(instant) > Date.now()) throw new Error("出生时间不能晚于当前时间");
  });
  return { name, birthDate, birthTime, instant, place };
}

/**
 * Goes through the lists from the widest to the narrowest, since each depends on the one before.
 * The last step asks the picker for the place itself and marks no field.
 */
function chosenPlace(): LocationRecord {
  for (const [id, sentence] of [
    ["birthCountry", "请选择出生国家"],
    ["birthProvince", "请选择出生地的州或省级地区"],
    ["birthCity", "请选择出生城市或县级地区"],
  ] as const) {
    readField(byId<HTMLSelectElement>(id), (code) => {
      if (!code) throw new Error(sentence);
    });
  }
  const place = selectedCity();
  if (!place) throw new Error("请选择出生区县或中心地点");
  return place;
}

/** The trimmed name, or the sentence that asks for one. */
export function readName(value: unknown): string {
  const name = validName(value);
  if (!name) throw new Error("请填写 1 至 40 个字符的姓名或代号");
  return name;
}

/**
 * Must run before `keepProfile`: `findSavedPerson` looks for an earlier profile with this name,
 * date, time and place, and would otherwise search a list that already has the new one. The
 * pending observation place may be empty.
 */
function calculate({ name, birthDate, birthTime, instant, place }: Birth): ProfileRecord {
  const chart = castSound(instant, place);
  const earlier = findSavedPerson(name, birthDate, birthTime, place.id);
  const observationCityId = state.pendingObservationId;
  const id = createProfileId();
  const whole = { name, birthDate, birthTime, place, chart, earlier, observationCityId, id, now: Date.now() };
  return newProfileRecord(whole, nameGuardian);
}

/**
 * Takes the same arguments as `castChecked` and puts a common opening in front of whatever
 * sentence its failure carries.
 */
export function castSound(...birth: Parameters<typeof castChecked>): ReturnType<typeof castChecked> {
  try {
    return castChecked(...birth);
  } catch (fault) {
    throw new Error(`星盘计算结果不完整：${sentenceOf(fault, "请核对出生资料")}`);
  }
}

/** Puts a calculated profile in front of the list and stores it. False when storage refused. */
export function keepProfile(record: ProfileRecord): boolean {
  // A record with the same id is taken out first, so it moves to the front instead of appearing
  // twice. With the list already at `MAX_SAVED_RECORDS`, a new record pushes out the last one.
  const others = state.sessionRecords.filter(({ id }) => id !== record.id);
  state.sessionRecords = [record, ...others].slice(0, MAX_SAVED_RECORDS);
  // The change is noted before the list is written. When writing is refused, the record remains in
  // `state` and the caller warns the user.
  noteChange(record, "calculated");
  return persistRecords();
}

/**
 * Joins up to three parts; the middle one is empty unless the local time occurred twice when the
 * clocks went back.
 */
function successText({ birthDate, birthTime, instant, place }: Birth, saved: boolean): string {
  return [
    `计算好了 · ${place.label}当地时间 ${birthDate} ${birthTime}`,
    instant.dstAmbiguous ? " · 该时刻因夏令时重复，已采用较早一次并保存提示" : "",
    saved ? " · 档案已自动保存，可在「切换档案」中找到" : " · 注意：浏览器不允许保存，这份档案尚未存好，请先备份再关闭",
  ].join("");
}
