/** The tutorial's lesson in a general's window: raise him once, and go back. */
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import type { Node } from '#engine';
import { reportGuide } from '#platform/analytics';

/** The step at which the finger moves on to each thing. */
export const guideSteps = { levelUp: 8, back: 9, nextStage: 10, lastWithoutLeaving: 24 };

const guidedAt = (step: number): boolean =>
  g_DataMgr.pinfo.guideNum === step && controllers.g_UIControl?._guideObj !== undefined;

export function pointAt(step: number, target: Node): void {
  if (guidedAt(step)) controllers.g_UIControl?.showGuide(true, target);
}

/** The window's back key was tapped. */
export function endLesson(): void {
  if (!guidedAt(guideSteps.nextStage)) return;
  reportGuide(guideSteps.back, 2);
  controllers.g_UIControl?.showGuide(true);
}
