/*
 * Checks the place data together with the code that makes records, finds ids, tells offsets and
 * words the labels. The real data files are loaded once and joined into one index, which most of
 * the tests read. Positions, counts and time zones are compared with fixed values, so an update of
 * the data has to be matched here. One test moves the shared clock `now`, and the tests after it
 * run with the later date.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import chinaFile from "../../content/places/china-divisions.json" with { type: "json" };
import foreignFile from "../../content/places/foreign-locations.json" with { type: "json" };
import { LEGACY_CITY_CODES } from "../../content/places/legacy-cities.ts";
import rankingFile from "../../content/places/ranking-cities.json" with { type: "json" };
import type { CountryNode } from "../../src/contract/places.ts";
import { countChina, withFixedDivisions } from "../../src/core/places/china.ts";
import { placeDetailText } from "../../src/core/places/coordinates.ts";
import { countText, FOREIGN_COUNTRY_META, listCountries } from "../../src/core/places/countries.ts";
import { nearName } from "../../src/core/places/near-name.ts";
import { chinaRecords, foreignRecords } from "../../src/core/places/records.ts";
import { auditIn, observationPlaceIn, resolveIn } from "../../src/core/places/resolve.ts";
import { offsetAt } from "../../src/core/time/zones.ts";

const china = withFixedDivisions(chinaFile);
const countries = foreignFile.divisions as unknown as CountryNode[];
/**
 * Not a constant, because the offset test moves it from January to July to see whether places
 * abroad follow.
 */
let now = new Date("2026-01-15T12:00:00Z");
/**
 * The function reads `now` when it is called, not when the records are made. Handing over a ready
 * offset would freeze winter time.
 */
const abroad = foreignRecords(countries, (timeZone) => offsetAt(now, timeZone));
/**
 * A map keeps the order of insertion, so China stands before the places abroad. It also keeps one
 * place per id, which the size check below relies on to find repeated ids.
 */
const index = new Map([...chinaRecords(china), ...abroad].map((place) => [place.id, place]));
const totals = countChina(china);

/**
 * Where two places share a label the later one wins, so the labels used in the tests have to be
 * unambiguous.
 */
const byLabel = new Map([...index.values()].map((place) => [place.label, place]));

test("well-known places lie where an atlas has them", () => {
  const atlas: [label: string, latitude: number, longitude: number][] = [
    ["北京市中心", 39.904, 116.407],
    ["上海市中心", 31.23, 121.474],
    ["重庆市中心", 29.563, 106.551],
    ["广东省 · 广州市中心", 23.129, 113.264],
    ["新疆维吾尔自治区 · 喀什地区 · 喀什市", 39.47, 75.99],
    ["西藏自治区 · 拉萨市中心", 29.65, 91.14],
    ["黑龙江省 · 大兴安岭地区 · 漠河市", 52.972, 122.538],
    ["台湾省 · 高雄市中心", 22.627, 120.301],
    ["美国 · New York · New York中心", 40.776, -73.97],
    ["加拿大 · Quebec · Montréal中心", 45.509, -73.588],
    ["英国 · Scotland · Edinburgh中心", 55.953, -3.189],
    ["日本 · 北海道 · 札幌市中心", 43.062, 141.354],
    ["日本 · 沖縄県 · 那覇市中心", 26.212, 127.681],
    ["韩国 · Gyeongsangbuk-do · Gyeongju-si中心", 35.856, 129.225],
    ["新加坡 · Central · Orchard中心", 1.304, 103.832],
    ["马来西亚 · Sabah · Kota Kinabalu中心", 5.98, 116.073],
    ["澳大利亚 · Western Australia · Perth中心", -31.953, 115.857],
    ["新西兰 · Otago · Dunedin中心", -45.879, 170.503],
    ["德国 · Bayern · München中心", 48.137, 11.575],
    ["尼泊尔 · Gandaki · Kaski中心", 28.21, 83.986],
    ["不丹 · 全国 · Thimphu中心", 27.472, 89.639],
    ["斯里兰卡 · Northern · Jaffna中心", 9.661, 80.026],
    ["马尔代夫 · 全国 · Male中心", 4.175, 73.509],
    ["毛里求斯 · 全国 · Rodrigues中心", -19.683, 63.423],
  ];
  for (const [label, latitude, longitude] of atlas) {
    const place = byLabel.get(label);
    assert.ok(place, `${label} is missing`);
    const north = (place.latitude - latitude) * 111.2;
    // A degree of longitude shrinks towards the poles: about 111 km at the equator, but some 67 km
    // at Mohe's latitude of 53°. Without the cosine, northern places would seem too far off.
    const east = (place.longitude - longitude) * 111.2 * Math.cos((latitude * Math.PI) / 180);
    // Ten kilometres leave room for different ideas of where a centre is, yet catch swapped
    // coordinates or a namesake elsewhere.
    assert.ok(Math.hypot(north, east) < 10, `${label} is ${Math.hypot(north, east).toFixed(1)} km off`);
  }
});

