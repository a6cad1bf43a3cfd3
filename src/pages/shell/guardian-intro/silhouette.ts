/** Pairs of fractions of the drawing's width and height: for a curve its control points and its end. */
type Path = readonly (readonly number[])[];

/**
 * Only the left wing is listed; `both` mirrors it. The same holds for the hair and the arm, while
 * neck, torso and skirt span the axis at 0.5 and are filled once.
 */
const WING: Path = [
  [0.44, 0.3],
  [0.34, 0.19, 0.22, 0.1, 0.09, 0.045],
  [0.08, 0.11, 0.13, 0.15, 0.17, 0.185],
  [0.1, 0.2, 0.06, 0.27, 0.1, 0.325],
  [0.05, 0.35, 0.05, 0.41, 0.11, 0.455],
  [0.14, 0.485, 0.22, 0.47, 0.28, 0.44],
  [0.34, 0.41, 0.4, 0.365, 0.44, 0.325],
];
const HAIR: Path = [
  [0.5, 0.052],
  [0.425, 0.05, 0.365, 0.105, 0.355, 0.185],
  [0.325, 0.28, 0.305, 0.365, 0.335, 0.465],
  [0.345, 0.515, 0.385, 0.525, 0.405, 0.48],
  [0.39, 0.4, 0.415, 0.325, 0.435, 0.255],
  [0.455, 0.17, 0.472, 0.105, 0.5, 0.052],
];
const NECK: Path = [
  [0.478, 0.176],
  [0.522, 0.176],
  [0.526, 0.228],
  [0.474, 0.228],
];
const TORSO: Path = [
  [0.418, 0.248],
  [0.432, 0.31, 0.462, 0.365, 0.468, 0.435],
  [0.448, 0.5],
  [0.474, 0.516, 0.526, 0.516, 0.552, 0.5],
  [0.532, 0.435],
  [0.538, 0.365, 0.568, 0.31, 0.582, 0.248],
  [0.548, 0.226, 0.452, 0.226, 0.418, 0.248],
];
/**
 * The far end meets the small oval that serves as the hand, centred at 0.198, 0.189; move the two
 * together.
 */
const ARM: Path = [
  [0.43, 0.252],
  [0.325, 0.212, 0.205, 0.178],
  [0.192, 0.206],
  [0.315, 0.258, 0.445, 0.301],
];
const SKIRT: Path = [
  [0.448, 0.49],
  [0.385, 0.625, 0.3, 0.765, 0.245, 0.895],
  [0.3, 0.935, 0.355, 0.912, 0.415, 0.945],
  [0.462, 0.968, 0.538, 0.968, 0.585, 0.945],
  [0.645, 0.912, 0.7, 0.935, 0.755, 0.895],
  [0.7, 0.765, 0.615, 0.625, 0.552, 0.49],
  [0.518, 0.505, 0.482, 0.505, 0.448, 0.49],
];
/** Each from its start to its end, and how far it swings outwards. */
const STRANDS = [
  [0.455, 0.17, 0.245, 0.4, 0.055],
  [0.468, 0.23, 0.285, 0.49, 0.045],
] as const;

type Pen = CanvasRenderingContext2D;

/** Draws the angel in white: halo, wings, hair, and a figure with open arms in a wide skirt. */
export function drawSilhouette(pen: Pen, width: number, height: number): void {
  // Draws once as given and once mirrored, where x becomes `width - x`: a point at 0.44 of the
  // width lands at 0.56. The restore drops the mirroring, or later shapes would come out flipped.
  const both = (draw: () => void) => {
    draw();
    pen.save();
    pen.translate(width, 0);
    pen.scale(-1, 1);
    draw();
    pen.restore();
  };
  // Lays a path without painting it. The count of numbers in a step picks the command: two for a
  // line, four for a quadratic curve, six for a Bézier curve, and the first step moves the pen.
  // Even places scale with the width and odd ones with the height, so at 420 by 656 the pair 0.44,
  // 0.3 becomes 184.8, 196.8.
  const trace = (path: Path) => {
    pen.beginPath();
    for (const [index, step] of path.entries()) {
      const at = step.map((fraction, axis) => fraction * (axis % 2 ? height : width));
      if (index === 0) pen.moveTo(at[0]!, at[1]!);
      else if (at.length === 2) pen.lineTo(at[0]!, at[1]!);
      else if (at.length === 4) pen.quadraticCurveTo(...(at as [number, number, number, number]));
      else pen.bezierCurveTo(...(at as [number, number, number, number, number, number]));
    }
  };
  const fill = (path: Path) => {
    trace(path);
    pen.closePath();
    pen.fill();
  };
  // The centre is given in fractions but the radii in pixels. It only lays the path; the caller
  // fills or strokes it.
  const oval = (x: number, y: number, rx: number, ry: number, turn = 0) => {
    pen.beginPath();
    pen.ellipse(x * width, y * height, rx, ry, turn, 0, 2 * Math.PI);
  };

  // All shapes share one opaque white, so overlaps merge into a single figure and no inner borders
  // show up when its alpha is sampled.
  pen.fillStyle = "#fff";
  pen.strokeStyle = "#fff";
  pen.lineJoin = "round";
  pen.lineCap = "round";

  // Both radii come from the width, which keeps the halo round on a tall canvas. It is stroked,
  // not filled, and so stays a ring.
  oval(0.5, 0.125, 0.145 * width, 0.145 * width);
  pen.lineWidth = Math.max(2.2, 0.014 * width);
  pen.stroke();
  both(() => fill(WING));
  both(() => {
    for (let n = 0; n < 4; n++) fill(feather(n));
  });
  both(() => fill(HAIR));
  pen.lineWidth = Math.max(1.6, 0.01 * width);
  both(() => {
    for (const [sx, sy, ex, ey, swing] of STRANDS) {
      // The first control point swings out by the full amount, the second by 0.6 of it. For the
      // first strand they are 0.4, 0.26 and 0.212, 0.3 before the end at 0.245, 0.4.
      trace([
        [sx, sy],
        [sx - swing, sy + 0.09, ex - 0.6 * swing, ey - 0.1, ex, ey],
      ]);
      pen.stroke();
    }
  });
  oval(0.5, 0.138, 0.05 * width, 0.042 * height);
  pen.fill();
  fill(NECK);
  fill(TORSO);
  both(() => {
    fill(ARM);
    oval(0.198, 0.189, 0.021 * width, 0.015 * height, -0.45);
    pen.fill();
  });
  fill(SKIRT);
}

/** One of the four leaves that make the tip of a wing read as feathers. */
function feather(n: number): Path {
  // Roots move inwards and down by small steps while the tips spread much further: the tip is at
  // 0.055, 0.055 for n = 0 and at 0.151, 0.289 for n = 3.
  const [sx, sy] = [0.3 - 0.012 * n, 0.245 + 0.012 * n];
  const [tx, ty] = [0.055 + 0.032 * n, 0.055 + 0.078 * n];
  const [mx, my] = [(sx + tx) / 2, (sy + ty) / 2];
  // Two curves, out to the tip and back to the root, bulge to different sides of the middle and so
  // enclose a slim leaf.
  return [
    [sx, sy],
    [mx - 0.015, my - 0.035, tx, ty],
    [mx + 0.02, my + 0.018, sx, sy],
  ];
}
