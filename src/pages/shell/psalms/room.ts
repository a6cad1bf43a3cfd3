/*
 * Turns a typed name into a psalm number and shows the calculation, then the psalm's text. Typing,
 * Enter, the buttons and the loaded guardian name all lead to `showPsalmOf`. The calculation is
 * done at once and fills the result area; only the verses are awaited, and they land in elements
 * which that filling created. A new calculation therefore first gives up waiting for the earlier
 * text.
 */
import { psalmLibrary } from "../../../core/psalms/library.ts";
import { calculatePsalmTalisman } from "../../../core/psalms/talisman.ts";
import { arrive, sentenceOf, wish } from "../../../ui/arrive.ts";
import { fill } from "../../../ui/html.ts";
import { versesHTML } from "../../../ui/psalms/verses.ts";
import { $ } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import type { Room } from "../frame/room.ts";
import { calculationHTML, panelHTML } from "./view.ts";

const DEFAULT_NAME = "Zevaved";
const CHINESE_REFUSAL = "中文汉字没有原生 Gematria；请先输入自己确认的无声调拼音。";
const TYPING_PAUSE_MS = 450;

const loadPsalms = psalmLibrary(() => fetch("assets/psalms-zh-cuv.json"));

/** The psalm of a name. It begins with the guardian angel's, unless somebody has written another one meanwhile. */
export const psalms: Room = {
  view: panelHTML,
  open(host) {
    const field = $<HTMLInputElement>("#pslName", host)!;
    const guardianButton = $<HTMLButtonElement>("#pslUseGuardian", host)!;
    let pause: ReturnType<typeof setTimeout> | undefined;
    // Set by real typing only. A guardian name that arrives late then enables its button but
    // leaves the typed text alone.
    let isTouched = false;
    let guardian = "";

    function calculate() {
      // Enter or a click may come during the typing pause; without this the same name would be
      // calculated a second time when the timer ends.
      clearTimeout(pause);
      showPsalmOf(field.value.trim(), host);
    }

    function calculateFor(name: string) {
      // Setting the value from code fires no input event, so `isTouched` stays as it is and the
      // calculation has to be started by hand.
      field.value = name;
      calculate();
    }

    field.addEventListener("input", () => {
      isTouched = true;
      clearTimeout(pause);
      pause = setTimeout(calculate, TYPING_PAUSE_MS);
    });
    field.addEventListener("keydown", (event) => {
      // While an input method is composing, Enter confirms the candidate and must not start a
      // calculation.
      if (event.key !== "Enter" || event.isComposing) return;
      event.preventDefault();
      calculate();
    });
    $("#pslCalc", host)!.addEventListener("click", calculate);
    guardianButton.addEventListener("click", () => calculateFor(guardian));

    arrive(field, {
      load: guardianName,
      show(name) {
        guardian = name;
        guardianButton.disabled = !name;
        if (!isTouched) calculateFor(name || DEFAULT_NAME);
      },
      failed: "",
      // Without a guardian the page still begins with a psalm, that of the default name, unless
      // typing has begun.
      fail: () => !isTouched && calculateFor(DEFAULT_NAME),
    });
    // Cancels a pending calculation, so that it does not run after the room has been left.
    return () => clearTimeout(pause);
  },
};

/** The name of the current person's guardian angel as it is spoken; without a person, nothing. */
async function guardianName(): Promise<string> {
  const bridge = engineBridge();
  // The saved profiles are restored before the current one is asked for. Without an engine or a
  // person the chain ends in an empty object, and so in an empty name.
  await bridge?.restoreProfiles();
  const { vocalizedName, english } = (await bridge?.currentProfile())?.guardianAngel ?? {};
  return vocalizedName || english || "";
}

function showPsalmOf(name: string, host: HTMLElement): void {
  const status = $("#pslStatus", host)!;
  const place = $("#pslResult", host)!;
  const say = (sentence: string, state: "ok" | "error") => {
    status.textContent = sentence;
    status.dataset.state = state;
    place.hidden = state === "error";
    $("#pslName", host)!.setAttribute("aria-invalid", String(state === "error"));
  };
  wish(place); // an earlier psalm's text is no longer awaited
  try {
    // Thrown rather than returned, so that an empty name takes the same path as a refused one:
    // message, hidden result, field marked invalid.
    if (!name) throw new Error("请输入希伯来姓名或已确认的拉丁拼写。");
    const result = calculatePsalmTalisman(name, CHINESE_REFUSAL);
    // Must come before `showText`, which looks for the verse elements inside this markup.
    fill(place, calculationHTML(result));
    say(`计算完成 · ${result.steps.length} 个希伯来辅音 · 对应第 ${result.psalmId} 篇`, "ok");
    showText(result.psalmId, place);
  } catch (error) {
    say(sentenceOf(error, "护符诗篇计算失败"), "error");
  }
}

function showText(psalmId: number, place: HTMLElement): void {
  const verses = $("#pslText", place)!;
  const source = $("#pslTextSource", place)!;
  arrive(place, {
    load: loadPsalms,
    show({ source: { title, numbering }, psalms }) {
      // Psalm numbers start at one and the list at zero: psalm 23 is at index 22.
      fill(verses, versesHTML(psalms[psalmId - 1]!.verses));
      source.textContent = `${title} · ${numbering}`;
    },
    failed: "对应正文载入失败",
    fail(sentence) {
      verses.textContent = `${sentence}，请刷新页面后重试。`;
      source.textContent = "正文载入失败";
    },
  });
}
