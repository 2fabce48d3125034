import { expect, test } from 'vitest';
import { signResult } from '#protocol/signature';
import { secondsADay, secondsAnHour } from '../../core/index.ts';
import { preparedServers } from '../../core/servers.ts';
import { loggedIn, type TestPlayer, testServer } from '../../testPlayer.ts';

const WORD = 'word';
/** The seconds until the world boss's hour. The test server's clock stands at Wednesday noon. */
const UNTIL_EVENING = 8 * secondsAnHour;

const veteran = () => loggedIn(testServer({ signWord: WORD }), { serverIndex: preparedServers.stage8600 });

const result = (bossId: number, allHarm: number) => (
  { bossId, killNum: 0, maxHarm: 1, check: signResult([bossId, 0, 1], WORD), allHarm }
);

function later(player: TestPlayer, seconds: number) {
  player.game.moveClock(seconds);
  return player.login();
}

const letters = (player: TestPlayer) =>
  player.game.edit(({ account }) => JSON.stringify(account.mail), { serverIndex: preparedServers.stage8600 });

test('fatigue allows three fights, comes back by the five minutes, and can be bought', () => {
  const player = veteran();
  const start = () => player.ask('StartDailyBoss', { bossId: 3 });
  for (let fight = 0; fight < 3; fight++) start();
  expect(start).toThrow('疲劳值不足');
  for (const seconds of [450, 450]) {
    later(player, seconds);
    player.ask('DailyBoss', {});
  }
  player.ask('BuyFatigue', { num: 1 });
  expect(player.ask('DailyBoss', {}).tiredNum).toBe(10 + 3 + 30);
});

test('a daily result counts once, only after a start, and for no more than the boss has', () => {
  const player = veteran();
  const report = () => player.ask('DailyBossResult', result(3, 9e10));
  expect(report).toThrow('战斗已失效');
  player.ask('StartDailyBoss', { bossId: 3 });
  report();
  expect(report()).toMatchObject({ bossHp: 0, bossAllHarm: 5e10, bossAttackCount: 1 });
  player.ask('ClaimDailyBossBox', { id: 22 });
  expect(() => player.ask('ClaimDailyBossBox', { id: 22 })).toThrow('没有可领取的奖励');
  later(player, secondsADay);
  expect(player.ask('DailyBoss', {})).toMatchObject({ bossId: 4, bossAllHarm: 0 });
});

test("a fight through midnight doesn't wound the next day's boss", () => {
  const player = veteran();
  player.ask('StartDailyBoss', { bossId: 3 });
  later(player, secondsADay);
  expect(player.ask('DailyBossResult', result(3, 1e9))).toMatchObject({
    bossId: 4,
    bossAllHarm: 0,
    allHarm: 0,
  });
});

test('the computer players wear the world boss down within its hour, and fights are three minutes apart', () => {
  const player = veteran();
  const start = () => player.ask('StartWorldBoss', {});
  expect(start).toThrow('未到开放时间');
  later(player, UNTIL_EVENING);
  const { bossHp } = start();
  later(player, 179);
  expect(start).toThrow('冷却');
  later(player, 1);
  expect(start().bossHp).toBeLessThan(bossHp);
});

test.each([[0, undefined], [3e7, 11_000], [27e7, 19_000]])(
  '%d damage earns no box, but %s gold',
  (harm, gold) => {
    const player = veteran();
    later(player, UNTIL_EVENING);
    const { bossId } = player.ask('StartWorldBoss', {});
    expect(player.ask('WorldBossResult', result(bossId, harm)).award.coin).toBe(gold);
  },
);

test('the last hit is mailed at 23:00, and the ranking on Sunday', () => {
  const player = veteran();
  later(player, UNTIL_EVENING);
  const { bossId, bossHp } = player.ask('StartWorldBoss', {});
  expect(player.ask('WorldBossResult', result(bossId, 1e15))).toMatchObject({ bossHp: 0, allHarm: bossHp });
  expect(player.ask('WorldBossResult', result(bossId, 1e15)).repeat).toBe(true);
  expect(letters(player)).not.toContain('击杀奖励');
  later(player, 3 * secondsAnHour);
  expect(letters(player)).toContain('击杀奖励');
  later(player, 4 * secondsADay - 1);
  expect(letters(player)).not.toContain('世界BOSS排行奖励');
  later(player, 1);
  expect(letters(player)).toContain('世界BOSS排行奖励');
});
