import type { Node } from '#engine';
import { raisedDistance } from '../geometry.ts';
import type { Unit } from '../unit.ts';

/** Buffs without a timer, carried by whoever stands within reach of a centre. */
export class Aura {
  constructor(
    private readonly centre: Node,
    private readonly reach: number,
    private readonly buffIds: readonly number[],
    /** Runs for each unit that takes or loses a buff of the aura. */
    private readonly changed?: (unit: Unit, carries: boolean) => void,
  ) {}

  spread(units: readonly Unit[]): void {
    for (const unit of units) this.set(unit, raisedDistance(this.centre, unit.node) <= this.reach);
  }

  withdraw(units: readonly Unit[]): void {
    for (const unit of units) this.set(unit, false);
  }

  private set(unit: Unit, carries: boolean): void {
    for (const id of this.buffIds) {
      const at = unit._buffArr.indexOf(id);
      if (carries === at >= 0) continue;
      if (carries) unit._buffArr.push(id);
      else unit._buffArr.splice(at, 1);
      unit.getZYBuffData();
      this.changed?.(unit, carries);
    }
  }
}
