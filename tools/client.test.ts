import { build } from 'esbuild';
import { expect, test } from 'vitest';
import { forBrowsers } from './client.ts';

test('the script holds nothing that Safari 15.4 cannot parse, and calls nothing that older browsers lack', async () => {
  const { outputFiles } = await build({ ...forBrowsers, entryPoints: ['client/main.ts'], write: false });
  const lookBehind = /\(\?<[=!]/;
  const staticBlock = /\bstatic\s*\{/;
  // TypeScript allows these calls, but Chrome 93 lacks them, and olderBrowsers.ts doesn't bring them.
  const newerCall = /\.(toSpliced|canParse)\(|AbortSignal\.any\(/;
  for (const unknown of [lookBehind, staticBlock, newerCall])
    expect(outputFiles[0].text).not.toMatch(unknown);
});
