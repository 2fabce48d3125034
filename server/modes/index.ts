import { CampGates, DragonTreasure } from '#protocol/messages/modes';
import { type Feature, itemType } from '../core/index.ts';

const [firstOpen, oneTryEach] = [[1, 0, 0], [1, 1, 1]];
const tries = {
  slFreeCount: 5,
  ygjkBar: firstOpen,
  ygjyBar: firstOpen,
  ygkdBar: firstOpen,
  ygjkData: oneTryEach,
  ygjyData: oneTryEach,
  ygkdData: oneTryEach,
};

/** The challenge modes, as they stand before the first try. */
export const modes: Feature = {
  login: (context) => ({
    starData: { slID: 1, ...tries },
    worldBossData: { ...context.counters('animalEssenceCoin'), bossPassAward: [{ value: [] }] },
  }),
  dailyPush: () => tries,

  handlers: {
    CampGates: (context) => CampGates.reply.create(context.counters('qinLong', 'baiHu', 'zhuQue', 'xuanWu')),
    DragonTreasure: (context) =>
      DragonTreasure.reply.create({
        coin: context.count(itemType.dragonCoin),
        score: context.count(itemType.dragonScore),
      }),
  },
};
