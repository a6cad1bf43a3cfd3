/** The door in front of a section: a stage for its model, a heading and the button that enters. */
interface Portal {
  /**
   * Also the root of the stage's and the button's ids, and the name under which bindPortals looks
   * for the door.
   */
  id: string;
  label: string;
  title: string;
  note: string;
  enter: string;
  /**
   * Goes directly behind the id's closing quote, so it must begin with a space.
   */
  attributes?: string;
}

/**
 * "guardianPortal" gives the button enterGuardianPortal and the stage guardianPortalStage. The
 * click is bound through the class practice-portal-enter, which has to stay on the button.
 */
function portal({ id, label, title, note, enter, attributes = "" }: Portal): string {
  const button = `enter${id[0].toUpperCase()}${id.slice(1)}`;
  return `<section class="practice-portal" id="${id}"${attributes}>
<div class="practice-portal-stage" id="${id}Stage"><p class="practice-portal-loading" role="status"></p></div>
<div class="practice-portal-copy"><p class="caps">${label}</p><h3 class="section-title">${title}</h3><p>${note}</p>
<button class="btn btn--gold practice-portal-enter" id="${button}" type="button">${enter}</button></div>
</section>`;
}

/**
 * Hidden until a profile has been rendered; showGuardianEntrance then decides between door and
 * content.
 */
export const guardianPortal = () =>
  portal({
    id: "guardianPortal",
    label: "PORTA CUSTODIS",
    title: "守护天使结果",
    note: "名字、共振画像与玫瑰十字轨迹已经算好，就在门后。",
    enter: "进入守护天使结果",
    attributes: " hidden",
  });

/**
 * Visible from the start, as it doesn't wait for a profile.
 */
export const angelCyclePortal = () =>
  portal({
    id: "angelCyclePortal",
    label: "LXXII ANGELI",
    title: "七日天使日历",
    note: "看看此刻由七十二天使中的哪一位当值，接下来几天又轮到谁。",
    enter: "进入七日天使日历",
  });

export const hourAngelsPortal = () =>
  portal({
    id: "hourAngelsPortal",
    label: "HORAE ANGELORUM",
    title: "时辰天使",
    note: "从日出到下一次日出，二十四个长短不一的时辰各有名字。",
    enter: "进入时辰天使",
  });
