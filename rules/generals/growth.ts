/** What growing costs and what a reset gives back. The windows show these prices, and the server charges them. */
import type { Cost, EquipLevelRow, EquipRow, LevelLimitRow } from '#content/tables/generals/types';
import { AttrMap, type AwardPair, generalType } from '../items.ts';
import { equipIds, EQUIPMENT_LEVEL } from './outfit.ts';
import type { GeneralTables, Raised } from './roster.ts';

export interface GrowthTables extends GeneralTables {
  /** What it takes to leave a general's level, counted from 1. */
  level(shown: number): LevelLimitRow | undefined;
  /** What it takes to leave a level of equipment. */
  equipLevel(level: number): EquipLevelRow | undefined;
}

export const TOP_RANK = 80;
export const FIRST_CAP = 20;
export const CAP_A_BREAKTHROUGH = 20;
const CAP_A_RANK = 100;

export const COIN = AttrMap.coin.ptype;
export const SOUL_COIN = AttrMap.jjCoin.ptype;
export const EQUIP_COIN = AttrMap.zbCoin.ptype;

const countOf = (cost: Cost | undefined): number => cost?.[1] ?? 0;

/** What leaving a level takes, or what keeps one from it. */
export type Step =
  | { kind: 'level' | 'break'; cost: AwardPair }
  /** The step is locked: a general's rank is too low, or a piece has reached its wearer's level. */
  | { kind: 'locked'; cost: AwardPair }
  | { kind: 'top' };

/** `level` counts from 0, as in the records. */
export function levelStep(tables: GrowthTables, level: number, rank: number): Step {
  const row = tables.level(level + 1);
  if (!row || !tables.level(level + 2)) return { kind: 'top' };
  if (rank < row.class) return { kind: 'locked', cost: [COIN, countOf(row.levelcost)] };
  return row.isbreak
    ? { kind: 'break', cost: [SOUL_COIN, countOf(row.breakcost)] }
    : { kind: 'level', cost: [COIN, countOf(row.levelcost)] };
}

/** A piece may reach its wearer's shown level, but not pass it. `wearerLevel` counts from 0, as in the records. */
export function equipStep(tables: GrowthTables, level: number, wearerLevel = Infinity): Step {
  const row = tables.equipLevel(level);
  if (!row || !tables.equipLevel(level + 1)) return { kind: 'top' };
  const isBreak = countOf(row.breakcost) > 0;
  const cost: AwardPair = isBreak
    ? [SOUL_COIN, countOf(row.breakcost)]
    : [EQUIP_COIN, countOf(row.levelcost)];
  return { kind: wearerLevel < level ? 'locked' : isBreak ? 'break' : 'level', cost };
}

/** How many of the `wanted` plain levels a budget buys, and for how much. Any other step ends the climb. */
export function climb(stepAt: (level: number) => Step, from: number, wanted: number, budget = Infinity) {
  let levels = 0;
  let price = 0;
  while (levels < wanted) {
    const step = stepAt(from + levels);
    if (step.kind !== 'level' || price + step.cost[1] > budget) break;
    price += step.cost[1];
    levels++;
  }
  return { levels, price };
}

/** What the plain levels among the next ones of a piece cost together. */
export const equipPrice = (tables: GrowthTables, from: number, levels: number): number =>
  Array.from({ length: levels }, (_, step) => countOf(tables.equipLevel(from + step)?.levelcost))
    .reduce((sum, count) => sum + count, 0);

/** The general's own cards for the rank after this one; 0 at the last. */
export function rankCost(tables: GeneralTables, id: number, rank: number): number {
  const general = tables.general(id);
  return countOf(general && tables.statRow(general.jsArr + rank)?.classcost);
}

/** What a new rank changes in a record beside the cards. It may open the next star of the handbook. */
export function nextRank(general: { jjLevel: number; limitLv: number; jjStarLv: number; starIsLq: number }) {
  const jjLevel = general.jjLevel + 1;
  return {
    jjLevel,
    limitLv: general.limitLv + CAP_A_RANK,
    starIsLq: general.jjStarLv <= jjLevel ? 0 : general.starIsLq,
  };
}

export interface WornPiece {
  /** The piece's slot: 0 weapon, 1 helmet, 2 clothes, 3 boots. */
  slot: number;
  row: EquipRow;
  level: number;
  /** Steps of forging. */
  forged: number;
}

export function wornPieces(tables: GeneralTables, id: number, raised: Raised): WornPiece[] {
  const general = tables.general(id);
  return (general ? equipIds(general.job, raised.equipList) : []).flatMap((pieceId, slot) => {
    const row = tables.equip(pieceId);
    return row
      ? { slot, row, level: raised.equipList[slot] || 1, forged: raised.foundryDeplete?.[slot] ?? 0 }
      : [];
  });
}

/** The material for the next step of forging; nothing after the last. */
export function forgeCost({ row, forged }: WornPiece): AwardPair | undefined {
  const cost = row.foundryDeplete[forged];
  return cost?.length ? cost : undefined;
}

/** Adds the costs up to one sum for each item type, in the order in which the types first come. */
function summed(costs: readonly Cost[]): AwardPair[] {
  const sums = new Map<number, number>();
  for (const [type, count = 0] of costs) if (type) sums.set(type, (sums.get(type) ?? 0) + count);
  return [...sums];
}

const paidFor = (steps: number, stepAt: (index: number) => Step): Cost[] =>
  Array.from({ length: steps }, (_, index) => {
    const step = stepAt(index);
    return step.kind === 'top' ? [] : step.cost;
  });

/** What resetting the four pieces gives back: all that went into them. */
export function equipRefund(tables: GrowthTables, id: number, raised: Raised): AwardPair[] {
  return summed(
    wornPieces(tables, id, raised).flatMap(({ row, level, forged }) => [
      ...paidFor(level - 1, (index) => equipStep(tables, index + 1)),
      ...row.foundryDeplete.slice(0, forged),
    ]),
  );
}

/**
 * What resetting a general gives back, which is all that went into him: always coins, soul coins and cards, then the
 * materials of the equipment, which can't stay above its wearer's level.
 */
export function generalRefund(tables: GrowthTables, id: number, raised: Raised): AwardPair[] {
  const cards = generalType(id);
  return summed([
    [COIN, 0],
    [SOUL_COIN, 0],
    [cards, 0],
    ...paidFor(raised.level, (level) => levelStep(tables, level, Infinity)),
    ...Array.from({ length: raised.jjLevel }, (_, rank): Cost => [cards, rankCost(tables, id, rank)]),
    ...equipRefund(tables, id, raised),
  ]);
}

export const isGrown = ({ level, jjLevel }: Pick<Raised, 'level' | 'jjLevel'>) => level > 0 || jjLevel > 0;

export const wearsEquipment = ({ level }: Pick<Raised, 'level'>) => level >= EQUIPMENT_LEVEL;
