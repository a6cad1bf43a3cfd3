/*
 * The figure is one signed distance function, negative inside and positive outside, built from
 * rods, eggs and balls blended by soft joins. Five piece lists and the pieces from hand() become
 * models, and body folds x onto one side and joins the models from torso to hair. Face and hair
 * work in coordinates relative to HEAD, while the other parts use the figure's own. grain asks the
 * same models which part lies at a point and returns a number there, whose steps of equal size
 * become the engraved lines.
 */
import { ball, type Distance, egg, join, limb, model, type Piece, type Vec } from "./forms.ts";

/**
 * A standing human figure, 1.80 m, eight heads high, arms opened in offering. Everything is given for one side
 * and mirrored, so the figure is neither man nor woman and perfectly at rest.
 */
const TORSO: Piece[] = [
  [egg([0, 1.3, -0.01], [0.146, 0.185, 0.1]), 0],
  [limb([0, 1.455, -0.022], [0, 1.6, 0], 0.054, 0.046), 0.045],
  [limb([0.02, 1.56, -0.035], [0.15, 1.462, -0.028], 0.03, 0.03), 0.05],
  [egg([0.07, 1.378, 0.052], [0.082, 0.054, 0.036]), 0.05],
  [egg([0.112, 1.29, -0.03], [0.046, 0.13, 0.062]), 0.05],
  [limb([0.018, 1.462, 0.04], [0.15, 1.478, 0.0], 0.008, 0.01), 0.035],
  [limb([0.013, 1.462, 0.042], [0.044, 1.6, -0.012], 0.008, 0.007), 0.02],
  [egg([0, 1.12, 0.002], [0.116, 0.15, 0.082]), 0.06],
  [limb([0.036, 1.25, 0.056], [0.026, 0.985, 0.06], 0.03, 0.026), 0.05],
  [egg([0.09, 1.05, 0.004], [0.05, 0.075, 0.07]), 0.06],
  [egg([0, 0.95, -0.012], [0.152, 0.1, 0.098]), 0.06],
  [limb([0, 1.4, 0.108], [0, 1.03, 0.1], 0.004), 0.022, "cut"],
  [ball([0, 1.088, 0.102], 0.007), 0.012, "cut"],
  [ball([0, 1.47, 0.066], 0.011), 0.02, "cut"],
];

/**
 * Thigh and shin both end at KNEE, so moving a joint moves the rods, but the muscle eggs and the
 * foot in LEG have fixed coordinates and stay behind.
 */
const HIP: Vec = [0.09, 0.9, 0];
const KNEE: Vec = [0.118, 0.505, 0.012];
const ANKLE: Vec = [0.142, 0.088, -0.018];
/**
 * The first piece's softness of 0 is never read, since model starts from that form alone; a later
 * piece needs a softness above 0, because join divides by it. The toes run outward and back: toe 0
 * is the thick one at x 0.143, z 0.172, and toe 4 lies at x 0.205, z 0.140.
 */
const LEG: Piece[] = [
  [limb(HIP, KNEE, 0.083, 0.052), 0],
  [egg([0.122, 0.73, 0.022], [0.052, 0.17, 0.058]), 0.04],
  [egg([0.086, 0.62, 0.022], [0.03, 0.07, 0.04]), 0.035],
  [egg([0.118, 0.512, 0.045], [0.026, 0.032, 0.022]), 0.022],
  [limb(KNEE, ANKLE, 0.048, 0.03), 0.03],
  [egg([0.146, 0.36, -0.022], [0.036, 0.105, 0.046]), 0.035],
  [egg([0.108, 0.34, -0.024], [0.03, 0.092, 0.044]), 0.035],
  [ball([0.12, 0.09, -0.016], 0.012), 0.03],
  [ball([0.165, 0.08, -0.022], 0.012), 0.03],
  [limb([0.144, 0.06, -0.03], [0.164, 0.03, 0.11], 0.034, 0.024), 0.03],
  [egg([0.168, 0.022, 0.13], [0.043, 0.016, 0.035]), 0.022],
  ...[0, 1, 2, 3, 4].map(
    (toe): Piece => [ball([0.143 + toe * 0.0155, 0.015, 0.172 - toe * 0.008], toe ? 0.0095 : 0.0135), 0.006],
  ),
];

const SHOULDER: Vec = [0.182, 1.444, -0.01];
const ELBOW: Vec = [0.298, 1.19, -0.022];
/**
 * The hand is laid out from this point, so it follows the wrist, but the sphere around the palm
 * model has its own fixed centre.
 */
const WRIST: Vec = [0.424, 0.982, 0.03];
const ARM: Piece[] = [
  [limb(SHOULDER, ELBOW, 0.044, 0.036), 0],
  [egg([0.194, 1.432, -0.006], [0.047, 0.062, 0.05]), 0.03],
  [egg([0.242, 1.305, -0.008], [0.031, 0.09, 0.038]), 0.06],
  [limb(ELBOW, WRIST, 0.036, 0.0235), 0.03],
  [egg([0.324, 1.142, -0.012], [0.029, 0.08, 0.03]), 0.06],
];

