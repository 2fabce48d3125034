/** Writes the assets folder: the manifests, the files that they name, and nothing else. */
import { existsSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { join, sep } from 'node:path';
import { type BundleManifest, type BundleName, bundleNames } from '#engine/assets/format';
import { cachePath, root, writeWhole } from './cache.ts';
import type { Asset } from './jobs.ts';

export const assetsFolder = join(root, 'build/assets');

export function manifestOf(bundle: BundleName, assets: Asset[]): BundleManifest {
  const manifest: BundleManifest = { assets: {} };
  for (const { path, entry } of assets.filter((asset) => asset.bundle === bundle)) {
    const earlier = manifest.assets[path];
    if (!earlier) manifest.assets[path] = entry;
    else if (earlier.kind === 'atlas' && entry.kind === 'atlas') {
      // Several families may add frames to one atlas.
      const twice = Object.keys(entry.frames).find((name) => name in earlier.frames);
      if (twice) throw new Error(`Two recipes draw the frame ${twice} of ${bundle}/${path}.`);
      manifest.assets[path] = { kind: 'atlas', frames: { ...earlier.frames, ...entry.frames } };
    } else throw new Error(`Two recipes make ${bundle}/${path}.`);
  }
  return manifest;
}

/** Leaves an equal file alone, so that whoever watches the folder hears only of changes. */
function update(path: string, content: Buffer): void {
  if (!existsSync(path) || !readFileSync(path).equals(content)) writeWhole(path, content);
}

/** `additions` are what the manifests hold beside their assets. */
export function writeBundles(
  folder: string,
  assets: Asset[],
  additions: Partial<Record<BundleName, Omit<BundleManifest, 'assets'>>>,
): void {
  const listed = existsSync(folder)
    ? readdirSync(folder, { recursive: true, encoding: 'utf8' })
    : [];
  const present = new Set(listed.map((name) => name.replaceAll(sep, '/')));
  const files = new Map(assets.flatMap((asset) => Object.entries(asset.files)));
  for (const font of Object.values(additions.resources?.fonts ?? {}))
    for (const { file } of [font, ...font.laterParts ?? []]) files.set(file, file);

  for (const [name, cached] of files) {
    const namedByContent = name === cached;
    if (!namedByContent || !present.has(name)) update(join(folder, name), readFileSync(cachePath(cached)));
    present.delete(name);
  }
  for (const bundle of bundleNames) {
    const manifest: BundleManifest = {
      ...manifestOf(bundle, assets),
      ...additions[bundle],
    };
    update(join(folder, `${bundle}.json`), Buffer.from(JSON.stringify(manifest)));
    present.delete(`${bundle}.json`);
  }
  // A `.tmp` file is one that another build is writing just now.
  for (const name of [...present].filter((other) => !other.endsWith('.tmp'))) {
    const path = join(folder, name);
    if (statSync(path, { throwIfNoEntry: false })?.isFile()) rmSync(path, { force: true });
  }
}
