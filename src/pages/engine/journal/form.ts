/** Writing a new entry. Whatever goes wrong, the words stay in the form. */
import type { PracticeEntryInput, Refusal } from "../../../contract/journal.ts";
import { checkWritten, refuse } from "../../../core/journal/entry.ts";
import { sentenceOf } from "../../../ui/arrive.ts";
import { keepDraft, readDraft } from "../../../ui/draft.ts";
import { holdFocus } from "../../../ui/focus.ts";
import { byId, on } from "../frame/elements.ts";
import { addCustomField, bindCustomFields, customFields } from "./fields.ts";
import { keepEntry } from "./journal.ts";
import { renderJournalEntries } from "./list.ts";
import { readPhotos } from "./photos.ts";
import { bindPrints, chosenPhotos, clearPrints } from "./prints.ts";
import { say, WRITING } from "./status.ts";

const DRAFT = "journal";
const FIELDS = ["template", "title", "interpretation", "outcome", "tags", "reviewAt"] as const;

const control = (field: NonNullable<Refusal["field"]>) =>
  byId<HTMLInputElement>(`journal${field[0]!.toUpperCase()}${field.slice(1)}`);

export function bindForm(): void {
  const form = byId<HTMLFormElement>("journalForm");
  bindCustomFields();
  bindPrints();
  foldOnPhones();
  bringDraft();
  on(form, "submit", saveJournal);
  // An entry is not rewritten later: Enter after a tag must not save it half done.
  on(form.querySelector(".diary__more"), "keydown", (event) => {
    const { key, target } = event as KeyboardEvent;
    if (key === "Enter" && (target as Element).matches("input:not([type=file])")) event.preventDefault();
  });
  on(form, "input", () => {
    keepDraft(DRAFT, { ...written(), custom: JSON.stringify(customFields()) });
    // What was saved is the entry before this one.
    if (byId("journalStatus").matches(".is-success")) say(WRITING);
  });
}

function written(): PracticeEntryInput {
  const texts = FIELDS.map((field) => [field, control(field).value] as const);
  return Object.fromEntries(texts) as Record<(typeof FIELDS)[number], string>;
}

function bringDraft(): void {
  const { custom = "[]", ...texts } = readDraft(DRAFT);
  for (const field of FIELDS) control(field).value = texts[field] ?? control(field).value;
  for (const content of JSON.parse(custom)) addCustomField(content);
}

/** What can be added later is folded away where it would push the button off the screen. */
function foldOnPhones(): void {
  const narrow = matchMedia("(max-width: 860px)");
  const more = byId("journalForm").querySelector<HTMLDetailsElement>(".diary__more")!;
  const follow = () => {
    more.open = !narrow.matches;
  };
  follow();
  on(narrow, "change", follow);
}

async function saveJournal(event: Event): Promise<void> {
  event.preventDefault();
  const giveBack = holdFocus();
  setBusy(true);
  blame();
  say("正在保存…", "gx-loading");
  try {
    const texts = written();
    checkWritten(texts, "请填写当时的观察、解释或过程");
    if (control("reviewAt").validity.badInput) refuse("reviewAt", "复盘提醒要有日期，也要有时间");
    const photos = await readPhotos(chosenPhotos());
    const filled = customFields().filter(({ name, value }) => name || value);
    const { skySnapshot } = await keepEntry({ ...texts, customFields: filled, photos });
    clearForm();
    const sky = skySnapshot ? "当前天象、月相与行星时" : "保存时间（当前没有天象快照）";
    say(`日志已保存，并附加${sky}。`, "is-success");
    void renderJournalEntries();
  } catch (fault) {
    say(sentenceOf(fault, "日志保存失败"), "is-error");
    blame((fault as Refusal | null)?.field);
  } finally {
    setBusy(false);
    if (document.activeElement === document.body) giveBack();
  }
}

/** Nobody goes on writing in what is about to be cleared. */
function setBusy(busy: boolean): void {
  for (const part of byId("journalForm").children as HTMLCollectionOf<HTMLElement>) {
    const button = part.matches(".diary__save") && part.querySelector("button");
    if (button) button.disabled = busy;
    else part.inert = busy;
  }
}

function clearForm(): void {
  byId<HTMLFormElement>("journalForm").reset();
  byId("journalCustomFields").replaceChildren();
  clearPrints();
  keepDraft(DRAFT);
}

/** Marks the field that a refusal is about, if it is about one, and unfolds it. */
function blame(blamed?: Refusal["field"]): void {
  for (const field of [...FIELDS, "photos"] as const) control(field).ariaInvalid = String(field === blamed);
  const fold = blamed && control(blamed).closest("details");
  if (fold) fold.open = true;
}
