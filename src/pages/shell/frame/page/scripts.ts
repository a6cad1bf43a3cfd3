import { tagged } from "../../../../contract/builds.ts";

/**
 * The shell's scripts in the order in which they run. Each publishes its object before the next one looks for it;
 * the main script comes last. A page asks only for scripts that exist: add a line together with its file.
 */
const SCRIPTS = [
  "/assets/angel-messages.js", // ANGEL_MESSAGES
  "/assets/site-content.js", // SITE_CONTENT
  "/assets/kesh.js", // KESH
  "/assets/update.js", // VPL_UPDATE
  "/assets/engine-bridge.js", // VPL_ENGINE_BRIDGE
  "/assets/app.js",
];

/**
 * Scripts loaded as modules. They bring the 3D library with them, so the gate doesn't wait for them: each publishes
 * its object when it has arrived, and who needs it asks again until then.
 */
const MODULES = [
  "/assets/book3d.mjs", // VPL_BOOK3D
];

export const scripts = [
  ...SCRIPTS.map((address) => `<script src="${tagged(address)}"></script>`),
  ...MODULES.map((address) => `<script type="module" async src="${tagged(address)}"></script>`),
].join("\n");
