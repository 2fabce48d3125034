/*
 * Plays the recruit hall by taps against a simulated server and checks that the client ends up
 * holding what the server's account holds. Besides plain draws it covers the rough cases: a
 * refused draw, lost replies and windows closed halfway. Where the generals matter, `stack` fixes
 * the server's next picks before the tap, and `meetAll` then clears the intros so that the reveal
 * can be read or tapped.
 */
import { expect, test, vi } from 'vitest';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIManager } from '#core/screens/UIManager';
import { type Context, secondsADay } from '#server/core/index';
import { type Game, loseReply, startGame, tapEntry } from '#testing';

/**
 * `change` runs after the defaults, so a test can override them. The 1000 of item 2 pays for the
 * purchases in the tests below, at 240 a token.
 */
function hall(tokens: number, change?: (account: Context['account']) => void): Game {
  const game = startGame({
    prepare({ account }) {
      Object.assign(account.items, { 7: tokens, 2: 1000 });
      change?.(account);
    },
  });
  return tapEntry(game, 'btn_zm');
}

/** Makes the server draw these generals next. */
function stack(game: Game, ids: number[]): void {
  // The fixed picks are queued and used up one by one; after the last, the real pick answers
  // again.
  const pick = vi.spyOn(game.edit(({ chance }) => chance), 'pick');
  for (const id of ids) pick.mockReturnValueOnce({ id });
}

/** Taps the intros away, waits until the reveal takes taps, and tells whom it met. */
function meetAll(game: Game): string[] {
  const met: string[] = [];
  game.until(() => game.find('getCard/card')).wait(0.5);
  while (game.find('getNCard')) {
    // A draw has at most ten cards and so at most ten intros. An eleventh means that a tap did not
    // close one, and the loop would never end.
    if (met.length === 10) throw new Error(`More than ten cards: ${met.join(', ')}.`);
    met.push(game.get('getNCard/name').getString());
    game.tap('getNCard/hbg').wait(0.3);
  }
  game.until(() => game.find('getCard/btn_true'));
  return met;
}

function expectAsOnServer({ account }: Game): void {
  // Entries without a getType are left out, since the account has no counterpart for them. The
  // comparison minds the order: integer keys of an object come in ascending order, so the client's
  // list must be sorted by id too.
  const held = g_DataMgr.generalSaveArr.filter(({ getType }) => getType).map((
    { id, chipNum },
  ) => [id, chipNum]);
  expect(held).toEqual(
    Object.values(account.generals.owned).map((general) => [general?.wjId, general?.chipNum]),
  );
  const { zmCoin, yxCoin, jjCoin } = g_DataMgr.pinfo;
  expect([zmCoin, yxCoin, jjCoin, g_DataMgr.signData.dailyFree])
    .toEqual([account.items[7], account.items[2], account.items[5], account.recruit.dailyFree]);
}

// The 3 seconds of waiting with the intro open show that the card stays face down until the intro
// is tapped away, as its name must not be readable yet.
test('the free draw introduces a new general before his card turns, and is back the next day', () => {
  const game = hall(0);
  stack(game, [9]);
  game.tap('btn_once').until(() => game.find('getNCard')).wait(3);
  expect(game.texts('getCard')).not.toContain('关羽');
  expect(meetAll(game)).toEqual(['关羽']);
  expect(game.texts('getCard')).toEqual(expect.arrayContaining(['关羽', '新']));
  game.tap('getCard/hbg');
  expectAsOnServer(game);
  expect([game.find('oneRed'), game.get('oneLa').getString()]).toEqual([
    undefined,
    expect.stringMatching(/^\d+:\d+:\d+后免费$/),
  ]);

  // A day later the free draw must return while the hall is still open, without a new login.
  game.server.moveClock(secondsADay);
  game.until(() => game.sees('本次免费'));
  expect(game.tap('UIZhaomu/btn_back').find('UIZhaomu')).toBeUndefined();
  // The hall pauses the battle while it is open, so closing it has to bring the count back to
  // zero.
  expect(controllers.g_gameContol?._pauseCount).toBe(0);
});

