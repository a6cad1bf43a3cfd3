import { published } from "../../../platform/publish.ts";

type StageModel = {
  fit?: boolean;
  fitScale?: number;
  rotateSpeed?: number;
  goldMode?: boolean;
  /** 24-bit RGB */
  goldColor?: number;
};

type ModelViewer = {
  mount(stage: Element, url: string, options: StageModel): unknown;
  unmount(stage: Element): void;
};

const RETRY_MS = 120;
const RETRIES = 40;

/** Loads after the page's own scripts, or never. */
const viewer = () => published<ModelViewer>("VPL_BOOK3D");

/**
 * Shows a model on a stage as soon as the viewer is there, for as long as the stage is on the page. The result frees
 * the stage, which owns a rendering context until then: a room returns it from `open`.
 */
export function mountModuleModel(
  stage: Element | null,
  url: string,
  options: StageModel = {},
  triesLimit = RETRIES,
): () => void {
  let wanted = true;
  let retries = triesLimit || RETRIES;
  const attempt = () => {
    if (!wanted || !stage?.isConnected) return;
    const ready = viewer();
    if (ready) ready.mount(stage, url, options);
    else if (retries-- > 0) setTimeout(attempt, RETRY_MS);
  };
  attempt();
  return () => {
    wanted = false;
    if (stage) viewer()?.unmount(stage);
  };
}
