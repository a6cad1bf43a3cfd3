/*
 * Turns a model to gold in one of two ways. `applyMaterials` swaps its materials for new ones that
 * take over only relief, occlusion and vertex colours; `tintGold` changes the existing ones in
 * place. Both gather distinct materials while walking the tree, so one that several meshes share
 * is handled once.
 */
import {
  Color,
  type Material,
  MathUtils,
  Mesh,
  MeshPhysicalMaterial,
  type MeshStandardMaterial,
  type Object3D,
  Vector2,
} from "three";

export type PlateOptions = {
  angelMode?: boolean;
  /** 0xRRGGBB */
  angelColor?: number;
  roughness?: number;
  envIntensity?: number;
};

export const GOLD = 0xffd88f;
const LEAF = 0xffc35c;

/** Polished gold that keeps only the relief of what it covers. */
function plateMaterial(source: Material, options: PlateOptions): MeshPhysicalMaterial {
  // The cast is not a check: other kinds of material lack some of these fields, hence the
  // fallbacks below.
  const { normalMap, normalScale, aoMap, vertexColors } = source as MeshStandardMaterial;
  const angel = Boolean(options.angelMode);
  return new MeshPhysicalMaterial({
    color: new Color(LEAF).lerp(new Color(options.angelColor ?? GOLD), angel ? 0.36 : 0.3),
    metalness: 1,
    roughness: options.roughness ?? (angel ? 0.17 : 0.2),
    clearcoat: angel ? 0.36 : 0.18,
    clearcoatRoughness: 0.15,
    envMapIntensity: options.envIntensity ?? (angel ? 3.1 : 2.8),
    reflectivity: 0.9,
    normalMap: normalMap ?? null,
    normalScale: normalScale?.clone() ?? new Vector2(1, 1),
    aoMap: aoMap ?? null,
    vertexColors, // our models carry the shade of their hollows in their vertices
  });
}

/** Plates every mesh of the model and frees the materials that it had. */
export function applyMaterials(model: Object3D, options: PlateOptions): void {
  // From old material to its plate. Meshes that shared a material go on sharing one, and the keys
  // are what has to be freed at the end.
  const plates = new Map<Material, Material>();
  const plated = (source: Material) => {
    const plate = plates.get(source) ?? plateMaterial(source, options);
    plates.set(source, plate);
    return plate;
  };
  model.traverse((part) => {
    if (!(part instanceof Mesh) || !part.material) return;
    part.material = Array.isArray(part.material) ? part.material.map(plated) : plated(part.material);
  });
  // Disposing a material leaves its textures alone, so the normal and occlusion maps that the
  // plates took over stay usable.
  for (const source of plates.keys()) source.dispose();
}

/** Draws the model's own materials towards gold and keeps their textures. */
export function tintGold(model: Object3D, colour?: number): void {
  const target = new Color(LEAF).lerp(new Color(colour ?? GOLD), 0.28);
  // A set, because tinting twice is not the same as once: a second pass would bring the colour 75%
  // of the way instead of 50%.
  const materials = new Set<Material>();
  model.traverse((part) => {
    if (part instanceof Mesh && part.material) for (const one of [part.material].flat()) materials.add(one);
  });
  for (const material of materials) tint(material as MeshPhysicalMaterial, target);
}

function tint(material: MeshPhysicalMaterial, target: Color): void {
  material.color?.lerp(target, 0.5);
  // Roughness ends between 0.2 and 0.3: 0.9 gives 0.58 and is cut to 0.3, 0.55 gives 0.23, and 0
  // or a missing value counts as 0.6 and gives 0.28.
  const wanted = {
    metalness: 1,
    roughness: MathUtils.clamp((material.roughness || 0.6) - 0.32, 0.2, 0.3),
    envMapIntensity: 2.7,
    clearcoat: 0.22,
    clearcoatRoughness: 0.16,
    emissiveIntensity: 0,
  };
  for (const [name, value] of Object.entries(wanted)) {
    // Simpler materials have no clearcoat, for example; what they lack is skipped rather than
    // added as a stray property.
    if (name in material) Object.assign(material, { [name]: value });
  }
  material.emissive?.set(0x000000);
  material.needsUpdate = true;
}
