/*
 * Draws one stylised palm as SVG in two versions: a plain one, and one with an extra line for each
 * feature of the test. Both are built once, when the module loads, and share outline and creases.
 * The feature lines carry their key in data-mark, the same key that the test's checkboxes have in
 * data-palm-feature, so a box and its line can be matched.
 */
import type { PalmFeature } from "../../../../content/palm/talents.ts";
import { html, type Markup } from "../../../ui/html.ts";

/** A left palm with its fingers up; its creases are hairlines. */
const OUTLINE =
  "M168 632C166 604 158 584 144 562C124 534 96 506 76 468C60 438 46 412 38 390C32 370 48 356 64 368C84 384 98 410 120 430C134 442 146 438 147 420C146 376 140 330 134 284C130 244 124 196 121 164C119 140 149 136 155 158C163 202 171 250 177 288C180 300 189 300 190 288C190 230 190 172 191 124C193 100 226 100 228 124C231 172 231 234 231 290C232 302 241 302 243 290C247 236 253 182 260 144C266 122 296 128 294 152C290 202 283 252 279 300C279 312 287 314 291 304C302 270 316 238 329 212C340 194 365 204 359 227C350 266 338 312 331 350C326 400 330 450 318 502C309 542 300 584 300 632";
/**
 * One path holds many strokes, each M starting a new one. The coordinates are those of OUTLINE and
 * MARKS, so moving one of the three means moving them all.
 */
const CREASES =
  "M322 388C284 396 226 384 192 338M150 412C196 428 212 510 180 596M137 300C150 306 162 304 176 296M191 296C204 302 218 302 230 296M244 300C256 306 268 306 278 304M291 314C304 320 318 322 333 330M126 232l34-5M191 222h38M250 218l36 5M318 254l28 12M122 190l34-6M191 170h37M256 176l36 5M328 226l28 12M70 402l26-16M98 444l26-20";

/** Where each feature is seen; a ticked box lights its line. */
const MARKS: Readonly<Record<PalmFeature, string>> = {
  centerCross: "M218 450l32 32M252 448l-34 36",
  fateLine: "M238 606C232 530 228 440 214 356",
  curvedHead: "M150 408C196 408 262 430 292 500",
  moonLines: "M276 530l32 4M272 546l34 4M270 562l32 4",
  mercuryLines: "M298 336l-2 34M309 338l-2 34M320 342l-3 34",
  saturnMarks: "M202 312l1 22M211 310v26M220 312l-1 22",
  intuitionArc: "M306 392C270 428 266 484 300 522",
  fineTexture: "M170 500l10-8M176 514l12-9M184 526l10-8M180 470l10-8M186 486l11-8M262 396l9-7M268 410l10-7",
};

/**
 * The marks come last and so lie over the creases.
 */
const drawing = (marks?: Markup[]) =>
  html`<svg class="hand engraving" viewBox="20 90 360 545" aria-hidden="true"><path d="${OUTLINE}"/><path class="hair" d="${CREASES}"/>${marks}</svg>`;

/**
 * Stands inside the label of the photo input, so a click on it opens the file choice.
 */
export const plainHand = drawing();

export const markedHand = drawing(
  Object.entries(MARKS).map(([feature, line]) => html`<path data-mark="${feature}" d="${line}"/>`),
);
