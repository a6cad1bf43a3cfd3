/** The five cities of a theme. */
import type { CycleCityList, InsightItem } from "../../../contract/cycles.ts";
import { arrive } from "../../../ui/arrive.ts";
import { declareMarkup, fill, html, type Markup } from "../../../ui/html.ts";
import { kvRow } from "../../../ui/parts.ts";
import { $ } from "../frame/dom.ts";
import { state } from "../frame/state.ts";
import { toast } from "../frame/toast.ts";
import { cycleEngine, showFailure } from "./engine.ts";
import { chooseTheme, onTheme, themeLabel } from "./themes.ts";

/**
 * First load of the whole view; later theme changes go through the handler set in showCities and
 * refresh only parts of it.
 */
export function openCities(host: HTMLElement): void {
  arrive(host, {
    waiting: "正在读取原站周期与地点计算结果…",
    // The theme is read when the load runs, not when this function is defined.
    load: () => cycleEngine().cycleCities(state.cycleTheme),
    show: showCities,
    failed: "城市排行失败",
    fail: showFailure,
  });
}

function showCities(answer: CycleCityList, host: HTMLElement): void {
  fill(host, citiesView(answer));
  // Has to follow the fill, because the theme choices are part of the markup just written.
  chooseTheme(answer.theme, host);
  onTheme(host, (theme) => {
    // Only the list is handed over as the place to load into. The profile line and the theme
    // choices stay as they are, and a failure goes to a toast instead of the error block with its
    // profile button.
    arrive($("#cycleCitiesItems", host), {
      load: () => cycleEngine().cycleCities(theme),
      show(found, list) {
        fill(list, rowsView(found.items));
        // The name, the note and the marked choice all follow the theme named in the answer, so
        // they agree with the rows above them.
        fill($("#cycleChosenTheme", host)!, html`${themeLabel(found.theme)}`);
        fill($("#cycleCityThemeNote", host)!, themeNote(found.theme));
        chooseTheme(found.theme, host);
      },
      failed: "城市主题切换失败",
      fail: toast,
    });
  });
}

function citiesView({ theme, items, themesHTML, profile }: CycleCityList): Markup {
  const unknown = "未填写";
  // Without a profile all three parts read as not filled in; with one, an empty name or city is
  // replaced on its own.
  const birth = profile ? `${profile.birthDate} ${profile.birthTime}` : unknown;
  const person = [profile?.name || unknown, birth, profile?.cityLabel || unknown].join(" · ");
  return html`<dl class="chosen indented"><div><dt>当前档案</dt><dd>${person}</dd></div><div><dt>当前主题</dt><dd id="cycleChosenTheme">${themeLabel(theme)}</dd></div></dl>
${declareMarkup(themesHTML)}
<dl class="kv" id="cycleCitiesItems">${rowsView(items)}</dl>
<small id="cycleCityThemeNote">${themeNote(theme)}</small>`;
}

const themeNote = (theme: string) => html`当前主题：${themeLabel(theme)}。与前五城市推荐同源。`;

function rowsView(items: readonly InsightItem[]): Markup {
  const cities = rankedCities(items);
  if (!cities.length) return html`<div class="plate">暂无城市结果。</div>`;
  return html`${cities.map(({ label, text }) => kvRow(label, text))}`;
}

/** The cities among the items. Their texts begin with the rank, which the rows show already. */
export function rankedCities(items: readonly InsightItem[]): InsightItem[] {
  // Keeps only labels that begin with "第" and a space, so other items of the answer are left out.
  // The text loses a leading rank of exactly two digits and a line break: "03\nABC" becomes "ABC",
  // while "3\nABC" stays whole.
  return items
    .filter(({ label }) => label.startsWith("第 "))
    .map(({ label, text }) => ({ label, text: text.replace(/^\d\d\n/, "") }));
}
