/** What the prepared accounts have done on their way, for all that counts a player's deeds. */
import type { Action, Feature } from '../core/index.ts';

/**
 * How often the robot does each deed for each stage that it clears. A deed that leaves a trace in the account, such as
 * a built floor, is counted where a feature's `prepare` makes that trace.
 */
const deedsAStage: Partial<Record<Action, number>> = {
  kill: 25,
  recruit: 0.8,
  generalLevelUp: 6,
  generalRankUp: 0.1,
  lordSkillUp: 0.5,
  cardResolved: 0.1,
};
const deedsADay: Partial<Record<Action, number>> = { login: 1, goldExchange: 3, floorCollected: 4 };

export const past: Feature = {
  prepare({ account: { actions }, calendar }, stage) {
    if (stage === 0) return;
    for (const [deeds, times] of [[deedsAStage, stage], [deedsADay, calendar.serverDay - 1]] as const) {
      for (const [action, rate] of Object.entries(deeds)) {
        actions[action as Action] = (actions[action as Action] ?? 0) + Math.floor(rate * times);
      }
    }
  },
};
