// Prints how fast things are on this machine. It judges nothing: figures differ from machine to machine.
import { readdirSync } from "node:fs";

for (const name of readdirSync("test/bench").filter((file) => file.endsWith(".ts"))) {
  const { run } = (await import(`../test/bench/${name}`)) as { run: () => Promise<Record<string, string>> };
  console.log(`\n${name.replace(/\.ts$/, "")}`);
  for (const [what, figure] of Object.entries(await run())) console.log(`  ${what}: ${figure}`);
}
