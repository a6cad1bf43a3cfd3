import { requireProfile } from "../interface/current.ts";

// filled by daily's own issue
export async function daily(): Promise<unknown> {
  requireProfile("尚未建立出生档案");
  throw new Error("每日运势模块未载入");
}

// filled by daily's own issue
export function hourAngels(): unknown {
  requireProfile("请先建立档案");
  throw new Error("时辰天使模块未载入");
}
