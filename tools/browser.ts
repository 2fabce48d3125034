/** Finds a Chromium or Chrome, or gets one. */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { Advice } from './run.ts';

const programs = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function findBrowser(): string | undefined {
  const { CHROME, PATH = '', PROGRAMFILES = '' } = process.env;
  return [
    CHROME ?? '',
    ...PATH.split(delimiter).flatMap((folder) => programs.map((program) => join(folder, program))),
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
    join(PROGRAMFILES, 'Google/Chrome/Application/chrome.exe'),
    chromium.executablePath(),
  ].find((path) => existsSync(path));
}

export function ensureBrowser(): string {
  if (!findBrowser()) {
    console.log('Getting Chromium …');
    const install = process.getuid?.() === 0 && existsSync('/etc/debian_version')
      ? 'apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq chromium'
      : 'npx playwright-core install chromium';
    spawnSync(install, { stdio: 'inherit', shell: true });
  }
  const path = findBrowser();
  if (!path)
    throw new Advice(
      'No browser was found or could be fetched: install Chrome or Chromium, or set CHROME to its path.',
    );
  return path;
}

export const launchBrowser = (): Promise<Browser> =>
  chromium.launch({
    executablePath: ensureBrowser(),
    // The first argument allows WebGL in software, for machines without a graphics card.
    args: [
      '--enable-unsafe-swiftshader',
      '--disable-quic',
      '--disable-background-networking',
      '--disable-sync',
    ],
  });
