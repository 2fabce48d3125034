/** What the boss invasion pays and sells. */
import { BOUNTY_EXP, g_yjrqSj } from '#rules/invasion';
import { type AwardPair, generalType, itemType } from '#rules/items';
import { type LimitedOfferRow, numbered, type Places, type RankReward } from '../rows.ts';

/** A box for `damageB` damage to a boss, with one reward for each boss. `damageA` is that number in words. */
export interface DamageBoxRow extends Record<`reward${number}`, AwardPair[]> {
  id: number;
  damageA: string;
  damageB: number;
  icon: number;
}

const { coin, yxCoin, jjCoin, zbCoin, expNum, zmCoin, skinCoin, relicCoin, horseSoul } = itemType;
const { astrologyCoin, starSoulCoin, animalEssenceCoin, adamaCoin } = itemType;
const MYTHIC_CARD = 28;

function box(id: number, damageB: number, icon: number, rewards: AwardPair[][]): DamageBoxRow {
  const damageA = damageB < 1e8 ? `${damageB / 1e4}万` : `${damageB / 1e8}亿`;
  const byBoss = Object.fromEntries(rewards.map((reward, index) => [`reward${index + 1}`, reward]));
  return { id, damageA, damageB, icon, ...byBoss };
}

/** The damage that earns each box of the daily bosses, in hundreds of millions. */
// dprint-ignore
const milestones = [0.1, 0.3, 0.5, 0.8, 1.2, 3, 5, 10, 30, 50, 70, 90, 120, 150, 180, 220, 260, 300, 350, 400, 450, 500];

/** What each daily boss's boxes hold: its currency, how much of it lies in the first box, and its general. */
const spoils = [
  [jjCoin, 500, 28],
  [zbCoin, 800, 32],
  [expNum, 20_000, 34],
  [skinCoin, 5, 35],
  [relicCoin, 10, 37],
  [horseSoul, 10, 38],
  [zmCoin, 0.5, 39],
];

const dailyBoxes = numbered(milestones.length, (id) => {
  const isLast = id === milestones.length;
  const holdsGeneral = [5, 10, 15].includes(id);
  const rewards = spoils.map(([type, first, general]): AwardPair[] => {
    if (isLast) return [[type, 20 * first], [generalType(general), 3], [BOUNTY_EXP, 400]];
    const prize: AwardPair = holdsGeneral
      ? [generalType(general), 1]
      : [type, Math.ceil(first * (4 + id) / 5)];
    return [prize, [BOUNTY_EXP, 100]];
  });
  return box(id, Math.round(milestones[id - 1] * 1e8), isLast ? 3 : holdsGeneral ? 2 : 1, rewards);
});

/** What each world boss adds to the gold. */
const hoards: AwardPair[] = [[jjCoin, 300], [zbCoin, 500], [relicCoin, 5], [jjCoin, 300]];

const worldBoxes = [3e8, 15e8, 75e8].map((damage, grade) =>
  box(
    grade + 1,
    damage,
    grade + 2,
    g_yjrqSj.map((_, boss): AwardPair[] => {
      const [type, count] = hoards[boss];
      const times = 2 ** grade;
      return [[coin, 20_000 * times], [type, count * times], [astrologyCoin, times]];
    }),
  )
);

/**
 * What a fight pays that wounds the world boss but earns no box, as a team's first fights do. It grows to twice as
 * much on the way to the first box.
 */
export const worldBossConsolation: AwardPair[] = [[coin, 10_000], [jjCoin, 150], [zbCoin, 250]];

const places: [Places, cards: number, souls: number, essence: number][] = [
  [[1], 7, 6500, 20],
  [[2], 6, 4500, 15],
  [[3], 5, 2500, 10],
  [[4, 10], 4, 1500, 5],
  [[11, 30], 3, 500, 3],
  [[31, 50], 2, 300, 2],
  [[51, 100], 1, 100, 1],
];

const goods: [intro: string, propType: number, getNum: number, price: number, quota: number][] = [
  ['孙尚香', generalType(53), 1, 20, 1],
  ['夏侯渊', generalType(54), 1, 20, 1],
  ['孙坚', generalType(55), 1, 20, 1],
  ['神话武将卡', MYTHIC_CARD, 1, 12, 2],
  ['招募令', zmCoin, 10, 3, 3],
  ['妖鸡玉', yxCoin, 300, 2, 3],
  ['皮肤币', skinCoin, 100, 2, 3],
  ['紫金陨铁', relicCoin, 200, 1, 5],
  ['金刚石', adamaCoin, 20, 2, 5],
  ['鸡魂币', jjCoin, 10_000, 1, 5],
  ['强化石', zbCoin, 15_000, 1, 5],
  ['金币', coin, 500_000, 1, 5],
];

export const BOSSreward = {
  /** The boxes of the daily boss, and of the weekly one. */
  ListConfigModel: dailyBoxes,
  sjboss: worldBoxes,
  /** The reward for the last hit. */
  sjbossZs: [{ id: 1, reward: [[animalEssenceCoin, 10], [yxCoin, 888], [astrologyCoin, 10]] as AwardPair[] }],
  rankAward: places.map(([ranking, cards, souls, essence], index): RankReward => ({
    id: index + 1,
    ranking,
    reward: [[MYTHIC_CARD, cards], [starSoulCoin, souls], [animalEssenceCoin, essence]],
  })),
  shenShop: goods.map(([intro, propType, getNum, price, quota], index): LimitedOfferRow => (
    { id: index + 1, intro, propType, getNum, price, quota }
  )),
};

/** The levels of the bounty pass: `ex` experience leaves one, `Normal` is free and `Luxury` is paid for. */
export const xslAward = numbered(70, (id) => {
  const turns: AwardPair[] = [[coin, 20_000], [jjCoin, 600], [zbCoin, 1000], [expNum, 30_000], [yxCoin, 20]];
  const Normal: AwardPair = id % 10 === 0 ? [zmCoin, 2] : turns[(id - 1) % turns.length];
  const extra: AwardPair = id === 30 ? [MYTHIC_CARD, 1] : [yxCoin, id % 10 === 0 ? 300 : 60];
  const Luxury: AwardPair[] = [extra, [Normal[0], 4 * Normal[1]]];
  return { id, ex: 200, Normal, Luxury };
});
