/*
 * Builds the site from its sources into one output folder, and keeps the esbuild contexts alive
 * between builds so that a rebuild can reuse their work. Each build sorts the sources anew,
 * bundles scripts, modules and styles straight into the folder, runs the bundled text programs in
 * this process to get their text, and last copies the plain files. Builds must follow one another,
 * because a changed set of entry points disposes the contexts that a running build would still be
 * using.
 */
import { copyFileSync, existsSync, mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from "node:fs";
import { dirname, join, resolve } from "node:path";
import { pathToFileURL } from "node:url";
import { type BuildContext, type BuildFailure, type BuildOptions, context, formatMessages } from "esbuild";
import {
  everyFolder,
  servedAddresses,
  sharedAstronomy,
  sharedThree,
  widthsInLetters,
  writtenMarkup,
} from "./libraries.ts";
import { readSources, type SiteFile } from "./sources.ts";

const SITE = "site";
const PAGE_TARGET = ["chrome109", "safari16.4", "firefox115"];

/** Files that come ready from a package, and the address each is served at. */
const FROM_PACKAGES: SiteFile[] = [
  {
    source: "node_modules/astronomy-engine/astronomy.browser.min.js",
    address: "engine/astronomy.js",
  },
];

/**
 * A site that stays ready to be rebuilt: the second build takes a fraction of the first. With `keepGoing` a script
 * that does not build is reported and the rest of the site goes on, as one wants it while writing.
 */
export async function openBuild(out: string, { keepGoing = false } = {}) {
  let contexts: BuildContext[] = [];
  // The entry points the present contexts were made for, as JSON. An edit inside a file leaves it
  // equal and the contexts are kept; an entry file added, removed or renamed calls for new ones,
  // since a context's entry points are fixed. Plain files are left out, because copying reads the
  // folder itself.
  let known = "";

  async function prepare() {
    const { scripts, modules, texts, styles } = readSources(SITE);
    const entries = JSON.stringify([scripts, modules, texts, styles]);
    if (entries === known) return;
    await close();
    known = entries;
    const shared: BuildOptions = {
      bundle: true,
      minify: true,
      legalComments: "none",
      charset: "utf8",
      outdir: out,
      outbase: SITE,
      logLevel: "silent",
      target: PAGE_TARGET,
    };
    // The 3D library's own module is built without the plugin that keeps three external; with it,
    // an import of three in there would be left out of the bundle.
    const three = modules.filter((file) => file.address === "engine/3d/three.mjs");
    const scenes = modules.filter((file) => !three.includes(file));
    // With keepGoing each script has a context of its own: of three scripts, one that fails leaves
    // the other two to be written. Otherwise all share one context and fail together.
    contexts = await Promise.all(
      [
        ...(keepGoing ? scripts.map((script) => [script]) : [scripts]).map((group) => ({
          ...shared,
          ...entryPoints(group, ".js"),
          format: "iife" as const,
          plugins: [sharedAstronomy, writtenMarkup],
          logOverride: { "commonjs-variable-in-esm": "silent" as const },
        })),
        { ...shared, ...entryPoints(scenes, ".mjs"), format: "esm" as const, plugins: [sharedThree, sharedAstronomy] },
        { ...shared, ...entryPoints(three, ".mjs"), format: "esm" as const },
        { ...shared, ...entryPoints(styles, ".css"), plugins: [everyFolder, servedAddresses, widthsInLetters] },
        {
          ...entryPoints(texts, ".mjs"),
          bundle: true,
          platform: "node" as const,
          packages: "external" as const,
          format: "esm" as const,
          write: false,
          outdir: resolve("node_modules/.cache/texts"),
          outbase: SITE,
          logLevel: "silent" as const,
        },
      ].map((options) => context(options)),
    );
  }

  async function build() {
    await prepare();
    // Waits for every context to settle, so that one run reports the errors of all.
    const builds = await Promise.allSettled(contexts.map((one) => one.rebuild()));
    const failures = builds.flatMap((one) => (one.status === "rejected" ? [one.reason as BuildFailure] : []));
    for (const { errors } of failures) {
      for (const line of await formatMessages(errors ?? [], { kind: "error", color: true })) console.error(line);
    }
    // The contexts that succeeded have written their bundles by now; stopping here leaves the
    // texts and copied files as they were.
    if (failures.length && !keepGoing) throw new Error("网站没有构建成功，原因见上。");
    // Only the texts' context has write set to false, so its result alone carries output files to
    // run.
    await writeTexts(
      out,
      builds.flatMap((one) => (one.status === "fulfilled" && one.value.outputFiles) || []),
    );
    copyFiles(out);
  }

  async function close() {
    await Promise.all(contexts.map((one) => one.dispose()));
    contexts = [];
  }

  return { build, close };
}

/**
 * The extension is taken off because esbuild adds it itself: engine/3d/three.mjs goes in as
 * engine/3d/three. A text such as index.html keeps its name and comes out as index.html.mjs, which
 * writeTexts cuts back.
 */
function entryPoints(files: SiteFile[], extension: string): BuildOptions {
  return {
    entryPoints: files.map(({ source, address }) => ({
      in: source,
      out: address.endsWith(extension) ? address.slice(0, -extension.length) : address,
    })),
    outExtension: extension === ".mjs" ? { ".js": ".mjs" } : {},
  };
}

/** Runs the pages' own programs: each module's default export is the text to serve. */
async function writeTexts(out: string, programs: { path: string; contents: Uint8Array }[]) {
  const cache = resolve("node_modules/.cache/texts");
  await Promise.all(
    programs.map(async ({ path, contents }) => {
      mkdirSync(dirname(path), { recursive: true });
      const program = `${path}.${process.pid}.mjs`;
      writeFileSync(program, contents);
      // Node keeps a loaded module by its address, so without the changing query a rebuild could
      // get the text of an earlier run.
      const { default: text } = await import(`${pathToFileURL(program).href}?at=${performance.now()}`);
      rmSync(program);
      const target = join(out, path.slice(cache.length + 1).replace(/\.mjs$/, ""));
      writeIfChanged(target, typeof text === "string" ? text : JSON.stringify(text));
    }),
  );
}

function writeIfChanged(target: string, text: string) {
  if (existsSync(target) && readFileSync(target, "utf8") === text) return;
  mkdirSync(dirname(target), { recursive: true });
  writeFileSync(target, text);
}

function copyFiles(out: string) {
  const { files } = readSources(SITE);
  const shared: Record<string, string[]> = JSON.parse(readFileSync(join(SITE, "shared-assets.json"), "utf8"));
  for (const { source, address } of [...files, ...FROM_PACKAGES, ...chineseFont()]) {
    for (const place of [address, ...otherAddresses(`/${address}`, shared).map((other) => other.slice(1))]) {
      const target = join(out, place);
      const from = statSync(source);
      const to = existsSync(target) ? statSync(target) : undefined;
      // A copy of the same size that is no older than its source counts as unchanged.
      if (to && to.size === from.size && to.mtimeMs >= from.mtimeMs) continue;
      mkdirSync(dirname(target), { recursive: true });
      copyFileSync(source, target);
    }
  }
}

/** Some files are asked for at several addresses and kept once. A `*` in the list stands for any path. */
function otherAddresses(address: string, shared: Record<string, string[]>): string[] {
  return Object.entries(shared).flatMap(([from, others]) => {
    const [start, end] = from.split("*") as [string, string?];
    if (end === undefined) return from === address ? others : [];
    if (!address.startsWith(start) || !address.endsWith(end)) return [];
    return others.map((other) => other.replace("*", address.slice(start.length, -end.length)));
  });
}

/** The Chinese serif comes as a variable font in slices by character range: a page loads only what it shows. */
function chineseFont(): SiteFile[] {
  const folder = "node_modules/@fontsource-variable/noto-serif-sc";
  const css = readFileSync(join(folder, "index.css"), "utf8");
  // A mention of files/x.woff2 in the style sheet gives that path for the source and x.woff2 for
  // the address.
  return [...css.matchAll(/files\/([\w.-]+\.woff2)/g)].map(([path, name]) => ({
    source: join(folder, path),
    address: `assets/fonts/noto-serif-sc/${name}`,
  }));
}
