/** The pieces of work that run side by side, each in a process of the `WorkerPool`. */
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Drawing, Recipe } from '#content/recipes';
import type { AssetEntry, BundleName, Frame } from '#engine/assets/format';
import { keep, root } from './cache.ts';
import { type Faces, FacesPending } from './faces.ts';
import { bakeAtlas, bakePicture } from './pictures.ts';
import { bakePuppet, bakeTroupe } from './puppets.ts';
import { bakeSound } from './sounds.ts';

export interface Asset {
  bundle: BundleName;
  path: string;
  entry: AssetEntry;
  /** The files that it needs: their names in the assets folder, and in the cache. */
  files: Record<string, string>;
  recipe: RecipePlace;
}

export interface RecipePlace {
  family: string;
  /** The recipe's place in the family's list. */
  index: number;
}

/** One frame of an atlas's recipe. */
export interface Choice extends RecipePlace {
  name: string;
}

type Baked = Omit<Asset, 'recipe'>;

const unrenamed = (names: string[]) => Object.fromEntries(names.map((name) => [name, name]));

function puppetAsset(bundle: BundleName, path: string, document: string): Baked {
  const file = keep('puppets', 'json', document);
  const pages = document.match(/pages\/\w+\.webp/g) ?? [];
  return { bundle, path, entry: { kind: 'puppet', file }, files: unrenamed([file, ...pages]) };
}

async function assetsOf(recipe: Recipe): Promise<Baked[]> {
  const { bundle, path } = recipe;
  const one = (entry: AssetEntry, files: Asset['files']) => [{ bundle, path, entry, files }];
  switch (recipe.kind) {
    case 'picture': {
      const frame = await bakePicture(recipe.make());
      return one({ kind: 'picture', frame }, unrenamed([frame.page]));
    }
    case 'atlas': {
      const frames = await bakeAtlas(recipe.make());
      return one({ kind: 'atlas', frames }, unrenamed(Object.values(frames).map(({ page }) => page)));
    }
    case 'sound': {
      const sound = await bakeSound(recipe.make());
      return one({ kind: 'sound', sound }, unrenamed(sound.takes));
    }
    case 'json': {
      const file = `${bundle}/${path}.json`;
      return one(
        { kind: 'json', file },
        { [file]: keep('documents', 'json', JSON.stringify(recipe.make())) },
      );
    }
    case 'puppet':
      return [puppetAsset(bundle, path, await bakePuppet(recipe.make()))];
    case 'troupe': {
      const drawings = recipe.make();
      const documents = await bakeTroupe(Object.values(drawings));
      return Object.keys(drawings).map((member, i) => puppetAsset(bundle, member, documents[i]));
    }
  }
}

async function recipesOf(family: string): Promise<Recipe[]> {
  const { recipes }: { recipes?: Recipe[] } = await import(pathToFileURL(join(root, 'content', family)).href);
  if (!recipes) throw new Error('It exports no `recipes`.');
  return recipes;
}

/** Makes what a recipe describes; nothing for a drawing with lettering that comes before the typefaces are ready. */
async function bake(family: string, index: number): Promise<Asset[] | undefined> {
  const recipe = (await recipesOf(family))[index];
  try {
    return (await assetsOf(recipe)).map((asset) => ({ ...asset, recipe: { family, index } }));
  } catch (error) {
    if (error instanceof FacesPending) return undefined;
    throw new Error(`${recipe.path}: ${error instanceof Error ? error.stack : error}`, { cause: error });
  }
}

/** Seconds of the processor after which sharing a family out is worth starting more processes. */
const secondsAlone = 3;

export const jobs = {
  /**
   * Makes a family's recipes for a while, which is all that a small change needs. The `rest` are worth a job
   * each, and are named by their places.
   */
  async open(family: string): Promise<{ made: Asset[]; rest: { index: number; path: string }[] }> {
    const recipes = await recipesOf(family);
    const start = process.cpuUsage();
    const made: Asset[][] = [];
    for (const index of recipes.keys()) {
      const assets = process.cpuUsage(start).user < secondsAlone * 1e6 && await bake(family, index);
      if (!assets) break;
      made.push(assets);
    }
    return {
      made: made.flat(),
      rest: recipes.map(({ path }, index) => ({ index, path })).slice(made.length),
    };
  },
  bake,
  /** Frames of any atlases, on pages of their own. */
  async sheet(choices: Choice[]): Promise<Frame[]> {
    const made = new Map<Recipe, Record<string, Drawing>>();
    const drawings: Record<string, Drawing> = {};
    for (const [place, { family, index, name }] of choices.entries()) {
      const recipe = (await recipesOf(family))[index];
      if (recipe.kind !== 'atlas') throw new Error(`${recipe.path} is no atlas.`);
      const atlas = made.get(recipe) ?? recipe.make();
      made.set(recipe, atlas);
      drawings[place] = atlas[name];
    }
    return Object.values(await bakeAtlas(drawings));
  },
  faces: async (): Promise<Faces> => (await import('./typefaces.ts')).assembleFaces(),
};

export type Jobs = typeof jobs;
