import type { Gallery } from '#testing';
import { goShopping } from '#testing/welfare';

export const gallery: Gallery = {
  'welfare-seven-days': () => goShopping('btn_sevenDay', { account: 'stage150' }),
  'welfare-seven-days-choice': () =>
    goShopping('btn_sevenDay', { prepare: ({ account }) => account.sevenDays = [2, 2, 2, 2, 2, 2, 1] })
      .tap('kelingqu7').wait(0.4).tap('item_general2'),
};
