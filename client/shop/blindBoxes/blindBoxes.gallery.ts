import type { Gallery } from '#testing';
import { goShopping } from '#testing/welfare';

const opened = (account: 'stage30' | 'stage150') =>
  goShopping('btn_manghe', { account }).tap('item1/btn_open').wait(1.6);

export const gallery: Gallery = {
  'welfare-boxes-preview': () => opened('stage30'),
  'welfare-boxes-locked': () => opened('stage150').tap('UIManghePreview/btn_back').wait(0.3),
};
