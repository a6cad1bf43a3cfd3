/*
 * Fills the profile card in stages: a loading line, then either the facts of a profile, an
 * invitation to create one, or an error sentence. The saved list and the current profile are asked
 * for together, and the card waits for both. Without its host element on the page nothing is
 * requested.
 */
import type { PublicRecord, SavedProfileSummary } from "../../../contract/engine.ts";
import { arrive } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { facts, sectionHead } from "../../../ui/parts.ts";
import { $ } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import { pointText } from "./points.ts";

/**
 * Repeated in each stage, since every fill supplies the whole content of the card.
 */
const HEAD = sectionHead("星盘档案", "NATIVITY · 原站计算");

/** Shows the profile as the engine holds it. */
export function loadEngineProfileCard(): void {
  const host = $("#profileEngineCard");
  if (!host) return;
  fill(host, html`${HEAD}<p class="leaf-note gx-loading">正在载入原站计算引擎…</p>`);
  arrive(host, {
    load() {
      const bridge = engineBridge();
      if (!bridge) throw new Error("计算引擎未加载。请通过 HTTP 部署后使用。");
      // If either request fails the whole load fails, so the card never shows half an answer.
      return Promise.all([bridge.savedProfiles(), bridge.currentProfile()]);
    },
    show: ([saved, current]) => fill(host, html`${HEAD}${cardHTML(saved, current)}`),
    failed: "档案载入失败",
    fail: (sentence) => fill(host, html`${HEAD}<p class="plate" data-state="error">${sentence}</p>`),
  });
}

function cardHTML(saved: readonly SavedProfileSummary[], current: PublicRecord | null): Markup {
  const latest = saved[0];
  if (!current && !latest) {
    return html`<p class="lede leaf-lede">尚未建立出生档案。建立后由原站计算本命盘与守护天使名，档案写入原站同一份本机存储。</p>
<div class="leaf-actions"><button class="btn btn--seal" type="button" data-action="edit-profile">建立出生档案</button></div>`;
  }
  // The saved list knows the birth only; everything else stays a dash until a profile is current.
  const user: Partial<PublicRecord["user"]> = current?.user ?? latest!;
  const { chart, guardianAngel } = current ?? {};
  // An English and a Hebrew name are joined by a dot; a missing Hebrew name drops out with its
  // separator. Without a guardian just the dash is left, and it is not made a link below.
  const guardian = [guardianAngel?.english || "—", guardianAngel?.hebrew].filter(Boolean).join(" · ");
  return html`${facts([
    ["档案", `${user.name || "—"} · ${user.cityLabel || "—"}`],
    ["出生", `${user.birthDate || "—"} ${user.birthTime ?? ""}`],
    ["太阳", pointText(chart?.sun)],
    ["月亮", pointText(chart?.moon)],
    ["上升", pointText(chart?.ascendant)],
    ["守护天使", guardianAngel ? wayToGuardian(guardian) : guardian],
  ])}
<div class="leaf-actions"><button class="btn btn--gold" type="button" data-action="edit-profile">新增 / 重算档案</button><span class="tag">已保存 ${saved.length} 份 · 与原站共用</span></div>`;
}

/** The name is what people came for: it leads to everything that is told of it. */
function wayToGuardian(name: string): Markup {
  return html`<button class="link" type="button" data-action="module-open" data-target="hub" data-module="guardianPanel">${name}</button>`;
}
