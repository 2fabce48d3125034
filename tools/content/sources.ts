/** Tells whether a module could give anything else than last time, without running it. */
import { readFileSync } from 'node:fs';
import { dirname, join, relative, sep } from 'node:path';
import { hashOf, root } from './cache.ts';

const aliases: [string, string][] = Object.entries(
  JSON.parse(readFileSync(join(root, 'package.json'), 'utf8')).imports,
);

/** Imports of types alone change nothing that is built. */
const valueImport = /^(?:import|export)\s(?!type\s)(?:[\w\s{},*$]*?\sfrom\s)?'([.#][^']+)'/gm;

function resolved(specifier: string, importer: string): string {
  if (specifier.startsWith('.')) return join(dirname(importer), specifier);
  for (const [alias, target] of aliases) {
    if (alias === specifier) return join(root, target);
    if (alias.endsWith('*') && specifier.startsWith(alias.slice(0, -1))) {
      return join(root, target.replace('*', specifier.slice(alias.length - 1)));
    }
  }
  throw new Error(`${relative(root, importer)} imports ${specifier}, which is no alias of package.json.`);
}

/** The source files as they are at one moment: each is read once. */
export class Sources {
  private readonly files = new Map<string, { text: string; hash: string }>();

  read(path: string): { text: string; hash: string } {
    let file = this.files.get(path);
    if (!file) {
      const text = readFileSync(path, 'utf8');
      this.files.set(path, file = { text, hash: hashOf(relative(root, path).replaceAll(sep, '/'), text) });
    }
    return file;
  }

  /** Changes whenever the module changes, or anything of the project's that it imports. */
  fingerprint(module: string): string {
    const reached = new Set([module]);
    for (const path of reached) {
      for (const [, specifier] of this.read(path).text.matchAll(valueImport))
        reached.add(resolved(specifier, path));
    }
    return hashOf(...[...reached].map((path) => this.read(path).hash));
  }
}

/** The fingerprint of one of the build's own modules: what an older form of it made is not used again. */
export const versionOf = (moduleName: string) =>
  new Sources().fingerprint(join(root, 'tools/content', moduleName));
