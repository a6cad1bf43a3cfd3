import "../engine/geomancy-core.ts";
