/** The secret area, the pavilion, the lanterns and the treasure boxes, as a client that cheats would meet them. */
import { describe, expect, test } from 'vitest';
import { activityPacks, activityTask, exchangeMall } from '#content/tables/events/kit';
import { gdactivity } from '#content/tables/events/lanterns';
import { treasury } from '#content/tables/events/pavilion';
import { uncharted } from '#content/tables/events/secretArea';
import { flop, shelves } from '#content/tables/events/treasureBoxes';
import { skinsFrom } from '#content/tables/generals/skins';
import { wingCodex } from '#content/tables/lord/wings';
import type { ActivityName } from '#rules/activities';
import { itemType, secondsADay, sum } from '../core/index.ts';
import { preparedServers } from '../game.ts';
import { TestPlayer, testServer } from '../testPlayer.ts';

const events = {
  secretArea: [preparedServers.stage8600, itemType.wishStone],
  pavilion: [preparedServers.stage1000, itemType.xhKeys],
  lanterns: [preparedServers.stage600, itemType.firecrackers],
  treasureBoxes: [preparedServers.stage600, itemType.treasureCoin],
} satisfies Partial<Record<ActivityName, number[]>>;
type Event = keyof typeof events;

/** A player who holds so many of the event's draw item. `own` is written into his record of the event. */
function playerIn(event: Event, held: number, own = {}): TestPlayer {
  const [serverIndex, item] = events[event];
  const player = new TestPlayer(testServer(), { serverIndex });
  player.game.edit(({ account: { items, activities } }) => {
    items[item] = held;
    Object.assign(activities[event]?.own ?? {}, own);
  }, { serverIndex });
  player.login();
  return player;
}

test.each<[Event, string, (player: TestPlayer) => unknown]>([
  ['secretArea', '只能许愿一次或十次', (player) => player.ask('MakeWish', { layer: 1, times: -1 })],
  ['secretArea', '不能在这一层许愿', (player) => player.ask('MakeWish', { layer: 2, times: 1 })],
  ['secretArea', '许愿石不足', (player) => player.ask('MakeWish', { layer: 1, times: 10 })],
  ['pavilion', '宝箱不存在', (player) => player.ask('OpenPavilionCell', { position: 25 })],
  ['pavilion', '寻龙尺不足', (player) => player.ask('UseRuler', {})],
  ['pavilion', '本层不能选择该奖励', (player) => player.ask('ChooseUltimate', { rewardId: 157 })],
  ['lanterns', '只能燃放五个或十个爆竹', (player) => player.ask('LightLanterns', { id: 1 })],
  ['lanterns', '爆竹不足', (player) => player.ask('LightLanterns', { id: 10 })],
  ['lanterns', '活动暂未开启', (player) => player.ask('MakeWish', { layer: 1, times: 1 })],
  ['treasureBoxes', '请选择未开启的宝箱', (player) => player.ask('OpenBoxes', { id: [1, 1] })],
  ['treasureBoxes', '请选择未开启的宝箱', (player) => player.ask('OpenBoxes', { id: [8] })],
  ['treasureBoxes', '黄金钥匙不足', (player) => player.ask('OpenBoxes', { id: [0, 1, 2, 3, 4] })],
])('%s refuses with "%s"', (event, text, cheat) => {
  expect(() => cheat(playerIn(event, 9))).toThrow(text);
});

test('ten wishes all fall on their layer, and its grand prize opens only the next', () => {
  const player = playerIn('secretArea', 1000);
  for (let isSenior = false; !isSenior;) {
    const reply = player.ask('MakeWish', { layer: 1, times: 10 });
    expect(reply.cfgId.map((id) => uncharted[id - 1].layer)).toEqual(Array.from({ length: 10 }, () => 1));
    isSenior = reply.isSenior;
  }
  expect(player.ask('SecretArea', {}).layer).toBe(2);
});

