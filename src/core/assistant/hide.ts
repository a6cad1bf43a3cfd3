/** Takes out of the page's words what would tell whose page it is. */

export interface KnownPerson {
  name: string;
  /** YYYY-MM-DD */
  birthDate: string;
  /** where the person was born, and where their sky is watched from */
  places: readonly string[];
}

const SOMEBODY = "当前档案";
const NUMBER = "[私人信息已隐藏]";
const MAIL = "[联系方式已隐藏]";

const ADDRESS = /[\w.+-]+@[\w.-]+\.[A-Za-z]{2,}/g;

/** Applied one after another. Numbers may be typed with blanks. */
const NUMBERS: readonly (readonly [RegExp, string])[] = [
  [/(?<!\d)\d{6}[ -]?\d{8}[ -]?\d{3}[\dXx](?![\dA-Za-z])/g, NUMBER],
  [/(?<!\d)(?:(?:\+|00)?86[ -]?)?1[3-9]\d(?:[ -]?\d{4}){2}(?!\d)/g, NUMBER],
  [/\+\d(?:[ ()-]{0,2}\d){7,14}(?!\d)/g, NUMBER],
  // Any other long number: landlines, accounts, cards, a day counted through the centuries.
  [/(?<![\d.])(?:0\d{2,3}-)?\d{7,}(?:\.\d+)?/g, NUMBER],
  [/-?\d{1,3}\.\d{3,}°?\s*[,，]\s*-?\d{1,3}\.\d{3,}°?/g, NUMBER],
  // Signs can be shared by millions; to the degree, a chart is as good as a date of birth.
  [/(座|[A-Z][a-z]{2,10}) ?\d{1,2}(?:\.\d+)?°(?: ?\d{1,2}[′″]){0,2}/g, "$1"],
];

/** Hides these people, whatever else `words` names, and all numbers and addresses by which somebody can be reached. */
export function hider(people: readonly KnownPerson[], words: readonly string[] = []): (text: string) => string {
  // A name of one character is part of a hundred words: hiding it would tear them and still give it away.
  const names = people.map(({ name }) => name).filter((name) => [...name].length > 1);
  const labels = [...new Set([...names, ...people.flatMap(({ places }) => places), ...words])].filter(Boolean);
  const patterns = [
    ...people.map(({ birthDate }) => datePattern(birthDate)).filter(Boolean),
    ...labels.sort((a, b) => b.length - a.length).map(labelPattern),
  ];
  const known = patterns.length ? new RegExp(patterns.join("|"), "giu") : undefined;
  return (text) => {
    // Chinese keyboards have figures of their own.
    const plain = text.replace(/[０-９＠]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - 0xfee0));
    // Addresses go first: without the name in it, the rest of one would stay.
    const unreachable = plain.replace(ADDRESS, MAIL);
    const nameless = known ? unreachable.replace(known, SOMEBODY) : unreachable;
    return NUMBERS.reduce((rest, [pattern, instead]) => rest.replace(pattern, instead), nameless);
  };
}

/**
 * The page's own figures, as fine as one speaks of them. From a sunrise to the minute, or a planet's height to the
 * hundredth of a degree, an astronomer finds the town; from an exact transit, the hour of birth.
 */
export function coarse(text: string): string {
  return text
    .replace(/-?\d+\.\d+(?=°)/g, (degrees) => String(Math.round(Number(degrees))))
    .replace(/(\d日|\d\/\d{1,2}) \d{2}:\d{2}/g, "$1");
}

/** Letters of the alphabet make a name only where the word ends with it: An is not in "Analysis". */
function labelPattern(label: string): string {
  const literal = label.replace(/[.*+?^${}()|[\]\\/]/g, "\\$&").replace(/\s+/g, "\\s+");
  return `${/^[a-z]/i.test(label) ? "(?<![a-z])" : ""}${literal}${/[a-z]$/i.test(label) ? "(?![a-z])" : ""}`;
}

/** 2000-01-24 in every way in which it is written. */
function datePattern(date: string): string {
  const [year, month, day] = date.split("-").map(Number);
  return day ? `(?<!\\d)${year}\\s*[-/.年]\\s*0?${month}\\s*[-/.月]\\s*0?${day}(?!\\d)\\s*[日号]?` : "";
}
