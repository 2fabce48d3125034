/*
 * Plays whole games in a simulated client and checks what the player sees on the battle screen,
 * from feature buttons and daily offers to notices, novice tasks, marks on generals and a shared
 * boss's bars. Button tests mostly go through `gameWith`, which replaces features before the game
 * is entered, and then change data, tap or let time pass. They read the result from the nodes,
 * where `find` yields undefined for what is hidden.
 */
import { describe, expect, test, vi } from 'vitest';
import { GameMode } from '#core/battleModes';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import type { DailyPopupName, MainButtonName, MainEntry } from '#core/mainEntries';
import { session } from '#core/session';
import { vv } from '#core/vv';
import { assets, centreOf, Puppet, Sprite, touch } from '#engine';
import { picture } from '#kit';
import { mainButtonNames } from '#core/navigation/mainButtons';
import { controller, type Game, type GameOptions, openGame, startGame, takeErrors, tapEntry } from '#testing';
import { fightAllianceBoss } from '#testing/alliance';
import { standInButton, standInPopup } from '#testing/standIns';
import { chatMarkup } from './buttons/View_MainButtons.ts';

/**
 * The replaced features must be in place before `enter`, since the panel creates its buttons only
 * once. `options` is spread last, so a `prepare` of its own would replace the one that sets
 * `gkNum`.
 */
function gameWith(standIns: () => void, gkNum = 60, options: GameOptions = {}): Game {
  const game = openGame({ account: 'stage60', prepare: ({ account }) => account.gkNum = gkNum, ...options });
  standIns();
  return game.enter();
}

/**
 * Gives undefined, not false, when there is no screen or no such node, so an expected false also
 * proves that the node exists.
 */
const isShown = (name: string) => controllers.g_UIControl?.getNodeByName(name)?.active;

