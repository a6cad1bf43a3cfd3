import { readdirSync, readFileSync } from "node:fs";
import { join, posix, sep } from "node:path";

/** Who may import whom, besides itself; type imports count. A folder that is not listed may import anything. */
const MAY_IMPORT: Record<string, string[]> = {
  "src/contract": [],
  content: ["src/contract"],
  "src/core": ["src/contract", "content"],
  "src/platform": ["src/contract"],
  "src/ui": ["src/contract", "src/platform"],
  "src/scenes": ["src/contract", "content", "src/core", "src/platform", "src/ui"],
  "src/pages/*": ["src/contract", "content", "src/core", "src/platform", "src/ui"],
  site: ["content", "src"],
  server: ["src/contract", "content", "src/core"],
  workshop: ["src/contract", "content", "src/core"],
};

const IMPORT =
  /^\s*(?:import|export)\b[^"'`;]*?\bfrom\s*["']([^"']+)["']|^\s*import\s*["']([^"']+)["']|\bimport\s*\(\s*["']([^"']+)["']\s*\)/gm;

/** Every relative import under `root` that crosses a border it may not cross. */
export function forbiddenImports(root = "."): string[] {
  const found: string[] = [];
  for (const top of ["src", "content", "site", "server", "workshop"]) {
    for (const file of sources(root, top)) {
      const room = roomOf(file);
      if (!room) continue;
      for (const match of readFileSync(join(root, file), "utf8").matchAll(IMPORT)) {
        const target = match[1] ?? match[2] ?? match[3]!;
        if (!target.startsWith(".")) continue;
        const path = posix.normalize(posix.join(posix.dirname(file), target));
        const allowed = [...MAY_IMPORT[room.rule]!, room.folder];
        if (!allowed.some((folder) => path.startsWith(`${folder}/`))) found.push(`${file} 不可以引用 ${path}`);
      }
    }
  }
  return found.sort();
}

function roomOf(file: string): { rule: string; folder: string } | undefined {
  // A page's frame stands alone: the features import it, and it knows none of them.
  const page = /^src\/pages\/[^/]+(?:\/frame(?=\/))?/.exec(file)?.[0];
  if (page) return { rule: "src/pages/*", folder: page };
  const folder = Object.keys(MAY_IMPORT).find((name) => file.startsWith(`${name}/`));
  return folder ? { rule: folder, folder } : undefined;
}

function sources(root: string, top: string): string[] {
  try {
    return readdirSync(join(root, top), { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile() && /\.(m?ts|mjs|tsx)$/.test(entry.name))
      .map((entry) => join(entry.parentPath, entry.name).slice(root === "." ? 0 : join(root, ".").length + 1))
      .map((path) => path.split(sep).join("/"))
      .filter((path) => !path.includes("node_modules/"));
  } catch {
    return []; // a room that is not furnished yet
  }
}
