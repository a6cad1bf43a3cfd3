/** The library's documents. Each is fetched once while the page lives; one that failed is asked for again next time. */
const FILES: Record<string, string> = { names: "divine-names" };
const loads = new Map<string, Promise<unknown>>();

export function loadBook<T>(id: string): Promise<T> {
  const load = loads.get(id) ?? fetchBook(id);
  loads.set(id, load);
  load.catch(() => loads.delete(id));
  return load as Promise<T>;
}

async function fetchBook(id: string): Promise<unknown> {
  const file = Object.hasOwn(FILES, id) ? FILES[id]! : id;
  try {
    const response = await fetch(`assets/library/${file}.json`, { cache: "no-cache" });
    if (response.ok) return await response.json();
  } catch (error) {
    console.error(error); // no connection, or no document
  }
  throw new Error("资料载入失败");
}
