import { disposeTree } from "./dispose.ts";
import { loadModel } from "./load.ts";
import type { BookViewerOptions } from "./options.ts";
import { BookViewer } from "./viewer.ts";

/** In the order of their mounting. */
const viewers = new Map<Element, BookViewer>();

/** Shows a model in a container, in place of what was shown there. The model itself arrives later. */
export function mount(
  container: HTMLElement | null | undefined,
  url: string,
  options?: BookViewerOptions,
): BookViewer | null {
  if (!container) return null;
  unmount(container);
  for (const left of container.querySelectorAll("canvas, .book-model__tag")) left.remove();
  try {
    const viewer = new BookViewer(container, options ?? {});
    viewers.set(container, viewer);
    void fill(viewer, url);
    return viewer;
  } catch (error) {
    console.error(error); // no rendering context to be had: the page goes on without this model
    showFailure(container);
    return null;
  }
}

async function fill(viewer: BookViewer, url: string) {
  try {
    const model = await loadModel(url, () => !viewer.destroyed);
    if (!model) return;
    if (viewer.destroyed) disposeTree(model);
    else viewer.show(model);
  } catch (error) {
    if (viewer.destroyed) return;
    console.error(error);
    viewer.io?.disconnect();
    viewer.setVisible(false); // there is nothing to draw, and no canvas on the page
    showFailure(viewer.container);
  }
}

function showFailure(container: HTMLElement) {
  const tag = document.createElement("span");
  tag.className = "book-model__tag";
  tag.textContent = "3D 模型载入失败";
  container.replaceChildren(tag);
}

export function unmount(container: Element | null | undefined): void {
  if (!container) return;
  const viewer = viewers.get(container);
  viewers.delete(container);
  viewer?.dispose();
}

/** What every live viewer is doing. */
export function stats() {
  return [...viewers.values()].map(({ mode, model, running, active, canvas, bg }) => ({
    mode,
    ready: Boolean(model),
    running,
    active,
    w: canvas.width,
    h: canvas.height,
    bg: Boolean(bg),
  }));
}
