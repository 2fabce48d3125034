const resets = new Map<object, () => void>();

/**
 * An object that lives for one run of the client. `resetRun` renews its fields in place, so `create` must
 * not make closures over the object (arrow-function fields): use methods. Arrays, maps and sets go inside it.
 */
export function perRun<T extends object>(create: () => T): T {
  const state = create();
  resets.set(state, () => {
    const fresh = create();
    for (const key of Object.keys(state)) if (!(key in fresh)) Reflect.deleteProperty(state, key);
    Object.assign(state, fresh);
  });
  return state;
}

/** Puts one such object back to its start. */
export const renew = (state: object): void => resets.get(state)?.();

/** Resets all state as if the page had been reloaded: for tests and tools that play many games in one process. */
export function resetRun(): void {
  for (const reset of resets.values()) reset();
}
