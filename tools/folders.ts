/** The folders that the commands write and read. All run in the project's root. */
import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';

export const buildFolder = resolve('build');
export const clientFolder = resolve('build/client');
export const distFolder = resolve('dist');
export const galleryFolder = resolve('gallery');

const sourceFolders = ['client', 'content', 'protocol', 'rules', 'server', 'testing', 'tools'];

/** The sources whose path matches, from the root, with "/" between the names. */
export const sourceFiles = (pattern: RegExp): string[] =>
  sourceFolders
    .flatMap((folder) =>
      readdirSync(folder, { recursive: true }).map((name) => `${folder}/${name}`.replaceAll('\\', '/'))
    )
    .filter((path) => pattern.test(path))
    .sort();
