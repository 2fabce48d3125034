import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { root } from './cache.ts';
import { WorkerPool } from './WorkerPool.ts';

/** A family in `content/` that tells as a recipe's path by which process it is made. */
function makeFamily(source: string): string {
  mkdirSync(join(root, 'build'), { recursive: true });
  const folder = mkdtempSync(join(root, 'build/family-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  writeFileSync(join(folder, 'recipes.mjs'), source);
  return relative(join(root, 'content'), join(folder, 'recipes.mjs'));
}

function isAlive(pid: number): boolean {
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
}

function openPool(): WorkerPool {
  const pool = new WorkerPool();
  onTestFinished(() => pool.close());
  return pool;
}

test.skipIf(process.platform === 'win32')(
  'a process that the system ends at work is told from other failures',
  async () => {
    const family = makeFamily(`process.kill(process.pid, 'SIGKILL'); await new Promise(() => {});`);
    await expect(openPool().run('the birds', 'open', family)).rejects.toThrow(
      /^the birds: .*Memory may have run out/,
    );
  },
);

test('a process that dies while it is idle gets no more jobs', async () => {
  const family = makeFamily(
    `export const recipes = [{ kind: 'json', bundle: 'birds', path: String(process.pid), make: () => ({}) }];`,
  );
  const pool = openPool();
  const makerOf = async () => Number((await pool.run('the birds', 'open', family)).made[0].path);
  const first = await makerOf();
  expect(await makerOf(), 'an idle process is used again').toBe(first);
  process.kill(first, 'SIGKILL');
  await vi.waitUntil(() => !isAlive(first), { timeout: 60_000 });
  // Until the pool notices the death, a job can still fail.
  await vi.waitUntil(() => makerOf().then((maker) => maker !== first, () => false), { timeout: 60_000 });
});
