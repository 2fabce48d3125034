/** An enemy on the field, from the smallest chick to the biggest boss. It is the front; its parts do the work. */
import type { EnemyRow } from '#content/tables/enemies/types';
import type { BuffRow } from '#content/tables/generals/skillTypes';
import { GameMode } from '#core/battleModes';
import { Tool } from '#core/Tool';
import { Component, timers } from '#engine';
import { type Aura, CountedMarks, showHitEffect, showMark, type Stature } from '../effects/index.ts';
import type { Field } from '../field.ts';
import { raisedDistance } from '../geometry.ts';
import type { HitMoments } from '../moments.ts';
import { type EnemyStats, HitFlag, NumberKind } from '../records.ts';
import { skillRules } from '../registry.ts';
import { levelBuffs, skillRow } from '../rows.ts';
import type { Ailment, Attacker, Cell, Enemy, General, LordCast } from '../unit.ts';
import { setCXBuff } from './ailments.ts';
import { Buffs } from './Buffs.ts';
import { Caster } from './Caster.ts';
import { Controls, type Hold } from './Controls.ts';
import { addOnsOf } from './difficulty.ts';
import { Figure } from './Figure.ts';
import { Health } from './Health.ts';
import { HealthBars } from './HealthBars.ts';
import { hitOn, resolveHit } from './hit.ts';
import { setHeroSkill } from './lordSkins.ts';
import { depthOf, EnemyNode } from './makeRoom.ts';
import { enemyTraits, type Traits } from './rules.ts';
import { carryBack, carryTo, fujiaAtt, sethitEff, setHPpercent, showLDEffect } from './sideEffects.ts';
import { isBigBoss, updataSxByLv } from './stats.ts';
import { Walker } from './Walker.ts';

/**
 * Stands in for the hit rules of a skill that registers none, so resolveHit gets an object in
 * either case.
 */
const plainHit: HitMoments = {};

/**
 * Each part but the figure and the marks is handed the unit itself and reaches its neighbours
 * through it: a stun in Controls, for example, stands the caster down and sets a mark. That is why
 * the parts are open fields, and why many methods here only pass a call on.
 */
export class EnemyUnit extends Component implements Enemy {
  readonly side = 'enemy';
  readonly _monsterId: number;
  readonly isBigBoss: boolean;
  readonly _heroSxData: EnemyStats;
  /**
   * One array shared with the stats and with Buffs, which pushes to it and shortens it in place.
   * Replacing it would cut Buffs off from what others read here.
   */
  readonly _buffArr: number[];
  readonly _addSkillDistance = 0;
  /**
   * At 0 the enemy no longer acts: update returns at once, and new buffs, stuns, freezes and taps
   * are ignored while the death clip plays.
   */
  _curHP = 0;
  _maxHP = 0;
  _bossCSHp = 0;
  /**
   * Written by Buffs.fold and not counted down. It sums the full times of the different immunity
   * buffs carried, so buffs of 3 and 5 seconds give 8, then 5 once the first has ended. Above 0
   * means immune; Infinity stands for an enemy that is unstoppable.
   */
  _mianyTime = 0;
  _fjBuff = false;
  _cxEffectSkillId = 0;
  /** The enemy is untouchable: hits and splash pass through it. */
  _isWD = false;
  /** The enemy is a boss's clone, which takes double damage. */
  _isFS = false;
  /** The enemy that summoned this one. */
  _bossObj: EnemyUnit | undefined = undefined;
  /** The auras that the enemy spreads among its allies, at every step at which it is free to act. */
  readonly _cxBuffArr: Aura[] = [];

  readonly traits: Traits;
  readonly figure: Figure;
  readonly marks: CountedMarks;
  readonly health: Health;
  readonly walker: Walker;
  readonly caster: Caster;
  readonly buffs: Buffs;
  readonly controls: Controls;
  private readonly leaveCallbacks: (() => void)[] = [];
  /**
   * Starts at minus infinity so that an enemy not yet hit doesn't count as hit recently.
   */
  private lastHit = -Infinity;

  /** Makes the enemy's node too, and adds it to the units' layer. */
  constructor(readonly field: Field, readonly _curHero: Readonly<EnemyRow>, readonly level: number) {
    super();
    this._monsterId = _curHero.id;
    this.isBigBoss = isBigBoss(_curHero.id);
    this._heroSxData = updataSxByLv(_curHero, level, addOnsOf(field.mode, field.progress));
    // Must be set before Buffs is built, which takes this array as its own list and adds the
    // inborn buffs to it.
    this._buffArr = this._heroSxData._buffArr;
    this.traits = enemyTraits.of(_curHero.id);

    const node = new EnemyNode(this.isBigBoss ? 'boss' : 'monster');
    node.addComponent(this);
    node.on('touchend', this.onSelect, this);
    this.figure = new Figure(node, _curHero);
    this.figure.puppet.onEvent = (_, event) => this.onAniEvent(event);
    this.figure.puppet.onComplete = ({ name }) => this.onAniCompleted(name);
    this.marks = new CountedMarks(node, this.figure);
    this.health = new Health(this);
    this.walker = new Walker(this);
    this.caster = new Caster(this);
    this.controls = new Controls(this);
    this.buffs = new Buffs(this);

    this.health.set(this._heroSxData.hp, this._heroSxData.hp);
    // Building Buffs only lists the inborn buffs; this makes them count. With a movespeed of 100
    // and a haste of 20, the walk gains 100 / 100 * 20 / 100 = 0.2 pixels a step.
    this.buffs.fold();
    this.buffs.regenerate();
    field.monsterNode.addChild(node);
    HealthBars.watch(this);
  }

