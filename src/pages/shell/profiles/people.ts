import type { PublicRecord } from "../../../contract/engine.ts";
import { engineBridge } from "../frame/engine-bridge.ts";

/** The saved people and the id of the one in use, who may be unreadable at the moment while others can be chosen. */
export async function loadPeople(): Promise<{ people: PublicRecord[]; currentId?: string }> {
  const bridge = engineBridge();
  if (!bridge) throw new Error("计算引擎未载入");
  const people = await bridge.restoreProfiles();
  const current = bridge.currentProfile();
  return { people, currentId: (await (people.length ? current.catch(() => null) : current))?.id };
}
