/** The tree of life as the picture of the golden figure has it. */

/** The centre of each sephirah's badge, in percent of the picture's width and height. */
export const SEPHIRAH_POSITIONS = {
  keter: [49.73, 13.86],
  chokmah: [63.3, 22.8],
  binah: [35.46, 23.03],
  chesed: [66.85, 31.59],
  geburah: [31.52, 30.98],
  tiphareth: [48.91, 37.3],
  netzach: [60.87, 48.85],
  hod: [36.96, 48.23],
  yesod: [49.73, 57.0],
  malkuth: [48.78, 86.14],
} as const;

export type SephirahId = keyof typeof SEPHIRAH_POSITIONS;

/** The width of each badge with its whole ring, in percent of the picture's width. */
export const SEPHIRAH_HOTSPOTS: Readonly<Record<SephirahId, number>> = {
  keter: 18.5,
  chokmah: 13,
  binah: 12.5,
  chesed: 12.5,
  geburah: 12.5,
  tiphareth: 12.5,
  netzach: 12.5,
  hod: 12.5,
  yesod: 14,
  malkuth: 13.5,
};

/** The 22 paths, in the order in which they are drawn. */
export const TREE_PATHS: readonly (readonly [SephirahId, SephirahId])[] = [
  ["keter", "chokmah"],
  ["keter", "binah"],
  ["keter", "tiphareth"],
  ["chokmah", "binah"],
  ["chokmah", "chesed"],
  ["chokmah", "tiphareth"],
  ["binah", "geburah"],
  ["binah", "tiphareth"],
  ["chesed", "geburah"],
  ["chesed", "tiphareth"],
  ["chesed", "netzach"],
  ["geburah", "tiphareth"],
  ["geburah", "hod"],
  ["tiphareth", "netzach"],
  ["tiphareth", "hod"],
  ["tiphareth", "yesod"],
  ["netzach", "hod"],
  ["netzach", "yesod"],
  ["netzach", "malkuth"],
  ["hod", "yesod"],
  ["hod", "malkuth"],
  ["yesod", "malkuth"],
];
