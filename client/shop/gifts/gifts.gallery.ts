import { type Gallery, startGame } from '#testing';
import { WeChatDouble } from '#testing/hosts/index';
import { goShopping } from '#testing/welfare';
import { UIsharelb } from './UIsharelb.tsx';
import { UIsplb } from './UIsplb.tsx';

export const gallery: Gallery = {
  'welfare-video-pause': () => goShopping('btn_videoLb').tap('btn_lq').acceptReward().wait(0.3),
  'welfare-invites': () => goShopping('btn_sharelb', { account: 'stage600' }),
  'welfare-collect': () => goShopping('btn_Collect', { host: new WeChatDouble() }),
  'welfare-video-ladder'() {
    const game = startGame({ prepare: ({ account }) => account.platform.videoCount = 7 });
    UIsplb.show();
    return game.wait(0.5).tapNth('btn_lq', 0).acceptReward();
  },
  'welfare-invite-ladder'() {
    startGame({ account: 'stage600' });
    UIsharelb.show();
  },
};
