import type { FourWorldsResult } from "../../../contract/gematria.ts";
import { moduleOf } from "../frame/interface/module.ts";

/** A Hebrew name weighed in the four worlds. */
export function fourWorlds(name: string): Readonly<FourWorldsResult> {
  return moduleOf("FourWorldsCore", "生命之树").calculateFourWorlds(name);
}
