import type { Node } from '#engine';
import { type Effect, showMark } from '../effects/index.ts';
import { Bar } from './Bar.ts';
import type { Figure } from './Figure.ts';

export interface ShieldOptions {
  look?: 'shield' | 'invulnerable';
  /** Its points are used up. A shield that only runs out is not broken. */
  broken?(): void;
}

/** A bubble with a bar of its own, which takes hits in place of the health. */
export class Shield {
  _curHP: number;
  private readonly effect: Effect;
  private readonly bar: Bar;

  constructor(owner: Node, figure: Figure, readonly _maxHP: number, readonly options: ShieldOptions) {
    this._curHP = _maxHP;
    this.effect = showMark(owner, options.look ?? 'shield', figure);
    this.bar = new Bar(figure.body, figure.barWidth);
    this.bar.node.y = figure.barHeight + 9;
    this.setHDhp(0);
  }

  /** What exceeds its points is lost. */
  setHDhp(damage: number): void {
    this._curHP = Math.max(0, this._curHP - damage);
    this.bar.show(this._curHP / this._maxHP, '#8fdcff');
  }

  remove(): void {
    this.effect.fadeOut();
    this.bar.node.destroy();
  }
}
