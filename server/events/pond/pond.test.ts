import { expect, test } from 'vitest';
import { currentBottle } from '#content/tables/events/bottles';
import { bites, fishCodex } from '#content/tables/events/pond';
import { wingCodex } from '#content/tables/lord/wings';
import { type Items, itemType, secondsADay } from '../../core/index.ts';
import { preparedServers } from '../../game.ts';
import { TestPlayer, testServer } from '../../testPlayer.ts';

const { noviceBait, fishCoin } = itemType;
const who = { serverIndex: preparedServers.stage2000 };
const LAST_FISH = 4080;

function angler(items: Items = []): TestPlayer {
  const player = new TestPlayer(testServer(), who);
  player.game.edit((context) => context.grant(items), who);
  player.login();
  return player;
}

function catchBottle(player: TestPlayer) {
  for (;;) {
    const { bottleId } = player.ask('CastLine', { goodsId: noviceBait });
    if (bottleId) return currentBottle[bottleId - 1];
  }
}

test('every fish and every wing can be caught', () => {
  const catchable = bites.flatMap(({ prizes = [] }) => prizes.map(([type]) => type));
  const wanted = [...fishCodex.map(({ fishId }) => fishId), ...wingCodex.map(({ id }) => id)];
  expect(wanted.filter((type) => !catchable.includes(type))).toEqual([]);
});

test.each<[string, (player: TestPlayer) => unknown]>([
  ['请先选择鱼饵', (player) => player.ask('CastLine', { goodsId: fishCoin })],
  ['漂流瓶已飘走', (player) => player.ask('AnswerBottle', { answer: '刘备' })],
  ['没有可激活的渔获', (player) => player.ask('CollectFish', { fishId: 4001 })],
  ['图鉴中没有这种鱼', (player) => player.ask('CollectFish', { fishId: 1 })],
  ['暂无可领取的奖励', (player) => player.ask('ClaimFishMilestones', {})],
])('refuses with "%s"', (text, cheat) => expect(() => cheat(angler())).toThrow(text));

test('a bottle is answered once, and the right answer pays more', () => {
  const player = angler([[noviceBait, 200]]);
  const { answer } = catchBottle(player);
  expect(player.ask('AnswerBottle', { answer })).toEqual({
    success: true,
    award: { goods: { [fishCoin]: 30 } },
  });
  expect(() => player.ask('AnswerBottle', { answer })).toThrow('漂流瓶已飘走');
  expect(player.ask('AnswerBottle', { answer: catchBottle(player).mistake }))
    .toEqual({ success: false, award: { goods: { [fishCoin]: 10 } } });
});

test('a fish that already waits is listed beside its coins, and gives its points once', () => {
  const player = angler([[LAST_FISH, 1]]);
  expect(player.game.edit((context) => context.grant([[LAST_FISH, 1]]), who).goods)
    .toEqual({ [LAST_FISH]: 1, [fishCoin]: 110 });
  expect(player.ask('CollectFish', { fishId: LAST_FISH }).score).toBe(110);
  expect(() => player.ask('CollectFish', { fishId: LAST_FISH })).toThrow();
  expect(player.ask('ClaimFishMilestones', {}).simpleReward).toEqual([1]);
});

test('a new day brings the free baits once, and clears the tasks', () => {
  const player = angler();
  player.ask('CastLine', { goodsId: noviceBait });
  expect(player.ask('FishPond', {})).toMatchObject({
    baitMap: { [noviceBait]: 9 },
    dailyTask: { 96: { num: 1 } },
  });
  player.game.moveClock(3 * secondsADay);
  const again = new TestPlayer(player.game, who);
  again.login();
  const { baitMap, dailyTask } = again.ask('FishPond', {});
  expect({ baits: baitMap[noviceBait], dailyTask }).toEqual({ baits: 19, dailyTask: {} });
});
