import { loadApplication } from "../../src/pages/engine/start/load.ts";

loadApplication();
