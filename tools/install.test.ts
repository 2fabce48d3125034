import { execFile } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  renameSync,
  rmSync,
  symlinkSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, dirname, join } from 'node:path';
import { promisify } from 'node:util';
import { test, vi } from 'vitest';

const sign = 'build/installing';

/**
 * Stands in for npm: like it, this takes a folder with the right package.json for whole, and writes the list last. It
 * works until its sign is renewed, without which other commands would take it for dead.
 */
const npm = `
const { appendFileSync, existsSync, mkdirSync, readFileSync, statSync, writeFileSync } = require('node:fs');
appendFileSync('runs', '.');
const { packages: { '': project, ...packages } } = JSON.parse(readFileSync('package-lock.json', 'utf8'));
for (const [folder, { version }] of Object.entries(packages)) {
  const about = folder + '/package.json';
  if (existsSync(about) && JSON.parse(readFileSync(about, 'utf8')).version === version) continue;
  mkdirSync(folder, { recursive: true });
  writeFileSync(about, JSON.stringify({ version }));
  writeFileSync(folder + '/code', version);
}
const timeOfSign = () => statSync('${sign}').mtimeMs;
const begun = timeOfSign();
setInterval(() => {
  if (timeOfSign() === begun) return;
  writeFileSync('node_modules/.package-lock.json', JSON.stringify({ packages }));
  process.exit();
}, 50);
setTimeout(() => process.exit(1), 60_000);`;

const paint = 'node_modules/paint';
const brush = 'node_modules/brush';
const brushHere = 'node_modules/brush-here';
/**
 * `brush` has a compiled part, `brush-here`. It names the system and processor of this process, so
 * that it counts as needed wherever the tests run.
 */
const packages = {
  [paint]: { version: '1.0.0' },
  [brush]: { version: '2.0.0', optionalDependencies: { 'brush-here': '2.0.0' } },
  [brushHere]: { version: '2.0.0', os: [process.platform], cpu: [process.arch] },
};
const list = 'node_modules/.package-lock.json';
/**
 * Changes win over the packages above, and one set to `undefined` drops out, because JSON leaves
 * such keys away.
 */
const listOf = (changes: object) => JSON.stringify({ packages: { ...packages, ...changes } });

/** A folder in which all packages are installed. */
function makeProject() {
  const folder = mkdtempSync(join(tmpdir(), 'install-'));
  const read = (name: string) => readFileSync(join(folder, name), 'utf8');
  const remove = (name: string) => rmSync(join(folder, name), { recursive: true });
  const write = (name: string, text: string) => {
    mkdirSync(dirname(join(folder, name)), { recursive: true });
    // The mode matters for `bin/npm`, which a Unix shell must be able to execute.
    writeFileSync(join(folder, name), text, { mode: 0o755 });
  };
  for (const name of ['tools/install.js', 'tools/packages.js']) cpSync(name, join(folder, name));
  write('package.json', '{ "type": "module" }');
  write('package-lock.json', listOf({ '': { dependencies: { paint: '^1.0.0', brush: '^2.0.0' } } }));
  // Ends in `.cjs` because the project's `package.json` makes `.js` files modules, in which
  // `require` is missing. The two scripts below start it, one for Unix and one for Windows.
  write('bin/npm.cjs', npm);
  write('bin/npm', `#!/bin/sh\nexec node "${join(folder, 'bin/npm.cjs')}"\n`);
  write('bin/npm.cmd', `@node "${join(folder, 'bin/npm.cjs')}"\r\n`);
  // Must exist even if npm never starts, since the tests read it to find zero runs.
  write('runs', '');
  for (const [name, { version }] of Object.entries(packages)) {
    write(`${name}/package.json`, JSON.stringify({ version }));
    write(`${name}/code`, version);
  }
  write(list, listOf({}));
  write('node_modules/.cache/drawing', '');
  const install = () =>
    promisify(execFile)(process.execPath, ['tools/install.js'], {
      cwd: folder,
      env: { ...process.env, PATH: join(folder, 'bin') + delimiter + process.env.PATH },
    });
  return { folder, read, remove, write, install };
}

type Project = ReturnType<typeof makeProject>;

/** Leaves an older list of npm's that is no longer true, as pnpm does in a folder that npm has filled before. */
function installByPnpm({ folder, write }: Project): void {
  write(list, listOf({ [paint]: { version: '0.8.0' } }));
  // Makes npm's list older than pnpm's beyond doubt, even if both are written within the same tick
  // of the file system's clock.
  utimesSync(join(folder, list), 0, 0);
  write('node_modules/.modules.yaml', '');
}

/**
 * `harm` damages the sound project, `commands` is how many then start at once (one by default),
 * and `runs` is how often npm may start in all.
 */
