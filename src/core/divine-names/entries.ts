import type { DivineNameEntry } from "../../contract/shell.ts";

/** Reads the list's lines: the name, two dashes, where scripture has it, a blank and what it means. */
export function readDivineNames(source: string): DivineNameEntry[] {
  return source
    .split("\n")
    .filter((line) => line !== "")
    .map((sourceLine, index) => {
      const parts = /^(.+?)——(.+:\d+)(?: (.+))?$/.exec(sourceLine);
      if (!parts) throw new Error(`神名第 ${index + 1} 行写法不对：${sourceLine}`);
      return {
        id: `name-${String(index + 1).padStart(2, "0")}`,
        latin: parts[1]!,
        reference: parts[2]!,
        meaning: parts[3] ?? "",
        sourceLine,
        searchText: sourceLine.normalize("NFKC").toLowerCase().replace(/\s+/g, ""),
      };
    });
}
