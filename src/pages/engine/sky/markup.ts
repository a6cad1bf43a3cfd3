/*
 * Builds the fixed markup of the sky dashboard, whose lists and lines are filled later by id. The
 * content block starts hidden, while the status line and the refresh button stand outside it and
 * can be used before there is a sky to show. The planet card and the mansion card are inserted
 * between the present moment's facts and the three lists.
 */
import { html, type Markup } from "../../../ui/html.ts";
import { fold, section, status } from "../frame/parts.ts";
import { mansionCard } from "../mansions/card.ts";

export function dashboardSection(): Markup {
  // Gives the three lists one shape; the id goes on the inner container, so replacing its items
  // leaves the heading and note in place.
  const list = (id: string, title: string, note: string) =>
    html`<section><h4>${title}</h4><small>${note}</small><div class="dashboard-list" id="${id}"></div></section>`;
  return section(
    {
      id: "todayDashboard",
      title: "今日神秘学仪表盘",
      label: "CAELUM HODIERNUM · LOCAL SKY",
      badge: "实时天象 · 每五分钟刷新",
    },
    html`<p>公共天象、个人触发、月相、日月升落与当地行星时，都按当前档案和观测地点实时计算。</p>
<div class="dashboard__status">${status("todayDashboardStatus", "请先建立或选择一份档案。")}<button class="btn" id="refreshTodayDashboard" type="button">刷新天象</button></div>
<div class="dashboard" id="todayDashboardContent" hidden>
<section class="dashboard__now">
<p class="dashboard__time"><small>观测时刻</small><span id="todayDashboardTime">—</span></p>
<div class="dashboard-list" id="todayDashboardFacts"></div>
<p id="planetaryHourReminder"></p>
</section>
${bestPlanetCard()}
${mansionCard()}
${list("planetaryStateList", "行星状态", "地心黄经与视运动")}
${list("publicAspectEvents", "今日公共天象", "所有人共享的实时天空")}
${list("personalAspectEvents", "个人触发", "行运七曜与当前档案本命点")}
</div>
<p class="panel__note">天文位置、相位时刻与升落时间由本机算法计算；下方的占星含义属于传统文化解释，不是科学因果结论。</p>
${fold(
  "计算范围与“为什么”",
  html`<p>地心黄经由 Astronomy Engine 给出，升落与行星时使用观测者坐标。主相位扫描范围为过去 7 天至未来 45 天，先按 6 小时采样寻找极小值，再进行数值求精；公共相位用 3°、个人触发用 2° 容许度界定影响窗口。行星时采用传统七曜顺序，把当地白昼与夜晚各自均分为十二段。每一项均可展开查看实际依据。</p>`,
)}`,
  );
}

/**
 * Stays hidden with dashes as placeholders until renderBestPlanet has written its texts. The
 * "/100" stands outside the score element, so writing 72 there reads 72/100.
 */
function bestPlanetCard(): Markup {
  return html`<article class="best-planet" id="bestPlanetToday" hidden>
<h4>今日最佳行星</h4>
<p class="best-planet__name"><b id="bestPlanetName">—</b><span><i id="bestPlanetScore">—</i>/100</span></p>
<p id="bestPlanetState">—</p>
<p id="bestPlanetRulers">—</p>
<h5>今天更适合做什么</h5><ul id="bestPlanetRituals"></ul>
${fold(
  "查看评分依据",
  html`<p id="bestPlanetReasons">—</p>
<p>基础 50 分；古典尊贵、顺逆行、行星日/时与当前活跃主相位按固定权重加减。这里是传统文化时间选择指标，不是效果保证。</p>`,
)}
</article>`;
}
