import { guideSteps } from '#core/guide';

/** The tutorial's lesson in a general's window: raise him once, and go back. */
export const lesson = guideSteps({ levelUp: 8, back: 9 });

/** Until the tutorial is past this step, nobody leaves the field. */
export const LAST_STEP_WITHOUT_LEAVING = 24;
