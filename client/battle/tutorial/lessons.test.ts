import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { guideHook, GuideStep, stepsWithWindow } from '#core/guide';
import { UIManager } from '#core/screens/UIManager';
import { centreOf, touch } from '#engine';
import { addGeneral } from '#server/generals/roster/roster';
import {
  battle,
  controller,
  followFinger,
  followTutorial,
  type Game,
  openGame,
  playToStep,
  seesFinger,
} from '#testing';
import { standInButton, standInPopup } from '#testing/standIns';
import { stepsOfLesson } from './lessons.ts';

/** The chickens on the field, without those whose last clip still plays. */
const living = () => controller()._monsterArr.filter(({ _curHP }) => _curHP > 0);
/**
 * Undefined both without an overlay and while the overlay waits without a target.
 */
const shown = () => guideHook.listener?.shown;
/**
 * The step to come, not the one on show: showing step 40 already moves this to 41.
 */
const guideNum = () => g_DataMgr.pinfo.guideNum;
/**
 * The step alone is not enough, since the overlay hides its face while a popup covers the target.
 */
const followTo = (game: Game, step: number) =>
  followTutorial(game, () => shown() === step && seesFinger(game));

describe('the overlay', () => {
  // The first wait of 0.5 s outlasts the 0.2 s after which a step holds the battle, so the
  // chickens must stand still from there. The 5 s after it outlast the 3 s before a skip button
  // appears, so its absence means that this step offers none.
  test('lets only the target be pressed, and holds the battle', () => {
    const game = playToStep(11).wait(0.5);
    const places = () => living().map(({ node }) => node.position);
    const before = places();
    expect([game.canTap(game.get('skill_0')), game.canTap(game.get('btn_zm'))]).toEqual([true, false]);
    game.wait(5);
    expect([places(), game.find('btnjump')]).toEqual([before, undefined]);
  });

  // The tap lands on a shade, which starts the wave and leaves the step as it was.
  test('waves at a tap beside its target', () => {
    const game = playToStep(9);
    const hand = () => game.get('guide/finger').angle;
    const before = hand();
    game.tapAt(centreOf(game.get('btn_sj').getWorldBox()));
    expect([shown(), before]).toEqual([9, 0]);
    expect(hand()).not.toBe(0);
  });

  // Claiming the task moves the lesson on with the reward still open. The finger hides behind it
  // while the battle stays held, and once the reward is accepted the gap in the shades lets
  // touches through to the next button.
  test('waits behind a reward', () => {
    const game = playToStep(29);
    followFinger(game);
    expect([seesFinger(game.wait(5)), controller().running]).toEqual([false, false]);
    game.acceptReward();
    expect(touch.targetAt(centreOf(game.get('guide/spot').getWorldBox()))).toBe(game.get('btn_jban'));
  });

  // The wait of 3 s outlasts the 2 s that watch() allows for a missing target. The lesson then
  // resumes at 25 rather than 27, with its other window closed too.
  test('begins the lesson again when its window has gone', () => {
    const game = playToStep(27);
    UIManager.closeUI('TCkuoj');
    game.wait(3);
    expect([shown(), game.find('UIchuz')]).toEqual([25, undefined]);
  });
});

// splice(left) cuts off all enemies from that index on. With two left there is no fourth to point
// at, so skillChosen() falls back to the first; with none it gives the aiming step up. Both ways
// must end at step 13 with the battle running.
test.each([[2, 12], [0, undefined]])('with %d enemies left, the skill is aimed at step %s', (left, step) => {
  const game = playToStep(11).wait(0.5);
  for (const enemy of controller()._monsterArr.splice(left)) enemy.node.destroy();
  followFinger(game);
  expect(shown()).toBe(step);
  followFinger(game);
  expect([guideNum(), seesFinger(game), controller().running]).toEqual([13, false, true]);
});

// A move of 6 units still has to count as a tap.
test('a finger that wobbles on the general opens his window all the same', () => {
  const game = playToStep(7);
  const { x, y } = centreOf(game.get('guide/spot').getWorldBox());
  game.drag({ x, y }, { x: x + 6, y });
  expect(shown()).toBe(8);
});

