/*
 * Plays the boss challenge through its windows against a test server, and checks the tries, the
 * price of sweeps and the jade left. `openBosses` prepares an account whose VIP level, free
 * sweeps, jade and beaten bosses each test can choose. Some tests replace or lose the server's
 * reply, to see what the client makes of it alone.
 */
import { expect, test } from 'vitest';
import { vipLv } from '#content/tables/shop/store';
import { g_DataMgr } from '#core/g_DataMgr';
import { secondsADay } from '#server/core/index';
import { type Game, loseReply, startGame } from '#testing';
import { endBattle, fightChallenge, openChallenge } from '#testing/expedition';
import { standInReply } from '#testing/standIns';
import { bosses } from './record.ts';

/** Opens the boss challenge of an account that has only the first boss open. */
function openBosses({ vip = 0, freeSweeps = 3, jade = 0, defeated = [1] }): Game {
  const game = startGame({
    account: 'stage60',
    prepare({ account }) {
      // Level 1 is at index 0, so VIP 3 takes `vipLv[2]`. VIP 0 finds no entry and has paid
      // nothing.
      account.actions.fenPaid = vipLv[vip - 1]?.experience ?? 0;
      account.items[2] = jade;
      Object.assign(account.bossChallenge, { freeSweeps, defeated });
    },
  });
  return openChallenge(game, 'bossChallenge');
}

// At VIP 3 the boss has two tries. The defeat leaves 2/2, the win makes it 1/2, and the sweep
// takes the last one although three sweeps are free.
test('only a win spends a try, and allows sweeps', () => {
  const game = openBosses({ vip: 3, defeated: [] });
  expect(game.tap('btn_sweep').sees('请先挑战成功BOSS')).toBe(true);
  endBattle(fightChallenge(game, 'bossChallenge'), false).tap('gameOver/btn_back');
  expect(game.texts('sytime')).toEqual(['今日剩余次数(2/2)']);
  endBattle(fightChallenge(game, 'bossChallenge')).tap('gameOver/btn_true');
  expect(game.texts('sytime')).toEqual(['今日剩余次数(1/2)']);
  game.tap('btn_sweep').tap('UIbossSweep/btn_true').acceptReward();
  expect(game.tap('btn_sweep').sees('次数不足')).toBe(true);
  expect(game.tap('UIboss/btn_back').find('btn_tzboss/red')).toBeUndefined();
});

// Free sweeps and jade are not added up. In the first case one sweep is free and 30 jade pay for
// one, so the larger of 1 and 1 gives a single free sweep.
test.each([
  { vip: 3, freeSweeps: 1, jade: 30, offer: '当前可以免费扫荡', swept: 1, paid: 0 },
  { vip: 5, freeSweeps: 1, jade: 40, offer: '是否花费20妖鸡玉进行2次扫荡', swept: 2, paid: 20 },
  { vip: 0, freeSweeps: 0, jade: 19, offer: '是否花费20妖鸡玉进行1次扫荡', swept: 0, paid: 0 },
])(
  'VIP $vip with $freeSweeps free sweeps and $jade jade sweeps $swept times',
  ({ offer, swept, paid, ...player }) => {
    const game = openBosses(player).tap('btn_sweep');
    expect(game.texts('pricelb')).toEqual([offer]);
    expect(game.tap('UIbossSweep/btn_true').sees('妖鸡玉不足')).toBe(swept === 0);
    // Each sweep of this boss also awards 60 jade: the second case ends with 40 - 20 + 120 = 140.
    const jade = player.jade - paid + 60 * swept;
    expect({ shown: g_DataMgr.pinfo.yxCoin, held: game.account.items[2] }).toEqual({
      shown: jade,
      held: jade,
    });
  },
);

test('a boss of whom the server has said nothing has three tries', () => {
  const game = openBosses({ freeSweeps: 2 });
  standInReply(game, 'SweepBoss', { bossId: [[1, 2]], bossSweepNum: 0, yxCoin: 0, award: {} });
  // With no entry for the boss, the rules fall back on three tries. Sweeping two of them leaves
  // the one expected below.
  g_DataMgr.signData.bossTZNum = {};
  bosses.bossSweepNum = 2;
  game.tap('btn_sweep').tap('UIbossSweep/btn_true').wait(0.5);
  expect(game.texts('sytime')).toEqual(['今日剩余次数(1/1)']);
});

test('a sweep whose reply was lost is not offered again', () => {
  const game = openBosses({}).tap('btn_sweep');
  loseReply(game, () => game.tap('UIbossSweep/btn_true'));
  // The window is gone because its `draw` hides it at zero tries.
  expect([game.find('UIbossSweep'), game.texts('sytime')]).toEqual([undefined, ['今日剩余次数(0/1)']]);
});

test('midnight brings back the tries, but only the server says how many sweeps are free', () => {
  const game = openBosses({ jade: 100 });
  standInReply(game, 'SweepBoss', { bossId: [[1, 1]], bossSweepNum: 0, yxCoin: 0, award: {} });
  game.tap('btn_sweep').tap('UIbossSweep/btn_true').wait(0.5);
  game.server.moveClock(secondsADay);
  game.until(() => game.sees('(1/1)'), 20);
  // The one try is back, yet it costs 20, since the last reply's 0 free sweeps still stands.
  expect(game.tap('btn_sweep').texts('pricelb')).toEqual(['是否花费20妖鸡玉进行1次扫荡']);
});

test("a new VIP level's extra try shows at once", () => {
  const game = openBosses({});
  // Index 2 is VIP 3, whose extra try raises the boss from one to two. Nothing is tapped, so the
  // push of the new level has to bring the change.
  game.edit((context) => context.bump('fenPaid', vipLv[2].experience));
  expect(game.wait(0.5).texts('sytime')).toEqual(['今日剩余次数(2/2)']);
});
