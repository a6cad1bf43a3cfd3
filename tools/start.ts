/*
 * Builds the site once, closes the build and only then starts the server, so after a failed build
 * nothing is served and the status is 1.
 */
import { startServer } from "../server/server.ts";
import { readSettings } from "../server/settings.ts";
import { openBuild } from "./site/build.ts";

const settings = readSettings(process.env);
try {
  const site = await openBuild(settings.publicDir);
  await site.build();
  await site.close();
  const { address } = await startServer(settings);
  console.log(`已就绪：${address}`);
} catch (failure) {
  console.error(failure instanceof Error ? failure.message : failure);
  process.exit(1);
}
