import { describe, expect, test } from 'vitest';
import { GameMode } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import { rewardOf } from '#server/battle/stages/index';
import { controller, type Game, openGame } from '#testing';
import { fightWar, standInKey } from '#testing/laterFeatures';

interface Options {
  win?: boolean;
  auto?: boolean;
  skips?: number;
  opened?: string[];
}

function stageEnds(stage: number, { win = true, auto = false, skips = 0, opened }: Options = {}): Game {
  const game = openGame({
    prepare({ account }) {
      account.gkNum = stage - 1;
      account.platform.jumpAdNum = skips;
      account.items[1] = 0;
    },
  });
  for (const name of ['btn_zg', 'btn_splb', 'btn_spcj'] as const)
    standInKey(name, { open: () => opened?.push(name) });
  game.enter().tap('btn_levelStart');
  controller().turnAutoSkill(auto);
  controller().setGameOver(win);
  return game.until(() => game.find('gameOver'));
}

const coinsOf = (stage: number) => rewardOf(stage).find(([type]) => type === 1)?.[1] ?? 0;
const coins = (game: Game) => [g_DataMgr.pinfo.coin, game.account.items[1]];
const playing = () => controller().outcome ? undefined : controller()._curLevel;

test('a win is credited at once, and leads to the next stage', () => {
  const game = stageEnds(11);
  expect(coins(game)).toEqual([coinsOf(11), coinsOf(11)]);
  expect(game.tap('btn_next').sees('第一章:12关', 'gkshow')).toBe(true);
  expect([playing(), game.find('gameOver')]).toEqual([12, undefined]);
});

describe('the box of a tenth stage', () => {
  const twice = [2 * coinsOf(20), 2 * coinsOf(20)];

  test('pays once more, however often it is tapped', () => {
    const game = stageEnds(20).tap('btn_box');
    expect(game.sees('通关30关获得下一个宝箱')).toBe(true);
    game.tap('btn_video').tap('btn_video').wait(1);
    expect(playing()).toBeUndefined();
    game.acceptReward().wait(0.3);
    expect([playing(), coins(game)]).toEqual([21, twice]);
  });

  test('pays also when the player has gone on before the answer', () => {
    const game = stageEnds(20).tap('btn_box');
    game.network.latency = 0.5;
    game.tap('btn_video').tap('btn_xyc').wait(3);
    expect([playing(), coins(game), game.find('getAward')]).toEqual([21, twice, undefined]);
  });

  test.each([0, 0.9])('opens by itself for a skip, with %d s on the line', (latency) => {
    const game = stageEnds(20, { auto: true, skips: 2 });
    game.network.latency = latency;
    game.wait(8);
    expect([playing(), coins(game), g_DataMgr.buyData.jumpAdNum]).toEqual([21, twice, 1]);
  });

  test('stays shut without a skip, and the next stage follows in two seconds', () => {
    const game = stageEnds(20, { auto: true }).wait(1.8);
    expect(playing()).toBeUndefined();
    expect([game.wait(0.5) && playing(), coins(game)[0]]).toEqual([21, coinsOf(20)]);
  });
});

describe('a defeat', () => {
  test('is followed by an offer on the first and the third of a day', () => {
    const opened: string[] = [];
    const game = stageEnds(15, { win: false, opened });
    for (let defeat = 1; defeat <= 4; defeat++) {
      g_DataMgr.signData.xycjNum = 1;
      game.tap('gameOver/btn_back').tap('btn_levelStart');
      controller().setGameOver(false);
    }
    expect(opened).toEqual(['btn_splb', 'btn_spcj']);
  });

  test('is tried again by itself with automatic skills, and not counted', () => {
    stageEnds(5, { win: false, auto: true }).wait(2.3);
    expect([playing(), g_DataMgr.signData.TCnum]).toEqual([5, 0]);
  });

  test.each([[4, []], [5, ['btn_zg']]])('leads to the lord of level %i: %j', (level, expected) => {
    const opened: string[] = [];
    const game = stageEnds(12, { win: false, opened });
    Object.assign(g_DataMgr.zhugData, { level });
    g_DataMgr.pinfo.expNum = 0;
    game.tap('gameOver/btn_zg');
    expect([opened, game.sees('未到开启等级'), controller().mode]).toEqual([
      expected,
      level < 5,
      GameMode.idle,
    ]);
  });
});

test('leaving the war asks first, and ends on the victory panel with its figures', () => {
  const game = openGame().enter();
  fightWar();
  expect(game.sees('妖鸡浪潮  第28波')).toBe(true);
  game.tap('btn_tuichu').tap('btnOK');
  expect(game.texts('panel_tongji')).toEqual(expect.arrayContaining(['第27波', '第3名', '1286']));
  expect(game.tap('gameOver/btn_true') && controller().mode).toBe(GameMode.idle);
});
