/*
 * Checks the seven-day journey from the outside: players on a test server log in, claim, buy and
 * return after the clock has moved. Table rows are looked up by day and text, so the tests do not
 * depend on fixed ids. The cases cover each refusal, progress made before the event opened, the
 * offset in stored general levels, and the state after the week, when the rankings pay by mail and
 * claims are closed.
 */
import { expect, test } from 'vitest';
import { yjJourney } from '#content/tables/events/journey';
import { goodsTypes } from '#rules/goods';
import { itemType, secondsADay } from '../../core/index.ts';
import { preparedServers } from '../../game.ts';
import { addGeneral } from '../../generals/roster/roster.ts';
import { TestPlayer, testServer } from '../../testPlayer.ts';

const who = { serverIndex: preparedServers.stage30 };
/**
 * Gives 0 when no row has this day and text.
 */
const idOf = (day: number, content: string) =>
  yjJourney.find((row) => row.dayType === day && row.content === content)?.id ?? 0;
const LOGIN = '每日登录{1}次';

/**
 * Holds enough of both currencies, so that purchases fail for the rule under test and not for want
 * of money.
 */
function traveller(): TestPlayer {
  const player = new TestPlayer(testServer(), who);
  player.game.edit((context) => context.grant([[itemType.yxCoin, 1000], [itemType.voucher, 1000]]), who);
  player.login();
  return player;
}

// The refused ids are real rows of the wrong kind: a pack claimed as a task, and a money pack
// asked for with jade. In the last two cases the first request must succeed, and the second one
// throws.
test.each<[string, (player: TestPlayer) => unknown]>([
  ['这一天还没有开启', (player) => player.ask('JourneyTaskReward', { id: idOf(2, LOGIN) })],
  ['任务尚未完成', (player) => player.ask('JourneyTaskReward', { id: idOf(1, '黑市购买{1}次') })],
  ['奖励不存在', (player) => player.ask('JourneyTaskReward', { id: idOf(1, '壮行礼包') })],
  ['奖励不存在', (player) => player.ask('JourneyJadePack', { id: idOf(1, '干粮礼包') })],
  ['积分不足', (player) => player.ask('JourneyPointsReward', { id: 1 })],
  [
    '这一天还没有开启',
    (player) =>
      player.ask('VoucherPurchase', { goodsType: goodsTypes.journeyPack, goodsId: idOf(2, '干粮礼包') }),
  ],
  ['奖励已领取', (player) => [1, 2].map(() => player.ask('JourneyTaskReward', { id: idOf(1, LOGIN) }))],
  ['超出限购次数', (player) => [1, 2].map(() => player.ask('JourneyJadePack', { id: idOf(1, '壮行礼包') }))],
])('refuses with "%s"', (text, cheat) => expect(() => cheat(traveller())).toThrow(text));

test('what a player does before the journey opens for him counts', () => {
  const { taskMap } = new TestPlayer().login().yaoJiJourney;
  // The login itself is the action counted, and its own reply already shows it, so progress is
  // settled before the record is built.
  expect(taskMap[idOf(1, LOGIN)]).toBe(1);
});

test('a general of level 20 fulfils what asks for 20, though his first level is kept as 0', () => {
  const player = new TestPlayer();
  // The stored 19 means level 20, as the count starts at 0.
  player.game.edit((context) => addGeneral(context, 1).level = 19);
  const { taskMap } = player.login().yaoJiJourney;
  const levels = yjJourney.filter(({ taskType }) => taskType === 'generalLevel');
  // Progress is capped at each goal, so equality means fulfilled. Tasks that ask for more than 20
  // stay below their goal and drop out.
  expect(levels.filter(({ id, jdNum }) => taskMap[id] === jdNum).map(({ jdNum }) => jdNum)).toEqual([
    10,
    15,
    20,
  ]);
});

test('the ranking packs keep their count overnight, and after the week both races pay and all is closed', () => {
  const first = traveller();
  first.ask('VoucherPurchase', { goodsType: goodsTypes.rankPack, goodsId: 21 });
  first.game.moveClock(secondsADay);
  // A night has passed, yet the pack bought the day before must still be counted as 1.
  const overnight = new TestPlayer(first.game, who).login();
  expect(overnight.commonManageData.openServerRank).toEqual({ 21: 1 });

  // With the day already passed, six more complete the week.
  first.game.moveClock(6 * secondsADay);
  const later = new TestPlayer(first.game, who);
  later.login();
  const titles = later.ask('GetAllMail', {}).mailData.map(({ title }) => title);
  // Other letters may lie in the mailbox as well, so the test asks just that both ranking letters
  // are among them.
  expect(titles).toEqual(expect.arrayContaining(['战力冲榜排行奖励', '关卡冲榜排行奖励']));
  // This task could be claimed on the first day, so the refusal comes from the closed event and
  // not from the task.
  expect(() => later.ask('JourneyTaskReward', { id: idOf(1, LOGIN) })).toThrow('活动暂未开启');
});
