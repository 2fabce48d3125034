/** Many small files become few, since each request costs a round trip. All files here lie in the content's cache. */
import { readFileSync } from 'node:fs';
import { cachePath, keep } from '../content/cache.ts';
import type { Asset } from '../content/jobs.ts';

/** The size of a pack of sounds: small enough that no picture waits long behind one. */
const SOUND_PACK_BYTES = 300_000;

/** Puts documents into one JSON file, each under its name, and gives that file's name. */
export function packDocuments(assets: Asset[]): string {
  const stored = assets.flatMap(({ entry, files }) => 'file' in entry ? [{ entry, files }] : []);
  const members = new Map(stored.map(({ entry: { file }, files }) => [file, files[file]]));
  const texts = [...members].map(([name, cached]) =>
    `${JSON.stringify(name)}:${readFileSync(cachePath(cached))}`
  );
  const pack = keep('packs', 'json', `{${texts.join()}}`);
  for (const { entry, files } of stored) {
    entry.pack = pack;
    delete files[entry.file];
    files[pack] = pack;
  }
  return pack;
}

/** Strings sound files together; a take is then named by its pack, "#" and its bytes there. */
export function packSounds(assets: Asset[], takes: string[]): void {
  const packs: Map<string, Buffer>[] = [];
  let room = 0;
  for (const take of new Set(takes)) {
    const content = readFileSync(cachePath(take));
    if (content.length > room) {
      packs.push(new Map());
      room = SOUND_PACK_BYTES;
    }
    packs[packs.length - 1].set(take, content);
    room -= content.length;
  }
  const places = new Map<string, string>();
  for (const members of packs) {
    const pack = keep('packs', 'bin', Buffer.concat([...members.values()]));
    let at = 0;
    for (const [take, { length }] of members) places.set(take, `${pack}#${at}-${at += length}`);
  }
  for (const asset of assets) {
    if (asset.entry.kind !== 'sound') continue;
    const { sound } = asset.entry;
    sound.takes = sound.takes.map((take) => places.get(take) ?? take);
    asset.files = Object.fromEntries(
      sound.takes.map((take) => take.split('#')[0]).map((file) => [file, file]),
    );
  }
}
