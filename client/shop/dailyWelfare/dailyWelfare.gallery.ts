import { welfareSlots } from '#rules/welfare';
import type { Gallery } from '#testing';
import { goShopping } from '#testing/welfare';

const after = (tiers: number) =>
  goShopping('btn_splb', {
    prepare: ({ account }) =>
      welfareSlots(1).slice(0, tiers).forEach((slot) => account.dailyWelfare[slot] = 1),
  }).wait(0.3);

export const gallery: Gallery = {
  'welfare-daily-first': () => after(0),
  'welfare-daily-sold-out': () => after(7),
};
