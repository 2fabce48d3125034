/** Makes a function that measures when it is first called, for all the figures that come from one measurement. */
export function once<T>(measure: () => T): () => T {
  let result: { value: T } | undefined;
  return () => (result ??= { value: measure() }).value;
}
