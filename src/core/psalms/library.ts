import type { PsalmTextData } from "../../contract/psalms.ts";
import { checkedPsalmText } from "./text.ts";

/** The psalms' text: one load for everybody who asks. A load that failed is tried again with the next question. */
export function psalmLibrary(request: () => Promise<Response>): () => Promise<PsalmTextData> {
  let loading: Promise<PsalmTextData> | undefined;
  return () => {
    loading ??= load().catch((fault) => {
      loading = undefined;
      throw fault;
    });
    return loading;
  };

  async function load(): Promise<PsalmTextData> {
    const response = await request();
    if (!response.ok) throw new Error(`诗篇正文请求失败（${response.status}）`);
    return checkedPsalmText(await response.json());
  }
}
