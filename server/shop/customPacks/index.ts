import type { Feature } from '../../core/index.ts';

/** Not built yet: no pack was chosen. */
export const customPacks: Feature = {
  handlers: { CustomPacks: () => ({ payBox: {}, weekTaskTaken: {} }) },
};
