import { guideSteps } from '#core/guide';

/** The tutorial's lesson in a general's window: raise him once, and go back. */
export const lesson = guideSteps({ levelUp: 8, back: 9 });

/** Up to this tutorial step, no general may be taken off the field. */
export const LAST_STEP_WITHOUT_LEAVING = 24;
