// Animals from limbs, looking along +x, in metres. A new one is a list of joints with their thickness.
import type { P3 } from "../../figures/field.ts";
import type { Limb } from "../forms.ts";

export interface Beast {
  limbs: Limb[];
  eye: P3;
  /** the finest thing that its net can hold */
  step: number;
  /** which of the card's colours a place has: 0 is the coat */
  marks: (p: P3) => number;
}
