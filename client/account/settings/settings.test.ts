/*
 * Plays the account windows as a player would and compares both ends: what the client shows or
 * holds, and what the account on the test server has kept. A test opens a window, taps through it
 * and reads the result, often after a reload that starts the client again on the same account. The
 * host doubles supply what a platform would, such as club progress, a shortcut button or a
 * scripted failure. Where a reply is lost or stood in, the client has to follow what the server
 * says or has done, not its own guess.
 */
import { describe, expect, test } from 'vitest';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { vv } from '#core/vv';
import { itemType } from '#server/core/index';
import { featureServices } from '#shared/featureServices';
import { type Game, type GameOptions, loseReply, startGame, tapEntry } from '#testing';
import { standInReply } from '#testing/standIns';
import {
  ByteDanceDouble,
  type HostDouble,
  HuaweiDouble,
  startIn,
  VivoDouble,
  WeChatDouble,
} from '#testing/hosts/index';
import { review } from './review.ts';

const account = 'stage60';

/**
 * `options` are spread last, so an `account` in them would replace the usual one.
 */
function open(entry: Parameters<typeof tapEntry>[1], host?: HostDouble, options: GameOptions = {}): Game {
  const game = host ? startIn(host, { account, ...options }) : startGame({ account, ...options });
  tapEntry(game, entry);
  return game.wait(0.3);
}

/**
 * The server's side of the balance. `g_DataMgr.pinfo.yxCoin` is the client's, and a payment must
 * show in both.
 */
const jadeOf = (game: Game) => game.account.items[itemType.yxCoin];

describe('the settings panel', () => {
  test('switches at once, and keeps the switches though the page is closed over it', () => {
    const game = open('btn_set');
    // A function, because the three values must be read afresh after each tap and after the
    // reload.
    const switches = () => [!!game.device.music, vv.gameMgr.soundValue, PDA.genneralSkill.piaozi];
    // The open panel holds one pause of the game, and closing it must give that back: 1 here, 0 at
    // the end.
    expect([switches(), controllers.g_gameContol?._pauseCount]).toEqual([[true, true, true], 1]);
    game.tap('checkMusic').tap('checkSound').tap('btn_piaozi');
    expect(switches()).toEqual([false, false, false]);
    // `btn_close` has not been tapped yet, so keeping the switches may not depend on closing the
    // panel.
    tapEntry(game.reload(), 'btn_set');
    expect(switches()).toEqual([false, false, false]);
    game.tap('checkMusic').tap('btn_close');
    expect([switches(), controllers.g_gameContol?._pauseCount]).toEqual([[true, false, false], 0]);
    expect([game.find('btn_gm'), game.find('btn_zxzh')]).toEqual([undefined, undefined]);
  });

  test('redeems a gift code, and keeps one that the server rejects', () => {
    const game = open('btn_set').tap('btn_dhm').tap('btn_fs');
    const jade = jadeOf(game);
    expect(game.sees('请输入合法的兑换码')).toBe(true);
    game.type('inputNode', 'WRONG').tap('btn_fs');
    // A rejected code stays in the field to be corrected, while an accepted one empties it, as the
    // last check shows.
    expect([game.sees('兑换码不存在'), game.get('inputNode').getString()]).toEqual([true, 'WRONG']);
    game.type('inputNode', 'daji666').tap('btn_fs').acceptReward();
    expect([g_DataMgr.pinfo.yxCoin, jadeOf(game), game.get('inputNode').getString()]).toEqual([
      jade + 666,
      jade + 666,
      '',
    ]);
  });

  test('takes feedback on WeChat', () => {
    // The paths tell this field and this button from those of the gift code, which are called
    // `inputNode` and `btn_fs` too.
    const game = open('btn_set', new WeChatDouble()).tap('set/btn_gm').type('xyTxt/inputNode', '鸡太多').tap(
      'xyTxt/btn_fs',
    );
    expect(game.account.settings.feedback).toMatchObject([{ content: '鸡太多' }]);
  });

  test('deletes the account on Huawei, after a question', () => {
    const game = open('btn_set', new HuaweiDouble()).tap('btn_zxzh').tap('btnCancel');
    // Read before the deletion, because the reload must bring an account with a different id.
    const { id } = game.account;
    game.tap('btn_zxzh').tap('btnOK');
    expect(game.sees('账号注销成功')).toBe(true);
    expect(game.reload().account.id).not.toBe(id);
  });
});

