import type { Gallery } from '#testing';
import { WeChatDouble } from '#testing/hosts/index';
import { goShopping } from '#testing/welfare';

export const gallery: Gallery = {
  'welfare-video-pause': () => goShopping('btn_videoLb').tap('btn_lq').acceptReward().wait(0.3),
  'welfare-invites': () => goShopping('btn_sharelb', { account: 'stage600' }),
  'welfare-collect': () => goShopping('btn_Collect', { host: new WeChatDouble() }),
};
