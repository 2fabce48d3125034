/*
 * Plays the lord's gear through the real windows: skins, weapons, shards, assistants, titles,
 * elements and wings. Client and server run in the same process, so a test can prepare the
 * account, tap as a player would, and then read the state of both sides. Most of the tests that
 * change gear end by comparing the two sheets and the currencies. The exact numbers come from the
 * content tables, so a change to those can call for new numbers here.
 */
import { expect, test } from 'vitest';
import { title } from '#content/tables/lord/titles';
import { credit } from '#core/awards/credit';
import { GameMode } from '#core/battleModes';
import { g_DataMgr } from '#core/g_DataMgr';
import { guideHook } from '#core/guide';
import { PDA } from '#core/PDA';
import { vv } from '#core/vv';
import { itemType } from '#rules/items';
import { rewardOf } from '#server/battle/stages/index';
import type { Context } from '#server/core/index';
import { reportToTitles } from '#server/lord/titles/index';
import { ownPlayer } from '#server/shared/index';
import { featureBonus } from '#shared/generals/statBonuses';
import { followTutorial, type Game, type GameOptions, loseReply, startGame, tapEntry } from '#testing';

/**
 * Only the way to the window is waited for; a test that needs the tab to settle adds its own wait.
 */
const open = (options: GameOptions, place: string) =>
  tapEntry(startGame(options), 'btn_zg').wait(0.3).tap(place);
const veteran = (prepare?: (context: Context) => unknown): GameOptions => ({ account: 'stage2000', prepare });

/** Expects the same on both sides: duels are fought with the server's sheet, and the window shows the client's. */
function expectSameOnBothSides(game: Game): void {
  const { coin, skinCoin, relicCoin, adamaCoin, wxStone } = g_DataMgr.pinfo;
  // Sums of fractions may differ in their last digits between the two sides, so each stat is
  // compared with a tolerance.
  const sheet = Object.entries(PDA.zhug.getSheet()).map(([stat, value]) => [stat, expect.closeTo(value)]);
  expect(game.edit((context) => ownPlayer(context).sheet)).toEqual(Object.fromEntries(sheet));
  // The currencies are compared exactly, which catches a cost or a refund that was booked on one
  // side only.
  expect(game.edit((context) => context.counters('coin', 'skinCoin', 'relicCoin', 'adamaCoin', 'wxStone')))
    .toEqual({ coin, skinCoin, relicCoin, adamaCoin, wxStone });
}

test.each(['stage300', 'stage8600'] as const)('the sheet of %s is the same on both sides', (account) => {
  expectSameOnBothSides(startGame({ account }).wait(0.5));
});

test('a skin is bought at the very level that it asks for, worn, raised and reset', () => {
  const prepare = (context: Context) => {
    context.account.lord.level = 30;
    context.grant([[itemType.skinCoin, 650]]);
  };
  const game = open({ account: 'stage150', prepare }, 'btn_pf');
  // Read before the purchase, as the gain is checked against it further down.
  const { hp } = PDA.zhug.getSheet();
  game.tap(game.findAll('btn_dh')[0]).tap('skinInfo/btn_dh').wait(1.5).tap('getBuy/block').tap('btn_cd').tap(
    'btn_qh',
  );
  expect(game.texts('skinInfo')).toEqual(expect.arrayContaining(['LV:2', '生命值:550', '防御:55', 'x110']));
  expect(PDA.zhug.getSheet().hp).toBe(hp + 600);
  // The second raise has to fail, as fewer than the 110 coins shown are left. The 130 after the
  // reset exceed that, so the cost of raising has come back.
  expect(game.tap('btn_qh').sees('皮肤币不足')).toBe(true);
  game.tap('btn_cz').tap('btn_reset').acceptReward();
  expect(g_DataMgr.pinfo.skinCoin).toBe(130);
  expectSameOnBothSides(game);
});

test('a weapon ranks up with its own shards, leaves the rank-up view, and a reset returns them once', () => {
  const game = open(
    veteran(({ account }) => Object.assign(account.lord.weaponry[0], { Level: 40, ChipNum: 7 })),
    'btn_god',
  );
  game.tapText('乌木剑').tap('btn_openJJ');
  // Seven shards are held and five are needed.
  expect(game.texts('rankCost')).toEqual(['7/5']);
  expect(game.tap('btn_qh').sees('等级:41/80　阶数:2')).toBe(true);
  game.tap('btn_cd');
  expectSameOnBothSides(game);
  game.tap('btn_cz').tap('btn_reset').acceptReward();
  // The two shards left and the five spent make 7 again. A refund paid twice would show as 12.
  expect(g_DataMgr.pinfo.weaponry[0]).toEqual({ WeaponryId: 301101, Level: 1, JjLevel: 1, ChipNum: 7 });
  expectSameOnBothSides(game);
});

