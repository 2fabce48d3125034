/*
 * Pictures the window at pack 6: five chicks, one rocking egg, one whole.
 */
import type { Gallery } from '#testing';
import { goShopping } from '#testing/welfare';

export const gallery: Gallery = {
  'welfare-newcomer': () =>
    goShopping('btn_mxlb', { prepare: ({ account }) => account.newcomer.newPeoPleBox = 6 }),
};
