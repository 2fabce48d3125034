import { lordLevels } from '#content/tables/lord/levels';
import { mount } from '#content/tables/lord/mounts';
import type { ComputerPlayer, Lord, ProfileSource } from '../../shared/index.ts';
import { firstMount, usualLevel } from './prepare.ts';

/** Each list runs from the plainest to the finest. */
const gear = {
  mount: { ids: mount.map(({ id }) => id), from: firstMount.stage, every: 200 },
};

/** A computer player finds a finer piece every so many stages, some sooner and some later. */
function wornBy(computer: ComputerPlayer, kind: keyof typeof gear): number {
  const { ids, from, every } = gear[kind], luck = computer.chance(kind);
  if (computer.stage < from) return 0;
  const finds = Math.floor((computer.stage - from) / every * luck.between(0.6, 1.4) + luck.between(0, 1.5));
  return ids[Math.min(finds, ids.length - luck.int(1, 4))];
}

export const lordProfile: ProfileSource<Lord> = {
  ofAccount(lord, { lord: { level, equipHorse } }) {
    lord.level = level;
    lord.look = { ...lord.look, horseId: equipHorse };
  },

  ofComputer(lord, computer) {
    lord.level = Math.min(
      usualLevel(computer.stage * computer.chance('level').between(0.9, 1.1)),
      lordLevels.length,
    );
    lord.look = {
      ...lord.look,
      horseId: wornBy(computer, 'mount'),
    };
  },
};
