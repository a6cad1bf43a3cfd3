import { test as base, expect, type Locator, type Page, type Route } from "@playwright/test";
import type { EngineInterface } from "../../src/contract/engine.ts";

type Visit = {
  /** the moment that the page's clock starts from, e.g. "2026-12-25T20:00:00+08:00"; it keeps running */
  at?: string;
  /** stop the clock there instead; animation frames and timers then wait for `page.clock.runFor` */
  still?: boolean;
  /** local storage before the first script runs; values that are no texts are stored as JSON */
  storage?: Record<string, unknown>;
  session?: Record<string, unknown>;
  /** answers for requests: a pattern, and its JSON or a handler; `null` means that nobody answers */
  routes?: Record<string, object | null | ((route: Route) => unknown)>;
  size?: { width: number; height: number };
  /**
   * a stand-in for the engine, where it isn't the matter: what its operations answer. One that is not named knows
   * nobody; one that is `LATER` waits for `answer`
   */
  engine?: { [Name in keyof EngineInterface]?: unknown };
};

export const LATER = "later";

/** Opens a page of the built site in one line and returns it. Any uncaught error in it fails the test. */
export type Visitor = (address: string, visit?: Visit) => Promise<Page>;

type Kit = { visit: Visitor };

/**
 * The site's browser tests: `test("…", async ({ visit }) => { const page = await visit("/", { at: "…" }); })`.
 * Time zone, language and reduced motion come from the configuration; `test.use({ timezoneId })` changes them.
 */
export const test = base.extend<Kit>({
  visit: async ({ page }, use) => {
    const errors: Error[] = [];
    page.on("pageerror", (error) => errors.push(error));
    await use(async (address, { at, still, storage = {}, session = {}, routes = {}, size, engine } = {}) => {
      if (size) await page.setViewportSize(size);
      if (at && still) {
        await page.clock.install({ time: new Date(new Date(at).getTime() - 1000) });
        await page.clock.pauseAt(at);
      } else if (at) await page.clock.install({ time: at });
      await seed(page, storage, session);
      if (engine) {
        const body = `(${standIn})(${JSON.stringify(engine)})`;
        await page.route("**/engine-bridge.js*", (route) => route.fulfill({ contentType: "text/javascript", body }));
      }
      for (const [pattern, answer] of Object.entries(routes)) {
        await page.route(pattern, (route) => {
          if (typeof answer === "function") return answer(route) as Promise<void>;
          return answer ? route.fulfill({ json: answer }) : route.abort();
        });
      }
      await page.goto(address);
      return page;
    });
    expect(errors, "uncaught errors in the page").toEqual([]);
  },
});

/** Fills the storage once: a reload finds what the page itself has stored since. */
async function seed(page: Page, storage: Record<string, unknown>, session: Record<string, unknown>) {
  const texts = (record: Record<string, unknown>) =>
    Object.entries(record).map(([key, value]) => [key, typeof value === "string" ? value : JSON.stringify(value)]);
  await page.addInitScript(
    ([local, perTab]) => {
      if (sessionStorage.getItem("test-seeded")) return;
      for (const [key, value] of local!) localStorage.setItem(key!, value!);
      for (const [key, value] of perTab!) sessionStorage.setItem(key!, value!);
      sessionStorage.setItem("test-seeded", "1");
    },
    [texts(storage), texts(session)],
  );
}

/** Runs in the page, in place of the bridge to the engine. */
function standIn(answers: Record<string, unknown>) {
  const calls: ((answer: unknown) => void)[] = [];
  const ask = async (name: string) => {
    if (!Object.hasOwn(answers, name)) throw Object.assign(new Error("请先建立档案"), { code: "NO_PROFILE" });
    return answers[name] === "later" ? new Promise((resolve) => calls.push(resolve)) : answers[name];
  };
  const bridge = new Proxy({}, { get: (_, name: string) => () => ask(name) });
  Object.assign(window, { engineCalls: calls, VPL_ENGINE_BRIDGE: bridge });
}

/** Answers one of the calls that wait at the stand-in, the first of them being 0. */
export async function answer(page: Page, call: number, value: unknown = {}): Promise<void> {
  type Waiting = { engineCalls: ((value: unknown) => void)[] };
  await page.waitForFunction((index) => index < (window as unknown as Waiting).engineCalls.length, call);
  await page.evaluate(([index, given]) => (window as unknown as Waiting).engineCalls[index]!(given), [
    call,
    value,
  ] as const);
}

/** Opens a module of the functions tab by its name, and one of its sub-tabs; returns the place of their content. */
export async function openModule(page: Page, name: string, tab?: string): Promise<Locator> {
  const back = page.getByRole("button", { name: "← 全部功能" });
  if (await back.isVisible()) await back.click();
  else await page.getByRole("button", { name: "功能", exact: true }).click();
  await page.locator(".module", { has: page.locator("b", { hasText: name }) }).click();
  if (tab) await page.getByRole("tab", { name: tab }).click();
  return page.locator("#moduleTabContent");
}

/** For `routes`: the golden models have tests of their own, and without a graphics card they take everyone's time. */
export const NO_MODELS = { "**/book3d.mjs*": null };

/** The tab of somebody who has come through the shell's gate. */
export const INSIDE = { "kesh.session.v1": { at: 1 } };

export const PHONE = { width: 360, height: 780 };

/** Where the engine keeps the saved people. */
export const PROFILES = "vesperlantium-profiles-v1";

/** Storage in which these people are saved. */
export const saved = (...profiles: object[]) => ({ [PROFILES]: { version: 1, profiles } });

/** 林听澜 as the engine saves her, or somebody else by what differs. */
export const person = (id: string, changes: object = {}) => ({
  id: `profile-${id.padEnd(8, "0")}`,
  name: "林听澜",
  birthDate: "2000-01-24",
  birthTime: "04:40",
  cityId: "3301",
  observationCityId: "3301",
  vocalizedName: "KATIEL",
  savedAt: 1,
  ...changes,
});

export { expect };
