/** Finds every character that a label may have to show. */
import { existsSync, readdirSync } from 'node:fs';
import { join, sep } from 'node:path';
import { root } from './cache.ts';
import type { Sources } from './sources.ts';

const folders = ['client', 'content', 'protocol', 'rules', 'server'];

/** Words in drawings are pixels by the time that they ship. */
const speaks = (path: string) =>
  /\.(tsx?|js)$/.test(path) && !/\.test\.tsx?$|^content\/(art|sound)\//.test(path);

export function charactersInUse(sources: Sources): string {
  const found = new Set(Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)));
  for (const folder of folders.filter((name) => existsSync(join(root, name)))) {
    for (const file of readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })) {
      if (!speaks(`${folder}/${file.replaceAll(sep, '/')}`)) continue;
      for (const character of sources.read(join(root, folder, file)).text.match(/\P{ASCII}/gu) ?? [])
        found.add(character);
    }
  }
  return [...found].sort().join('');
}
