/*
 * Checks the numbers behind the 3D views without rendering anything: placement, materials, the
 * frame clock and the measures of the sky. Real three.js objects are built, passed to the function
 * under test, and read back. Placement is judged by the share of the view that a box fills and by
 * where its centre lands. The material tests also watch sharing and disposal, since one material
 * may belong to several meshes.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { BoxGeometry, Color, Group, Mesh, MeshStandardMaterial, PerspectiveCamera, Vector3 } from "three";
import { measure } from "../../src/scenes/celestial/measures.ts";
import { applyMaterials, GOLD, tintGold } from "../../src/scenes/gold/materials.ts";
import { frameClock } from "../../src/scenes/viewer/motion.ts";
import type { BookViewerOptions } from "../../src/scenes/viewer/options.ts";
import { place } from "../../src/scenes/viewer/placement.ts";

const WIDE = { width: 1200, height: 600 };
const PHONE = { width: 360, height: 360 };

/** How much of the view's height a box spans in the plane of the origin, and where its middle comes to stand. */
function placed(size: [number, number, number], frame: typeof WIDE, options: BookViewerOptions) {
  // Shifted away from the origin, so that a model left uncentred is noticed.
  const model = new Group().add(new Mesh(new BoxGeometry(...size).translate(3, -2, 5)));
  const camera = new PerspectiveCamera(30, frame.width / frame.height, 0.05, 300);
  camera.position.set(0, 0.1, 5.2);
  place(model, camera, frame, options);
  // No renderer runs here to refresh the matrices, and `matrixWorld` is read below.
  model.updateMatrixWorld(true);
  // Dividing by 360 turns the full angle in degrees into half the angle in radians. The position
  // is read after `place`, so a camera moved by it is measured where it now stands.
  const view = 2 * Math.tan((camera.fov * Math.PI) / 360) * camera.position.length();
  const middle = new Vector3(3, -2, 5).applyMatrix4(model.matrixWorld).length();
  return { spans: (size[1] * model.scale.y) / view, middle };
}

test("models come into view centred, as large as their options ask", () => {
  // Values above 1 reach beyond the view. In the last row the longest side, 2, becomes 2.3, so the
  // height of 1 becomes 1.15; the view is about 2.79 high at distance 5.2, which gives 0.41.
  const cases: [string, [number, number, number], typeof WIDE, BookViewerOptions, number][] = [
    ["a figure on a wide page", [1, 2, 1], WIDE, { angelMode: true, fit: true }, 0.85],
    ["a figure on a phone", [1, 2, 1], PHONE, { angelMode: true }, 0.79],
    ["a large model, a little nearer than it fits", [1, 4, 1], WIDE, { fit: true, fitScale: 0 }, 1.22],
    ["a broad model in a square stage", [8, 4, 1], PHONE, { fit: true, fitScale: 1 }, 0.5],
    ["a small model, never nearer than 2.4", [1, 1, 1], WIDE, { fit: true, fitScale: 0.42 }, 0.78],
    ["scaled to its longest side, turned", [2, 1, 1], WIDE, { scale: 2.3 }, 0.41],
  ];
  for (const [name, size, frame, options, expected] of cases) {
    const { spans, middle } = placed(size, frame, options);
    assert.ok(Math.abs(spans - expected) < 0.01, `${name}: ${spans}`);
    assert.ok(middle < 1e-6, `${name}: stands ${middle} beside the middle`);
  }
});

test("the tint turns a model's own materials to gold, each of them once", () => {
  // Zero does not stay the smoothest: it ends at 0.28, above the 0.2 reached from 0.5.
  for (const [before, after] of [
    [0.9, 0.3],
    [0.5, 0.2],
    [0, 0.28],
  ] as const) {
    const material = new MeshStandardMaterial({ color: 0x000000, roughness: before, emissive: 0xffffff });
    // Both meshes share one material, once directly and once in a list. Black moved halfway to a
    // full red gives 0.5; a second pass would give 0.75.
    tintGold(new Group().add(new Mesh(undefined, material), new Mesh(undefined, [material])), 0xffc35c);
    assert.ok(Math.abs(material.roughness - after) < 1e-9, `${before} → ${material.roughness}`);
    assert.equal(material.emissive.getHex(), 0);
    assert.ok(Math.abs(material.color.r - 0.5) < 1e-6, "halfway to gold");
  }
});

test("plating keeps the relief alone and takes its tint from the figure's colour, not the tint's", () => {
  const source = new MeshStandardMaterial({ color: 0x0000ff });
  // Two materials in a list have to come back as a list of two. The listener below is on the first
  // only, so `freed` counts that one.
  const mesh = new Mesh(undefined, [source, source.clone()]);
  let freed = 0;
  source.addEventListener("dispose", () => freed++);
  const options: BookViewerOptions = { plated: true, goldColor: 0x00ff00, roughness: 0 };
  applyMaterials(new Group().add(mesh), options);
  const plates = mesh.material as unknown as MeshStandardMaterial[];
  assert.equal(plates.length, 2);
  // Neither the blue of the source nor the green `goldColor` enters: the plate is 0xffc35c moved
  // 30 percent towards `GOLD`.
  assert.equal(plates[0]!.color.getHex(), new Color(0xffc35c).lerp(new Color(GOLD), 0.3).getHex());
  // A requested roughness of 0 must count as given, not as absent.
  assert.equal(plates[0]!.roughness, 0);
  assert.equal(freed, 1);
});

test("a pause begins the turn anew, and a long wait is a short frame", () => {
  const clock = frameClock();
  // The first tick only sets the starting point, so both values are 0.
  assert.deepEqual(clock.tick(1000), { t: 0, dt: 0 });
  // Times go in as milliseconds and come out as seconds. Five seconds have passed for `t`, but
  // `dt` is capped at 0.06, so motion that adds up `dt` does not leap.
  assert.deepEqual(clock.tick(6000), { t: 5, dt: 0.06 });
  clock.restart();
  assert.deepEqual(clock.tick(9000), { t: 0, dt: 0 });
});

test("the sky fills the view; only its rings and lights grow with the boost", () => {
  const camera = new PerspectiveCamera(30, 2);
  camera.position.z = 1; // counts as 2
  const plain = measure(camera);
  // Half of the 30 degree angle is π / 12, so `halfH` is about 0.268 × 3.2 = 0.857.
  assert.ok(Math.abs(plain.halfH - Math.tan(Math.PI / 12) * 3.2) < 1e-9);
  assert.equal(plain.unit, plain.halfW);
  assert.deepEqual(measure(camera, 1.35), { ...plain, ringUnit: plain.unit * 1.35 });
  // A boost of 0.3 measures the same as 0.5, which acts as the lower limit.
  assert.deepEqual(measure(camera, 0.3), measure(camera, 0.5));
});