describe('renaming', () => {
  // Opens the dialog through the shared service, without the settings panel. `items` is replaced
  // as a whole, so `jade` is all that the account owns.
  function openRename(jade: number, name = '阿斗'): Game {
    const game = startGame({
      prepare: ({ account }) => Object.assign(account, { name, items: { [itemType.yxCoin]: jade } }),
    });
    featureServices.openRename?.();
    return game;
  }

  test('needs 100 jade and a name that the server takes', () => {
    // One jade short: `confirm` checks the price before it looks at the name.
    expect(openRename(99).type('inputNode', '玄德').tap('btn_edit').sees('妖鸡玉不足')).toBe(true);
    const game = openRename(100);
    // With an empty field and nothing drawn, the dialog itself refuses. `<b>` gets past that check
    // and is refused only in answer to the request, which must leave the 100 jade alone.
    expect(game.tap('btn_edit').sees('您的昵称不合法请重新输入')).toBe(true);
    expect(game.type('inputNode', '<b>').tap('btn_edit').sees('不能使用的字符')).toBe(true);
    expect([g_DataMgr.pinfo.yxCoin, game.account.name]).toEqual([100, '阿斗']);
  });

  test('promises nobody a free name, and takes what the server says', () => {
    expect(openRename(99, '').type('inputNode', '玄德').tap('btn_edit').sees('妖鸡玉不足')).toBe(true);
    const game = openRename(250, '').type('inputNode', '玄德');
    expect(game.texts('btn_edit')).toContain('100');
    // The reply charges 150 although the button says 100. From 250 jade, 100 must remain; a client
    // that subtracted its own price would show 150.
    standInReply(game, 'SetUserInfo', { Name: '玄德', HeadIcon: '', YxCoin: 150 });
    expect(game.tap('btn_edit').wait(0.1).find('vieweditName')).toBeUndefined();
    expect(g_DataMgr.pinfo.yxCoin).toBe(100);
  });

  test('is over when the name has come although the reply was lost', () => {
    const game = openRename(100, '').type('inputNode', '玄德');
    // Without a reply, the request's callback cannot hide the dialog. That is left to `renamed`,
    // once the nickname equals the name that was asked for.
    loseReply(game, () => game.tap('btn_edit'));
    expect([g_DataMgr.pinfo.nickname, game.find('vieweditName')]).toEqual(['玄德', undefined]);
  });

  test('sends the drawn name unless another was typed, and charges each', () => {
    const game = openRename(250);
    const drawn = game.tap('btn_random').get('inputNode').getString();
    // An emptied field does not discard the draw: `confirm` falls back on the last candidate.
    game.type('inputNode', '').tap('btn_edit');
    expect([game.account.name, game.find('vieweditName')]).toEqual([drawn, undefined]);
    featureServices.openRename?.();
    // Now the typed name wins over the drawn one. Two renames at 100 each leave 250 - 200 = 50.
    game.tap('btn_random').type('inputNode', '玄德').tap('btn_edit');
    expect([g_DataMgr.pinfo.nickname, g_DataMgr.pinfo.yxCoin, jadeOf(game)]).toEqual(['玄德', 50, 50]);
  });
});

describe('the game club', () => {
  test("shows the host's progress, and pays each task that is done", () => {
    const host = Object.assign(new WeChatDouble(), { clubActivity: { 1: 1, 6: 2, 4: 2 } });
    const game = open('btn_gameHub', host).tap('btn_gift').acceptReward().tap('tab_task');
    // Progress is not capped at its target, so 2 out of 1 reads `2/1`.
    expect(game.texts('tasks')).toEqual(expect.arrayContaining(['2/1', '0/1', '2/3']));
    // The list is taken once and walked backwards, so no tap needs a new search after a row has
    // changed.
    for (const button of game.findAll('btn_get').reverse()) game.tap(button);
    expect([game.acceptReward().account.perks.clubTaken, game.findAll('mr_3').length]).toEqual([[1, 2], 1]);

    // This button belongs to the host and not to the game's nodes. Tapping it must close the
    // window, and the button must go with it.
    host.buttons.get('gameClub')?.tap();
    expect([game.find('UIGameHub'), host.buttons.has('gameClub')]).toEqual([undefined, false]);
  });

  test('calls for its gift until the server or a claim says that it is taken', () => {
    const game = open('btn_gameHub', Object.assign(new WeChatDouble(), { clubActivity: { 1: 1 } }));
    const dots = () => [!!game.find('btn_gameHub/red'), !!game.find('tab_home/red')];
    // The reply has to be in place before `getWxReview` asks for the state. `wait` returns the
    // game, which is truthy, so the result is that of `dots()`.
    const say = (miniGameGift: boolean) => {
      const miniGameComment = { askTimes: 0, commented: false, askToday: false };
      standInReply(game, 'ReviewState', { miniGameGift, collected: false, miniGameComment });
      review.getWxReview();
      return game.wait(0.1) && dots();
    };
    expect([say(true), say(false)]).toEqual([[false, false], [true, true]]);
    game.tap('btn_gift').acceptReward();
    expect(dots()).toEqual([false, false]);
  });

  test('asks for its permission once, and stays shut when the host fails', () => {
    // The refused permission still lets the window open, with a hint, and the second opening must
    // not ask the host again.
    const host = new WeChatDouble().script('authorize', 'fails');
    const game = open('btn_gameHub', host).tap('UIGameHub/btn_back');
    tapEntry(game, 'btn_gameHub');
    expect([game.sees('未授权不可领取奖励'), !!game.find('UIGameHub'), host.asked('authorize').length])
      .toEqual([true, true, 1]);
    // When the club data itself fails, there is nothing to show and the window must not appear.
    expect(open('btn_gameHub', new WeChatDouble().script('getGameClubData', 'fails')).find('UIGameHub'))
      .toBeUndefined();
  });
});

