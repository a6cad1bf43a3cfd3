// Every model: who makes it, where it is served, how heavy it may be.
import type { Mesh, Part } from "./kit/mesh.ts";

interface Model {
  folder: string;
  make: () => Promise<Mesh | Part[]>;
  /** bytes */
  limit: number;
  mobileLimit: number;
  /** darkens the recesses; figures do it themselves */
  aged?: boolean;
}

const instrument = (file: string): Model => ({
  folder: "instruments",
  make: async () => (await import(`./instruments/${file}.ts`)).make(),
  limit: 400_000,
  mobileLimit: 150_000,
  aged: true,
});

const names = [
  "wand",
  "lamen",
  "hexagram",
  "sword",
  "crown",
  "spirit-vessel",
  "seal-of-vesper",
  "ritual-bell",
  "magic-circle",
  "vesperic-triangle",
  "incense-burner",
  "ritual-table",
];

export const MODELS: Record<string, Model> = Object.fromEntries(names.map((name) => [name, instrument(name)]));

// wide flat fields would show the few points at which their shadow is known
for (const name of ["magic-circle", "hexagram"]) MODELS[name].aged = false;

MODELS["name-search"] = { ...instrument("name-search"), folder: "reference-library/models" };

for (const id of ["72-angels", "hour-angels"])
  MODELS[id] = {
    folder: "practice-portals",
    make: async () => {
      const [{ statue }, { CHARACTERS }] = await Promise.all([
        import("./figures/statue.ts"),
        import("./figures/characters.ts"),
      ]);
      return process.env.DRAFT ? statue(CHARACTERS[id], [200], 8) : statue(CHARACTERS[id]);
    },
    limit: 1_300_000,
    mobileLimit: 500_000,
  };
