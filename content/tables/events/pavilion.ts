/** The treasure pavilion. */
import { type AwardPair, itemType } from '#rules/items';
import { ultimateRowId } from '#rules/pavilion';
import { drawPacks, goal, type KitRows, offerRows, taskRows } from './kitRows.ts';
import { bag, rare, token, wing } from './prizes.ts';

const { coin, yxCoin: jade, ztCoin: stone, mcCoin: wood, jjCoin: soulCoin, zbCoin: gearStone } = itemType;
const { zmCoin: recruitToken, relicCoin: meteorIron, astrologyCoin: starChart, skinCoin } = itemType;
const { tokenStone, wxStone: trayStone, xhKeys: key } = itemType;

export interface TreasuryRow {
  id: number;
  /** 1: what a cell holds · 2 and 3: the ultimate treasures of ordinary and of tenth floors */
  type: number;
  des: string;
  rewardGroup: AwardPair[];
  /** For each pair, the floor from which it may be chosen. */
  unlockLayer: number[];
}

const smallFinds: AwardPair[] = [
  [coin, 10_000],
  [jade, 5],
  [stone, 200],
  [wood, 400],
  [soulCoin, 100],
  [gearStone, 15],
  [meteorIron, 3],
  [trayStone, 4],
];

/** Every floor holds each of these once, beside its ultimate treasure. */
export const cellFinds = [1, 2, 3]
  .flatMap((times) => smallFinds.map(([type, count]): AwardPair => [type, count * times]))
  .map((find, index): TreasuryRow => ({
    id: index + 1,
    type: 1,
    des: '宝箱奖励',
    rewardGroup: [find],
    unlockLayer: [1],
  }));

const ultimates = (floor: number, type: number, des: string, list: [AwardPair, from: number][]) => ({
  id: ultimateRowId(floor),
  type,
  des,
  rewardGroup: list.map(([item]) => item),
  unlockLayer: list.map(([, from]) => from),
});

export const treasury: TreasuryRow[] = [
  ...cellFinds,
  ultimates(1, 2, '每层大奖内容', [
    [[recruitToken, 5], 1],
    [[jade, 900], 1],
    [[trayStone, 300], 1],
    [[skinCoin, 250], 1],
    [[starChart, 5], 1],
    [[tokenStone, 400], 1],
  ]),
  ultimates(10, 3, '每10层大奖内容', [
    [[wing.cicada, 1], 10],
    [[bag.mythicCard, 1], 20],
    [[wing.silk, 1], 30],
    [[token.phoenix, 1], 40],
    [[rare.jiangWei, 1], 50],
    [[token.tortoise, 1], 70],
    [[wing.roc, 1], 80],
    [[rare.maDai, 1], 90],
    [[wing.dragon, 1], 100],
  ]),
];

/**
 * The keys that each player is sent as the event begins. Nothing else gives keys for free; these are sure to clear a
 * floor, and mostly three.
 */
export const welcomeKeys = 40;

export const pavilionRows: KitRows = {
  tasks: taskRows(
    8,
    71,
    [20, 50, 100, 200, 300, 500, 800, 1000, 2000, 3000].map((keys) => [
      goal('pavilionKeyUsed', '累计使用{1}个玄黄密钥', keys, key),
      [[recruitToken, Math.ceil(keys / 50)], [trayStone, keys]],
    ]),
  ),
  packs: drawPacks(7, 41, '藏宝礼包', key, [
    [40, 2, 4],
    [120, 4, 12],
    [320, 6, 32],
    [640, 8, 64],
    [990, 10, 99],
    [1990, 20, 199],
    [2998, 99, 300],
  ]),
  offers: offerRows(4, 32, [
    ['马岱', [rare.maDai, 1], 3300, 2],
    ['谁敢杀我', [rare.maDaiSkin, 1], 1500, 1],
    ['巨鲲翅', [wing.leviathan, 1], 600, 2],
    ['黄金虎符', [token.tiger, 1], 250, 3],
    ['夜蝠之翼', [wing.bat, 1], 125, 5],
    ['皮肤币', [skinCoin, 100], 20, 20],
    ['天地灵石', [trayStone, 100], 20, 50],
    ['招募令', [recruitToken, 1], 10, 20],
    ['金币', [coin, 20_000], 1, 99],
  ]),
};
