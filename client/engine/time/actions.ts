/** Actions: things that happen to a node over time. `tween` composes them. */
import { log } from '../host.ts';
import { plus } from '../lists.ts';
import { perRun } from '../perRun.ts';
import type { Node } from '../tree/Node.ts';
import { type Easing, easings } from './easing.ts';
import { STEP, TOLERANCE } from './timers.ts';

/** Moves an action on by `seconds`. Returns `RUNNING`, or, when it has ended, the seconds that it didn't need. */
export type Progress = (seconds: number) => number;
const RUNNING = -1;

/** Begins an action on a node. */
export type Action = (node: Node, run: Run) => Progress;

/** An action under way. */
export class Run {
  paused = false;
  ended = false;
  private readonly progress: Progress;

  constructor(readonly node: Node, action: Action) {
    this.progress = action(node, this);
  }

  stop(): void {
    if (this.ended) return;
    this.ended = true;
    this.node.runs = this.node.runs.filter((run) => run !== this);
  }

  step(): void {
    try {
      if (this.progress(STEP) !== RUNNING) this.stop();
    } catch (error) {
      this.stop();
      log.error(error);
    }
  }
}

class Actions {
  private readonly runs: Run[] = [];

  start(node: Node, action: Action): Run {
    const run = new Run(node, action);
    node.runs = plus(node.runs, run);
    if (node.isValid) this.runs.push(run);
    else run.stop();
    return run;
  }

  step(): void {
    const { runs } = this;
    const present = runs.length;
    for (let i = 0; i < present; i++) if (!runs[i].ended && !runs[i].paused) runs[i].step();
    let kept = 0;
    for (const run of runs) if (!run.ended) runs[kept++] = run;
    if (kept < runs.length) runs.length = kept;
  }
}

export const actions = perRun(() => new Actions());

/**
 * An action that takes a while. `begin` notes where the node starts, and returns the function that sets it for a share
 * of the way.
 */
export function timed(
  duration: number,
  easing: Easing,
  begin: (node: Node) => (share: number) => void,
): Action {
  const ease = easings[easing];
  return (node) => {
    const show = begin(node);
    let elapsed = 0;
    return (seconds) => {
      elapsed += seconds;
      const ended = elapsed >= duration - TOLERANCE;
      show(ended ? 1 : ease(elapsed / duration));
      return ended ? Math.max(0, elapsed - duration) : RUNNING;
    };
  };
}

export const instant = (callback: (node: Node) => void): Action => (node) => (seconds) => {
  callback(node);
  return seconds;
};

/** The steps one after another, `rounds` times. */
export const sequence = (steps: readonly Action[], rounds = 1): Action => (node, run) => {
  let next = 0;
  let round = 0;
  let current: Progress | undefined;
  return (seconds) => {
    let roundBegunWith = -1;
    while (!run.ended) {
      if (run.paused) return RUNNING;
      if (!current && next === steps.length) {
        next = 0;
        if (++round >= rounds) return seconds;
        // An endless round that takes no time goes on in the next step instead of never returning.
        if (rounds === Infinity && seconds === roundBegunWith) return RUNNING;
        roundBegunWith = seconds;
        continue;
      }
      current ??= steps[next++](node, run);
      seconds = current(seconds);
      if (seconds === RUNNING) return RUNNING;
      current = undefined;
    }
    return 0;
  };
};

export const together = (branches: readonly Action[]): Action => (node, run) => {
  let open = branches.map((branch) => branch(node, run));
  return (seconds) => {
    let spare = seconds;
    open = open.filter((progress) => {
      const left = progress(seconds);
      spare = Math.min(spare, left);
      return left === RUNNING;
    });
    return open.length ? RUNNING : spare;
  };
};
