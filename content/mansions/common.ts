/** The two rules that hold for all mansions, in our own simple Latin with its Chinese. */
export const COMMON_SOURCES = {
  i4: {
    citation: "Picatrix I.4, pp. 14-24",
    latin:
      "Ante omne opus bonum Luna inspicitur. Libera sit a Saturno et Marte atque ab eorum aspectibus, neque a Sole comburatur. Stellae fortunatae trino vel sextili aspectu iungatur, ita ut ab altera fortuna recedat et ad alteram accedat. Operibus malis liber contrariam rationem assignat.",
    zh: "做任何善意的事之前，先看月亮。她应当离开土星与火星以及它们的相位，也不被太阳灼伤；应当以三分相或六分相与吉星相连，刚离开一颗吉星，正走向另一颗。书中把相反的条件归给恶事。",
  },
  iv9: {
    citation: "Picatrix IV.9, pp. 228-234",
    latin:
      "In omni imagine nomen domini mansionis et petitio scribuntur: in pectore, si bonum, coniunctio, amicitia vel amor petitur; in tergo, si discessus vel inimicitia; in capite, si honor et dignitas. Deinde oratio Lunae dicitur; verba eius hic non describimus.",
    zh: "每个图像上都写本宿之主的名字和所求：求善事、结合、友谊或爱，写在胸前；求分离或仇怨，写在背上；求荣誉与地位，写在头上。写好以后念月亮的祷词；祷词的原文这里不抄录。",
  },
} as const;
