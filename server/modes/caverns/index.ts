import type { Feature } from '../../core/index.ts';

const [firstOpen, oneTryEach] = [[1, 0, 0], [1, 1, 1]];
const tries = {
  ygjkBar: firstOpen,
  ygjyBar: firstOpen,
  ygkdBar: firstOpen,
  ygjkData: oneTryEach,
  ygjyData: oneTryEach,
  ygkdData: oneTryEach,
};

/** Not built yet: the caverns before the first try. */
export const caverns: Feature = {
  login: () => ({ starData: tries }),
  dailyPush: () => tries,
};
