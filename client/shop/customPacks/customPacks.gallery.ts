import type { Gallery } from '#testing';
import { goShopping } from '#testing/welfare';

const open = () =>
  goShopping('btn_customBox', {
    prepare: ({ account }) =>
      Object.assign(account.customPacks, {
        points: 23_000,
        taken: [1],
        payBox: { 2: { times: 1, choice: [0, 1] } },
      }),
  });

export const gallery: Gallery = {
  'welfare-custom-packs': open,
  'welfare-custom-choice': () => {
    const game = open();
    return game.tap(game.findAll('btnB')[0]).wait(0.4).tapText('强化石', 'UIcustomChoice');
  },
  'welfare-custom-rebates': () => open().tap('btn_type2'),
};
