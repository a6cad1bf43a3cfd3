import { sentenceOf } from "../../../../ui/arrive.ts";
import { byId } from "../elements.ts";
import type { Cascade } from "./cascade.ts";
import { ensureForeignLocations } from "./locations.ts";

const LOADING = "正在载入外国县级地点库…";

/** Takes up another country. Its places may have to be loaded first; if the user has moved on by then, nothing changes. */
export async function changeCountry(
  listId: string,
  statusId: string,
  lists: Cascade,
  afterwards: () => void,
): Promise<void> {
  const country = byId<HTMLSelectElement>(listId);
  const requested = country.value;
  const status = byId(statusId);
  const say = (text: string | null, style?: string) => {
    status.textContent = text;
    if (style) status.dataset.state = style;
    else delete status.dataset.state;
  };
  // What an earlier choice waited for, or failed with, is over.
  if (["loading", "error"].includes(status.dataset.state ?? "")) say("");
  lists.suspend();
  afterwards();
  if (requested !== "CN") {
    const before = { text: status.textContent, style: status.dataset.state };
    say(LOADING, "loading");
    try {
      await ensureForeignLocations();
    } catch (fault) {
      say(sentenceOf(fault, "外国地点库载入失败"), "error");
      return;
    }
    // The line said what it had to say; another sentence may have taken its place meanwhile.
    if (status.textContent === LOADING) say(before.text, before.style);
  }
  if (country.value !== requested) return;
  lists.showProvinces();
  afterwards();
}
