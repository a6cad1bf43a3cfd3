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

/** The stages of the open sub-tab. Each owns a rendering context until it is released. */
const MODULE_3D_STAGES: Element[] = [];

/** Loads after the page's own scripts, or never. */
const viewer = () => published<ModelViewer>("VPL_BOOK3D");

function trackModuleStage<E extends Element | null | undefined>(stage: E): E {
  if (stage) MODULE_3D_STAGES.push(stage);
  return stage;
}

export function cleanupModuleStages(): void {
  for (const stage of MODULE_3D_STAGES.splice(0)) {
    try {
      viewer()?.unmount(stage);
    } catch (error) {
      console.error(error); // the others are released all the same
    }
  }
}

/** Shows a golden model on a stage as soon as the viewer is there, for as long as the stage is on the page. */
export function mountModuleModel(
  stage: Element | null,
  url: string,
  options: StageModel = {},
  triesLimit = RETRIES,
): void {
  if (!stage) return;
  trackModuleStage(stage);
  let retries = triesLimit || RETRIES;
  const attempt = () => {
    if (!stage.isConnected || !MODULE_3D_STAGES.includes(stage)) return; // released while the viewer was loading
    const ready = viewer();
    if (ready) ready.mount(stage, url, options);
    else if (retries-- > 0) setTimeout(attempt, RETRY_MS);
  };
  attempt();
}
