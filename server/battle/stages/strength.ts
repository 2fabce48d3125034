/** How strong a stage's chickens are: the stage has a sum of health, which its flock shares by bulk. */
import { formula } from '#content/tables/battle/formula';
import { type EnemyRow, monstArr } from '#content/tables/enemies/index';
import { valueAt } from '#rules/stages';
import type { Flock } from './flocks.ts';

/** The damage that it takes to clear a stage. Measured: the balance test plays teams against these points. */
const stamina = [
  [4, 1700],
  [7, 2800],
  [10, 32_000],
  [14, 103_000],
  [15, 150_000],
  [20, 182_000],
  [30, 306_000],
  [40, 430_000],
  [50, 470_000],
  [60, 480_000],
  [90, 780_000],
  [120, 1_420_000],
  [200, 2_550_000],
  [300, 5_000_000],
  [600, 12_600_000],
  [900, 26_000_000],
  [1300, 75_000_000],
  [1700, 165_000_000],
  [2100, 330_000_000],
  [2600, 510_000_000],
  [3300, 1_050_000_000],
  [4000, 1_630_000_000],
  [4600, 2_400_000_000],
  [8600, 20_000_000_000],
  [12_000, 45_000_000_000],
  // The generals' levels end about here, while the chickens' resistances still rise. From the last point on the damage
  // stays as it is.
  [16_000, 25_000_000_000],
  [20_000, 22_000_000_000],
  [32_000, 9_000_000_000],
  [40_000, 6_000_000_000],
  [60_000, 6_000_000_000],
] as const;

const rows = new Map(monstArr.map((row) => [row.id, row]));

/** An enemy's share of the flock's health; a chick's is 1. Faster enemies get less. */
function shareOf({ id, hp, movespeed, attackType }: EnemyRow): number {
  const haste = 150 / movespeed * (attackType === 2 ? 0.6 : 1);
  return id >= 100 ? (id >= 500 ? 16 : 12) * haste : (hp[1] / 30) ** 0.7 * Math.min(1, haste * 1.25);
}

/** The level at which an enemy takes that much damage to fall, its armour counted. */
function levelFor({ hp: [base, perLevel], armor }: EnemyRow, damage: number, constant: number): number {
  // (base + perLevel · s) · (1 + armor · s / constant) = damage, solved for the level step s.
  const hardening = armor / constant;
  const [a, b, c] = [perLevel * hardening, perLevel + base * hardening, base - damage];
  return 1 + Math.max(0, Math.round(-2 * c / (b + Math.sqrt(b * b - 4 * a * c))));
}

/** The share of armour that a team breaks by then. Counted in full, thin-skinned kinds would get too much health. */
const pierced = (stage: number) => Math.min(0.92, stage / 3000);

/** The level of each arrival. */
export function levelsOf(stage: number, { arrivals, load }: Flock): number[] {
  const members = arrivals.flatMap(({ enemy }) => rows.get(enemy) ?? []);
  const constant = formula.find(({ level }) => stage - 1 <= level[1])?.formula ?? 30_000;
  const perShare = load * valueAt(stamina, stage) / members.reduce((sum, row) => sum + shareOf(row), 0);
  return members.map((row) => levelFor(row, perShare * shareOf(row), constant / (1 - pierced(stage))));
}
