import "../engine/tarot-core.ts";
