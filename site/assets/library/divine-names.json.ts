import { createHash } from "node:crypto";
import { readFileSync } from "node:fs";
import type { DivineNameList } from "../../../src/contract/shell.ts";
import { readDivineNames } from "../../../src/core/divine-names/entries.ts";

// names.txt is written in this encoding, so open it with it; the digest is that of the very file.
const ENCODING = "GB18030";
const source = readFileSync("content/divine-names/names.txt");
const entries = readDivineNames(new TextDecoder(ENCODING).decode(source));

const list: DivineNameList = {
  schemaVersion: 1,
  title: "神的威名（必然不全）",
  encoding: ENCODING,
  sha256: createHash("sha256").update(source).digest("hex").toUpperCase(),
  scope: "从希伯来文圣经逐行抄录的神名，附经文位置与中文释义；已知并不完全。",
  entryCount: entries.length,
  entries,
};

export default JSON.stringify(list);
