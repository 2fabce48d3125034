import { expect, test } from 'vitest';
import { developmentSignWord, signResult } from '#protocol/signature';
import { type Context, itemType } from '../core/index.ts';
import { preparedServers } from '../game.ts';
import { loggedIn, testNoon, type TestPlayer, testServer } from '../testPlayer.ts';

interface Mode {
  /** Leaves the player one try. */
  prepare(context: Context): void;
  start(player: TestPlayer): unknown;
}

const modes: Record<string, Mode> = {
  trial: {
    prepare({ account }) {
      account.trial = { cleared: 4, freeTries: 1 };
      account.items[itemType.slCoin] = 0;
    },
    start: (player) => player.ask('TryTrial', { slId: 5 }),
  },
  'daily boss': {
    prepare: ({ account }) => Object.assign(account.dailyBoss, { tiredNum: 30, tiredUpdateTime: 2e9 }),
    start: (player) => player.ask('StartDailyBoss', { bossId: 5 }),
  },
  'world boss': {
    prepare: ({ account }) => account.worldBoss.tries = 1,
    start: (player) => player.ask('StartWorldBoss', {}),
  },
  war: {
    prepare: ({ account }) => account.campWar.challenges = 1,
    start(player) {
      if (player.ask('CampWar', {}).hegemonyUserData.nation === 0) player.ask('JoinCamp', { id: 1 });
      return player.ask('StartWarWave', { combatHistory: 1 });
    },
  },
  "alliance's boss": {
    prepare: ({ account }) => account.allianceBoss.tries = { bossFreeNum: 1, bossNum: 0 },
    start: (player) => player.ask('LeagueBossCombatStart', {}),
  },
};

const who = { serverIndex: preparedServers.stage2000 };
/** 20:10 on a Friday, when the war and the world boss are open. */
const friday = testNoon + 1000 * (2 * 86_400 + 8 * 3600 + 600);

test.each(Object.entries(modes))(
  'the last try at the %s is still good if the connection broke at its start, and spent if it broke later',
  (_, { prepare, start }) => {
    const server = testServer({ now: () => friday });
    server.edit(prepare, who);
    const comeBackAfter = (player: TestPlayer, seconds: number) => {
      server.moveClock(seconds);
      player.send('Heartbeat', {});
      player.connection.close();
      server.moveClock(60);
      return loggedIn(server, who);
    };
    let player = loggedIn(server, who);
    for (let lost = 0; lost < 3; lost++) {
      start(player);
      player = comeBackAfter(player, 5);
    }
    start(player);
    expect(() => start(player)).toThrow(/不足|已用尽/);
    expect(() => start(comeBackAfter(player, 30))).toThrow(/不足|已用尽/);
  },
);

test('of the kills of a whole run, each level counts its own', () => {
  const server = testServer({ now: () => friday });
  const player = loggedIn(server, who);
  const kills = () => server.edit(({ account }) => account.actions.kill ?? 0, who);
  const check = (...numbers: number[]) => signResult([...numbers, 0], developmentSignWord);
  const before = kills();
  let total = 0;

  player.ask('JoinCamp', { id: 1 });
  for (const combatHistory of [1, 2, 3]) {
    total += player.ask('StartWarWave', { combatHistory }).hegemonyLevel.lvArr1!.length;
    player.ask('WarWaveWon', { combatHistory, killNum: total, check: check(combatHistory, total) });
  }
  expect(kills() - before, 'in the war').toBe(total);

  const gates = Object.values(player.ask('CampGates', {}).data);
  const { type } = gates.find(({ startTime }) => startTime <= friday / 1000)!;
  for (const level of [1, 2, 3]) {
    const killNum = total += player.ask('StartGate', { type, level }).conf.lvArr1!.length;
    player.ask('GateResult', { type, level, killNum, check: check(type, level, killNum) });
  }
  expect(kills() - before, 'and at a gate').toBe(total);
});
