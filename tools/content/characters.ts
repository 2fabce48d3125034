/** Finds every character that a label may have to show. */
import { readdirSync } from 'node:fs';
import { join, sep } from 'node:path';
import { root } from './cache.ts';
import type { Sources } from './sources.ts';

const speakingFolders = ['client', 'content', 'protocol', 'rules', 'server'];

/** Words in drawings are pixels by the time that they ship. */
const speaks = (path: string) =>
  /\.(tsx?|js|html)$/.test(path) && !/\.test\.tsx?$|^content\/(art|sound)\//.test(path);

/** ASCII, then what the sources say whose paths begin in one of these ways, the most frequent first. */
export function charactersInUse(sources: Sources, beginnings = ['']): string {
  const counts = new Map<string, number>();
  for (const folder of speakingFolders) {
    for (const file of readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' }).sort()) {
      const path = `${folder}/${file.replaceAll(sep, '/')}`;
      if (!speaks(path) || !beginnings.some((beginning) => path.startsWith(beginning))) continue;
      for (const character of sources.read(join(root, folder, file)).text.match(/\P{ASCII}/gu) ?? [])
        counts.set(character, (counts.get(character) ?? 0) + 1);
    }
  }
  const ascii = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i));
  return [...ascii, ...[...counts].sort(([, one], [, other]) => other - one).map(([character]) => character)]
    .join('');
}

/** The 6763 characters in which simplified Chinese is written. Players need them for their names and their chat. */
export function commonCharacters(): string {
  // GB 2312 has them in 72 rows of 94, the most frequent first.
  const codes = Array.from({ length: 72 * 94 }, (_, i) => [0xb0 + Math.floor(i / 94), 0xa1 + i % 94]);
  const text = new TextDecoder('gb2312').decode(Uint8Array.from(codes.flat()));
  return text.match(/\p{Script=Han}/gu)?.join('') ?? '';
}
