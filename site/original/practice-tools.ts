import "../engine/practice-tools.ts";
