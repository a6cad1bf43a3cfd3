/*
 * Publishes mount, unmount and stats together, and exports the first two.
 */
import { publish } from "../../src/platform/publish.ts";
import { mount, stats, unmount } from "../../src/scenes/viewer/mount.ts";

publish("VPL_BOOK3D", { mount, unmount, stats });

export { mount, unmount };
