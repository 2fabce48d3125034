/** Friends: gifts of gold, friendly duels, and the buttons on a player's card. */
import { defineMainEntry } from '#core/mainEntries';
import { registerPopups } from '#core/screens/popups';
import './cardActions.tsx';
import { checkFreeRefreshRed, checkFriendRequestRed, checkGetGoldRed } from './record.ts';
import { UIFriend } from './UIFriend.ts';
import { UIFriendGeneral } from './UIFriendGeneral.tsx';

registerPopups(UIFriend, UIFriendGeneral);

defineMainEntry({
  name: 'btn_friend',
  label: '好友',
  icon: 'friend',
  open: () => UIFriend.show(),
  red: () => checkGetGoldRed() || checkFreeRefreshRed() || checkFriendRequestRed(),
  waits: checkGetGoldRed,
  events: ['FriendChange'],
});