describe('the buttons', () => {
  test("show their feature's picture or clip in place of the icon", () => {
    const [frame, puppet] = ['image/game/speed_open', 'skeleton_data/baoxiang'];
    // Hides the imported `picture` within this test. The feature's callback reads the variable at
    // each draw, so a later assignment changes what the button shows.
    let picture: ReturnType<NonNullable<MainEntry['picture']>> = frame;
    const game = gameWith(() => standInButton('btn_manghe', { picture: () => picture }));
    expect(game.wait(0.5).get('btn_manghe/still').require(Sprite).frame).toEqual(assets.frame(frame));

    // Both clips belong to the same puppet. The button remembers puppet and clip together, so a
    // change of the clip alone must still start the new one.
    for (const clip of ['idle', 'open']) {
      picture = { puppet, clip };
      controllers.g_UIControl?.updataRed();
      expect(game.wait(0.5).get('btn_manghe/moving').require(Puppet).getCurrent()?.name).toBe(clip);
      expect(game.find('btn_manghe/still')).toBeUndefined();
    }
  });

  test.each([[true, 'call'], [false, 'dot']] as const)(
    'with something to take: %s, wear a "%s"',
    (waits, mark) => {
      // `red` is true in both cases, because a button calls only if its dot is shown and something
      // waits; `waits` alone then decides between the marks.
      const game = gameWith(() => standInButton('btn_cz', { red: () => true, waits: () => waits }));
      expect(game.get('btn_cz/red').require(Sprite).frame).toEqual(assets.frame(picture(mark)));
    },
  );

  test('and what lies behind them call with a "!" only for what waits to be taken', () => {
    const game = startGame({ account: 'stage2000' });
    // Names the mark that each dot wears. A frame that is neither of the two gives undefined,
    // which fails the comparisons below.
    const kinds = (...dots: string[]) =>
      dots.map((dot) => {
        const { frame } = game.get(dot).require(Sprite);
        return (['call', 'dot'] as const).find((mark) => frame === assets.frame(picture(mark)));
      });
    const [titles, freeGold] = kinds('btn_zg/red', 'getcion');
    // The tap comes first and opens the window whose dot is then read; `&&` merely joins the two
    // steps in one expression.
    const [titleDoor] = tapEntry(game, 'btn_zg') && kinds('btn_chenhaoRed');
    const [dragon, kingRoad] = tapEntry(game.tap('UIzhug/btn_back'), 'btn_zt')
      && kinds('btn_zlbz/red', 'btn_wzzl/red');
    const [horses] = tapEntry(game.tap('UIzhengt/btn_back'), 'btn_manor').tap('btn_studfarm').wait(1)
      && kinds('shopRed');
    expect({ titles, freeGold, titleDoor }).toEqual({ titles: 'call', freeGold: 'call', titleDoor: 'call' });
    expect({ dragon, kingRoad, horses }).toEqual({ dragon: 'dot', kingRoad: 'dot', horses: 'dot' });
  });

  test('stay when the features behind some of them fail', () => {
    const fail = (): never => {
      throw new Error('A feature fails.');
    };
    // The three features fail at different points of a button's `draw`: while the dot is decided,
    // while the note is drawn, and after the dot has been switched on. `draw` runs guarded for
    // each button, so one failure doesn't keep the others from being drawn.
    const game = gameWith(() => {
      standInButton('btn_cz', { red: fail, waits: true });
      standInButton('btn_jban', { note: fail });
      standInButton('btn_zm', { red: () => true, waits: fail });
    });
    // `btn_zm` must even keep its dot, since `red.active` is set before `waits` is asked. `btn_zt`
    // has no fault and shows that the rest are drawn too.
    expect(['btn_cz', 'btn_jban', 'btn_zm/red', 'btn_zt'].filter((name) => !game.find(name))).toEqual([]);
    // The same error can come up at every draw, so the set reduces the reports to their distinct
    // first lines, without the stack.
    expect(new Set(takeErrors().map((error) => error.split('\n')[0]))).toEqual(
      new Set(['Error: A feature fails.']),
    );
  });

  test('leave a tap to the chicken that walks before them, but not in a lesson', () => {
    const game = startGame({ account: 'stage60' }).tap('btn_levelStart').wait(4);
    const button = game.get('btn_jban');
    const [{ node: chicken }] = controller()._monsterArr;
    // Puts the chicken at the button and asks who would get a tap on the button's centre. The
    // centre is measured anew at each call, since the column changes its parent between fight and
    // lesson.
    const tapped = () => {
      const { x, y } = centreOf(button.getWorldBox());
      chicken.position = chicken.parent!.toLocal({ x, y: y - 20 });
      return touch.targetAt({ x, y });
    };
    expect(tapped()).toBe(chicken);
    g_DataMgr.setPinfoTo({ guideNum: 33 });
    controllers.g_UIControl?.showGuide(true);
    // While `_guideObj` is set, `placeColumns` keeps the columns in the panel instead of behind
    // the fighters, so the same tap now belongs to the button.
    expect(tapped()).toBe(button);
  });

  test('follow progress, mode and host', () => {
    const { stage, trial, war, campGate } = GameMode;
    // Several rows come in pairs on either side of a limit: `btn_sign` is hidden at step 35 and
    // shown at 36, `btn_taskjump` shown at 14 and hidden at 15.
    const cases: [button: MainButtonName, gkNum: number, guideNum: number, mode: number, shown: boolean][] = [
      ['btn_zm', 1, 2, stage, true],
      ['btn_zm', 0, 2, stage, false],
      ['btn_taskjump', 2, 14, stage, true],
      ['btn_taskjump', 2, 15, stage, false],
      ['btn_sign', 11, 36, stage, true],
      ['btn_sign', 11, 35, stage, false],
      ['btn_cz', 3, 40, trial, false],
      ['btn_Activity', 20, 40, trial, true],
      ['btn_sevenDay', 18, 40, campGate, true],
      ['btn_sevenDay', 18, 40, war, false],
      ['btn_gm', 60, 40, stage, false],
    ];
    gameWith(() => cases.forEach(([button]) => standInButton(button)));
    for (const [button, gkNum, guideNum, mode, shown] of cases) {
      g_DataMgr.setPinfoTo({ gkNum, guideNum });
      vv.gameMgr.setGameModel(mode);
      expect(isShown(button), `${button} at ${gkNum}, step ${guideNum}, mode ${mode}`).toBe(shown);
    }
    // The last row left `btn_gm` hidden at the same progress and mode, so only the host's name can
    // make the difference.
    session.platformName = 'tt';
    controllers.g_UIControl?.updataRed();
    expect(isShown('btn_gm')).toBe(true);
  });

  test('one that is locked says what opens it', () => {
    let opened = 0;
    const game = gameWith(() => standInButton('btn_zt', { open: () => opened++ }), 29);
    // The elements are evaluated from left to right, so `opened` is read after the tap. At 29
    // stages `open` returns at the lock, before it reaches the feature.
    expect([tapEntry(game, 'btn_zt').sees('通关30关解锁'), opened]).toEqual([true, 0]);
    g_DataMgr.setPinfoTo({ gkNum: 30 });
    expect([tapEntry(game, 'btn_zt').find('btn_zt/frame_unlock'), opened]).toEqual([undefined, 1]);
  });

  test('the tray keeps the red dot of what it hides, once that is known, and stays out until a fight', () => {
    let loaded = () => {};
    const game = gameWith(() => {
      for (const name of mainButtonNames) standInButton(name);
      // Takes the place of the plain `btn_sign` from the loop, and keeps `done` so that the test
      // decides when the data arrives.
      standInButton('btn_sign', { red: () => true, loadForRed: (done) => loaded = done });
    });
    // Until `done` is called the button stays in `loading` and may not be red, so the tray's
    // handle has no dot to pass on.
    expect(game.find('retractionsred')).toBeUndefined();
    loaded();
    expect(game.find('retractionsred')).toBeDefined();
    expect(tapEntry(game, 'btn_sign').find('btn_sign')).toBeDefined();
    // The change of mode folds the trays with a duration of 0, so a single step is enough for the
    // button to disappear.
    controller().data({ gameModel: GameMode.trial, maptype: 1 }).startGameBy();
    expect(game.step().find('btn_sign')).toBeUndefined();
  });

  test('a tap beside a tray that is out folds it, and still reaches what lies below', () => {
    const opened = vi.fn();
    const game = gameWith(() => {
      for (const name of mainButtonNames) standInButton(name);
      standInButton('btn_zg', { open: opened });
    });
    for (const mode of [GameMode.idle, GameMode.stage]) {
      // One button from each tray, so that both masks are tried.
      for (const tray of ['btn_sign', 'btn_journey'] as const) {
        // The tray slides for 0.5 seconds, and the mask that notices a touch is switched on only
        // at the end; an earlier tap would not fold it.
        expect(tapEntry(game.wait(0.5), tray).wait(0.5).find(tray), `in mode ${mode}`).toBeDefined();
        game.tap('btn_zg').wait(0.1);
        expect(game.find(tray), `${tray} in mode ${mode}`).toBeUndefined();
      }
      if (mode === GameMode.idle) game.tap('btn_levelStart').wait(2);
    }
    // Two modes with two trays each make four taps, and each must have reached `btn_zg` as well as
    // folded the tray.
    expect(opened).toHaveBeenCalledTimes(4);
  });

  test('an event counts down, and goes with its tray at the end', () => {
    let endTime = 0;
    // The end is fixed at the first call, 5 seconds ahead, and stays the same for later draws;
    // computed anew each time, it would never come.
    const event = () => ({ startTime: 0, endTime: endTime ||= G.time + 5 });
    const game = gameWith(() => {
      // With these two hidden, `btn_golden` is alone in its tray, so its end empties the tray and
      // takes the handle away.
      for (const name of ['btn_journey', 'btn_sevenRank'] as const)
        standInButton(name, { shown: () => false });
      standInButton('btn_golden', { event });
    });
    // The last digit is left out because it changes with every second.
    expect(game.tap('btn_dropArrow').sees('0:00:0', 'btn_golden')).toBe(true);
    expect(game.wait(6).find('btn_dropArrow')).toBeUndefined();
    game.tap('btn_levelStart');
  });

  test('a bubble that was tapped away stays away until it has something new to say', () => {
    let value = 'monday';
    const bubbles = () => [{ text: '新礼包开启', every: 10, remember: { key: 'limitedTimeBubble', value } }];
    const game = gameWith(() => standInButton('btn_limitedTime', { bubbles }));
    const anHourLater = () => {
      // The panel builds its bubbles anew at this event and doesn't look at the dates, so any will
      // do.
      G.event.emit('hourChange', { o: new Date(0), n: new Date(0) });
      // A bubble without a `first` delay fades in within 0.2 seconds and begins to fade out at
      // 2.8, so after 1 second it is fully visible.
      return game.wait(1).sees('新礼包开启');
    };
    expect(anHourLater()).toBe(true);
    tapEntry(game, 'btn_limitedTime');
    expect(anHourLater()).toBe(false);
    // The tap stored `monday` under the key, and a bubble is skipped only while its value equals
    // the stored one.
    value = 'tuesday';
    expect(anHourLater()).toBe(true);
  });

  test('a chat line is cut, and can bring no markup', () => {
    const line = { id: 7, nikeName: '', serverIndex: 5, historyData: '一二三四五六七八九' };
    // Nine characters are cut to eight and dots, and an empty name falls back to the id.
    expect(chatMarkup(line)).toMatch(/主公7\(3服\)：.*一二三四五六七八\.\.\./);
    // `<size=9>` has exactly eight characters, so the cut leaves it whole and only the escaping
    // can disarm it.
    expect(chatMarkup({ ...line, nikeName: '<b>', historyData: '<size=9>' })).not.toMatch(/<b>|<size/);
  });

  test("the newest chat line never shines through the lord's speech, and comes back after it", () => {
    const game = tapEntry(startGame({ account: 'stage600' }), 'btn_chat');
    game.type('input', '俺也一样').tap('btn_send').wait(1).tap('btn_back').until(() => game.find('speek'));
    // Looks every 0.05 seconds, so that even a brief flash of the line during the speech would be
    // noticed.
    for (; game.find('speek'); game.wait(0.05)) expect(game.find('chat_content')).toBeUndefined();
    // The line fades in over 0.3 seconds; after 0.1 it is faint but already counts as found.
    expect(game.wait(0.1).find('chat_content')).toBeDefined();
  });
});

