/**
 * Publishes one module of a page: a frozen object under a fixed name of the window, which the
 * page's other scripts, its frames and its tests call by that name. The same file loads with
 * `require`, where the object is the module's export.
 */
export function publish<T extends object>(name: string, api: T): Readonly<T> {
  const frozen = Object.freeze(api);
  expose({ [name]: frozen });
  if (typeof module === "object" && module) module.exports = frozen;
  return frozen;
}

/** Makes each member a real property of the window; a module that loads twice replaces its own. */
export function expose(members: Record<string, unknown>): void {
  for (const [name, value] of Object.entries(members)) {
    Object.defineProperty(globalThis, name, { value, configurable: true, enumerable: true, writable: true });
  }
}

/** What another script of this page published, or undefined while it is absent. */
export function published<T>(name: string): T | undefined {
  return (globalThis as Record<string, unknown>)[name] as T | undefined;
}

// `module` is a variable of the wrapper that `require` puts around a file, not a global.
declare const module: { exports?: unknown } | undefined;
