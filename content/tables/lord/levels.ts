import { type Growth, numbered } from '../rows.ts';

export interface LordLevelRow {
  id: number;
  /** What fills the bar of this level. */
  experience: number;
  /** Skill points that the step to the next level brings. */
  inborn: number;
}

export const lordLevels = numbered(3000, (id): LordLevelRow => ({
  id,
  experience: 10 * Math.round(8 + 2 * id + id ** 2 / 200),
  inborn: 1,
}));

/** The lord's own values in duels, before skin, weapon and mount. */
export interface LordBaseRow {
  id: number;
  hp: Growth;
  atk: Growth;
  armor: Growth;
  penetrate: Growth;
  crit: number;
  critdmg: number;
  aspd: number;
}

export const mylord: LordBaseRow[] = [
  {
    id: 1,
    hp: [300, 50],
    atk: [60, 3],
    armor: [10, 1],
    penetrate: [0, 0],
    crit: 10,
    critdmg: 150,
    aspd: 100,
  },
];
