/** The browser's object databases: each call opens one, does one transaction in its one store, and closes it. */

export interface ObjectStore {
  database: string;
  store: string;
  /** where a record carries its key; without it the key is given with each write */
  keyPath?: string;
  /** fields that are indexed, each under its own name */
  indexes?: readonly string[];
  /** for records that a slow disk takes long to write, once the database is open */
  patienceMs?: number;
}

/** Some browsers leave an opening unanswered for ever, and a slow disk takes its time. */
const PATIENCE_MS = 10_000;

/** Whether the browser has such databases at all, at this moment. */
export function databasesOffered(): boolean {
  try {
    return Boolean(globalThis.indexedDB);
  } catch {
    return false; // some browsers refuse even the question
  }
}

let asked = false;

/**
 * Asks the browser, once, not to clear this site's databases when space runs short. Some ask the person and leave it
 * open for as long as they like: the work goes on.
 */
export function askForLastingStorage(): void {
  if (asked) return;
  asked = true;
  const asking = async () => navigator.storage.persist();
  asking().catch(() => {});
}

/**
 * The answer to the last request that `work` makes, once everything is written. When it fails, nothing was written, and
 * nothing will be: what comes too late is taken back.
 */
export function transact<T>(
  { database, store, keyPath, indexes = [], patienceMs = PATIENCE_MS }: ObjectStore,
  mode: "readonly" | "readwrite",
  work: (store: IDBObjectStore) => IDBRequest<T>,
): Promise<T> {
  return new Promise((resolve, reject) => {
    const opening = indexedDB.open(database, 1);
    let transaction: IDBTransaction | undefined;
    let late = false;
    const giveUp = () => {
      late = true;
      try {
        transaction?.abort();
      } catch {
        return; // everything was written at this very moment, and `oncomplete` comes next
      }
      reject(new Error("浏览器的数据库没有回应"));
    };
    let timer = setTimeout(giveUp, PATIENCE_MS);
    const settle = (how: () => void) => () => {
      clearTimeout(timer);
      how();
    };
    opening.onupgradeneeded = () => {
      const created = opening.result.createObjectStore(store, keyPath ? { keyPath } : {});
      for (const field of indexes) created.createIndex(field, field);
    };
    opening.onerror = settle(() => reject(opening.error));
    opening.onsuccess = () => {
      try {
        if (late) return;
        clearTimeout(timer);
        timer = setTimeout(giveUp, patienceMs);
        const running = opening.result.transaction(store, mode, { durability: "strict" });
        transaction = running;
        const request = work(running.objectStore(store));
        running.oncomplete = settle(() => resolve(request.result));
        running.onabort = settle(() => reject(running.error));
      } catch (fault) {
        settle(() => reject(fault))();
      } finally {
        opening.result.close(); // what is underway still ends in peace
      }
    };
  });
}
