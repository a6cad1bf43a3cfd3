import type { SquareOperation } from "../../src/contract/squares.ts";

/** The eight ways in which a square can be laid on the page, with their names on screen. */
export const OPERATION_LABELS: Readonly<Record<SquareOperation, string>> = {
  identity: "原向",
  rotate90: "顺时针 90°",
  rotate180: "旋转 180°",
  rotate270: "顺时针 270°",
  "reflect-horizontal": "水平镜像",
  "reflect-vertical": "垂直镜像",
  "reflect-main-diagonal": "主对角线镜像",
  "reflect-anti-diagonal": "副对角线镜像",
};

export const OPERATIONS = Object.keys(OPERATION_LABELS) as readonly SquareOperation[];
