/*
 * Loads the saved profiles and either explains that two are needed or shows two pickers with a
 * result below. Every change of a picker, a click on the button and the first display run the same
 * comparison, which writes its outcome or its error into the status line.
 */
import type { PublicRecord } from "../../../contract/engine.ts";
import { buildRelationshipMatrix } from "../../../core/compare/matrix.ts";
import { type Compared, comparePeople } from "../../../core/compare/synastry.ts";
import { arrive, sentenceOf } from "../../../ui/arrive.ts";
import { fill } from "../../../ui/html.ts";
import { $ } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import type { Room } from "../frame/room.ts";
import { comparisonHTML } from "./comparison.ts";
import { emptyHTML, formHTML } from "./view.ts";

/** Two saved people side by side: the two newest at once, then whoever is chosen. */
export const compare: Room = {
  open(host) {
    arrive(host, {
      waiting: "正在读取已保存档案…",
      // Without an engine bridge the list is empty, which leads to the empty view and not to the
      // failure sentence.
      load: () => engineBridge()?.restoreProfiles() ?? [],
      show: (people, place) => (people.length < 2 ? fill(place, emptyHTML(people.length)) : showPeople(people, place)),
      failed: "档案读取失败",
    });
  },
};

function showPeople(people: readonly PublicRecord[], host: HTMLElement): void {
  fill(host, formHTML(people));
  const pickers = [$<HTMLSelectElement>("#synFirst", host)!, $<HTMLSelectElement>("#synSecond", host)!];
  const compareChosen = () => {
    // The pickers hold ids as their values; an id that matches nobody gives undefined, which
    // showComparison reports.
    const [first, second] = pickers.map(({ value }) => people.find(({ id }) => id === value));
    showComparison(first, second, host);
  };
  // Both selects offer the same options and start on the first, so without this line the opening
  // comparison would set a person against themselves and end in an error.
  pickers[1]!.value = people[1]!.id;
  for (const picker of pickers) picker.addEventListener("change", compareChosen);
  $("#synCompare", host)!.addEventListener("click", compareChosen);
  compareChosen();
}

function showComparison(first: PublicRecord | undefined, second: PublicRecord | undefined, host: HTMLElement): void {
  const status = $("#synStatus", host)!;
  const place = $("#synResult", host)!;
  try {
    if (!first || !second) throw new Error("请选择两份已保存档案。");
    // Comparing by reference is enough, since both records are found in the same array.
    if (first === second) throw new Error("两份档案不能是同一个人，请重新选择。");
    const result = comparePeople(compared(first), compared(second));
    const names = `${first.user.name} × ${second.user.name}`;
    fill(place, comparisonHTML(names, result, buildRelationshipMatrix(first, second)));
    status.textContent = `比对完成 · ${result.percent}% 适配度`;
    status.dataset.state = "ok";
  } catch (error) {
    // Removes the previous result, so an error never stands above an older pair's score.
    place.replaceChildren();
    status.textContent = sentenceOf(error, "合盘计算失败，请稍后重试。");
    status.dataset.state = "error";
  }
}

/** The guardian's letters are those of the name as it is spoken, or else as it is written. */
function compared({ chart, guardianAngel }: PublicRecord): Compared {
  // An empty spoken name also falls through to the written one. Only A to Z survive after
  // upper-casing: "Ha-Ariel" becomes "HAARIEL", and an accented letter is dropped.
  const name = guardianAngel?.vocalizedName || guardianAngel?.english || "";
  return { chart, letters: name.toUpperCase().replace(/[^A-Z]/g, "") };
}
