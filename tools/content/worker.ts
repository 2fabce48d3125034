/** One process of the pool: does the job that it is sent, and answers. */
import sharp from 'sharp';
import type { Answer, Order } from './WorkerPool.ts';
import { jobs } from './jobs.ts';

// The pool already fills the cores.
sharp.concurrency(1);

const answer = (message: Answer) => process.send?.(message);

process.on('message', async ({ job, inputs }: Order) => {
  try {
    answer({ result: await Reflect.apply(jobs[job], jobs, inputs) });
  } catch (error) {
    answer({ error: error instanceof Error ? error.stack ?? error.message : String(error) });
  }
});
process.on('disconnect', () => process.exit());
