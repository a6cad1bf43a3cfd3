/**
 * The one table of build tags. An address carries its tag as `?v=…`; the engine's own tag is also the
 * version that people see and that requests report.
 */
export const ASSET_VERSION = "20261009.127";

/** The shell's own build: its main script, the engine bridge and the hidden engine frame go together. */
export const SHELL_BUILD = "20261108-map1";

/** The tag of the tarot core, which every address of a card picture carries. */
export const TAROT_BUILD = "20260913.120";

/** The palm test's own page goes with the script that it runs. */
const PALM_BUILD = "20261031-palm2";

/** The longest address comes first. A script that seldom changes keeps the tag of its last change. */
const TAGS: Record<string, string> = {
  "/assets/angel-messages.js": "20261030-r13",
  "/assets/site-content.js": "20261030-r13",
  "/assets/kesh.js": "",
  "/assets/update.js": "20261031-r39",
  "/assets/book3d.mjs": "20261031-r22",
  "/original/geomancy-core.js": "20261030-g1",
  "/original/practice-tools.js": "20261030-g1",
  "/assets/mystic-talent.js": PALM_BUILD,
  "/palm-talent": PALM_BUILD,
  "/geomancy-original": "20261030-g2",
  "/original/tarot": "20261030-t1",
  "/engine/data-vault.js": "20261030-vault1",
  "/engine/": ASSET_VERSION,
  "/assets/": SHELL_BUILD,
};

/** The address of a served file with its build tag. */
export function tagged(address: string): string {
  const folder = Object.keys(TAGS).find((start) => address.startsWith(start));
  return folder && TAGS[folder] ? `${address}?v=${TAGS[folder]}` : address;
}

/** The one copy of the 3D library that every scene of a page shares. */
export const THREE_ADDRESS = tagged("/engine/3d/three.mjs");
