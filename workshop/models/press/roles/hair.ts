// Heads of hair that many share.
import type { Role } from "../cast.ts";

export const SHORT: Role["hair"] = [["short"]];
export const LONG: Role["hair"] = [["long", { length: 0.32 }]];
export const BOBBED: Role["hair"] = [["long", { length: 0.15 }]];
export const KNOT: Role["hair"] = [["back"]];
/** short hair and a short beard */
export const BEARDED: Role["hair"] = [["short"], ["beard", { length: 0.07 }], ["moustache"]];
export const HOARY: Role["hair"] = [["long", { length: 0.22 }], ["beard", { length: 0.18 }], ["moustache"]];
