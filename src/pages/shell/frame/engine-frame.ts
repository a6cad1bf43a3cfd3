import type { EngineInterface } from "../../../contract/engine.ts";
import { $ } from "./dom.ts";
import { engineBridge } from "./engine-bridge.ts";

/** The engine page's window, for what the bridge does not forward. Its dates must be made with its own `Date`. */
export type EngineWindow = Window & typeof globalThis & { VPL_ENGINE?: EngineInterface };

/** The window of the hidden engine frame, while there is one. */
export function engineFrameWindow(): EngineWindow | null {
  try {
    return ($<HTMLIFrameElement>("#vplEngineFrame")?.contentWindow as EngineWindow | undefined) ?? null;
  } catch {
    return null;
  }
}

/** Calls `use` with the engine's window as soon as the engine has started. */
export async function withEngineFrame<T>(use: (engine: EngineWindow | null) => T | Promise<T>): Promise<T> {
  const bridge = engineBridge();
  if (!bridge) throw new Error("计算引擎未载入");
  await bridge.ready();
  return use(engineFrameWindow());
}
