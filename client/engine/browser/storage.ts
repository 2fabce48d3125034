import type { KeyValueStorage } from '../host.ts';

/** Where the browser refuses its storage, what was set lasts until the page is closed. */
export function createStorage(): KeyValueStorage {
  const unsaved = new Map<string, string | undefined>();
  const write = (key: string, value: string | undefined) => {
    try {
      if (value === undefined) localStorage.removeItem(key);
      else localStorage.setItem(key, value);
      unsaved.delete(key);
    } catch {
      unsaved.set(key, value);
    }
  };
  return {
    get(key) {
      try {
        return unsaved.has(key) ? unsaved.get(key) : localStorage.getItem(key) ?? undefined;
      } catch {
        return undefined;
      }
    },
    set: write,
    remove: (key) => write(key, undefined),
  };
}
