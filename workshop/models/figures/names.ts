// The seventy-two names, read as they always were: three verses of seventy-two letters each (Exodus 14, 19-21),
// the first forwards, the second backwards, the third forwards, one letter from each to a name.

const VERSES = [
  "ויסע מלאך האלהים ההלך לפני מחנה ישראל וילך מאחריהם ויסע עמוד הענן מפניהם ויעמד מאחריהם",
  "ויבא בין מחנה מצרים ובין מחנה ישראל ויהי הענן והחשך ויאר את הלילה ולא קרב זה אל זה כל הלילה",
  "ויט משה את ידו על הים ויולך יהוה את הים ברוח קדים עזה כל הלילה וישם את הים לחרבה ויבקעו המים",
];

/** Letters have their final shape only at the end of a word; the names use it there too. */
const PLAIN: Record<string, string> = { ך: "כ", ם: "מ", ן: "נ", ף: "פ", ץ: "צ" };
const FINAL: Record<string, string> = { כ: "ך", מ: "ם", נ: "ן", פ: "ף", צ: "ץ" };

export function seventyTwoNames(): string[] {
  const [first, second, third] = VERSES.map((verse) => [...verse.replaceAll(" ", "")].map((c) => PLAIN[c] ?? c));
  for (const letters of [first, second, third])
    if (letters.length !== 72) throw new Error(`a verse has ${letters.length} letters instead of 72`);
  second.reverse();
  return first.map((letter, i) => letter + second[i] + (FINAL[third[i]] ?? third[i]));
}
