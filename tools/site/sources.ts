import { readdirSync } from "node:fs";
import { join, relative, sep } from "node:path";

/** What a file under site/ becomes in the served site. */
export type SiteFile = { source: string; address: string };

export type SiteSources = {
  /** `x.ts`: a classic script at `x.js` */
  scripts: SiteFile[];
  /** `x.mts`: a module loaded on demand at `x.mjs` */
  modules: SiteFile[];
  /** `x.html.ts`, `x.json.ts` …: run at build time; their default export is the file's text */
  texts: SiteFile[];
  /** `x.css`: style sheets, joined with what they import */
  styles: SiteFile[];
  /** everything else, copied as it stands */
  files: SiteFile[];
};

const WRITTEN_TEXT = /\.(css|html|json|svg|txt|webmanifest)\.ts$/;

export function readSources(site: string): SiteSources {
  const sources: SiteSources = { scripts: [], modules: [], texts: [], styles: [], files: [] };
  for (const entry of readdirSync(site, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile() || entry.name.startsWith(".")) continue;
    const source = join(entry.parentPath, entry.name);
    const address = relative(site, source).split(sep).join("/");
    if (address === "shared-assets.json") continue;
    const add = (list: SiteFile[], from: RegExp | string, to: string) =>
      list.push({ source, address: address.replace(from, to) });
    if (WRITTEN_TEXT.test(address)) add(sources.texts, /\.ts$/, "");
    else if (address.endsWith(".mts")) add(sources.modules, /\.mts$/, ".mjs");
    else if (address.endsWith(".ts")) add(sources.scripts, /\.ts$/, ".js");
    else if (address.endsWith(".css")) add(sources.styles, "", "");
    else add(sources.files, "", "");
  }
  return sources;
}
