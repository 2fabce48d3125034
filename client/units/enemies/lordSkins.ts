/** What three of the lord's skins do to every enemy on the field from time to time. */
import type { BuffRow } from '#content/tables/generals/skillTypes';
import { GameMode } from '#core/battleModes';
import { Countdown } from '../effects/index.ts';
import { NumberKind } from '../records.ts';
import { perUnit } from '../registry.ts';
import type { EnemyUnit } from './EnemyUnit.ts';
import { buffOf } from './rules.ts';
import { isPlain } from './stats.ts';

const bossFights: readonly number[] = [GameMode.bossChallenge, GameMode.invasion, GameMode.allianceBoss];

function loseShare(unit: EnemyUnit, percent: number): void {
  const loss = Math.floor(unit._maxHP * percent / 100);
  if (loss > 0) unit.health.pierce(loss, NumberKind.skill);
}

const frosts = perUnit((): { drain?: Countdown; sinceLoss: number } => ({ sinceLoss: 0 }));

/** 极寒领域: all freeze, and plain chickens lose a twentieth of their health every second. */
function setHPdeduction(unit: EnemyUnit, { time }: BuffRow): void {
  const state = frosts(unit);
  state.sinceLoss = 0;
  state.drain ??= new Countdown(unit, 0.5, () => unit.controls.setFrostbound(false), (passed) => {
    state.sinceLoss += passed;
    if (state.sinceLoss < 1 || !isPlain(unit._monsterId)) return;
    state.sinceLoss = 0;
    loseShare(unit, 5);
  });
  state.drain.start(time);
  if (unit._mianyTime <= 0) unit.controls.setFrostbound(true);
}

/** 诛仙剑阵: all are stunned, and outside the boss fights lose a tenth of their health. */
function swords(unit: EnemyUnit, { time }: BuffRow): void {
  unit.showXY(time);
  if (!bossFights.includes(unit.field.mode)) loseShare(unit, 10);
}

const skills: Record<number, ((unit: EnemyUnit, buff: BuffRow) => void) | undefined> = {
  2010: setHPdeduction,
  2011: (unit, { id }) => unit.addBuff(id),
  2012: swords,
};

export function setHeroSkill(unit: EnemyUnit, skillId: number): void {
  const buff = buffOf(skillId);
  if (buff && unit._curHP > 0) skills[skillId]?.(unit, buff);
}
