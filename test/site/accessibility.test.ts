import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { expect, test } from "./kit.ts";

const PAGES = ["/", "/engine/index.html"];
const axe = readFileSync(createRequire(import.meta.url).resolve("axe-core/axe.min.js"), "utf8");

for (const address of PAGES) {
  for (const width of [1280, 360]) {
    test(`${address} at ${width} px: accessible, nothing overflows`, async ({ visit }) => {
      const page = await visit(address, { size: { width, height: 800 } });
      await page.evaluate(axe);
      const violations = await page.evaluate(async () => {
        const { run } = (window as unknown as { axe: { run: () => Promise<{ violations: AxeViolation[] }> } }).axe;
        return (await run()).violations.map(
          ({ id, nodes }) => `${id}: ${nodes.map((node) => node.target).join(" | ")}`,
        );
      });
      expect(violations).toEqual([]);
      const overflow = await page.evaluate(() => document.documentElement.scrollWidth - innerWidth);
      expect(overflow, "pixels wider than the window").toBeLessThanOrEqual(0);
    });
  }
}

type AxeViolation = { id: string; nodes: { target: string[] }[] };
