import type { AstrologyTopic } from "../../src/contract/natal-reading.ts";
import { PLANET_KEYS } from "../chart/planets.ts";

/** The matters that a birth chart can be read for. */
export const TOPICS: Readonly<Record<string, AstrologyTopic>> = {
  general: {
    label: "综合状态",
    planets: PLANET_KEYS,
    houses: [1, 4, 7, 10],
    proof: "实际决定、责任分配和持续行为",
  },
  love: {
    label: "爱情与亲密关系",
    planets: ["venus", "moon", "mars", "mercury"],
    houses: [5, 7, 8],
    proof: "回应是否对等、承诺是否兑现、边界是否被尊重",
  },
  career: {
    label: "事业与工作",
    planets: ["sun", "mercury", "mars", "jupiter", "saturn"],
    houses: [2, 6, 10],
    proof: "交付、期限、资源和岗位责任是否清楚",
  },
  study: {
    label: "学业与学习",
    planets: ["mercury", "moon", "jupiter", "saturn"],
    houses: [3, 6, 9],
    proof: "理解能否落实为步骤、练习和可复核结果",
  },
  wealth: {
    label: "财富与资源",
    planets: ["venus", "jupiter", "saturn", "mercury"],
    houses: [2, 8, 11],
    proof: "现金流、共同责任、合同和退出条件",
  },
  relationships: {
    label: "人际与合作",
    planets: ["mercury", "venus", "moon", "mars"],
    houses: [3, 7, 11],
    proof: "信息是否一致、分工是否履行、冲突是否能被明确处理",
  },
  wellbeing: {
    label: "日常状态",
    planets: ["sun", "moon", "mars", "saturn"],
    houses: [1, 6, 12],
    proof: "睡眠、任务量、恢复时间和身体实际反馈",
  },
};
