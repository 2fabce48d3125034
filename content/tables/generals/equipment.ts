/*
 * Builds the equipment table, one row for each piece in each material, and the costs of raising a
 * piece level by level. Both rest on the same eight materials of 80 levels, so a change to either
 * constant moves the level caps and the breakthroughs together.
 */
import type { EquipLevelRow, EquipRow, Growth } from './types.ts';
import { numbered } from '../rows.ts';

const forgeColumn = {
  atk: 'foundryAtk',
  aspd: 'foundryAspd',
  crit: 'foundryCrit',
  critdmg: 'foundryCritdmg',
} as const;

type Piece = [
  base: number,
  noun: string,
  type: string,
  job: EquipRow['job'],
  stat: keyof typeof forgeColumn,
  growthOf: (tier: number) => Growth,
  perForge: number,
  material: number,
];

/** A breakthrough makes every level of a weapon count for more. */
const attackALevel = [10, 12, 15, 20, 28, 42, 70, 190];
/**
 * A base and a gain per level. The base rises by 10 every second tier: tier 2 has [100, 12], tier
 * 3 has [110, 15].
 */
const attack = (tier: number): Growth => [100 + 10 * Math.floor((tier - 1) / 2), attackALevel[tier - 1]];
/**
 * The base is ten levels' worth for each tier, rounded to a tenth: 0.03 at tier 2 gives [0.6,
 * 0.03].
 */
const percent = (perLevel: number) => (tier: number): Growth => [
  Math.round(perLevel * 100 * tier) / 10,
  perLevel,
];

const pieces: Piece[] = [
  [101000, '战刀', '武器', 1, 'atk', attack, 10, 2000],
  [102000, '羽扇', '武器', 3, 'atk', attack, 10, 2000],
  [103000, '长弓', '武器', 2, 'atk', attack, 10, 2000],
  [104000, '战甲', '衣服', 0, 'crit', percent(0.03), 2, 2001],
  [105000, '战盔', '头盔', 0, 'critdmg', percent(0.1), 5, 2002],
  [106000, '战靴', '靴子', 0, 'aspd', percent(0.05), 2, 2003],
];

const materials = ['新兵', '青铜', '精铁', '白银', '黄金', '紫晶', '赤焰', '神龙'];
const levelsPerTier = 80;

const wjequipArr = pieces.flatMap(([base, noun, type, job, stat, growthOf, perForge, material]) =>
  numbered(materials.length, (tier): EquipRow => {
    // Only the last material can be forged; for the others `numbered` gets 0 and the forge columns
    // stay empty.
    const forgeLevels = tier === materials.length ? 7 : 0;
    // The computed keys must follow the empty columns that they overwrite. Forging costs double
    // each time, from 1,000 at level 1 to 64,000 at level 7.
    return {
      id: base + tier,
      name: materials[tier - 1] + noun,
      job,
      quality: tier,
      level: levelsPerTier * tier,
      type,
      atk: [],
      critdmg: [],
      aspd: [],
      crit: [],
      [stat]: growthOf(tier),
      atkA: 5 * (tier - 1),
      aspdB: 3 * (tier - 1),
      rangeB: 4 * (tier - 1),
      penetrateB: 3 * (tier - 1),
      foundryAtk: [],
      foundryAspd: [],
      foundryCrit: [],
      foundryCritdmg: [],
      [forgeColumn[stat]]: numbered(forgeLevels, (level) => perForge * level),
      foundryDeplete: numbered(forgeLevels, (level) => [material, 500 * 2 ** level]),
    };
  })
);

const lastLevel = levelsPerTier * materials.length;

/**
 * A row charges either for a level or for a breakthrough: row 79 costs 166, row 80 costs 500 to
 * break through, row 560 costs 24,500. The last row, 640, charges nothing.
 */
const equipUpLv = numbered(lastLevel, (id): EquipLevelRow => {
  const endsTier = id % levelsPerTier === 0;
  return {
    id,
    levelcost: [9, endsTier ? 0 : 8 + 2 * id],
    breakcost: [5, endsTier && id < lastLevel ? 500 * (id / levelsPerTier) ** 2 : 0],
  };
});

export const equipmentLists = { wjequipArr, equipUpLv };
