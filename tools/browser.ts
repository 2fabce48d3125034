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

/** The command lines that can get a browser. Ubuntu's packages have none, so the second is for it. */
const installers = () =>
  process.getuid?.() === 0 && existsSync('/etc/debian_version')
    ? [
      'apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -y -qq chromium',
      'npx playwright-core install --with-deps chromium',
    ]
    : ['npx playwright-core install chromium'];

function getBrowser(): string | undefined {
  console.log('Getting Chromium …');
  for (const installer of installers()) {
    spawnSync(installer, { stdio: 'inherit', shell: true });
    const path = findBrowser();
    if (path) return path;
  }
  // Keeps the processes that this one starts from trying it again.
  process.env.NO_BROWSER = 'true';
  return undefined;
}

export function ensureBrowser(): string {
  const path = findBrowser() ?? (process.env.NO_BROWSER ? undefined : getBrowser());
  if (!path)
    throw new Advice(
      'No browser was found or could be fetched: install Chrome or Chromium, or set CHROME to its path.',
    );
  return path;
}

export async function launchBrowser(): Promise<Browser> {
  const launching = chromium.launch({
    executablePath: ensureBrowser(),
    // The first argument allows WebGL in software, for machines without a graphics card.
    args: [
      '--enable-unsafe-swiftshader',
      '--disable-quic',
      '--disable-background-networking',
      '--disable-sync',
    ],
  });
  return launching.catch((error: Error) => {
    if (!error.message.includes('error while loading shared libraries')) throw error;
    throw new Advice('The browser lacks libraries: run "sudo npx playwright-core install-deps chromium".');
  });
}
