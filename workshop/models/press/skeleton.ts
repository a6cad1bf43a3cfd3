// What is left of us: bones along the joints of a posed figure.
import { between, dot, minus, type P3, plus, unit } from "../figures/field.ts";
import type { Player } from "./cast.ts";
import { bone, framed, grown, type Limb } from "./forms.ts";
import { ball, type Piece, piece, slab } from "./things/shapes.ts";

const line = (points: P3[], radii: number[], blend = 0.012): Limb =>
  bone(points.map((p, i) => [...p, radii[Math.min(i, radii.length - 1)]].join(" ")).join(), blend);

/** A long bone, thicker at its ends. */
const shaft = (a: P3, b: P3, r: number): Limb =>
  line([a, between(a, b, 0.14), between(a, b, 0.5), between(a, b, 0.86), b], [r * 1.6, r, r * 0.85, r, r * 1.6]);

/** Looks along z, its chin at -0.1. */
const SKULL = [
  bone("0 0.06 -0.03 0.075, 0 0.055 0.01 0.078", 0.03),
  bone("-0.05 -0.005 0.055 0.02, 0.05 -0.005 0.055 0.02", 0.02),
  bone("0 -0.02 0.055 0.034, 0 -0.04 0.06 0.03", 0.02),
  bone(
    "-0.052 -0.03 0.01 0.012, -0.04 -0.085 0.04 0.014, 0 -0.095 0.068 0.016, 0.04 -0.085 0.04 0.014, 0.052 -0.03 0.01 0.012",
    0.012,
  ),
];

export function skeleton({ joints, head: axes }: Player, colour: string): Piece[] {
  const at = (name: string): P3 => joints[name];
  const [hip, neck] = [at("spine05"), at("neck01")];
  const up = unit(minus(neck, hip));
  const across = unit(minus(at("upperarm01.L"), at("upperarm01.R")));
  const left = unit(minus(across, plus([0, 0, 0], up, dot(across, up))));
  const ahead: P3 = [
    left[1] * up[2] - left[2] * up[1],
    left[2] * up[0] - left[0] * up[2],
    left[0] * up[1] - left[1] * up[0],
  ];
  const trunk = (x: number, y: number, z: number): P3 => plus(plus(plus(hip, left, x), up, y), ahead, z);
  const long = dot(minus(neck, hip), up);
  const ribs = Array.from({ length: 8 }, (_, i) => {
    const y = long * (0.88 - 0.065 * i);
    const wide = 0.075 + 0.065 * Math.sin(Math.PI * (0.2 + i * 0.09));
    return [1, -1].map((s) =>
      line(
        [
          trunk(0, y, -0.06),
          trunk(s * wide * 0.8, y + 0.01, -0.055),
          trunk(s * wide, y - 0.02, 0.02),
          trunk(s * wide * 0.6, y - 0.045, 0.085),
          trunk(s * 0.012, y - 0.05, 0.1),
        ],
        [0.008],
        0.004,
      ),
    );
  }).flat();
  const spine = Array.from({ length: 15 }, (_, i) =>
    line([trunk(0, (long * i) / 14, -0.055), trunk(0, (long * i) / 14 + 0.012, -0.055)], [0.017], 0.004),
  );
  const limbs = ["L", "R"].flatMap((s) => {
    const side = s === "L" ? 1 : -1;
    const [wrist, knuckle, tip] = [at(`wrist.${s}`), at(`finger3-1.${s}`), at(`finger3-3.${s}`)];
    const shoulder = at(`upperarm01.${s}`);
    const [elbow, knee, foot, thigh] = [
      at(`lowerarm01.${s}`),
      at(`lowerleg01.${s}`),
      at(`foot.${s}`),
      at(`upperleg01.${s}`),
    ];
    const over = unit(
      minus(
        elbow,
        plus(
          wrist,
          minus(knuckle, wrist),
          dot(minus(elbow, wrist), minus(knuckle, wrist)) / dot(minus(knuckle, wrist), minus(knuckle, wrist)),
        ),
      ),
    );
    return [
      shaft(shoulder, elbow, 0.015),
      shaft(elbow, wrist, 0.012),
      line([trunk(side * 0.02, long * 0.93, 0.05), plus(shoulder, up, 0.02)], [0.009]),
      ...[-0.03, -0.01, 0.01, 0.03].map((d) =>
        line(
          [wrist, plus(knuckle, over, d), plus(between(knuckle, tip, 0.6), over, d), plus(tip, over, d * 0.9)],
          [0.009, 0.008, 0.007, 0.006],
          0.003,
        ),
      ),
      shaft(thigh, knee, 0.019),
      shaft(knee, foot, 0.015),
      line(
        [foot, plus(plus(foot, [0, -0.045, 0]), ahead, 0.08), plus(plus(foot, [0, -0.06, 0]), ahead, 0.17)],
        [0.02, 0.018, 0.012],
      ),
      line(
        [
          trunk(0, -0.02, -0.06),
          trunk(side * 0.11, 0.05, -0.02),
          trunk(side * 0.12, -0.01, 0.03),
          thigh,
          trunk(side * 0.02, -0.1, 0.05),
        ],
        [0.022, 0.018, 0.018, 0.022, 0.014],
        0.02,
      ),
    ];
  });
  const brow = plus(at("head"), axes[1], 0.07);
  const onHead = (p: Piece): Piece => ({ ...p, mesh: framed(p.mesh, brow, axes, 1.04) });
  return [
    piece(colour, grown([...ribs, ...spine, ...limbs, line([trunk(0, long, -0.04), at("head")], [0.02])], 0.0085), {
      fine: 0.7,
    }),
    ...[
      piece(colour, grown(SKULL, 0.006)),
      ...[-0.031, 0.031].map((x) => piece("black", ball(0.021, [x, 0.018, 0.066]), { dark: 1 })),
      piece("black", slab("0 0.004, 0.012 -0.02, -0.012 -0.02", 0.03, [0, 0, 0.078]), { dark: 1 }),
      ...[-0.024, -0.012, 0, 0.012, 0.024].map((x) =>
        piece(
          "white",
          slab(`${x - 0.005} -0.072, ${x + 0.005} -0.072, ${x + 0.005} -0.05, ${x - 0.005} -0.05`, 0.02, [
            0,
            0,
            0.084 - 8 * x * x,
          ]),
          { fine: 0.5 },
        ),
      ),
    ].map(onHead),
  ];
}
