/** The egg smash. */
import { type AwardPair, generalType, itemType } from '#rules/items';
import type { Milestone } from '../rows.ts';
import { dailyGoals, drawPacks, goal, type KitRows, offerRows, rankRows, taskRows } from './kitRows.ts';
import { bag } from './prizes.ts';

/**
 * Sets what an egg may give, the milestones that lead to the champion, and the event's tasks,
 * packs, shop and rank prizes. Hammers come in through the welcome gift, the daily tasks and the
 * packs; eggs turn them into stars or goods. `eggRows` joins the shared tables in `kit.ts`, while
 * `starReward` goes out through `index.ts`.
 */
const { coin, yxCoin: jade, ztCoin: stone, mcCoin: wood, jjCoin: soulCoin, zbCoin: gearStone, skinCoin } =
  itemType;
const { zmCoin: recruitToken, relicCoin: meteorIron, luckyEggCoin: hammer, medalEgg: goldStar } = itemType;
/** 华雄, who is to be had nowhere else. */
const champion = generalType(62);

/** What an egg holds. The weights add up to 100, and an egg gives four stars on average. */
export const eggPrizes: { weight: number; prize: AwardPair }[] = [
  { weight: 30, prize: [goldStar, 3] },
  { weight: 15, prize: [goldStar, 8] },
  { weight: 3, prize: [goldStar, 30] },
  { weight: 1, prize: [goldStar, 100] },
  { weight: 16, prize: [coin, 50_000] },
  { weight: 12, prize: [soulCoin, 400] },
  { weight: 12, prize: [gearStone, 150] },
  { weight: 8, prize: [jade, 60] },
  { weight: 3, prize: [recruitToken, 1] },
];

/**
 * The hammers that each player is sent as the event begins. With the week's 56 from tasks, they reach the first points
 * reward.
 */
export const welcomeHammers = 40;

/**
 * `expValue` rises from row to row, by 80 up to the third and by 60 to the last, and each row pays
 * a single pair.
 */
export const starReward: Milestone[] = [
  { id: 1, expValue: 80, reward: [recruitToken, 10] },
  { id: 2, expValue: 160, reward: [jade, 1500] },
  { id: 3, expValue: 240, reward: [recruitToken, 30] },
  { id: 4, expValue: 300, reward: [champion, 1] },
];

/**
 * The shared goals keep the order of `dailyGoals`, and the egg goal comes last. Its `hammer` is
 * both the item counted and the name that fills "{2}".
 */
const goals = [...Object.values(dailyGoals), goal('eggSmashed', '使用{1}个{2}', 5, hammer)];

/**
 * Tasks take the ids 9 to 16, packs and rank rows 8 to 14, offers 13 to 24. The first three follow
 * directly on the lanterns' ids, the offers on the dice board's twelve.
 */
export const eggRows: KitRows = {
  tasks: taskRows(2, 9, goals.map((goal) => [goal, [[jade, 20], [hammer, 1]]])),
  packs: drawPacks(2, 8, '砸金蛋礼包', hammer, [
    [40, 2, 4],
    [128, 3, 13],
    [328, 5, 34],
    [648, 5, 68],
    [998, 10, 106],
    [1998, 20, 214],
    [2998, 99, 325],
  ]),
  offers: offerRows(2, 13, [
    ['华雄', [champion, 1], 1200, 2],
    ['神话武将卡', [bag.mythicCard, 1], 360, 2],
    ['武将随机卡', [bag.randomCard, 1], 18, 5],
    ['招募令', [recruitToken, 1], 20, 20],
    ['妖鸡玉', [jade, 200], 20, 10],
    ['皮肤币', [skinCoin, 100], 30, 10],
    ['紫金陨铁', [meteorIron, 60], 15, 20],
    ['鸡魂币', [soulCoin, 800], 10, 30],
    ['强化石', [gearStone, 250], 8, 30],
    ['石材', [stone, 3000], 5, 20],
    ['木材', [wood, 6000], 5, 20],
    ['金币', [coin, 20_000], 1, 99],
  ]),
  rankRewards: rankRows(2, 8, [
    [[1], [[champion, 2], [jade, 3000], [recruitToken, 30]]],
    [[2], [[champion, 1], [jade, 2000], [recruitToken, 25]]],
    [[3], [[champion, 1], [jade, 1500], [recruitToken, 20]]],
    [[4, 10], [[jade, 1000], [recruitToken, 15]]],
    [[11, 20], [[jade, 600], [recruitToken, 10]]],
    [[21, 100], [[jade, 300], [recruitToken, 5]]],
    [[101, 2000], [[jade, 100], [recruitToken, 2]]],
  ]),
};
