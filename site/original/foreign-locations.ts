import "../engine/foreign-locations.ts";
