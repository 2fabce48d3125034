/**
 * Runs jobs in processes of their own: at most one a core, and no more than the memory holds, each started only when
 * there is work for it. Every build has a fresh pool, so that it sees the sources as they are now.
 */
import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { withMemoryFor } from '../processes.ts';
import { Advice } from '../run.ts';
import { root } from './cache.ts';
import type { Jobs } from './jobs.ts';

export interface Order {
  job: keyof Jobs;
  inputs: unknown[];
}

export type Answer<Result = unknown> = { result: Result } | { error: string };

type ResultOf<Job extends keyof Jobs> = Awaited<ReturnType<Jobs[Job]>>;

const options = {
  cwd: root,
  // Makes the drawing library's allocator keep its memory. Else it returns it to the system after each drawing.
  env: { ...process.env, MIMALLOC_PURGE_DELAY: '-1' },
  // Leaves more room for short-lived objects, of which the typefaces make many.
  execArgv: ['--import', 'tsx', '--max-semi-space-size=32'],
};

const size = withMemoryFor(availableParallelism());
/** With these the system ends a process for which it has no memory, and Node.js itself when it runs into its limit. */
const signalsOfMemory: NodeJS.Signals[] = ['SIGKILL', 'SIGABRT'];
const memoryAdvice = 'Memory may have run out: close other programs and try again, which goes on from here.';

export class WorkerPool {
  private readonly workers = new Set<ChildProcess>();
  private idle: ChildProcess[] = [];
  private readonly waiting: ((worker: ChildProcess) => void)[] = [];

  /** `subject` says in an error what went wrong. */
  run<Job extends keyof Jobs>(
    subject: string,
    job: Job,
    ...inputs: Parameters<Jobs[Job]>
  ): Promise<ResultOf<Job>> {
    return new Promise((resolve, reject) => {
      this.waiting.push((worker) => {
        const died = (_code: number | null, signal: NodeJS.Signals | null) => {
          if (!signal || !signalsOfMemory.includes(signal))
            reject(new Error(`${subject}: its process died.`));
          else reject(new Advice(`${subject}: its process was ended. ${memoryAdvice}`));
        };
        worker.once('exit', died).once('message', (answer: Answer<ResultOf<Job>>) => {
          worker.off('exit', died);
          this.idle.push(worker);
          this.startWaiting();
          if ('error' in answer) reject(new Error(`${subject}: ${answer.error}`));
          else resolve(answer.result);
        });
        // With a callback, a process that has just died throws no error here, and its exit is told instead.
        worker.send({ job, inputs } satisfies Order, () => {});
      });
      this.startWaiting();
    });
  }

  close(): void {
    this.waiting.length = 0;
    for (const worker of this.workers) worker.kill();
  }

  /** Starts the waiting jobs for which there is an idle process, or room for a new one. */
  private startWaiting(): void {
    while (this.waiting.length > 0) {
      const worker = this.idle.pop()
        ?? (this.workers.size < size ? this.addWorker() : undefined);
      if (!worker) return;
      this.waiting.shift()?.(worker);
    }
  }

  private addWorker(): ChildProcess {
    const worker = fork(join(root, 'tools/content/worker.ts'), options);
    this.workers.add(worker);
    return worker.once('exit', () => {
      this.workers.delete(worker);
      this.idle = this.idle.filter((other) => other !== worker);
      this.startWaiting();
    });
  }
}
