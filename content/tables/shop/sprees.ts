/** The gift sprees: packs that come again every day, week or month, or are sold once. */
import { type AwardPair, itemType } from '#rules/items';
import { FREE_SPREE, spreeTypes } from '#rules/store';
import { skinsFrom } from '../generals/skins.ts';
import { JADE_A_FEN, type PackRow, PARCEL, priced } from '../rows.ts';

export interface SpreeRow extends PackRow {
  /**
   * `PARCEL` in every row of `chest`; the items themselves are in `article`.
   */
  propType: number;
  /** One of `spreeTypes`. */
  type: number;
  describe: string;
  /** The stage from which the pack is offered. */
  level: number;
}

const { coin: gold, yxCoin: jade, ztCoin: stone, mcCoin: wood, jjCoin: souls, zmCoin: recruits } = itemType;
const { zbCoin: gearStones, relicCoin: iron, skinCoin, adamaCoin: diamonds } = itemType;
const { goldRopeNum: ropes, astrologyCoin: starCharts } = itemType;

/** What a piece is worth in jade, and the stage from which it is of use. */
export const worth: Record<number, [jade: number, stage: number]> = {
  [jade]: [1, 0],
  [gold]: [1 / 250, 0],
  [recruits]: [240, 0],
  [souls]: [1 / 5, 0],
  [stone]: [1 / 4, 0],
  [wood]: [1 / 4, 0],
  [gearStones]: [1 / 2, 0],
  [skinCoin]: [5, 30],
  [iron]: [5, 200],
  [ropes]: [240, 260],
  [diamonds]: [20, 300],
  [starCharts]: [400, 2000],
  ...Object.fromEntries(skinsFrom('sprees').map((skin) => [skin, [3200, 0]])),
};

/**
 * `filling` and `skin` are item types, and both must have an entry in `worth`.
 */
type Entry = [name: string, fen: number, quota: number, filling: number, skin?: number];

/** Rounds down to two significant digits. */
function rounded(count: number): number {
  // 1234 gives a step of 100 and so 1200. The floor of 0 on the exponent keeps the step at 1 for
  // counts below 100, so that no pack holds a fraction of a piece: 7.9 becomes 7.
  const step = 10 ** Math.max(0, Math.floor(Math.log10(count)) - 1);
  return step * Math.floor(count / step);
}

/** A pack holds the jade that its price would buy, and a filling that is the richer the dearer it is. */
const packs = (type: number, firstId: number, describe: string, entries: Entry[]): SpreeRow[] =>
  entries.map(([name, fen, quota, filling, skin], index) => {
    // The stage comes from the filling alone; a skin's own stage is not looked at.
    const [each, level] = worth[filling];
    // The filling's budget in jade, on top of the jade that the price buys. At 32 it is 32 × (4 ×
    // type + 20), so the number of the type counts too: renumbering `spreeTypes` changes what the
    // packs hold.
    const extra = fen * (4 * type + 4 * Math.log2(fen));
    // A skin is paid for out of `extra`, which must exceed the skin's worth: a negative rest has
    // no logarithm, and `rounded` would return NaN.
    const article: AwardPair[] = [
      [jade, JADE_A_FEN * fen],
      [filling, rounded((extra - (skin ? worth[skin][0] : 0)) / each)],
    ];
    // Must come before the sum below, or the skin would be missing from `times`.
    if (skin) article.unshift([skin, 1]);
    const value = article.reduce((sum, [type, count]) => sum + count * worth[type][0], 0);
    // How many times over the pack repays its price in jade, rounded down. The jade in it already
    // makes 1; filling and skin add the rest.
    const times = Math.floor(value / JADE_A_FEN / fen);
    return {
      ...priced(firstId + index, fen),
      propType: PARCEL,
      type,
      name,
      describe,
      quota,
      level,
      article,
      times,
    };
  });

const { daily, weekly, monthly, permanent } = spreeTypes;
/**
 * Taken by position, so the order of `skinsFrom` decides which pack gets which skin. Were one
 * undefined, its pack would be built without a skin and without an error.
 */
const [shavenCaoCao, stargazer] = skinsFrom('sprees');

/**
 * The free pack is written out because `packs` cannot take a price of 0: the logarithm is minus
 * infinity, and times 0 that is NaN. The other ids count up from the first of their group, so an
 * entry put in the middle renumbers those after it.
 */
export const chest: SpreeRow[] = [
  {
    id: FREE_SPREE,
    price: 0,
    PriceShows: '免费',
    propType: PARCEL,
    type: daily,
    name: '萌新赠礼',
    describe: '每日礼包',
    quota: 1,
    level: 0,
    article: [[jade, 10], [gold, 1000]],
  },
  ...packs(daily, 1002, '每日礼包', [
    ['零花钱', 6, 3, gold],
    ['一筐石头', 12, 3, stone],
    ['一捆木头', 12, 3, wood],
    ['鸡魂早茶', 18, 3, souls],
    ['磨刀不误', 18, 3, gearStones],
    ['今日招工', 32, 3, recruits],
    ['裁缝零布', 40, 2, skinCoin],
    ['天上掉铁', 68, 2, iron],
    ['套马的绳', 98, 2, ropes],
    ['碎钻一把', 128, 2, diamonds],
    ['夜观天象', 198, 2, starCharts],
  ]),
  ...packs(weekly, 2001, '每周礼包', [
    ['一周军饷', 30, 3, gold],
    ['采石包工', 40, 3, stone],
    ['伐木包工', 40, 3, wood],
    ['鸡魂套餐', 68, 3, souls],
    ['铁匠加班', 68, 3, gearStones],
    ['一顾茅庐', 98, 3, recruits],
    ['换季新衣', 128, 2, skinCoin],
    ['陨铁一车', 198, 2, iron],
    ['伯乐行囊', 198, 2, ropes],
    ['二顾茅庐', 328, 2, recruits],
    ['金刚钻头', 328, 2, diamonds],
    ['七星灯油', 488, 2, starCharts],
  ]),
  ...packs(monthly, 3001, '每月礼包', [
    ['月俸翻番', 68, 3, gold],
    ['愚公移山', 98, 3, stone],
    ['草船木料', 98, 3, wood],
    ['百鸡夜行', 198, 3, souls],
    ['千锤百炼', 198, 3, gearStones],
    ['流星赶月', 328, 2, iron],
    ['万马奔腾', 488, 2, ropes],
    ['三顾茅庐', 648, 2, recruits],
    ['金刚不坏', 998, 2, diamonds],
    ['摘星揽月', 1298, 2, starCharts],
  ]),
  ...packs(permanent, 4001, '永久限购', [
    ['第一桶金', 18, 1, gold],
    ['白手起家', 30, 1, recruits],
    ['鸡魂传家', 68, 1, souls],
    ['祖传磨石', 98, 1, gearStones],
    ['割须弃袍', 198, 1, recruits, shavenCaoCao],
    ['星夜观天', 328, 1, recruits, stargazer],
    ['镇宅陨铁', 488, 1, iron],
    ['传世金刚', 648, 1, diamonds],
    ['天下归心', 1298, 1, recruits],
    ['满天星斗', 2998, 1, starCharts],
  ]),
];
