import { declareMarkup } from "./html.ts";

/** For the head of a page that also lives in frames: its styles then know where it is. */
export const framedMark = declareMarkup(
  `<script>if(self!==top)document.documentElement.classList.add("is-framed")</script>`,
);
