/** What a player has watched a video for comes once, though the connection breaks as the video ends. */
import { g_DataMgr } from '#core/g_DataMgr';
import { describe, expect, test } from 'vitest';
import { Tool } from '#core/Tool';
import { X } from '#core/X';
import { connection } from '#net/connection';
import { type Call, codeOf } from '#protocol/calls';
import { featureServices } from '#shared/featureServices';
import type { Context } from '#server/core/index';
import { breakAt, breakBefore, type Game, type GameOptions, tapEntry } from '#testing';
import { client, PublisherDouble, startIn, WeChatDouble } from '#testing/hosts/index';
import { countVideo } from './videoReports.ts';

const claims: { call: Call; button: string; account?: GameOptions['account']; open(game: Game): unknown }[] =
  [
    { call: 'LuckyDraw', button: 'btn_videocj', open: (game) => tapEntry(game, 'btn_spcj') },
    { call: 'UpdateShopData', button: 'btn_refresh', open: (game) => tapEntry(game, 'btn_heis') },
    {
      call: 'VideoGiftAward',
      button: 'btn_lq',
      account: 'stage60',
      open: (game) => tapEntry(game, 'btn_videoLb'),
    },
    { call: 'RenewRanchShop', button: 'btn_refresh', open: () => Tool.jumpTo(20007) },
    { call: 'RefreshStarSoulShop', button: 'btn_refresh', open: () => featureServices.openStarSoulShop?.() },
  ];

const mishaps: Record<string, (game: Game, call: Call) => void> = {
  'before it ends'({ network, device }) {
    network.up = false;
    network.cut();
    device.clock.after(3, () => network.up = true);
  },
  'on the way to the server': (game, call) => breakBefore(call)(game),
  'on the way back': (game, call) => breakAt(call)(game),
};

const withoutSkips = ({ account }: Context) => account.platform.jumpAdNum = 0;

describe.each(claims)('$call', ({ call, button, account = 'stage2000', open }) => {
  test.each(Object.keys(mishaps))('is paid once when the connection breaks %s', (mishap) => {
    const host = new WeChatDouble();
    const game = startIn(host, { account, prepare: withoutSkips });
    const code = codeOf(call);
    open(game);
    game.wait(0.5).tap(button).until(() => host.playing);
    mishaps[mishap](game, call);
    let paid = 0;
    const { toClient } = game.network;
    game.network.toClient = (frame, sent) => {
      if (sent === code) paid++;
      return toClient(frame, sent);
    };
    host.endVideo({ isEnded: true });
    game.wait(0.5).until(() => connection.loadOpen).wait(2);
    const counts = [game.account.platform.videoCount, g_DataMgr.starSaverData.videoCount];
    expect({ paid, counts }).toEqual({ paid: 1, counts: [1, 1] });
  });
});

function watch(game: Game, host: WeChatDouble): void {
  X.lookVideoAd('幸运抽奖', () => {});
  game.until(() => host.playing);
  host.endVideo({ isEnded: true });
}

/** What the server and the client have counted. */
const videoCounts = (game: Game) => [game.account.platform.videoCount, g_DataMgr.starSaverData.videoCount];

test('two videos in a row count twice, though the report of the first is still on its way', () => {
  const host = new WeChatDouble();
  const game = startIn(host, { prepare: withoutSkips });
  game.network.latency = 1;
  for (let video = 0; video < 2; video++) watch(game, host);
  expect(videoCounts(game.wait(5))).toEqual([2, 2]);
});

test.each(Object.entries({ 'on the way to the server': breakBefore, 'on the way back': breakAt }))(
  'four videos count once each, though two of their reports break the connection %s',
  (_, breakBy) => {
    const host = new WeChatDouble();
    const game = startIn(host, { prepare: withoutSkips });
    for (let mishap = 0; mishap < 2; mishap++) {
      breakBy('VideoCommonData')(game);
      watch(game, host);
      watch(game, host);
      game.wait(1.1);
    }
    expect(videoCounts(game.wait(10))).toEqual([4, 4]);
  },
);

test('what one player has watched a video for is not claimed for another, to whose account the SDK switches', () => {
  const game = startIn(new PublisherDouble(), { account: 'stage60' });
  breakBefore('VideoCommonData')(game);
  g_DataMgr.starSaverData.videoCount++;
  countVideo(false);
  client.loadIngSDK('another token', 'another');
  game.wait(10);
  expect([g_DataMgr.pinfo.playerId, videoCounts(game)]).toEqual([2, [0, 0]]);
});
