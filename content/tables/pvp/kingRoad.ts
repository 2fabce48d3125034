/** The king's road: its pass, daily tasks and rank rewards. */
import { type AwardPair, itemType } from '#rules/items';
import { goal, type KitRows, rankRows, taskRows } from '../events/kitRows.ts';
import { numbered } from '../rows.ts';

const { kingCoin, kingExp, yxCoin, expNum } = itemType;

export interface KingPassRow {
  id: number;
  /** The price of the senior rewards, in yuan; only the first row's counts. */
  price: number;
  /** The experience that reaches the grade. */
  kingExp: AwardPair;
  kingAward: AwardPair;
  seniorAward: AwardPair[];
}

const fourthPrizes: AwardPair[] = [[kingCoin, 2], [kingCoin, 3], [kingCoin, 5], [kingCoin, 10], [3002, 1]];

/** The free and the senior reward of five grades in a row; `lap` counts such rows from 1. */
const lapRewards = (lap: number): [AwardPair, AwardPair][] => [
  [[expNum, 100_000], [2006, 1]],
  [[5, 1000 * lap], [2007, 1]],
  [[1, 100_000 * lap], [2008, 100 * lap]],
  [[7, 1], fourthPrizes[lap - 1]],
  [[33, 500], [2034, 2]],
];

export const kingBattle = numbered(25, (id): KingPassRow => {
  const [kingAward, senior] = lapRewards(Math.ceil(id / 5))[(id - 1) % 5];
  return { id, price: id === 1 ? 9.98 : 0, kingExp: [kingExp, 60 * id], kingAward, seniorAward: [senior] };
});

export const kingWinAward: AwardPair[] = [[expNum, 5000], [2008, 5]];

type Task = Parameters<typeof taskRows>[2][number];

export const kingRoadRows: KitRows = {
  tasks: taskRows(10, 86, [
    ...numbered(
      5,
      (
        times,
      ): Task => [goal('kingRoadFight', '王者之路战斗{1}次', times), [[yxCoin, 20], [kingExp, 5 * times]]],
    ),
    ...numbered(
      5,
      (
        times,
      ): Task => [goal('kingRoadWin', '王者之路战斗胜利{1}次', times), [
        [kingCoin, 1],
        [kingExp, 10 * times],
      ]],
    ),
  ]),
  rankRewards: rankRows(11, 68, [
    [[1], [[2034, 20], [7, 50]]],
    [[2], [[2034, 15], [7, 40]]],
    [[3], [[2034, 10], [7, 30]]],
    [[4, 10], [[2034, 5], [7, 20]]],
    [[11, 50], [[2034, 3], [7, 10]]],
    [[51, 200], [[2034, 2], [7, 8]]],
    [[201, 500], [[2034, 1], [7, 5]]],
  ]),
};
