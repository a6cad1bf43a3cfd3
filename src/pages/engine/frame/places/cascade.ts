/*
 * Drives four dependent select lists that lead from a country to a place. The chosen values live
 * in the lists themselves: `country`, `province` and `city` read them back and look up the
 * matching node. Each list must therefore be filled and set before the next one is shown, and
 * refilling one resets those below it.
 */
import type { CountryNode, DivisionNode, LocationRecord } from "../../../../contract/places.ts";
import { byId } from "../elements.ts";
import { LOCATION_COUNTRIES, resolveLocation } from "./locations.ts";

const NO_PROVINCE = "请先选择州 / 省级地区";
const NO_CITY = "请先选择城市或县级地区";
const SWITCHING = "正在切换国家…";

export type Cascade = ReturnType<typeof createCascade>;

/**
 * Four lists, each narrowing the next: country, state or province, city, district or centre. Their ids begin
 * with the same word. A chosen city always has a chosen place: its centre, until somebody takes a district.
 */
export function createCascade(who: "birth" | "observation", afterProvinces: (country: CountryNode) => void = () => {}) {
  const list = (step: string) => byId<HTMLSelectElement>(who + step);

  // Falls back to the first country when the list holds no known code, so `LOCATION_COUNTRIES`
  // must not be empty.
  const country = () => LOCATION_COUNTRIES.find(({ c }) => c === list("Country").value) ?? LOCATION_COUNTRIES[0]!;
  const province = () => country().k.find(({ c }) => c === list("Province").value);
  const city = () => province()?.k?.find(({ c }) => c === list("City").value);

  // Only sets the list; the provinces stay as they are until `showProvinces` is called.
  const chooseCountry = (code: string) => {
    list("Country").value = code;
    list("Country").disabled = false;
  };

  const showProvinces = (preferred?: string) => {
    const chosen = country();
    fill(list("Province"), chosen.k, "选择州 / 省级地区", preferred);
    list("Province").disabled = false;
    close(list("City"), NO_PROVINCE);
    close(list("Place"), NO_CITY);
    // Runs after the lower lists are closed, so the callback finds them already reset.
    afterProvinces(chosen);
  };

  const showCities = (preferred?: string) => {
    const chosen = province();
    // Without a province the list is left with the hint alone and disabled, and `showPlaces` then
    // closes the last list too.
    fill(list("City"), chosen?.k ?? [], chosen ? "选择城市或县级地区" : NO_PROVINCE, preferred);
    list("City").disabled = !chosen;
    showPlaces();
  };

  const showPlaces = (preferred?: string) => {
    const chosen = city();
    if (!chosen) return close(list("Place"), NO_CITY);
    // Districts are offered only for China; elsewhere the centre is the single choice.
    const inChina = country().c === "CN";
    const centre = { c: chosen.c, n: `${chosen.n}中心` };
    // A wished place counts only if it belongs to the chosen city; otherwise the centre is
    // selected. This is what gives a city a place as soon as it is chosen.
    const wished = preferred ? resolveLocation(preferred) : null;
    fill(
      list("Place"),
      [centre, ...(inChina ? (chosen.k ?? []) : [])],
      inChina ? "选择区县或市中心" : "中心地点",
      wished?.cityCode === chosen.c ? wished.id : centre.c,
    );
    list("Place").disabled = false;
  };

  return {
    country,
    province,
    city,
    place: (): LocationRecord | null => resolveLocation(list("Place").value),
    showProvinces,
    showCities,
    showPlaces,

    /** Begins anew, with China and nothing chosen. */
    reset(): void {
      // The countries have to be filled in first, since a select can't take a value it has no
      // option for.
      fill(list("Country"), LOCATION_COUNTRIES);
      chooseCountry("CN");
      showProvinces();
    },

    /** Shows a place by its id; an unknown one changes nothing. */
    show(code: string): boolean {
      // Resolved before any list is touched, so that a failure leaves the present choice standing.
      const place = resolveLocation(code);
      if (!place) return false;
      chooseCountry(place.countryCode || "CN");
      showProvinces(place.provinceCode);
      showCities(place.cityCode);
      // `showCities` has just selected the centre; this second call is what selects a district. A
      // place of another level is shown as its city's centre.
      if (place.cityCode) showPlaces(place.level === "county" ? place.id : place.cityCode);
      return true;
    },

    /** Closes the lists below the country until its places are there. */
    suspend(): void {
      // The country list stays as it is; `showProvinces` opens the province list again.
      for (const step of ["Province", "City", "Place"]) close(list(step), SWITCHING);
    },
  };
}

function fill(
  list: HTMLSelectElement,
  nodes: readonly Pick<DivisionNode, "c" | "n">[],
  placeholder?: string,
  preferred?: string,
): void {
  // The fourth argument selects the option whose code equals `preferred`. If none does, the
  // browser shows the first option of a single-choice list, which is the placeholder where there
  // is one.
  const options = nodes.map(({ c, n }) => new Option(n, c, false, c === preferred));
  list.replaceChildren(...(placeholder ? [new Option(placeholder, "")] : []), ...options);
}

function close(list: HTMLSelectElement, placeholder: string): void {
  fill(list, [], placeholder);
  list.disabled = true;
}
