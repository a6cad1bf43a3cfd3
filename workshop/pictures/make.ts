/*
 * Prints the pictures whose names begin with a given argument, or all without arguments. Names are
 * checked before the browser opens, so a misspelt one fails with nothing written.
 */
import { openPress } from "./kit/press.ts";
import { pictures } from "./pictures.ts";

const wanted = process.argv.slice(2);
const names = Object.keys(pictures);
const unknown = wanted.filter((begin) => !names.some((name) => name.startsWith(begin)));
if (unknown.length) throw new Error(`No picture named ${unknown.join(", ")}. There are: ${names.join(", ")}`);

const press = await openPress();
for (const [name, picture] of Object.entries(pictures)) {
  if (wanted.length && !wanted.some((begin) => name.startsWith(begin))) continue;
  for (const line of await press.print(picture)) console.log(line);
}
await press.close();