test('the offers open one after another, each once', () => {
  const opened: DailyPopupName[] = [];
  let close = () => {};
  // `mxlb` is not due and must never open. Each offer reports itself as shown at once and hands
  // its closing to the test through `close`.
  const offers = () => {
    for (const name of ['sevenDay', 'mrfl', 'spcj', 'mxlb'] as const) {
      standInPopup(name, {
        due: () => name !== 'mxlb',
        open(shown, closed) {
          opened.push(name);
          close = closed;
          shown();
        },
      });
    }
  };
  gameWith(offers).tap('btn_levelStart');
  expect(opened, 'in a test that has not asked for them').toEqual([]);

  const game = gameWith(offers, 60, { offers: true });
  game.tap('btn_levelStart');
  // `sevenDay` is set up first, yet `mrfl` is expected first, so the order doesn't follow that of
  // registration.
  expect(opened).toEqual(['mrfl']);
  // Three rounds for two expected offers, so that one which opened again would turn up in the
  // list.
  for (let i = 0; i < 3; i++) {
    close();
    game.step(2);
  }
  // `splice(0)` also empties the list, so the check after the page is reopened starts from
  // nothing.
  expect(opened.splice(0)).toEqual(['mrfl', 'sevenDay']);

  game.openPage();
  offers();
  game.enter();
  close();
  expect(game.step(2) && opened).toEqual(['mrfl']);
});

