/** What is kept on the device. Values are stored URI-encoded, and read back as texts. */
import { host } from '#engine';
import { session } from '../session.ts';

type Storable = string | number | boolean;

function read(key: string): string | undefined {
  const stored = host.storage.get(key);
  try {
    return stored === undefined ? undefined : decodeURIComponent(stored);
  } catch {
    return undefined;
  }
}

export function setLocalStorage(key: string, value: Storable): void {
  host.storage.set(key, encodeURIComponent(value));
}

export function getLocalStorage(key: string): string | undefined {
  const value = read(key);
  return value === 'null' ? undefined : value;
}

/** Reads a key, or writes it when a value is given. */
export function cache(key: string, value?: Storable): string | undefined {
  if (value !== undefined) setLocalStorage(key, value);
  return read(key);
}

export const delCache = (key: string): void => host.storage.remove(key);

export const setToken = setLocalStorage;
export const getToken = read;

const forServer = (key: string) => `${key}${session.gameServerId || ''}`;

/** Writes a key that has a value of its own for each game server. */
export const setServerData = (key: string, value: Storable): void => setLocalStorage(forServer(key), value);
/** Reads what `setServerData` has written for the present game server. */
export const getServerData = (key: string): string | undefined => getLocalStorage(forServer(key));
