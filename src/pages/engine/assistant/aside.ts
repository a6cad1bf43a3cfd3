/**
 * The launcher lies over the corner in which a phone's widest buttons end. While the act that somebody came for lies
 * beneath it, it steps aside.
 */
export function makeWay(launcher: HTMLElement): void {
  const look = () => {
    const { left, right, top, bottom } = launcher.getBoundingClientRect();
    const isAct = (x: number, y: number) => document.elementsFromPoint(x, y).some((part) => part.matches(".btn--seal"));
    const covers = [top, (top + bottom) / 2, bottom].some((y) => isAct(left, y) || isAct(right, y));
    launcher.classList.toggle("is-aside", covers);
  };
  for (const type of ["scroll", "resize"]) addEventListener(type, look);
  // A press may open what moves the page.
  document.addEventListener("click", () => requestAnimationFrame(look));
}
