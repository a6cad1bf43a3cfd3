import type { PlanetKey } from "../../src/contract/chart.ts";

/** What a day that favours a planet is good for. */
export const PLANET_USES: Readonly<Record<PlanetKey, readonly string[]>> = {
  sun: ["明确目标与公开承诺", "整理领导职责", "恢复自信与可见度"],
  moon: ["净化空间与情绪记录", "照顾睡眠和家庭节奏", "梦境或记忆复盘"],
  mercury: ["学习、写作与沟通", "核对文书和计划", "整理信息与技术工具"],
  venus: ["关系沟通与边界协商", "审美创作与环境整理", "核对价值和互惠"],
  mars: ["推进积压任务", "建立边界与停止条件", "运动和行动启动"],
  jupiter: ["制定成长路线", "申请、教学与资源整合", "长期愿景和慷慨行动"],
  saturn: ["收尾、约束与制度建设", "预算和长期维护", "训练耐心与责任边界"],
};
