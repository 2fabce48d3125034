/** Whatever happens to replies and connections, the client ends up with what the server holds. */
import { describe, expect, test, vi } from 'vitest';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIManager } from '#core/screens/UIManager';
import { log } from '#engine';
import { purchase } from '#platform/purchase';
import { decodeReply, replyFrame } from '#protocol/calls';
import { MsgType } from '#protocol/MsgType';
import { goodsTypes } from '#rules/goods';
import { counterKeys } from '#rules/items';
import { type Context, itemType } from '#server/core/index';
import { Game, loseReply, startGame, tapEntry } from '#testing';
import { hidePrivateFields } from '#testing/plainServer';
import { bookReply } from './books.ts';
import { connection } from './connection.ts';
import { request, requestAgain, signed } from './request.ts';

const PACK = itemType.festivalPack1;

/**
 * Compares every counter in `counterKeys` with the account on the server. An item that the account
 * has no entry for counts as 0 there, so the client must hold a 0 too.
 */
function expectServersCounters({ account }: Game): void {
  const held = Object.entries(counterKeys).map(([type, key]) => [key, account.items[Number(type)] ?? 0]);
  expect(g_DataMgr.pinfo).toMatchObject({ ...Object.fromEntries(held), power: account.power });
}

const startWith = (...items: number[][]) => startGame({ prepare: (context) => context.grant(items) });

function reconnect(game: Game): Game {
  game.network.cut();
  // Right after the cut, `loadOpen` may still be true from the old login. The first 0.1 seconds
  // let the client notice the loss, so that `until` waits for the new login, and the last half
  // second leaves time for what is requested after it.
  return game.wait(0.1).until(() => connection.loadOpen).wait(0.5);
}

function buyJade(pack: number, bought: () => void): void {
  g_DataMgr.setBuyJump(true);
  purchase(goodsTypes.jade, pack, bought);
}

describe('a reply', () => {
  test('is booked without a callback, and a level that it brings uses up its experience', () => {
    const game = startGame({
      prepare: (context) => context.sendMail({ title: '礼', content: '', items: [[6, 50_000], [2003, 4]] }),
    });
    const { level } = g_DataMgr.zhugData;
    request('GetAllMailAward', {});
    expectServersCounters(game.wait(0.1));
    expect(g_DataMgr.zhugData.level).toBe(game.account.lord.level);
    // The mail must lift the lord by more than one level, so that a rise over several levels at
    // once is covered.
    expect(game.account.lord.level).toBeGreaterThan(level + 1);
  });

  test('counts once when the balances arrive before its award is shown', () => {
    const game = startWith([PACK, 1]);
    request('OpenGiftPack', { id: PACK }, (_reply, { gain }) => {
      UIManager.showPrefab('prefab/hall/getBuy', (splash) => splash.initgetAward('礼包', gain));
    });
    // The purse is asked for right behind the pack, so its balances, which already hold the award,
    // are booked while the award still waits to be accepted. Adding the gain on acceptance would
    // count it twice.
    request('GetCoin', {});
    game.wait(1.5).tap('getBuy/block').acceptReward();
    expectServersCounters(game);
  });

  test('that comes after its request was repeated is booked and shown like the second', () => {
    const game = startWith([PACK, 2], [itemType.voucher, 5000]);
    const opened = vi.fn();
    const bought = vi.fn();
    // With 3 seconds each way a reply takes 6, longer than the 5 after which the same request may
    // be sent again. The first replies thus arrive at about 6 seconds, when the second requests,
    // sent at 5.1, are already on their way.
    game.network.latency = 3;
    for (let times = 0; times < 2; times++) {
      request('OpenGiftPack', { id: PACK }, opened);
      buyJade(1, bought);
      game.wait(5.1);
    }
    expectServersCounters(game.wait(2));
    expect(opened).toHaveBeenCalledTimes(2);
    expect(bought).toHaveBeenCalledTimes(2);
  });

  test('that is overdue renews the connection, though nobody waits for it', () => {
    const game = startWith([PACK, 1]);
    // Frames with codes above 100,000 are dropped on their way to the client, the pack's reply
    // among them, while the rest still get through.
    game.network.toClient = (frame, code) => code > 100_000 ? [] : [frame];
    request('OpenGiftPack', { id: PACK });
    game.wait(5).network.mend();
    expectServersCounters(game.wait(8));
    // The server has opened the only pack although the client never saw the reply, so this 0 shows
    // that the client has caught up.
    expect(g_DataMgr.pinfo.festivalPack1).toBe(0);
  });

  test.each(['ours', 'another'])('that repeats a result on %s server is shown, and booked once', (whose) => {
    const game = startGame();
    const gkId = game.account.gkNum + 1;
    const shown = vi.fn();
    // `bookReply` knows a repeated result by the reply's `repeat` field or, if there is no such
    // field, by the request having been sent again. The two cases are there for these two ways.
    if (whose === 'another') hidePrivateFields(game);
    const result = { gkId, check: signed(gkId, 0, 0) };
    request('TryChapter', {});
    loseReply(game.wait(0.1), () => (request('ChapterEnd', result), game.wait(0.1)));
    // The login after the loss has already brought the award. The second reply must therefore hand
    // its gain to the callback for display, while only a balance may be credited.
    requestAgain('ChapterEnd', result, (_reply, { gain }) => shown(gain));
    expectServersCounters(game.wait(3));
    expect(shown).toHaveBeenCalledWith(expect.arrayContaining([[itemType.coin, expect.any(Number)]]));
  });

  // Each reply meets another condition of `needsMeaning`: a number other than 0 under a counter's
  // name, a filled record called `cost`, and a filled record whose name ends in "award" without
  // being `award` itself. No meaning may be booked for SetSource, or none of them would be
  // reported.
  test.each([{ yxCoin: 5 }, { cost: { 1: 5 } }, { extraAward: { coin: 5 } }])(
    'with %o and nothing that says what it means is an error',
    (reply) => {
      const error = vi.spyOn(log, 'error').mockReturnValue();
      bookReply('SetSource', reply, {});
      expect(error).toHaveBeenCalledOnce();
      error.mockRestore();
    },
  );
});

