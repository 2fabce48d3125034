import { CampGates } from '#protocol/messages/modes/gates';
import type { Feature } from '../../core/index.ts';

/** Not built yet: only the forging materials are kept. */
export const gates: Feature = {
  handlers: {
    CampGates: (context) => CampGates.reply.create(context.counters('qinLong', 'baiHu', 'zhuQue', 'xuanWu')),
  },
};
