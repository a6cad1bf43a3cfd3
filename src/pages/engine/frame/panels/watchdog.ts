/** A 3D scene that is still not there after 45 seconds says so, instead of leaving an empty stage. */
import { published } from "../../../../platform/publish.ts";
import { find } from "../elements.ts";
import { state } from "../state.ts";

const PATIENCE_MS = 45_000;

interface WatchedScene {
  stage: string;
  loading: string;
  message: string;
}

export const sceneWatchdogConfig: Readonly<Record<string, WatchedScene>> = Object.freeze({
  instrumentsPanel: {
    stage: "#instrumentStage",
    loading: "#instrumentSceneLoading",
    message: "仪式器具三维场景载入超时，请刷新页面后重试。",
  },
  divinationPanel: {
    stage: "#tarotPortalStage",
    loading: "#tarotPortal .practice-portal-loading",
    message: "塔罗三维入口载入较慢，仍可稍后直接进入抽牌。",
  },
  majestyPanel: {
    stage: "#mageStage",
    loading: "#mageSceneLoading",
    message: "天使档案三维场景载入超时，请刷新页面后重试。",
  },
});

/** Waits for the scene of the panel just opened; whoever was waited for before is forgotten. */
export function armSceneWatchdog(panelId: string): void {
  for (const timer of state.sceneWatchdogs.values()) clearTimeout(timer);
  state.sceneWatchdogs.clear();
  if (!scenesExpected()) return;
  const scene = sceneWatchdogConfig[panelId];
  const stage = scene && document.querySelector<HTMLElement>(scene.stage);
  const loading = scene && document.querySelector<HTMLElement>(scene.loading);
  if (!stage || !loading) return;
  const giveUp = () => {
    state.sceneWatchdogs.delete(panelId);
    if (find(panelId)?.hidden || stage.dataset.sceneReady === "true") return;
    stage.dataset.sceneReady = "timeout";
    if ((stage.dataset.modelReady ?? "loading") === "loading") stage.dataset.modelReady = "timeout";
    loading.textContent = scene.message;
    loading.classList.remove("is-hidden");
    loading.classList.add("is-error");
  };
  state.sceneWatchdogs.set(panelId, setTimeout(giveUp, PATIENCE_MS));
}

/** A page without the scenes' script has none to wait for. One whose script did not load does, and should say so. */
function scenesExpected(): boolean {
  const models = published<{ enabled(): boolean }>("__vesperlantiumWebglOwnership");
  return models ? models.enabled() : document.querySelector('script[src*="webgl-ownership.js"]') !== null;
}
