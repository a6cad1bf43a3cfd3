import type { PlateOptions } from "../gold/materials.ts";

/** How a model is shown. Colours are 0xRRGGBB, angles radians. */
export type BookViewerOptions = PlateOptions & {
  /** height of the figure in scene units, in angel mode */
  angelScale?: number;
  /** gold of one's own instead of the model's materials */
  plated?: boolean;
  /** names the look in `stats`; the gold tint is the look of every viewer that is not plated */
  goldMode?: boolean;
  /** of the tint; plating has its own */
  goldColor?: number;
  /** bring the camera to the model instead of scaling the model */
  fit?: boolean;
  /** factor on the distance at which the model fits exactly */
  fitScale?: number;
  rotationY?: number;
  /** radians per second */
  rotateSpeed?: number;
  /** longest side in scene units, without `fit` */
  scale?: number;
  /** stars, rings and soft lights behind the model */
  background?: boolean;
  bgBoost?: number;
  exposure?: number;
  /** upper limit of the device pixel ratio */
  dprCap?: number;
  paused?: boolean;
  pauseWhenOffscreen?: boolean;
};

export type ViewerMode = "angel" | "plated" | "gold" | "plain";

export function modeOf({ angelMode, plated, goldMode }: BookViewerOptions): ViewerMode {
  if (angelMode) return "angel";
  if (plated) return "plated";
  return goldMode ? "gold" : "plain";
}
