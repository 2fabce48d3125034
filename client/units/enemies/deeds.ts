/** The words that enemies' skills are written in. */
import { Aura } from '../effects/index.ts';
import { raisedDistance } from '../geometry.ts';
import type { SkillRules } from '../moments.ts';
import { buffRow } from '../rows.ts';
import type { Enemy, General, Target } from '../unit.ts';
import type { Cast, Deed } from './rules.ts';

const within = <T extends Target>(targets: readonly T[], { caster, skill }: Cast, reach = skill.distance) =>
  targets.filter((target) => raisedDistance(caster.node, target.node) <= reach);

/** The enemies within the skill's reach. The caster is one of them. */
export const alliesInReach = (cast: Cast) => within(cast.caster.field._monsterArr, cast);
export const generalsInReach = (cast: Cast, reach?: number) =>
  within(cast.caster.field._szwjArr, cast, reach);
export const fencesInReach = (cast: Cast) => within(cast.caster.field._lzArr, cast);

/** The first buff's percentage of a unit's own full health. */
export const shareOf = (unit: Enemy, { buff }: Cast) => unit._heroSxData.hp * (buff?.value ?? 0) / 100;

// ---- Among enemies

export const takeBuffs: Deed = ({ caster, buffs, skill }) => {
  for (const id of buffs) caster.addBuff(id, skill.id);
};

const buffAll = (allies: readonly Enemy[], { buffs, skill }: Cast) => {
  for (const ally of allies) { for (const id of buffs) ally.addBuff(id, skill.id); }
};

export const buffAllies: Deed = (cast) => buffAll(alliesInReach(cast), cast);
export const buffChickens: Deed = (cast) =>
  buffAll(alliesInReach(cast).filter(({ isBigBoss }) => !isBigBoss), cast);

/** Shields the allies in reach. Not cast while the caster's own shield stands. */
export const shieldsAllies: SkillRules = {
  enemy: {
    useful: (caster) => !caster.health._hdNode,
    start(cast) {
      for (const ally of alliesInReach(cast)) ally.setOpenHD(shareOf(ally, cast));
    },
  },
};

/** The skill's buffs as an aura around the caster, which ends at the latest with the caster. */
export function auraOver(units: readonly (Enemy | General)[], { caster, skill, buffs }: Cast): Aura {
  const aura = new Aura(caster.node, skill.distance, buffs);
  caster.whenGone(() => aura.withdraw(units));
  return aura;
}

/** The rules of a skill that enemies' rows name as their aura. Who is within its reach is looked up every second. */
const setAuraSkill = (side: '_monsterArr' | '_szwjArr'): SkillRules => ({
  enemy: {
    passive: true,
    aura(cast) {
      const units = cast.caster.field[side];
      const aura = auraOver(units, cast);
      cast.caster.schedule(() => aura.spread(units), 1);
    },
  },
});

export const auraOnAllies = setAuraSkill('_monsterArr');
export const auraOnGenerals = setAuraSkill('_szwjArr');

/** A skill that only tells what its bearer is like. */
export const passive: SkillRules = { enemy: { passive: true } };

/** A passive skill whose first buff the enemy has for life. */
export const innate: SkillRules = {
  enemy: {
    passive: true,
    enter({ caster, buffs }) {
      caster._buffArr.push(buffs[0]);
      caster.getZYBuffData();
    },
  },
};

// ---- Against generals

/** Hits the generals in reach with the skill, showing a hit effect on each. */
export const strikeGenerals: Deed = ({ caster, skill }) => caster.field.checkAttackGenerals(caster, skill.id);

/** Puts the skill's buffs on the generals in reach, without a hit effect. */
export const debuffGenerals: Deed = ({ caster, skill }) =>
  caster.field.checkAddBuff(caster, skill.id, 'general');

export function shoot({ caster, skill }: Cast, target: Target | undefined): void {
  if (target) caster.field.make.enemyShot(caster, skill.id, target);
}

const shootNearest = (side: '_szwjArr' | '_lzArr'): Deed => (cast) => {
  const { field, node } = cast.caster;
  shoot(cast, field.findMinlen<Target>(field[side], node));
};

export const shootNearestGeneral = shootNearest('_szwjArr');
export const shootNearestFence = shootNearest('_lzArr');

/** Fires at each of the first generals within the skill's reach; a big boss shoots as far as its range. */
export const shootGenerals = (count: number): Deed => (cast) => {
  const { isBigBoss, _heroSxData } = cast.caster;
  for (const general of generalsInReach(cast, isBigBoss ? _heroSxData.range : undefined).slice(0, count)) {
    shoot(cast, general);
  }
};

/** The seconds of the buff that a skill has for generals: its last; those before it are the caster's own. */
export const secondsOf = (buffs: readonly number[]) => buffRow(buffs[buffs.length - 1])?.time ?? 0;

export function stuns(general: General, buffs: readonly number[]): void {
  general.showXY(secondsOf(buffs));
}

export function weakens(general: General, buffs: readonly number[]): void {
  general.addBuff(buffs[buffs.length - 1]);
}
