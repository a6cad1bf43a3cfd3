/** What the test says while it is used. */
export const PALM_STATUS = {
  empty: "请选择一张手掌完整、手指朝上的清晰照片。",
  reading: "正在本机分析照片纹理……",
  read: "像素分析完成。请核对程序预选的纹理特征，再生成报告。",
  dim: "照片可读度偏低。可以继续，但建议换一张光线均匀、手掌完整的照片。",
  reported: "报告已生成。请把它当传统文化下的学习偏好辅助，不要当科学鉴定。",
  refused: "请选择 JPG、PNG 或 WebP 手掌照片",
  tooLarge: "照片不能超过 15MB",
  failed: "照片读取失败，请换一张重试。",
  handFailed: "切换手别后重新分析失败，请重新选择照片。",
} as const;

/**
 * Captions for a photo's readability, overall brightness, local contrast and texture density; `as
 * const` fixes their number and order in the type.
 */
export const PALM_TILES = ["照片可读度", "整体明暗", "局部对比", "纹理密度"] as const;