// The seat is filled on the server's side, and the reload lets the client learn of it. General 9
// must keep its place in the list, with 2 added behind it.
test('a player who has filled the seat of the archer on his own keeps both generals', () => {
  const game = playToStep(13);
  game.edit((context) => {
    addGeneral(context, 9);
    context.account.generals.seats.push({ id: 9, posx: 3, posy: 3 });
  });
  followTo(game.reload(), 24);
  expect(game.account.generals.seats.map(({ id }) => id)).toEqual([1, 3, 9, 2]);
});

test('a player with nothing to draw with is led on without the second general', () => {
  const game = playToStep(3);
  g_DataMgr.signData.dailyFree = 0;
  g_DataMgr.setPinfoTo({ zmCoin: 0 });
  followFinger(game);
  // The array is evaluated from left to right, so the step is read before the 3 s pass and the
  // finger after them.
  expect([guideNum(), seesFinger(game.wait(3))]).toEqual([5, false]);
  UIManager.hideAll();
  followTo(game, 10);
  expect(game.account.generals.owned[1]?.level).toBe(1);
});

test('skipping leads from the floors over the task bar to the bonds, and then lets the battle go on', () => {
  const game = playToStep(27);
  const after: unknown[] = [];
  // The button needs 3 s on a step, and the count starts anew with every step, hence the wait
  // before each tap below.
  expect(game.find('btnjump')).toBeUndefined();
  for (let i = 0; i < 3; i++) after.push([game.wait(3).tap('btnjump').account.guideNum, shown()]);
  expect(after).toEqual([[29, 29], [33, 33], [36, undefined]]);
  expect([game.find('UIchuz'), controller().running]).toEqual([undefined, true]);
});

/** What analytics have heard of the tutorial, as "step:1" for a start and "step:2" for an end. */
function reportsOf(game: Game): string {
  // The assertions read from the oldest report to the newest, so the list is turned round.
  const { body } = game.wait(1).server.http('GET', '/analytics/reports');
  const reports: { report: string; cid: string; type: string }[] = JSON.parse(body).data.reverse();
  return reports.filter(({ report }) => report === 'guide')
    .map(({ cid, type }) => `${cid.slice(6)}:${type}`).join(' ');
}

// Step 7 is still on show, so it has a start but no end.
test('analytics hear the start and the end of each step once', () => {
  expect(reportsOf(playToStep(7))).toBe('0:1 0:2 1:1 1:2 2:1 2:2 3:1 3:2 4:1 4:2 5:1 5:2 6:1 6:2 7:1');
});

// A release without a move reports the end of step 24 but leaves the lesson open, so analytics
// hear 24:2 while 24 is still shown. Only a real move closes the overlay and lets the battle run.
test('a tap does not end the lesson that teaches dragging, but a general on a new seat does', () => {
  const game = playToStep(24);
  const before = game.account.generals.seats;
  game.tapAt(centreOf(game.get('guide/spot').getWorldBox()));
  expect([shown(), game.find('UIgeneral'), reportsOf(game).endsWith('24:1 24:2')]).toEqual([
    24,
    undefined,
    true,
  ]);
  followFinger(game);
  expect([shown(), controller().running]).toEqual([undefined, true]);
  expect(game.wait(1).account.generals.seats).not.toEqual(before);
});

test('a chicken that gets past everybody brings the chase hint, once a try', () => {
  const fight = battle({ stage: 3, seats: { 0: 1, 1: 3, 2: 2 }, wave: [[1, 500, 0, 1], [1, 500, 200, 1]] });
  const { player, field } = fight.until(() => seesFinger(fight.player));
  expect([player.sees('怪物脱离了攻击范围'), field.running]).toEqual([true, false]);
  player.tapAt(centreOf(player.get('guide/spot').getWorldBox()));
  expect([field.running, player.find('UIgeneral')], 'after a mere tap').toEqual([false, undefined]);
  // The drop is answered with true whatever the seat, which ends the hint as a successful move
  // would.
  vi.spyOn(field, 'dropGeneral').mockReturnValue(true);
  followFinger(player);
  expect(field.running).toBe(true);
  // A second finger would stop the run early; reaching a lost battle shows that the hint stayed
  // spent.
  expect(fight.until(() => seesFinger(player)).outcome).toBe('lost');
});

