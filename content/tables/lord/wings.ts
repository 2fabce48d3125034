import type { AwardPair } from '#rules/items';
import { noRows } from '../rows.ts';

export interface WingRow {
  id: number;
  name: string;
  quality: number;
  skin: string;
}

const entries: [name: string, quality: number][] = [
  ['五色神翼', 5],
  ['大鹏金翅', 5],
  ['凤凰火羽', 5],
  ['混天绫', 4],
  ['巨鲲翅', 4],
  ['青鸾之羽', 4],
  ['金丝蝉翼', 3],
  ['蝶舞彩翼', 3],
  ['金乌翅', 3],
  ['鬼工飞翼', 2],
  ['纯白羽翼', 2],
  ['竹骨纸鸢', 2],
  ['夜蝠之翼', 3],
  ['应龙之翼', 5],
];

export const wingCodex = entries.map(([name, quality], index): WingRow => ({
  id: 401101 + 100 * index,
  name,
  quality,
  skin: `t${index + 1}`,
}));

export interface WingLevelRow {
  id: number;
  wingId: number;
  name: string;
  quality: number;
  lev: number;
  nextId: number;
  upExp: number;
  /** What the wing gives when another devours it. */
  transferExp: number;
  statsGroup: [attribute: number, value: number][];
  expend: AwardPair;
  des: string[];
}

export const wingDocument = { wingCodex, wingLev: noRows<WingLevelRow>() };
