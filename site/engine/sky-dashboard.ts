/*
 * Publishes the sky dashboard: its renderer and current snapshot from the page, beside
 * calculations for the moon, hours, aspects and civil time. The object is not frozen here, unlike
 * most modules of the engine, but SkyDashboard still checks its keys.
 */
import type { SkyDashboard } from "../../src/contract/sky.ts";
import { scanAspectEvents } from "../../src/core/sky/aspect-scan.ts";
import { bestPlanetForDay } from "../../src/core/sky/best-planet.ts";
import { formatZoned } from "../../src/core/sky/civil-day.ts";
import { moonPhase } from "../../src/core/sky/moon.ts";
import { planetaryHours } from "../../src/core/sky/planetary-hours.ts";
import { zodiacPoint } from "../../src/core/sky/points.ts";
import { getSnapshot, renderDashboard } from "../../src/pages/engine/sky/render.ts";
import { publish } from "../../src/platform/publish.ts";

publish<SkyDashboard>("VesperDashboard", {
  render: renderDashboard,
  getSnapshot,
  moonPhase,
  planetaryHours,
  scanAspectEvents,
  bestPlanetForDay,
  zodiacPoint,
  formatZoned,
});
