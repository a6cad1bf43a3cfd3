interface DataScript<T> {
  /** Beside the page, with its version. */
  address: () => string;
  /** What the script leaves on the page, or undefined while it is absent. */
  read: () => T | undefined;
  /** The sentences for a file that ran but left nothing, and for one that did not arrive. */
  invalid: string;
  missing: string;
}

/** A data script that is fetched on first use. Callers share one load; after a failure the next call tries again. */
export function onDemand<T>({ address, read, invalid, missing }: DataScript<T>): () => Promise<T> {
  let pending: Promise<T> | undefined;

  const load = () =>
    new Promise<T>((resolve, reject) => {
      const script = document.createElement("script");
      const fail = (message: string) => {
        script.remove();
        pending = undefined;
        reject(new Error(message));
      };
      script.async = true;
      script.src = address();
      script.onload = () => {
        const data = read();
        if (data) resolve(data);
        else fail(invalid);
      };
      script.onerror = () => fail(missing);
      document.head.append(script);
    });

  return () => {
    const present = read();
    if (present) return Promise.resolve(present);
    pending ??= load();
    return pending;
  };
}
