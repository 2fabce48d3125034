/** The three ways onto the field: spawned by a wave, summoned, or cloned. */
import type { EnemyRow } from '#content/tables/enemies/types';
import { GameMode } from '#core/battleModes';
import { lookup } from '#core/config/lookup';
import { vv } from '#core/vv';
import { chance, log } from '#engine';
import { rolePath } from '#rules/roles';
import { showMark } from '../effects/index.ts';
import type { Field } from '../field.ts';
import type { Cell } from '../unit.ts';
import { watchForChaseHint } from './chaseHint.ts';
import { EnemyUnit } from './EnemyUnit.ts';
import { takeSharedHealth } from './sharedBoss.ts';
import { isBigBoss } from './stats.ts';
import { firstPath } from './Walker.ts';

/** Chickens neither attack nor cast in their first seconds. */
const HARMLESS_SECONDS = 5;
const SUMMON_SECONDS = 10;
const CLONE_SECONDS = 5;

const enemyRow = lookup(() => vv.gameMgr.monstArr);

function dropped(id: number, reason: string): undefined {
  log.warn(`The enemy ${id} is dropped: it has no ${reason}.`);
  return undefined;
}

function blueprint(id: number): { row: EnemyRow; figure: string } | undefined {
  const row = enemyRow(id);
  if (!row) return dropped(id, 'row');
  const figure = rolePath(row.skin);
  return figure ? { row, figure } : dropped(id, 'figure');
}

/** Puts an enemy on the field; it starts to walk once its figure has loaded. */
function enter(unit: EnemyUnit, figure: string): void {
  unit.figure.load(figure, () => {
    unit.walker._isMove = unit.walker._speed > 0;
    unit.traits.enters?.(unit);
    unit.caster.enter();
  });
}

export function initMonster(
  field: Field,
  id: number,
  level: number,
  lanePath: readonly Cell[],
  lane: number,
): EnemyUnit | undefined {
  const { row, figure } = blueprint(id) ?? {};
  if (!row || !figure) return undefined;
  const path = firstPath(field, row.attackType, lanePath, lane);
  if (path.length < 2) return dropped(id, 'path');

  const unit = new EnemyUnit(field, row, field.mode === GameMode.idle && !isBigBoss(id) ? 0 : level);
  takeSharedHealth(unit);
  unit.walker.follow(path);
  unit.walker.scatter(lane);
  if (unit.isBigBoss) unit.caster._skillCd = true;
  else {
    unit.scheduleOnce(() => unit.caster._skillCd = true, HARMLESS_SECONDS);
    watchForChaseHint(unit);
  }
  enter(unit, figure);
  return unit;
}

/** Puts a helper on its master's cell, `shift` pixels aside, for some real seconds. */
function join(master: EnemyUnit, unit: EnemyUnit, shift: number, seconds: number): void {
  unit.walker.follow(master.walker._roadArr, master.walker._roadIndex);
  unit.node.x += shift;
  unit.scheduleOnce(() => unit.health.die(), seconds);
  master.field._monsterArr.push(unit);
}

/** Summons an enemy beside another. A summon never attacks or casts. */
export function initZHMonster(
  summoner: EnemyUnit,
  id: number,
  level: number,
  shift: number,
  seconds = SUMMON_SECONDS,
): void {
  const { field } = summoner;
  const { row, figure } = blueprint(id) ?? {};
  if (!row || !figure || field._isOver) return;
  const unit = new EnemyUnit(field, row, level);
  unit._bossObj = summoner;
  join(summoner, unit, shift, seconds / field.speedRate);
  field._fireNode = showMark(unit.node, 'summoning', unit.stature).node;
  enter(unit, figure);
}

/** Puts a clone beside the boss, with its present health and none of its skills. */
export function showFS(boss: EnemyUnit): void {
  const shift = chance.int(-10, 10);
  const { row, figure } = blueprint(boss._monsterId) ?? {};
  if (!row || !figure) return;
  const clone = new EnemyUnit(boss.field, { ...row, Skill: row.Skill.slice(0, 1) }, boss.level);
  clone._isFS = true;
  clone.health.set(boss._curHP, boss._maxHP);
  clone.walker.scatter(0);
  join(boss, clone, shift, CLONE_SECONDS);
  enter(clone, figure);
}
