/**
 * What the panels last wrote. The page is written from these records, and whoever else needs a panel's texts gets its
 * record, never what stands on the page. Panels are scripts of their own, so the records belong to the page.
 */
const page = globalThis as { __vesperRecords?: Record<string, object> };

/** The panel's one record: the first script that asks for it brings it as it is before anything was written. */
export function panelRecord<T extends object>(panel: string, untouched: T): T {
  page.__vesperRecords ??= {};
  page.__vesperRecords[panel] ??= untouched;
  return page.__vesperRecords[panel] as T;
}

const REWORDED = "vesperlantium:reworded";

/** Puts a paragraph of a panel in other words: on the page, and in the record that the panel hands out. */
export function reword(paragraph: Element, text: string): void {
  paragraph.textContent = text;
  dispatchEvent(new CustomEvent(REWORDED, { detail: { id: paragraph.id, text } }));
}

/** Lets a panel's texts follow when somebody words them anew; `ids` says in which element each of them stands. */
export function followRewording<K extends string>(
  ids: Readonly<Record<K, string>>,
  texts: () => Record<K, string> | null,
): void {
  addEventListener(REWORDED, (event) => {
    const { id, text } = (event as CustomEvent<{ id: string; text: string }>).detail;
    const field = (Object.keys(ids) as K[]).find((key) => ids[key] === id);
    const written = texts();
    if (field && written) written[field] = text;
  });
}
