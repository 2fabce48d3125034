import type { LevelData } from '#content/tables/battle/types';
import type { GkConfigData } from '#protocol/messages/battle/stages';

/** The level list of the battle, from a reply that carries a stage. */
export function getLeveData({ gkConfig }: { gkConfig: GkConfigData }): LevelData[] {
  const { chapter, id, maptype, roadhp, lv } = gkConfig;
  const lvArr1 = gkConfig.lvArr1.map(({ value }) => value);
  const reward = gkConfig.reward.map(({ value: [type, count] }): [number, number] => [type, count]);
  return [{ chapter, id, maptype, roadhp, lv, lvArr1, reward }];
}
