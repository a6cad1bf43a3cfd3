/** The row of signs that goes with the Moon's prayer; the two pictures of it are drawn in our own workshop. */
export const LESSON_4 = {
  title: "课程中的月亮行星图形",
  note: "这行图形属于课程里的月亮行星操作，不专属任何一宿；金色版只改变颜色与背景透明度，线条不变。",
} as const;
