/** Years of life. A birthday begins to count at 12:00 UTC of its calendar date, wherever the person was born. */
import type { Instant } from "../astronomy.ts";

export function isLeapYear(year: number): boolean {
  return year % 4 === 0 && (year % 100 !== 0 || year % 400 === 0);
}

export function isLeapDay(birthDate: string): boolean {
  return birthDate.endsWith("-02-29");
}

/** Who was born on 29 February has the birthday a day earlier in years without one. */
export function birthdayBoundary(year: number, birthDate: string): Date {
  const [, month, day] = birthDate.split("-").map(Number);
  return new Date(Date.UTC(year, month - 1, isLeapDay(birthDate) && !isLeapYear(year) ? 28 : day, 12));
}

/** The birthdays before and after an instant; one that begins at the instant counts as before. */
export function birthdaysAround(birthDate: string, instant: Instant): { start: Date; end: Date } {
  const year = utcYear(instant);
  const begun = Number(instant) >= Number(birthdayBoundary(year, birthDate)) ? year : year - 1;
  return { start: birthdayBoundary(begun, birthDate), end: birthdayBoundary(begun + 1, birthDate) };
}

/** Completed years, 0 before the birth. */
export function ageAt(birthDate: string, instant: Instant): number {
  return Math.max(0, utcYear(birthdaysAround(birthDate, instant).start) - Number(birthDate.split("-")[0]));
}

export function utcYear(instant: Instant): number {
  return new Date(Number(instant)).getUTCFullYear();
}
