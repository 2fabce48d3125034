import type { Feature } from '../../core/index.ts';

/** Not built yet: the lord has no wings. */
export const wings: Feature = {
  handlers: { Wings: () => ({ WingMap: {}, expBook: 0, inUse: 0 }) },
};