test('one tap picks the plainest shards but never the finest, and they are sent under their prime ids', () => {
  // Three weapons with 2, 1 and 3 shards; their order here is the order of the counts checked at
  // the end.
  const game = open(
    veteran(({ account }) =>
      account.lord.weaponry = [
        { WeaponryId: 302201, Level: 1, JjLevel: 1, ChipNum: 2 },
        { WeaponryId: 301601, Level: 41, JjLevel: 2, ChipNum: 1 },
        { WeaponryId: 301201, Level: 1, JjLevel: 1, ChipNum: 3 },
      ]
    ),
    'btn_god',
  ).tap('btn_addAdamaCoin');
  // Before anything is picked there is no button to melt with.
  expect([game.texts('pzzi/label'), game.find('btn_fj')]).toEqual([['优秀神兵'], undefined]);
  // The third tap finds nothing more to pick, although the first weapon still has its 2 shards.
  expect(game.tap('btn_all').tap('btn_all').tap('btn_all').sees('没有可选择的神兵')).toBe(true);
  game.tap(game.findAll('fjcontent/wpItem')[0]);
  expect(game.texts('fjLabel')).toEqual(['x85']);
  game.tap('btn_fj').acceptReward();
  // The first weapon was never picked and keeps 2. The second gives its only shard, and the third
  // gives two of three, since the tap on the picked item put one back.
  expect(g_DataMgr.pinfo.weaponry.map(({ ChipNum }) => ChipNum)).toEqual([2, 0, 1]);
  expect(game.findAll('fjcontent/wpItem')).toEqual([]);
  expectSameOnBothSides(game);
});

test.each([['btn_god', 'btn_godad', '基金'], ['btn_pf', 'btn_skinad', '妖鸡之路']])(
  'in the tab %s, %s leaves the window for the source of its coins',
  (tab, button, words) => {
    const game = open(veteran(), tab).tap(button).wait(1);
    // `toEqual` passes over keys that are `undefined`, so `window` may be absent from the expected
    // object, and a window still open would fail the test.
    expect({ arrived: game.sees(words), window: game.find('UIzhug') }).toEqual({ arrived: true });
  },
);

test("the lord's button gets its dot when horse soul arrives", () => {
  const game = startGame({
    account: 'stage300',
    // Takes away other reasons for a dot: coins, unclaimed titles, talent and empty assist slots.
    // Without that, the check before the credit would fail.
    prepare({ account }) {
      for (const type of [itemType.horseSoul, itemType.skinCoin, itemType.relicCoin]) account.items[type] = 0;
      account.titles.claimed = title.map(({ id }) => id);
      account.lord.talent = 0;
      account.lord.generalCheer.fill(1);
    },
  }).wait(0.5);
  expect(game.find('btn_zg/red')).toBeUndefined();
  // Credited on the client alone, so this tests that the dot reacts to a change in the purse.
  credit({ gain: [[itemType.horseSoul, 1000]] });
  expect(game.wait(0.1).find('btn_zg/red')).toBeDefined();
});

test('an assistant adds to the sheet until he is taken off', () => {
  const game = open({ account: 'stage300' }, 'btn_assist');
  // Kept to show at the end that taking him off restores the very same sheet.
  const before = PDA.zhug.getSheet();
  game.tap('dsz').tap('wjAssistItem');
  expect(PDA.zhug.getSheet()).not.toEqual(before);
  // The flag has to appear on as many cells as the server counts assistants. Ids of 0 and below
  // are empty or locked slots.
  expect(game.findAll('yzz')).toHaveLength(game.account.lord.generalCheer.filter((id) => id > 0).length);
  expectSameOnBothSides(game);
  game.tap('btn_close').tap('ysz');
  expect(PDA.zhug.getSheet()).toEqual(before);
});

test('a title for warriors raises only them, and its dot goes with its reward', () => {
  const game = open({ prepare: (context) => context.grant([[107, 1]]) }, 'chadd');
  // Asks for the bonus of a made-up general, so that nothing but the job differs between the two
  // calls.
  const critOf = (job: number) => featureBonus({ id: 1, job, nation: 1, aspd: 100 }).critNum;
  game.tapText('拥有吕布').tap('btn_cd');
  expect({ warrior: critOf(1), archer: critOf(2) }).toEqual({ warrior: 5, archer: 0 });
  expect(game.find('btn_chenhaoRed')).toBeDefined();
  game.tap('btn_claim').acceptReward();
  // Claiming removes both the dot and the button; the bonus itself is not checked again.
  expect([game.find('btn_chenhaoRed'), game.find('btn_claim')]).toEqual([undefined, undefined]);
  expectSameOnBothSides(game);
});

