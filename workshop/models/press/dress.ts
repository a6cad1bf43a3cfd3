// Dresses the whole company beforehand: tsx dress.ts [names]
import { player } from "./cast.ts";
import { ROLES } from "./roles/table.ts";

for (const name of process.argv[2]?.split(",") ?? Object.keys(ROLES)) player(ROLES[name]);
