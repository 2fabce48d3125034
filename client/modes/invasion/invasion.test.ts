/*
 * Plays the invasion through its windows against a test server, and checks the texts on screen,
 * the client's record and the server's account. Most tests open the window, fight through `wound`,
 * which takes health from the boss directly, and then end the fight with `setGameOver`. Others
 * inject pushes, lose a reply or move the clock, to reach states that tapping alone wouldn't.
 * Waits stand between a tap and a check because replies and windows take time to arrive.
 */
import { expect, test } from 'vitest';
import { GameMode } from '#core/battleModes';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { Tool } from '#core/Tool';
import { pushFrame } from '#protocol/calls';
import { secondsADay } from '#server/core/index';
import { poolOf } from '#server/modes/invasion/pool';
import { controller, type Game, loseReply, startGame } from '#testing';
import { fightChallenge, fridayEvening, openChallenge } from '#testing/expedition';
import type { EnemyUnit } from '../../units/enemies/EnemyUnit.ts';
import { invasion } from './record.ts';

/** Fights the boss on show until it has lost that much. */
function wound(game: Game, harm: number): Game {
  // The boss appears some time after the fight has started, and before that the list has no first
  // entry to wound.
  fightChallenge(game, 'invasion').until(() => controller()._monsterArr.length > 0, 20);
  const boss = controller()._monsterArr[0] as EnemyUnit;
  boss.health.set(boss._curHP - harm, boss._maxHP);
  return game;
}

/**
 * The account has passed stage 2000, which the world boss asks for, and the default time lies
 * within its opening hour.
 */
const openWorldBoss = (now = fridayEvening) =>
  openChallenge(startGame({ account: 'stage2000', now }), 'invasion').tap('btn_world').wait(0.5);

test('a daily fight costs fatigue, sets a record once, and its boxes raise the pass', () => {
  const game = wound(startGame({ account: 'stage600' }), 3e7);
  controller().setGameOver(false);
  expect(game.until(() => game.find('UIyjrqEnd')).wait(0.5).sees('新纪录')).toBe(true);
  game.tap('UIyjrqEnd/btn_close');
  // A challenge costs 30 points, so the 70 left here mean that the fight began at 100.
  expect(game.texts('UIyjrq/fatigue')).toEqual(['疲劳值:70']);
  for (let box = 0; box < 2; box++) game.tap(game.get('milestone/red').parent!).acceptReward();
  expect(game.texts('passLevel')).toEqual(['2']);

  // This harm is far below the 3e7 of the first fight, so the day's best stands and the tag must
  // stay hidden.
  wound(game, 1000);
  controller().setGameOver(false);
  expect(game.until(() => game.find('UIyjrqEnd')).sees('新纪录')).toBe(false);
});

test("once the daily boss has fallen, the hub's card stays open for the world boss", () => {
  const game = wound(startGame({ account: 'stage600' }), 5e10);
  controller().setGameOver(false);
  game.until(() => game.find('UIyjrqEnd')).wait(0.5);
  // The result with the daily boss at 0 makes the record ask for the world boss's health. That is
  // how the next line finds some, though the world boss's tab was never opened.
  expect(invasion.daily.bossHp).toBe(0);
  expect(invasion.world.bossHp).toBeGreaterThan(0);
});

test('a lost result leads back to the window, and counts once', () => {
  const game = wound(startGame({ account: 'stage600' }), 1e6);
  // The fight is ended inside the callback, so that it is the report's own reply that gets lost.
  loseReply(game, () => controller().setGameOver(false));
  game.until(() => game.find('UIyjrq'));
  // The server took the report in although its answer was lost, so a report sent again must not
  // raise this to 2.
  expect(game.account.dailyBoss.fights).toBe(1);
});