describe('the one reward', () => {
  // `claim` is passed as a function because the balance has to be read before it runs. The 100
  // jade must reach the account and the client alike.
  function expectReward(game: Game, claim: () => void): void {
    const jade = jadeOf(game);
    claim();
    expect([jadeOf(game.acceptReward()), g_DataMgr.pinfo.yxCoin]).toEqual([jade + 100, jade + 100]);
  }

  test("is paid once for vivo's shortcut", () => {
    const host = new VivoDouble();
    const game = open('btn_vivoGame', host);
    // Looks the button up on each call, since the window opened after the reload may have put up
    // another.
    const add = () => host.buttons.get('shortcut')?.tap();
    expectReward(game, add);
    tapEntry(game.reload(), 'btn_vivoGame');
    add();
    expect(game.wait(0.3).sees('已领取奖励')).toBe(true);
  });

  test("is paid for Huawei's shortcut only when that was added", () => {
    const game = open('btn_vivoGame', new HuaweiDouble().script('installShortcut', 'fails')).tap(
      'btn_gameClub',
    );
    // The scripted failure meets the first tap only. The reward stays open, and the second tap
    // earns it.
    expect(game.account.perks.sideTaken).toBe(false);
    expectReward(game, () => game.tap('btn_gameClub'));
  });

  test('reads as taken in the open window, though the reply was lost', () => {
    const vivo = new VivoDouble();
    const hub = open('btn_vivoGame', vivo);
    // The wait belongs inside the callback, so that the claim set off by the host's button runs
    // while replies are still being lost.
    loseReply(hub, () => (vivo.buttons.get('shortcut')?.tap(), hub.wait(0.1)));
    expect(hub.find('yl')).toBeDefined();
    const side = open('btn_side', new ByteDanceDouble()).tap('btn_go');
    tapEntry(side, 'btn_side');
    loseReply(side, () => side.tap('btn_lq'));
    expect(side.find('btn_lq')).toBeUndefined();
  });

  test("is paid for coming through ByteDance's side bar", () => {
    // `btn_go` leads to the side bar, and the entry must be opened once more before the reward can
    // be claimed.
    const game = open('btn_side', new ByteDanceDouble()).tap('btn_go');
    tapEntry(game, 'btn_side');
    expectReward(game, () => game.tap('btn_lq'));
    expect(game.find('btn_side')).toBeUndefined();
  });
});

test('WeChat asks for a review at the third result, once a day, from the third day on', () => {
  // Closes up to four results and returns the number of the one that brought the window: the third
  // has index 2, giving 1 + 2 = 3. If none does, `findIndex` gives -1 and the result is 0. The
  // search stops at a hit and leaves the window open.
  function asksAt(game: Game): number {
    return 1 + [1, 2, 3, 4].findIndex(() => {
      G.event.emit('battleResultClosed');
      return game.wait(0.3).find('UIReview');
    });
  }
  const game = startIn(new WeChatDouble(), {
    // The server's time counts in seconds and the device's clock in milliseconds, so a day is
    // 86,400 here and 86,400,000 in `nextDay`.
    prepare: (context) => context.account.createTime = context.now - 86_400,
  });
  function nextDay(): Game {
    // The clock must move before the reload, so that the client starts on the new day.
    game.device.clock.now += 86_400_000;
    return game.reload();
  }
  // The calls run from left to right, each on the day that the last one left: the second day is
  // too early, the third asks, a reload on the same day does not, and the fourth asks again.
  expect([asksAt(game), asksAt(nextDay()), asksAt(game.reload()), asksAt(nextDay())]).toEqual([0, 3, 0, 3]);
  // Answers the window that the last `asksAt` left open. After that, not even a new day brings
  // another.
  expect(game.tap('btnOK').acceptReward().account.perks.commented).toBe(true);
  expect(asksAt(nextDay())).toBe(0);
});
