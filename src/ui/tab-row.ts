/** A row of tabs may be longer than the page: it is moved to the chosen one. Only the row moves, never the page. */
export function showInRow(tab: HTMLElement | null | undefined): void {
  const row = tab?.parentElement;
  if (row) row.scrollLeft = tab.offsetLeft - row.offsetLeft - (row.clientWidth - tab.offsetWidth) / 2;
}
