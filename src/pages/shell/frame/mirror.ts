import type { PublicRecord } from "../../../contract/engine.ts";
import { kesh } from "./content.ts";
import { state } from "./state.ts";
import { STORE, writeJSON } from "./storage.ts";

/**
 * Takes over the person whose profile the engine made current. Whoever switches or saves calls it before anything
 * is drawn again or loaded anew, or the old birth place would stand under the new name.
 */
export function rememberProfile({ id, user }: PublicRecord): void {
  Object.assign(state.profile, {
    name: user.name,
    birth: `${user.birthDate} ${user.birthTime}`,
    place: user.cityLabel || "",
  });
  Object.assign(kesh().profile.identity, { name: user.name, id: `档案 · ${id.slice(-8)}` });
  writeJSON(STORE.profile, state.profile);
  state.daily = undefined; // it was the other person's day
}