test("a county has the clock of its towns, not of its empty middle", () => {
  // An id that isn't found gives undefined, which fails the comparison instead of being passed
  // over.
  const zone = (fips: string) => abroad.find(({ id }) => id === `intl:US:a2:fips:${fips}`)?.timeZone;
  assert.deepEqual(["04017", "12045", "31031", "46117"].map(zone), [
    "America/Phoenix",
    "America/New_York",
    "America/Chicago",
    "America/Chicago",
  ]);
});

test("the lists hold what they promise", () => {
  assert.deepEqual(totals, { provinces: 34, cities: 366, counties: 3000 });
  // Reached exactly; the other countries hold what their sources give.
  const exact = { US: 3233, SG: 55, NP: 77, BT: 20, LK: 25, MV: 21, MU: 12 };
  for (const [code, count] of Object.entries(exact)) {
    assert.equal(abroad.filter((place) => place.countryCode === code).length, count, code);
  }
  // These counts are shown before a country's places are loaded, so they are kept by hand or by a
  // tool apart from the data and must agree with it.
  for (const { c, count } of FOREIGN_COUNTRY_META) {
    assert.equal(abroad.filter((place) => place.countryCode === c).length, count, `built-in count of ${c}`);
  }
  assert.equal(foreignFile.source.extensions.totalPlaceCount, abroad.length);
  // A repeated id would overwrite the earlier place and leave the index smaller than the sum of
  // its parts.
  assert.equal(index.size, 34 + 366 + 3000 + abroad.length, "an id occurs twice");
  for (const { label, latitude, longitude, timeZone } of index.values()) {
    assert.ok(Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180, label);
    // Each zone name is put to use once, so one that `offsetAt` can't handle fails here with the
    // label of its place.
    assert.doesNotThrow(() => offsetAt(now, timeZone), `${label}: ${timeZone}`);
  }
});

test("ids that people have saved still name their places", () => {
  // This id has another form than the `fips` ids above, but must still lead to the county's record
  // with its position.
  const autauga = resolveIn(index, "intl:US:a2:gb:52423323B1786789370049");
  assert.equal(autauga?.label, "美国 · Alabama · Autauga中心");
  assert.deepEqual([autauga?.latitude, autauga?.longitude], [32.53527, -86.64294]);
  assert.equal(LEGACY_CITY_CODES.size, 34);
  // The older city words have to end at the id of today's record, not merely at some place.
  for (const [word, code] of LEGACY_CITY_CODES) assert.equal(resolveIn(index, word)?.id, code, word);
  // A country code or a state alone is no place, and names that objects inherit, such as
  // “constructor”, mustn't be found by accident.
  for (const unknown of ["", "US", "intl:US:a1:AL", "Beijing", "constructor", "__proto__"]) {
    assert.equal(resolveIn(index, unknown), null, unknown);
  }
});

test("the index goes from provinces to cities to counties to places abroad", () => {
  const levels = [...index.values()].map((place) => (place.countryCode === "CN" ? place.level : "abroad"));
  // Keeps a level just where it differs from the one before. Four entries in the end mean four
  // unbroken blocks; a stray city among the counties would add more.
  assert.deepEqual(
    levels.filter((level, rank) => level !== levels[rank - 1]),
    ["province", "city", "county", "abroad"],
  );
  // Beijing and Hong Kong are province and city at once, so their name appears once in the label
  // and isn't repeated for the second level.
  const labels = ["13", "1301", "130102", "1101", "110101", "8101", "810101"].map((id) => index.get(id)?.label);
  assert.deepEqual(labels, [
    "河北省",
    "河北省 · 石家庄市中心",
    "河北省 · 石家庄市 · 长安区",
    "北京市中心",
    "北京市 · 东城区",
    "香港特别行政区中心",
    "香港特别行政区 · 中西区",
  ]);
});

test("a place abroad tells the offset of the moment it is asked", () => {
  const berlin = byLabel.get("德国 · Berlin · Berlin中心")!;
  assert.equal(berlin.timezoneOffsetMinutes, 60);
  // Spreading reads the offset once and stores the number. The copy therefore stays at 60 when the
  // clock moves to July, while the record itself changes to 120.
  const copy = { ...berlin };
  now = new Date("2026-07-15T12:00:00Z");
  assert.equal(berlin.timezoneOffsetMinutes, 120);
  assert.equal(copy.timezoneOffsetMinutes, 60);
  // The offset has to be listed among the keys, or the copy above would lose it.
  assert.equal(Object.keys(berlin).at(-1), "timezoneOffsetMinutes");
  const texts = ["尼泊尔 · Bagmati · Kathmandu中心", "美国 · Hawaii · Honolulu中心"].map((label) =>
    placeDetailText(byLabel.get(label)!),
  );
  // Neither place has summer time, so the July date makes no difference. Kathmandu shows that
  // minutes other than 00 are written out.
  assert.match(texts[0]!, / · Asia\/Kathmandu · UTC\+05:45$/);
  assert.match(texts[1]!, / · Pacific\/Honolulu · UTC-10:00$/);
});

