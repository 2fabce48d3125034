import { expect, test } from 'vitest';
import { operationA } from '#content/tables/modes/floors';
import { rewardOf } from '../../battle/stages/index.ts';
import { itemType } from '../../core/index.ts';
import { TestPlayer } from '../../testPlayer.ts';

function builder(floors: number, { stone = 0, wood = 0, gkNum = 3 } = {}): TestPlayer {
  const player = new TestPlayer();
  player.login();
  player.game.edit((context) => {
    context.account.gkNum = gkNum;
    context.account.floors.seats = operationA.slice(0, floors).map(({ id }) => ({
      id,
      level: 1,
      since: context.now,
    }));
    context.grant([[itemType.ztCoin, stone], [itemType.mcCoin, wood]]);
  });
  return player;
}

test('the stage that opens the tower pays for its first floor', () => {
  const player = builder(0);
  player.game.edit((context) => context.grant(rewardOf(3)));
  expect(player.ask('UnlockNewTower', { id: 1 })).toEqual({ id: 1 });
});

test.each([
  ['before stage 3', 0, 1, { stone: 50, gkNum: 2 }, '通关3关'],
  ['without stone', 1, 2, { stone: 299 }, '石材不足'],
  ['twice', 1, 1, { stone: 999 }, '已经建好'],
  ['in the air', 1, 3, { stone: 999 }, '下面的楼层'],
  ['above the top', 30, 30, { stone: 999_999 }, '最高层'],
])('no floor is built %s', (_, floors, id, means, reason) => {
  expect(() => builder(floors, means).ask('UnlockNewTower', { id })).toThrow(reason);
});

test('a box fills up to its capacity while the player is away, and is paid once', () => {
  const player = builder(2, { wood: 800 });
  expect(player.ask('UpTower', { id: 1 })).toEqual({ id: 1, level: 2, mcCoin: 800 });
  expect(() => player.ask('UpTower', { id: 1 })).toThrow('不足');
  player.game.moveClock(5 * 3600);
  expect(player.ask('TowerGetAward', { id: 1 }).award).toEqual({ coin: 80_000 });
  expect(() => player.ask('TowerGetAward', { id: 1 })).toThrow('还没有产出');
  expect(player.ask('TowerGetAllAward', { isMore: true }).award).toEqual({ expNum: 1080 });
  expect(() => player.ask('TowerGetAllAward', {})).toThrow('还没有产出');
});

test('a floor cannot leave the tower at either end', () => {
  const player = builder(3);
  const orders = [[1, false], [3, true], [1, true]] as const;
  expect(orders.map(([id, move]) => player.ask('MoveTower', { id, move }).czList.join(''))).toEqual([
    '123',
    '123',
    '213',
  ]);
  expect(() => player.ask('MoveTower', { id: 4, move: false })).toThrow('尚未建造');
});
