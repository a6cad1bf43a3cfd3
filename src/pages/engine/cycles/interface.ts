/** The cycle operations of `VPL_ENGINE`. */
import { currentOrRestored, requireProfile } from "../interface/current.ts";
import { moduleOf } from "../interface/forwarded.ts";

// filled by cycles' own issue
export async function cycleMapTheme(_theme?: string): Promise<unknown> {
  return moduleOf("VesperCycleAnalysis", "周期").render();
}

// filled by cycles' own issue
export async function cycleCities(_theme?: string): Promise<unknown> {
  if (!currentOrRestored()) throw new Error("请先建立出生档案");
  return moduleOf("VesperCycleAnalysis", "周期").render();
}

// filled by cycles' own issue
export async function cycleInsight(_section?: string): Promise<unknown> {
  requireProfile("请先在“我的”完成出生档案。");
  return moduleOf("VesperCycleAnalysis", "周期").render();
}