test("the observation place is the chosen one, and never silently another", () => {
  // With no observation place chosen the home city counts, and here it is given as an older word.
  assert.equal(observationPlaceIn(index, { cityId: "beijing", observationCityId: "" })?.id, "1101");
  assert.equal(observationPlaceIn(index, { cityId: "1101", observationCityId: "3101" })?.id, "3101");
  // A chosen id that no longer exists gives null. Falling back to the home city would show a sky
  // for a place the user didn't pick.
  assert.equal(observationPlaceIn(index, { cityId: "1101", observationCityId: "intl:XX:a2:gone" }), null);
});

test("an audit names the place and warns of its namesake", () => {
  assert.deepEqual(auditIn(index, ""), { ok: false, code: null, message: "地点不在本地行政区索引中" });
  const warnings = ["350111", "310106", "beijing"].map((code) => {
    const audit = auditIn(index, code);
    // A refused code would give false here, so the empty string expected for Beijing also proves
    // that the place was found.
    return audit.ok && audit.warning;
  });
  assert.match(String(warnings[0]), /晋安区/);
  assert.match(String(warnings[1]), /上海市·静安区/);
  assert.equal(warnings[2], "");
});

test("each country says how many places it offers, before and after they are loaded", () => {
  const text = (list: CountryNode[], code: string) => countText(list.find((country) => country.c === code)!, totals);
  // Without the second argument the foreign countries have no places yet, and their texts have to
  // come from the built-in counts.
  const before = listCountries(china);
  const after = listCountries(china, countries);
  assert.deepEqual(
    before.map((country) => country.c),
    after.map((country) => country.c),
  );
  // China is complete in both lists. The United States can name its 56 states after loading, while
  // Bhutan, grouped as one whole, reads the same before and after.
  assert.equal(text(before, "CN"), "34 个省级地区 · 366 个城市 · 3000 个区县");
  assert.equal(text(before, "US"), "3233 个县级地区 · 选择后载入");
  assert.equal(text(after, "US"), "56 个州 / 省级地区 · 3233 个县级地区");
  assert.equal(text(before, "BT"), "20 个宗级地区 · 全国分组");
  assert.equal(text(after, "BT"), "20 个宗级地区 · 全国分组");
});

test("the ranking cities keep their order and size classes", () => {
  const { cities, source } = rankingFile;
  assert.equal(cities.length, 355);
  assert.equal(source.count, 355);
  assert.equal(new Set(cities.map((city) => city.id)).size, 355);
  assert.equal(cities.filter((city) => city.population >= 300_000).length, 153);
  assert.equal(cities.filter((city) => city.population >= 500_000).length, 96);
  // Collects the cities that break the order, so a failure shows which ones. Country codes must
  // ascend, and within a country the population mustn't rise. Equal populations are allowed.
  const outOfOrder = cities.filter((city, rank) => {
    const before = cities[rank - 1];
    if (!before || before.countryCode < city.countryCode) return false;
    return before.countryCode > city.countryCode || before.population < city.population;
  });
  assert.deepEqual(outOfOrder, []);
  // Looked up by id because names repeat: there is a Sydney in Australia and one in Canada, with
  // different zones.
  const told = ["2147714", "6354908", "2649169", "1283467", "4174715"].map((id) => {
    const city = cities.find((entry) => entry.id === `geonames-city:${id}`)!;
    return [city.label, city.latitude, city.longitude, city.timeZone, city.population];
  });
  assert.deepEqual(told, [
    ["澳大利亚 · Sydney", -33.86785, 151.20732, "Australia/Sydney", 5638830],
    ["加拿大 · Sydney", 46.1351, -60.1831, "America/Glace_Bay", 105968],
    ["英国 · Fort William", 56.81648, -5.11208, "Europe/London", 15757],
    ["尼泊尔 · Dhangaḍhi̇̄", 28.70159, 80.58991, "Asia/Kathmandu", 204788],
    ["美国 · Tallahassee", 30.43826, -84.28073, "America/New_York", 201731],
  ]);
});

test("nearby a place goes without its province and its rank", () => {
  // Province and rank go, so 成都市 and 锦江区 become 成都锦江. 城区 keeps its ending, since 城 alone would say
  // nothing. Abroad the country is dropped, but the state stays to tell one Baldwin from another.
  for (const [label, near] of [
    ["四川省 · 成都市 · 锦江区", "成都锦江"],
    ["新疆维吾尔自治区 · 乌鲁木齐市中心", "乌鲁木齐"],
    ["北京市 · 东城区", "北京东城"],
    ["山西省 · 阳泉市 · 城区", "阳泉城区"],
    ["美国 · Alabama · Baldwin中心", "Alabama Baldwin"],
  ]) {
    assert.equal(nearName(label!), near);
  }
});
