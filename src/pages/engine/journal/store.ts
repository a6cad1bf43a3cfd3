/** The entries in the browser's database. Each operation opens it anew: phones close what a sleeping page holds open. */
import type { PracticeEntry } from "../../../contract/journal.ts";
import { MAX_ENTRIES, plain, reviewed } from "../../../core/journal/entry.ts";
import { askForLastingStorage, databasesOffered, type ObjectStore, transact } from "../../../platform/database.ts";

export const JOURNAL: ObjectStore = {
  database: "vesperlantium-practice-v1",
  store: "entries",
  keyPath: "id",
  indexes: ["createdAt", "reviewAt"],
  patienceMs: 60_000, // photographs that could not be made smaller
};

export function allEntries(): Promise<PracticeEntry[]> {
  return operate("readonly", (store) => store.getAll());
}

export async function deleteEntry(id: string): Promise<void> {
  await operate("readwrite", (store) => store.delete(id));
}

/** Writes a new entry if there is room. The writing and the counting are one: another tab may save at the same time. */
export async function addEntry(entry: PracticeEntry): Promise<void> {
  askForLastingStorage();
  let full = false;
  await operate("readwrite", (store) => {
    store.add(entry);
    const counting = store.count();
    counting.onsuccess = () => {
      full = counting.result > MAX_ENTRIES;
      if (full) store.transaction.abort();
    };
    return counting;
  }).catch((fault) => {
    throw full ? new Error(`本机最多保存 ${MAX_ENTRIES} 条日志，请先删除旧记录`) : fault;
  });
}

/**
 * Writes what came of an entry, unless somebody else has written there since it was `seen`. The result is the entry as
 * it lies in the database now, and whether that is this outcome.
 */
export async function saveOutcome(
  id: string,
  outcome: string,
  seen: string,
): Promise<{ entry: PracticeEntry; saved: boolean }> {
  let entry: PracticeEntry | undefined;
  let saved = false;
  await operate("readwrite", (store) => {
    const reading: IDBRequest<PracticeEntry | undefined> = store.get(id);
    reading.onsuccess = () => {
      entry = reading.result;
      saved = Boolean(entry) && [seen, plain(outcome)].includes(entry!.outcome ?? "");
      if (!saved) return;
      entry = reviewed(entry!, outcome, new Date());
      store.put(entry);
    };
    return reading;
  });
  if (!entry) throw new Error("没有找到这条日志");
  return { entry, saved };
}

/** What a person can do about the browser's own refusals. */
const SENTENCES: Record<string, string | undefined> = {
  QuotaExceededError: "浏览器的存储空间满了，没有存下。请先腾出空间，再保存一次。",
  DataCloneError: "这个窗口存不下照片，无痕窗口常常这样。不选照片就可以保存。",
};

async function operate<T>(mode: "readonly" | "readwrite", work: (store: IDBObjectStore) => IDBRequest<T>): Promise<T> {
  if (!databasesOffered()) throw new Error("当前浏览器不支持 IndexedDB，无法保存实践日志");
  try {
    return await transact(JOURNAL, mode, work);
  } catch (fault) {
    const sentence = SENTENCES[(fault as Error | null)?.name ?? ""];
    throw sentence ? new Error(sentence) : fault;
  }
}
