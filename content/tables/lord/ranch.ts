import type { AwardPair } from '#rules/items';
import { FIELD_RENEWAL_PRICE, FIRST_RANCH_PACK, ropes } from '#rules/lord/ranch';
import { unitPrices } from '#rules/unitPrices';
import { numbered, type Priced, priced } from '../rows.ts';
import type { TaskRow } from '../shop/tasks.ts';
import { mount } from './mounts.ts';

// `ex` is experience of the ranch throughout.

/** The mounts that run wild, by quality: `brands` is what a catch brings, `price` what the shop asks. */
const breeds: { hp: number; ex: number; brands: AwardPair[]; price: AwardPair }[] = [
  { hp: 20, ex: 10, brands: [[23, 10]], price: [23, 100] },
  { hp: 60, ex: 30, brands: [[23, 5], [24, 15]], price: [24, 100] },
  { hp: 180, ex: 60, brands: [[24, 30], [25, 5]], price: [24, 200] },
  { hp: 540, ex: 120, brands: [[25, 25]], price: [25, 100] },
  { hp: 1620, ex: 240, brands: [[25, 60]], price: [25, 200] },
];

const wild = mount.filter(({ quality }) => quality <= breeds.length);
const speeds = [90, 90, 90, 120, 110, 120, 120, 150, 170, 150, 160, 160, 180, 200, 220];

export const lassohorse = wild.map(({ id, name, quality }, index) => {
  const { hp, ex, brands } = breeds[quality - 1];
  return { id, name, quality, hp, movespeed: speeds[index], ex, brands };
});

export const lassorope = [
  { id: 20, name: '绳索', damage: 20, ex: 10 },
  { id: 21, name: '皮革索', damage: 50, ex: 20 },
  { id: 22, name: '金丝索', damage: 100, ex: 30 },
];

export interface RanchLevelRow {
  id: number;
  /** The experience that leads to the next level; 0 at the last. */
  ex: number;
  /** Renewals by hand a day, and the experience of one. */
  Refresh: number;
  exp: number;
  /** The odds of the qualities 1 to 5, in percent. */
  probability: number[];
  /** The price of a renewal. */
  consume: AwardPair;
}

// dprint-ignore
const experience = [
  150, 300, 500, 800, 1200, 2000, 2800, 3600, 4800, 5600, 7600, 9600, 11600, 14600, 18600,
  22600, 26600, 30600, 34600, 38400, 46800, 55200, 63600, 75000, 97800, 120600, 143400, 166200, 189000, 0,
];

/** The odds of the qualities 2 to 5 at some levels; between those they change evenly. */
const oddsAt: [level: number, odds: number[]][] = [
  [1, [10, 0, 0, 0]],
  [4, [19, 1, 0, 0]],
  [5, [20, 1, 1, 0]],
  [10, [31, 11, 1, 1]],
  [20, [31, 30, 21, 5]],
  [30, [5, 40, 37, 15]],
];

function probabilityAt(level: number): number[] {
  const next = oddsAt.findIndex(([known], index) => index > 0 && known >= level);
  const [from, low] = oddsAt[next - 1];
  const [to, high] = oddsAt[next];
  const finer = low.map((odds, index) =>
    Math.floor(odds + (high[index] - odds) * (level - from) / (to - from))
  );
  return [finer.reduce((rest, odds) => rest - odds, 100), ...finer];
}

function renewalExperience(level: number): number {
  if (level <= 10) return 50 + 20 * (level - 1);
  return level <= 20 ? 270 + 40 * (level - 11) : 630 + 60 * (level - 20);
}

export const racetrack = numbered(experience.length, (id): RanchLevelRow => {
  const isLast = id === experience.length;
  return {
    id,
    ex: experience[id - 1],
    Refresh: isLast ? 10 : 3 + Math.floor(id / 5),
    exp: isLast ? 0 : renewalExperience(id),
    probability: probabilityAt(id),
    consume: [2, FIELD_RENEWAL_PRICE],
  };
});

/** The shops for mounts and for ropes. */
export const zqstore = wild.map(({ id, quality }) => ({ propType: id, price: breeds[quality - 1].price }));
export const msstore = ropes.map((id) => ({ id, price: unitPrices[id], quota: 50 }));

export const MountLB: (Priced & { reward: AwardPair[] })[] = [
  { ...priced(FIRST_RANCH_PACK, 6), reward: [[20, 30], [2, 60]] },
  { ...priced(FIRST_RANCH_PACK + 1, 12), reward: [[21, 20], [2, 120]] },
  { ...priced(FIRST_RANCH_PACK + 2, 30), reward: [[22, 10], [2, 300]] },
];

/** What a task counts: any catch, that of one mount or quality, or the throws of one rope. */
export type RanchDeed = 'catch' | `mount ${number}` | `quality ${number}` | `rope ${number}`;

const tasks: [text: string, target: number, action: RanchDeed, reward: AwardPair][] = [
  ['捕捉一只坐骑', 1, 'catch', [26, 50]],
  ['捕捉三只坐骑', 3, 'catch', [26, 150]],
  ['捕捉十只坐骑', 10, 'catch', [26, 500]],
  ['捕捉一只木马', 1, 'mount 501101', [20, 2]],
  ['捕捉一只爪黄飞电', 1, 'mount 501201', [20, 2]],
  ['捕捉一只踏雪乌骓', 1, 'mount 501301', [20, 2]],
  ['捕捉三只草驹', 3, 'quality 1', [26, 200]],
  ['捕捉三只良驹', 3, 'quality 2', [26, 200]],
  ['消耗10个绳索', 10, 'rope 20', [26, 100]],
  ['消耗5皮革索', 5, 'rope 21', [26, 500]],
  ['消耗1个金丝索', 1, 'rope 22', [26, 1000]],
];

export const mctask = tasks.map((
  [Content, jdNum, action, reward],
  index,
): Omit<TaskRow, 'name'> & { action: RanchDeed; Reward: AwardPair[] } => ({
  id: 110011 + index,
  Content,
  jdNum,
  action,
  Reward: [reward],
}));

export const ranchTables = { lassohorse, lassorope, racetrack, zqstore, msstore, MountLB, mctask };
