/*
 * Starts the vault and publishes it, but just on a page that has the dataVault element.
 */
import { find } from "../../src/pages/engine/frame/elements.ts";
import { startVault } from "../../src/pages/engine/vault/start.ts";
import { vault } from "../../src/pages/engine/vault/vault.ts";
import { publish } from "../../src/platform/publish.ts";

if (find("dataVault")) {
  startVault();
  publish("VesperVault", vault);
}
