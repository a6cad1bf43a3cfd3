import type { PublicRecord, SavedProfileSummary } from "../../../contract/engine.ts";
import { esc } from "../../../ui/esc.ts";
import { $ } from "../dom.ts";
import { engineBridge } from "../engine-bridge.ts";
import { sectionHead } from "../markup.ts";
import { pointText } from "./points.ts";
import { factsHTML } from "./rows.ts";

const HEAD = sectionHead("星盘档案", "NATIVITY · 原站计算");

/** Shows the profile as the engine holds it. An answer for a page that has been turned since is dropped. */
export async function loadEngineProfileCard(): Promise<void> {
  const host = $("#profileEngineCard");
  if (!host) return;
  host.innerHTML = `${HEAD}<p class="leaf-note gx-loading">正在载入原站计算引擎…</p>`;
  const bridge = engineBridge();
  if (!bridge) {
    host.innerHTML = `${HEAD}<p class="plate">计算引擎未加载。请通过 HTTP 部署后使用。</p>`;
    return;
  }
  let card: string;
  try {
    const [saved, current] = await Promise.all([bridge.savedProfiles(), bridge.currentProfile().catch(() => null)]);
    card = cardHTML(saved, current);
  } catch (error) {
    card = `<p class="plate" data-state="error">${esc((error as Error)?.message || "档案载入失败")}</p>`;
  }
  if (host.isConnected) host.innerHTML = HEAD + card;
}

function cardHTML(saved: readonly SavedProfileSummary[], current: PublicRecord | null): string {
  const latest = saved[0];
  if (!current && !latest) {
    return `<p class="lede leaf-lede">尚未建立出生档案。建立后由原站计算本命盘与守护天使名，档案写入原站同一份本机存储。</p>
<div class="leaf-actions"><button class="btn btn--seal" type="button" data-action="edit-profile">建立出生档案</button></div>`;
  }
  // The saved list knows the birth only; everything else stays a dash until a profile is current.
  const user: Partial<PublicRecord["user"]> = current?.user ?? latest!;
  const { chart, guardianAngel } = current ?? {};
  const guardian = [guardianAngel?.english || "—", guardianAngel?.hebrew].filter(Boolean).join(" · ");
  return `${factsHTML([
    ["档案", `${user.name || "—"} · ${user.cityLabel || "—"}`],
    ["出生", `${user.birthDate || "—"} ${user.birthTime ?? ""}`],
    ["太阳", pointText(chart?.sun)],
    ["月亮", pointText(chart?.moon)],
    ["上升", pointText(chart?.ascendant)],
    ["守护天使", guardian],
  ])}
<div class="leaf-actions"><button class="btn btn--gold" type="button" data-action="edit-profile">新增 / 重算档案</button><span class="tag">已保存 ${saved.length} 份 · 与原站共用</span></div>`;
}
