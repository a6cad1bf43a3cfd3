/*
 * Times a full site build into an empty temporary folder, then a second one on the same open
 * builder after a source file was rewritten.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { openBuild } from "../../tools/site/build.ts";

/** The whole site from nothing, then again after one file of it was touched. */
export async function run() {
  const out = mkdtempSync(join(tmpdir(), "vesperlantium-bench-"));
  const site = await openBuild(out);
  const timed = async () => {
    const started = performance.now();
    await site.build();
    return `${Math.round(performance.now() - started)} ms`;
  };
  const first = await timed();
  const file = "src/ui/html.ts";
  // The same bytes go back, so the file gets a new modification time while the source tree keeps
  // its content.
  writeFileSync(file, readFileSync(file));
  const again = await timed();
  await site.close();
  rmSync(out, { recursive: true });
  return { "first build": first, "rebuild after one changed file": again };
}
