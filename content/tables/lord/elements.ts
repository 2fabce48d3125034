/** The lord's five elements. */
import { type AwardPair, itemType } from '#rules/items';
import { numbered } from '../rows.ts';
import { attributeText } from './attributes.ts';

/** One step of one of the five elements. */
export interface ElementRow {
  id: number;
  /** The element, 1 to 5, and the skill within it, 1 to 3. */
  type: number;
  sType: number;
  /** The level within its tier; 0 is the tier's free start. */
  order: number;
  wxName: string;
  /** The next row, and the next that costs something; 0 for none. */
  nextOrder: number;
  nextOrder1: number;
  /** The frame of the step's icon, 1 to 3. */
  bgId: number;
  des: string;
  /** The gold and the stones that reach this row. */
  costNum: [gold: AwardPair, stones: AwardPair];
  /** The key is one of the table `enumeration`. */
  attribute: [key: number, value: number];
}

/** An attribute, and what a fifth of a tier's first two levels adds to it. */
type Gain = [attribute: number, unit: number];

/** The fifth and the tenth tier of some skills raise the attribute by a share instead. */
const skills: [name: string, usual: Gain, crowning?: Gain][][] = [
  [['金钟罩', [3, 2], [18, 20]], ['金石裂', [7, 0.1]], ['金光咒', [27, 4]]],
  [['巨木', [10, 4]], ['幻木', [1, 50], [16, 20]], ['荆棘', [8, 2]]],
  [['飞瀑', [11, 3]], ['水阵壁', [12, 2], [20, 10]], ['激流', [9, 1], [22, 10]]],
  [['烈焰', [2, 5], [17, 20]], ['爆炎', [5, 8]], ['焚天', [13, 2], [23, 10]]],
  [['磐石', [14, 1], [21, 10]], ['崩山', [6, 3]], ['厚土', [15, 6], [26, 6]]],
];

const TIERS = 10;
const unitsByLevel = [0, 2, 3, 5];

function tierRows(type: number, sType: number, tier: number) {
  const [name, usual, crowning = usual] = skills[type - 1][sType - 1];
  const isCrowning = tier % 5 === 0;
  const [attribute, unit] = isCrowning ? crowning : usual;
  const paidBefore = 3 * (TIERS * (sType - 1) + tier - 1);
  let total = 0;
  return unitsByLevel.map((units, order): Omit<ElementRow, 'nextOrder' | 'nextOrder1'> => {
    const value = order && Math.max(1, Math.round(units * unit * tier));
    const paid = order && paidBefore + order;
    total += value;
    return {
      id: 200000 + 3000 * (type - 1) + 1000 * (sType - 1) + 100 * (tier - 1) + order + 1,
      type,
      sType,
      order,
      wxName: `${name}${tier}阶`,
      bgId: isCrowning ? 3 : 2 - tier % 2,
      des: order ? attributeText(attribute, total) : '',
      costNum: [[itemType.coin, 500_000 * paid], [itemType.wxStone, 20 * paid]],
      attribute: [attribute, value],
    };
  });
}

export const wxTray = numbered(skills.length, (type) => {
  const rows = numbered(3, (sType) => numbered(TIERS, (tier) => tierRows(type, sType, tier))).flat(2);
  return rows.map((row, index): ElementRow => ({
    ...row,
    nextOrder: rows.at(index + 1)?.id ?? 0,
    nextOrder1: row.order && (rows.at(index + (row.order === 3 ? 2 : 1))?.id ?? 0),
  }));
}).flat();
