import { HONG_KONG_DIVISION, MACAU_DIVISION, TAIWAN_DIVISION } from "../../../content/places/fixed-divisions.ts";
import type { ChinaLocationTotals, DivisionNode } from "../../contract/places.ts";

const FIXED = new Map([TAIWAN_DIVISION, HONG_KONG_DIVISION, MACAU_DIVISION].map((division) => [division.c, division]));

/** Puts our own nodes where the list has them; a list without one of them stays without it. */
export function withFixedDivisions(provinces: readonly DivisionNode[]): DivisionNode[] {
  return provinces.map((province) => FIXED.get(province.c) ?? province);
}

export function countChina(provinces: readonly DivisionNode[]): ChinaLocationTotals {
  const cities = provinces.flatMap((province) => province.k ?? []);
  const counties = cities.flatMap((city) => city.k ?? []);
  return Object.freeze({ provinces: provinces.length, cities: cities.length, counties: counties.length });
}
