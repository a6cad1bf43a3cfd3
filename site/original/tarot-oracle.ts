import "../engine/tarot-oracle.ts";
