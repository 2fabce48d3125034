/**
 * What has been made before, found by what it was made from. Several builds may share the folder at the same
 * time: files appear whole or not at all, and two that bear one name are equal.
 */
import { createHash, randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { untilFree } from '../untilFree.ts';

export const root = fileURLToPath(new URL('../..', import.meta.url));

export const cachePath = (name: string) => join(root, 'node_modules/.cache/content', name);

export function hashOf(...inputs: (string | NodeJS.ArrayBufferView)[]): string {
  const hash = createHash('sha1');
  for (const input of inputs) hash.update(input).update('\0');
  return hash.digest('hex').slice(0, 16);
}

export function writeWhole(path: string, content: string | Uint8Array): void {
  const draft = `${path}.${randomUUID()}.tmp`;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(draft, content);
  untilFree(() => renameSync(draft, path));
}

/** Keeps a file under a name that changes with its content, so that a browser may keep it for ever. */
export function keep(folder: string, ending: string, content: string | Uint8Array): string {
  const name = `${folder}/${hashOf(content)}.${ending}`;
  if (!existsSync(cachePath(name))) writeWhole(cachePath(name), content);
  return name;
}

const notePath = (key: string) => cachePath(`notes/${key}.json`);

export function recall<Note>(key: string): Note | undefined {
  try {
    return JSON.parse(readFileSync(notePath(key), 'utf8'));
  } catch {
    return undefined; // A note that is missing or damaged is made again.
  }
}

export const note = (key: string, value: unknown) => writeWhole(notePath(key), JSON.stringify(value));

export async function remembered<Note>(key: string, make: () => Promise<Note>): Promise<Note> {
  const known = recall<Note>(key);
  if (known !== undefined) return known;
  const made = await make();
  note(key, made);
  return made;
}
