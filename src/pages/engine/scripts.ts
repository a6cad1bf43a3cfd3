/**
 * The page's scripts in the order they run, all in one global scope. What stands before the application
 * may be used while it loads; what stands after it is looked up at each use. A script joins the page as
 * soon as its file lies under site/engine/.
 */
export const LOAD_ORDER = [
  "astronomy",
  "china-divisions",
  "location-timezone",
  "angel-messages",
  "sigil-core",
  "mystic-core",
  "four-worlds-core",
  "occultist-quiz",
  "geomancy-core",
  "tarot-core",
  "planetary-intention-core",
  "lunar-mansions",
  "sky-dashboard",
  "zevaved-content",
  "daily-fortune",
  "angel-hours",
  "ritual-archive",
  "app",
  "cycle-analysis",
  "astro-map",
  "altar-host",
  "astrology-divination",
  "data-vault",
  "practice-tools",
  "tarot-oracle",
  "tarot-learning",
  "mystic-talent",
  "intro-experience",
  "webgl-ownership",
] as const;
