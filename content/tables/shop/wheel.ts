/** The lucky wheel. */
import { type AwardPair, generalType, itemType } from '#rules/items';
import { itemName } from '../items/index.ts';
import type { Prize } from '../rows.ts';

/** `glv` is the slot's chance in tenths of a percent. What the twelve leave of a thousand is the centre's. */
export type SlotRow = Prize & { name: string; glv: number };

const { coin: gold, yxCoin: jade, ztCoin: stone, mcCoin: wood } = itemType;
const { jjCoin: souls, zmCoin: recruits, zbCoin: gearStones } = itemType;

const slots: [prize: AwardPair, chance: number][] = [
  [[jade, 200], 10],
  [[jade, 10], 200],
  [[stone, 50], 100],
  [[recruits, 1], 40],
  [[souls, 50], 130],
  [[gearStones, 30], 120],
  [[gold, 20_000], 10],
  [[jade, 20], 130],
  [[wood, 50], 100],
  [[souls, 500], 20],
  [[jade, 40], 90],
  [[gearStones, 200], 30],
];

export const xyzpList = slots.map(([[propType, getNum], glv], index): SlotRow => ({
  id: index + 1,
  propType,
  icon: propType,
  name: itemName(propType),
  intro: `${itemName(propType)}x${getNum}`,
  getNum,
  glv,
}));

/** A prize of the centre; `hreo` is its item type. */
export interface FeaturedRow {
  id: number;
  name: string;
  hreo: number;
  term: number;
}

/** The terms take turns by the month: two epic, two legendary and three mythic generals, and then recruit tokens. */
export const wheelTerms = [[4, 17, 6, 37, 13, 9, 26], [11, 22, 16, 32, 27, 20, 23]];

export const xyzpGeneral = wheelTerms
  .flatMap((generals, term) =>
    [...generals.map(generalType), recruits].map((hreo) => ({ hreo, term: term + 1 }))
  )
  .map((row, index): FeaturedRow => ({ id: index + 1, name: itemName(row.hreo), ...row }));