describe('the pavilion', () => {
  test('hides the treasure in a marked cell, and without a choice gives the first', () => {
    const player = playerIn('pavilion', 25, { ruler: 1, rulerProcess: 90 });
    const { treasure } = player.ask('UseRuler', {});
    const having = (wanted: number) =>
      treasure.flatMap(({ status }, position) => status === wanted ? [position] : []);
    const open = (position: number) => player.ask('OpenPavilionCell', { position });

    expect(having(0).map(open).filter(({ finalTreasure }) => finalTreasure)).toEqual([]);
    expect(() => open(having(0)[0])).toThrow('宝箱已开启');
    expect(player.ask('Pavilion', {})).toMatchObject({ key: 4, cbOrder: 21, ruler: 1, rulerProcess: 11 });

    const marked = having(1);
    let reply;
    do reply = open(marked.pop() ?? -1); while (!reply.finalTreasure);
    expect(reply.award.zmCoin).toBe(5);
    expect(player.ask('Pavilion', {})).toMatchObject({ floor: 2, rulerUsed: 0 });
  });
});

test('a board takes no shot that is too large for it, and no prize beyond its limit', () => {
  const timesWon = Object.fromEntries(gdactivity.map(({ id, limit }) => [id, limit]));
  const player = playerIn('lanterns', 155, { timesWon });
  for (let board = 0; board < 10; board++) {
    player.ask('LightLanterns', { id: 10 });
    expect(() => player.ask('LightLanterns', { id: 10 })).toThrow('剩余的灯笼不够了');
    const { opened } = player.ask('LightLanterns', { id: 5 });
    expect(opened.filter((id) => gdactivity[id - 1].limit === 0)).toHaveLength(15);
  }
});

describe('the boxes', () => {
  test('cost double each time, and hold exactly what the preview showed', () => {
    const player = playerIn('treasureBoxes', 127);
    const shown = player.ask('TreasureBoxes', {}).bonusPreview;
    const replies = [7, 6, 5, 4, 3, 2, 1, 0].map((box) => player.ask('OpenBoxes', { id: [box] }));
    expect(replies.map(({ treasureCoin }) => treasureCoin)).toEqual([0, 1, 2, 4, 8, 16, 32, 64]);
    expect(new Set(replies[7].openList)).toEqual(new Set(shown.map(({ id }) => id)));
  });

  test('open a day of the sign-in each day, and the rest on the last', () => {
    const player = playerIn('treasureBoxes', 0, { daysSigned: 2 });
    expect(player.ask('BoxSignIn', {})).toEqual({
      sign: [2, 2, 2, 0, 0, 0, 0],
      award: { goods: { [itemType.treasureCoin]: 2 } },
    });
    expect(() => player.ask('BoxSignIn', {})).toThrow('没有可领取的奖励');
    player.game.moveClock(2 * secondsADay);
    const later = new TestPlayer(player.game, { serverIndex: preparedServers.stage600 });
    expect(later.login().yaoJiTreasure.sign).toEqual([2, 2, 2, 1, 1, 1, 1]);
  });

  test('print chances that add up to one prize a shelf', () => {
    for (const shelf of shelves)
      expect(sum(shelf.map(({ showchance }) => showchance)) / 100_000).toBeCloseTo(1, 3);
  });
});

test('every prize can be granted, and every wing and event skin is among them', () => {
  const prizes = new Set([
    ...[...uncharted, ...flop].map(({ rewardId }) => rewardId),
    ...gdactivity.map(({ goodsId }) => goodsId),
    ...treasury.flatMap(({ rewardGroup }) => rewardGroup.map(([type]) => type)),
    ...exchangeMall.map(({ exchangeId }) => exchangeId),
    ...[...activityTask, ...activityPacks].flatMap(({ reward }) => reward.map(([type]) => type)),
  ]);
  const who = { serverIndex: preparedServers.stage600 };
  testServer().edit((context) => context.grant([...prizes].map((type) => [type, 1])), who);
  expect([...wingCodex.map(({ id }) => id), ...skinsFrom('events')].filter((id) => !prizes.has(id))).toEqual(
    [],
  );
});
