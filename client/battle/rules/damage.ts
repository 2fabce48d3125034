/** The damage formula. It keeps no state and shows nothing; the order of its draws of chance is part of the rules. */
import type { BuffKind, BuffRow } from '#content/tables/generals/skillTypes';
import type { FormulaRow } from '#content/tables/battle/types';
import { GameMode } from '#core/battleModes';
import { lookup } from '#core/config/lookup';
import { vv } from '#core/vv';
import { chance } from '#engine';
import type { AttackStats, DefenceStats, HitResult, StrikingSkill } from '../../units/records.ts';
import { rollsBelow } from '../../units/rolls.ts';
import { noBuffs } from '../../units/rows.ts';

/** One side's stats for one hit, with its buffs and the skill's folded in. */
class Folded {
  attack = 0;
  /** The attack before chance attacks, which they multiply. */
  base = 0;
  /** Armour break in percent, and how many stacking breaks were met. */
  defence = 0;
  breaks = 0;
  crit = 0;
  /** Damage reduction in percent. */
  hurtSub = 0;
  /** Chance to miss. */
  mzlv = 0;
  /** Splash in percent. */
  jsAttack = 0;
  xyTime = 0;
  jxTime = 0;
  /** The hit counts as critical, without the multiplier. */
  bjType = false;
  /** The hit ignores armour. */
  trueAtt = false;
  /** Percent that a follow-up deals. */
  cxatt = 0;
  /** Points off the attacker's critical damage. */
  janbj = 0;

  reset({ attack = 0, crit = 0, ampA = 0 }: Holder): void {
    this.attack = this.base = attack;
    this.crit = crit;
    this.hurtSub = ampA;
    this.defence =
      this.breaks =
      this.mzlv =
      this.jsAttack =
        0;
    this.xyTime =
      this.jxTime =
      this.cxatt =
      this.janbj =
        0;
    this.bjType = this.trueAtt = false;
  }
}

interface Holder {
  _buffArr: readonly number[];
  attack?: number;
  crit?: number;
  ampA?: number;
  _skillBuffOpen?: boolean;
}

/** What both folds of one hit share. */
interface Strike {
  attacker: AttackStats;
  skillBuffs: readonly number[];
  step: number;
  followUp: boolean;
}

type Fold = (sum: Folded, buff: BuffRow, holder: Holder, strike: Strike) => void;

/** While this buff is carried, chance attacks never fail. */
const sureAim = 12703;

function raiseAttack(sum: Folded, holder: Holder, percent: number): void {
  const gain = (holder.attack ?? 0) * percent / 100;
  sum.attack += gain;
  sum.base += gain;
}

const breakArmour: Fold = (sum, buff, _, { attacker, skillBuffs }) => {
  const personal = buff.monomer === 2;
  if (personal && !attacker._buffArr.includes(buff.id) && !skillBuffs.includes(buff.id)) return;
  const counts = buff.attType === 'add'
    ? sum.breaks++ < (personal ? buff.max ?? 3 : 3)
    : sum.defence !== buff.value;
  if (counts) sum.defence += buff.value;
};

const firstPass: Partial<Record<BuffKind, Fold>> = {
  attack(sum, buff, holder) {
    if (!buff.open || holder._skillBuffOpen) raiseAttack(sum, holder, buff.value);
  },
  sattack: (sum, buff, holder) => raiseAttack(sum, holder, -buff.value),
  pdefence: breakArmour,
  jdefence: (sum, buff) => sum.defence -= buff.value,
  crit: (sum, buff) => sum.crit += buff.value,
  defence: (sum, buff) => sum.hurtSub += buff.value,
  bDefence: (sum, buff) => sum.hurtSub += buff.value,
  mz: (sum, buff) => sum.mzlv = buff.value,
  jsAttack: (sum, buff) => sum.jsAttack = Math.max(sum.jsAttack, buff.value),
  jianbj: (sum, buff) => sum.janbj += buff.value,
  xy: (sum, buff) => sum.xyTime = buff.time,
  glvxy(sum, buff) {
    if (chance.percent(buff.glv ?? 0)) sum.xyTime = buff.time;
  },
  Attackxy(sum, buff, holder) {
    if (holder._skillBuffOpen) sum.xyTime = buff.time;
  },
  glvYX(sum, buff) {
    if (chance.percent(buff.glv ?? 0)) sum.jxTime = buff.time;
  },
  cx(sum, buff, _, strike) {
    if (strike.followUp) sum.cxatt = buff.value;
  },
};

/** Chance attacks multiply what the first pass has summed. */
const secondPass: Partial<Record<BuffKind, Fold>> = {
  glvAttack(sum, buff, holder, { skillBuffs, step }) {
    const sure = holder._buffArr.includes(sureAim) || skillBuffs.includes(sureAim);
    if (!chance.percent(sure ? 100 : buff.glv ?? 0)) return;
    const share = sum.base * buff.value / 100;
    sum.attack = Math.max(sum.attack, buff.value <= 100 ? sum.base + share : share);
    sum.bjType = true;
    if (buff.typeA === 'pdefence' && step >= (buff.Unlock ?? 0)) sum.defence = buff.valueA ?? 0;
  },
  glvAttackXy(sum, buff) {
    if (!chance.percent(buff.glv ?? 0)) return;
    sum.attack += sum.attack * buff.value / 100;
    sum.xyTime = buff.time;
  },
};

