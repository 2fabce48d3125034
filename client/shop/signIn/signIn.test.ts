import { expect, test, vi } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { codeOf } from '#protocol/calls';
import { itemType, secondsADay } from '#server/core/index';
import { closeOffers, type Game, type GameOptions, startGame, tapEntry } from '#testing';
import { WeChatDouble } from '#testing/hosts/index';

function startAfter(days: number, options: GameOptions = {}): Game {
  return startGame({ account: 'stage30', prepare: ({ account }) => account.signIn.days = days, ...options });
}

const openAfter = (days: number, options?: GameOptions) => tapEntry(startAfter(days, options), 'btn_sign');

test('a new player signs in, gets the reward once, and is told that there is no second', () => {
  const game = openAfter(0);
  const gold = g_DataMgr.pinfo.coin;
  expect(game.sees('签到天数：0/30')).toBe(true);

  game.tap('btn_lingq').acceptReward();
  expect(game.sees('签到天数：1/30')).toBe(true);
  expect(game.findAll('ylq')).toHaveLength(1);
  expect(g_DataMgr.pinfo.coin).toBe(gold + 1000);
  expect(game.account.items[itemType.coin]).toBe(gold + 1000);
  expect(game.tap('btn_ylq').sees('没有可领取签到奖励')).toBe(true);
});

test('the red dot goes with the sign-in, and comes back at midnight', () => {
  const game = openAfter(3);
  const hasDot = () => game.get('btn_sign').find('red')?.active;
  game.tap('btn_lingq').acceptReward().tap('UIsign/btn_back').wait(0.3);
  expect(hasDot()).toBe(false);
  game.server.moveClock(secondsADay);
  game.until(hasDot);
});

test('the last day is in view, and an open window follows into the next round', () => {
  const game = openAfter(29).wait(0.5);
  const listFoot = game.get('days').getWorldBox().y;
  expect(game.get('ylqbg').toWorld().y).toBeGreaterThan(listFoot);
  game.tap('btn_lingq').acceptReward();
  game.server.moveClock(secondsADay);
  game.until(() => game.sees('签到天数：0/30') && game.find('btn_lingq'));
});

test('a lost reply is made good by the next login', () => {
  const game = openAfter(0);
  const gold = g_DataMgr.pinfo.coin;
  game.network.swallow(codeOf('SignIn'));
  game.tap('btn_lingq').until(() => game.find('btn_ylq'), 30);
  expect(g_DataMgr.pinfo.coin).toBe(gold + 1000);
});

test('the window offers itself once a day', () => {
  const game = startAfter(0, { offers: true });
  expect(closeOffers(game)).toContain('UIsign');
  game.reload();
  expect(closeOffers(game)).not.toContain('UIsign');
});

test('WeChat is asked for a reminder until it has answered, and never holds up the sign-in', () => {
  const host = new WeChatDouble().script('requestSubscribeMessage', 'fails');
  const game = openAfter(0, { host });
  const http = vi.spyOn(game.server, 'http');
  for (let day = 1; day <= 3; day++) {
    game.tap('btn_lingq').acceptReward().server.moveClock(secondsADay);
    game.wait(5);
  }
  expect(game.account.signIn.days).toBe(3);
  expect(host.asked('requestSubscribeMessage')).toHaveLength(2);
  expect(http.mock.calls.filter(([, url]) => url.endsWith('/subscribe'))).toHaveLength(1);
});
