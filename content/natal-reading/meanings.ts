import type { PlanetKey } from "../../src/contract/chart.ts";
import type { NatalTargetKey } from "../../src/contract/sky.ts";

/** What each planet stands for in a reading. */
export const PLANETS: Readonly<Record<PlanetKey, readonly [name: string, role: string]>> = {
  sun: ["太阳", "核心意志与公开选择"],
  moon: ["月亮", "安全感与习惯反应"],
  mercury: ["水星", "信息处理与表达"],
  venus: ["金星", "价值判断与接近方式"],
  mars: ["火星", "行动、竞争与边界"],
  jupiter: ["木星", "扩展、信念与机会判断"],
  saturn: ["土星", "责任、限制与长期结构"],
};

/** How each sign expresses what stands in it, from Aries. */
export const SIGNS: readonly (readonly [name: string, manner: string])[] = [
  ["白羊座", "直接启动、边做边校正"],
  ["金牛座", "先确认价值与稳定性再持续投入"],
  ["双子座", "通过提问、比较和交换信息推进"],
  ["巨蟹座", "先判断安全感与熟悉度再回应"],
  ["狮子座", "通过明确表达、创造和承担可见位置推进"],
  ["处女座", "拆分步骤、检查误差并改善流程"],
  ["天秤座", "比较双方条件并寻找可维持的平衡"],
  ["天蝎座", "确认信任、风险与控制边界后深入"],
  ["射手座", "先看方向、意义和可扩展空间"],
  ["摩羯座", "用责任、期限和可积累结果组织行动"],
  ["水瓶座", "从系统、群体与替代方案重新设计"],
  ["双鱼座", "凭整体感受连接线索，但需要现实边界校准"],
];

/** Where each house shows itself in a life, from the first, and what to look at there. */
export const HOUSES: readonly (readonly [name: string, field: string, sign: string])[] = [
  ["第一宫", "自我呈现、身体节奏与主动开局", "你怎样开始、回应和让别人看见立场"],
  ["第二宫", "收入、资源、所有权与价值排序", "预算、持有、报价或“什么值得投入”"],
  ["第三宫", "学习、信息、近距离交流与日常移动", "消息、作业、沟通步骤与短途安排"],
  ["第四宫", "家庭、居所、私人根基与退回休整", "家中分工、居住决定和内在安全边界"],
  ["第五宫", "创作、恋爱表达、兴趣与自发投入", "表态、作品、约会方式和愿不愿主动展示"],
  ["第六宫", "工作流程、日常责任与身心维护", "排班、任务清单、训练和可持续节奏"],
  ["第七宫", "一对一关系、合作、协商与公开对手", "承诺、合同、分工与双方回应是否对等"],
  ["第八宫", "共享资源、信任成本、风险与深层交换", "共同金钱、隐私、依赖和退出条件"],
  ["第九宫", "高等学习、远行、信念与知识体系", "课程、考试方向、出版、跨地域计划与价值框架"],
  ["第十宫", "事业、公开责任、目标与社会角色", "交付标准、职位责任、长期目标和公开评价"],
  ["第十一宫", "朋友、社群、长期愿景与协作收益", "团队规则、人脉互动和共同目标是否落地"],
  ["第十二宫", "隐退、未明压力、休息与后台过程", "暂缓公开、独处整理和识别尚未说清的消耗"],
];

/** What a moving planet touches in a birth chart. */
export const TARGETS: Readonly<Record<NatalTargetKey, readonly [name: string, role: string]>> = {
  sun: ["太阳", "核心目标与自我确认"],
  moon: ["月亮", "习惯反应与安全感"],
  mercury: ["水星", "信息与表达"],
  venus: ["金星", "价值与关系回应"],
  mars: ["火星", "行动与边界"],
  jupiter: ["木星", "扩展与信念"],
  saturn: ["土星", "责任与限制"],
  ascendant: ["上升点", "进入情境的方式"],
  midheaven: ["天顶", "公开目标与责任"],
};