  get onField(): boolean {
    return !this.node.isDestroyed;
  }

  get pictureX(): number {
    return this.node.x + this.figure.root.aside.x;
  }

  get pictureY(): number {
    return this.node.y + this.figure.root.aside.y;
  }

  get depth(): number {
    return depthOf(this);
  }

  get stature(): Stature {
    return this.figure;
  }

  /** The enemy was hit within the last half second. */
  get _isattMonter(): boolean {
    return timers.now - this.lastHit < 0.5;
  }

  /**
   * Nothing moves before the puppet's data has arrived. A stopped enemy has its attack broken off
   * at every step, and one in the air neither walks, attacks nor spreads auras, though its figure
   * is still posed.
   */
  override update(): void {
    const { field, controls, walker } = this;
    if (this._curHP === 0 || !this.figure.puppet.data) return;
    this.figure.pose();
    if (!field.running) {
      // Only the walk gives way to idling in a pause; an attack clip that has begun isn't replaced
      // here.
      if (this.figure._curAni === 'run') this.figure.setChangeAnimate('idle', true);
    } else if (controls.isStopped) this.caster.standDown();
    else if (!controls._isJump) {
      walker.setMove();
      walker.checkAttack();
      this.checkCXBuff();
    }
  }

  private checkCXBuff(): void {
    for (const aura of this._cxBuffArr) aura.spread(this.field._monsterArr);
  }

  /** Has `callback` run when the enemy leaves the field, in whatever way. */
  whenGone(callback: () => void): void {
    this.leaveCallbacks.push(callback);
  }

  override onDestroy(): void {
    for (const callback of this.leaveCallbacks) callback();
  }

  /** At the lanes' end the enemy strikes the lord, and leaves without dying. */
  reachLord(): void {
    this.node.destroy();
    // In idle mode the enemy just disappears, and the lord's health isn't touched. No kill is
    // counted in any mode.
    if (this.field.mode !== GameMode.idle) this.field._zgHero.setAddHp(this._curHero.lordatk);
    this.field.checkMonster(this);
  }

  // ---- Hits

  byAttack(
    attacker: Attacker,
    skillId: number,
    flag: HitFlag = HitFlag.plain,
    followUp = false,
    groupStun = false,
  ) {
    const skill = skillRow(skillId);
    if (!skill) return;
    resolveHit(
      hitOn(this, attacker, skill, flag, followUp, groupStun),
      skillRules.of(skillId).hit ?? plainHit,
    );
  }

  /**
   * The moments come with the cast here, whereas byAttack looks them up by skill id.
   */
  byLordSkill(cast: LordCast): void {
    resolveHit(hitOn(this, cast, cast.row, HitFlag.lord), cast.moments);
  }

  noteHit(): void {
    this.lastHit = timers.now;
  }

  /**
   * Damage without a skill behind it: it skips resolveHit and its moments, so the check for an
   * untouchable enemy has to be made here.
   */
  setJiansAttack(damage: number, by?: General): void {
    if (this._isWD || damage === 0) return;
    this.health.showNumber(damage, NumberKind.plain);
    this.health.soak(damage, by);
  }

  fujiaAtt(skillId: number, attacker: Attacker, showEffect: boolean): void {
    fujiaAtt(this, skillId, attacker, showEffect);
  }

  setHPpercent(skillId: number, attacker: Attacker, factor = 1): void {
    setHPpercent(this, skillId, attacker, factor);
  }

  setHeroSkill(skillId: number): void {
    setHeroSkill(this, skillId);
  }

  setSkillMove(cells: readonly Cell[] | undefined, skillId: number, general: General): void {
    if (!this.onField || this._curHP === 0) return;
    // Undefined cells mean a push back. An empty list still counts as cells and goes to carryTo.
    if (cells) carryTo(this, cells, skillId, general);
    else carryBack(this, skillId, general);
  }

  // ---- Health and looks

  loseHealth(damage: number, by?: General, kind?: NumberKind): void {
    // Compared with undefined because an enum value may be 0, which a plain truth test would take
    // for no kind at all.
    if (kind === undefined) this.health.lose(damage, by);
    else this.health.pierce(damage, kind, by);
  }

