/** The browser's object databases: each call opens one, does one transaction in its one store, and closes it. */

export interface ObjectStore {
  database: string;
  store: string;
  /** where a record carries its key; without it the key is given with each write */
  keyPath?: string;
}

/** Some browsers leave an opening unanswered for ever, and a slow disk takes its time. */
const PATIENCE_MS = 10_000;

/**
 * The answer to the last request that `work` makes, once everything is written. When it fails, nothing was written, and
 * nothing will be: what comes too late is taken back.
 */
export function transact<T>(
  { database, store, keyPath }: ObjectStore,
  mode: "readonly" | "readwrite",
  work: (store: IDBObjectStore) => IDBRequest<T>,
): Promise<T> {
  return new Promise((resolve, reject) => {
    const opening = indexedDB.open(database, 1);
    let transaction: IDBTransaction | undefined;
    let late = false;
    const timer = setTimeout(() => {
      late = true;
      try {
        transaction?.abort();
      } catch {
        return; // everything was written at this very moment, and `oncomplete` comes next
      }
      reject(new Error("浏览器的数据库没有回应"));
    }, PATIENCE_MS);
    const settle = (how: () => void) => () => {
      clearTimeout(timer);
      how();
    };
    opening.onupgradeneeded = () => opening.result.createObjectStore(store, keyPath ? { keyPath } : {});
    opening.onerror = settle(() => reject(opening.error));
    opening.onsuccess = () => {
      try {
        if (late) return;
        const running = opening.result.transaction(store, mode);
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