test('a title that is won shows its dot after the battle, and one that runs out is taken off', () => {
  const game = startGame({
    // The title ends ten seconds after the start and its reward is already claimed, so at first
    // the sign shows without a dot.
    prepare: ({ account, now }) =>
      Object.assign(account.titles, { worn: 1000123, owned: { 1000123: now + 10 }, claimed: [1000123] }),
  });
  const shown = () => ({ sign: !!game.find('chenghaoItem'), dot: !!game.find('chenghaoItem/red') });
  expect(shown()).toEqual({ sign: true, dot: false });
  game.edit((context) => reportToTitles(context, 'worldBossKill'));
  // Goes through a battle mode and back to idle, since the dot is expected after the battle and
  // not during it.
  for (const mode of [GameMode.stage, GameMode.idle]) vv.gameMgr.setGameModel(mode);
  game.wait(0.5);
  expect(shown()).toEqual({ sign: true, dot: true });
  // Together with the half second before, this passes the ten seconds for which the title is held.
  game.wait(12);
  expect(shown()).toEqual({ sign: false, dot: false });
  // The server has to take the title off too; otherwise it would come back at the next login.
  expect(game.account.titles.worn).toBe(0);
});

test('an element is raised with gold and stones, also when the reply is lost, and reset for the stones', () => {
  const game = open(
    { account: 'stage1000', prepare: (context) => context.grant([[itemType.coin, 2e6]]) },
    'btn_wxTray',
  );
  // Noted before the first raise, because the reset must bring the stones back to exactly this
  // number.
  const stones = g_DataMgr.pinfo.wxStone;
  expect(game.tap('btn_chongz').sees('还未升级，无法重置')).toBe(true);
  expect(game.texts('gold')).toEqual(['50.0万']);
  game.tap('btn_edit').wait(2);
  // The second raise reaches the server but its reply does not arrive. The sides must still agree
  // afterwards, so the step may be neither lost nor paid for twice.
  loseReply(game, () => game.tap('btn_edit'));
  // Attributes that the element can give later are listed with 0.
  expect(game.texts('xzsx')).toEqual(['防御+10', '速度+0', '防御加成+0%', '暴击抵抗+0%']);
  expectSameOnBothSides(game);
  game.tap('btn_chongz').tap('btn_reset').acceptReward();
  expect(g_DataMgr.pinfo.wxStone).toBe(stones);
});

test('a new tier of an element counts from nothing, and is no loss', () => {
  const game = open(
    {
      account: 'stage1000',
      prepare(context) {
        // This row is the third level of the first tier, as the first of the expected texts shows.
        context.account.elements.reached[1] = 200004;
        context.grant([[itemType.coin, 1e8], [itemType.wxStone, 1000]]);
      },
    },
    'btn_wxTray',
  ).tap('btn_edit').wait(0.3);
  // The step leads from level 3 of tier 1 straight to level 1 of tier 2, past the free first row.
  // The old text is empty because the row before the new one is that free row, so the window shows
  // a gain of 8 and not a drop from the former tier's sum.
  expect(game.texts('UIUpdateSuccess')).toEqual([
    '等阶：金钟罩1阶3级',
    '等阶：金钟罩2阶1级',
    '升级属性：',
    '升级属性：护甲+8',
  ]);
});

test('one tap marks all wings but the worn pair, which can still be marked by hand', () => {
  // A pair without spare copies or experience, so a cell in the list stands for the pair itself.
  const pair = (cfgId: number, level: number) => ({ cfgId, chip: 0, exp: 0, level });
  const game = open(
    veteran(({ account }) =>
      account.wings = {
        worn: 401101,
        owned: { 401101: pair(401101, 9), 401301: pair(401301, 3), 402001: pair(402001, 1) },
      }
    ),
    'btn_cb',
  );
  game.tapText('鬼工飞翼').tap('btn_yjtj').tap('btnOK').tap('btn_tjcl');
  const ticks = () => game.findAll('expendWing/wingCell').map((cell) => !!cell.nameMap().tick?.active);
  // Three pairs are owned but two have cells, as the one being raised is not offered. The first
  // cell is the worn pair, which the one tap leaves alone.
  expect(ticks()).toEqual([false, true]);
  game.tapNth('expendWing/wingCell', 0);
  expect(ticks()).toEqual([true, true]);
});

