import "../engine/mystic-talent.ts";
