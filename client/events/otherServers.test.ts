/** The events on servers that push in another order, later, or less than the one beside this client. */
import { expect, test } from 'vitest';
import { codeOf, type JsonName } from '#protocol/calls';
import { fromUtf8 } from '#protocol/utf8';
import { diceTasks, LAP_COUNTER } from '#rules/dice';
import { TILES_A_FLOOR, tileStatus } from '#rules/dig';
import { CELLS, cellStatus } from '#rules/pavilion';
import { itemType, secondsADay } from '#server/core/index';
import { type Game, openBoxes, openLanterns, openPavilion, purses, startGame, tapEntry } from '#testing';
import { changeAnswer } from '#testing/standIns';
import { zillionaire } from './dice/record.ts';
import { relic } from './dig/record.ts';
import { golden } from './lanterns/record.ts';
import { pavilion } from './pavilion/record.ts';

/**
 * An id meant to have no entry in this client's prize tables.
 */
const UNKNOWN = 999_999;
const { voucher, luckyEggCoin, tiePickaxe } = itemType;

/** Makes the next reply of a call arrive after the push that follows it. */
function overtake(game: Game, call: JsonName): Game {
  let held: Uint8Array | undefined;
  // The hook returns the frames to deliver in place of the one that came. A reply R followed by a
  // push P becomes nothing for R, then P and R together.
  game.network.toClient = (frame, code) => {
    if (code === codeOf(call)) {
      held = frame;
      return [];
    }
    // The held reply leaves only with the next frame, so the call must be one that is followed by
    // a push.
    const frames = held ? [frame, held] : [frame];
    held = undefined;
    return frames;
  };
  return game;
}

/**
 * Starts an account with vouchers and egg coins granted beforehand and opens an event from its
 * main screen button.
 */
const at = (account: 'stage150' | 'stage1000' | 'stage8600', button: Parameters<typeof tapEntry>[1]) =>
  tapEntry(
    startGame({ account, prepare: (context) => context.grant([[voucher, 1000], [luckyEggCoin, 10]]) }),
    button,
  ).wait(0.7);

test.each<[JsonName, string, () => Game, (game: Game) => Game]>([
  ['LightLanterns', '点五盏', () => openLanterns(5), (game) => game.tap('btn_five')],
  ['OpenPavilionCell', 'x0', () => openPavilion(5), (game) => game.tapNth('btn_cell', 7)],
  ['HitEgg', 'x10', () => at('stage8600', 'btn_Smasheggs'), (game) => game.tap('btn_ten')],
  [
    'VoucherPurchase',
    '限购次数:2/3',
    () => at('stage150', 'btn_journey').tap('btn_packs'),
    (game) => game.tapText('0.68￥').tap('btnOK'),
  ],
  [
    'VoucherPurchase',
    '限购次数9/10',
    () => at('stage1000', 'btn_zillionaire').tap('btn_regalGift'),
    (game) => game.tapText('1.28元').tap('btnOK'),
  ],
])('a push that overtakes the reply to %s counts nothing twice: %s', (call, shown, open, act) => {
  // The game is opened before the hook is set, so the traffic of opening keeps its order and only
  // the tested call is overtaken.
  const game = act(overtake(open(), call)).acceptReward().wait(0.5);
  // If the reply and the push both booked the same cost or prize, the client's purse would part
  // from the server's here.
  expect(purses(game).client).toEqual(purses(game).server);
  expect(game.sees(shown)).toBe(true);
});

test('at midnight the daily tasks begin anew without a push, and the laps of the dice board stay', () => {
  const game = openLanterns(0);
  const progress = { num: 5, hasTaken: true };
  golden.update({ taskProcesses: { 1: progress, 2: progress } });
  zillionaire.update({ taskProcesses: { 24: progress, 25: progress, [LAP_COUNTER]: progress } });
  // Both pushes that could bring the new day's tasks are withheld, so the client has to reset them
  // by itself.
  const pushes = [codeOf('JinLongData'), codeOf('DiceBoard')];
  game.network.toClient = (frame, code) => pushes.includes(code) ? [] : [frame];
  game.server.moveClock(secondsADay);
  game.wait(2);
  // Task 1 restarts at 1 because the new day's login already counts for it; task 2 restarts at 0.
  expect(golden.record.taskProcesses).toMatchObject({ 1: { num: 1, hasTaken: false }, 2: { num: 0 } });
  expect(zillionaire.tasks(diceTasks.daily).map(({ progress }) => progress).slice(0, 2)).toEqual([1, 0]);
  // The lap counter sits among the same task processes but isn't daily, so its 5 must outlive
  // midnight.
  expect(zillionaire.laps).toBe(5);
});

