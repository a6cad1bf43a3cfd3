/** As long as another page may keep everybody waiting: phones put pages to sleep in the middle of their work. */
const PATIENCE_MS = 10_000;

/** Does work of one kind one after another, in all pages and frames of the site together. */
export async function inTurn<T>(kind: string, work: () => Promise<T>): Promise<T> {
  let begun = false;
  try {
    const result = await navigator.locks.request(kind, { signal: AbortSignal.timeout(PATIENCE_MS) }, () => {
      begun = true;
      return work();
    });
    return result as T;
  } catch (fault) {
    if (begun) throw fault;
    return work(); // nobody gives turns here, or the turn never came
  }
}