test.each<[string, number[], string[]]>([
  ['three new generals, one of them twice', [1, 9, 2, 10, 9, 3, 1, 13, 1, 2], ['关羽', '周瑜', '赵云']],
  ['one general ten times', Array(10).fill(9), ['关羽']],
])('a ten draw of %s introduces each new general once, and credits every card', (_, ids, newcomers) => {
  // General 1 is marked as exchanged, so his three cards in the first row turn into the ×300 of
  // the message. The second row has no card of his, and the message must stay away.
  const game = hall(12, ({ generals }) => Object.assign(generals.owned[1] ?? {}, { isDuiHuan: 1 }));
  stack(game, ids);
  expect(meetAll(game.tap('btn_ten')).sort()).toEqual(newcomers.sort());
  const names = game.wait(1.5).findAll('getCard/card').map((card) => game.texts(card)[0]);
  expect(names.sort()).toEqual(ids.map((id) => G.gc.hero[id].name).sort());
  expect(g_DataMgr.pinfo.zmCoin).toBe(2);
  expectAsOnServer(game);
  expect(game.tap('getCard/hbg').wait(0.2).sees('武将卡已自动兑换成鸡魂币×300')).toBe(ids.includes(1));
});

// 18 tokens less 10 and 1 leave 7, so the next ten draw lacks 3. Buying them costs 3 × 240 = 720,
// which leaves 280 of the 1000, and the draw then uses up all 10 tokens.
test('the reveal draws again by itself, and offers the tokens that are missing', () => {
  const game = hall(18, ({ recruit }) => recruit.dailyFree = 0);
  meetAll(game.tap('btn_ten'));
  meetAll(game.tap('getCard/btn_once'));
  expect(game.findAll('getCard/card')).toHaveLength(1);
  expect(game.tap('getCard/btn_ten').get('Putnum').getString()).toBe('3');
  game.tap('UIBuyAlert/btn_true').acceptReward();
  meetAll(game.tap('getCard/btn_ten'));
  expect([g_DataMgr.pinfo.zmCoin, g_DataMgr.pinfo.yxCoin]).toEqual([0, 280]);
  expectAsOnServer(game);
});

// The short wait is the point: all ten names can be read after 0.1 seconds only if the deck's
// animation is skipped.
test('the device remembers to skip the animation', () => {
  const game = hall(10).tap('jump').reload();
  stack(game, Array(10).fill(1));
  tapEntry(game, 'btn_zm').tap('btn_ten').wait(0.1);
  expect(game.texts('getCard').filter((text) => text === '潘凤')).toHaveLength(10);
});

test('a refused draw leaves neither a blocker nor an empty reveal', () => {
  const game = hall(30);
  meetAll(game.tap('btn_ten'));
  // Changes the server's side alone. The client still counts 20 tokens, so its own check passes
  // and the refusal comes from the server.
  game.edit(({ account }) => account.items[7] = 0);
  game.tap('getCard/btn_ten');
  expect([game.sees('招募令不足'), game.find('getCard'), game.find('obstruct')]).toEqual([
    true,
    undefined,
    undefined,
  ]);
});

// The tap on btn_glv would not get through if the hall were still blocked.
test('a draw whose reply is lost frees the hall, and its cards come with the next login', () => {
  const game = hall(10);
  loseReply(game, () => game.tap('btn_ten')).tap('btn_glv');
  expect(g_DataMgr.pinfo.zmCoin).toBe(0);
  expectAsOnServer(game);
});

// 760 is 1000 less one price of 240, so the purchase was booked exactly once.
test('tokens whose reply was lost are there after the reconnect, and not for sale once more', () => {
  const game = hall(0);
  loseReply(game, () => game.tap('btn_adzm').tap('UIBuyAlert/btn_true'));
  expect([g_DataMgr.pinfo.zmCoin, g_DataMgr.pinfo.yxCoin, game.find('UIBuyAlert')]).toEqual([
    1,
    760,
    undefined,
  ]);
});

// With a latency of 0.4, closing after 0.1 seconds comes before the reply, and the later times
// fall after it. The 10 tokens must be spent and the cards credited in each case.
test.each([0.1, 1.5, 3])('the cards are credited once when all windows close after %d s', (seconds) => {
  const game = hall(10);
  game.network.latency = 0.4;
  game.tap('btn_ten').wait(seconds);
  UIManager.hideAll();
  expect([game.wait(4).find('getCard'), game.find('getNCard'), g_DataMgr.pinfo.zmCoin]).toEqual([
    undefined,
    undefined,
    0,
  ]);
  expectAsOnServer(game);
});
