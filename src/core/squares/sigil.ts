/** A wish as a figure: its characters wander over the planet's square, and six points of their way are drawn. */
import { PROFILES } from "../../../content/squares/intentions.ts";
import { SQUARES } from "../../../content/squares/kameas.ts";
import type {
  Cell,
  ControlPoint,
  IntentionClassification,
  IntentionSigil,
  IntentionToken,
  PlacedToken,
  Square,
} from "../../contract/squares.ts";
import { classify, consentNormalize } from "./intention.ts";
import { SCHEMA_VERSION } from "./numeric.ts";
import { cellsByValue, transformSquare, verifySquare } from "./square.ts";

export const ALGORITHM_VERSION = "planetary-intention-v1/unicode-rolling-v1";
export const PROJECTION_VERSION = "folded-six-v1";

/** `override` is the planet that somebody chose. Without one an unclear wish fails, with the ranking to choose from. */
export function generate(text: string, override = ""): IntentionSigil {
  const input = consentNormalize(text);
  // Planet and figure both follow the rewritten wish; the original wording survives only in
  // `input`.
  const wish = input.effectiveText;
  const classification = classify(wish, override);
  const id = classification.selectedPlanet;
  // A valid override passes both checks, since it sets the planet and also rules out ambiguity.
  if (!id) throw undecided("needs_planet_selection", "关键词不足，请手动选择一颗行星后再生成", classification);
  if (classification.ambiguous) {
    throw undecided("ambiguous_planet", "意图同时落入多个行星领域，请手动选择主要方向", classification);
  }
  const { zh, angel, angelZh, purpose } = PROFILES[id];
  const square = transformSquare(SQUARES[id]);
  const validation = verifySquare(square);
  // The lookups further down assert that every number from 1 to the order squared has a cell,
  // which this check establishes.
  if (!validation.valid) throw new Error("行星幻方校验失败");
  const { magicConstant, grandTotal } = validation;
  const order = square.length;
  const cells = cellsByValue(square);
  // The angel's name has to be encoded first, because the state it ends in is the seed for the
  // wish. The same wish therefore starts from a place that depends on the angel.
  const anchor = encodeText(angel, order ** 2, order);
  const angelTokens = attachCoordinates(anchor.tokens, cells);
  const wishTokens = attachCoordinates(encodeText(wish, order ** 2, anchor.terminalState).tokens, cells);
  return {
    schemaVersion: SCHEMA_VERSION,
    algorithmVersion: ALGORITHM_VERSION,
    sourceMode: "modern_application",
    input,
    classification,
    planet: { id, nameZh: zh, order, square, validation, magicConstant, grandTotal },
    angel: { label: angel, labelZh: angelZh, source: "用户提供资料所列的七行星天使拉丁名" },
    encoding: {
      method: "unicode-rolling-v1",
      note: "现代确定性应用约定，并非历史希伯来盖玛特里亚。",
      angelSeed: order,
      wishSeed: anchor.terminalState,
    },
    displaySigil: {
      projectionVersion: PROJECTION_VERSION,
      controlPoints: displayProjection(square, cells, angelTokens, wishTokens),
    },
    layers: { angelAnchor: { tokens: angelTokens }, wish: { tokens: wishTokens } },
    notes: {
      purpose: `用于记录并聚焦“${wish}”，对应${purpose}。`,
      principle: `程序将意图归入${zh}，以 ${angel} 为锚点；完整文字逐字映射到 ${order}×${order} 传统行星幻方，再按 ${PROJECTION_VERSION} 折叠为最多六个显示节点。`,
      disclaimer: "用于意图记录、冥想、反思或创作，不代表对现实结果的保证。",
    },
  };
}

function undecided(code: string, message: string, classification: IntentionClassification): Error {
  // The code tells the two failures apart without reading the message, and the classification
  // carries the ranking along.
  return Object.assign(new Error(message), { code, classification });
}