/** What each buff does in the formula. Most rows differ in shape, which makes them slow to ask at every hit. */
const foldingOf = lookup(() =>
  vv.gameMgr.buffList.map((row) => ({
    id: row.id,
    row,
    first: firstPass[row.type],
    second: secondPass[row.type],
    trueAtt: row.attType === 'Trueinjury',
  }))
);

/** Tells whether any of the buffs is left for the second pass. */
function foldFirst(ids: readonly number[], sum: Folded, holder: Holder, strike: Strike): boolean {
  let more = false;
  for (const id of ids) {
    const folding = foldingOf(id);
    if (!folding) continue;
    folding.first?.(sum, folding.row, holder, strike);
    sum.trueAtt ||= folding.trueAtt;
    more ||= folding.second !== undefined;
  }
  return more;
}

function foldSecond(ids: readonly number[], sum: Folded, holder: Holder, strike: Strike): void {
  for (const id of ids) {
    const folding = foldingOf(id);
    folding?.second?.(sum, folding.row, holder, strike);
  }
}

function getBuffData(holder: Holder, strike: Strike, sum: Folded): void {
  sum.reset(holder);
  const moreOwn = foldFirst(holder._buffArr, sum, holder, strike);
  const moreOfSkill = foldFirst(strike.skillBuffs, sum, holder, strike);
  if (moreOwn) foldSecond(holder._buffArr, sum, holder, strike);
  if (moreOfSkill) foldSecond(strike.skillBuffs, sum, holder, strike);
}

/** A normal attack's lists have two steps, a big skill's one for each skill level from 3 on. */
function strikeOf(attacker: AttackStats, skill: StrikingSkill, followUp: boolean): Strike {
  const level = attacker._sLevel ?? 0;
  const step = skill.name === '普攻' ? Math.min(level, 1) : level - 3;
  // Past the end of the list the formula has no buffs, though the hit still leaves those of the last entry.
  const entry = typeof skill.buffid === 'object' && step >= 0 ? skill.buffid[step] : undefined;
  return { attacker, step, followUp, skillBuffs: typeof entry === 'number' ? [entry] : entry ?? noBuffs };
}

/** Picks the step by the skill's id: normal attacks lie above 500, the generals' big skills below 100. */
function multiplier({ id, result = 1 }: StrikingSkill, level = 0): number {
  if (typeof result === 'number') return result;
  const step = id > 500 ? Math.min(level, 1) : id < 100 ? Math.max(0, level - 3) : level;
  return result[Math.min(step, result.length - 1)] ?? 1;
}

/** A break beyond 100 has no armour left to break: each point of it adds 0.2 % of damage instead. */
function throughArmour(damage: number, armour: number, armourBreak: number, constant: number): number {
  if (armourBreak > 100) return damage + damage * 0.2 * Math.floor(armourBreak - 100) / 100;
  return damage * constant / (constant + armour * (1 - armourBreak / 100));
}

const constantByMode: Record<number, number> = {
  [GameMode.allianceBoss]: 150_000,
  [GameMode.campGate]: 50_000,
};

/** The armour that halves a hit. In the main stages it grows with the stages cleared. */
export function armourConstant(mode: number, gkNum: number, rows: readonly FormulaRow[]): number {
  const row = mode === GameMode.stage
    ? rows.find(({ level }) => gkNum >= level[0] && gkNum <= level[1])
    : undefined;
  return row?.formula ?? constantByMode[mode] ?? 30_000;
}

/** The sums of the two sides. They are filled anew for every hit, so that none costs an object. */
const offence = new Folded();
const guard = new Folded();

export function getAttackNum(
  attacker: AttackStats,
  defender: DefenceStats,
  skill: StrikingSkill,
  followUp: boolean,
  constant: number,
): HitResult {
  const strike = strikeOf(attacker, skill, followUp);
  getBuffData(attacker, strike, offence);
  getBuffData(defender, strike, guard);
  let damage = 0;
  let critical = false;

  const missed = offence.mzlv !== 0 && rollsBelow(offence.mzlv);
  if (!missed) {
    damage = offence.attack;
    if (!offence.trueAtt && !skill.heroSkill && skill.TD !== 1) {
      const armourBreak = Math.max(guard.defence + Math.max(0, attacker._equipBuff ?? 0), offence.defence);
      damage = throughArmour(damage, defender.armor, armourBreak, constant);
    }
    damage -= damage * (guard.hurtSub / 100 + defender._subAttackGK / 100);
    damage *= multiplier(skill, attacker._sLevel);
    if (attacker.shResult) damage = damage * attacker.shResult / 100;
    critical = chance.percent(offence.crit - defender._subCritGK);
    if (critical) damage *= Math.max(0, attacker.critdmg - Math.max(0, guard.janbj)) / 100;
    critical ||= offence.bjType;
  }
  if (offence.cxatt > 0) damage = damage * offence.cxatt / 100;

  const rattack = Math.max(1, Math.floor(damage));
  return {
    rattack,
    bj: critical,
    jsAttack: Math.floor(rattack * offence.jsAttack / 100),
    xyID: offence.xyTime,
    jiaoxie: offence.jxTime,
    wjAttack: offence.attack,
    tokenSkill: attacker.tokenSkill ?? noBuffs,
  };
}
