/** The metal by candlelight: the flame stands at the upper left, the far corner is darker but never lost. */
export const GOLD = { bright: "#f3d89c", light: "#e3c583", plain: "#c8ab62", deep: "#a98a48" };

export interface Sheet {
  width: number;
  height: number;
  /** The one line weight of the drawing, in its own units. */
  weight: number;
}

const candle = ({ width, height }: Sheet) =>
  `<linearGradient id="candle" gradientUnits="userSpaceOnUse" x1="${width * 0.1}" y1="0" x2="${width * 0.9}" y2="${height}">
    <stop offset="0" stop-color="${GOLD.bright}"/><stop offset=".45" stop-color="${GOLD.light}"/><stop offset="1" stop-color="${GOLD.plain}"/>
  </linearGradient>`;

/** A drawing in gold lines: `hair` for construction, `solid` for points, lettering filled. */
export const engraving = (sheet: Sheet, content: string, { ground = "", paint = "url(#candle)" } = {}) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${sheet.width} ${sheet.height}">
  <defs>${candle(sheet)}</defs>
  <style>
    .lines { fill: none; stroke: ${paint}; stroke-width: ${sheet.weight}; stroke-linejoin: round; stroke-linecap: round }
    .hair { stroke-width: ${sheet.weight * 0.6}; opacity: .55 }
    .solid, text { fill: ${paint}; stroke: none }
    .front { fill: #000 }
    text { text-anchor: middle; dominant-baseline: central; white-space: pre }
    .capitals { font-family: Cinzel }
    .hebrew { font-family: "Noto Serif Hebrew" }
    .figures { font-family: "Cormorant Garamond"; font-variant-numeric: lining-nums }
  </style>
  ${ground}<g class="lines">${content}</g></svg>`;
