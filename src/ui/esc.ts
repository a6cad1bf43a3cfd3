const ENTITIES: Record<string, string> = { "&": "&amp;", "<": "&lt;", ">": "&gt;", '"': "&quot;", "'": "&#39;" };

/** Makes any outside value safe inside markup and attribute values; null and undefined become empty. */
export function esc(value: unknown): string {
  return value === null || value === undefined ? "" : String(value).replace(/[&<>"']/g, (sign) => ENTITIES[sign]!);
}
