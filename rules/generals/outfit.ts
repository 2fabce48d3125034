/** What a general's equipment and costume add. */
import type { EquipRow, Growth, Job } from '#content/tables/generals/types';
import { equipmentTier, generalOfSkin } from '../items.ts';
import { type GeneralTables, isClassicSkin, type Raised, type Roster } from './roster.ts';

/** Flat additions to the stats. */
export interface Outfit {
  /**
   * An amount, not a percentage: the percentages of suits and costume are already applied to the
   * base attack.
   */
  attack: number;
  crit: number;
  critdmg: number;
  aspd: number;
  range: number;
  penetrate: number;
}

const bare = (): Outfit => ({ attack: 0, crit: 0, critdmg: 0, aspd: 0, range: 0, penetrate: 0 });

/** The level from which a general wears equipment, counted from 0. */
export const EQUIPMENT_LEVEL = 199;

const WEAPONS: Record<Job, number> = { 1: 101000, 2: 103000, 3: 102000 };
const HELMET_CLOTHES_BOOTS = [105000, 104000, 106000];

/** The row ids of weapon, helmet, clothes and boots at these levels. */
export const equipIds = (job: Job, equipList: readonly number[]) =>
  [WEAPONS[job], ...HELMET_CLOTHES_BOOTS].map((first, slot) => first + equipmentTier(equipList[slot] ?? 0));

/** What a step of forging adds to a piece; `atk` is a fraction of the piece's attack. */
export function getEquipSzSx(step: number, piece: EquipRow) {
  // Steps count from 1, so step 1 reads the first entry. Step 0, a step past the end and a
  // negative entry all give 0.
  const at = (list: readonly number[]) => Math.max(0, list[step - 1] ?? 0);
  return {
    atk: at(piece.foundryAtk) / 100,
    aspd: at(piece.foundryAspd),
    critdmg: at(piece.foundryCritdmg),
    crit: at(piece.foundryCrit),
  };
}

/**
 * An empty column gives 0 at every level, because both parts default to 0.
 */
const grown = ([base = 0, perLevel = 0]: Growth | [], level: number) => base + perLevel * level;

/** What one piece gives at a level and a step of forging. */
export function pieceStats(piece: EquipRow, level: number, step: number) {
  // Forging multiplies the attack but is added to the other stats: 150 attack with an entry of 20
  // in `foundryAtk` becomes 150 * 1.2 = 180.
  const forged = getEquipSzSx(step, piece);
  return {
    atk: grown(piece.atk, level) * (1 + forged.atk),
    critdmg: grown(piece.critdmg, level) + forged.critdmg,
    aspd: grown(piece.aspd, level) + forged.aspd,
    crit: grown(piece.crit, level) + forged.crit,
  };
}

/**
 * Adds up the four pieces first and the suits after them, since a suit is known only once its
 * pieces are counted. Below the equipment level the outfit stays at zero, whatever levels the
 * record holds.
 */
export function getEquip(tables: GeneralTables, job: Job, raised: Raised, baseAttack: number): Outfit {
  const outfit = bare();
  if (raised.level < EQUIPMENT_LEVEL) return outfit;
  const suits = new Map<number, EquipRow[]>();
  equipIds(job, raised.equipList).forEach((id, slot) => {
    const piece = tables.equip(id);
    if (!piece) return;
    const stats = pieceStats(piece, raised.equipList[slot] || 1, raised.foundryDeplete?.[slot] ?? 0);
    outfit.attack += stats.atk;
    for (const stat of ['critdmg', 'aspd', 'crit'] as const) {
      // These stats are set, not summed, so a piece whose column is empty must not overwrite what
      // an earlier slot gave.
      if (piece[stat].length > 0) outfit[stat] = stats[stat];
    }
    // Pieces form a suit by equal quality, and those below quality 2 form none.
    if (piece.quality >= 2) suits.set(piece.quality, [...suits.get(piece.quality) ?? [], piece]);
  });
  for (const pieces of suits.values()) {
    const [first] = pieces;
    // The four slots can hold two pairs of different quality, and then both pairs pay. With a base
    // attack of 1000 and an `atkA` of 10, a pair adds 100. Four of one quality get this once, plus
    // the bonus for their wearer's job.
    if (pieces.length >= 2) outfit.attack += baseAttack * first.atkA / 100;
    if (pieces.length < 4) continue;
    if (job === 1) outfit.aspd += first.aspdB;
    if (job === 2) outfit.range += first.rangeB;
    if (job === 3) outfit.penetrate = first.penetrateB;
  }
  return outfit;
}

/**
 * The worn costume decides everything here: with a classic skin, or one without a row, suits of
 * owned skins add nothing either. A worn skin whose `type` is 0 gives its own stats but no suit
 * bonus.
 */
export function getWJSkinSx({ tables, raised }: Roster, own: Raised, baseAttack: number): Outfit {
  const worn = isClassicSkin(own.curSkinId) ? undefined : tables.skin(own.curSkinId);
  if (!worn) return bare();
  const { crit, critdmg, aspd, penetrate } = worn;
  const outfit = { attack: baseAttack * worn.atk / 100, crit, critdmg, aspd, range: 0, penetrate };
  for (const skinId of worn.type ? own.skinList : []) {
    const suit = tables.suit(tables.skin(skinId)?.type ?? 0);
    if (!suit) continue;
    // A suit's pieces may belong to different generals, so each is looked up in the list of the
    // general it belongs to. A general without a record counts as not owning it.
    const owned = suit.base.filter((piece) => raised(generalOfSkin(piece))?.skinList.includes(piece)).length;
    if (owned >= 2) outfit.crit += suit.critA;
    // Four owned pieces earn this on top of the bonus for two.
    if (owned >= 4) outfit.penetrate += suit.penetrateA;
  }
  return outfit;
}
