/*
 * Builds the site once; a failure sets the exit code instead of exiting at once, so the build is
 * still closed.
 */
import { openBuild } from "./site/build.ts";

const out = process.env.PUBLIC_DIR || "public";
const started = performance.now();
const site = await openBuild(out, { keepGoing: Boolean(process.env.KEEP_GOING) });
try {
  await site.build();
  console.log(`网站已构建到 ${out}/ · ${Math.round(performance.now() - started)} 毫秒`);
} catch (failure) {
  console.error(failure instanceof Error ? failure.message : failure);
  process.exitCode = 1;
} finally {
  await site.close();
}
