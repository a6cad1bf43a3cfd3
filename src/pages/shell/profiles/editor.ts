/*
 * Runs the dialog in which a birth profile is entered, calculated and stored. The birth selects
 * and the place picker are bound first, and the place catalogue is then fetched while the dialog
 * can already be used. Saving checks name, place and engine in that order, has the engine
 * calculate, takes over the result and redraws the page. All messages share one status line, whose
 * text and state later steps compare before clearing it.
 */
import type { PublicRecord } from "../../../contract/engine.ts";
import { clockRanAhead } from "../../../core/time/summer-clock.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { $, offerAgain } from "../frame/dom.ts";
import { type EngineBridge, engineBridge } from "../frame/engine-bridge.ts";
import { rememberProfile } from "../frame/mirror.ts";
import { openModal } from "../frame/modal.ts";
import { state } from "../frame/state.ts";
import { render } from "../frame/tabs.ts";
import { toast } from "../frame/toast.ts";
import { bindBirthMoment } from "./birth-moment.ts";
import { editorBody, editorFooter } from "./editor-form.ts";
import { buildProfileLocationTree } from "./places.ts";
import { bindPlacePicker, type PlacePicker } from "./places-picker.ts";

const NO_ENGINE = "计算引擎未加载，请通过 HTTP 部署后使用。";
/**
 * Also compared with the status line in mended, so showing and clearing must use this same
 * constant.
 */
const NAME_MISSING = "请填写姓名或代号。";
const PLACE_MISSING = "请按「省 → 市 → 区县」逐级选择出生地点。";
type Say = (text: string, kind?: "error" | "ok" | "loading") => void;

/** The one place where a birth profile is entered or calculated anew. */
export function editProfileModal(): void {
  const close = openModal({
    kicker: "NATIVITY · 原站计算",
    title: "出生档案",
    sub: "出生档案用于守护天使等先天灵性内容；每日运势/神秘学仪表盘请另建一份现居地档案。",
    body: editorBody(state.profile.name),
    footer: editorFooter,
    onMount(host) {
      // Answers that come after the dialog has gone still find its own fields, never those of a later one.
      const root = $(".modal", host)!;
      const status = $("#pfStatus", root)!;
      const say: Say = (text, kind) => {
        status.textContent = text;
        if (kind) status.dataset.state = kind;
        else delete status.dataset.state;
      };
      const moment = bindBirthMoment(root, state.profile.birth, new Date());
      /** A refusal goes as soon as its cause is mended; other errors stay until something else is said. */
      const mended = (field: HTMLElement, refusal: string) => {
        field.removeAttribute("aria-invalid");
        if (status.textContent === refusal) say("");
      };
      const provinces = $("#pfProvinceSelect", root)!;
      // The callback reads places, which is assigned only when bindPlacePicker returns, so the
      // picker must not call it while binding.
      const places = bindPlacePicker(root, () => {
        if (status.dataset.state === "ok") say("");
        if (places.selected()) mended(provinces, PLACE_MISSING);
      });
      const noteSummerClock = () => {
        const { birthDate, birthTime } = moment();
        // An empty country select counts as "CN".
        const country = $<HTMLSelectElement>("#pfCountrySelect", root)!.value || "CN";
        const ahead = country === "CN" && clockRanAhead(birthDate, birthTime, places.selected()?.id ?? "");
        $("#pfSummerClock", root)!.hidden = !ahead;
      };
      // Change events bubble, so one listener serves all selects. The day list has been rebuilt on
      // the select itself by then, and moment() reads the new days.
      root.addEventListener("change", noteSummerClock);
      noteSummerClock();
      const nameField = $<HTMLInputElement>("#pfName", root)!;
      nameField.addEventListener("input", () => {
        if (nameField.value.trim()) mended(nameField, NAME_MISSING);
      });
      const button = $<HTMLButtonElement>("#pfSave", root)!;

      button.addEventListener("click", async () => {
        const refuse = (text: string, field: HTMLElement) => {
          say(text, "error");
          field.setAttribute("aria-invalid", "true");
          field.focus();
        };
        const name = nameField.value.trim();
        const place = places.selected();
        // Looked up at the click, so an engine that became ready after the dialog opened is found.
        const bridge = engineBridge();
        if (!name) return refuse(NAME_MISSING, nameField);
        if (!place) return refuse(PLACE_MISSING, provinces);
        if (!bridge) return say(NO_ENGINE, "error");
        // Stops a second click from starting another calculation; after a failure offerAgain
        // follows.
        button.disabled = true;
        say("正在用原站代码计算星盘与守护天使…", "loading");
        try {
          const record = await bridge.calculateProfile({ name, ...moment(), cityId: place.id });
          // Comes before render, which would otherwise draw the previous person's data.
          rememberProfile(record);
          close();
          render();
          toast(savedNotice(record));
        } catch (error) {
          offerAgain(button);
          say(sentenceOf(error, "计算失败，请核对输入"), "error");
        }
      });

      const bridge = engineBridge();
      // Checked again once the places are in, because the chosen place is part of the summer clock
      // question.
      if (bridge) offerPlaces(root, bridge, places, say).then(noteSummerClock);
      else say(NO_ENGINE, "error");
    },
  });
}

function savedNotice({ saved, guardianAngel }: PublicRecord): string {
  // Only an explicit false brings the warning; the chart was calculated all the same.
  return saved === false
    ? "星盘已计算 · 注意：浏览器不允许保存，这份档案尚未存好，请先备份再关闭"
    : `档案已保存 · ${guardianAngel?.english || "星盘已计算"}`;
}

/** Fetches the catalogue and returns to the place of the current profile, if it still has one. */
async function offerPlaces(root: HTMLElement, bridge: EngineBridge, places: PlacePicker, say: Say) {
  // Started before the catalogue is awaited, so both run side by side. A failure here becomes null
  // and merely costs the current profile's own place data.
  const known = bridge.currentProfile().catch(() => null);
  try {
    const tree = buildProfileLocationTree(await bridge.locationCatalog());
    if (tree.byId.size === 0) return say("原站地址库未返回可用地点，请稍后重试。", "error");
    const user = (await known)?.user; // before the places are offered, or it would undo a quick choice
    places.open(tree);
    // The id is tried first. Without a user it becomes the text "undefined", and the label
    // decides, or the remembered place if there is no label.
    const place = tree.byId.get(String(user?.cityId)) ?? tree.byLabel.get(user?.cityLabel || state.profile.place);
    if (!place) return;
    places.choose(place);
    // Said after choosing, since the picker's callback clears a status of kind "ok".
    say(`已回填当前档案地点（${place.label}），可逐级修改后重新计算。`, "ok");
  } catch (error) {
    say(sentenceOf(error, "地址库载入失败"), "error");
    // The single option has an empty value, so it shows the failure without standing for a place.
    $("#pfProvinceSelect", root)!.replaceChildren(new Option("地址库载入失败", ""));
  }
}
