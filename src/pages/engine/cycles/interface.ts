/**
 * The cycle operations of `VPL_ENGINE`. The page has no cycle module: each call is refused with the module's
 * name, or before that for want of a profile where it needs one.
 */
import { currentOrRestored, requireProfile } from "../frame/interface/current.ts";
import { moduleOf } from "../frame/interface/forwarded.ts";

export async function cycleMapTheme(_theme?: string): Promise<unknown> {
  return moduleOf("VesperCycleAnalysis", "周期").render();
}

export async function cycleCities(_theme?: string): Promise<unknown> {
  if (!currentOrRestored()) throw new Error("请先建立出生档案");
  return moduleOf("VesperCycleAnalysis", "周期").render();
}

export async function cycleInsight(_section?: string): Promise<unknown> {
  requireProfile("请先在“我的”完成出生档案。");
  return moduleOf("VesperCycleAnalysis", "周期").render();
}