test('the marked wings are the devoured ones, also when an award has rebuilt the list', () => {
  // The pair to be raised starts with 1000 experience, and the other wing has one spare copy,
  // which is what gets marked.
  const game = open(
    veteran(({ account }) =>
      account.wings = {
        worn: 401101,
        owned: {
          401101: { cfgId: 401101, chip: 0, exp: 1000, level: 3 },
          401301: { cfgId: 401301, chip: 1, exp: 0, level: 1 },
        },
      }
    ),
    'btn_cb',
  );
  game.tapText('五色神翼').tap('btn_tjcl').tap('expendWing/wingCell');
  expect([game.texts('expendWing/bar'), game.texts('expendWing/to')]).toEqual([['1500/3500'], ['5级']]);
  // Adds a second cell while the first is marked. The mark has to stay with its wing and not with
  // its place in the list.
  game.edit((context) => context.grant([[401201, 2]]));
  expect(game.wait(0.5).findAll('expendWing/wingCell')).toHaveLength(2);
  expect(game.tap('btn_tjTrue').texts('btn_qh')).toContain('x30000');
  game.tap('btn_qh').wait(0.5);
  // The marked copy of 401301 is used up. Of the two granted wings of 401201 one becomes the pair
  // and the other remains its spare, so neither was devoured.
  expect(PDA.Wings.WingMap).toMatchObject({ 401101: { level: 4 }, 401201: { chip: 1 }, 401301: { chip: 0 } });
  expectSameOnBothSides(game);
});

test('all marked wings are devoured: a raised pair, and each spare copy', () => {
  const game = open(
    veteran(({ account }) =>
      account.wings = {
        worn: 401101,
        owned: {
          401101: { cfgId: 401101, chip: 0, exp: 0, level: 9 },
          401201: { cfgId: 401201, chip: 0, exp: 0, level: 2 },
          401301: { cfgId: 401301, chip: 3, exp: 0, level: 1 },
        },
      }
    ),
    'btn_cb',
  );
  game.tapText('五色神翼').tap('btn_tjcl');
  // Three cells are marked: the raised pair 401201 and two copies of 401301.
  for (const place of [0, 1, 2]) game.tapNth('expendWing/wingCell', place);
  game.tap('btn_tjTrue').tap('btn_qh').wait(0.5);
  // The pair 401201 is gone altogether, and 401301 drops from 3 spare copies to 1. The worn pair
  // that was raised stays.
  expect(PDA.Wings.owned.map(({ cfgId, chip }) => [cfgId, chip])).toEqual([[401101, 0], [401301, 1]]);
  expectSameOnBothSides(game);
});

test.each([[true, 400], [false, 40]])(
  "the worn weapon's dot is %s for a lord of level %i, whom its next step needs at 41",
  (shines, level) => {
    const game = open(
      veteran(({ account: { lord, items } }) => {
        // The weapon stands at 41 in both cases, so the lord's level alone decides: 400 is enough,
        // 40 is one short.
        Object.assign(lord, {
          level,
          relicId: 301101,
          weaponry: [{ WeaponryId: 301101, Level: 41, JjLevel: 2, ChipNum: 0 }],
        });
        // Enough coins for the step, so that a missing dot cannot come from a lack of them.
        Object.assign(items, { [itemType.relicCoin]: 1e6, [itemType.expNum]: 0 });
      }),
      'btn_god',
    );
    // The level is compared as well: a lord who had risen past 40 on the way would make the second
    // case say nothing.
    expect({ level: g_DataMgr.zhugData.level, shines: !!game.find('btn_godRed') }).toEqual({ level, shines });
  },
);

test.each([
  { deed: 'wear the first weapon', gkNum: 200, first: 300, next: 306, done: { relicId: 301101 } },
  {
    deed: 'name an assistant',
    gkNum: 230,
    first: 308,
    next: 312,
    done: { generalCheer: [1, -1, -1, -1, -1, -1] },
  },
])('the tutorial has the player $deed', ({ gkNum, first, next, done }) => {
  const game = startGame({
    prepare(context) {
      // Sets the account to just before the lesson by its guide number and stage, so the tutorial
      // need not be played from its beginning.
      Object.assign(context.account, { guideNum: first, gkNum });
      context.grant(rewardOf(200));
    },
  });
  // Over when the saved number has reached `next` and no earlier step is still on screen. Without
  // a listener nothing is shown, which counts as reached.
  const isOver = () => g_DataMgr.pinfo.guideNum >= next && (guideHook.listener?.shown ?? next) >= next;
  followTutorial(game, isOver, undefined, 1);
  // Matches only the named fields of the lord, but a list must agree in full: general 1 in the
  // first slot and five slots at -1.
  expect(game.account.lord).toMatchObject(done);
});
