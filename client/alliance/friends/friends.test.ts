import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { Tool } from '#core/Tool';
import { GIFT_GOLD } from '#server/alliance/friends/index';
import { itemType, secondsADay } from '#server/core/index';
import { type Game, startGame, tapEntry } from '#testing';
import { secondPlayer } from '#testing/alliance';

const open = (game: Game) => tapEntry(game, 'btn_friend').wait(0.5);

test('two accounts become friends, give each other gold, duel, and part', () => {
  const game = open(startGame({ account: 'stage30' }));
  const second = secondPlayer(game);
  expect(game.sees('暂时没有好友')).toBe(true);
  game.tap('tab_recommended').wait(0.3).tapNth('stranger/btn_add', 0).until(() => game.sees('等待同意'));
  second.ask('AcceptAddFriend', { id: 1 });
  second.ask('SendFriendGold', { id: 1 });

  const gold = g_DataMgr.pinfo.coin;
  game.tap('tab_friends').wait(0.3).tapText('领取').acceptReward().tapText('赠送').wait(0.3);
  expect(g_DataMgr.pinfo.coin - gold).toBe(GIFT_GOLD);
  expect(game.sees('已送')).toBe(true);
  expect(second.ask('GetFriendGold', { id: 1 }).coin).toBe(GIFT_GOLD);

  game.tap('friend/head').wait(0.5).tap('btn_delFriend').tap('btnOK').until(() => game.sees('暂时没有好友'));
  expect(second.ask('FriendList', {}).friendList).toEqual([]);

  second.ask('AddFriend', { id: 1 });
  game.tap('tab_requests').wait(0.3).tap('btn_accept').until(() => game.sees('暂时没有申请'));
  game.tap('tab_friends').wait(0.3);
  expect(game.sees('已送'), 'a new friendship gives no second gift').toBe(true);
  game.tap('btn_duel').until(() => game.find('zgpk'));
});

test('one tap collects all gifts and counts one for each friend, and the next day brings new ones', () => {
  const game = startGame({ account: 'stage150' });
  const { ids, gifts } = game.account.friends;
  const gold = g_DataMgr.pinfo.coin;
  Tool.jumpTo(10401);
  game.wait(0.5).tap('btn_giftAll').acceptReward();
  expect(g_DataMgr.pinfo.coin - gold).toBe(gifts.length * GIFT_GOLD);
  expect(game.account.actions.friendGift).toBe(ids.length);
  expect(game.find('red_friends')).toBeUndefined();

  game.server.moveClock(secondsADay);
  game.until(() => game.find('red_friends'), 60);
});

test('the first refresh of a day is free, and the next costs jade', () => {
  const game = open(
    startGame({ account: 'stage30', prepare: ({ account }) => account.items[itemType.yxCoin] = 30 }),
  );
  game.tap('tab_recommended').wait(0.5).tapText('免费刷新').wait(0.5);
  expect(game.find('red_recommended')).toBeUndefined();
  expect(g_DataMgr.pinfo.yxCoin).toBe(30);
  game.tap('btn_refresh').wait(0.5).tap('btn_refresh').until(() => game.sees('妖鸡玉不够'));
  expect(g_DataMgr.pinfo.yxCoin).toBe(10);
  expect(game.account.items[itemType.yxCoin]).toBe(10);
});

test.each(['btn_duel', 'friend/head'])('what %s opens stays away after the window was closed', (button) => {
  const game = open(startGame({ account: 'stage150' }));
  game.network.latency = 1;
  game.tap(game.findAll(button)[0]).tap('UIFriend/btn_back').wait(4);
  expect(game.get('layerNode').children.map(({ name }) => name)).toEqual([]);
});
