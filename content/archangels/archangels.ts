/*
 * Gives each of the seven traditional planets an archangel to show: name, Hebrew lettering, seal
 * picture and Chinese title. Because the record is keyed by PlanetKey, leaving a planet out fails
 * type checking.
 */
import type { PlanetKey } from "../../src/contract/chart.ts";

export interface Archangel {
  readonly name: string;
  readonly hebrew: string;
  /** File name of the seal, in the assets folder of the page that shows it. */
  readonly image: string;
  readonly title: string;
}

/**
 * Each image is "archangel-" plus the name in lower case, so renaming an entry also calls for a
 * matching file in the assets.
 */
export const ARCHANGELS: Readonly<Record<PlanetKey, Archangel>> = {
  sun: { name: "Zevaved", hebrew: "מיכאל", image: "archangel-zevaved.png", title: "太阳大天使" },
  moon: { name: "Gabriel", hebrew: "גבריאל", image: "archangel-gabriel.png", title: "月亮大天使" },
  mercury: { name: "Raphael", hebrew: "רפאל", image: "archangel-raphael.png", title: "水星大天使" },
  venus: { name: "Anael", hebrew: "אנאל", image: "archangel-anael.png", title: "金星大天使" },
  mars: { name: "Samael", hebrew: "סמאל", image: "archangel-samael.png", title: "火星大天使" },
  jupiter: { name: "Sachiel", hebrew: "סחיאל", image: "archangel-sachiel.png", title: "木星大天使" },
  saturn: { name: "Cassiel", hebrew: "קפציאל", image: "archangel-cassiel.png", title: "土星大天使" },
};
