import { type Feature, zeros } from '../../core/index.ts';

const today = {
  jxBuyStata: zeros(10),
  hsBuyStata: zeros(10),
  shopUpdateNum: 4,
  hsUpdateNum: 4,
  sbUpdateNum: 4,
};

/** Not built yet: nothing is on offer. */
export const market: Feature = {
  login: () => ({ signData: today }),
  dailyPush: () => today,
};
