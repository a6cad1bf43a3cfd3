// Head, hair, neck and shoulders in one piece.
import { type Build, torso } from "./body.ts";
import { ball, carve, ellipsoid, type Field, into, join, limb } from "./field.ts";
import { addStrands, type Hair, strands } from "./hair.ts";
import { type Face, head } from "./head.ts";
import { meshNormals, type Net, neighbours, net, relax } from "./nets.ts";
import type { Skeleton } from "./pose.ts";

function skin(bones: Skeleton, build: Build, face: Face): Field {
  const trunk = torso(bones, build);
  return (x, y, z) => {
    const [hx, hy, hz] = into(bones.head, [x, y, z]);
    let d = head(hx, hy, hz, face);
    // the cap of hair close to the skull, cut along the hairline
    const cap = carve(
      ellipsoid(hx, hy, hz, [0, 0.03, -0.012], [0.0795, 0.088, 0.1]),
      (hz - 0.064) * 0.78 - (hy - 0.066) * 0.62,
      0.004,
    );
    d = join(d, cap, 0.004);
    if (y > 1.72) return d;
    let t = trunk(x, y, z);
    const a = Math.abs(x);
    t = join(t, limb(a, y, z, [0.012, 1.462, 0.04], [0.034, 1.57, -0.01], 0.008, 0.005), 0.022);
    t = join(t, limb(a, y, z, [0.016, 1.458, 0.044], [0.12, 1.472, 0.006], 0.0075, 0.009), 0.016);
    t = carve(t, ball(x, y, z, [0, 1.47, 0.068], 0.012), 0.018);
    return join(d, t, 0.022);
  };
}

export function bust(bones: Skeleton, build: Build, face: Face, hair: Hair, step = 0.002): Net {
  const low = 1.3 - Math.max(0, hair.length - 0.2);
  const trunk = torso(bones, build);
  const locks = strands(bones.head, hair, trunk);
  const made = net(skin(bones, build, face), [-0.23, low, -0.22], [0.23, 1.83, 0.2], step, addStrands(locks, 0.002));
  relax(made.pos, neighbours(made.pos.length / 3, made.quads), 2);
  // the strands are not in the field: take the normals from the mesh
  return { ...made, nor: meshNormals(made.pos, made.idx) };
}
