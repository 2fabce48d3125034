/** The buffs that an enemy carries: their timers, their marks, and what they add up to. */
import type { BuffKind, BuffRow } from '#content/tables/generals/skillTypes';
import { appearing, type Effect, type MarkName, playStanding, skillEffectPath } from '../effects/index.ts';
import { skillRules } from '../registry.ts';
import { buffRow, levelBuffs, skillRow } from '../rows.ts';
import type { EnemyUnit } from './EnemyUnit.ts';

type MarksByKind = Partial<Record<BuffKind, MarkName>>;

const strengthening: MarksByKind = {
  attackspeed: 'strength',
  crit: 'strength',
  attack: 'strength',
  movespeed: 'haste',
  defence: 'defence',
};
const marks: MarksByKind = {
  ...strengthening,
  sattackspeed: 'slow',
  smovespeed: 'slow',
  pdefence: 'armourBreak',
};
const bigBossMarks: MarksByKind = { ...marks, jdefence: 'defence', glvmb: 'paralysis' };

export class Buffs {
  /** Pixels a step that the buffs add to the enemy's walk. */
  moveSpeed = 0;
  /** A big boss's armour before its buffs. */
  baseArmor: number;
  /** The enemy is immune without carrying a buff for it. */
  unstoppable = false;
  /** The buffs that the enemy was born with. */
  readonly talents: readonly BuffRow[];
  private readonly list: number[];
  /** The shared timers of the skills that renew their buffs, by buff id. */
  private readonly renewable = new Map<number, () => void>();
  private readonly regenerations: [interval: number, tick: () => void][] = [];
  private immunityLook: Effect | undefined = undefined;

  constructor(private readonly unit: EnemyUnit) {
    this.list = unit._buffArr;
    this.baseArmor = unit._heroSxData.armor;
    this.talents = (unit._curHero.buffid ?? []).flatMap((id) => skillRow(id) ?? [])
      .flatMap((skill) => levelBuffs(skill).flatMap((id) => buffRow(id) ?? []));
    for (const { id, type, value, interval = 1 } of this.talents) {
      this.list.push(id);
      if (type !== 'AddHP') continue;
      this.regenerations.push([interval, () => unit.health.heal(unit._heroSxData.hp * value / 100)]);
    }
  }

  /** Gives the enemy a buff for its time. One that is not `shown` holds its mark without putting it up. */
  add(buffId: number, sourceSkill = 0, shown = true): void {
    const { unit } = this;
    const buff = buffRow(buffId);
    if (!buff || unit._curHP === 0 || (buff.type === 'glvmb' && unit.isBigBoss && unit._mianyTime > 0))
      return;
    this.list.push(buffId);
    const renewed = this.renewable.get(buffId);
    const mark = renewed ? undefined : this.raiseMark(buff, sourceSkill, shown);
    const renews = skillRules.of(sourceSkill).renewsBuffs ?? false;
    const end = renewed ?? (() => this.clearBuff(buff, mark, renews));
    if (renews) this.renewable.set(buffId, end);
    const resisted = buff.type === 'smovespeed' && unit.controls.share < 1;
    unit.scheduleOnce(end, resisted ? buff.time * unit.controls.share : buff.time / unit.field.speedRate);
    this.fold();
  }

  /** Takes off all buffs that strengthen the enemy. */
  strip(): void {
    this.drop((id) => {
      const kind = buffRow(id)?.type;
      return kind !== undefined && kind in strengthening;
    });
    for (const mark of Object.values(strengthening)) this.unit.marks.release(mark);
    this.fold();
  }

  /** Starts the regeneration that talents give anew, at the battle's present speed. */
  regenerate(): void {
    for (const [interval, tick] of this.regenerations)
      this.unit.schedule(tick, interval / this.unit.field.speedRate);
  }

  /** Adds up the buffs: each counts once, however many copies are carried, and of the slows only the strongest. */
  fold(): void {
    const { unit, list } = this;
    let haste = 0;
    let slow = 0;
    let immunity = 0;
    let control = 0;
    let slowTaken = 0;
    let slowProof = false;
    let armor = this.baseArmor;
    for (let index = 0; index < list.length; index++) {
      const buff = list.indexOf(list[index]) === index ? buffRow(list[index]) : undefined;
      if (buff?.type === 'movespeed') haste += buff.value;
      else if (buff?.type === 'smovespeed') slow = Math.max(slow, buff.value);
      else if (buff?.type === 'miany') immunity += buff.time;
      else if (buff?.type === 'control') control = Math.max(control, buff.value);
      else if (buff?.type === 'jsDef') slowTaken += buff.value;
      else if (buff?.type === 'mianyiJs') slowProof = true;
      else if (buff?.type === 'jdefence') armor += armor * buff.value / 100;
    }
    unit._mianyTime = this.unstoppable ? Infinity : immunity;
    if (unit.isBigBoss) {
      unit._heroSxData.armor = armor;
      slow *= 1 - control / 100;
    } else if (slowProof || unit._mianyTime > 0) slow = 0;
    else if (slowTaken > 0) slow *= slowTaken / 100;
    this.moveSpeed = unit._heroSxData.movespeed / 100 * (haste - slow) / 100;
  }

  private raiseMark(buff: BuffRow, sourceSkill: number, shown: boolean): MarkName | undefined {
    const { unit } = this;
    if (buff.type === 'miany' && !unit.isBigBoss) this.showImmunity(sourceSkill);
    if (buff.type === 'smovespeed' && !unit.isBigBoss && unit._mianyTime > 0) return undefined;
    const mark = (unit.isBigBoss ? bigBossMarks : marks)[buff.type];
    if (mark) unit.marks.raise(mark, shown);
    return mark;
  }

  private showImmunity(sourceSkill: number): void {
    const { node, stature } = this.unit;
    const path = skillEffectPath(skillRow(sourceSkill)?.effectID);
    if (path)
      this.immunityLook ??= playStanding(node, path, { ...appearing, scale: stature.scale, around: true });
  }

  /** Ends a buff with all its copies. Only if it was renewed on a big boss does a single copy go. */
  private clearBuff(buff: BuffRow, mark: MarkName | undefined, renewed: boolean): void {
    const { unit, list } = this;
    this.renewable.delete(buff.id);
    const first = list.indexOf(buff.id);
    this.drop((id, index) => id === buff.id && (index === first || !(renewed && unit.isBigBoss)));
    this.fold();
    if (mark) unit.marks.lower(mark);
    if (buff.type === 'miany') {
      this.immunityLook?.fadeOut();
      this.immunityLook = undefined;
    }
    unit._cxEffectSkillId = 0;
  }

  private drop(goes: (id: number, index: number) => boolean): void {
    const { list } = this;
    let kept = 0;
    for (let index = 0; index < list.length; index++)
      if (!goes(list[index], index)) list[kept++] = list[index];
    list.length = kept;
  }
}
