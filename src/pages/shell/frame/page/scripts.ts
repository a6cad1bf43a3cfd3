import { tagged } from "../../../../contract/builds.ts";

/**
 * The shell's scripts in the order in which they run. Each publishes its object before the next one looks for it;
 * the main script comes last. A page asks only for scripts that exist: add a line together with its file.
 */
const SCRIPTS = [
  "/assets/gate.js", // small, so that nobody waits at the gate for all the rooms
  "/assets/angel-messages.js", // ANGEL_MESSAGES
  "/assets/site-content.js", // SITE_CONTENT
  "/assets/kesh.js", // KESH
  "/assets/update.js", // VPL_UPDATE
  "/assets/engine-bridge.js", // VPL_ENGINE_BRIDGE
  "/assets/app.js",
];

export const scripts = SCRIPTS.map((address) => `<script src="${tagged(address)}"></script>`).join("\n");
