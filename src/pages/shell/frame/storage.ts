/** The shell's storage keys; `session` lies in session storage. */
export const STORE = {
  consent: "kesh.consent.v1",
  prefs: "kesh.prefs.v1",
  records: "kesh.records.v1",
  profile: "kesh.profile.v1",
  session: "kesh.session.v1",
} as const;

/** Storage can be switched off or full: then reading finds nothing, and what is written lasts as long as the page. */
function attempt<T>(access: () => T): T | undefined {
  try {
    return access();
  } catch {
    return undefined;
  }
}

export function readJSON<T>(key: string, fallback: T): T {
  return attempt(() => JSON.parse(localStorage.getItem(key) || "") as T) ?? fallback;
}

export function writeJSON(key: string, value: unknown): void {
  attempt(() => localStorage.setItem(key, JSON.stringify(value)));
}

export function sessionGet(key: string): string | null {
  return attempt(() => sessionStorage.getItem(key)) ?? null;
}

export function sessionSet(key: string, text: string): void {
  attempt(() => sessionStorage.setItem(key, text));
}

export function sessionDel(key: string): void {
  attempt(() => sessionStorage.removeItem(key));
}
