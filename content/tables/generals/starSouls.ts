import { numbered } from '../rows.ts';

/** All that a star soul can give, in hundredths, and in the order in which a window lists it. */
const noBonus = {
  atkpro: 0,
  critpro: 0,
  critdmgpro: 0,
  penetratepro: 0,
  aspdpro: 0,
  range: 0,
  increaseApro: 0,
  increaseBpro: 0,
  immunitypro: 0,
  CDreductionpro: 0,
};

export type StarSoulBonus = typeof noBonus;

export interface StarSoulRow extends StarSoulBonus {
  id: number;
  name: string;
  lv: number;
  /** 1 red, 2 green, 3 blue. */
  types: number;
  colourname: string;
  fight: number;
  /** Fragments that one piece gives. */
  decompose: number;
  icon: string;
}

/** The value at level 1, and what each further level adds. */
type Gains = Partial<Record<keyof StarSoulBonus, [first: number, step: number]>>;

/** Nine red kinds, nine green, nine blue. */
const kinds: [name: string, icon: string, gains: Gains][] = [
  ['破军', 'pojun', { atkpro: [100, 50] }],
  ['七杀', 'qisha', { critpro: [50, 20] }],
  ['血煞', 'xuesha', { critdmgpro: [50, 50] }],
  ['苍龙', 'canglong', { penetratepro: [50, 30] }],
  ['贪狼', 'tanlang', { aspdpro: [150, 50] }],
  ['白虎', 'baihu', { atkpro: [50, 30], aspdpro: [60, 30] }],
  ['朱雀', 'zhuque', { critpro: [40, 10], critdmgpro: [40, 30] }],
  ['炎阳', 'yanyang', { atkpro: [40, 30], penetratepro: [30, 20] }],
  ['罗刹', 'luosha', { critdmgpro: [40, 30], aspdpro: [50, 30] }],
  ['天相', 'tianxiang', { range: [100, 100] }],
  ['万灵', 'wanling', { increaseApro: [60, 40] }],
  ['噬魂', 'shihun', { increaseBpro: [60, 40] }],
  ['天帝', 'tiandi', { atkpro: [30, 30], range: [50, 50] }],
  ['天魁', 'tiankui', { critpro: [30, 10], increaseApro: [40, 30] }],
  ['幽梦', 'youmeng', { aspdpro: [50, 30], range: [50, 50] }],
  ['霸主', 'bazhu', { critdmgpro: [40, 30], penetratepro: [30, 20] }],
  ['雷霆', 'leiting', { aspdpro: [40, 30], increaseBpro: [40, 20] }],
  ['噬灵', 'shiling', { increaseBpro: [40, 20], immunitypro: [50, 50] }],
  ['玄武', 'xuanwu', { immunitypro: [100, 100] }],
  ['神谕', 'shenyu', { CDreductionpro: [50, 30] }],
  ['诡秘', 'guimi', { range: [50, 40], immunitypro: [50, 50] }],
  ['太玄', 'taixuan', { aspdpro: [30, 30], CDreductionpro: [30, 20] }],
  ['天机', 'tianji', { immunitypro: [50, 50], CDreductionpro: [30, 20] }],
  ['北斗', 'beidou', { aspdpro: [40, 30], increaseBpro: [30, 20] }],
  ['紫薇', 'ziwei', { range: [50, 40], CDreductionpro: [30, 20] }],
  ['破晓', 'poxiao', { penetratepro: [30, 20], increaseApro: [30, 30] }],
  ['太虚', 'taixu', { atkpro: [30, 30], CDreductionpro: [30, 20] }],
];

const colours = ['红', '绿', '蓝'];

const bonusAt = (lv: number, gains: Gains): StarSoulBonus => ({
  ...noBonus,
  ...Object.fromEntries(Object.entries(gains).map(([key, [first, step]]) => [key, first + step * (lv - 1)])),
});

export const davids = kinds.flatMap(([name, icon, gains], index) => {
  const types = Math.floor(index / 9) + 1;
  return numbered(5, (lv): StarSoulRow => ({
    id: 10000 * (types + 1) + 5 * (index % 9) + lv,
    name,
    lv,
    types,
    colourname: colours[types - 1],
    ...bonusAt(lv, gains),
    fight: [1000, 2000, 4000, 8000, 12000][lv - 1],
    decompose: 50 * 3 ** (lv - 1),
    icon,
  }));
});

const byId = new Map(davids.map((soul) => [soul.id, soul]));
export const starSoulOf = (id: number): StarSoulRow | undefined => byId.get(id);

/** Prices in fragments, and the weights with which the shop draws its offers. */
export const xhstore = davids.map(({ id, name, lv }, index) => ({
  id: index + 1,
  propType: id,
  name,
  getNum: 1,
  price: [75, 225, 675, 2025, 6030][lv - 1],
  glv: [100, 80, 50, 30, 10][lv - 1],
}));

/** The level of a general that opens each slot. `typs` is the colour that the slot takes. */
export const xhunlock = [
  [500, 700, 1000, 1300, 1600, 1900, 2200, 2500, 2800],
  [500, 800, 1100, 1400, 1700, 2000, 2300, 2600, 2900],
  [600, 900, 1200, 1500, 1800, 2100, 2400, 2700, 3000],
].flatMap((levels, row) =>
  levels.map((lv, column) => ({ id: 10 * row + column + 1, typs: row + 1, name: colours[row], lv }))
);

export const starSoulTables = { davids, xhstore, xhunlock };
