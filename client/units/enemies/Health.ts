/** An enemy's health with its shield, its bars, its numbers and its death. */
import { FloatingNumbers, type MarkName, showMark } from '../effects/index.ts';
import { boardBottom } from '../geometry.ts';
import { type HarmSource, NumberKind } from '../records.ts';
import type { General } from '../unit.ts';
import type { EnemyUnit } from './EnemyUnit.ts';
import { Shield } from './Shield.ts';

const SHIELD_SECONDS = 10;
/** A number starts so far above the health bar. */
const NUMBER_GAP = 20;
/** The highest start of a number: from above it, the number would rise behind the board before it is read. */
const HIGHEST_START = boardBottom - 65;

export class Health {
  /** The standing shield. */
  _hdNode: Shield | undefined = undefined;
  /** The main screen's boss bar shows this health. */
  onBossBar = false;

  constructor(private readonly unit: EnemyUnit) {}

  get share(): number {
    return this.unit._curHP / this.unit._maxHP;
  }

  set(health: number, most = this.unit._maxHP): void {
    const { unit } = this;
    unit._maxHP = most;
    unit._curHP = health;
    if (this.onBossBar) unit.field.showBossHealth(unit);
  }

  /** Takes damage off the standing shield, or else off the health. Here and below, `by` is the general who dealt it. */
  soak(damage: number, by?: General): void {
    const shield = this._hdNode;
    if (!shield) return this.lose(damage, by);
    if (by) by.harmDone += Math.min(damage, shield._curHP);
    shield.setHDhp(damage);
    if (shield._curHP > 0) return;
    this.dropShield();
    shield.broken?.();
  }

  /** Takes health away, ignoring any shield. */
  lose(damage: number, by?: General): void {
    const { unit } = this;
    if (by) by.harmDone += Math.min(damage, unit._curHP);
    if (unit._curHP === 0) return;
    if (damage < unit._curHP) this.set(unit._curHP - damage);
    else if (unit.traits.refusesDeath?.(unit)) this.set(1);
    else this.die();
  }

  /** Deals true damage, past any shield. Only one who survives it shows and counts its number. */
  pierce(damage: number, kind: NumberKind, by?: General, numberAfter = 0): void {
    this.lose(damage, by);
    if (numberAfter > 0) this.unit.scheduleOnce(() => this.showNumber(damage, kind), numberAfter);
    else this.showNumber(damage, kind);
  }

  /** Deals one tick of a lasting harm, which shows and counts like true damage but wears a shield down. */
  smart(damage: number, kind: NumberKind, by?: General): void {
    this.soak(damage, by);
    this.showNumber(damage, kind);
  }

  die(): void {
    this.set(0);
    this.dropShield();
    this.unit.figure.setChangeAnimate('die', false);
  }

  heal(amount: number): void {
    const { unit } = this;
    if (unit._curHP === 0) return;
    const whole = Math.floor(amount);
    this.set(Math.min(unit._maxHP, unit._curHP + whole));
    this.showNumber(whole, NumberKind.heal);
  }

  /** A new shield replaces the old one, with its timer. */
  raiseShield(points: number, look: MarkName = 'shield', broken?: () => void): void {
    const { unit } = this;
    if (unit._curHP === 0 || points <= 0) return;
    this.dropShield();
    this._hdNode = new Shield(points, showMark(unit.node, look, unit.stature), broken);
    unit.scheduleOnce(this.dropShield, SHIELD_SECONDS / unit.field.speedRate);
  }

  /** Counts a number and shows it, unless the enemy is dead. */
  showNumber(value: number, kind: NumberKind, source?: HarmSource): void {
    const { field, pictureX, pictureY, figure, _curHP, _monsterId } = this.unit;
    if (_curHP === 0) return;
    field.harmUpdate(value, kind, _monsterId, source);
    if (!field.showsNumbers) return;
    const y = Math.min(pictureY + figure.barHeight + NUMBER_GAP, HIGHEST_START);
    FloatingNumbers.on(field.numberNode).showNumBytype(value, kind, pictureX, y);
  }

  private readonly dropShield = (): void => {
    this._hdNode?.look.fadeOut();
    this._hdNode = undefined;
    this.unit.unschedule(this.dropShield);
  };
}
