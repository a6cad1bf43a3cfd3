/** Everybody whose name may stand on this page, and how their traces are taken out of what leaves it. */
import type { AppContext } from "../../../contract/engine.ts";
import { coarse, hider, type KnownPerson } from "../../../core/assistant/hide.ts";
import { published } from "../../../platform/publish.ts";
import { find } from "../frame/elements.ts";
import { panelRecord } from "../frame/record.ts";

/** Nobody is taken off this list: a comparison stands on the page after both people were deleted. */
export const known = panelRecord("assistant", { people: new Map<string, KnownPerson>() });

/** Whoever is saved, and what the page's own forms say at this moment. */
export function privacy(): (text: string) => string {
  const context = published<AppContext>("VesperAppContext");
  const user = context?.getCurrentRecord()?.user;
  if (!user) return hider([...known.people.values()], entries());
  const places = [user.cityLabel, context?.getObservationLocation()?.label ?? ""];
  const current = { ...user, places: [...places, ...places.flatMap((label) => label.split(" · "))] };
  return hider([...known.people.values(), current], [user.birthTime, ...entries()]);
}

/** The same for what the page has reckoned. What somebody writes keeps its hours. */
export function pagePrivacy(): (text: string) => string {
  const hide = privacy();
  return (text) => coarse(hide(text));
}

function entries(): string[] {
  const form = find<HTMLFormElement>("profileForm");
  const typed = [...(form?.querySelectorAll<HTMLInputElement>("input:not([type=checkbox])") ?? [])]
    .map(({ name, value }) => ({ value: value.trim(), least: name === "name" ? 2 : 3 }))
    .filter(({ value, least }) => value.length >= least);
  const chosen = [form, find("currentContext")]
    .flatMap((host) => [...(host?.querySelectorAll("select") ?? [])])
    .flatMap(({ selectedOptions }) => [...selectedOptions])
    // The country whose language the page speaks tells nothing of a reader, and its name stands in many texts.
    .filter(({ value }) => value && value !== "CN");
  return [...typed.map(({ value }) => value), ...chosen.map(({ text }) => text.trim())];
}
