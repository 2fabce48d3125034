/** Damage over time. It ticks faster at a higher battle speed, but lasts its time in real seconds. */
import type { BuffRow } from '#content/tables/generals/skillTypes';
import { type Effect, showMark } from '../effects/index.ts';
import { NumberKind } from '../records.ts';
import { perUnit, skillRules } from '../registry.ts';
import { buffRow } from '../rows.ts';
import type { Ailment, General } from '../unit.ts';
import type { EnemyUnit } from './EnemyUnit.ts';

const numberKinds: Record<Ailment, NumberKind> = {
  fire: NumberKind.fire,
  bleed: NumberKind.bleed,
  poison: NumberKind.poison,
  chains: NumberKind.skill,
};

class Carrier {
  readonly effect: Effect;
  private damage = 0;
  private by: General | undefined = undefined;
  private stacks = 0;

  constructor(private readonly unit: EnemyUnit, look: Ailment) {
    this.effect = showMark(unit.node, look, unit.stature);
    this.effect.schedule(() => this.showDX(numberKinds[look]), 1 / unit.field.speedRate);
  }

  /** Deals the damage of one tick. */
  private showDX(kind: NumberKind): void {
    this.unit.health.smart(this.damage, kind, this.by);
  }

  /** Starts the time anew. The rhythm of the ticks is left alone, or a quick attacker's wounds would never bleed. */
  charge(buff: BuffRow, attack: number, by: General | undefined): void {
    this.by = by;
    if (buff.attType === 'add') {
      const copies = this.unit._buffArr.filter((id) => id === buff.id).length;
      this.stacks = Math.min(buff.max ?? Infinity, this.stacks + copies);
    }
    this.damage = Math.floor(attack * buff.value / 100) * Math.max(1, this.stacks);
    this.effect.scheduleOnce(this.effect.remove, buff.time);
  }
}

/** The carriers that a further hit charges again, by skill. */
const renewable = perUnit(() => new Map<number, Carrier>());

export function setCXBuff(
  unit: EnemyUnit,
  skillId: number,
  buffId: number,
  attack: number,
  look: Ailment,
  by?: General,
): void {
  const buff = buffRow(buffId);
  const { renewsBuffs } = skillRules.of(skillId);
  if (!buff || unit._curHP === 0 || (!renewsBuffs && unit._buffArr.includes(buffId))) return;
  unit.addBuff(buffId, skillId);
  const standing = renewsBuffs ? renewable(unit).get(skillId) : undefined;
  const carrier = standing && !standing.effect.isGone ? standing : new Carrier(unit, look);
  if (renewsBuffs) renewable(unit).set(skillId, carrier);
  carrier.charge(buff, attack, by);
}