/** Each character moves on from the place of the one before, so that equal characters land on different cells. */
export function encodeText(text: string, maximum: number, seed: number) {
  // White space, punctuation and separators drop out, while symbols and digits stay. Positions are
  // counted after this, so spacing does not alter the result.
  const characters = [...String(text).normalize("NFKC")].filter((character) => !/[\s\p{P}\p{Z}]/u.test(character));
  if (!characters.length) throw new Error("意图中没有可编码的文字或数字");
  let state = seed % maximum;
  const tokens = characters.map((character, position): IntentionToken => {
    const index = position + 1;
    const code = character.codePointAt(0)!;
    // The state stays between 0 and maximum - 1, so `cellValue` runs from 1 to maximum. With
    // maximum 9 and seed 3, "A" (65) gives 1527 % 9 = 6 and cell 7; a second "A" gives 1949 % 9 =
    // 5 and cell 6.
    state = (state * 131 + code * 17 + index * 29) % maximum;
    const codepoint = `U+${code.toString(16).toUpperCase().padStart(4, "0")}`;
    return { index, character, codepoint, state, cellValue: state + 1 };
  });
  return { tokens, terminalState: state };
}

function attachCoordinates(tokens: readonly IntentionToken[], cells: ReadonlyMap<number, Cell>): PlacedToken[] {
  // Each token gets its own copy of the cell, so changing one leaves the map and the other tokens
  // alone.
  return tokens.map((token) => ({ ...token, coordinate: [...cells.get(token.cellValue)!] }));
}

/** The points in the order in which they are joined; neighbours never lie on the same cell. */
function displayProjection(
  square: Square,
  cells: ReadonlyMap<number, Cell>,
  angel: readonly PlacedToken[],
  wish: readonly PlacedToken[],
): ControlPoint[] {
  const order = square.length;
  const maximum = order ** 2;
  // Order 3 gives 1, a real index; order 4 gives 1.5, which finds no row and so leads to a null
  // centre.
  const middle = (order - 1) / 2;
  // In a square of even order the middle lies between four cells and has no number.
  const centre = square[middle]?.[middle] ?? null;
  // `beside` is the number that this point must not share, because the two are joined by a line.
  const point = (role: string, tokens: readonly IntentionToken[], salt: number, beside: number | null) => {
    const cellValue = visibleValue(foldTokens(tokens, salt, maximum), beside, maximum);
    return { role, cellValue, coordinate: [...cells.get(cellValue)!] as Cell };
  };

  // The centre is fixed, so the angel's point gives way to it although it comes earlier in the
  // list. A null centre equals no number and moves nothing.
  const points: ControlPoint[] = [
    point("angel", angel, order, centre),
    { role: "center", cellValue: centre, coordinate: [middle, middle] },
  ];
  // A wish of one or two tokens gets as many parts, so no part is ever empty. Seven tokens are
  // split at 2 and 4 into runs of 2, 2 and 3.
  const parts = Math.min(3, wish.length);
  for (let part = 0; part < parts; part += 1) {
    const from = Math.floor((part * wish.length) / parts);
    const to = Math.floor(((part + 1) * wish.length) / parts);
    const salt = angel.at(-1)!.state + part + 1;
    const folded = point(`wish_${part + 1}`, wish.slice(from, to), salt, points.at(-1)!.cellValue);
    // The range counts from 0 and includes its end, unlike the slice: from 2 to 4 is recorded as
    // [2, 3].
    points.push({ ...folded, sourceTokenRange: [from, to - 1] });
  }
  points.push(point("seal", [...angel, ...wish], maximum + order, points.at(-1)!.cellValue));
  return points;
}

/** Many tokens as one cell. */
function foldTokens(tokens: readonly IntentionToken[], salt: number, maximum: number): number {
  // The running state is multiplied at every token, so order matters as well as content. With
  // maximum 9, salt 3 and one token of cell 7 and state 6, the sum is 473, the rest 5 and the cell
  // 6.
  const fold = (state: number, token: IntentionToken, index: number) =>
    (state * 67 + token.cellValue * 31 + token.state * 7 + (index + 1) * 13) % maximum;
  return tokens.reduce(fold, salt % maximum) + 1;
}

function visibleValue(value: number, beside: number | null, maximum: number): number {
  // Moves to the next number, and from the highest back to 1: on a square of 9 cells, 4 beside 4
  // becomes 5, and 9 beside 9 becomes 1.
  return value === beside ? (value % maximum) + 1 : value;
}
