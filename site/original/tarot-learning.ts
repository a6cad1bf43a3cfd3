import "../engine/tarot-learning.ts";