describe('a reconnect', () => {
  test('brings every counter, in place, and announces what has moved', () => {
    const game = startGame();
    const { pinfo } = g_DataMgr;
    const moved = vi.fn();
    G.event.on('jinPickaxe_change', moved);
    game.edit(({ account }) => Object.values(itemType).forEach((type) => account.items[type] = 7));
    expectServersCounters(reconnect(game));
    // `toBe` compares identity: the login has to write into the existing object, since whoever
    // holds a reference to it would otherwise go on reading old values.
    expect(g_DataMgr.pinfo).toBe(pinfo);
    expect(moved.mock.calls).toEqual([[7]]);
  });

  test('makes up for lost pushes, and the field follows', () => {
    const game = startGame({ account: 'stage60' });
    // Each change leaves its own trace to look for below: experience raises the lord's level, item
    // 163 brings general 63, item 602 a skin, and the removed seat takes a general off the field.
    const change = (context: Context) => {
      context.grant([[itemType.expNum, 90_000], [163, 1], [602, 1]]);
      context.account.generals.seats.pop();
    };
    loseReply(game, () => game.edit(change));
    const { lord, generals } = game.account;
    expectServersCounters(game);
    expect(game.texts('zglv')).toEqual([`lv.${lord.level}`]);
    expect(g_DataMgr.zhugData).toMatchObject({ skillPoint: lord.talent, skinHasMap: { 602: 1 } });
    expect(g_DataMgr.generalRecord(63)?.getType).toBe(1);
    // A client that only added generals and never took one off would count one too many here.
    expect(g_DataMgr.generalSaveArr.filter(({ szState }) => szState)).toHaveLength(generals.seats.length);
  });

  test('takes a claim whose reply was lost off the open window', () => {
    const game = startGame({
      account: 'stage60',
      prepare: (context) => context.sendMail({ title: '补偿', content: '', items: [[2, 100]] }),
    });
    tapEntry(game, 'btn_email');
    // The server has carried out the claim, but the client can't know that until its next login.
    // The button must then go from the window that is still open.
    loseReply(game.tapText('补偿'), () => game.tap('btn_get'));
    expectServersCounters(game);
    expect(game.find('btn_get')).toBeUndefined();
  });

  test('leaves alone what only the client knows', () => {
    const game = startGame();
    const known = { guideNum: 406, zhengtIndex: 3, isBuyJump: true };
    // `Object.assign` returns `pinfo` itself, so `mrfl` is set in the store's own `dayUItc`.
    Object.assign(g_DataMgr.pinfo, known).dayUItc.mrfl = true;
    reconnect(game);
    expect(g_DataMgr.pinfo).toMatchObject({ ...known, dayUItc: { mrfl: true } });
  });

  test('outside the battle scene keeps the generals', () => {
    const game = startGame({ account: 'stage60' });
    const { g_gameContol } = controllers;
    // Without this controller the login has to update the generals in the store alone. It is put
    // back only after the reconnect, so that the whole login runs without it.
    controllers.g_gameContol = undefined;
    game.edit((context) => context.grant([[163, 1]]));
    reconnect(game);
    controllers.g_gameContol = g_gameContol;
    expect(g_DataMgr.generalRecord(63)?.getType).toBe(1);
  });

  test('brings what two lost purchases have bought, once', () => {
    const game = startWith([itemType.voucher, 9000]);
    loseReply(game, () => {
      buyJade(1, () => {});
      game.wait(5.1);
      buyJade(2, () => {});
      game.wait(0.1);
    });
    expectServersCounters(game);
    // The first two entries belong to the packs 1 and 2 that were bought, and the third, for a
    // pack that wasn't, still holds 1.
    expect(g_DataMgr.buyData.firstPay.slice(0, 3)).toEqual([0, 0, 1]);
  });
});

test('no login lifts the lord above his last level', () => {
  // The game is built by hand, since the hook must be in place before the first login.
  const game = new Game();
  // Both logins, the first and the one after the reconnect, are rewritten to claim level 3500, and
  // each must end at 3000. `slice(4)` skips the four bytes ahead of the payload that `decodeReply`
  // reads.
  game.network.toClient = (frame, code) =>
    code === MsgType.Login
      ? [replyFrame('Login', { ...decodeReply('Login', frame.slice(4)), level: 3500 })]
      : [frame];
  game.openPage().enter();
  expect(g_DataMgr.zhugData.level).toBe(3000);
  reconnect(game);
  expect(g_DataMgr.zhugData.level).toBe(3000);
});
