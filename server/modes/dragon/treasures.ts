/** The treasures that a player is offered, and their guards. */
import { dragonTreasure, type TreasureRow } from '#content/tables/modes/dragon';
import { Chance } from '#rules/chance';
import type { Context } from '../../core/index.ts';
import type { Contender } from '../../shared/duels/index.ts';
import type { Player } from '../../shared/index.ts';

export interface Treasure {
  cfgId: number;
  guardPower: number;
  hasDefeated: boolean;
}

const groups = [...new Set(dragonTreasure.map(({ boxGroup }) => boxGroup))];
/** A party with so many times the guards' power rarely loses, however many it counts. This was measured. */
const SAFE_SHARE = 1.4;
const GUARD_NAMES = ['左护宝', '大护宝', '右护宝'];
const GUARD_WEAPONS = [301601, 301701, 301801];

export const rowOf = ({ cfgId }: Treasure): TreasureRow => dragonTreasure[cfgId - 1];

/**
 * Draws the treasures that a player is offered. Every login asks for them, so they have a chance of their own and leave
 * the server's alone. Its seed differs for each player, day and renewal.
 */
export function drawTreasures({ globalId, calendar, account }: Context, renewals: number): Treasure[] {
  const chance = new Chance(Math.imul(globalId, 40_503) + 8 * calendar.day + renewals);
  return groups.map((group) => {
    const rows = dragonTreasure.filter(({ boxGroup }) => boxGroup === group);
    const { id, guardShare } = chance.weighted(rows, ({ appearOdds }) => appearOdds);
    return { cfgId: id, guardPower: Math.round(guardShare * account.zgPower), hasDefeated: false };
  });
}

/**
 * The guards of a treasure: lords like the raider, gear and all, but weaker or stronger. Their ids belong to no server.
 */
export function guardsOf(treasure: Treasure, { lord, sheet, lordPower }: Contender): Contender[] {
  const share = treasure.guardPower / Math.max(1, lordPower);
  return rowOf(treasure).skinVaule.map((skinId, place) => ({
    globalId: place + 1,
    name: GUARD_NAMES[place],
    headIcon: '',
    lord: {
      ...lord,
      level: Math.max(1, Math.round(share * lord.level)),
      look: { skinId, weaponryId: GUARD_WEAPONS[place], horseId: 0, wing: 0, title: 0 },
    },
    sheet: { ...sheet, hp: share * sheet.hp, atk: share * sheet.atk, armor: share * sheet.armor },
    lordPower: treasure.guardPower,
  }));
}

/**
 * What a raiding party's powers should add up to. Lords fight here, but players know one another by the power of their
 * generals, so the guards' is told in the raider's proportion of the two.
 */
export function recommendedPower(guards: readonly Contender[], { power, lordPower }: Player): number {
  const guardPower = guards.reduce((sum, guard) => sum + guard.lordPower, 0);
  return Math.round(SAFE_SHARE * guardPower * power / Math.max(1, lordPower));
}
