/** Choosing a target and a skill, playing the attack, and what its clip's events set off. */
import type { SkillRow } from '#content/tables/generals/skillTypes';
import { Tool } from '#core/Tool';
import { Component } from '#engine';
import { raisedDistance } from '../geometry.ts';
import { skillRules } from '../registry.ts';
import { rollsBelow } from '../rolls.ts';
import { buffRow, levelBuffs, skillRow } from '../rows.ts';
import type { Enemy } from '../unit.ts';
import type { Genneral } from './genneral.ts';
import type { Cast } from './moments.ts';
import { createBullet, createBulletByNum } from './shots/launchers.ts';
import { isAlive } from './targets.ts';

/** The highest speed, in attacks in a hundred seconds. */
const TOP_SPEED = 380;
const COMBO_SPACING = 0.1;

/** How many enemies each event of a clip shoots at; 1 is the general's own target. */
const shotsByEvent: Record<string, number | undefined> = { shoot: 1, shoot2: 1, shoot3: 3, shoot5: 5 };

export function castOf(general: Genneral, skill: SkillRow): Cast {
  const buffs = levelBuffs(skill, general._sLevel);
  return { general, skill, buffs, buff: buffRow(buffs[0]) };
}

export const strike = ({ general, skill }: Cast, target: Enemy) => target.byAttack(general, skill.id);

export class AttackCycle extends Component {
  /** The attack whose clip is playing. */
  private cast: Cast | undefined = undefined;
  /** The interval since the last attack has passed. */
  private _isCanAttack = true;

  constructor(private readonly general: Genneral) {
    super();
    general.body.onEvent = (_, event) => this.onEvent(event);
    general.body.onComplete = (entry) => entry.loop || this.rest();
  }

  checkAttack(): void {
    const { general } = this;
    const { controls, node } = general;
    // A slow device is spared the looks for a target that can lead to no attack, and loses no blow by it.
    if (general.field._fpsNot && !this._isCanAttack) return;
    const { range } = general._heroSxData;
    const taunter = controls._cfMonter;
    if (taunter?.onField) {
      if (raisedDistance(node, taunter.node) > range) return;
      general._target = taunter;
    }
    if (this.cast || controls.disarm.isOn) return;

    const kept = isAlive(general._target);
    const target = kept ? general._target : this.changeTarget();
    if (!target) return;
    const big = skillRow(general.bigSkill);
    if (big) general.cdpro.setJSSkillCD(big);

    const distance = raisedDistance(node, target.node);
    const inRange = distance <= range + general.buffs._zyBuffData.addDistance;
    // The new target is measured in the next step: this one goes by the old distance.
    if (!inRange && kept && !this.changeTarget()) return;
    if (big && general.cdpro.isReady && distance <= this.reachOf(big)) this.setAttack(big, 'skill');
    else if (inRange) this.setAttack(skillRow(general._curHero.Skill[0]), 'attack');
  }

  /** Ends the attack under way. */
  rest(): void {
    const { body } = this.general;
    this.cast = undefined;
    if (body.getCurrent()?.name !== 'idle') body.setAnimation(0, 'idle', true);
  }

  private changeTarget(): Enemy | undefined {
    const { field, node } = this.general;
    return this.general._target = field.findMinlen(field._monsterArr, node);
  }

  private reachOf(skill: SkillRow): number {
    const { _heroSxData, _addSkillDistance } = this.general;
    return (skillRules.of(skill.id).reachesAsFarAsRange ? _heroSxData.range : skill.distance)
      + _addSkillDistance;
  }

  private setAttack(skill: SkillRow | undefined, clip: 'attack' | 'skill'): void {
    const { general } = this;
    const { body, field } = general;
    if (!this._isCanAttack || !skill || !body.setAnimation(0, clip)) return;
    const cast = this.cast = castOf(general, skill);
    this.faceTarget();
    skillRules.of(skill.id).start?.(cast);

    const wanted = general._heroSxData.aspd + general.buffs._zyBuffData.attackSpeed;
    const speed = wanted > 0 ? Math.min(wanted, TOP_SPEED) : 1;
    body.timeScale = Math.max(1, speed / 100) * field.speedRate;
    this.scheduleOnce(this.calmDown, 1);
    this._isCanAttack = false;
    this.scheduleOnce(this.endInterval, 100 / (speed * field.speedRate));

    if (skill.effect_Type === 'buff') { for (const buffId of cast.buffs) general.addBuff(buffId); }
    if (clip === 'attack') return;
    general.cdpro.setSkillCD(skill);
    general.callOut(skill.name);
  }

  private calmDown(): void {
    this.general.body.timeScale = 1;
  }

  private endInterval(): void {
    this._isCanAttack = true;
  }

  private faceTarget(): void {
    const { body, node, _target } = this.general;
    if (!_target) return;
    const across = _target.node.x - node.x;
    if (across !== 0) body.node.scaleX = Math.sign(across) * body.node.scaleY;
    body.aim = -Math.atan2(_target.node.y - node.y, Math.abs(across)) * 180 / Math.PI;
  }

  private onEvent(event: string): void {
    Tool.playEffectWithTrackEvent(event);
    const { cast } = this;
    if (!cast) return;
    const rules = skillRules.of(cast.skill.id);
    const target = this.general._target;
    const shots = shotsByEvent[event];
    if (event === 'hit' && target?.onField) {
      setAttackBuff(cast, rules.repeat ?? strike);
      (rules.blow ?? strike)(cast, target);
    } else if (shots) {
      if (rules.shoot) rules.shoot(cast);
      else if (shots === 1) createBullet(cast);
      else createBulletByNum(cast, shots);
    }
  }
}

/** Applies the buffs that work on the attack itself: combos that repeat it, and cuts of the big skill's cooldown. */
export function setAttackBuff(cast: Cast, repeat?: (cast: Cast, target: Enemy) => void): void {
  const { general, buffs } = cast;
  // Each skill level opens one more place of the list.
  for (let place = 0; place < buffs.length && place <= general._sLevel; place++) {
    const buff = buffRow(buffs[place]);
    if (buff?.type === 'glvCombo' && repeat && rollsBelow(buff.value)) {
      for (let round = 0; round < (buff.combonum ?? 0); round++) {
        general.scheduleOnce(
          () => general._target?.onField && repeat(cast, general._target),
          COMBO_SPACING * round,
        );
      }
    }
    if (buff?.type === 'subCD' && general.cdpro.isCooling && rollsBelow(buff.glv))
      general.cdpro.setSybCd(buff.value);
  }
}
