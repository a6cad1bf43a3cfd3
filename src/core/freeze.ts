/** Makes a record read-only down to its last list; dates and functions stay as they are. */
export function freezeDeep<T>(value: T): Readonly<T> {
  if (!value || typeof value !== "object" || value instanceof Date || Object.isFrozen(value)) return value;
  Object.freeze(value);
  Object.values(value).forEach(freezeDeep);
  return value;
}
