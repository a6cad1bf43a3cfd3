import type { ShellData, SiteContent } from "../../../contract/shell.ts";
import { published } from "../../../platform/publish.ts";

/** The shell's structural data as the boot left it. Its script runs before every other that reads it. */
export function kesh(): ShellData {
  return published<ShellData>("KESH")!;
}

/** The content lists; absent when their script did not load, and the structural texts then stay. */
export function siteContent(): SiteContent | undefined {
  return published<SiteContent>("SITE_CONTENT");
}
