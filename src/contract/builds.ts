/**
 * The one table of build tags. An address carries its tag as `?v=…`; the engine's own tag is also the
 * version that people see and that requests report.
 */
export const ASSET_VERSION = "20261009.127";

/** The shell's own build: its main script, the engine bridge and the hidden engine frame go together. */
export const SHELL_BUILD = "20261108-map1";

const TAGS: Record<string, string> = {
  "/engine/": ASSET_VERSION,
  "/assets/": SHELL_BUILD,
};

/** The address of a served file with its build tag. */
export function tagged(address: string): string {
  const folder = Object.keys(TAGS).find((start) => address.startsWith(start));
  return folder ? `${address}?v=${TAGS[folder]}` : address;
}

/** The one copy of the 3D library that every scene of a page shares. */
export const THREE_ADDRESS = tagged("/engine/3d/three.mjs");
