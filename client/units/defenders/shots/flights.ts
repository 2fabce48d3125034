/** Shots that hit more than the one they are aimed at. */
import { RADIANS, tween } from '#engine';
import { aimHeight, boxesMeet, raisedDistance } from '../../geometry.ts';
import { perUnit } from '../../registry.ts';
import type { Enemy } from '../../unit.ts';
import { isAlive } from '../targets.ts';
import { Bullet } from './bullet.ts';

const CHAIN_LINKS = 5;

/** A shot that hops from enemy to enemy, along a list that is made at its launch. */
export class Chain extends Bullet {
  /** The links, those nearest to the general first, and the place of the present one. */
  private _targetArr: Enemy[] = [];
  private _tIndex = 0;
  /** How many hits the chain has made. */
  private _gjCount = 0;

  override launch(): void {
    super.launch();
    let link = this._target;
    if (!link?.onField) return this.node.destroy();
    for (const enemy of this.field._monsterArr) {
      const distance = raisedDistance(link.node, enemy.node);
      if (!isAlive(enemy) || distance === 0 || distance > this.skill.distance) continue;
      link = enemy;
      if (this._targetArr.push(enemy) === CHAIN_LINKS) break;
    }
    const from = this.general.node;
    this._targetArr.sort((a, b) => raisedDistance(from, a.node) - raisedDistance(from, b.node));
  }

  protected override findOtherTarget(): Enemy | undefined {
    const links = this._targetArr;
    if (this.rules.brittle || links.length === 1) return undefined;
    this._targetArr = links.filter((enemy) => enemy.onField);
    this._tIndex -= links.length - this._targetArr.length;
    if (this._tIndex < 0) this._tIndex = this._targetArr.length - 1;
    return this._target = this._targetArr[this._tIndex];
  }

  protected override afterArrival(): void {
    const links = this._targetArr;
    if (links.length <= 1 || ++this._gjCount === this.rules.hits) return this.node.destroy();
    this._tIndex = (this._tIndex + 1) % links.length;
    this._target = links[this._tIndex];
  }
}

/** By enemy: whether a sweeping shot or a boomerang has hit it before. */
const sweptBefore = perUnit(() => ({ swept: false }));

/** A shot that hits all on the way to its target; after its first hit, only those that no such shot has met yet. */
export class Sweep extends Bullet {
  private hasHit = false;

  protected override pursue(target: Enemy): void {
    this.move(target);
    for (const enemy of this.field._monsterArr) {
      if (!boxesMeet(this.node, enemy.node)) continue;
      const mark = sweptBefore(enemy);
      if (this.hasHit && mark.swept) continue;
      this.hit(enemy);
      this.hasHit = mark.swept = true;
    }
    this.checkArrival(target);
  }

  protected move(target: Enemy): void {
    this.home(target.node);
  }
}

/** A sweeping shot that keeps the way it was given. */
export class Fan extends Sweep {
  /** Sets the direction in which the shot flies off. */
  setAngle(degrees: number): void {
    this.head(-Math.cos(degrees * RADIANS), -Math.sin(degrees * RADIANS));
  }

  protected override move(): void {
    this.fly(this._speed * this.field.speedRate);
  }
}

const BOOMERANG_CUTS = 2;
const boomerangCuts = perUnit(() => ({ _zdCount: 0 }));

/** A shot that flies out and back, and cuts each enemy at most twice. */
export class Boomerang extends Bullet {
  override launch(): void {
    super.launch();
    if (!this._target) return this.node.destroy();
    const { x, y } = this.node;
    const { distance } = this.skill;
    const angle = Math.atan2(this._target.node.y + aimHeight - y, this._target.node.x - x);
    tween(this.node)
      .to(0.2, { x: x + distance * Math.cos(angle), y: y + distance * Math.sin(angle) }, 'sineOut')
      .delay(0.1)
      .to(0.1, { x, y }, 'sineOut')
      .call(() => this.forgetCuts())
      .destroyNode()
      .start();
  }

  protected override pursue(): void {
    this.spin();
    for (const enemy of this.field._monsterArr) {
      if (!boxesMeet(this.node, enemy.node) || boomerangCuts(enemy)._zdCount === BOOMERANG_CUTS) continue;
      this.hit(enemy);
      boomerangCuts(enemy)._zdCount++;
      sweptBefore(enemy).swept = true;
    }
  }

  private forgetCuts(): void {
    for (const enemy of this.field._monsterArr) boomerangCuts(enemy)._zdCount %= BOOMERANG_CUTS;
  }
}

/** By field: the marks that piercing shots leave on enemies. All such shots share them, and the end of any clears them. */
const penetrations = perUnit(() => new Map<Enemy, number>());

/** A shot that flies straight on through all in its line, at the same pace whatever the battle's speed. */
export class Pierce extends Bullet {
  /** How many enemies the shot has passed. */
  private _ischuantou = 0;

  protected override pursue(): void {
    this.fly(this._speed);
    const marks = penetrations(this.field);
    for (const enemy of this.field._monsterArr) {
      if (!boxesMeet(this.node, enemy.node)) continue;
      // An enemy that carries a mark is hit only by shots that have passed fewer enemies than it says.
      const mark = marks.get(enemy);
      if (mark && mark <= this._ischuantou) continue;
      marks.set(enemy, mark ? this._ischuantou : 1);
      this._ischuantou++;
      if (enemy._curHP === 0) return;
      this.hit(enemy);
    }
  }

  override onDestroy(): void {
    penetrations(this.field).clear();
  }
}
