/** Whether the layers of a city's reading point the same way. */
export interface Alignment {
  label: string;
  summary: string;
  signals: string[];
  lineMatch: boolean;
  directionMatch: boolean;
}

/**
 * `compass` only picks the closing sentence of the summary; the label and the signals rest on the
 * two matches alone.
 */
export function alignmentOf(lineMatch: boolean, directionMatch: boolean, compass: string | null): Alignment {
  const signals = [
    ...(lineMatch ? ["地图首名线路与守护行星相同"] : []),
    ...(directionMatch ? ["城市方位与守护象征方位同向"] : []),
  ];
  // Keeps `signals` from being empty, so the summary always has a first sentence.
  if (!signals.length) signals.push("天文主线、守护方向与城市方位各自提供不同角度");
  return {
    label: labelOf(lineMatch, directionMatch),
    summary: `${signals.join("；")}。${
      compass
        ? "这不是“更幸运”，只是说明这座城市在本站的三层资料里出现了怎样的对应关系。"
        : "当前地点坐标不足，先不要把方位层当成结论。"
    }`,
    signals,
    lineMatch,
    directionMatch,
  };
}

/**
 * The line's match is tested first and named first when it stands alone.
 */
function labelOf(lineMatch: boolean, directionMatch: boolean): string {
  if (lineMatch) return directionMatch ? "主线与方位互相呼应" : "主线清楚，方位另看";
  return directionMatch ? "方位呼应，主线分开看" : "把三层信息分开看";
}
