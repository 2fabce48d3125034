/*
 * Keeps a short list of servers in the host's storage, newest first, as one comma-joined string of
 * region and id pairs.
 */
import { host } from '#engine';

export interface ServerKey {
  region: number;
  id: number;
}

const KEY = 'LastLoginServer1';
const MOST = 5;

const entries = () => host.storage.get(KEY)?.split(',').filter(Boolean) ?? [];

/** The server on which this device started last. */
export function lastServer(): ServerKey | undefined {
  const [, region, id] = /^(\d+)_(\d+)$/.exec(entries()[0] ?? '') ?? [];
  return id ? { region: Number(region), id: Number(id) } : undefined;
}

export function rememberServer({ region, id }: ServerKey): void {
  const entry = `${region}_${id}`;
  // Entering a known server moves it to the front: 2_7 added to "1_3,2_7" gives "2_7,1_3".
  host.storage.set(KEY, [entry, ...entries().filter((other) => other !== entry)].slice(0, MOST).join());
}
