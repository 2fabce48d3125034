/** What the token that a general wears adds to its hits. */
import type { BuffKind, BuffRow } from '#content/tables/generals/skillTypes';
import { chance } from '#engine';
import { NumberKind } from '../records.ts';
import { buffRow } from '../rows.ts';
import type { EnemyHit } from './rules.ts';

/** Blows and stuns are alike in every grade, though the tokens' texts differ. */
const USUAL_CHANCE = 10;
const STUN_SECONDS = 1.5;

const lucky = (percent = USUAL_CHANCE) => chance.int(0, 100) <= percent;

const powers: Partial<Record<BuffKind, (hit: EnemyHit, buff: BuffRow) => void>> = {
  // The health share must lie within the `HPValue` percentages, both ends included: with [0, 50] a
  // target at 0.5 qualifies and one at 0.51 does not. The raised hit is rounded down, so 101 times
  // 1.5 gives 151.
  percentHPAddAttack({ target, result }, { HPValue: [low, high] = [0, 0], attackValue = 1 }) {
    const { share } = target.health;
    if (share < low / 100 || share > high / 100) return;
    result.rattack = Math.floor(result.rattack * attackValue);
  },
  truthAttack({ target, attacker }, { value }) {
    if (!lucky()) return;
    // The amount comes from the attacker's own attack, so whatever another token did to `rattack`
    // does not change it.
    target.health.pierce(
      Math.floor(attacker._heroSxData.attack * value),
      NumberKind.skill,
      attacker.general,
    );
  },
  xy({ target }) {
    if (lucky()) target.showXY(STUN_SECONDS);
  },
  attack({ attacker, result }, { id }) {
    if (result.bj) attacker.general?.setTokenSkillAdd(id);
  },
  glvYX({ target }, { glv = 0, time }) {
    if (lucky(glv)) target.setJiaoxie(time);
  },
};

export function setTokenSkill(hit: EnemyHit): void {
  // Tokens work on the same hit in list order. An id without a row, or a kind without a power, is
  // passed over.
  for (const id of hit.result.tokenSkill) {
    const buff = buffRow(id);
    if (buff) powers[buff.type]?.(hit, buff);
  }
}
