/** The events of a new server: sixteen for a week and two for a month. Each is a list of goals or of packs. */
import { type AwardPair, itemType } from '#rules/items';
import { type Cycle, ROUNDS } from '#rules/newServer';
import { numbered, type PackRow, priced } from '../rows.ts';
import { worth } from './packValue.ts';

/** `iocnname` is the event's caption, and `jdNum` the target. */
export interface GoalRow {
  id: number;
  iocnname: string;
  jdNum: number;
  content: string;
  reward: AwardPair[];
  round?: number;
}
export type EventPackRow = PackRow & { iocnname: string };
export type NewServerRow = GoalRow | EventPackRow;

const { yxCoin: jade, zmCoin: recruits, jjCoin: souls, zbCoin: whetstones, relicCoin: iron, coin: gold } =
  itemType;
const { astrologyCoin, starSoulCoin, leatherRopeNum, horseSoul } = itemType;

/** The first goal pays `first`; every third after it pays as much again. */
function goals(iocnname: string, text: string, targets: number[], ...first: AwardPair[]): GoalRow[] {
  return targets.map((jdNum, index) => ({
    id: index + 1,
    iocnname,
    jdNum,
    content: text.replace('#', String(jdNum)),
    reward: first.map(([type, count]) => [type, count * (1 + Math.floor(index / 3))]),
  }));
}

const FREE_WORTH = 20;
/** A pack holds goods for twice its price beside the jade for it, and more at each step. */
const GOODS_SHARE = 2;

function shop(iocnname: string, firstId: number, goods: number): EventPackRow[] {
  return [[0, 1], [30, 5], [68, 2], [128, 2], [328, 5], [648, 10]].map(([fen, quota], step) => ({
    ...priced(firstId + step, fen),
    iocnname,
    name: `${['免费', '尝鲜', '实惠', '超值', '豪华', '至尊'][step]}礼包`,
    quota,
    article: fen
      ? [...worth(GOODS_SHARE * fen, step, goods), ...worth(fen, step, jade)]
      : worth(FREE_WORTH, 0, goods),
    ...fen && { times: Math.floor((GOODS_SHARE + 1) * (1 + step / 10)) },
  }));
}

/** Four rounds of ten draws' goals, with steps of 50, 100, 150 and 225. */
const drawTargets = [[0, 50], [500, 100], [1500, 150], [3000, 225]].flatMap(([from, step]) =>
  numbered(10, (n) => from + n * step)
);

const newServerWeekEvent: Record<string, NewServerRow[]> = {
  activity1: goals(
    '推关达人',
    '通关#关',
    [30, 60, 100, 200, 300, 500, 800, 1200, 1600, 2000, 2700, 3500],
    [jade, 50],
    [recruits, 1],
  ),
  activity2: goals(
    '爬塔高手',
    '通过妖鸡试炼#层',
    [10, 20, 40, 60, 80, 100, 150, 200, 250, 300, 400, 500],
    [jade, 50],
    [whetstones, 300],
  ),
  activity3: goals('招募豪礼', '招募次数达到#次', drawTargets, [recruits, 2], [souls, 500])
    .map((row, index, all) => ({ ...row, round: 1 + Math.floor(index * ROUNDS / all.length) })),
  activity4: shop('招募商店', 2007, recruits),
  activity5: goals(
    'PK高手',
    '竞技场获胜#次',
    [5, 10, 15, 20, 30, 40, 50, 70, 90, 110, 130, 150, 180, 210],
    [jade, 30],
    [iron, 100],
  ),
  activity6: shop('神兵商店', 2013, iron),
  activity7: goals(
    'BOSS杀手',
    '完成BOSS挑战#次',
    [20, 30, ...numbered(12, (n) => 30 + 20 * n)],
    [jade, 30],
    [souls, 500],
  ),
  activity8: shop('魂币商店', 2019, souls),
  activity9: goals(
    '三国英豪',
    '三国争霸获得#积分',
    [1000, 2000, 4000, 7000, 10_000, 15_000, 20_000, 25_000, 30_000, 35_000],
    [jade, 50],
    [whetstones, 500],
  ),
  activity10: shop('强化商店', 2025, whetstones),
  activity11: goals(
    '明星主公',
    '主公达到#级',
    [10, 20, 30, 40, 50, 70, 90, 110, 130, 150, 180, 210],
    [jade, 40],
    [gold, 10_000],
  ),
  activity12: goals(
    '巅峰战力',
    '战力达到#',
    [30_000, ...numbered(11, (n) => 50_000 * n)],
    [jade, 60],
    [souls, 1000],
  ),
  activity13: goals('占星达人', '占星次数达到#次', drawTargets, [astrologyCoin, 2], [starSoulCoin, 10]),
  activity14: goals(
    '套马高手',
    '套马次数达到#次',
    numbered(20, (n) => 20 * n),
    [leatherRopeNum, 1],
    [horseSoul, 100],
  ),
  activity15: shop('占星商店', 2031, astrologyCoin),
  activity16: shop('套索商店', 2037, leatherRopeNum),
};

const topUps = [6, 30, 100, 300, 600, 1000, 2000, 3500, 6000, 10_000, 15_000, 25_000, 35_000];

const newServerMonthEvent: Record<string, NewServerRow[]> = {
  activity1: goals(
    '竞技之王',
    '竞技场赢得#胜点',
    [300, 600, 1000, 1500, 2100, 2800],
    [jade, 150],
    [recruits, 3],
  ),
  // A fifth of what was paid since the goal before comes back.
  activity2: goals('充值返利', '', topUps).map((row, index) => {
    const paid = row.jdNum - (topUps[index - 1] ?? 0);
    return {
      ...row,
      content: `充值${row.jdNum / 100}元`,
      reward: [[jade, 2 * paid], [recruits, Math.ceil(paid / 100)]],
    };
  }),
};

export const uiActivity = { newServerWeekEvent, newServerMonthEvent };

export const eventRows = (cycle: Cycle, event: number): NewServerRow[] =>
  (cycle === 'week' ? newServerWeekEvent : newServerMonthEvent)[`activity${event}`];
