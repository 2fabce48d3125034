/*
 * Tries the search for a browser, its download and its launch without touching the machine's own
 * programs. A fresh temporary folder is the whole PATH, and shell scripts written there answer in
 * place of installers and browsers. Each test writes its scripts first, then calls the real
 * functions and looks at the path, the error or the files left behind.
 */
import { chmodSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { ensureBrowser, launchBrowser } from './browser.ts';

// The doubles are shell scripts, and the paths at which other systems keep a browser are fixed.
describe.skipIf(process.platform !== 'linux')('a machine', () => {
  let folder = '';
  const write = (name: string, script: string) => {
    writeFileSync(join(folder, name), `#!/bin/sh\n${script}\n`);
    chmodSync(join(folder, name), 0o755);
  };

  beforeEach(() => {
    folder = mkdtempSync(join(tmpdir(), 'browser-'));
    vi.stubEnv('PATH', folder);
    vi.stubEnv('CHROME', undefined);
    // A failed download sets this variable, which would keep the next test from trying one.
    vi.stubEnv('NO_BROWSER', undefined);
    vi.spyOn(console, 'log').mockReturnValue();
    // Nothing exists at this path until a test's `npx` creates it.
    vi.spyOn(chromium, 'executablePath').mockReturnValue(join(folder, 'downloaded'));
    // Root on Debian tries apt-get first; its failure leads on to `npx`.
    write('apt-get', 'exit 100');
    onTestFinished(() => {
      vi.unstubAllEnvs();
      vi.restoreAllMocks();
      rmSync(folder, { recursive: true });
    });
  });

  test('whose packages hold no browser gets one from Playwright', () => {
    // Uses a redirection alone, since PATH offers no `touch`.
    write('npx', `: > '${folder}/downloaded'`);
    expect(ensureBrowser()).toBe(join(folder, 'downloaded'));
  });

  test('that can get no browser is told so, and asked only once', () => {
    write('npx', `echo asked >> '${folder}/downloads'; exit 1`);
    // The second call must fail without running `npx` again, so the file holds a single line.
    for (let i = 0; i < 2; i++) expect(ensureBrowser).toThrow(/^No browser was found/);
    expect(readFileSync(join(folder, 'downloads'), 'utf8')).toBe('asked\n');
  });

  test('whose browser lacks libraries is told how to get them', async () => {
    // Found on PATH by name, so nothing is downloaded; its error output has the words that
    // `launchBrowser` looks for.
    write('chromium', `echo 'chrome: error while loading shared libraries: libnss3.so' >&2; exit 127`);
    await expect(launchBrowser()).rejects.toThrow(/playwright-core install-deps chromium/);
  });
});
