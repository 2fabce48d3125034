/** The one call that all activities share; `eventKit.ts` has the shapes of those that each has for itself. */
import { json, text } from '../../schema.ts';
import { CommonAward } from '../common.ts';

/** Ids of tasks are unique across all groups, so the id names the activity too. */
export const ClaimActivityTask = json(100133, { request: { taskId: text }, reply: { award: CommonAward } });