test('the offers wait until the announcement has been read', () => {
  const opened = vi.fn();
  const offer = () => standInPopup('mrfl', { open: opened });
  const game = gameWith(offer, 60, { offers: true, announcement: true }).wait(1);
  expect([game.find('gameGG') !== undefined, opened.mock.calls.length]).toEqual([true, 0]);
  game.tap('gameGG/btn_back').wait(0.1);
  expect(opened).toHaveBeenCalledOnce();
});

test('an unread announcement opens by itself, and notices scroll in turn where they belong', () => {
  const game = startGame({ announcement: true }).tap('gameGG/btn_back');
  game.edit((context) => {
    context.push('GameTopNotice', { notice: '只给战场', scene: 1 });
    context.push('GameTopNotice', { notice: '给所有人', scene: 0 });
  });
  const seen = new Set<string>();
  for (let second = 0; second < 30; second++) {
    if (game.wait(1).find('label_bobao')) seen.add(game.texts('label_bobao')[0]);
  }
  // The first text seen is left out of the comparison. After it only the notice with scene 0 may
  // follow, as the player is not in a fight.
  expect([...seen].slice(1)).toEqual(['给所有人']);
  expect(isShown('bobao')).toBe(false);
});

test("a task's words make way for the lord's speech unless they are asked for, and come back after it", () => {
  const game = startGame({
    account: 'stage60',
    prepare({ account }) {
      account.hud.xsTaskNum = 4;
      account.actions.recruit = 0;
    },
  });
  game.until(() => game.find('speek'));
  expect(game.tap('xsTask').find('ms'), 'asked for while he speaks').toBeDefined();
  // Lets the current speech end and waits for the next one, during which nobody has asked for the
  // task's words.
  game.until(() => !game.find('speek')).until(() => game.find('speek'), 30);
  for (; game.find('speek'); game.wait(0.05)) expect(game.find('ms')).toBeUndefined();
  expect(game.wait(0.1).find('ms')).toBeDefined();
});

