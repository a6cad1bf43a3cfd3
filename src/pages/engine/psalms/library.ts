import { ASSET_VERSION } from "../../../contract/builds.ts";
import { checkedPsalmText, type PsalmTextData } from "../../../core/psalms/text.ts";

let library: Promise<PsalmTextData> | undefined;

/** The psalms' text, fetched with the first psalm that is shown. A failed load is tried again with the next. */
export function loadPsalmLibrary(): Promise<PsalmTextData> {
  library ??= fetchPsalms().catch((fault) => {
    library = undefined;
    throw fault;
  });
  return library;
}

async function fetchPsalms(): Promise<PsalmTextData> {
  const response = await fetch(`./assets/psalms-zh-cuv.json?v=${ASSET_VERSION}`, { cache: "no-store" }).catch(() => {
    throw new Error("诗篇正文载入失败，请检查网络后重试");
  });
  if (!response.ok) throw new Error(`诗篇正文请求失败（${response.status}）`);
  return checkedPsalmText(await response.json());
}
