/**
 * Installs the packages. Of several commands that need them, one does so and the others wait. It is a process of its
 * own, so that it lives as long as npm does, even when its command is ended.
 *
 * Nothing here uses `rmSync`: on Windows, some versions of Node.js delete nothing with it where a path has Chinese
 * letters.
 */
import { spawn } from 'node:child_process';
import { existsSync, lstatSync, mkdirSync, readdirSync, statSync, unlinkSync, writeFileSync } from 'node:fs';
import { rm } from 'node:fs/promises';
import { setTimeout as wait } from 'node:timers/promises';
import { packageState } from './packages.js';

/** The file that an installation renews every second. */
const sign = 'build/installing';
const SECONDS_UNTIL_DEAD = 10;

const renewSign = (options) => writeFileSync(sign, 'at work', options);

function begin() {
  try {
    renewSign({ flag: 'wx' });
    return true;
  } catch (error) {
    if (error.code === 'EEXIST') return false;
    throw error;
  }
}

async function waitForOthers() {
  console.log('Another command is installing the packages …');
  for (let seen, unchanged = 0; !begin(); await wait(1000)) {
    const time = statSync(sign, { throwIfNoEntry: false })?.mtimeMs;
    unchanged = time === seen ? unchanged + 1 : 0;
    seen = time;
    if (unchanged === SECONDS_UNTIL_DEAD) await rm(sign, { force: true });
  }
}

/** Grows while npm works that was started by hand, and so leaves no sign. */
function sizeOfPackages() {
  if (!existsSync('node_modules')) return 0;
  try {
    return readdirSync('node_modules', { recursive: true })
      .reduce((sum, name) => sum + lstatSync(`node_modules/${name}`).size, 0);
  } catch (error) {
    if (error.code === 'ENOENT') return NaN; // A file went away meanwhile.
    throw error;
  }
}

async function settledState() {
  let size = 0;
  while (packageState() === 'broken') {
    const before = size;
    size = sizeOfPackages();
    if (size === before) return 'broken';
    await wait(3000);
  }
  return packageState();
}

/** npm takes a folder with half of a package for a whole one. What the commands have made themselves stays. */
async function removePackages() {
  if (!existsSync('node_modules') || lstatSync('node_modules').isSymbolicLink()) return;
  for (const name of readdirSync('node_modules'))
    if (name !== '.cache') await rm(`node_modules/${name}`, { recursive: true, force: true, maxRetries: 5 });
}

process.on('uncaughtException', (error) => {
  console.error(error.syscall ? error.message : error); // What the system refuses needs no stack.
  process.exit(1);
});
let npm;
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(signal, () => {
    if (!npm) process.exit(1); // Unlike the signal itself, this removes the sign.
  });
}

mkdirSync('build', { recursive: true });
if (!begin()) await waitForOthers();
setInterval(() => renewSign(), 1000).unref();
process.on('exit', () => existsSync(sign) && unlinkSync(sign));

const state = await settledState();
if (state === 'broken') await removePackages();
if (state !== 'sound') {
  console.log('Installing the packages …');
  // Ctrl-C reaches npm as well. That tidies up before it ends, but its shell doesn't wait, so a pipe tells the end.
  const stdio = ['inherit', 'inherit', 'inherit', 'pipe'];
  npm = spawn('npm install --include=dev --no-save', { stdio, shell: true })
    .on('close', (code) => process.exitCode = code ?? 1);
}
