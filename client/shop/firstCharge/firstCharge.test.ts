import { expect, test } from 'vitest';
import { Genneral } from '#client/units/defenders/genneral';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { generalType } from '#rules/items';
import { itemType, secondsADay } from '#server/core/index';
import { closeOffers, type GameOptions, startGame, tapEntry } from '#testing';

const start = (newbieBox: number, options?: GameOptions) =>
  startGame({
    account: 'stage30',
    prepare(context) {
      context.account.firstCharge.newbieBox = newbieBox;
      context.grant([[itemType.voucher, 128], [generalType(23), 1]]);
    },
    ...options,
  });

test('a tier is bought, waits for an absent player, and leads to the next after its three days', () => {
  const game = tapEntry(start(40), 'btn_xsfl').tap('btn_buy').tap('btnOK').wait(1.2).tap('getBuy/block');
  const passDays = (days: number) => {
    game.server.moveClock(days * secondsADay);
    game.wait(5);
  };
  passDays(3);
  for (const code of [41, 42, 43]) {
    expect(PDA.Newbie).toMatchObject({ newbieBox: code, getNewbieAward: false });
    game.tap('btn_lq').wait(0.5);
    game.acceptReward();
    passDays(2);
  }
  expect(game.sees('1.98元')).toBe(true);
  expect(g_DataMgr.generalRecord(23)?.skinList).toContain(123002);
});

test.each([[10, '吕布'], [40, '曹操']])(
  'at the code %i the skills of %s are shown, whom the tier gives',
  (code, name) => {
    const game = tapEntry(start(code), 'btn_xsfl').tap('btn_generalInfo').wait(1);
    const [shown] = game.findAll('skillShow/genneral').map((node) => node.require(Genneral));
    expect(shown._curHero.name).toBe(name);
  },
);

test('the last claim closes the window and takes the button away', () => {
  const game = tapEntry(start(63), 'btn_xsfl').tap('btn_lq').acceptReward();
  expect(game.find('UIxsfl') ?? game.find('btn_xsfl')).toBeUndefined();
});

test.each([[10, true], [0, false]])('with the code %i the box offers itself: %s', (code, expected) => {
  expect(closeOffers(start(code, { offers: true })).includes('UIxsfl')).toBe(expected);
});
