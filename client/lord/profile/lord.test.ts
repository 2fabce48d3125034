/*
 * Plays the lord's window through a started game and compares what the player reads with the
 * client's data and the account. `openLord` writes the record into the account while the game is
 * being prepared, then opens the window; the helpers below it find skill rows and battle slots.
 * Some tests change registries that outlive a single game, so they must put back what they changed
 * when they finish.
 */
import { expect, onTestFinished, test } from 'vitest';
import { controllers } from '#core/controllers';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { lordWindow } from '#shared/lord/lordWindow';
import { PDA } from '#core/PDA';
import { getLayerNode } from '#core/screens/openWindows';
import { lordPower, type LordSource } from '#rules/lord/sheet';
import type { LordSlice } from '#server/lord/profile/slice';
import { controller, type Game, loseReply, startGame, takeErrors, tapEntry } from '#testing';

/**
 * Merges the given fields into the prepared lord, so a test names just what it depends on. `jade`
 * becomes the account's stock of item 2, which pays for resets.
 */
function openLord(lord: Partial<LordSlice>, jade = 0) {
  const game = startGame({
    prepare({ account }) {
      Object.assign(account.lord, lord);
      account.items[2] = jade;
    },
  });
  return tapEntry(game, 'btn_zg').wait(0.3);
}

/**
 * Takes the row by position, so it holds only while the rows stand in the order of skill ids,
 * starting at 1.
 */
const rowOf = (game: Game, skill: number) => game.findAll('skillItem')[skill - 1];
/**
 * Button names repeat from row to row, so the button is looked up inside the row of the skill.
 */
const tapIn = (game: Game, skill: number, button: string) => game.tap(rowOf(game, skill).nameMap()[button]);
const slotsInBattle = (game: Game) => [0, 1, 2].map((slot) => !!game.find(`skill_${slot}/icon`));

test('a new lord has his base sheet and the power that it adds up to, while the battle waits', () => {
  const game = openLord({ level: 1 });
  // Keeps the texts that contain a digit, which drops the captions between the values.
  expect(game.texts('pksx').filter((text) => /\d/.test(text)))
    .toEqual(['350', '63', '11', '10.0%', '150.0%', '100', '0.0%']);
  expect(game.texts('zlnum')).toEqual([`主公战力 ${lordPower(PDA.zhug.getSheet())}`]);
  expect(game.texts('UIzhug/id')).toEqual(['00001']);
  // The open window holds one pause. Closing must release exactly that one, or the battle would
  // stay stopped.
  expect(controllers.g_gameContol?._pauseCount).toBe(1);
  game.tap('UIzhug/btn_back');
  expect(controllers.g_gameContol?._pauseCount).toBe(0);
});

test("a skill is raised until the lord's level or his points stop it", () => {
  // Skill 1 goes from 9 to 10 and meets the lord's level with one point left, so only skill 2
  // keeps its red dot. Skill 2 then goes from 1 to 2 and uses the last point, so its next try is
  // refused for points and not for level.
  const game = openLord({ level: 10, talent: 2, skillLevels: { 1: 9, 2: 1 } });
  tapIn(game, 1, 'btn_sj');
  expect([game.sees('万箭齐发:10/400'), game.findAll('raiseRed').length]).toEqual([true, 1]);
  expect(tapIn(game, 1, 'btn_sj').sees('技能等级不得大于主公等级!')).toBe(true);
  tapIn(game, 2, 'btn_sj');
  expect(tapIn(game, 2, 'btn_sj').wait(0.5).sees('技能点不足，无法升级!')).toBe(true);
  expect([game.texts('goldLabel'), game.find('raiseRed')]).toEqual([['技能点 0'], undefined]);
  expect(game.account.lord).toMatchObject({ talent: 0, skillLevels: { 1: 10, 2: 2 } });
});

