/*
 * Writes a small source tree into a temporary folder, lets `forbiddenImports` search it, and
 * compares the paths it reports.
 */
import assert from "node:assert/strict";
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import { test } from "node:test";
import { forbiddenImports } from "../../tools/imports.ts";

test("an import across a forbidden border is found, also of types and on demand", () => {
  const root = mkdtempSync(join(tmpdir(), "vesperlantium-imports-"));
  // The forbidden imports take several forms: plain, of types and spread over lines, and called on
  // demand. `site/d.ts` is the one file that must not be reported.
  const files = {
    "src/core/chart/a.ts": 'import { x } from "../../pages/engine/x.ts";\nimport { y } from "../../../content/y.ts";',
    "src/pages/shell/b.ts": 'import type {\n  X,\n} from "../engine/x.ts";\nimport { z } from "../../core/z.ts";',
    "src/pages/shell/frame/e.ts": 'import { tarot } from "../tarot/room.ts";\nimport { f } from "./f.ts";',
    "src/ui/c.ts": 'const late = () => import("../core/z.ts");',
    "site/d.ts": 'import "../src/pages/shell/b.ts";',
  };
  for (const [path, text] of Object.entries(files)) {
    mkdirSync(dirname(join(root, path)), { recursive: true });
    writeFileSync(join(root, path), text);
  }
  const found = forbiddenImports(root);
  // Removed before the comparison, so a failing test leaves no folder behind.
  rmSync(root, { recursive: true });
  // Just the path before the first space is compared, but order and number count: a second line
  // for a file would fail.
  assert.deepEqual(
    found.map((line) => line.split(" ")[0]),
    ["src/core/chart/a.ts", "src/pages/shell/b.ts", "src/pages/shell/frame/e.ts", "src/ui/c.ts"],
  );
});
