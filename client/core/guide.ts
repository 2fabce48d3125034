/**
 * How a window takes part in the tutorial. It names its steps as its module loads, and then offers what the finger
 * is to point at and says what the player has done, without asking whether the tutorial runs:
 *
 *     const lesson = guideSteps({ raise: 8, leave: 9 });
 *     lesson.raise.offer(btn_sj);     // as the window opens
 *     lesson.leave.offer(btn_back);   // as that button is tapped
 *     lesson.leave.done();            // as the window closes
 *
 * Texts, reports, the pause and what comes next stand in `battle/tutorial/steps.ts`.
 */
import { Component, type Node, perRun } from '#engine';

/**
 * What the finger points at. A function is asked until it knows the node, and from then on at every step: the cells of
 * a list change.
 */
export type GuideTarget = Node | (() => Node | undefined);

export interface GuideListener {
  /** The step whose finger is on screen. */
  readonly shown: number | undefined;
  offer(step: number, target: GuideTarget): void;
  done(step: number): void;
  giveUp(step: number): void;
}

export const guideHook = perRun<{ listener?: GuideListener }>(() => ({}));

/** The steps that some window knows. A lesson begins only when all of its steps are here. */
export const stepsWithWindow = new Set<number>();

export class GuideStep {
  constructor(private readonly step: number) {
    stepsWithWindow.add(step);
  }

  get isShown(): boolean {
    return guideHook.listener?.shown === this.step;
  }

  /** Shows the step with the finger on the target, if it is the next of a running lesson. */
  offer(target: GuideTarget): void {
    guideHook.listener?.offer(this.step, target);
  }

  /** The player has done what the step asks. Needed only where no `offer` of the next step says so. */
  done(): void {
    guideHook.listener?.done(this.step);
  }

  /** What the step asks cannot be done: there is no token to draw with, no free slot. */
  giveUp(): void {
    guideHook.listener?.giveUp(this.step);
  }
}

export function guideSteps<Name extends string>(steps: Record<Name, number>): Record<Name, GuideStep> {
  const entries = Object.entries<number>(steps).map(([name, step]) => [name, new GuideStep(step)]);
  return Object.fromEntries(entries);
}

/** Hides its node, a speech bubble, while a step of the tutorial is on screen. */
export class WaitsForGuide extends Component {
  override update(): void {
    this.node.opacity = guideHook.listener?.shown === undefined ? 255 : 0;
  }
}

/** From this step on the player is left to himself. */
export const STEP_OF_FREEDOM = 36;
