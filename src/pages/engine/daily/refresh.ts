/** Everything on the page that depends on the date. */

// filled by daily's own issue
export function refreshDateSensitiveContent(_now: Date, _force = false): boolean {
  return false;
}

// filled by daily's own issue
export function scheduleDailyRefresh(): void {}
