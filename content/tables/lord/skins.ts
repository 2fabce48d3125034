import { type AwardPair, lordSkinAward } from '#rules/items';
import { type Growth, type LevelCosts, numbered } from '../rows.ts';

export interface LordSkinRow {
  id: number;
  skinID: number;
  name: string;
  /** The skin of the lord's figure. */
  skin: string;
  quality: number;
  /** The text of the skin's effect. */
  skill: string;
  /** The skin's effect in the skill table. */
  Skill: number;
  hp: Growth;
  atk: Growth;
  armor: Growth;
  /** The lord level from which the skin is sold; -1 when only events give it. */
  unlock: number;
  /** The text of the condition in `unlock`. */
  switch: string;
  /** The price in skin coins, alone and as a pair. */
  js: number;
  exchange: AwardPair;
  /** The number of the skin's icon, after "bprop_". */
  base: number;
}

type Entry = [
  id: number,
  name: string,
  skill: string,
  quality: number,
  unlock: number,
  price: number,
  hp: Growth,
  atk: Growth,
  armor: Growth,
];

const entries: Entry[] = [
  [501, '土豪主公', '土豪的鼓舞', 3, 0, 0, [0, 0], [0, 0], [0, 0]],
  [502, '乌木道童', '鼓舞', 3, 30, 500, [500, 50], [0, 0], [50, 5]],
  [503, '热血勇士', '战争血统', 4, 50, 2000, [800, 80], [100, 15], [0, 0]],
  [504, '白虎猎手', '强击光环', 4, 50, 2000, [700, 70], [150, 20], [0, 0]],
  [505, '雷霆主公', '雷霆万钧', 5, 100, 4000, [1000, 100], [0, 0], [100, 10]],
  [506, '圣光守护', '智慧祝福', 5, 100, 4000, [1500, 110], [0, 0], [150, 10]],
  [507, '黄金骑士', '战争光环', 6, 200, 8000, [2000, 200], [200, 30], [0, 0]],
  [508, '冰霜法师', '冰霜新星', 6, 200, 8000, [1500, 200], [100, 30], [200, 20]],
  [509, '云端天神', '众神之心', 7, 300, 15000, [3000, 300], [300, 50], [150, 15]],
  [601, '极寒君王', '极寒领域', 7, 300, 15000, [3000, 300], [300, 50], [150, 15]],
  [602, '烈焰魔君', '众神之心', 7, 300, 15000, [3000, 300], [300, 50], [150, 15]],
  [603, '苍穹之光', '诛仙剑阵', 8, -1, 50000, [5000, 300], [800, 50], [300, 15]],
];

function conditionText(unlock: number): string {
  if (unlock < 0) return '活动获得';
  return unlock ? `主公${unlock}级解锁` : '默认拥有';
}

export const lordSkins = entries.map(
  ([id, name, skill, quality, unlock, price, hp, atk, armor], index): LordSkinRow => ({
    id,
    skinID: id,
    name,
    skin: `body${index + 2}`,
    quality,
    skill,
    Skill: 2001 + index,
    hp,
    atk,
    armor,
    unlock,
    switch: conditionText(unlock),
    js: price,
    exchange: [12, price],
    base: lordSkinAward(id),
  }),
);

const lastLevel = 320;

/** Skin coins for the next level of a skin, for the qualities 3 to 8. */
export const skinUpExpend = numbered(lastLevel, (id): LevelCosts => ({
  id,
  lock: id,
  levelcost: [10, 15, 20, 25, 30, 35].map((step) => [12, id === lastLevel ? 0 : 100 + (id - 1) * step]),
}));
