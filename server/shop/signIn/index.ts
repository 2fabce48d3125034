import { type Feature, zeros } from '../../core/index.ts';

const today = { signOneArr: [1, ...zeros(29)] };

/** Not built yet: the first day is on offer. */
export const signIn: Feature = {
  login: () => ({ signData: { ...today, signDay: 0 } }),
  dailyPush: () => today,
};
