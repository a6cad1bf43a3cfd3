import { openPress } from "./kit/press.ts";
import { pictures } from "./pictures.ts";

const wanted = process.argv.slice(2);
const unknown = wanted.filter((name) => !(name in pictures));
if (unknown.length)
  throw new Error(`No picture named ${unknown.join(", ")}. There are: ${Object.keys(pictures).join(", ")}`);

const press = await openPress();
for (const [name, picture] of Object.entries(pictures)) {
  if (wanted.length && !wanted.includes(name)) continue;
  for (const line of await press.print(picture)) console.log(line);
}
await press.close();
