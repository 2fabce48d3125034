/** 许褚: every blow makes him stronger and faster, until he pauses. */
import { perUnit, skillRules } from '../../registry.ts';
import { buffRow, buffsAt } from '../../rows.ts';
import type { Genneral } from '../genneral.ts';

/** How many blows count so far, by the id of the buff that grows with them. */
const stacks = perUnit(() => new Map<number, number>());

/** Takes back what the blows have added. The general's timer calls it, with him as `this`, when he has paused. */
function setAdd(this: Genneral): void {
  stacks(this).clear();
  Object.assign(this._heroSxData, this._generalData);
}

skillRules.define({
  520: {
    start({ general, skill }) {
      const counts = stacks(general);
      for (const buffId of buffsAt(skill.buffid, 0)) {
        const buff = buffRow(buffId);
        if (!buff?.max) continue;
        const stat = buff.type === 'Addattack' ? 'attack' : 'aspd';
        const count = Math.min(buff.max, (counts.get(buffId) ?? 0) + 1);
        counts.set(buffId, count);
        general._heroSxData[stat] = general._generalData[stat] * (1 + count * buff.value / 100);
        general.scheduleOnce(setAdd, buff.time);
      }
    },
  },
});
