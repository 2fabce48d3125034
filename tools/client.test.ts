import { build } from 'esbuild';
import { expect, test } from 'vitest';
import { forBrowsers } from './client.ts';

test('the script holds no word that Safari 16.0 cannot parse', async () => {
  const { outputFiles } = await build({ ...forBrowsers, entryPoints: ['client/main.ts'], write: false });
  const lookBehind = /\(\?<[=!]/;
  const staticBlock = /\bstatic\s*\{/;
  for (const unknown of [lookBehind, staticBlock]) expect(outputFiles[0].text).not.toMatch(unknown);
});
