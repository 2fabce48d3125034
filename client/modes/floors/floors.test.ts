/*
 * Plays the tower through its windows against a test server: building, moving, collecting and
 * upgrading. `openTower` seeds the server's account before login and enters by the main screen's
 * button, so the checks cover what is drawn, the client's store and, in places, the server's
 * account. Work time is seeded as a start time in the past, which fills the boxes without waiting.
 */
import { expect, test } from 'vitest';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { type Game, loseReply, startGame, tapEntry } from '#testing';
import { checkJubaoTowerRed } from './tower.ts';

/** `ids` begin with the lowest floor; all have worked for `seconds`. */
function openTower(ids: number[], { seconds = 0, level = 1, stone = 0, wood = 0 } = {}): Game {
  const game = startGame({
    prepare({ account, now }) {
      account.floors.seats = ids.map((id) => ({ id, level, since: now - seconds }));
      Object.assign(account.items, { 3: stone, 4: wood });
    },
  });
  tapEntry(game, 'btn_cz');
  return game.wait(0.5);
}

const upTo = (top: number) => Array.from({ length: top }, (_, index) => index + 1);
/**
 * Finds a floor by the text on its cell, since moving changes its position. If no cell shows the
 * name, the name itself is returned, so the caller's lookup runs with that string.
 */
const cellOf = (game: Game, name: string) =>
  game.findAll('czItem').find((cell) => game.sees(name, cell)) ?? name;
/**
 * Every cell has a `btn_click`, so the button is taken from the one cell that was found.
 */
const openFloor = (game: Game, name: string) => game.tap(game.get(cellOf(game, name)).nameMap().btn_click);

test('a floor is built for stone and starts to work, while the battle waits', () => {
  const game = openTower([], { stone: 60 });
  // The battle is paused once while the tower is open, and 60 stone is enough for the first floor,
  // so the hint and the entry's red dot are both on.
  expect([controllers.g_gameContol?._pauseCount, !!game.find('hint'), checkJubaoTowerRed()]).toEqual([
    1,
    true,
    true,
  ]);
  expect(game.tap('kuoj').sees('第一层:铸金室')).toBe(true);
  game.tap('btn_kuoj').wait(3);
  expect([g_DataMgr.pinfo.ztCoin, game.find('TCkuoj'), game.find('hint')]).toEqual([
    10,
    undefined,
    undefined,
  ]);
  // The last digits are left open because the clock goes on: about three seconds of work are gone
  // from a box of three hours.
  expect(game.texts('czItem').join(' ')).toMatch(/^第一层 铸金室 1级 2\d 02:59:5\d$/);

  // The 10 stone left don't pay for the second floor, so the dialog stays open and the list of
  // floors is unchanged.
  game.tap('kuoj').tap('btn_kuoj').until(() => game.sees('石材不足'));
  expect([!!game.find('TCkuoj'), g_DataMgr.chuZData.czList]).toEqual([true, [1]]);
});

test('a floor whose reply was lost with the connection stands when the connection is back', () => {
  const game = openTower([1], { stone: 900 }).tap('kuoj');
  // The server has built the floor and taken 300 of the 900 stone, though the client never heard
  // the answer. The third floor on offer afterwards shows that the second isn't offered twice.
  loseReply(game, () => game.tap('btn_kuoj'));
  expect([game.find('TCkuoj'), game.findAll('czItem').length, g_DataMgr.pinfo.ztCoin]).toEqual([
    undefined,
    2,
    600,
  ]);
  expect(game.tap('kuoj').sees('第三层:觉醒室')).toBe(true);
});

test('a box that filled up while the device slept shows so in the open tower', () => {
  const game = openTower([1]);
  // The device clock counts milliseconds. Four hours are more than the three that a level 1 box
  // takes to fill.
  game.device.clock.now += 4 * 3_600_000;
  expect(game.wait(2.5).sees('奖励已满', 'czItem')).toBe(true);
});

test('the last floor is built without a hint, and then the tower is complete', () => {
  // There is stone enough for floor 30, but `callsForBuilding` wants an id below the top floor,
  // and 30 < 30 is false.
  const game = openTower(upTo(29), { stone: 380_000 });
  expect(game.find('hint')).toBeUndefined();
  game.tap('kuoj').tap('btn_kuoj').wait(1).tap('kuoj').until(() => game.sees('已达到最高层'));
  expect([g_DataMgr.chuZData.loucID, g_DataMgr.chuZData.czList]).toEqual([30, upTo(30)]);
});

test('moving a floor beside its helper doubles it, and collecting pays what was shown, for that floor alone', () => {
  // 20,000 seconds overfill the boxes of all three floors, so the amounts don't depend on how long
  // the test runs.
  const game = openTower([1, 2, 3], { seconds: 20_000 });
  const souls = g_DataMgr.pinfo.jjCoin;
  expect(openFloor(game, '觉醒室').texts('cbsUp')).toEqual(
    expect.arrayContaining(['第三层', '1620', '宝箱已满', '未激活']),
  );
  // One step down puts the floor next to its helper, and the yield goes from 1620 to 3240 in the
  // open popup.
  expect(game.tap('btn_down').texts('cbsUp')).toEqual(expect.arrayContaining(['第二层', '3240', '已激活']));
  game.tap('cbsUp/btn_lq').acceptReward();
  // The client's count and the server's must both have grown by the doubled amount.
  expect([g_DataMgr.pinfo.jjCoin, game.account.items[5]]).toEqual([souls + 3240, souls + 3240]);
  expect(['铸金室', '觉醒室'].map((name) => game.sees('奖励已满', cellOf(game, name)))).toEqual([
    true,
    false,
  ]);
});

test('a box is upgraded for wood, up to level 20', () => {
  // Level 19 has one step left. It costs 424,000 wood, which leaves 476,000 of the 900,000.
  const game = openTower([1], { level: 19, wood: 900_000 });
  expect([!!game.find('czItem/red'), openFloor(game, '铸金室').sees('宝箱20级：容量上限224000')]).toEqual([
    true,
    true,
  ]);
  game.tap('btn_sj');
  expect([g_DataMgr.pinfo.mcCoin, game.sees('已满级'), game.sees('20级', 'czItem')]).toEqual([
    476_000,
    true,
    true,
  ]);
  // Without a next level `canUpgrade` is false however much wood is left, so both red dots go out.
  expect([game.find('sjRed'), game.find('czItem/red'), game.find('levelNext')]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

test('collecting all sums the floors of one item, and empties every box', () => {
  // Six floors give five lines because two of them make coins: 162,000 from the doubled sixth and
  // 72,000 from the other, 234,000 together.
  const game = openTower(upTo(6), { seconds: 20_000 });
  const coin = g_DataMgr.pinfo.coin;
  // The sixth floor lies on the smithy, and makes twice its 81,000.
  expect(game.tap('UIchuz/btn_lq').findAll('TCyjlq/base').map((line) => line.getString())).toEqual([
    '234000',
    '2160',
    '1620',
    '810',
    '4628',
  ]);
  game.tap('TCyjlq/btn_lq').acceptReward();
  expect([g_DataMgr.pinfo.coin - coin, game.sees('奖励已满'), checkJubaoTowerRed()]).toEqual([
    234_000,
    false,
    false,
  ]);
  // The client's level must agree with the server's once the reward is credited.
  expect(g_DataMgr.zhugData.level).toBe(game.account.lord.level);
});
