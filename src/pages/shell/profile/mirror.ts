import type { PublicRecord } from "../../../contract/engine.ts";
import { state } from "../state.ts";
import { STORE, writeJSON } from "../storage.ts";

/**
 * Takes over the person whose profile the engine made current. Whoever switches or saves calls it before anything
 * is drawn again or loaded anew, or the old birth place would stand under the new name.
 */
export function rememberProfile({ user }: PublicRecord): void {
  Object.assign(state.profile, {
    name: user.name,
    birth: `${user.birthDate} ${user.birthTime}`,
    place: user.cityLabel || "",
  });
  writeJSON(STORE.profile, state.profile);
  state.daily = undefined; // it was the other person's day
}