test('the bought pass gains fifteen levels while it is open, and is gone on Monday', () => {
  const game = openChallenge(
    startGame({ account: 'stage600', prepare: (context) => context.grant([[49, 1000]]) }),
    'invasion',
  );
  game.tap('btn_pass').tap('UIxsl/btn_buy').tap('btnOK').until(() => game.find('getBuy/djdestroy')).tap(
    'getBuy/block',
  );
  // The pass starts at level 1, and the fifteen bought levels make it 16.
  expect(game.texts('passGrade')).toEqual(['Lv: 16']);
  expect(game.find('UIxsl/btn_buy')).toBeUndefined();
  // Seven days are sure to cross a Monday, whatever day the game began on. The reload then makes
  // the client fetch everything anew.
  game.server.moveClock(7 * secondsADay);
  expect(openChallenge(game.reload(), 'invasion').tap('btn_pass').texts('passGrade')).toEqual(['Lv: 1']);
  expect(game.find('UIxsl/btn_buy')).toBeDefined();
});

test('a push without the claims changes nothing of the pass, and one without its end leaves that', () => {
  const game = openChallenge(startGame({ account: 'stage8600' }), 'invasion').tap('btn_pass');
  const { bossPassLv, battlePassOne, endTime } = invasion;
  // `takePass` returns at once when the claims are absent, so level 60 must not show.
  game.network.inject(pushFrame('BountyPassChanged', { bossPassLv: 60 }));
  expect(game.wait(0.1).texts('passGrade')).toEqual([`Lv: ${bossPassLv}`]);
  // With the claims present the level is taken. The absent `endTime` falls back to the one already
  // held.
  game.network.inject(pushFrame('BountyPassChanged', { bossPassLv: 60, bossPassAward: [battlePassOne, []] }));
  expect(game.wait(0.1).texts('passGrade')).toEqual(['Lv: 60']);
  expect(invasion.endTime).toBe(endTime);
});

test('bought fatigue adds to what has come back', () => {
  const game = openChallenge(startGame({ account: 'stage600' }), 'invasion');
  const { daily } = invasion;
  // At one point in 5 minutes, 3000 seconds bring back 10 points, but recovery stops at 100: 95
  // becomes 100, not 105. The 30 bought ones come on top of that, which makes 130.
  Object.assign(daily, { tiredNum: 95, tiredUpdateTime: G.time - 3000 });
  game.tap('btn_fatigue').tap('btn_buy').tap('btnOK').wait(0.5);
  expect([daily.tiredNum, daily.tiredBuyCount]).toEqual([130, 1]);
});

test('the world boss is shut before its stage and outside its hour', () => {
  expect(
    openChallenge(startGame({ account: 'stage600' }), 'invasion').tap('btn_world').sees('通关2000关开放'),
  ).toBe(true);
  expect(openWorldBoss(fridayEvening - 3600_000).tap('btn_fight').sees('未到开放时间')).toBe(true);
});

test("the others' kill ends the world boss's fight, which pays the player's own boxes", () => {
  const game = wound(openWorldBoss(), 6.2e8);
  // The balance is read before the fight ends, so that the difference below is the award alone.
  const coin = g_DataMgr.pinfo.coin;
  // Raising the pool's harm on the server stands for the other players' blows. The client learns
  // of the kill through the fight's `poll`.
  game.edit((context) => poolOf(context).accountHarm = 1e15);
  game.until(() => game.find('UIsjbossEnd'), 30).wait(1);
  // The harm of 6.2e8 covers the smallest box's target twice and the second one's not once.
  expect(game.texts('UIsjbossEnd/boxes')).toEqual(['x2', 'x0', 'x0']);
  expect(g_DataMgr.pinfo.coin - coin).toBe(40_000);
  game.tap('btn_ok').until(() => game.sees('（4/5)'));
  // Closing the result has to lead the field out of the invasion, which `UI_sjbossEnd` does in its
  // `onDispose`.
  expect(controller().mode).toBe(GameMode.idle);
  expect(game.find('defeated')).toBeDefined();
});

test("the essence's link opens its shop, where a general sells out", () => {
  const game = startGame({ account: 'stage8600' });
  Tool.jumpTo(20005);
  game.wait(0.5).tapNth('btn_buy', 0).wait(0.5);
  expect(g_DataMgr.pinfo.animalEssenceCoin).toBe(5);
  // The general's quota is a single purchase, so the one tap above takes it to 0.
  expect(game.texts('soldOut')).toEqual(['已售完']);
});
