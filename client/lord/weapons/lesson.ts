import { guideSteps } from '#core/guide';

/** The tutorial's lesson: the first weapon is opened and worn; then its panel and the lord's window are left. */
export const lesson = guideSteps({ open: 302, wear: 303, leavePanel: 304, leaveWindow: 305 });
