/** The capsule machine. */
import { type AwardPair, generalType, itemType, lordSkinAward } from '#rules/items';
import { generalNpc } from '../generals/cast.ts';
import { drawPacks, goal, type KitRows, rankRows, taskRows } from './kitRows.ts';
import { bag, token, wing } from './prizes.ts';

/**
 * Holds the data of the capsule event: the weighted prizes of the machine, the coins given at the
 * start, and the tasks, packs and rank rewards around it. Prizes are written in weight groups and
 * flattened into one list, with generals looked up by name in the cast. The event's rows go
 * through the shared kit helpers.
 */
const { yxCoin: jade, zmCoin: recruitToken, luckCion: luckyCoin, wxStone: elementStone, skinCoin } = itemType;
/** 高顺, who is to be had nowhere else. */
const vanguard = generalType(63);

/**
 * Without a count the prize is a single piece; `capsulePrizes` fills in the 1.
 */
type Prize = [name: string, type: number, count?: number];

/**
 * Names are parted by exactly one space. The lookup runs while the module loads, so a name missing
 * from the cast stops the import with a RangeError instead of leaving a prize without an id.
 */
const generals = (names: string) =>
  names.split(' ').map((name): Prize => {
    const general = generalNpc.find((row) => row.name === name);
    if (!general) throw new RangeError(`There is no general ${name}`);
    return [name, generalType(general.id)];
  });

/**
 * The prizes with their weights, in the order of the rules page, which prints each weight as hundredths of a percent.
 */
const odds: [weight: number, prizes: Prize[]][] = [
  [5, generals('夏侯渊')],
  [8, [['苍穹之光', lordSkinAward(603)]]],
  [5, [['黄金虎符', token.tiger]]],
  [13, [['青铜令牌', token.bronze]]],
  [26, [['占星令', itemType.astrologyCoin, 10], ['妖鸡玉福袋', bag.jade], ['黑铁令牌', 3000]]],
  [52, generals('曹操 太史慈 赵云')],
  [89, [['鸡魂币福袋', 2006], ['强化石福袋', 2007]]],
  [78, generals('周瑜 孙策 诸葛亮 水镜先生 典韦 关羽 袁绍 许褚 祝融 黄忠 夏侯惇 曹仁')],
  [52, [['联盟勋章', itemType.leagueCoin, 100]]],
  [365, [['金刚石', itemType.adamaCoin, 5]]],
  [651, [['鸡魂币', itemType.jjCoin, 300], ['皮肤币', skinCoin, 20]]],
  [625, [['强化石', itemType.zbCoin, 60]]],
  [651, [
    ['招募令', recruitToken],
    ['坐骑精魄', itemType.horseSoul, 10],
    ['紫金陨铁', itemType.relicCoin, 10],
    ['金币', itemType.coin, 6000],
    ['木料', itemType.mcCoin, 200],
  ]],
  [625, [['洗练石', itemType.tokenStone, 2], ['万能碎片', itemType.universalFragment]]],
  [208, [['战争之矛', 301201], ['黄金长弓', 301301]]],
  [130, [['冰心法杖', 301401], ['圣光战锤', 301501]]],
  [208, [['绝影', 501401], ['的卢', 501501], ['斯巴达战马', 501601], ['白光虎', 501701]]],
  [130, [['赤兔', 501801], ['圣光战马', 502001]]],
];

/**
 * The weight goes to each prize of a group and is not shared out: the three generals at 52 weigh
 * 156 together. Flattening keeps the order of the groups, on which the rules page relies.
 */
export const capsulePrizes = odds.flatMap(([weight, prizes]) =>
  prizes.map(([name, type, count = 1]) => ({ name, weight, prize: [type, count] satisfies AwardPair }))
);

/** The lucky coins that each player is sent as the event begins. */
export const welcomeLuckyCoins = 10;

/** The wings that the use of so many coins earns. */
const milestones: [coins: number, prize: number][] = [
  [100, wing.butterfly],
  [200, wing.sunCrow],
  [300, wing.leviathan],
  [500, vanguard],
  [800, wing.blueBird],
  [1200, vanguard],
  [1500, wing.roc],
  [2000, vanguard],
  [3000, vanguard],
  [4000, wing.roc],
  [5000, vanguard],
  [6000, vanguard],
];

/**
 * Each milestone pays its main prize once, half its coins in element stones and as many skin coins
 * as were used: 100 coins bring a butterfly wing, 50 stones and 100 skin coins. Milestones must
 * therefore be even, or the stones come out as a fraction. The rank brackets join without gap or
 * overlap from 1 to 2000.
 */
export const capsuleRows: KitRows = {
  tasks: taskRows(
    7,
    59,
    milestones.map(([coins, prize]) => [
      goal('capsuleTurned', '累计使用{1}个幸运币', coins, luckyCoin),
      [[prize, 1], [elementStone, coins / 2], [skinCoin, coins]],
    ]),
  ),
  packs: drawPacks(6, 34, '扭蛋礼包', luckyCoin, [
    [40, 10, 5],
    [128, 10, 16],
    [328, 20, 41],
    [648, 20, 81],
    [998, 50, 125],
    [1998, 50, 252],
    [2998, 99, 380],
  ]),
  rankRewards: rankRows(10, 61, [
    [[1], [[vanguard, 2], [jade, 3000], [elementStone, 500]]],
    [[2], [[vanguard, 1], [jade, 2000], [elementStone, 400]]],
    [[3], [[vanguard, 1], [jade, 1500], [elementStone, 300]]],
    [[4, 10], [[wing.leviathan, 1], [jade, 1000], [elementStone, 200]]],
    [[11, 20], [[wing.sunCrow, 1], [jade, 600], [elementStone, 100]]],
    [[21, 100], [[jade, 300], [elementStone, 50]]],
    [[101, 2000], [[jade, 100], [elementStone, 20]]],
  ]),
};