const cases: { title: string; harm(project: Project): void; runs: number; commands?: number }[] = [
  { title: 'sound packages are left alone', harm() {}, runs: 0 },
  {
    title: 'a first installation that was broken off is made afresh',
    // `package.json` stays, so npm would take the package for whole. `code` comes back only if the
    // folder is deleted first.
    harm({ remove }) {
      remove(list);
      remove(`${paint}/code`);
    },
    runs: 1,
  },
  {
    title: 'an update that was broken off is made afresh',
    // The list says 0.9.0 where the folder has 1.0.0. This contradiction is what tells a broken
    // update from an outdated package.
    harm({ write, remove }) {
      write(list, listOf({ [paint]: { version: '0.9.0' } }));
      remove(`${paint}/code`);
    },
    runs: 1,
  },
  {
    title: 'an outdated package is replaced',
    // List and folder agree on 0.9.0 and only the lock file wants 1.0.0, so npm can go on from
    // there.
    harm({ write }) {
      write(list, listOf({ [paint]: { version: '0.9.0' } }));
      write(`${paint}/package.json`, '{ "version": "0.9.0" }');
    },
    runs: 1,
  },
  {
    title: 'the compiled part that an older Node.js has left out is added',
    // List and folders agree here too; only the optional dependency that `brush` names shows that
    // something is missing.
    harm({ write, remove }) {
      write(list, listOf({ [brushHere]: undefined }));
      remove(brushHere);
    },
    runs: 1,
  },
  {
    title: 'of two commands in a fresh clone one installs, and the other waits',
    harm: ({ remove }) => remove('node_modules'),
    runs: 1,
    commands: 2,
  },
  {
    title: 'a killed installation blocks the next ones for some seconds only',
    // A sign that nobody renews. The commands give it up after ten checks, a second apart, without
    // a change.
    harm({ remove, write }) {
      remove(list);
      write(sign, '');
    },
    runs: 1,
    commands: 2,
  },
  {
    title: 'the packages of another manager are used',
    harm: installByPnpm,
    runs: 0,
  },
  {
    title: 'the outdated packages of another manager are replaced as a whole',
    // `brush` keeps its `package.json` but loses its code, so it is whole again only if all
    // packages are deleted, not just the outdated one.
    harm(project) {
      installByPnpm(project);
      project.write(`${paint}/package.json`, '{ "version": "0.9.0" }');
      project.remove(`${brush}/code`);
    },
    runs: 1,
  },
];

test.concurrent.for(cases)('$title', async ({ harm, runs, commands = 1 }, { expect, onTestFinished }) => {
  const project = makeProject();
  onTestFinished(() => rmSync(project.folder, { recursive: true }));
  const drawing = join(project.folder, 'node_modules/.cache/drawing');
  harm(project);
  // Asked after the harm, because the case of the fresh clone deletes the drawing itself.
  const wasDrawn = existsSync(drawing);
  await Promise.all(Array.from({ length: commands }, project.install));
  expect(project.read('runs').length, 'runs of npm').toBe(runs);
  for (const [name, { version }] of Object.entries(packages))
    expect(project.read(`${name}/code`), name).toBe(version);
  expect(existsSync(drawing), 'what the commands have made is kept').toBe(wasDrawn);
});

test.concurrent('packages that cannot be read end the command, which says why', async ({ expect, onTestFinished }) => {
  const project = makeProject();
  onTestFinished(() => rmSync(project.folder, { recursive: true }));
  project.remove('node_modules');
  project.write('node_modules', ''); // Root may read any folder, but a file can't be read as one.
  // The pattern allows nothing after the path, so a stack trace would fail the test.
  await expect(project.install()).rejects.toMatchObject({
    stderr: expect.stringMatching(/^ENOTDIR.*node_modules'\s*$/),
  });
});

// On Windows, links need special rights, and a process can't send Ctrl-C to another.
const testOnUnix = test.skipIf(process.platform === 'win32').concurrent;

testOnUnix('packages behind a link, where other projects may use them, are not deleted', async (context) => {
  const { folder, remove, write, install } = makeProject();
  context.onTestFinished(() => rmSync(folder, { recursive: true }));
  remove(list);
  // No list names this package, so npm wouldn't bring it back if it were deleted.
  write('node_modules/pencil/code', '');
  renameSync(join(folder, 'node_modules'), join(folder, 'shared'));
  symlinkSync('shared', join(folder, 'node_modules'));
  await install();
  context.expect(existsSync(join(folder, 'shared/pencil/code'))).toBe(true);
});

testOnUnix('Ctrl-C before npm starts leaves no sign for which others would wait', async (context) => {
  const { folder, remove, install } = makeProject();
  context.onTestFinished(() => rmSync(folder, { recursive: true }));
  // Without the list the state is "broken", and `install.js` waits three seconds to see whether
  // the packages still grow. The signal arrives in that time, before npm starts.
  remove(list);
  const command = install();
  const isSignThere = () => existsSync(join(folder, sign));
  await vi.waitUntil(isSignThere, { timeout: 60_000 });
  command.child.kill('SIGINT');
  // The command ends with code 1 and so rejects; only the sign matters here.
  await command.catch(() => {});
  context.expect(isSignThere()).toBe(false);
});
