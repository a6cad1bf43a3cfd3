/** A place as one says it nearby, without its province and its rank: 成都锦江 for 四川省 · 成都市 · 锦江区. */
export function nearName(label: string): string {
  const parts = label.split(" · ");
  const near = parts.filter((part, index) => index === parts.length - 1 || !/(省|自治区)$/.test(part)).slice(-2);
  const short = near.map((part) => part.replace(/(?<=..)(市中心|中心|市|区|县)$/, ""));
  return short.join(/^[\x20-\x7e]/.test(short.at(-1)!) ? " " : "");
}
