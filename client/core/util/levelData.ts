import type { LevelData } from '#content/tables/battle/types';
import type { GkConfigData } from '#protocol/messages/battle/stages';
import type { ArrayList } from '#protocol/messages/common';
import type { AwardPair } from '#rules/items';

export const awardPairs = (rows: readonly ArrayList[]): AwardPair[] =>
  rows.map(({ value: [type, count] }) => [type, count]);

/** The level list of the battle, from a reply that carries a stage. */
export function getLeveData({ gkConfig }: { gkConfig: GkConfigData }): LevelData[] {
  const { lvArr1, reward, ...level } = gkConfig;
  return [{ ...level, lvArr1: lvArr1.map(({ value }) => value), reward: awardPairs(reward) }];
}
