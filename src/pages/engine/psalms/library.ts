import { ASSET_VERSION } from "../../../contract/builds.ts";
import { psalmLibrary } from "../../../core/psalms/library.ts";

/** Fetched with the first psalm that is shown. */
export const loadPsalmLibrary = psalmLibrary(() =>
  fetch(`./assets/psalms-zh-cuv.json?v=${ASSET_VERSION}`, { cache: "no-store" }).catch(() => {
    throw new Error("诗篇正文载入失败，请检查网络后重试");
  }),
);
