/** What the token that a general wears adds to its hits. */
import type { BuffKind, BuffRow } from '#content/tables/generals/skillTypes';
import { chance } from '#engine';
import { NumberKind } from '../records.ts';
import { buffRow } from '../rows.ts';
import type { EnemyHit } from './rules.ts';

const lucky = (percent: number) => chance.int(0, 100) <= percent;

const powers: Partial<Record<BuffKind, (hit: EnemyHit, buff: BuffRow) => void>> = {
  percentHPAddAttack({ target, result }, { glv = 0, HPValue: [low, high] = [0, 0], attackValue = 1 }) {
    const { share } = target.health;
    if (share < low / 100 || share > high / 100 || !lucky(glv)) return;
    result.rattack = Math.floor(result.rattack * attackValue);
  },
  truthAttack({ target, attacker }, { glv = 0, value }) {
    if (!lucky(glv)) return;
    target.health.pierce(
      Math.floor(attacker._heroSxData.attack * value),
      NumberKind.skill,
      attacker.general,
    );
  },
  xy({ target }, { glv = 0, time }) {
    if (lucky(glv)) target.showXY(time);
  },
  attack({ attacker, result }, { id }) {
    if (result.bj) attacker.general?.setTokenSkillAdd(id);
  },
  glvYX({ target }, { glv = 0, time }) {
    if (lucky(glv)) target.setJiaoxie(time);
  },
};

export function setTokenSkill(hit: EnemyHit): void {
  for (const id of hit.result.tokenSkill) {
    const buff = buffRow(id);
    if (buff) powers[buff.type]?.(hit, buff);
  }
}