describe('the lessons of later features', () => {
  // The first step of each later lesson, in the order in which they follow each other.
  const later = [40, 44, 47, 300, 306, 308, 312, 317, 322, 400];

  function gameAt(step: number, gkNum: number, withWindows: boolean, standIns?: () => void): Game {
    const known = [...stepsWithWindow];
    onTestFinished(() => {
      stepsWithWindow.clear();
      for (const one of known) stepsWithWindow.add(one);
    });
    for (const one of later.flatMap(stepsOfLesson)) stepsWithWindow[withWindows ? 'add' : 'delete'](one);
    const game = openGame({
      account: 'stage60',
      offers: true,
      prepare({ account }) {
        Object.assign(account, { guideNum: step, gkNum });
        account.trial.cleared = 0;
      },
    });
    standInButton('btn_manor');
    standIns?.();
    return game.enter();
  }

  // Lesson 40 needs both 30 cleared stages and its windows. Where either is lacking, the step
  // stays at 40 and the popup chain is free to open.
  test.each([[30, false, undefined], [29, true, undefined], [30, true, 40]])(
    'after %d stages, with their windows: %s, the finger shows %s, or else the popups come',
    (gkNum, withWindows, step) => {
      const open = vi.fn();
      gameAt(40, gkNum, withWindows, () => standInPopup('mrfl', { open }));
      expect([shown(), guideNum(), open.mock.calls.length > 0]).toEqual([step, step ? 41 : 40, !step]);
    },
  );

  test.each([[308, 310, 312, 230], [322, 324, 327, 1000], [400, 402, 403, 2000]])(
    'that from step %d ends when step %d cannot be done, and the server is told %d',
    (first, hopeless, stored, gkNum) => {
      const game = gameAt(first, gkNum, true);
      for (let step = first + 1; step < hopeless; step++)
        controllers.g_UIControl?.showGuide(true, game.get('power'));
      // The loop has shown the steps between, so this one is next in line though never on show;
      // giveUp() accepts that too. For the first row, 309 is shown, 310 is given up and the server
      // stores 312.
      new GuideStep(hopeless).giveUp();
      expect([game.wait(0.5).account.guideNum, seesFinger(game), controller().running])
        .toEqual([stored, false, true]);
    },
  );

  test('follow each other to the end, and the server can resume each', () => {
    const game = gameAt(40, 30, true);
    const stored: number[] = [];
    g_DataMgr.setPinfoTo({ gkNum: 2000 });
    for (const first of later) {
      // The step after the dig is one that only the server knows.
      if (first === 400) g_DataMgr.setPinfoTo({ guideNum: game.account.guideNum });
      // A new idle battle makes the tutorial look for a lesson after 0.15 s, which the wait of 0.5
      // s covers.
      controller().startGJGame();
      game.wait(0.5);
      expect(shown()).toBe(first);
      // The machine has shown the first step by itself, so the windows' part starts with the
      // second.
      for (const number of stepsOfLesson(first).slice(1)) {
        const step = new GuideStep(number);
        step.offer(game.get('power'));
        expect(step.isShown, `step ${number}`).toBe(true);
        step.done();
      }
      stored.push(game.wait(0.5).account.guideNum);
    }
    // What is stored need not be the first step of the next lesson: after 300 it is 304, although
    // the next begins at 306. After 322 it is 327, which the client turns into 400 once 1000
    // stages are cleared.
    expect(stored).toEqual([44, 47, 300, 304, 308, 312, 315, 322, 327, 403]);
    expect([guideNum(), seesFinger(game), controller().running]).toEqual([404, false, true]);
  });
});
