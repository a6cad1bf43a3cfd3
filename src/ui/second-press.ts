const PATIENCE_MS = 500;
const REACH_PX = 24;

/**
 * Who presses twice means it once. Where the first press took away what it pressed, the second would hit whatever lies
 * there by now; it is dropped. The keyboard's presses have no place and always count.
 */
export function dropSecondPress(room: HTMLElement): void {
  let first: MouseEvent | undefined;

  function isSecond({ timeStamp, clientX, clientY, detail }: MouseEvent): boolean {
    if (!first || !detail || (first.target as Element).getClientRects().length) return false;
    const way = Math.hypot(clientX - first.clientX, clientY - first.clientY);
    return way < REACH_PX && timeStamp - first.timeStamp < PATIENCE_MS;
  }

  const drop = (event: MouseEvent) => {
    if (!isSecond(event)) {
      first = event;
      return;
    }
    event.preventDefault();
    event.stopPropagation();
  };
  room.addEventListener("click", drop, true);
}
