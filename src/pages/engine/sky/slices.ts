/** No stretch of work may hold the page longer than the eye notices. */
const SLICE_MS = 12;

/** Runs steps to their end with pauses for the page, or gives up with null once nobody wants the result. */
export async function runInSlices<T>(steps: Generator<void, T>, wanted: () => boolean): Promise<T | null> {
  for (let sliceStart = performance.now(); ; ) {
    const step = steps.next();
    if (step.done) return step.value;
    if (performance.now() - sliceStart < SLICE_MS) continue;
    await breath();
    if (!wanted()) return null;
    sliceStart = performance.now();
  }
}

/** A message comes at once, where browsers make chained timers of a background page wait a second each. */
function breath(): Promise<void> {
  return new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => {
      port1.close();
      resolve();
    };
    port2.postMessage(null);
  });
}
