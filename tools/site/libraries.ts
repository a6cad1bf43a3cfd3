import { existsSync, readdirSync } from "node:fs";
import { readFile } from "node:fs/promises";
import { dirname, join } from "node:path";
import type { Plugin } from "esbuild";
import { THREE_ADDRESS } from "../../src/contract/builds.ts";

/**
 * The astronomy library is a script of its own on the pages that calculate. Every import of it reads that one
 * window object at the moment of the call, so no module carries a copy and its absence can be told to the user.
 */
export const sharedAstronomy: Plugin = {
  name: "shared-astronomy",
  setup(build) {
    build.onResolve({ filter: /^astronomy-engine$/ }, () => ({ path: "Astronomy", namespace: "page-object" }));
    build.onLoad({ filter: /.*/, namespace: "page-object" }, () => ({
      contents: "module.exports = Object.create(new Proxy({}, { get: (_, name) => globalThis.Astronomy?.[name] }));",
    }));
  },
};

/** Scenes import the 3D library from one address, so that a page holds one copy however many scenes it opens. */
export const sharedThree: Plugin = {
  name: "shared-three",
  setup(build) {
    build.onResolve({ filter: /^three($|\/addons\/)/ }, () => ({ path: THREE_ADDRESS, external: true }));
  },
};

/**
 * A section's markup is written into its page when the site is built, so no script carries it along: what `section.ts`
 * takes from `markup.ts` is empty there. A view that writes markup at run time imports the file itself.
 */
export const writtenMarkup: Plugin = {
  name: "written-markup",
  setup(build) {
    build.onResolve({ filter: /^\.\/markup\.ts$/ }, ({ importer }) =>
      /[/\\]section\.ts$/.test(importer) ? { path: "markup", namespace: "written" } : undefined,
    );
    build.onLoad({ filter: /.*/, namespace: "written" }, () => ({ contents: "module.exports = {};" }));
  },
};

/** In a style sheet, `url(/assets/…)` is an address of the site, not a file to take in. */
export const servedAddresses: Plugin = {
  name: "served-addresses",
  setup(build) {
    build.onResolve({ filter: /^\// }, ({ path, kind }) =>
      kind === "url-token" ? { path, external: true } : undefined,
    );
  },
};

/** In a style sheet's imports, a `*` stands for every folder that has the file: a feature brings its own look. */
export const everyFolder: Plugin = {
  name: "every-folder",
  setup(build) {
    build.onResolve({ filter: /\/\*\// }, ({ path, resolveDir }) => ({
      path: join(resolveDir, path),
      namespace: "every-folder",
    }));
    build.onLoad({ filter: /.*/, namespace: "every-folder" }, ({ path }) => {
      const [resolveDir, file] = path.split(/[/\\]\*[/\\]/) as [string, string];
      const folders = readdirSync(resolveDir).filter((folder) => existsSync(join(resolveDir, folder, file)));
      return {
        contents: folders.map((folder) => `@import "./${folder}/${file}";`).join("\n"),
        loader: "css",
        resolveDir,
        watchDirs: [resolveDir],
      };
    });
  },
};

/**
 * Where a page changes its composition is written in pixels and counted in letters, as widths are: whoever reads in
 * larger letters gets the leaf that has room for them.
 */
export const widthsInLetters: Plugin = {
  name: "widths-in-letters",
  setup(build) {
    build.onLoad({ filter: /\.css$/, namespace: "file" }, async ({ path }) => ({
      contents: (await readFile(path, "utf8")).replace(/@(media|container)[^{]+/g, (query, kind) =>
        // A container's own lettering may differ from the page's.
        query.replace(/([\d.]+)px/g, (_, pixels) => `${pixels / 16}${kind === "media" ? "em" : "rem"}`),
      ),
      loader: "css",
      resolveDir: dirname(path),
    }));
  },
};
