import { expect, test, vi } from 'vitest';
import { GameMode } from '#core/battleModes';
import { G } from '#core/G';
import { guideHook } from '#core/guide';
import { getLayerNode } from '#core/screens/openWindows';
import { stage } from '#engine';
import {
  controller,
  followFinger,
  type GameOptions,
  seesFinger,
  startGame,
  takeErrors,
  tapEntry,
} from '#testing';
import { type Challenge, endBattle, fightChallenge } from '#testing/expedition';
import { standInExpedition } from '#testing/standIns';

const atStage = (gkNum: number, account: GameOptions['account'] = 'stage30') =>
  startGame({ account, prepare: (context) => context.account.gkNum = gkNum });

test('a card is locked below its stage, and opens at it', () => {
  const early = tapEntry(atStage(59), 'btn_zt').tap('btn_tzboss');
  expect(early.sees('通关第60关开启Boss挑战玩法，快去闯关吧~')).toBe(true);
  expect([early.find('UIboss'), early.find('btn_tzboss/red')]).toEqual([undefined, undefined]);

  const game = tapEntry(atStage(60), 'btn_zt');
  expect(game.texts('btn_tzboss/jd')).toEqual(['当前进度：1/20']);
  expect(game.tap('btn_tzboss').find('UIboss')).toBeDefined();
});

test.each([['btn_introlsl', '屠魔令'], ['btn_introlboss', '击败BOSS'], ['btn_introlkd', '各难度']])(
  '%s shows the rules of its mode',
  (button, mode) => {
    const game = tapEntry(startGame({ account: 'stage150' }), 'btn_zt').tap(button);
    expect(game.texts('TCwf').join('')).toContain(mode);
    expect(game.tap('TCwf/btn_true').find('TCwf')).toBeUndefined();
  },
);

test.each(['btn_tzboss', 'btn_three', 'btn_yjrq', 'btn_pk', 'btn_crosssuit', 'btn_wzzl'])(
  'what %s opens stays away when it arrives after the hub was closed',
  (card) => {
    const game = tapEntry(startGame({ account: 'stage2000' }), 'btn_zt');
    game.network.latency = 1;
    game.tap(card).tap('UIzhengt/btn_back').wait(6);
    expect([stage.scene.name, getLayerNode()?.children.map(({ name }) => name)]).toEqual(['Game', []]);
  },
);

test.each([['btn_yjrq', 'UIyjrq'], ['btn_zlbz', 'UIdragonBox']])(
  'the ranking behind %s stays away when it arrives after its window was closed',
  (card, window) => {
    const game = tapEntry(startGame({ account: 'stage2000' }), 'btn_zt').tap(card).wait(1);
    game.network.latency = 1;
    game.tap(`${window}/btn_rank`).tap(`${window}/btn_back`).wait(3);
    expect(getLayerNode()?.children.map(({ name }) => name)).toEqual(['UIzhengt']);
  },
);

test("a card counts down to its mode's first opening, and ignores taps until then", () => {
  const game = atStage(30);
  const open = vi.fn();
  const opening = G.time + 5;
  standInExpedition('campWar', { open, opensAt: () => opening });
  expect(tapEntry(game, 'btn_zt').tap('btn_three').sees('首次开放倒计时：')).toBe(true);
  expect(open).not.toHaveBeenCalled();
  expect(game.wait(6).tap('btn_three').find('btn_three/suo')).toBeUndefined();
  expect(open).toHaveBeenCalledOnce();
});

test.each([['stage60', 0], ['stage150', 1]] as const)(
  "the cross-server card opens on the server's fourth day: %s",
  (account, times) => {
    const game = startGame({ account });
    const open = vi.fn();
    standInExpedition('crossArena', { open });
    tapEntry(game, 'btn_zt').tap('btn_crosssuit');
    expect(open).toHaveBeenCalledTimes(times);
  },
);

test('a mode that fails takes no other card with it', () => {
  const game = atStage(300, 'stage600');
  standInExpedition('trial', {
    red() {
      throw new Error('A mode fails.');
    },
  });
  expect(tapEntry(game, 'btn_zt').tap('btn_tzboss').find('UIboss')).toBeDefined();
  expect(takeErrors()).not.toEqual([]);
});

test.each<[Challenge, string]>([
  ['trial', 'UIyjsl'],
  ['bossChallenge', 'UIboss'],
  ['cavern', 'UIfbtz'],
  ['campGate', 'UIctg'],
])(
  'the battle of %s runs, and leads back to its window and the hub even when the server says no more',
  (mode, window) => {
    const game = fightChallenge(startGame({ account: 'stage2000' }), mode);
    expect({ paused: controller()._isGamePause, hub: game.find('UIzhengt') }).toEqual({
      paused: false,
      hub: undefined,
    });
    endBattle(game).network.swallow();
    game.tap('gameOver/btn_true').tap(`${window}/btn_back`);
    expect(controller()).toMatchObject({ mode: GameMode.idle, _pauseCount: 1, _isGamePause: true });
    game.tap('UIzhengt/btn_back');
    expect(controller()._isGamePause).toBe(false);
  },
);

test.each([
  [40, 30, GameMode.trial, 44],
  [44, 60, GameMode.bossChallenge, 47],
  [47, 100, GameMode.cavern, 300],
])(
  'the lesson from step %i on leads a player of stage %i into his first battle there',
  (guideNum, gkNum, mode, next) => {
    const game = startGame({
      account: 'stage30',
      prepare: ({ account }) => Object.assign(account, { guideNum, gkNum }),
    });
    for (const step of [guideNum, guideNum + 1, guideNum + 2]) {
      game.until(() => guideHook.listener?.shown === step);
      followFinger(game);
    }
    expect({ mode: controller().mode, stored: game.wait(1).account.guideNum }).toEqual({
      mode,
      stored: next,
    });
  },
);

test('a lesson that has come due waits behind the returning hub, and goes on when that is closed', () => {
  const game = startGame({
    account: 'stage30',
    prepare: ({ account }) => Object.assign(account, { guideNum: 40, gkNum: 60 }),
  });
  for (let taps = 0; taps < 3; taps++) followFinger(game.until(() => seesFinger(game)));
  endBattle(game).tap('gameOver/btn_true').wait(3);
  for (const window of ['UIyjsl', 'UIzhengt']) if (game.find(window)) game.tap(`${window}/btn_back`);
  game.until(() => guideHook.listener?.shown === 44 && seesFinger(game));
});