  setOpenHD(points: number): void {
    this.health.raiseShield(points);
  }

  setOpenHP(amount: number): void {
    this.health.heal(amount);
  }

  showHitEffect(effectId: number): void {
    showHitEffect(this.node, effectId);
  }

  sethitEff(skillId: number): void {
    sethitEff(this, skillId);
  }

  showLDEffect(skillId: number, clip: string, skin?: string): void {
    showLDEffect(this, skillId, clip, skin);
  }

  // ---- Buffs and states

  setSkillBuff(skillId: number, source: Attacker | Enemy): void {
    const { onEnemy } = skillRules.of(skillId);
    const skill = onEnemy && skillRow(skillId);
    if (!skill || this._curHP === 0) return;
    // A source whose stats carry no skill level, as an enemy's may not, counts as level 0.
    const level = '_sLevel' in source._heroSxData ? source._heroSxData._sLevel : 0;
    onEnemy(this, levelBuffs(skill, level), skill, source);
  }

  addBuff(buffId: number, sourceSkill?: number): void {
    // An omitted source skill becomes 0 in Buffs.add. The skill matters beyond its look, since its
    // rules decide whether the buff's copies share one timer.
    this.buffs.add(buffId, sourceSkill);
  }

  /**
   * Returns nothing, despite its name: it recomputes speed, immunity and a big boss's armour.
   * Adding and stripping buffs do this themselves, so it is needed only after _buffArr was changed
   * directly.
   */
  getZYBuffData(): void {
    this.buffs.fold();
  }

  setClearZYBuff(): void {
    this.buffs.strip();
  }

  /**
   * The tick intervals are divided by the battle speed when they are scheduled, so an interval of
   * 2 seconds becomes 1 at double speed. A later change of speed reaches them only through this
   * call.
   */
  setTfBuff(): void {
    this.buffs.regenerate();
  }

  setCXBuff(skillId: number, buffId: number, attack: number, look: Ailment, by?: General): void {
    setCXBuff(this, skillId, buffId, attack, look, by);
  }

  /**
   * With 2 seconds left, a stun of 1.5 changes nothing. One of 3 starts again at 3 times the
   * enemy's share, or at 5 on a big boss.
   */
  showXY(seconds: number): void {
    this.controls.stun(seconds);
  }

  /**
   * Keeps the caster from choosing skills but isn't among the states that stop the enemy. Immunity
   * wards it off, on big bosses too.
   */
  setJiaoxie(seconds: number): void {
    this.controls.disarm(seconds);
  }

  get isFrozen(): boolean {
    return this.controls.isFrozen;
  }

  /**
   * Unlike a stun or a disarm, this doesn't ask about immunity.
   */
  freeze(seconds: number): void {
    this.controls.freeze(seconds);
  }

  /**
   * Ignored while an earlier chill lasts, so a second one neither prolongs it nor adds its buff
   * again.
   */
  chill(buff: BuffRow): void {
    this.controls.chill(buff);
  }

  /**
   * The same kind again is ignored until the first has run out; different kinds run side by side.
   */
  hold(kind: Hold, seconds: number): void {
    this.controls.hold(kind, seconds);
  }

  isHeld(kind: Hold): boolean {
    return this.controls.isHeld(kind);
  }

  /**
   * Ignored if the enemy is already turned round. The drain runs once immediately, then each
   * second until the time is up.
   */
  marchBack(seconds: number, drain?: () => void): void {
    this.controls.marchBack(seconds, drain);
  }

  // ---- What its node tells it

  /** A tap makes the enemy the target of every general who reaches it. */
  private onSelect(): void {
    const { field, node } = this;
    const reaching = field._szwjArr.filter((general) => {
      return raisedDistance(general.node, node) <= general._heroSxData.range + general._addSkillDistance;
    });
    // A tap out of every general's reach leaves their targets and the present mark as they were.
    if (reaching.length === 0 || this._curHP === 0) return;
    for (const general of reaching) general._target = this;
    this.collectFire();
  }

  /** The mark of the generals' common target takes the place of the latest mark. */
  private collectFire(): void {
    // The field keeps a single node here, and HitStacks.show puts its marks in the same place, so
    // a tap can also remove the latest stack mark.
    this.field._fireNode?.destroy();
    this.field._fireNode = showMark(this.node, 'focus', this.stature).node;
  }

  private onAniEvent(event: string): void {
    // The caster acts on the event only during an attack, but the event goes to the sound player
    // regardless.
    this.caster.cue(event);
    Tool.playEffectWithTrackEvent(event);
  }

  private onAniCompleted(clip: string): void {
    // Death is settled only when its clip has ended: until then the node stays on the field with
    // no health, and the kill isn't counted.
    if (clip !== 'die') return this.caster.completed(clip);
    this.field.countKill(this);
    this.node.destroy();
    this.field.checkMonster(this);
  }
}
