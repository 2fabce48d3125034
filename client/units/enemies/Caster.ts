/** Chooses and begins an enemy's skills. Its cooldowns are real seconds, and run on during a pause. */
import { GameMode } from '#core/battleModes';
import { chance } from '#engine';
import { skillRules } from '../registry.ts';
import type { EnemyUnit } from './EnemyUnit.ts';
import { type Cast, castOf, type CastRules } from './rules.ts';

interface Slot extends Cast {
  readonly rules: CastRules;
  readonly clip: string;
  ready: boolean;
}

const gestureOnly: CastRules = {};
const clipOf = (slot: number) => ['attack', 'bskill'][slot] ?? `bskill${slot}`;

export class Caster {
  /** The enemy stands and plays an attack or a skill. */
  _isAttack = false;
  /** The enemy has come far enough into the field to choose skills. */
  _isCanSkill = false;
  /** The enemy has been on the field long enough to attack at all. */
  _skillCd = false;
  private _isCanAttack = true;
  /** The plain attack, then the skills; an empty slot is undefined. */
  private readonly slots: (Slot | undefined)[];
  private current: Slot | undefined = undefined;
  private haveCooldownsBegun = false;

  constructor(private readonly unit: EnemyUnit) {
    this.slots = unit._curHero.Skill.map((id, index) => {
      const cast = castOf(unit, id);
      return cast
        && { ...cast, rules: skillRules.of(id).enemy ?? gestureOnly, clip: clipOf(index), ready: false };
    });
  }

  /** Starts the enemy's aura, and what its skills do from the beginning. */
  enter(): void {
    for (const slot of this.slots) slot?.rules.enter?.(slot);
    const auraId = this.unit._curHero.AuraSkill?.[0];
    const aura = auraId === undefined ? undefined : castOf(this.unit, auraId);
    if (aura) skillRules.of(aura.skill.id).enemy?.aura?.(aura);
  }

  isCasting(skillId: number): boolean {
    return this._isAttack && this.current?.skill.id === skillId;
  }

  isReady(index: number): boolean {
    return this.slots[index]?.ready ?? false;
  }

  /** Begins one of the ready skills, drawn by lot. */
  checkSkill(): void {
    if (!this._isCanSkill || this.unit.controls.isDisarmed) return;
    if (!this.haveCooldownsBegun) this.startCooldowns();
    let candidates = 0;
    for (let index = 1; index < this.slots.length; index++) if (this.isCandidate(index)) candidates++;
    if (candidates === 0) return;
    let skip = chance.int(0, candidates - 1);
    for (let index = 1; index < this.slots.length; index++) {
      if (this.isCandidate(index) && skip-- === 0) return this.setAttack(index);
    }
  }

  setAttack(index: number): void {
    const { unit } = this;
    const slot = this.slots[index];
    if (!slot || !this._isCanAttack || this._isAttack || !this._skillCd) return;
    const { rules, skill } = slot;
    if (rules.needed && !rules.needed(unit)) return;
    this.current = slot;
    this.setSkillCD(slot);
    if (skill.effect_Type === 'buff') { for (const id of slot.buffs) unit.addBuff(id, skill.id); }
    if (rules.gait) unit.walker.gait = rules.gait;
    else {
      this._isAttack = true;
      unit.figure.setChangeAnimate(slot.clip, false);
    }
    rules.start?.(slot);
    this._isCanAttack = false;
    unit.scheduleOnce(this.allowAttack, 100 / unit._heroSxData.aspd);
  }

  /** Does what the current skill does at an event of its clip. */
  cue(event: string): void {
    const { current } = this;
    if (current && this._isAttack) current.rules.on?.[event]?.(current);
  }

  /** Ends the attack, or the skill cast in walking, whose clip has played to its end. */
  completed(clip: string): void {
    if (clip !== this.current?.clip) return;
    if (this.unit.walker.gait === clip) this.unit.walker.gait = 'run';
    else this.standDown();
  }

  /** Ends the attack, finished or not. */
  standDown(): void {
    this._isAttack = false;
    this.unit.figure.setChangeAnimate('idle', true);
  }

  private isCandidate(index: number): boolean {
    const slot = this.slots[index];
    return slot !== undefined && slot.ready && !slot.rules.passive
      && (slot.rules.useful?.(this.unit) ?? true);
  }

  /** The great bosses begin with every skill cooling down; all others begin ready. */
  private startCooldowns(): void {
    this.haveCooldownsBegun = true;
    const waits = this.unit.isBigBoss || this.unit.field.mode === GameMode.invasion;
    for (const slot of this.slots) {
      if (slot && waits) this.setSkillCD(slot);
      else if (slot) slot.ready = true;
    }
  }

  private setSkillCD(slot: Slot): void {
    slot.ready = false;
    this.unit.scheduleOnce(() => slot.ready = true, slot.skill.CD);
  }

  private readonly allowAttack = (): void => {
    this._isCanAttack = true;
  };
}