/** A hand with the palm towards the viewer: along the forearm, thumb outward. */
function hand(): Piece[] {
  // Both directions are very nearly of length one and at right angles, so offsets along them can
  // be read as metres.
  const along: Vec = [0.5, -0.86, 0.1];
  const across: Vec = [0.865, 0.5, 0.02];
  // Starts at the wrist, with a positive b towards the thumb and z as an extra lift to the viewer.
  // For example, at(0.084, 0.031) gives about x 0.493, y 0.925, z 0.039.
  const at = (a: number, b: number, z = 0): Vec => [
    WRIST[0] + along[0] * a + across[0] * b,
    WRIST[1] + along[1] * a + across[1] * b,
    WRIST[2] + along[2] * a + across[2] * b + z,
  ];
  const fingers: [spread: number, length: number][] = [
    [0.031, 0.066],
    [0.0105, 0.076],
    [-0.0105, 0.071],
    [-0.03, 0.055],
  ];
  return [
    [limb(at(-0.01, 0), at(0.035, 0), 0.022, 0.024), 0.015],
    [limb(at(0.028, 0.018), at(0.076, 0.025), 0.0165, 0.0125), 0.016],
    [limb(at(0.028, -0.016), at(0.074, -0.024), 0.0165, 0.012), 0.016],
    [limb(at(0.04, 0), at(0.08, 0), 0.016, 0.012), 0.014],
    ...fingers.flatMap(([b, length]): Piece[] => {
      // The spread grows by 1.16 and then 1.24, so the fingers fan out, and the rising z curls
      // them forward. The first finger's tip lies 0.084 + 0.066 = 0.150 along and 0.038 across.
      const [root, middle, tip] = [
        at(0.084, b),
        at(0.084 + length * 0.5, b * 1.16, 0.004),
        at(0.084 + length, b * 1.24, 0.016),
      ];
      // Both rods have radius 0.0088 at the middle joint, so the finger shows no step there.
      return [
        [limb(root, middle, 0.0098, 0.0088), 0.005],
        [limb(middle, tip, 0.0088, 0.007), 0.003],
      ];
    }),
    [limb(at(0.018, 0.022, 0.006), at(0.056, 0.05, 0.014), 0.0155, 0.011), 0.012],
    [limb(at(0.056, 0.05, 0.014), at(0.088, 0.066, 0.02), 0.0105, 0.0075), 0.004],
  ];
}

/** Face and hair, measured from the middle of the head. */
const FACE: Piece[] = [
  [egg([0, 0.03, -0.012], [0.0735, 0.082, 0.094]), 0],
  [egg([0, -0.028, 0.026], [0.0535, 0.078, 0.058]), 0.045],
  [limb([0.0425, -0.052, 0.006], [0.012, -0.0965, 0.066], 0.0145), 0.03],
  [egg([0.0405, -0.02, 0.053], [0.018, 0.013, 0.017]), 0.024],
  [egg([0, 0.055, 0.055], [0.052, 0.035, 0.034]), 0.03],
  [limb([0.01, 0.017, 0.079], [0.034, 0.022, 0.073], 0.007), 0.013],
  [egg([0.03, 0.001, 0.0915], [0.0195, 0.0128, 0.0175]), 0.01, "cut"],
  [ball([0.0305, -0.001, 0.064], 0.0155), 0.0025],
  [limb([0, 0.017, 0.0805], [0, -0.018, 0.096], 0.0062, 0.0066), 0.009],
  [limb([0, -0.018, 0.095], [0, -0.034, 0.102], 0.0064, 0.008), 0.007],
  [egg([0.009, -0.038, 0.0915], [0.0065, 0.0056, 0.0085]), 0.006],
  [egg([0, -0.066, 0.074], [0.03, 0.022, 0.0165]), 0.016],
  [limb([0, -0.0598, 0.0915], [0.0225, -0.066, 0.079], 0.0052, 0.0024), 0.004],
  [limb([0, -0.0728, 0.0895], [0.0165, -0.0702, 0.0815], 0.007, 0.003), 0.004],
  [egg([0, -0.0985, 0.0735], [0.0165, 0.013, 0.014]), 0.016],
];
/** Parted in the middle, drawn back over the ears, falling behind the neck. */
const HAIR: Piece[] = [
  [egg([0, 0.036, -0.016], [0.084, 0.088, 0.102]), 0],
  [limb([0.012, 0.1, 0.052], [0.064, 0.05, 0.052], 0.015, 0.016), 0.03],
  [limb([0.064, 0.05, 0.052], [0.08, -0.02, 0.008], 0.016, 0.018), 0.03],
  [limb([0.08, -0.02, 0.008], [0.076, -0.1, -0.03], 0.018, 0.024), 0.03],
  [limb([0.076, -0.1, -0.03], [0.094, -0.2, -0.04], 0.026, 0.012), 0.03],
  [egg([0, -0.06, -0.07], [0.08, 0.12, 0.045]), 0.04],
  [limb([0, 0.14, 0.09], [0, 0.13, -0.04], 0.004), 0.016, "cut"],
];