test("the battle's slots follow at once, and an empty one leads back to the window", () => {
  // The 0 is a slot that can be filled, and skill 2 goes there. The -1 doesn't count as empty: the
  // next skill is told that the slots are full, although the third shows no icon.
  const game = openLord({ level: 30, szSkill: [1, 0, -1], skillLevels: { 1: 1, 2: 1, 3: 1 } });
  expect(slotsInBattle(tapIn(game, 2, 'btn_zb'))).toEqual([true, true, false]);
  expect(tapIn(game, 3, 'btn_zb').sees('技能槽已满，无法装备！')).toBe(true);
  expect(slotsInBattle(tapIn(game, 1, 'btn_xx'))).toEqual([false, true, false]);
  // With the window closed, a tap on the emptied battle slot must open it again.
  expect(game.tap('UIzhug/btn_back').tap('skill_0').find('UIzhug')).toBeDefined();
});

test('a raised aura reaches the seated generals at once', () => {
  const game = openLord({ level: 500, talent: 1, skillLevels: { 8: 1 } });
  // The general is fetched once, before the raise, so the test also proves that this same object
  // gets the new stats.
  const [general] = controller()._szwjArr;
  const before = general._heroSxData.critdmg;
  tapIn(game, 8, 'btn_sj');
  expect([general._heroSxData.critdmg - before, game.texts(rowOf(game, 8)).includes('装备')]).toEqual([
    1,
    false,
  ]);
});

// Level 0 is an unlearnt skill: its text uses the first level's numbers with the full cooldown of
// 45 seconds. At 333 the level takes 16.6 seconds off, and 45 - 16.6 = 28.4.
test.each([
  [0, '4秒内受到的控制时间减半，冷却45秒'],
  [333, '10.7秒内受到的控制时间减半，冷却28.4秒'],
])('the cleanse of level %i tells its cooldown', (level, words) => {
  expect(openLord({ level: 400, skillLevels: { 7: level } }).sees(words)).toBe(true);
});

test('a reset costs what it says, returns what it says, and the next is dearer', () => {
  // Levels 10 and 3 both fall back to 1, which returns 9 + 2 = 11 points; with the one already
  // held that makes 12. The 50 jade cover just the first price.
  const game = openLord({ level: 20, talent: 1, skillLevels: { 1: 10, 2: 3 } }, 50).tap('btn_jndcz');
  expect(game.texts('TCspym')).toEqual(
    expect.arrayContaining(['是否花费50妖鸡玉重置主公技能点?', '返还技能点 x11']),
  );
  game.tap('TCspym/btn_true');
  expect([game.find('TCspym'), game.sees('万箭齐发:1/400'), game.sees('技能点 12')]).toEqual([
    undefined,
    true,
    true,
  ]);
  // The client's balance and the account's stock are checked side by side, since the client books
  // the cost by itself.
  expect([g_DataMgr.pinfo.yxCoin, game.account.items[2]]).toEqual([0, 0]);
  // The second reset asks for 100, and nothing is left to pay it with.
  game.tap('btn_jndcz').tap('TCspym/btn_true');
  expect([game.sees('是否花费100妖鸡玉'), game.sees('妖鸡玉不足')]).toEqual([true, true]);
});

test('after a reset whose reply was lost, the next names the price that it takes', () => {
  // The reset is carried out, but its reply never arrives. The client must still come to 500 - 50
  // = 450 jade and count that reset, or it would offer the next one at the old price.
  const game = openLord({ level: 20, talent: 1, skillLevels: { 1: 10 } }, 500).tap('btn_jndcz');
  loseReply(game, () => game.tap('TCspym/btn_true'));
  expect([game.sees('万箭齐发:1/400'), g_DataMgr.pinfo.yxCoin]).toEqual([true, 450]);
  expect(game.tap('btn_jndcz').sees('是否花费100妖鸡玉')).toBe(true);
});

test('levels that the server pushes bring points and skills, and end at the last', () => {
  const game = openLord({ level: 9, talent: 0 });
  game.edit((context) => context.grant([[6, 300]]));
  expect(['等级:10', '技能点 1', '雷电术:1/400'].map((text) => game.wait(0.2).sees(text))).toEqual([
    true,
    true,
    true,
  ]);
  // The pushed level is a gain and not a total: 10 + 2999 would be 3009, which is cut to the 3000
  // rows of the level table.
  game.edit((context) =>
    context.push('PlayerUpgrade', { level: 2999, talent: 0, szSkill: [], skillLvMap: [] })
  );
  expect(game.wait(0.2).sees('等级:3000')).toBe(true);
});

