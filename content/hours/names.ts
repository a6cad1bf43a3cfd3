/** One entry for each hour; where the manuscripts disagree, both written forms of a name. */
type HourNames = readonly (readonly string[])[];

/**
 * Position is the hour: index 0 is the first hour after sunrise. Index 4 holds two spellings of
 * one name, not two angels.
 */
export const DAY_ANGELS: HourNames = [
  ["Yayn", "Yain"],
  ["Janor"],
  ["Nasnia"],
  ["Salla"],
  ["Sadedali", "Sadedal"],
  ["Thamur", "Thamir"],
  ["Ourer"],
  ["Thanir"],
  ["Neron"],
  ["Jayon", "Iayon"],
  ["Abai", "Abay"],
  ["Nathalon", "Natalon"],
];

/**
 * The first four hours have names of their own; from the fifth on, each name is also among the
 * angel's spellings for that hour.
 */
export const DAY_SPIRITS: HourNames = [
  ["Ornich"],
  ["Baron"],
  ["Darquiel", "Dargiel"],
  ["Salvagel", "Salgiel"],
  ["Sadedal"],
  ["Thamur"],
  ["Ourer"],
  ["Thanir"],
  ["Neron"],
  ["Jayon"],
  ["Abai"],
  ["Nathalon"],
];

/**
 * NIGHT_SPIRITS is this same array, so an edit here changes both.
 */
export const NIGHT_ANGELS: HourNames = [
  ["Beron"],
  ["Barol"],
  ["Thanu"],
  ["Athir"],
  ["Mathon"],
  ["Rana"],
  ["Netos"],
  ["Tafrac", "Taffrac"],
  ["Sassur"],
  ["Aglo"],
  ["Calerva"],
  ["Salam"],
];

/** By night the tables know one name for both. */
export const NIGHT_SPIRITS = NIGHT_ANGELS;

/**
 * Follows the planetary cycle described in HOUR_METHOD, Saturn to Moon. The Moon's dash marks an
 * absent spirit and is no name.
 */
export const PLANETARY_SPIRITS: readonly (readonly [planet: string, intelligence: string, spirit: string])[] = [
  ["土星", "Agiel", "Zazel"],
  ["木星", "Jophiel", "Hismael"],
  ["火星", "Graphiel", "Barzabel"],
  ["太阳", "Nakhiel", "Sorath"],
  ["金星", "Hagiel", "Kedemel"],
  ["水星", "Tiriel", "Taphthartharath"],
  ["月亮", "Malkah be-Tarshisim ve-ad Ruachoth Schechalim Schad Barschemoth ha-Shartathan", "—"],
];
