/*
 * Joins the psalm files into one JSON text, which is exported only after checkedPsalmText has
 * taken the whole collection. On the way, a verse number such as "3-4" gets an en dash.
 */
import { readdirSync, readFileSync } from "node:fs";
import { PSALM_SOURCE } from "../../content/psalms/source.ts";
import type { PsalmTextData } from "../../src/contract/psalms.ts";
import { checkedPsalmText } from "../../src/core/psalms/text.ts";

/**
 * source.ts lies here too; the filter for .json passes over it.
 */
const FOLDER = "content/psalms";

/** The psalms lie in several files, named by the numbers they hold. */
const psalms = readdirSync(FOLDER)
  .filter((name) => name.endsWith(".json"))
  .sort()
  .flatMap((name) => (JSON.parse(readFileSync(`${FOLDER}/${name}`, "utf8")) as Pick<PsalmTextData, "psalms">).psalms)
  .map(({ number, verses }) => ({
    number,
    verses: verses.map((verse) => ({ number: verse.number.replace("-", "–"), text: verse.text })),
  }));

export default JSON.stringify(checkedPsalmText({ source: PSALM_SOURCE, psalms }));
