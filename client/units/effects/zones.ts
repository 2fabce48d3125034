/** Standing effects that act on the units around them. Their timers run on during a pause. */
import type { BuffKind, BuffRow } from '#content/tables/generals/skillTypes';
import { Component, type Node } from '#engine';
import type { General, Unit } from '../unit.ts';
import { Aura } from './Aura.ts';
import { appearing, type Effect, playStanding } from '#shared/effects/Effect';
import { type MarkName, showMark } from '#shared/effects/marks';

const REFRESH_SECONDS = 0.16;

const zoneMarks: Partial<Record<BuffKind, MarkName>> = {
  sattackspeed: 'slow',
  smovespeed: 'slow',
  sattack: 'weakness',
};

/** Lends a buff to the units around a centre. However the zone ends, its buff and its marks end with it. */
class BuffZone extends Component {
  private readonly marks = new Map<Unit, Effect>();
  private readonly aura: Aura;

  constructor(centre: Node, private readonly units: readonly Unit[], private readonly buff: BuffRow) {
    super();
    this.aura = new Aura(centre, buff.distance ?? 0, [buff.id], (unit, on) => this.showBuffEffect(unit, on));
    this.schedule(() => this.aura.spread(units), REFRESH_SECONDS);
  }

  override onDestroy(): void {
    this.aura.withdraw(this.units);
    for (const mark of this.marks.values()) mark.remove();
  }

  private showBuffEffect(unit: Unit, on: boolean): void {
    const name = zoneMarks[this.buff.type];
    this.marks.get(unit)?.remove();
    if (on && name) this.marks.set(unit, showMark(unit.node, name));
    else this.marks.delete(unit);
  }
}

/** Gives the buff to the side's units within its `distance`, for its `time`; without one, for the holder's life. */
export function startBuffZone(
  holder: Node,
  centre: Unit,
  path: string,
  buff: BuffRow,
  side: 'enemy' | 'general',
): Effect {
  const timed = buff.time > 0 ? { ...appearing, seconds: buff.time } : undefined;
  const effect = playStanding(holder, path, { ...timed, around: true });
  const units = side === 'general' ? centre.field._szwjArr : centre.field._monsterArr;
  effect.node.addComponent(new BuffZone(centre.node, units, buff));
  return effect;
}

const PULSES = 5;

/** A ring that calls `pulse` five times, about a second of battle time apart. */
export function startPulses(
  holder: Node,
  general: General,
  path: string,
  skin: string,
  pulse: () => void,
): Effect {
  const effect = playStanding(holder, path, { ...appearing, skin, around: true });
  let charge = 0;
  let made = 0;
  effect.schedule(() => {
    if (made === PULSES) return effect.remove();
    charge += general.field.speedRate / 10;
    if (charge < 1) return;
    charge = 0;
    made++;
    pulse();
  }, 0.1);
  return effect;
}
