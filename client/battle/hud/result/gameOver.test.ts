/*
 * Plays battles to their end in a whole game with its server, then checks the end screen, the
 * money and the battle that follows. `stageEnds` brings a game to the end screen of a stage, while
 * the challenges go through `fightChallenge` and `end`. The tests tap buttons, let game time pass
 * with `wait` or `until`, and read the state from the screen, the global client data and the
 * server's account. Comparing client and server shows that an award was both paid and displayed.
 */
import { describe, expect, test } from 'vitest';
import { vipLv } from '#content/tables/shop/store';
import { GameMode } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { UIManager } from '#core/screens/UIManager';
import { assets, Sprite } from '#engine';
import { picture } from '#kit';
import { connection } from '#net/connection';
import type { Call } from '#protocol/calls';
import { itemType } from '#rules/items';
import { rewardOf } from '#server/battle/stages/index';
import type { Context } from '#server/core/index';
import { addGeneral } from '#server/generals/roster/roster';
import { floorConfig } from '#server/modes/trial/floors';
import { breakAt, controller, type Game, openGame, startGame } from '#testing';
import { striker } from '#testing/arena';
import { type Challenge, endBattle as end, fightChallenge, joinWar } from '#testing/expedition';
import { doubles, type HostDouble, WeChatDouble } from '#testing/hosts/index';
import { standInButton, withoutDailyPopups } from '#testing/standIns';

interface Options {
  win?: boolean;
  auto?: boolean;
  skips?: number;
  opened?: string[];
  host?: HostDouble;
}

function stageEnds(stage: number, { win = true, auto = false, skips = 0, opened, host }: Options = {}): Game {
  const game = openGame({
    host,
    offers: opened !== undefined,
    storage: { TTgame: '2' },
    settings: { videoId_tt: 'unit' },
    prepare({ account }) {
      // The account has cleared the stage before, so the start button leads to the wanted one: 10
      // here for stage 11.
      account.gkNum = stage - 1;
      account.guideNum = 40;
      account.platform.jumpAdNum = skips;
      // From zero, the coins held later equal the awards paid, with nothing to subtract.
      account.items[itemType.coin] = 0;
    },
  });
  standInButton('btn_zg', { open: () => opened?.push('btn_zg') });
  withoutDailyPopups();
  game.enter().tap('btn_levelStart');
  controller().turnAutoSkill(auto);
  controller().setGameOver(win);
  return game.until(() => game.find('gameOver'));
}

/**
 * Taken from the server's own reward, so the expectations follow a change of the tables. A stage
 * that pays no coins counts as 0.
 */
const coinsOf = (stage: number) => rewardOf(stage).find(([type]) => type === itemType.coin)?.[1] ?? 0;
/**
 * The client's count comes first, then the server's.
 */
const coins = (game: Game) => [g_DataMgr.pinfo.coin, game.account.items[itemType.coin]];
/**
 * Undefined as long as the battle on the field is decided. A number therefore proves that a new
 * battle has begun, even when it is the same stage again.
 */
const playing = () => controller().outcome ? undefined : controller()._curLevel;

test('a win is credited at once, and leads to the next stage', () => {
  const game = stageEnds(11);
  // Nothing is waited for or tapped before this, so the award can't depend on leaving the screen.
  expect(coins(game)).toEqual([coinsOf(11), coinsOf(11)]);
  expect(game.tap('btn_next').sees('第一章:12关', 'gkshow')).toBe(true);
  expect([playing(), game.find('gameOver')]).toEqual([12, undefined]);
});

test('the end screen names the general who did the most harm', () => {
  const game = startGame({ account: 'stage60' }).tap('btn_levelStart');
  const { _szwjArr: generals, _monsterArr: chickens } = controller();
  // The array was taken before the first enemy came, so this relies on the controller filling that
  // same array rather than replacing it.
  game.until(() => chickens.length > 0);
  // With the weakest general chosen, it takes the one huge blow below, and not his usual strength,
  // to put him first.
  const weakest = generals.reduce((one, other) => one.baseAttack < other.baseAttack ? one : other);
  chickens[0].setOpenHD(1e9);
  chickens[0].byAttack({ ...striker(1e8), general: weakest }, 1001);
  controller().setGameOver(true);
  game.until(() => game.find('gameOver'));
  expect(game.texts('gameOver/tale').join()).toContain(weakest._curHero.name);
  expect(game.sees('全场最重一击')).toBe(true);
});

