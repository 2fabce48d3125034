import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { assets, resetRun } from '#engine';
import { startEngine } from '#testing/engine';
import { cachePath, keep } from '../content/cache.ts';
import type { Asset } from '../content/jobs.ts';
import { shareOut } from './fontParts.ts';
import { packDocuments, packSounds } from './packs.ts';

const asset = (path: string, entry: Asset['entry'], files: Asset['files'] = {}): Asset => ({
  bundle: 'roleBundle',
  path,
  entry,
  files,
  recipe: { family: '', index: 0 },
});

test('packed documents come with one request, and each is loaded only when it is asked for', () => {
  const tables = ['prices', 'names', 'levels'].map((name) =>
    asset(
      name,
      { kind: 'json', file: `${name}.json` },
      { [`${name}.json`]: keep('documents', 'json', `["${name}"]`) },
    )
  );
  const pack = packDocuments(tables);
  const reads: string[] = [];
  const loaded: unknown[] = [];
  const manifest = { assets: Object.fromEntries(tables.map(({ path, entry }) => [path, entry])) };
  const player = startEngine();
  resetRun();
  player.device.readJson = (file, done) => {
    reads.push(file);
    const value = file === pack ? JSON.parse(readFileSync(cachePath(pack), 'utf8')) : manifest;
    player.device.clock.after(0, () => done(value));
  };
  for (const name of ['prices', 'names'])
    assets.load('json', 'roleBundle', name, (table) => loaded.push(table));
  player.step(3);
  expect(loaded).toEqual([['prices'], ['names']]);
  expect(reads).toEqual(['roleBundle.json', pack]);
  expect(assets.get('json', 'roleBundle', 'levels')).toBeUndefined();
});

test('a packed take is its own bytes of the pack, and music stays a file', () => {
  const [click, hit, music] = ['click', 'a hit', 'music'].map((bytes) => keep('sounds', 'mp3', bytes));
  const sound = { takes: [hit, music, click], seconds: 1 };
  packSounds([asset('all', { kind: 'sound', sound })], [click, hit]);
  const bytesOf = (take: string) => {
    const [file, range] = take.split('#');
    return readFileSync(cachePath(file), 'utf8').slice(...range?.split('-').map(Number) ?? []);
  };
  expect(sound.takes.map(bytesOf)).toEqual(['a hit', 'music', 'click']);
  expect(sound.takes.map((take) => take.startsWith('packs/'))).toEqual([true, false, true]);
});

test('each character is in the first part of a font that wants it, and in no other', () => {
  expect(shareOut('abcdef', ['ca?', 'abb'])).toEqual(['ac', 'b', 'def']);
});
