/*
 * Keeps a row of linked select boxes in step with the place tree, one box for each level. The
 * single state is `current`, the node chosen at each level; `choices` derives the offered options
 * from it and `renderLevels` writes both to the page. A change by the person, `open` and `choose`
 * each replace `current` and then redraw, but only a change by the person calls `onChange`. Call
 * `open` before `choose`, because the list of countries comes from the tree that `open` stores.
 */
import { fill, html } from "../../../ui/html.ts";
import { $ } from "../frame/dom.ts";
import {
  type ProfileCountryNode,
  type ProfileLocationNode,
  type ProfileLocationTree,
  profileLocationChain,
} from "./places.ts";

const LEVELS = ["country", "province", "city", "district"] as const;
type Level = (typeof LEVELS)[number];
type Chosen = {
  country?: ProfileCountryNode | undefined;
  province?: ProfileLocationNode | undefined;
  city?: ProfileLocationNode | undefined;
  district?: ProfileLocationNode | undefined;
};

const EMPTY: Record<Level, string> = {
  country: "请选择国家 / 地区",
  province: "请选择省 / 州",
  city: "选择城市 / 地区",
  district: "选择区县 / 更具体地点（市中心等）",
};

export const PICK_HINT = "必须从原站地址库逐级选择（省 → 市 → 区县 / 市中心）；直接输入的文字不会参与经纬度计算。";

const option = (value: string, text: string) => html`<option value="${value}">${text}</option>`;

/** The steps country, province, city and district of one dialog. */
export type PlacePicker = {
  /** offers the places, with China chosen and nothing below it */
  open(tree: ProfileLocationTree): void;
  choose(place: ProfileLocationNode): void;
  /** the finest chosen place that a chart can be cast for */
  selected(): { id: string; label: string } | undefined;
};

/** `onChange` is called whenever the person changes a step. */
export function bindPlacePicker(root: HTMLElement, onChange: () => void): PlacePicker {
  let tree: ProfileLocationTree | undefined;
  let current: Chosen = {};
  // Ties a level to its element ids: "city" gives `#pfCity`, from which `#pfCitySelect` and
  // `#pfCityRow` are made, so the dialog's markup must use exactly these ids.
  const name = (level: Level) => `#pf${level[0]!.toUpperCase()}${level.slice(1)}`;
  const select = (level: Level) => $<HTMLSelectElement>(`${name(level)}Select`, root)!;
  const row = (level: Level) => $(`${name(level)}Row`, root)!;

  const choices = (): Record<Level, readonly (ProfileCountryNode | ProfileLocationNode)[]> => ({
    country: tree?.countries ?? [],
    province: current.country?.provinces ?? [],
    city: current.province?.children ?? [],
    district: current.city?.children ?? [],
  });

  function renderLevels() {
    const offered = choices();
    for (const level of LEVELS) {
      const control = select(level);
      const places = offered[level].map((node) => option(node.key, node.short || node.label));
      fill(control, html`${option("", EMPTY[level])}${places}`);
      control.disabled = offered[level].length === 0;
      // Set after the options are filled in, since a select can only take a value it already
      // offers; an unchosen level falls back to the empty option.
      control.value = current[level]?.key ?? "";
    }
    row("country").hidden = offered.country.length <= 1;
    row("city").hidden = offered.city.length === 0;
    row("province").classList.toggle("field--wide", offered.city.length === 0);
    row("district").hidden = offered.district.length === 0;
    showPicked();
  }

  const deepest = () => current.district ?? current.city ?? current.province;

  function showPicked() {
    const line = $("#pfCityPicked", root)!;
    const place = deepest();
    delete line.dataset.ok;
    // A foreign state has an empty id, so it takes the second branch, which asks for a city
    // instead of marking the line as done.
    if (place?.id) {
      line.dataset.ok = "1";
      const kind = { province: "省级地区", city: "城市中心", county: "区县" }[place.level];
      line.textContent = `已选择：${place.label} · ${kind}（原站地点 id：${place.id}）`;
    } else if (place) line.textContent = `已选择：${place.label}（州 / 省级地区）· 请继续选择城市 / 区县。`;
    else line.textContent = PICK_HINT;
  }

  /** Where there is only one way on, it is taken: a municipality opens its districts at once. */
  function autoPickSingle() {
    // Runs from the top down, so a pick made on one line opens the list for the next. A province
    // with one city and several districts gets its city at once and waits at the district; `??=`
    // leaves earlier choices alone.
    const only = <T>(list: readonly T[] = []) => (list.length === 1 ? list[0] : undefined);
    current.province ??= only(current.country?.provinces);
    current.city ??= only(current.province?.children);
    current.district ??= only(current.city?.children);
  }

  for (const [depth, level] of LEVELS.entries()) {
    select(level).addEventListener("change", () => {
      const node = choices()[level].find(({ key }) => key === select(level).value);
      // Only the steps above the changed one survive, because nodes further down belong to the
      // former parent. A new province (depth 1) keeps the country and drops city and district.
      const above = LEVELS.slice(0, depth).map((step) => [step, current[step]]);
      current = { ...Object.fromEntries(above), [level]: node };
      // Skipped for the district, or a lone district would be picked again as soon as the person
      // cleared it.
      if (level !== "district") autoPickSingle();
      renderLevels();
      onChange();
    });
  }

  return {
    open(places) {
      tree = places;
      current = { country: tree.countries[0] };
      renderLevels();
    },
    choose(place) {
      const chain = profileLocationChain(place);
      // The chain begins with the country, so its positions match `LEVELS`; a city gives three
      // entries and leaves the district undefined.
      current = Object.fromEntries(LEVELS.map((level, depth) => [level, chain[depth]]));
      renderLevels();
    },
    selected() {
      const place = deepest();
      return place?.id ? { id: place.id, label: place.label } : undefined;
    },
  };
}
