/** The two rules that hold for all mansions, in our own simple Latin with its Chinese. */
export const COMMON_SOURCES = {
  i4: {
    citation: "Picatrix I.4, pp. 14-24",
    latin:
      "Ante omne opus bonum Luna inspicitur. Libera sit a Saturno et Marte atque ab eorum aspectibus, neque a Sole comburatur. Stellae fortunatae trino vel sextili aspectu iungatur, ita ut ab altera fortuna recedat et ad alteram accedat. Operibus malis liber contrariam rationem assignat; eam hic non docemus.",
    zh: "做任何善意的事之前，先看月亮。她应当离开土星与火星以及它们的相位，也不被太阳灼伤；应当以三分相或六分相与吉星相连，刚离开一颗吉星，正走向另一颗。书中把相反的条件归给恶事；那一部分这里不教。",
  },
  iv9: {
    citation: "Picatrix IV.9, pp. 228-234",
    latin:
      "In omni imagine nomen domini mansionis et petitio scribuntur: in pectore, si bonum, coniunctio, amicitia vel amor petitur; in tergo, si discessus vel inimicitia; in capite, si honor et dignitas. Nos in tergo ea tantum scribimus quae ipsi deponere volumus, et omnia omittimus quae alteri nocent aut alterum cogunt. Deinde Luna salutatur: “O Luna, lumen noctis et mensura mensium, pacem huic domui serva et bonam petitionem audi.”",
    zh: "每个图像上都写本宿之主的名字和所求：求善事、结合、友谊或爱，写在胸前；求分离或仇怨，写在背上；求荣誉与地位，写在头上。我们在背上只写自己想放下的东西，凡是伤害或强迫别人的，一概略去。然后向月亮问好：“月亮啊，夜的光，月份的尺度，请守护这个家的平安，听见善意的请求。”",
  },
} as const;