test('claimed rewards of the dice pass are off the list without a push', () => {
  const game = startGame({
    account: 'stage1000',
    prepare: (context) => context.grant([[itemType.diceScore, 16]]),
  });
  // Only DiceBoard frames whose text mentions endTime are dropped; others of that code still pass.
  // The text is read from the fifth byte on.
  game.network.toClient = (frame, code) =>
    code === codeOf('DiceBoard') && fromUtf8(frame.subarray(4)).includes('endTime') ? [] : [frame];
  tapEntry(game, 'btn_zillionaire').tap('btn_plutocracy').tap('btn_getAll').acceptReward();
  expect(zillionaire.record.simpleReward).toEqual([1]);
});

test('over a slow connection the automatic mode opens no cell of the pavilion twice', () => {
  const game = openPavilion(12, { finalTreasure: itemType.zmCoin });
  // The delay is close to the 0.5 seconds between two automatic openings, so the next one can come
  // due before the record shows the last.
  game.network.latency = 0.4;
  game.tap('btn_auto');
  game.until(() => {
    // Checked at each step of the wait, so that even a passing message about an opened cell fails
    // the test. The run ends when the keys are used up.
    expect(game.sees('宝箱已开启')).toBe(false);
    return game.sees('玄黄密钥不足');
  }, 60);
  // Proves that cells were really opened, since a mode that did nothing would show no such message
  // either.
  expect(pavilion.record.treasure.filter(({ status }) => status === cellStatus.opened)).not.toEqual([]);
});

test('over a slow connection the automatic mode opens nothing on a tenth floor', () => {
  // Only cell 0 is closed, so it must hold the chosen prize, and a single key leads from floor 9
  // to the tenth.
  const treasure = Array.from({ length: CELLS }, (_, position) => ({
    id: position,
    status: position ? cellStatus.opened : cellStatus.closed,
  }));
  const game = openPavilion(5, { floor: 9, finalTreasure: itemType.zmCoin, treasure });
  game.network.latency = 0.4;
  game.tap('btn_auto').until(() => game.sees('藏宝阁10层')).wait(3);
  // One of the five keys is spent. A fourth left over would mean that the mode went on after the
  // floor changed.
  expect(game.account.items[itemType.xhKeys]).toBe(4);
});

test('over a slow connection automatic digging digs nothing twice, and asks once for the next floor', () => {
  // Bare ground, a box that one stroke opens, nine open ones, and ground that is dug.
  const tiles = Array.from({ length: TILES_A_FLOOR }, (_, index) => ({
    status: index < 2 ? tileStatus.buried : tileStatus.finished,
    quality: index > 0 && index < 11 ? 1 : 0,
    hp: index === 1 ? 10 : 0,
  }));
  const game = startGame({
    account: 'stage1000',
    prepare({ account }) {
      Object.assign(account.activities.dig?.own ?? {}, { tiles });
      account.items[tiePickaxe] = 5;
    },
  });
  tapEntry(game, 'btn_manor').tap('btn_yiji').wait(0.5);
  game.network.latency = 0.4;
  game.tap('btn_autoTrue').until(() => {
    // The first message would mean asking for the next floor too early, the second digging a tile
    // again.
    expect(game.sees('宝箱还未挖完') || game.sees('这里已经挖过了')).toBe(false);
    // Reaching floor 2 isn't enough: its first tile must be dug as well, which shows that the mode
    // carries on there.
    return relic.record.floor === 2 && relic.record.relicTreasures[0].status !== tileStatus.buried;
  }, 40);
});

test('a box opens beside one whose prize this client lacks', () => {
  const game = openBoxes(0);
  // Both answers carry the lists, so both are changed and the unknown prize is there before and
  // after the opening.
  for (const answer of ['TreasureBoxes', 'OpenBoxes'] as const) {
    changeAnswer(game, answer, ({ openList, bonusPreview }) => ({
      openList: [UNKNOWN, ...openList.slice(1)],
      bonusPreview: [{ id: UNKNOWN, received: true }, ...bonusPreview.slice(1)],
    }));
  }
  game.tapNth('btn_box', 3).acceptReward().wait(0.5);
  expect([game.findAll('strip').length, game.findAll('chest/prize').length]).toEqual([7, 1]);
  expect(game.texts('btn_refresh')).toContain('免费刷新');
});
