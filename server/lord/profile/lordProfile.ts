/*
 * Sets the level others see: an account's own, or for a computer player the usual one at a stage
 * varied by a tenth.
 */
import { lordLevels } from '#content/tables/lord/levels';
import type { Lord, ProfileSource } from '../../shared/index.ts';
import { usualLevel } from './prepare.ts';

export const lordProfile: ProfileSource<Lord> = {
  ofAccount(lord, { lord: { level } }) {
    lord.level = level;
  },

  ofComputer(lord, computer) {
    lord.level = Math.min(
      usualLevel(computer.stage * computer.chance('level').between(0.9, 1.1)),
      lordLevels.length,
    );
  },
};
