import "../engine/astro-ranking-cities.ts";
