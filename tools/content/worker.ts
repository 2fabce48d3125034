/** One process of the crew: does the job that it is sent, and answers. */
import sharp from 'sharp';
import type { Answer, Order } from './crew.ts';
import { jobs } from './jobs.ts';

// The crew already fills the cores.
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
