import { availableParallelism } from 'node:os';
import { defineConfig } from 'vitest/config';
import { withMemoryFor } from './tools/processes.ts';

const browserTests = '**/*.browser.test.ts';

/** The players' time zone. A browser has that of the process which starts it. */
const env = { TZ: 'Asia/Shanghai' };

export default defineConfig({
  test: {
    globalSetup: 'testing/beforeTests.ts',
    projects: [
      {
        test: {
          name: 'headless',
          env,
          include: ['{client,content,protocol,rules,server,testing,tools}/**/*.test.{ts,tsx}'],
          exclude: [browserTests],
          setupFiles: 'testing/eachTest.ts',
          // Every game begins with `resetRun`, so the files of one worker can share their modules.
          isolate: false,
          maxWorkers: withMemoryFor(availableParallelism() - 1),
          testTimeout: 120_000,
          // Keeps the compiled modules between runs, which halves the wait for a single test file.
          experimental: { fsModuleCache: true },
        },
      },
      {
        test: {
          name: 'browser',
          env,
          include: [`{client,testing,tools}/${browserTests}`],
          globalSetup: 'testing/beforeBrowserTests.ts',
          setupFiles: 'testing/eachBrowserTest.ts',
          testTimeout: 240_000,
          hookTimeout: 60_000,
          maxWorkers: withMemoryFor(3),
          // They run in real time, which a busy build machine can stretch without limit.
          retry: process.env.CI ? 1 : 0,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