test('the end screen leaves out the heaviest blow when none was counted', () => {
  expect(stageEnds(11).sees('全场最重一击')).toBe(false);
});

describe('the box of a tenth stage', () => {
  // The stage's award and the box's, on the client and on the server.
  const twice = [2 * coinsOf(20), 2 * coinsOf(20)];

  test('pays once more, however often it is tapped', () => {
    const game = stageEnds(20).tap('btn_box');
    expect(game.sees('通关30关获得下一个宝箱')).toBe(true);
    // The second tap finds `claimed` set and does nothing. The second of waiting covers the 0.6 s
    // that the lid takes before the claim is sent.
    game.tap('btn_video').tap('btn_video').wait(1);
    // The next stage waits for the reward window to close, since that is what calls `nextStage`.
    expect(playing()).toBeUndefined();
    game.acceptReward().wait(0.3);
    expect([playing(), coins(game)]).toEqual([21, twice]);
  });

  test('is no second win to the analytics', () => {
    const game = stageEnds(30).tap('btn_box').tap('btn_video').wait(1);
    // The list is turned round to read from the oldest report to the newest.
    const reports: { event?: string }[] = JSON.parse(game.server.http('GET', '/analytics/reports').body).data
      .reverse();
    // Reports without an event fall out, as `flatMap` flattens the empty list to nothing. The
    // box's claim must add no second 第30关卡完成.
    expect([coins(game)[0], reports.flatMap(({ event }) => event ?? [])]).toEqual([
      2 * coinsOf(30),
      ['第30关卡开始', '第30关卡完成', '第1章节完成', '第2章节开始'],
    ]);
  });

  test('pays also when the player has gone on before the answer', () => {
    const game = stageEnds(20).tap('btn_box');
    game.network.latency = 0.5;
    // Cancelling closes the screen before the lid's 0.6 s are over. The claim is still sent, and
    // `pay` then shows a tip in place of the reward window, so `getAward` isn't found.
    game.tap('btn_video').tap('btn_xyc').wait(3);
    expect([playing(), coins(game), game.find('getAward')]).toEqual([21, twice, undefined]);
  });

  test.each([0, 0.9])(
    'opens by itself for a skip, which counts as a video, with %d s of latency',
    (latency) => {
      // One of the two skips is spent, which leaves 1. The latency of 0.9 s is longer than the lid
      // takes, so the answer also comes well after the opening.
      const game = stageEnds(20, { auto: true, skips: 2 });
      game.network.latency = latency;
      game.wait(8);
      expect([playing(), coins(game), g_DataMgr.buyData.jumpAdNum]).toEqual([21, twice, 1]);
      expect([g_DataMgr.starSaverData.videoCount, game.account.platform.videoCount]).toEqual([1, 1]);
    },
  );

  test('stays shut without a skip, and the next stage follows in two seconds', () => {
    // 1.8 s and then 0.5 s more enclose the two seconds: nothing has started before them, and
    // stage 21 runs after them.
    const game = stageEnds(20, { auto: true }).wait(1.8);
    expect(playing()).toBeUndefined();
    // `wait` returns the game, so the `&&` merely makes the time pass before the stage is read.
    // Other tests use it likewise.
    expect([game.wait(0.5) && playing(), coins(game)[0]]).toEqual([21, coinsOf(20)]);
  });

  test.each(['WeChat', 'ByteDance', 'vivo', 'OPPO', 'Huawei'] as const)(
    'asks for a whole video on %s',
    (name) => {
      const host = doubles[name]();
      const game = stageEnds(20, { host }).tap('btn_box');
      // Both videos belong to one game and run in this order. The one broken off pays nothing and
      // leaves the box ready for another try; the whole one pays, and it alone is counted.
      const paid = [false, true].map((isEnded) => {
        game.tap('btn_video').wait(0.5);
        host.endVideo({ isEnded });
        return coins(game.wait(1))[0];
      });
      expect([paid, game.account.platform.videoCount]).toEqual([[coinsOf(20), twice[0]], 1]);
      expect(game.acceptReward().wait(0.3) && playing()).toBe(21);
    },
  );

  // Such a host needs neither a skip nor a tap: `openByItself` opens the box with a delay of 0.
  test.each(['x7', 'publisher'] as const)('opens by itself on %s, which has no videos', (name) => {
    const game = stageEnds(20, { host: doubles[name](), auto: true }).wait(6);
    expect([playing(), coins(game)]).toEqual([21, twice]);
  });

  test('lets no stage start behind a video that was asked for while it still fell', () => {
    const host = new WeChatDouble();
    const game = stageEnds(20, { host, auto: true });
    // The tap comes before the box's "appear" clip has ended. It sets `byHand`, so the end of the
    // clip doesn't open the box, and ten seconds pass without the two-second start of the next
    // stage.
    game.tap('btn_box').tap('btn_video').wait(10);
    expect(playing()).toBeUndefined();
    host.endVideo({ isEnded: true });
    expect([game.wait(3) && playing(), coins(game)]).toEqual([21, twice]);
  });

  test('pays once the connection is back when it was down at the end of the video', () => {
    const host = new WeChatDouble();
    const game = stageEnds(20, { host }).tap('btn_box').tap('btn_video').wait(0.5);
    // The network goes down before the cut and before the video ends, so the claim can't get
    // through until `up` is set again.
    game.network.up = false;
    game.network.cut();
    host.endVideo({ isEnded: true });
    game.wait(1).network.up = true;
    game.until(() => connection.loadOpen).wait(2);
    // No button is tapped after the video, so the claim has to go through by itself, and without
    // asking for a second video.
    expect([host.asked('showVideo').length, coins(game)]).toEqual([1, twice]);
  });
});

