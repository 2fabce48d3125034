/** How a kind of gear enters the lord's sheet, his look and his power, for accounts and computer players alike. */
import { mylord } from '#content/tables/lord/levels';
import type { Chance } from '#rules/chance';
import { localIdOf, serverOfId } from '#rules/globalIds';
import { baseSheet, bonusPower, type LordBonus, type LordSheet } from '#rules/lord/sheet';
import type { Account, Feature } from '../core/index.ts';
import type { Lord } from '../shared/index.ts';

/** `Worn` is whatever says what a lord has of this kind. */
interface Gear<Worn> {
  name: string;
  ofAccount(account: Readonly<Account>): Worn;
  /**
   * What a diligent player has after so many stages. `taste` chooses among equals, or `place` does, which lords who stand
   * next to each other on a podium rarely share.
   */
  usual(stage: number, taste: Chance, place: number): Worn;
  bonus(worn: Worn, base: LordSheet): LordBonus | undefined;
  /** Writes into `lord` what others see of this gear. */
  show?(lord: Lord, worn: Worn): void;
}

export const baseAt = (level: number): LordSheet => baseSheet(mylord[0], level);

export function lordGear<Worn>(gear: Gear<Worn>): Pick<Feature, 'profile' | 'lordPower'> {
  function equip(lord: Lord, worn: Worn): void {
    const bonus = gear.bonus(worn, baseAt(lord.level));
    if (bonus) lord.bonuses.push(bonus);
    gear.show?.(lord, worn);
  }
  return {
    lordPower(account) {
      const base = baseAt(account.lord.level);
      return bonusPower(base, gear.bonus(gear.ofAccount(account), base));
    },
    profile: {
      lord: {
        ofAccount: (lord, account) => equip(lord, gear.ofAccount(account)),
        ofComputer(lord, computer) {
          const { stage, globalId } = computer;
          const place = localIdOf(globalId) + 3 * serverOfId(globalId);
          equip(lord, gear.usual(stage, computer.chance(gear.name), place));
        },
      },
    },
  };
}

/** The rows of the finest quality that is usual at a stage. `stages` has the first stage of each quality. */
export function usualRows<Row extends { quality: number }>(
  rows: readonly Row[],
  stages: Readonly<Record<number, number>>,
  stage: number,
): Row[] {
  const finest = Math.max(...Object.keys(stages).map(Number).filter((quality) => stages[quality] <= stage));
  return rows.filter(({ quality }) => quality === finest);
}
