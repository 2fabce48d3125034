import type { Effect } from '../effects/index.ts';

/** A bubble that takes hits in place of the health. */
export class Shield {
  _curHP: number;

  /** `broken` runs when the shield's points are used up, not when only its time is. */
  constructor(readonly _maxHP: number, readonly look: Effect, readonly broken?: () => void) {
    this._curHP = _maxHP;
  }

  get share(): number {
    return this._curHP / this._maxHP;
  }

  /** Takes a hit off the shield's points. What exceeds them is lost. */
  setHDhp(damage: number): void {
    this._curHP = Math.max(0, this._curHP - damage);
  }
}