test('other features add to the sheet, and the full list shows the rest', () => {
  const game = openLord({ level: 1 });
  // A quarter of the base 350 hp adds 87.5, and 437.5 is shown as 437. Critical damage becomes 150
  // + 37.56 = 187.56, which the window rounds to 187.6% and the full list cuts to 187%. Attribute
  // 11 joins the inborn 500: 525 parts in ten thousand are 5.25%.
  const source: LordSource = (base) => ({
    stats: { hp: base.hp / 4, critdmg: 37.56 },
    attributes: { 8: 150, 11: 25 },
  });
  lordWindow.sources.add(source);
  // `sources` belongs to the module and not to the game, so a source left behind would change the
  // sheets of later tests.
  onTestFinished(() => void lordWindow.sources.delete(source));
  // The window is already open when the source is added; this event makes it show the new sums.
  G.event.emit('updateHeroSx');
  expect([game.texts('hpnum')[1], game.texts('criattnum')[1]]).toEqual(['437', '187.6%']);
  const lines = game.tap('btn_sxAll').findAll('sx_1').map((line) => game.texts(line).join(''));
  expect(lines).toHaveLength(21);
  expect(lines).toEqual(
    expect.arrayContaining(['生命:437', '暴击伤害:187%', '生命吸取:1.5%', '反伤:0', '闪避:5.25%']),
  );
  expect(game.tap('btn_close').find('sx_1')).toBeUndefined();
});

test('a feature that fails in the window takes no other with it', () => {
  const fail = (): never => {
    throw new Error('A feature fails.');
  };
  const game = startGame({ account: 'stage300' });
  // Taken before the failing source is added, as the sheet that must come out unchanged.
  const usual = PDA.zhug.getSheet();
  const weapons = lordWindow.tabs.get('btn_god')!;
  // The tab object is shared as well, so its real `red` is kept to be put back at the end.
  const { red } = weapons;
  onTestFinished(() => {
    lordWindow.sources.delete(fail);
    Object.assign(weapons, { red });
  });
  lordWindow.sources.add(fail);
  Object.assign(weapons, { red: fail });
  expect(PDA.zhug.getSheet()).toEqual(usual);
  expect(tapEntry(game, 'btn_zg').tap('btn_zuoqi').wait(0.3).find('gearCard')).toBeDefined();
  // The failures are kept from the player but not hidden: they must still turn up among the
  // reported errors.
  expect(takeErrors()).not.toEqual([]);
});

test('tabs and doors of other features stand in order, behind their gates', () => {
  const game = openLord({});
  expect(game.texts('btnNode').slice(0, 4)).toEqual(['技能', '皮肤', '神兵', '助阵']);
  expect(game.find('btn_godRed')).toBeUndefined();
  // One stage short of the weapons' gate at 200. Both taps must answer with their stage and leave
  // the skills page where it was.
  g_DataMgr.setPinfoTo({ gkNum: 199 });
  game.tap('btn_god').tap('btn_cb').wait(0.5);
  expect([game.sees('通过200关开启'), game.sees('通过1750关开启'), !!game.find('skillsPage')]).toEqual([
    true,
    true,
    true,
  ]);
  // The gate includes its own stage, so exactly 200 opens the weapons. The wings, refused before,
  // must not open late.
  g_DataMgr.setPinfoTo({ gkNum: 200 });
  expect(game.tap('btn_god').find('skillsPage')).toBeUndefined();
  expect([!!game.find('godContent'), !!game.find('UIwing')]).toEqual([true, false]);
  expect(game.tap('btn_jn').find('skillsPage')).toBeDefined();
});

test.each(['btn_wxTray', 'btn_cb', 'btn_chenhao'])(
  'what %s opens stays away when it arrives after the window was closed',
  (door) => {
    const game = tapEntry(startGame({ account: 'stage2000' }), 'btn_zg').wait(0.3);
    // With a second of latency the window is closed before the door's answer can arrive. The wait
    // of 4 seconds then gives a late screen time to appear, and the layer must still be empty.
    game.network.latency = 1;
    game.tap(door).tap('UIzhug/btn_back').wait(4);
    expect(getLayerNode()?.children.map(({ name }) => name)).toEqual([]);
  },
);
