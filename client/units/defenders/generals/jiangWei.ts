/** 姜维: his stars send chickens back to the start, or fetch them right in front of him. */
import { chance } from '#engine';
import { skillRules } from '../../registry.ts';
import { type Cell, CellCode, type Enemy } from '../../unit.ts';
import { strike } from '../attackCycle.ts';
import type { Genneral } from '../genneral.ts';
import { grandSweep } from '../habits.ts';
import { generalRules } from '../moments.ts';
import { isAlive, livingWithin } from '../targets.ts';

const BANISH = 5701;

const smallEnough = (enemy: Enemy) => isAlive(enemy) && !enemy.isBigBoss;

/** The path cells among the three above his seat. */
function getMyPosKong({ field, _roadTarget: seat }: Genneral): Cell[] {
  const above: readonly (Cell | undefined)[] = field._roadObjArr[seat._row - 1] ?? [];
  return [0, -1, 1].flatMap((step) => above[seat._col + step] ?? []).filter((cell) =>
    cell._roadType === CellCode.path
  );
}

/** Sends back the three chickens highest on the field, each the later the more units stand above it. */
function showjiangwei(general: Genneral): void {
  const { _monsterArr, _szwjArr } = general.field;
  const placeOf = (enemy: Enemy) =>
    [..._monsterArr, ..._szwjArr].filter(({ node }) => node.y > enemy.node.y).length;
  for (const enemy of _monsterArr.filter(smallEnough).sort((a, b) => placeOf(a) - placeOf(b)).slice(0, 3)) {
    general.scheduleOnce(
      () => isAlive(enemy) && enemy.setSkillMove(undefined, BANISH, general),
      0.3 * placeOf(enemy),
    );
  }
}

skillRules.define({
  557: {
    blow: (cast, target) => chance.percent(20) ? grandSweep(cast, true) : strike(cast, target),
    area: { reach: 150, wave: 'storm' },
  },
  57: {
    start({ general, skill, buff }) {
      const cells = getMyPosKong(general);
      if (!buff || cells.length === 0) return;
      const near = livingWithin(
        general.field,
        general.node,
        (buff.distance ?? 0) + general._addSkillDistance,
      );
      for (const enemy of near.filter(smallEnough).slice(0, buff.csnum))
        enemy.setSkillMove(cells, skill.id, general);
    },
  },
});

generalRules.define({ 57: { automatic: { every: 15, fire: showjiangwei } } });
