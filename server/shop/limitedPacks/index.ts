import type { Feature } from '../../core/index.ts';

/** Not built yet: no pack was bought. */
export const limitedPacks: Feature = {
  login: () => ({ signData: { xslbNum: 2, xslbOpenType: 1 } }),
};
