/*
 * Builds the quiz as three blocks, intro, questions and result, of which the intro alone is
 * visible at first. The quiz script finds its places by their data-quiz attributes and switches
 * the blocks through the hidden property. One constant feeds the badge, the counter and the
 * progress bar, so they agree on the number of questions.
 */
import { QUESTION_COUNT } from "../../../contract/quiz.ts";
import { html, type Markup } from "../../../ui/html.ts";
import { section } from "../frame/parts.ts";

/**
 * The headings carry tabindex -1 so that a script can focus them without adding them to the tab
 * order. The drawing place occurs in both the question and the result block, so a lookup for it
 * has to cover both. The next button starts disabled because no answer is chosen yet.
 */
export const quizSection = (): Markup =>
  section(
    {
      id: "occultistQuiz",
      headingId: "occultistQuizHeading",
      title: "测测你与哪位神秘学家最像",
      label: "LUDUS HISTORIAE",
      badge: `${QUESTION_COUNT} 题`,
    },
    html`<div class="quiz" data-quiz-intro>
<p class="lede">从你的阅读偏好、研究习惯和直觉取向中，看看哪一位历史神秘学家与你更接近。</p>
<p class="quiz__foot"><button class="btn btn--seal" type="button" data-quiz-start>开始测试</button></p>
</div>
<div class="quiz" data-quiz-flow hidden>
<p class="quiz__head"><span data-quiz-number>题 1 / ${QUESTION_COUNT}</span><span>单选</span></p>
<progress class="ruler" style="--steps:${QUESTION_COUNT}" max="${QUESTION_COUNT}" value="1" data-quiz-progress aria-label="答题进度"></progress>
<h4 class="quiz__question" tabindex="-1" data-quiz-question></h4>
<div class="choices" role="group" aria-label="测试选项" data-quiz-options></div>
<p class="quiz__foot"><button class="btn" type="button" data-quiz-previous>上一题</button><button class="btn btn--gold" type="button" data-quiz-next disabled>下一题</button></p>
<div class="quiz__figura" data-quiz-drawing></div>
</div>
<div class="quiz" data-quiz-result aria-live="polite" hidden>
<small class="caps quiz__label">TUA FIGURA</small>
<small>你的主人格</small>
<h4 class="quiz__name" tabindex="-1" data-quiz-primary></h4>
<p class="lede" data-quiz-primary-text></p>
<div class="quiz__second" data-quiz-secondary hidden>
<small>并列次人格</small>
<h4 data-quiz-secondary-name></h4>
<p data-quiz-secondary-text></p>
</div>
<p class="quiz__foot"><button class="btn btn--gold" type="button" data-quiz-restart>重新测试</button></p>
<div class="quiz__figura" data-quiz-drawing></div>
</div>
<p class="panel__note">本测试仅供娱乐文化游玩，无学术实证效力</p>`,
  );
