import type { Planet } from "../kit/planets.ts";

/** The seven archangels: file, names, planet. */
export const ARCHANGELS: { id: string; latin: string; hebrew: string; planet: Planet }[] = [
  { id: "zevaved", latin: "ZEVAVED", hebrew: "מיכאל", planet: "sun" },
  { id: "gabriel", latin: "GABRIEL", hebrew: "גבריאל", planet: "moon" },
  { id: "raphael", latin: "RAPHAEL", hebrew: "רפאל", planet: "mercury" },
  { id: "anael", latin: "ANAEL", hebrew: "אנאל", planet: "venus" },
  { id: "samael", latin: "SAMAEL", hebrew: "סמאל", planet: "mars" },
  { id: "sachiel", latin: "SACHIEL", hebrew: "סחיאל", planet: "jupiter" },
  { id: "cassiel", latin: "CASSIEL", hebrew: "קפציאל", planet: "saturn" },
];
