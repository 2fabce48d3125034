/** All that keeps an enemy from walking or casting: stun, disarm, freeze, holds, being thrown up or turned round. */
import type { BuffRow } from '#content/tables/generals/skillTypes';
import { tween } from '#engine';
import { Countdown, type MarkName, showMark } from '../effects/index.ts';
import type { EnemyUnit } from './EnemyUnit.ts';

export type Hold = 'root' | 'hoop' | 'paralysis';

const holdMarks: Partial<Record<Hold, MarkName>> = { hoop: 'hoop', paralysis: 'twitch' };

const FLYER = 4;
const FREEZE_TICK = 0.5;
const JUMP_SECONDS = 0.5;
const CHILLED = '#3A7DFE';

export class Controls {
  /** The share of a stun or a slow that the enemy has to sit out. */
  share = 1;
  /** The enemy is in the air. */
  _isJump = false;
  private readonly stunned: Countdown;
  private readonly disarmed: Countdown;
  private readonly frozen: Countdown;
  /** Freezes on top of each other; each further one takes a tick longer to thaw. */
  private freezes = 0;
  /** The enemy is frozen by the frost of the lord's skin, which keeps its own time. */
  private frostbound = false;
  private readonly holds = new Set<Hold>();
  /** Ends the chill early. Set only while the enemy is chilled. */
  private thaw: (() => void) | undefined = undefined;

  constructor(private readonly unit: EnemyUnit) {
    this.stunned = new Countdown(unit, 0.1, () => unit.marks.release('stun'));
    this.disarmed = new Countdown(unit, 1, () => unit.marks.release('disarm'));
    this.frozen = new Countdown(unit, FREEZE_TICK, () => this.endOneFreeze());
  }

  get isStunned(): boolean {
    return this.stunned.left > 0;
  }

  get isDisarmed(): boolean {
    return this.disarmed.left > 0;
  }

  get isFrozen(): boolean {
    return this.freezes > 0 || this.frostbound;
  }

  /** The enemy is stunned, frozen or held: it stands still and breaks off its attack. */
  get isStopped(): boolean {
    return this.isStunned || this.isFrozen || this.holds.size > 0 || this.isNumb;
  }

  isHeld(kind: Hold): boolean {
    return this.holds.has(kind) || (kind === 'paralysis' && this.isNumb);
  }

  /** Only a stun longer than what is left of the last one takes hold. On a big boss it is added to that rest. */
  stun(seconds: number): void {
    const { unit, stunned } = this;
    if (unit._curHP === 0 || (!unit.isBigBoss && unit._mianyTime > 0) || seconds <= stunned.left) return;
    unit.caster.standDown();
    unit.marks.set('stun', true);
    stunned.start(unit.isBigBoss ? stunned.left + seconds : seconds * this.share);
  }

  endStun(): void {
    this.stunned.end();
  }

  disarm(seconds: number): void {
    if (this.unit._curHP === 0 || this.unit._mianyTime > 0) return;
    this.unit.marks.set('disarm', true);
    this.disarmed.start(seconds);
  }

  freeze(seconds: number): void {
    if (this.unit._curHP === 0) return;
    this.freezes++;
    this.frozen.start(seconds);
    this.unit.marks.set('freeze', true);
  }

  /** When the frost leaves a chicken, any other freeze goes with it; a big boss keeps those. */
  setFrostbound(frostbound: boolean): void {
    this.frostbound = frostbound;
    if (!frostbound && !this.unit.isBigBoss) this.freezes = 0;
    this.unit.marks.set('freeze', this.isFrozen);
  }

  chill(buff: BuffRow): void {
    const { unit } = this;
    if (this.thaw || unit._curHP === 0) return;
    unit.addBuff(buff.id);
    const show = (on: boolean) => {
      unit.figure.tint(on ? CHILLED : '#FFFFFF');
      unit.marks.set('chill', on);
    };
    const thaw = this.thaw = () => {
      unit.unschedule(thaw);
      this.thaw = undefined;
      show(false);
    };
    show(true);
    unit.scheduleOnce(thaw, buff.time);
  }

  hold(kind: Hold, seconds: number): void {
    const { unit, holds } = this;
    if (holds.has(kind)) return;
    holds.add(kind);
    const mark = holdMarks[kind] && showMark(unit.node, holdMarks[kind], unit.stature);
    unit.scheduleOnce(() => {
      holds.delete(kind);
      mark?.remove();
    }, seconds);
  }

  /** Shakes off stun, disarm, freeze, chill and paralysis. */
  breakFree(): void {
    this.stunned.end();
    this.disarmed.end();
    this.freezes = 0;
    this.setFrostbound(false);
    this.thaw?.();
    this.holds.delete('paralysis');
  }

  marchBack(seconds: number, drain?: () => void): void {
    const { unit } = this;
    if (unit.walker._isCF) return;
    unit.walker.turnBack(true);
    if (drain) {
      drain();
      unit.schedule(drain, 1);
    }
    unit.scheduleOnce(() => {
      if (drain) unit.unschedule(drain);
      if (unit.walker._isCF) unit.walker.turnBack(false);
    }, seconds);
  }

  /** Flyers cannot be thrown up, nor chickens that are immune. */
  get canBeThrown(): boolean {
    const { unit } = this;
    return unit._curHero.kind !== FLYER && (unit.isBigBoss || unit._mianyTime <= 0);
  }

  /** Knocks the enemy up from wherever it is, in the air too. */
  throwUp(height: number, landed: () => void): void {
    const { body } = this.unit.figure;
    this._isJump = true;
    body.stopAllActions();
    tween(body).jumpTo(JUMP_SECONDS / this.unit.field.speedRate, { x: 0, y: 0 }, height).call(() => {
      this._isJump = false;
      landed();
    }).start();
  }

  /** The enemy is a big boss that carries a paralysing buff. */
  private get isNumb(): boolean {
    return this.unit.isBigBoss && this.unit.marks.has('paralysis');
  }

  private endOneFreeze(): void {
    this.freezes = Math.max(0, this.freezes - 1);
    if (this.freezes > 0) this.frozen.start(0);
    this.unit.marks.set('freeze', this.isFrozen);
  }
}
