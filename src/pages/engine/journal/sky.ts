import type { ProfileRecord } from "../../../contract/chart.ts";
import type { LocationRecord } from "../../../contract/places.ts";
import type { SkyDashboard, SkySnapshot } from "../../../contract/sky.ts";
import { published } from "../../../platform/publish.ts";
import { newestSky } from "../sky/record.ts";

const STALE_MS = 300_000;
const PATIENCE_MS = 20_000;

/**
 * The sky over a person at this moment. The dashboard may still have an earlier one, or somebody else's: then it computes
 * anew. Null where there is none to be had; nobody's words wait for it longer than that.
 */
export async function skyNow(person: ProfileRecord | null, place: LocationRecord | null): Promise<SkySnapshot | null> {
  const dashboard = published<SkyDashboard>("VesperDashboard");
  if (!dashboard || !person || !place) return null;
  const current = () => {
    const sky = dashboard.getSnapshot();
    const age = Date.now() - Date.parse(sky?.capturedAt ?? "");
    const isTheirs = sky?.profileId === person.id && sky.location.id === place.id;
    return isTheirs && Math.abs(age) <= STALE_MS ? sky : null;
  };
  const computing = async () => {
    await newestSky();
    if (current()) return;
    await dashboard.render(person, place);
    await newestSky(); // another part of the page may have asked for the same sky meanwhile
  };
  const tired = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS));
  await Promise.race([computing().catch(console.error), tired]);
  return current();
}