test('a novice task counts on the server, is claimed once, and gives way to the next', () => {
  const game = startGame({
    prepare({ account }) {
      account.hud.xsTaskNum = 4;
      account.actions.recruit = 0;
    },
  });
  const { jdNum, reward: [type, count] } = G.gc.xsTask[4];
  const held = game.account.items[type];
  expect(game.tap('xsTask').find('ms')).toBeDefined();
  // Two more than the task needs, to show that the displayed count stops at the goal.
  game.edit((context) => context.bump('recruit', jdNum + 2));
  expect([game.wait(0.3).sees(`${jdNum}/${jdNum}`, 'xsTask'), game.find('ms')]).toEqual([true, undefined]);

  // The slow network makes the second tap fall before the answer to the first, when a reward could
  // be claimed twice. Server and client must both end with `held + count`, not twice the count.
  game.network.latency = 0.6;
  game.tap('xsTask').tap('xsTask').wait(2).acceptReward();
  expect([game.account.items[type], g_DataMgr.pinfo.coin]).toEqual([held + count, held + count]);
  expect(game.sees(G.gc.xsTask[5].content, 'xsTask')).toBe(true);
});

test('a general is marked while the player can pay for his next level', () => {
  const game = startGame();
  for (const record of g_DataMgr.generalSaveArr) record.chipNum = 0;
  g_DataMgr.setPinfoTo({ coin: 0, jjCoin: 0 });
  expect(game.findAll('ks')).toEqual([]);
  g_DataMgr.setPinfoTo({ coin: 1e9, jjCoin: 1e9 });
  expect(game.findAll('ks')).toHaveLength(controller()._szwjArr.length);
});

test('a general is not marked for equipment that has reached his own level', () => {
  const game = startGame();
  // All records share this one array, so the single write to `equipList[2]` below changes every
  // general at once.
  const equipList = [200, 200, 200, 200];
  for (const record of g_DataMgr.generalSaveArr)
    Object.assign(record, { level: 199, jjLevel: 0, chipNum: 0, equipList });
  g_DataMgr.setPinfoTo({ jjCoin: 1e9, zbCoin: 1e9 });
  expect(game.findAll('ks')).toEqual([]);
  equipList[2] = 199;
  // The purse was full enough before. The new amount announces a change, which writing into the
  // plain array doesn't do.
  g_DataMgr.setPinfoTo({ zbCoin: 2e9 });
  expect(game.findAll('ks')).toHaveLength(controller()._szwjArr.length);
});

test('a shared boss has a clock and a stack of bars in place of the purse', () => {
  const game = fightAllianceBoss(3e8, 100);
  expect([game.texts('bosstime'), isShown('top'), isShown('btnxsTask')]).toEqual([['120'], false, false]);
  expect(game.wait(0.8).texts('bosstime')).toEqual(['1:59']);
  // Each bar stands for 1e8 of health: 2e8 gives two bars with the upper one full, and 0.25e8 a
  // single bar filled to 0.25 with none below it.
  for (
    const [health, bars, fill, lower] of [
      [2e8, 'x2', 1, true],
      [0.25e8, 'x1', 0.25, false],
      [0, 'x0', 0, false],
    ] as const
  ) {
    controllers.g_UIControl?.updataBossHp(health, 3e8);
    expect([game.texts('hpNum')[0], game.get('oneHp').require(Sprite).progress, isShown('twoHp')])
      .toEqual([bars, fill, lower]);
  }
  // The boss has 0.5e8 more than his full health here, and the damage must read 0 rather than a
  // negative number.
  controllers.g_UIControl?.updataBossHp(3.5e8, 3e8);
  expect(game.texts('attNum'), 'a boss who has healed').toEqual(['当前伤害:0']);
});
