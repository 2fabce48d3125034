/**
 * Finds exports and whole modules that no other file imports. It reads the sources as the formatter leaves them. What is
 * offered without a caller says `@public` at the end of its comment, or of its file's.
 */
import { importsOf, resolveImport } from './imports.ts';

const DECLARATION =
  /^(.*@public \*\/\n)?export (?:declare |abstract |async )*(const|let|function\*?|class|enum|type|interface) (\w+|\{[^}]*\}|\[[^\]]*\])/gm;
const PUBLIC_FILE = /^\/\*\*.*@public \*\/\n(\n|import |export \{)/;
const LIST = /^(import|export) (?:type )?(?:\w+, )?\{([^}]*)\}(?: from '([^']+)')?/gm;
const WHOLE = /^(import|export) (?:type )?\*(?: as (\w+))? from '([^']+)'|\bimport\('([^']+)'\)/gm;

/** Tools and the compiler load these files by their path, and the content build every module with `recipes`. */
const LOADED_BY_PATH =
  /\.(gallery|bench)\.tsx?$|^testing\/before\w+\.ts$|^(content\/index|tools\/bench\/report|client\/engine\/jsx-runtime)\.ts$/;

/** The modules that the game is made of, but for the one with which a page begins. */
const PART_OF_GAME = /^(client|protocol|rules|server)\/(?!main\.ts$|.*\.gallery\.)/;

interface Module {
  /** The exports by name; a re-export says where it comes from. */
  exports: Map<string, Use | undefined>;
  /** The files behind `export *`. */
  passesOn: string[];
  uses: Use[];
}

/** A use of one of a file's exports; without a name, of all of them. */
interface Use {
  file: string;
  name?: string;
}

const entriesOf = (list: string) => list.split(',').map((entry) => entry.trim()).filter(Boolean);

function moduleOf(file: string, source: string, aliases: Record<string, string>): Module {
  const module: Module = { exports: new Map(), passesOn: [], uses: [] };
  const resolve = (name: string) => resolveImport(file, name, aliases);

  for (const [, isPublic, kind, declared] of source.matchAll(DECLARATION)) {
    for (const [name] of declared.matchAll(/[a-z_]\w*\b(?!:)/gi)) {
      module.exports.set(name, undefined);
      // A type that its own file mentions again is part of what that file offers.
      const isType = kind === 'type' || kind === 'interface';
      if (isPublic || (isType && source.split(new RegExp(`\\b${name}\\b`)).length > 2))
        module.uses.push({ file, name });
    }
  }
  for (const [, verb, list, from] of source.matchAll(LIST)) {
    for (const entry of entriesOf(list)) {
      const [name, alias = name] = entry.replace(/^type /, '').split(' as ');
      const origin = from ? { file: resolve(from), name } : undefined;
      if (verb === 'export') module.exports.set(alias, origin);
      else if (origin) module.uses.push(origin);
    }
  }
  for (const [, verb, alias, from, dynamic] of source.matchAll(WHOLE)) {
    const target = resolve(from ?? dynamic);
    if (verb !== 'export') module.uses.push({ file: target });
    else if (alias) module.exports.set(alias, { file: target });
    else module.passesOn.push(target);
  }
  // The drawings are left alone, since any change to one of them redraws all that shares it.
  if (LOADED_BY_PATH.test(file) || file.startsWith('content/art/') || PUBLIC_FILE.test(source))
    module.uses.push({ file });
  if (file.startsWith('content/')) module.uses.push({ file, name: 'recipes' });
  return module;
}

export function unusedExports(
  sources: Map<string, string>,
  aliases: Record<string, string>,
): Required<Use>[] {
  const modules = new Map([...sources].map(([file, source]) => [file, moduleOf(file, source, aliases)]));
  const used = new Set<string>();

  const use = ({ file, name }: Use): void => {
    const module = modules.get(file);
    const key = `${file} ${name ?? '*'}`;
    if (!module || used.has(key)) return;
    used.add(key);
    if (!name) { for (const exported of module.exports.keys()) use({ file, name: exported }); }
    const origin = name && module.exports.get(name);
    if (origin) use(origin);
    for (const next of module.passesOn) use({ file: next, name });
  };
  for (const { uses } of modules.values()) uses.forEach(use);

  return [...modules].flatMap(([file, { exports }]) =>
    [...exports.keys()].filter((name) => !used.has(`${file} ${name}`)).map((name) => ({ file, name }))
  );
}

/**
 * Modules whose code never runs in the game, since only tests and benchmarks import them, or nothing does. A gallery's
 * imports count: it may show a window that no button opens.
 */
export function idleModules(sources: Map<string, string>, aliases: Record<string, string>): string[] {
  const others = [...sources]
    .map(([file, source]) => ({
      file,
      source,
      imports: importsOf(file, source, aliases).map(({ target }) => target),
    }))
    .filter(({ file, imports }) => !/\.bench\.tsx?$|^testing\//.test(file) && !imports.includes('vitest'));
  const imported = new Set(others.flatMap(({ imports }) => imports));
  return others
    .filter(({ file, source }) => PART_OF_GAME.test(file) && !PUBLIC_FILE.test(source) && !imported.has(file))
    .map(({ file }) => file);
}
