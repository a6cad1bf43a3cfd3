// Swords, ace to king.
import type { Card } from "../../scene.ts";

export const SWORDS: Card[] = [];
