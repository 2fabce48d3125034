/** Servers of others use the freedom that the protocol leaves them. */
import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { request } from '#net/request';
import type { Call, ReplyOf, RequestOf } from '#protocol/calls';
import type { Draft } from '#protocol/schema';
import type { Context } from '#server/core/index';
import { lordWindow } from '#shared/lord/lordWindow';
import { type Game, startGame, tapEntry, throwAtHorse } from '#testing';
import { changeAnswer, standInReply } from '#testing/standIns';

const WOODEN_HORSE = 501101;
const DI_LU = 501501;

/**
 * Starts from the account 'stage300'. `prepare` receives the server's context, so a test can alter
 * the account's data to suit its case.
 */
function playOn(prepare?: (context: Context) => void): Game {
  return startGame({ account: 'stage300', prepare }).wait(0.5);
}

function answer<C extends Call>(
  game: Game,
  call: C,
  asked: Draft<RequestOf<C>>,
  reply: Draft<ReplyOf<C>>,
): void {
  standInReply(game, call, reply as ReplyOf<C>);
  request(call, asked);
  game.wait(0.2);
}

test('what a reset gives back counts once, wherever it stands in the reply', () => {
  const game = playOn();
  const { skinCoin, horseSoul } = g_DataMgr.pinfo;
  const skin = { gID: 501, glv: 1, gNum: 0 };
  const horseData = { sID: WOODEN_HORSE, sLv: 1, sNum: 5 };
  // Each currency comes once at the top of a reply and once inside `award`. The sum of 80 and 8 is
  // 88; counting the award twice would give 96, and the top field twice 168.
  answer(game, 'ResetSkin', { id: 501 }, { skin, skinCoin: 80 });
  answer(game, 'ResetSkin', { id: 501 }, { skin, award: { skinCoin: 8 } });
  answer(game, 'ResetMount', { id: WOODEN_HORSE }, { horseData, horseSlice: 5, horseSoul: 80 });
  answer(game, 'ResetMount', { id: WOODEN_HORSE }, { horseData, horseSlice: 5, award: { horseSoul: 8 } });
  const { pinfo } = g_DataMgr;
  expect([pinfo.skinCoin - skinCoin, pinfo.horseSoul - horseSoul]).toEqual([88, 88]);
  // The record's `sNum` and `horseSlice` name the same five shards, so the total is 5 and not 10,
  // even after two replies.
  expect(PDA.zuoqi.getzuoqi(WOODEN_HORSE)?.sNum).toBe(5);
});

test('a title with an end before all time is not owned', () => {
  const game = playOn();
  // An end of -1 lies before all time, while 0 leaves the title owned.
  answer(game, 'Titles', {}, { titleOwn: { 1000101: -1, 1000102: 0 } });
  expect([PDA.Titles.owned, PDA.Titles.titleRed(1000101), PDA.Titles.titleRed()]).toEqual([
    [1000102],
    false,
    true,
  ]);
});

test('an element whose free first row is named has not been raised', () => {
  const game = playOn();
  // Each call replaces the map of elements and then reads the red dot of the door, so the two
  // cases can share one game.
  const red = (typeIdMap: Record<number, number>) => {
    answer(game, 'FiveElements', {}, { typeIdMap });
    return lordWindow.doors.get('btn_wxTray')?.red?.();
  };
  const raised = { 1: 200002, 2: 203002, 3: 206002, 4: 209002, 5: 212002 };
  // The maps differ in element 5 alone: 212002 counts as raised, 212001 as not, and that one
  // element is enough to light the dot.
  expect([red(raised), red({ ...raised, 5: 212001 })]).toEqual([false, true]);
});

test('a miss leaves the field as it is, and a caught mount is kept with the shards that it names', () => {
  // With no mounts at the start, the final list holds just what the throws below bring in.
  const game = playOn(({ account }) => account.lord.horses = []);
  const { ropeNum } = g_DataMgr.pinfo;
  // The empty second place must not count as a horse, so the field holds one.
  const racecourseBuyStata = [{ id: DI_LU, num: 60 }, {}];
  const horseTask = [{}, { id: 110011, num: 1 }];
  answer(game, 'RanchData', {}, { racecourseBuyStata, racecourseLv: 1, horseTask });
  expect(PDA.ranch.zuoqiTaskRed()).toBe(true);
  const throwRope = (horseId: number, reply: Draft<ReplyOf<'Lasso'>>) =>
    answer(game, 'Lasso', { horseId, ropeId: 20 }, { horseId, ropeId: 20, racecourseLv: 1, ...reply });
  // A miss: the reply names neither an award nor a new field, and the horse has to stay.
  throwRope(0, {});
  expect(PDA.ranch.getHouseNum()).toBe(1);
  // Both catches name place 1. The first award has no `sNum` and must be stored with 0 shards; the
  // second names 2, and these are kept.
  throwRope(1, { award: { horseData: [{ sID: DI_LU, sLv: 1 }] } });
  throwRope(1, { award: { horseData: [{ sID: WOODEN_HORSE, sLv: 1, sNum: 2 }] } });
  expect(PDA.ranch.getHouseNum()).toBe(0);
  expect(PDA.zuoqi.horseData).toEqual([
    { sID: DI_LU, sLv: 1, sNum: 0 },
    { sID: WOODEN_HORSE, sLv: 1, sNum: 2 },
  ]);
  // Three throws cost three ropes, the miss included.
  expect(g_DataMgr.pinfo.ropeNum).toBe(ropeNum - 3);
});

test("an empty place at the dealer's stall shifts no other", () => {
  const game = playOn();
  // Slots count from 1, so the horse in the second place keeps slot 2 although the first is empty.
  answer(game, 'RanchShop', {}, { horseShopBuyStata: [{}, { id: DI_LU, num: 1 }] });
  expect(PDA.ranch.stalls).toEqual([{ id: DI_LU, num: 1, slot: 2 }]);
});

test('a catch shows the health that the horse had, and no rope is thrown at a horse that is not shown', () => {
  const game = playOn(({ account }) => account.ranch.field = [{ id: DI_LU, num: 60 }]);
  // The client does not show this horse, though the reply lists it with 60 health.
  const unknown = { id: 502701, num: 60 };
  changeAnswer(game, 'RanchData', { racecourseBuyStata: [{ id: DI_LU, num: 60 }, unknown] });
  tapEntry(game, 'btn_manor').wait(0.6).tap('btn_studfarm').wait(0.6);
  const caught = { id: DI_LU, num: 0 };
  // The reply already gives the caught horse 0 health, yet the mark over it must read 60, what it
  // had before the throw.
  changeAnswer(game, 'Lasso', { racecourseBuyStata: [caught, unknown], racecourseChangeStata: caught });
  throwAtHorse(game.tap('cao'), 0).until(() => game.sees('60', 'marks'), 1).wait(2);
  // The shown horse is gone and the other cannot be seen, so a tap on the field answers that there
  // is no mount to catch.
  expect(game.tapAt({ x: 370, y: 480 }).sees('没有可供套取的坐骑')).toBe(true);
});