/** The first boss, the trial and the open gate each allow one battle more after the first. */
function twoBattlesLeft({ account, calendar }: Context): void {
  account.actions.fenPaid = vipLv[2].experience;
  // The next floor is 11,998, and a win there leads to 11,999.
  account.trial = { cleared: 11_997, freeTries: 2 };
  // The open gate changes every three days through four types, and `window` counts the full
  // rounds. Server days 1 to 3 give turn 0, type 1 and window 0; day 13 gives turn 4, so type 1
  // again in window 1.
  const turn = Math.floor((calendar.serverDay - 1) / 3);
  account.gates.climb = { type: 1 + turn % 4, window: Math.floor(turn / 4), level: 298 };
}

describe('a challenge', () => {
  const start = (mode: Challenge) => fightChallenge(nearTheTop(), mode);
  const nearTheTop = () => startGame({ account: 'stage2000', prepare: twoBattlesLeft });
  // Like `playing`, but by the id of the level's data, which the challenges count by.
  const level = () => controller().outcome ? undefined : controller()._levelData?.id;

  // The last two columns are gathered into `buttons`: first those after a win, then those after a
  // defeat.
  test.each<[Challenge, string, string[], string[]]>([
    ['bossChallenge', '挑战Boss', ['确定', '再次挑战'], ['返回']],
    ['trial', '妖鸡试炼\n第11998层', ['确定', '下一层'], ['确定', '再次挑战']],
    ['cavern', '黄金矿洞', ['确定'], ['返回']],
    ['campGate', '青龙关:299', ['确定'], ['返回']],
  ])('%s is called %s, pays a win, and ends in the idle battle', (mode, title, ...buttons) => {
    const game = nearTheTop();
    // The defeat comes first because it leaves the level where it was. After a win the trial would
    // be called by floor 11,999, and the one title wouldn't fit both fights.
    for (const [index, win] of [false, true].entries()) {
      const before = game.account.items;
      expect(fightChallenge(game, mode).texts('stageName')).toEqual([title]);
      // The defeat has index 0 and so takes `buttons[1]`; the win has index 1 and takes
      // `buttons[0]`.
      expect(end(game, win).texts('gameOver/buttons')).toEqual(buttons[1 - index]);
      // Depending on mode and outcome, the way out is 确定 or 返回, so whichever is there gets tapped.
      game.tap(game.find('gameOver/btn_true') ?? 'gameOver/btn_back');
      // One kind of item that has grown is enough. A kind that wasn't held before counts from 0.
      const wasPaid = Object.entries(game.account.items).some(([type, count]) =>
        count > (before[Number(type)] ?? 0)
      );
      expect({ mode: controller().mode, wasPaid }).toEqual({ mode: GameMode.idle, wasPaid: win });
      UIManager.hideAll();
    }
    // The defeat in the first round must not have been counted here.
    expect(g_DataMgr.signData.TCnum).toBe(0);
  });

  test.each<[Challenge, string, number, string]>([
    ['bossChallenge', 'btn_tzagain', 1, '挑战次数不足'],
    ['trial', 'btn_slvideo', 11999, '屠魔令不足'],
  ])('%s goes on by %s while the tries last', (mode, button, next, tip) => {
    const game = end(start(mode)).tap(button);
    expect(level()).toBe(next);
    // After the second battle the tries are used up. The button turns grey but still takes a tap,
    // which gives the tip and starts nothing.
    expect(end(game).get(button).require(Sprite).frame).toEqual(assets.frame(picture('button_grey')));
    expect([game.tap(button).sees(tip), level()]).toEqual([true, undefined]);
  });

  test('a lost trial is fought again at once, with a full clock', () => {
    // The three seconds run the clock down first; without them a clock carried over from the lost
    // fight could pass for a full one.
    const game = end(start('trial').wait(3), false).tap('btn_retry');
    expect([level(), game.texts('trialClock')]).toEqual([11998, [String(floorConfig(11_998).timi)]]);
  });

  test.each<[Challenge, number]>([['trial', 11999], ['campGate', 300]])(
    '%s goes on by itself with automatic skills, as far as it can',
    (mode, last) => {
      const game = start(mode);
      controller().turnAutoSkill(true);
      // The first win leads on by itself. The second uses up the last try, so the end screen stays
      // although more time passes.
      expect(end(game).wait(2) && level()).toBe(last);
      expect([end(game).wait(3) && level(), !!game.find('gameOver')]).toEqual([undefined, true]);
    },
  );

  test.each<[Challenge, Call]>([['trial', 'TryTrial'], ['campGate', 'StartGate']])(
    '%s goes on by itself though the answer to the next start was lost',
    (mode, lost) => {
      const game = start(mode);
      const first = level() ?? 0;
      controller().turnAutoSkill(true);
      // `end(game)` has finished the first battle before the break is applied, so it hits the call
      // for the next start and not the one that began this battle.
      breakAt(lost)(end(game));
      game.until(() => level() === first + 1, 15);
    },
  );

  test('the daily boss counts the damage of this fight alone, and gives the main screen back', () => {
    const game = fightChallenge(startGame({ account: 'stage600' }), 'invasion');
    // The boss has 5e10 − 5e7 left of 5e10, so the damage shown must be the difference,
    // 50,000,000.
    controllers.g_UIControl?.updataBossHp(5e10 - 5e7, 5e10);
    expect([game.texts('attNum'), game.find('top'), game.find('gkshow')])
      .toEqual([['当前伤害:50000000'], undefined, undefined]);
    controller().setGameOver(false);
    game.until(() => game.find('UIyjrq'));
    expect([game.find('attNum'), !!game.find('top'), !!game.find('btn_levelStart')]).toEqual([
      undefined,
      true,
      true,
    ]);
  });
});

