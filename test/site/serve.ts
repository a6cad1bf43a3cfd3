// Builds the site into a folder of its own and serves it with an empty database, for one run of the site tests.
import { mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { startServer } from "../../server/server.ts";
import { openBuild } from "../../tools/site/build.ts";

const folder = mkdtempSync(join(tmpdir(), "vesperlantium-"));
const publicDir = join(folder, "public");
const site = await openBuild(publicDir, { keepGoing: Boolean(process.env.KEEP_GOING) });
await site.build();
await site.close();
const server = await startServer({
  host: "127.0.0.1",
  port: Number(process.env.PORT),
  dataDir: join(folder, "data"),
  publicDir,
});

for (const signal of ["SIGTERM", "SIGINT"] as const) {
  process.once(signal, async () => {
    await server.stop();
    rmSync(folder, { recursive: true, force: true });
    process.exit(0);
  });
}
