import { SHELL_BUILD } from "../../../contract/builds.ts";
import type { EngineInterface } from "../../../contract/engine.ts";
import { published } from "../../../platform/publish.ts";

/** The operations that are forwarded to the engine page, and how many arguments each one takes. */
const OPERATIONS = {
  locations: 2,
  locationCatalog: 0,
  savedProfiles: 0,
  restoreProfiles: 0,
  currentProfile: 0,
  activateProfile: 1,
  calculateProfile: 1,
  daily: 0,
  angelCalendar: 0,
  hourAngels: 0,
  guardianFull: 0,
  planetarySquares: 2,
  relationship: 2,
  psalmTalisman: 1,
  fourWorlds: 1,
  occultistQuiz: 0,
  occultistResult: 1,
  cycleInsight: 1,
  cycleMapTheme: 1,
  cycleCities: 1,
  vaultStatus: 0,
  vaultGenerate: 0,
  vaultBackup: 1,
  vaultRestore: 2,
  vaultRestoreMirror: 1,
  astrologyTopics: 0,
  astrologyReading: 1,
  tarotMeta: 0,
  tarotCards: 1,
  tarotDraw: 1,
  tarotInterpret: 1,
  geomancy: 1,
  practiceList: 0,
  practiceSave: 1,
  practiceRemove: 1,
  practiceTemplates: 0,
} as const satisfies Partial<Record<keyof EngineInterface, number>>;

type Operation = keyof typeof OPERATIONS;

/** The engine's own operations, each after a wait. */
export type EngineBridge = { ready(): Promise<EngineInterface> } & {
  [Name in Operation]: (
    ...args: Parameters<EngineInterface[Name]>
  ) => Promise<Awaited<ReturnType<EngineInterface[Name]>>>;
};

/** The bridge of this page; views look for it when they need it, since its script may not have loaded. */
export function engineBridge(): EngineBridge | undefined {
  return published<EngineBridge>("VPL_ENGINE_BRIDGE");
}

const POLL_MS = 120;
const PATIENCE_MS = 20_000;
const TIMED_OUT = "计算引擎载入超时。请通过 HTTP 服务打开应用（不要直接双击 file://）。";

/** The engine page, as far as the bridge deals with it. */
type EnginePage = Window & {
  VPL_ENGINE?: EngineInterface;
  /** asks again for the foreign places of the person in use, when they could not be loaded */
  restorePeopleAbroad?: () => Promise<void>;
};

/** Reaches the engine page in a hidden frame, which is loaded when the first operation is called. */
export function createBridge(): EngineBridge {
  let frame: HTMLIFrameElement;
  let loading: Promise<EnginePage> | undefined;

  async function ready(): Promise<EngineInterface> {
    loading ??= new Promise((resolve, reject) => {
      frame = hiddenFrame();
      const start = performance.now();
      const timer = setInterval(() => {
        const page = enginePageIn(frame);
        if (!page && performance.now() - start <= PATIENCE_MS) return;
        clearInterval(timer);
        if (page) resolve(page);
        else reject(new Error(TIMED_OUT));
      }, POLL_MS);
    });
    const page = await loading.catch((failure) => {
      // It was asked for while somebody read the gate: on a slow line it may have come since.
      const late = enginePageIn(frame);
      if (late) return late;
      throw failure;
    });
    await page.restorePeopleAbroad?.();
    return page.VPL_ENGINE!;
  }

  async function call(name: Operation, args: unknown[]): Promise<unknown> {
    const engine = (await ready()) as unknown as Record<string, unknown>;
    const operation = engine[name];
    if (typeof operation !== "function") throw new Error(`引擎缺少方法：${name}`);
    return operation.apply(engine, args.slice(0, OPERATIONS[name]));
  }

  const forwarding = (Object.keys(OPERATIONS) as Operation[]).map((name) => [
    name,
    (...args: unknown[]) => call(name, args),
  ]);
  return { ready, ...Object.fromEntries(forwarding) } as EngineBridge;
}

/** Laid out, though nobody sees it: the engine measures drawn paths. Views find it by its id. */
function hiddenFrame(): HTMLIFrameElement {
  const frame = document.createElement("iframe");
  frame.id = "vplEngineFrame";
  frame.title = "VESPERLANTIUM 计算引擎";
  frame.setAttribute("aria-hidden", "true");
  frame.tabIndex = -1;
  frame.style.cssText =
    "position:fixed;left:-10000px;top:0;width:1px;height:1px;border:0;visibility:hidden;pointer-events:none";
  frame.src = `engine/index.html?engine=1&v=${SHELL_BUILD}`;
  document.body.append(frame);
  return frame;
}

/**
 * The page once it is complete: scripts that come after the engine's own bring what some of its operations need, and
 * the saved people may wait for places abroad.
 */
function enginePageIn(frame: HTMLIFrameElement): EnginePage | undefined {
  try {
    const page = frame.contentWindow as EnginePage | null;
    return page?.document.readyState === "complete" && page.VPL_ENGINE ? page : undefined;
  } catch {
    return undefined; // not ours yet
  }
}
