import type { Context } from '#server/core/index';
import { type Gallery, type GameOptions, startGame, tapEntry } from '#testing';
import { secondPlayer } from '#testing/alliance';
import { UIFriendGeneral } from './UIFriendGeneral.tsx';

const open = (options?: GameOptions) =>
  tapEntry(startGame({ account: 'stage600', ...options }), 'btn_friend').wait(0.5);
const alone = ({ account }: Context) => Object.assign(account.friends, { ids: [], gifts: [], requests: [] });

export const gallery: Gallery = {
  'friends': () => open().tapText('赠送').wait(3),
  'friends-limits': () => open({ account: 'stage8600' }),
  'friends-none': () => open({ prepare: alone }),
  'friends-recommended': () =>
    open().tap('tab_recommended').wait(0.3).tap('btn_refresh').wait(0.3).tapNth('stranger/btn_add', 0),
  'friends-requests': () => {
    const game = open();
    secondPlayer(game).ask('AddFriend', { id: 1 });
    return game.tap('tab_requests');
  },
  'friends-weChat': () => open().tap('tab_weChat'),
  'friends-card': () => open().tap('friend/head'),
  'friends-generals': () => {
    const game = startGame({ account: 'stage60' });
    UIFriendGeneral.show();
    return game;
  },
};
