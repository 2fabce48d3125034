/** The golden-dragon lanterns. */
import { type AwardPair, generalType, itemType } from '#rules/items';
import { bestSuit } from '#rules/lanterns';
import { generalNpc } from '../generals/cast.ts';
import { unreadTable } from '../rows.ts';
import { dailyGoals, drawPacks, goal, type KitRows, rankRows, taskRows } from './kitRows.ts';
import { rare, wing } from './prizes.ts';

/**
 * Builds the lantern draw and the event's tasks, packs and rank prizes. `prizes` joins rare single
 * items with multiples of `smallAmounts`, and `gdactivity` numbers that list as rows. Firecrackers
 * come from the welcome gift, the daily tasks and the packs. `lanternRows` sets no `offers`, which
 * `kit.ts` takes as an empty list.
 */
const { coin, yxCoin: jade, ztCoin: stone, mcCoin: wood, jjCoin: soulCoin, zbCoin: gearStone } = itemType;
const { zmCoin: recruitToken, relicCoin: meteorIron, wxStone: trayStone, skinCoin, horseSoul } = itemType;
const { tokenStone, starSoulCoin, firecrackers } = itemType;

export interface LanternPrizeRow {
  id: number;
  goodsId: number;
  goodsNum: number;
  /** The prize's weight in the draw. */
  probability: number;
  /** How often a player may win the prize in one event; 0 for no limit. */
  limit: number;
}

type Prize = [item: AwardPair, weight: number, limit: number];
/**
 * Fixes weight and limit first, so that the function it returns can go straight into `map`.
 */
const single = (weight: number, limit: number) => (type: number): Prize => [[type, 1], weight, limit];

/**
 * A general's type comes from the place in the whole cast, so the index must be taken before
 * others are dropped. If the cast has fewer than `count` of the quality, the list is just shorter.
 */
const generalsOf = (quality: number, count: number) =>
  generalNpc.flatMap((general, index) => general.quality === quality ? [generalType(index + 1)] : [])
    .slice(0, count);

/**
 * `prizes` offers each amount 1, 2, 3, 5 and 10 times over, at 370 divided by the multiple: 25,000
 * coins weigh 370, 75,000 weigh 123, 250,000 weigh 37.
 */
const smallAmounts: AwardPair[] = [
  [coin, 25_000],
  [jade, 10],
  [stone, 300],
  [wood, 600],
  [soulCoin, 200],
  [gearStone, 30],
  [meteorIron, 5],
  [trayStone, 10],
  [skinCoin, 2],
  [horseSoul, 5],
  [tokenStone, 5],
  [starSoulCoin, 5],
];

/** The weights add up to about 10,000, so that one lantern in 400 holds a grand prize. */
const prizes: Prize[] = [
  ...[rare.zuoCi, rare.zuoCiSkin, ...Object.values(bestSuit)].map(single(5, 1)),
  ...generalsOf(6, 8).map(single(6, 1)),
  ...generalsOf(5, 12).map(single(25, 2)),
  ...[501401, 501501, 501601, 501701, 501801].map(single(15, 1)),
  ...[301201, 301301, 301401, 301501, 301601].map(single(15, 1)),
  ...smallAmounts.flatMap(([type, count]) =>
    [1, 2, 3, 5, 10].map((times): Prize => [[type, count * times], Math.round(370 / times), 0])
  ),
];

export const gdactivity = prizes.map(([[goodsId, goodsNum], probability, limit], index): LanternPrizeRow => ({
  id: index + 1,
  goodsId,
  goodsNum,
  probability,
  limit,
}));

export const longActivity = unreadTable<LanternPrizeRow>();

/** The firecrackers that each player is sent as the event begins. */
export const welcomeFirecrackers = 10;

const goals = [...Object.values(dailyGoals), goal('firecrackerBurnt', '使用{1}次鞭炮', 10, firecrackers)];

/**
 * Tasks take the ids 1 to 8, packs and rank rows 1 to 7, and the eggs' rows go on from there. One
 * more row here, or one more goal in `dailyGoals`, would give two rows the same id.
 */
export const lanternRows: KitRows = {
  tasks: taskRows(1, 1, goals.map((goal) => [goal, [[jade, 20], [firecrackers, 1]]])),
  packs: drawPacks(1, 1, '新年狂欢礼包', firecrackers, [
    [40, 10, 4],
    [128, 20, 13],
    [328, 30, 34],
    [648, 40, 68],
    [998, 60, 106],
    [1998, 80, 214],
    [2998, 999, 325],
  ]),
  // Place 51 lies in two rows; the first pays.
  rankRewards: rankRows(1, 1, [
    [[1], [[bestSuit.skin, 1], [wing.fiveColours, 1], [jade, 3000]]],
    [[2], [[bestSuit.weapon, 1], [wing.silk, 1], [jade, 2000]]],
    [[3], [[bestSuit.mount, 1], [wing.blueBird, 1], [jade, 1500]]],
    [[4, 10], [[wing.sunCrow, 1], [jade, 1000], [recruitToken, 10], [itemType.festivalPack2, 1]]],
    [[11, 51], [[wing.white, 1], [jade, 500], [recruitToken, 5], [itemType.festivalPack3, 1]]],
    [[51, 200], [[jade, 300], [recruitToken, 3], [itemType.festivalPack1, 1]]],
    [[201, 9999], [[jade, 100], [recruitToken, 1]]],
  ]),
};
