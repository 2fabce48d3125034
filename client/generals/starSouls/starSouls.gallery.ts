import { davids } from '#content/tables/generals/starSouls';
import { itemType } from '#rules/items';
import type { Context } from '#server/core/index';
import { type Gallery, startGame } from '#testing';
import { UI_DuihuanMW } from './UI_DuihuanMW.tsx';
import { UI_FenjieMW } from './UI_FenjieMW.ts';
import { UI_Mingwen } from './UI_Mingwen.ts';
import { UI_TujianMW } from './UI_TujianMW.tsx';

const WEARER = 26;

function open(show: () => void, prepare?: (context: Context) => void) {
  const game = startGame({ account: 'stage2000', prepare });
  show();
  return game.wait(0.5);
}

const chart = (level: number, souls?: number[][], prepare?: (context: Context) => void) =>
  open(() => UI_Mingwen.show({ wjID: WEARER }), (context) => {
    context.grant([[100 + WEARER, 1]]);
    Object.assign(context.account.generals.owned[WEARER] ?? {}, { level: level - 1, souls });
    prepare?.(context);
  });

const some = [
  [20005, 20027, 20013, 0, 0, 0, 0, 0, 0],
  [30004, 0, 30038, 0, 0, 0, 0, 0, 0],
  [40022, 40001, 0, 0, 0, 0, 0, 0, 0],
];
const all = [20005, 30005, 40005].map((first) => Array.from({ length: 9 }, (_, kind) => first + 5 * kind));
const emptyBag = ({ account }: Context) => account.starSouls = {};
const hoard = (context: Context) =>
  context.grant([...davids.map(({ id }) => [id, 999]), [itemType.starSoulCoin, 3e8]]);

export const gallery: Gallery = {
  'souls-chart': () => chart(1700, some).tap('slot2/icon'),
  'souls-chart-locked': () => chart(1),
  'souls-chart-full': () => chart(3000, all),
  'souls-totals': () => chart(3000, all).tap('btn_zongAttr').wait(0.3),
  'souls-picker': () => chart(1700, some).tap('slot4/jia').tap('btn_shaxuan'),
  'souls-picker-empty': () => chart(1700, some, emptyBag).tap('slot4/jia').wait(0.3),
  'souls-codex': () => open(() => UI_TujianMW.show()).tap('btn_type2'),
  'souls-melt': () => open(() => UI_FenjieMW.show()).tap('btn_all'),
  'souls-melt-empty': () => open(() => UI_FenjieMW.show(), emptyBag),
  'souls-melt-hoard': () => open(() => UI_FenjieMW.show(), hoard).tap('btn_all').tap('btn_all'),
  'souls-shop': () => open(() => UI_DuihuanMW.show(), hoard).tap('btn_buy').acceptReward(),
};
