/*
 * Shows one planet's number square, turned as chosen, with its facts beside it. Opening the room
 * draws once, and each change of either select draws again through the same function. The engine
 * delivers the square; the sums are worked out anew here from the numbers received, so the line on
 * their agreement speaks of the square on display.
 */
import { PLANET_LABELS } from "../../../../content/chart/planets.ts";
import { PLANET_ORDER } from "../../../../content/squares/kameas.ts";
import { OPERATION_LABELS } from "../../../../content/squares/operations.ts";
import type { PlanetarySquareView, SquareOperation } from "../../../contract/squares.ts";
import { verifySquare } from "../../../core/squares/square.ts";
import { arrive } from "../../../ui/arrive.ts";
import { fill, html, type Markup } from "../../../ui/html.ts";
import { field, pageHead, select } from "../../../ui/parts.ts";
import { diagonals, kamea } from "../../../ui/squares/kamea.ts";
import { $ } from "../frame/dom.ts";
import { engineBridge } from "../frame/engine-bridge.ts";
import type { Room } from "../frame/room.ts";

/**
 * Pairs of value and label for the select, in the order of `PLANET_ORDER`.
 */
const PLANETS = PLANET_ORDER.map((planet) => [planet, PLANET_LABELS[planet]] as const);

/** The seven planets' squares, each in any of its eight orientations. */
export const squares: Room = {
  // The badge's 7×7 belongs to Venus, which is chosen at first; the two must change together, or
  // the badge is wrong until the first square arrives.
  view: () => html`<div class="leaf squares">
${pageHead({ level: 2, kicker: "ARS KAMEARUM · QUADRATA", title: html`幻方<em>工具</em>`, index: html`<span id="sqBadge">7×7</span>` })}
<div class="tools">${field("行星幻方", select("sqPlanet", PLANETS, "venus"))}${field("方向变换", select("sqOp", Object.entries(OPERATION_LABELS)))}</div>
<div class="leaf" id="sqResult" aria-live="polite"></div>
<p class="squares__note">七行星幻方取自 Ceranus 传统数字方阵；切换行星或方向立即重绘。行、列与两条主对角线保持同一和值。</p>
</div>`,
  open(host) {
    const planet = $<HTMLSelectElement>("#sqPlanet", host)!;
    const operation = $<HTMLSelectElement>("#sqOp", host)!;
    const draw = () =>
      arrive($("#sqResult", host), {
        waiting: "正在生成幻方…",
        // The bridge is asked for at each draw, not once at opening, so an engine that loads later
        // is found at the next change.
        load: () => engineBridge()!.planetarySquares(planet.value, operation.value),
        show(view, result) {
          $("#sqBadge", host)!.textContent = sizeOf(view);
          fill(result, squareHTML(view, operation.value as SquareOperation));
        },
        failed: "幻方载入失败，请确认计算引擎已载入后重试。",
      });
    for (const choice of [planet, operation]) choice.addEventListener("change", draw);
    // No change event comes for the preset choices, so the first square needs a call of its own.
    draw();
  },
};

/**
 * The number of rows stands for both sides, as the squares have as many columns.
 */
const sizeOf = ({ square }: PlanetarySquareView) => `${square.length}×${square.length}`;

function squareHTML(view: PlanetarySquareView, operation: SquareOperation): Markup {
  const { planet, nameZh, square } = view;
  const { rows, columns, diagonals: slanting, magicConstant } = verifySquare(square);
  // A 3×3 square has eight sums to compare: three rows, three columns, two diagonals. With the
  // numbers 1 to 9 each must be 15, and a single other sum fails the check.
  const isSound = [...rows, ...columns, ...slanting].every((sum) => sum === magicConstant);
  const fact = (name: string, value: Markup | string, cls = "") =>
    html`<div${cls && html` class="${cls}"`}><dt>${name} </dt><dd>${value}</dd></div>`;
  return html`<dl class="leaf__margin squares__facts">
${fact("行星", nameZh || PLANET_LABELS[planet] || planet)}
${fact("阶数", sizeOf(view))}
${fact("幻和", html`<span class="numeral">${magicConstant}</span>`, "squares__sum")}
${fact("方向", OPERATION_LABELS[operation] ?? operation)}
${fact("校验", isSound ? html`<span data-state="ok">行 / 列 / 对角线一致 ✓</span>` : "校验未通过")}
</dl>
${kamea(square, { mark: diagonals(square.length) })}
<small class="leaf__plate">本结果为原站可复算的传统数字方阵；不据此承诺任何现实效果。</small>`;
}