const HEAD: Vec = [0, 1.682, 0.018];
/**
 * The sphere must enclose its pieces: more than 0.08 m outside it, model returns the distance to
 * the sphere alone, and a piece sticking out would be overstepped or lost. Enlarge the reach when
 * a part grows.
 */
const torso = model(TORSO, [0, 1.22, 0], 0.47);
const leg = model(LEG, [0.12, 0.46, 0.02], 0.58);
const arm = model(ARM, [0.29, 1.22, 0], 0.36);
const palm = model(hand(), [0.48, 0.9, 0.03], 0.14);
const face = model(FACE, [0, 0, 0], 0.15);
const hair = model(HAIR, [0, -0.03, -0.02], 0.22);

/**
 * Folds left onto right and rounds the fold: x = 0 gives 0.002 instead of a sharp crease, while x
 * = 0.1 gives about 0.098.
 */
const softSide = (x: number) => Math.sqrt(x * x + 0.004 ** 2) - 0.002;

/** The hair lies round the face and leaves it free below a rounded hairline. */
const hairAround = (side: number, y: number, z: number) => {
  // The hairline sinks towards the temples, from 0.078 above the head's centre in the middle to
  // 0.028 at side 0.064.
  const hairline = 0.078 - (side / 0.064) ** 2 * 0.05;
  // Positive only below the hairline, in front of z 0.012 and within 0.068 of the middle; there
  // the maximum below pushes the hair away. The factors 1.4 and 0.7 make 0.98, so the front and
  // side limits still change about as fast as a true distance.
  const face = Math.min(hairline - y, (z - 0.012) * 1.4, (0.068 - side) * 1.4);
  return Math.max(hair(side, y, z), face * 0.7);
};

export const body: Distance = (x, y, z) => {
  const side = softSide(x);
  const [hy, hz] = [y - HEAD[1], z - HEAD[2]];
  let d = torso(side, y, z);
  // These softnesses stay below the 0.08 at which a model switches to its sphere, so the switch
  // leaves no seam on the surface.
  d = join(d, leg(side, y, z), 0.045);
  d = join(d, arm(side, y, z), 0.035);
  d = join(d, palm(side, y, z), 0.012);
  d = join(d, face(side, hy, hz), 0.014);
  return join(d, hairAround(side, hy, hz), 0.003);
};

/**
 * A smooth step from 0 to 1, flat at both ends. It also runs downwards when from is the larger:
 * ease(0.13, 0.05, 0.09) is 0.5. The two limits must differ.
 */
const ease = (from: number, to: number, value: number) => {
  const t = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return t * t * (3 - 2 * t);
};

/**
 * The way of the burin: lines are cut where this length stays the same. They ring body and limbs, turn with the arm,
 * cross the foot, and run with the hair.
 */
export function grain(x: number, y: number, z: number): number {
  const side = softSide(x);
  const [hy, hz] = [y - HEAD[1], z - HEAD[2]];
  // Hair wins where it is nearer than face and torso, with a millimetre of tolerance. Its two
  // formulas both give the plain side at hy = 0, so the lines run on unbroken from crown to
  // falling hair.
  if (hy > -0.2 && hairAround(side, hy, hz) < Math.min(face(side, hy, hz), torso(side, y, z)) + 0.001)
    return (hy > 0 ? Math.hypot(side, hy * 0.8) : side) - 0.35 * hz + Math.sin(hy * 28) * 0.003;
  // The factor 1.22 makes the measure grow faster, which sets the cuts on the face closer
  // together.
  if (hy > -0.12 && face(side, hy, hz) < torso(side, y, z)) return (y + 0.3 * z) * 1.22;
  const outward = Math.max(0, side - 0.17);
  // Tilts the lines beyond 0.17 from the middle, easing in so they do not kink: side 0.20 takes
  // off 0.0075, side 0.30 takes off 0.065. The height limit spares the toes, which also reach past
  // 0.17.
  const arm = y > 0.7 ? 0.5 * outward * ease(0, 0.06, outward) : 0;
  // The weight of z turns from 0.3 above the ankle to -0.6 at y 0.05 and below, passing -0.15 at
  // 0.09, so the lines change direction on the foot.
  const fall = 0.3 - 0.9 * ease(0.13, 0.05, y);
  return y - arm + fall * z;
}
