import { PEOPLE_RETURNED } from "../../../contract/vault.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { rememberProfile } from "../frame/mirror.ts";
import type { Feature } from "../frame/room.ts";
import { state } from "../frame/state.ts";
import { render } from "../frame/tabs.ts";
import { openVault } from "./dialog.ts";

/** The vault: people's profiles, encrypted, to take along and to bring back. */
export const vault: Feature = {
  start: () => addEventListener(PEOPLE_RETURNED, showReturned),
  actions: { vault: openVault, "vault-setup": openVault },
};

/** The engine has found people whose list was lost; the page may have said that there is nobody. */
async function showReturned(): Promise<void> {
  const current = await engineBridge()
    ?.currentProfile()
    .catch(() => null);
  if (current) rememberProfile(current);
  if (state.unlocked) render();
}
