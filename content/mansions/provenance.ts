/*
 * Ties the mansion texts and the course lessons to their source, and each listed file to a SHA-256
 * looked up in DIGESTS by its repository path. Lesson content comes in from the lesson modules and
 * is sorted here into text addenda and figures. Nothing is hashed here, so a digest is only as
 * current as the DIGESTS table.
 */
import type { CourseAddendum, CourseFigure } from "../../src/contract/mansions.ts";
import { DIGESTS } from "./digests.ts";
import { LESSON_2 } from "./lessons/lesson-2.ts";
import { LESSON_3 } from "./lessons/lesson-3.ts";
import { LESSON_4 } from "./lessons/lesson-4.ts";
import { LESSON_5 } from "./lessons/lesson-5.ts";
import { LESSON_6 } from "./lessons/lesson-6.ts";

/** The printed book in which the matter stands; our summaries quote none of its text. */
export const SOURCE =
  "Picatrix: The Latin Version of the Ghāyat al-Ḥakīm，David Pingree 校勘，伦敦，1986；I.4（pp. 14-24）与 IV.9（pp. 228-234）";

export const SUMMARY_TYPE = "拉丁文提要 · 本站编写";

/** The files that hold the texts, each with its digest. */
export const SOURCE_FILES = {
  picatrixLatin: { label: "二十八宿拉丁文提要与中译 · 本站编写", sha256: DIGESTS["content/mansions/passages.ts"] },
  lesson2: {
    label: "课程第二节：月亮行星祷词与图形 · 本站摘要",
    sha256: DIGESTS["content/mansions/lessons/lesson-2.ts"],
  },
  lesson3: { label: "课程第三节：月亮熏香 · 本站摘要", sha256: DIGESTS["content/mansions/lessons/lesson-3.ts"] },
  lesson4: {
    label: "课程第四节：月亮行星图形说明 · 本站摘要",
    sha256: DIGESTS["content/mansions/lessons/lesson-4.ts"],
  },
  lesson5: { label: "课程第五节：制像择时原则 · 本站摘要", sha256: DIGESTS["content/mansions/lessons/lesson-5.ts"] },
  lesson6: { label: "课程第六讲：现代替代方法 · 本站摘要", sha256: DIGESTS["content/mansions/lessons/lesson-6.ts"] },
} as const;

/**
 * Lesson 4 is left out because it describes a figure and goes into COURSE_FIGURES instead.
 */
export const COURSE_ADDENDA: readonly CourseAddendum[] = [LESSON_2, LESSON_3, LESSON_5, LESSON_6];

/**
 * The lesson is spread first, so the fields written after it win over any of the same name. The
 * image paths are relative, while their digests are keyed by the full path under site/engine.
 */
export const COURSE_FIGURES: readonly CourseFigure[] = [
  {
    ...LESSON_4,
    original: "./assets/lunar-mansions/moon-planetary-figure-original.png",
    gold: "./assets/lunar-mansions/moon-planetary-figure-gold.png",
    width: 464,
    height: 57,
    originalSha256: DIGESTS["site/engine/assets/lunar-mansions/moon-planetary-figure-original.png"],
    goldSha256: DIGESTS["site/engine/assets/lunar-mansions/moon-planetary-figure-gold.png"],
  },
];
