/** The ways in which a general lets its shots go. */
import { skillRules } from '../../registry.ts';
import type { Enemy } from '../../unit.ts';
import type { Cast, ShotRules } from '../moments.ts';
import { livingWithin } from '../targets.ts';
import { Bullet } from './bullet.ts';
import { Boomerang, Chain, Fan, Pierce, Sweep } from './flights.ts';
import { TsBullet } from './tsBullet.ts';
import { Strike, Zone } from './zones.ts';

const plainShot: ShotRules = {};
const bullets: Partial<Record<NonNullable<ShotRules['flight']>, typeof Bullet>> = {
  chain: Chain,
  sweep: Sweep,
  boomerang: Boomerang,
  pierce: Pierce,
};

function shotRules({ general, skill }: Cast): ShotRules {
  const { shot = plainShot, trainedShot = shot } = skillRules.of(skill.id);
  return general.trained ? trainedShot : shot;
}

/** Fires one shot, by default at the general's own target. */
export function createBullet(cast: Cast, target = cast.general._target): void {
  if (!target?.onField) return;
  const rules = shotRules(cast);
  const { flight } = rules;
  if (flight === 'beam') new TsBullet(cast, target).launch();
  else if (flight === 'strike') new Strike(cast, target.node.position).launch();
  else if (flight === 'zone') new Zone(cast, target.node.position).launch();
  else new ((flight && bullets[flight]) ?? Bullet)(cast.general, cast.skill, rules, target).launch();
}

/** The living enemies within the general's range. */
export const checkAttackByDistance = ({ general }: Cast) =>
  livingWithin(general.field, general.node, general._heroSxData.range);

/** Fires one shot at each of the first `count` enemies in range. */
export function createBulletByNum(cast: Cast, count: number): void {
  for (const target of checkAttackByDistance(cast).slice(0, count)) createBullet(cast, target);
}

/** Fires one shot at each of the targets, `spacing` seconds apart. */
export function createBulletsInTurn(cast: Cast, targets: readonly Enemy[], spacing: number): void {
  targets.forEach((target, turn) =>
    cast.general.scheduleOnce(() => createBullet(cast, target), turn * spacing)
  );
}

/** Fires shots to all sides, `step` degrees apart. */
export function createBulletByAngle(cast: Cast, count: number, step: number): void {
  for (let number = 0; number < count; number++) {
    const shot = new Fan(cast.general, cast.skill, shotRules(cast), cast.general._target);
    shot.launch();
    shot.setAngle(number < count / 2 ? -step * number : step * (number - count / 2));
  }
}
