import { SIGN_OUTLINES } from "./signs.ts";

/** Every line icon of the shell and the outlines of the twelve signs, on a field of 24 units. */
const DRAWINGS: Record<string, string> = {
  "i-sigil": `<path stroke-dasharray=".1 2.4" stroke-linecap="round" d="M12 1.5a10.5 10.5 0 1 1 0 21 10.5 10.5 0 0 1 0-21z"/><path d="M12 4.5 19.5 12 12 19.5 4.5 12z"/><path fill="currentColor" stroke="none" d="M12 9l3 3-3 3-3-3z"/>`,
  "i-arch": `<path d="M5 20.5V11a7 7 0 0 1 14 0v9.5M2.5 20.5h19M9.5 20.5V15a2.5 2.5 0 0 1 5 0v5.5"/>`,
  "i-book": `<path d="M12 6.5c-2-1.6-5-2.2-8.5-2.2v13.5c3.5 0 6.5.6 8.5 2.2 2-1.6 5-2.2 8.5-2.2V4.3c-3.5 0-6.5.6-8.5 2.2zM12 6.5V20"/>`,
  "i-quill": `<path d="M3.5 20.5C6 13 11.5 6 20.5 3.5 20 11 16 15.5 8.8 15.8M9 20.5h11.5"/>`,
  "i-diamond": `<path d="M12 2.5 21.5 12 12 21.5 2.5 12zM12 7.5 16.5 12 12 16.5 7.5 12z"/>`,
  "i-persona": `<path d="M12 3.5c2.4 0 4 1.7 4 4.2S14.4 12.5 12 12.5 8 10.2 8 7.7s1.6-4.2 4-4.2zM4 20.5c.5-3.6 3.2-5.2 8-5.2s7.5 1.6 8 5.2z"/>`,
  "i-grid": `<path d="M3.5 3.5h4v4h-4zM10 3.5h4v4h-4zM16.5 3.5h4v4h-4zM3.5 10h4v4h-4zM10 10h4v4h-4zM16.5 10h4v4h-4zM3.5 16.5h4v4h-4zM10 16.5h4v4h-4zM16.5 16.5h4v4h-4z"/>`,
  "i-shield": `<path d="M12 2.8 19.5 5.5v6c0 4.6-2.8 7.7-7.5 9.7-4.7-2-7.5-5.1-7.5-9.7v-6zM8.5 11.8l2.6 2.6 4.5-5"/>`,
  "i-lock": `<path d="M5 10.5h14v10H5zM8 10.5V7.5a4 4 0 0 1 8 0v3M12 14v3"/>`,
  "i-chevron-left": `<path d="M15 4.5 7.5 12l7.5 7.5"/>`,
  "i-chevron-right": `<path d="M9 4.5l7.5 7.5L9 19.5"/>`,
  "i-arrow-right": `<path d="M3 12h17.5M14.5 6l6 6-6 6"/>`,
  "i-close": `<path d="M5 5l14 14M19 5 5 19"/>`,
  "i-check": `<path d="M4 12.5l5.5 5.5L20 6.5"/>`,
  "i-plus": `<path d="M12 4v16M4 12h16"/>`,
  "i-key": `<path d="M8 8.5a4 4 0 1 1 0 8 4 4 0 0 1 0-8zM12 12.5h9.5M18 12.5v3.5M21 12.5V15"/>`,
  "i-pin": `<path d="M12 21.5C7.5 16.5 5.5 13 5.5 9.5a6.5 6.5 0 0 1 13 0c0 3.5-2 7-6.5 12zM12 7l2.5 2.5L12 12 9.5 9.5z"/>`,
  "i-download": `<path d="M12 3.5v12M7 11l5 5 5-5M4 20.5h16"/>`,
  "i-upload": `<path d="M12 16V4M7 8.5l5-5 5 5M4 20.5h16"/>`,
  "i-refresh": `<path d="M20 12a8 8 0 1 1-2.5-5.8M18 2.5v4h-4"/>`,
  "i-edit": `<path d="M4 20l1-4.5L16.5 4 20 7.5 8.5 19zM14 6.5 17.5 10"/>`,
  "i-eye": `<path d="M2.5 12C5 7.8 8.2 5.7 12 5.7s7 2.1 9.5 6.3c-2.5 4.2-5.7 6.3-9.5 6.3S5 16.2 2.5 12zM12 9l3 3-3 3-3-3z"/>`,
  "i-info": `<path d="M12 3a9 9 0 1 1 0 18 9 9 0 0 1 0-18zM12 11v6M12 7v1.5"/>`,
  "i-clock": `<path d="M12 3a9 9 0 1 1 0 18 9 9 0 0 1 0-18zM12 6.5V12l3.8 2.5"/>`,
  "i-wind": `<path d="M3 9h11.5a2.7 2.7 0 1 0-2.7-2.7M3 13h16a2.5 2.5 0 1 1-2.5 2.5M3 17h8.5a2 2 0 1 1-2 2"/>`,
  "i-layers": `<path d="M12 3l9 4.5-9 4.5-9-4.5zM3 12l9 4.5 9-4.5M3 16.5 12 21l9-4.5"/>`,
  "i-cards": `<path d="M8 5.5h11v15H8zM8 17.5H5v-15h11v3M13.5 10l2.3 3-2.3 3-2.3-3z"/>`,
  "i-pulse": `<path d="M2.5 12h5L10 5l4 14 2.5-7h5"/>`,
  "i-feather": `<path d="M4 20.5 15 9.5M7 17.5h6l5.5-5.5c2.2-2.2 2.2-5.3.5-7s-4.8-1.7-7 .5L6.5 11v6.5"/>`,
  "i-star": `<path d="M12 3L14.4 9.3L21 9.6L15.8 13.7L17.6 20.2L12 16.5L6.4 20.2L8.2 13.7L3 9.6L9.6 9.3z"/>`,
  ...Object.fromEntries(SIGN_OUTLINES.map((outline, sign) => [`z-${sign}`, `<path d="${outline}"/>`])),
};

/** The invisible sheet that `icon` draws from; a page holds it once. */
export const symbolSheet = `<svg width="0" height="0" style="position:absolute" aria-hidden="true" focusable="false">${Object.entries(
  DRAWINGS,
)
  .map(([id, drawing]) => `<symbol id="${id}" viewBox="0 0 24 24">${drawing}</symbol>`)
  .join("")}</svg>`;
