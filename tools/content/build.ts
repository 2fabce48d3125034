/**
 * Builds `content/` into `build/assets`. A family whose sources are unchanged is not even loaded; one that
 * changed is drawn again as SVG, which is quick, and only the drawings that came out different are rasterised.
 */
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Font, FontName } from '#engine/assets/format';
import { assetsFolder, writeBundles } from './bundles.ts';
import { hashOf, note, recall, remembered, root } from './cache.ts';
import { charactersInUse, commonCharacters } from './characters.ts';
import { facesKey } from './faces.ts';
import { fontOf } from './fonts.ts';
import type { Asset } from './jobs.ts';
import { Progress } from './progress.ts';
import { Sources } from './sources.ts';
import { WorkerPool } from './WorkerPool.ts';

export interface Content {
  assets: Asset[];
  fonts: Record<FontName, Font>;
}

class Build {
  readonly pool = new WorkerPool();
  readonly progress = new Progress();
  private readonly sources = new Sources();
  private readonly tools = this.sources.fingerprint(join(root, 'tools/content/jobs.ts')) + facesKey;
  private readonly faces = remembered(
    facesKey,
    () => this.progress.count('the typefaces', this.pool.run('the typefaces', 'faces')),
  );

  async families(): Promise<string[]> {
    const path = join(root, 'content/index.ts');
    // The query gets a changed list past the module cache of a process that builds many times.
    const { families } = await import(
      /* @vite-ignore */ `${pathToFileURL(path).href}?${this.sources.read(path).hash}`
    );
    return families;
  }

  async fonts(): Promise<Record<FontName, Font>> {
    const { display, plain } = await this.faces;
    const characters = [...new Set(charactersInUse(this.sources) + commonCharacters())].sort().join('');
    return { display: await fontOf(display, characters), plain: await fontOf(plain, characters) };
  }

  private async bake(family: string, index: number): Promise<Asset[]> {
    const assets = await this.pool.run(family, 'bake', family, index);
    return assets ?? this.faces.then(() => this.bake(family, index));
  }

  /** The assets of a family; none for a stale one that isn't `wanted`. */
  async family(family: string, wanted: boolean): Promise<Asset[]> {
    const keyBy = (sources: Sources) =>
      hashOf(this.tools, sources.fingerprint(join(root, 'content', family)));
    const key = keyBy(this.sources);
    const known = recall<Asset[]>(key);
    if (known || !wanted) return known ?? [];

    const { made, rest } = await this.progress.count(family, this.pool.run(family, 'open', family));
    const baked = await Promise.all(
      rest.map(({ index, path }) => this.progress.count(path, this.bake(family, index))),
    );
    const assets = [...made, ...baked.flat()];
    // An edit during the build must not be remembered under the sources from before it.
    if (keyBy(new Sources()) === key) note(key, assets);
    return assets;
  }
}

/** With `words`, only stale families whose module's path has one of them are made; other stale ones are missing. */
export async function buildContent(words: readonly string[] = []): Promise<Content> {
  const build = new Build();
  try {
    const families = await build.families();
    const isWanted = (family: string) => !words.length || words.some((word) => family.includes(word));
    const [fonts, ...assets] = await Promise.all([
      build.fonts(),
      ...families.map((family) => build.family(family, isWanted(family))),
    ]);
    writeBundles(assetsFolder, assets.flat(), { resources: { fonts } });
    return { assets: assets.flat(), fonts };
  } finally {
    build.pool.close();
    build.progress.end();
  }
}
