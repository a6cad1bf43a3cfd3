import { STRUCTURE } from "../../content/shell/structure.ts";
import { expose } from "../../src/platform/publish.ts";

// Not frozen: the shell's boot lays the day's content over it.
expose({ KESH: STRUCTURE });
