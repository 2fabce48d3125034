import { perRun } from '#engine';
import type { ReplyZgCombat } from '#protocol/messages/combatLog';

/** The combat log that came last. */
export const duels = perRun((): { g_zgCombat?: ReplyZgCombat } => ({}));
