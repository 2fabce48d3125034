/** What keeps a general from fighting as it likes: stun, freeze, paralysis, lock, disarm and taunt. */
import { Component } from '#engine';
import { type Effect, type MarkName, showMark } from '../effects/index.ts';
import type { Enemy } from '../unit.ts';
import { stature } from './genneral.prefab.tsx';
import type { Genneral } from './genneral.ts';

const TICK = 0.5;

/** A state that lasts some seconds of battle time, with its mark. It runs out during a pause too. */
class Control {
  left = 0;
  private mark: Effect | undefined = undefined;

  constructor(
    private readonly general: Genneral,
    private readonly markName: MarkName,
  ) {}

  get isOn(): boolean {
    return this.left > 0;
  }

  start(seconds: number): void {
    if (seconds <= 0) return this.end();
    this.left = seconds;
    this.mark ??= showMark(this.general.node, this.markName, stature);
    this.general.schedule(this.tick, TICK);
  }

  end(): void {
    if (!this.isOn) return;
    this.left = 0;
    this.hide();
    this.general.unschedule(this.tick);
  }

  hide(): void {
    this.mark?.fadeOut();
    this.mark = undefined;
  }

  private readonly tick = (): void => {
    const left = this.left - this.general.field.speedRate * TICK;
    if (left > 0) this.left = left;
    else this.end();
  };
}

export class Controls extends Component {
  readonly stun: Control;
  readonly freeze: Control;
  readonly paralysis: Control;
  readonly disarm: Control;
  readonly taunt: Control;
  /** The general refuses stuns and freezes. */
  immune = false;
  /** The general is locked in a cage. */
  private _isSuod = false;
  private hoop: Effect | undefined = undefined;
  private taunter: Enemy | undefined = undefined;
  /** The halo that the lord's cleanse leaves: while it stands, new controls last half as long. */
  private _heroSkillJH: Effect | undefined = undefined;

  constructor(private readonly general: Genneral) {
    super();
    this.stun = new Control(general, 'stun');
    this.freeze = new Control(general, 'freeze');
    this.paralysis = new Control(general, 'paralysis');
    this.disarm = new Control(general, 'disarm');
    this.taunt = new Control(general, 'taunt');
  }

  /** Whether the general can't act at all. */
  get isHeld(): boolean {
    return this.stun.isOn || this.freeze.isOn || this.paralysis.isOn || this._isSuod;
  }

  /** The enemy that taunts the general. */
  get _cfMonter(): Enemy | undefined {
    return this.taunt.isOn ? this.taunter : undefined;
  }

  get _decontrol(): boolean {
    return this._heroSkillJH !== undefined;
  }

  stunFor(seconds: number): void {
    if (this.immune || seconds <= 0) return;
    this.general.cycle.rest();
    this.stun.start(seconds > this.stun.left ? this.shortened(seconds) : this.stun.left);
  }

  freezeFor(seconds: number): void {
    if (!this.immune) this.freeze.start(this.shortened(seconds));
  }

  disarmFor(seconds: number): void {
    this.disarm.start(this.shortened(seconds));
  }

  tauntFor(seconds: number, taunter: Enemy): void {
    this.taunter = taunter;
    this.taunt.start(this.shortened(seconds));
  }

  /** Locks the general in a cage for some real seconds, which are never shortened. */
  lockFor(seconds: number): void {
    this._isSuod = true;
    this.hoop ??= showMark(this.general.node, 'hoop', stature);
    this.scheduleOnce(this.unlock, seconds);
  }

  halveFor(seconds: number, showHalo: () => Effect): void {
    this._heroSkillJH ??= showHalo();
    this.scheduleOnce(this.decontrol, seconds);
  }

  /** Frees the general when the battle is over. Paralysis and lock lose their marks, but run out by themselves. */
  clearBuff(): void {
    this.immune = false;
    this.endPlain();
    this.paralysis.hide();
    this.hideHoop();
  }

  endAll(): void {
    this.endPlain();
    this.paralysis.end();
    this.unlock();
  }

  private endPlain(): void {
    this.stun.end();
    this.freeze.end();
    this.disarm.end();
    this.taunt.end();
    this.taunter = undefined;
  }

  private unlock(): void {
    this._isSuod = false;
    this.hideHoop();
  }

  private hideHoop(): void {
    this.hoop?.remove();
    this.hoop = undefined;
  }

  private decontrol(): void {
    this._heroSkillJH?.remove();
    this._heroSkillJH = undefined;
  }

  private shortened(seconds: number): number {
    return (this._decontrol ? seconds / 2 : seconds) * (1 - this.general._heroSxData.immunitypro);
  }
}
