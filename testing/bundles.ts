/** What the content build has written, for tests that hold tables and catalogues against it. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Atlas, type BundleManifest, bundleNames, type Frame } from '#engine/assets/format';
import type { Clip, PuppetData } from '#engine/puppet/format';
import { assetsFolder } from './Device.ts';

const read = <Content>(file: string): Content => JSON.parse(readFileSync(join(assetsFolder, file), 'utf8'));

/** The entries of all bundles, by path. */
export const assets = new Map(
  bundleNames.flatMap((name) => Object.entries(read<BundleManifest>(`${name}.json`).assets)),
);

export function puppetAt(path: string): PuppetData {
  const entry = assets.get(path);
  if (entry?.kind !== 'puppet') throw new Error(`There is no puppet at ${path}.`);
  return read(entry.file);
}

function atlasAt(path: string): Atlas {
  const entry = assets.get(path);
  return entry?.kind === 'atlas' ? entry.frames : {};
}

export const framesOf = (path: string) => Object.keys(atlasAt(path));

/** Every picture by its path, and every frame by the path of its atlas, "/" and its name. */
export const pictures = new Map(
  [...assets].flatMap(([path, entry]): [string, Frame][] =>
    entry.kind === 'picture'
      ? [[path, entry.frame]]
      : Object.entries(atlasAt(path)).map(([name, frame]) => [`${path}/${name}`, frame])
  ),
);

export const eventsOf = (clip: Clip | undefined) => (clip?.events ?? []).map(({ name }) => name);

export const lacking = (wanted: string[], present: string[]) =>
  wanted.filter((name) => !present.includes(name));
