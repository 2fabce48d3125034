/*
 * Checks the stage limits in the road's table, then plays claims and a purchase through a started
 * game. `onTheRoad` fills the account before the game starts, so that the login brings the claims
 * into `PDA.Treasure`. The tests then compare what the screen shows with the balance and the red
 * dot.
 */
import { expect, test } from 'vitest';
import { roadSections } from '#content/tables/modes/road';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { startGame, tapEntry } from '#testing';

/** A game in which the free rewards of so many sections have been taken. */
const onTheRoad = (gkNum: number, sectionsDone = 0) =>
  startGame({
    account: 'stage30',
    prepare(context) {
      context.account.gkNum = gkNum;
      context.grant([[49, 100]]);
      // The ids of the first section serve for the others too, because ids number the rows within
      // their section.
      for (const claims of context.account.road.slice(0, sectionsDone))
        claims.simpleReward = roadSections[0].map(({ id }) => id);
    },
  });

test('the sections follow each other from stage 4 to 45800', () => {
  expect(roadSections.map((rows) => [rows[0].levelid, rows[101].levelid]).flat())
    .toEqual([
      4,
      3000,
      3030,
      6060,
      6090,
      9120,
      9150,
      12_180,
      12_210,
      15_240,
      15_300,
      25_400,
      25_500,
      35_600,
      35_700,
      45_800,
    ]);
});

test('a reached row pays once, and its chest after the section is bought', () => {
  const game = tapEntry(onTheRoad(10), 'btn_map').wait(0.5);
  const { yxCoin } = g_DataMgr.pinfo;
  const freeSide = (row: number) => game.findAll('simpleReward/btn_get')[row - 1];
  expect(game.tap(freeSide(2)).sees('未达到通关条件')).toBe(true);
  game.tap(freeSide(1)).acceptReward();
  expect(game.tap(freeSide(1)).sees('已领取奖励')).toBe(true);
  // With row 1 taken and no chests bought, the search moves on to row 2, which stage 10 hasn't
  // reached.
  expect(PDA.Treasure.checkGetAwardRed()).toBe(false);

  game.tap('btn_buy').tap('btnOK').until(() => game.find('getBuy/djdestroy')).tap('getBuy/block');
  // The purchase gives the section chest states, so row 1 has something to claim again.
  expect(PDA.Treasure.checkGetAwardRed()).toBe(true);
  game.tap('seniorReward/btn_get').acceptReward();
  expect(g_DataMgr.pinfo).toMatchObject({ yxCoin: yxCoin + 30 + 50, voucher: 100 - 68 });
  expect([game.texts('btn_buy'), game.tap('btn_section2').texts('btn_buy')]).toEqual([
    ['已购买'],
    ['0.78元'],
  ]);
});

test('the tab of each section with rewards has a dot, and the bar stops at the end of its section', () => {
  const game = tapEntry(onTheRoad(6500, 1), 'btn_map').wait(0.5);
  expect(game.texts('passPoints')).toEqual(['3000/3000']);
  const dotted = (section: number) => game.find(`btn_section${section}/red`) !== undefined;
  // Stage 6500 lies in section 3: the first is claimed, two and three have rewards waiting, and
  // the fourth begins only at 9150.
  expect([1, 2, 3, 4].map(dotted)).toEqual([false, true, true, false]);
});

// Section 2 begins at 3030, so one stage decides the first two cases. At 20,000 section 6 has been
// reached, but the search ends after the fifth.
test.each([[3029, 1, false], [3030, 1, true], [20_000, 5, false]])(
  'at stage %i with %i sections done, the red dot shines: %s',
  (stage, sectionsDone, shines) => {
    onTheRoad(stage, sectionsDone);
    expect(PDA.Treasure.checkGetAwardRed()).toBe(shines);
  },
);