describe('a defeat', () => {
  const helps = ['招募令', '升升级', '空位', '任务牌', '更多', '加号', '重置', '换个位置'];
  // Case n takes away the conditions of the first n helps and leaves the later ones, so help n
  // must be the one named. Its index is therefore the number in each comparison below: `missing >
  // 0` removes help 0, and `missing <= 6` keeps help 6. With 2, tokens and coins are short, but
  // general 9 is added, and 空位 is expected. A new help in the middle shifts the numbers after it.
  test.each([...helps.entries()])('without the first %i helps names the next: %s', (missing, help) => {
    const game = startGame({
      prepare(context) {
        const { account } = context;
        account.items[itemType.zmCoin] = missing > 0 ? 0 : 1;
        account.items[itemType.coin] = missing > 1 ? 100 : 9000;
        if (missing <= 2) addGeneral(context, 9);
        // The sixth task isn't done, the fourth is.
        account.hud.xsTaskNum = missing > 3 ? 6 : 4;
        // The task board and the tray come with the third stage.
        account.gkNum = missing > 4 ? 2 : 3;
        account.goldExchange.today = missing > 5 ? 3 : 0;
        if (missing <= 6) Object.assign(account.generals.owned[1] ?? {}, { level: 199 });
      },
    }).tap('btn_levelStart');
    controller().setGameOver(false);
    expect(game.until(() => game.find('gameOver')).texts('gameOver/aside').join()).toContain(help);
  });

  // The three defeats share one game, as the turn of the helps has to be remembered between them.
  // The account leaves two helps to name, so the third defeat repeats the first.
  test('names another help each time, and begins again after the last', () => {
    const game = startGame({
      prepare({ account }) {
        account.gkNum = 2;
        account.hud.xsTaskNum = 6;
        account.items[itemType.coin] = 9000;
        account.items[itemType.zmCoin] = 0;
      },
    });
    const said = [1, 2, 3].map(() => {
      game.tap('btn_levelStart');
      controller().setGameOver(false);
      const [words] = game.until(() => game.find('gameOver')).texts('gameOver/aside');
      game.wait(1).tap('gameOver/btn_back').wait(0.5);
      return words;
    });
    expect(said).toEqual([
      '还有金币，给每位武将都升升级！',
      '点金币旁的加号，还能免费点金！',
      '还有金币，给每位武将都升升级！',
    ]);
  });

  test('is followed by an offer on the first, the third and the fifth of a day', () => {
    const game = openGame({ account: 'stage30', offers: true });
    const offers = [];
    // Other popups are kept away, so that an offer found below comes from the defeat.
    withoutDailyPopups();
    game.enter();
    for (let defeat = 1; defeat <= 6; defeat++) {
      game.tap('btn_levelStart');
      controller().setGameOver(false);
      game.until(() => game.find('gameOver')).tap('gameOver/btn_back').wait(0.5);
      const offer = ['UIsplb', 'UIchouj', 'UILimitedTime'].find((name) => game.find(name));
      // An open offer is closed before the next round; otherwise it would be found again after a
      // defeat that brings none.
      if (offer) game.tap(`${offer}/btn_back`);
      offers.push(offer);
    }
    expect(offers).toEqual(['UIsplb', undefined, 'UIchouj', undefined, 'UILimitedTime', undefined]);
  });

  test('is tried again by itself with automatic skills, and not counted', () => {
    // The same stage starts again two seconds after the defeat, so 2.3 s are enough to find it
    // running.
    stageEnds(5, { win: false, auto: true }).wait(2.3);
    expect([playing(), g_DataMgr.signData.TCnum]).toEqual([5, 0]);
  });

  // 4 and 5 are the two sides of the limit: below it the tap gives a tip and opens nothing. Both
  // lead back to the idle battle.
  test.each([[4, []], [5, ['btn_zg']]])('leads to the lord of level %i: %j', (level, expected) => {
    const opened: string[] = [];
    const game = stageEnds(12, { win: false, opened });
    // Set when the end screen is already open, so the level has to be checked at the tap.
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

test('a war run that won no wave ends with words of comfort', () => {
  const game = fightChallenge(joinWar(), 'war');
  controller().setGameOver(false);
  game.until(() => game.find('panel_tongji'));
  // Any of the three comforts will do; the test doesn't fix which one is picked.
  expect(game.texts('gameOver/aside').join()).toMatch(/别难过|胜败|换个位置/);
});

test('leaving the war asks first, and ends on the victory panel with its figures', () => {
  const game = fightChallenge(joinWar(), 'war');
  // A win here ends the wave and not the run: the title goes on to wave 2. The run ends by the
  // button and its confirmation, so the panel reports one wave, 第1波.
  controller().setGameOver(true);
  game.until(() => game.sees('妖鸡浪潮  第2波'));
  game.tap('btn_tuichu').tap('btnOK').until(() => game.find('panel_tongji'));
  expect(game.texts('panel_tongji')).toEqual(expect.arrayContaining(['第1波', '352']));
  expect(game.tap('gameOver/btn_true') && controller().mode).toBe(GameMode.idle);
});
