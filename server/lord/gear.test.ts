import { describe, expect, test } from 'vitest';
import { wxTray } from '#content/tables/lord/elements';
import { wingLev } from '#content/tables/lord/wings';
import { attributesOf, reachedRows } from '#rules/lord/elements';
import { type Context, type Items, itemType, secondsADay } from '../core/index.ts';
import { ownPlayer } from '../shared/index.ts';
import { preparedServers } from '../game.ts';
import { TestPlayer } from '../testPlayer.ts';
import { reportToTitles } from './titles/index.ts';

const { coin, skinCoin, adamaCoin, wxStone } = itemType;

function lordWith(items: Items, prepare?: (context: Context) => void) {
  const player = new TestPlayer();
  player.game.edit((context) => {
    context.account.gkNum = 2000;
    context.account.lord.level = 400;
    context.grant(items);
    prepare?.(context);
  });
  player.login();
  return Object.assign(player, {
    held: (type: number) => player.game.edit((context) => context.count(type)),
  });
}

describe('skins', () => {
  test('are bought once, raised, and reset for four fifths', () => {
    const player = lordWith([[skinCoin, 710]]);
    player.ask('ExchangeSkin', { id: 502 });
    expect(() => player.ask('ExchangeSkin', { id: 502 })).toThrow('已经拥有');
    player.ask('UpSkin', { id: 502 });
    expect(player.ask('UpSkin', { id: 502 })).toMatchObject({ skinCoin: 110, knapsack: { glv: 3 } });
    expect(player.ask('ResetSkin', { id: 502 })).toEqual({
      skin: { gID: 502, glv: 1, gNum: 1 },
      award: { skinCoin: 168 },
    });
    expect(player.held(skinCoin)).toBe(168);
  });

  test('are not sold when only events give them, and end at the last level', () => {
    const player = lordWith([[skinCoin, 1e6], [502, 1]], ({ account }) => account.lord.knapsack[1].glv = 320);
    expect(() => player.ask('ExchangeSkin', { id: 603 })).toThrow('活动');
    expect(() => player.ask('UpSkin', { id: 502 })).toThrow('皮肤已满级');
    expect(() => player.ask('PutOnSkin', { id: 503, isPutOn: true })).toThrow('尚未拥有');
  });
});

describe('weapons', () => {
  const armed = (Level: number, JjLevel: number, ChipNum: number) =>
    lordWith(
      [[301101, 1]],
      ({ account }) => Object.assign(account.lord.weaponry[0], { Level, JjLevel, ChipNum }),
    );

  test('a rank-up takes shards and raises the level too, and a reset returns them', () => {
    const player = armed(40, 1, 6);
    expect(player.ask('UpWeaponry', { id: 301101, lv: 1 }))
      .toEqual({
        weaponry: { WeaponryId: 301101, Level: 41, JjLevel: 2, ChipNum: 1 },
        relicCoin: 0,
        adamaCoin: 5,
      });
    expect(player.ask('ResetWeaponry', { id: 301101 }))
      .toEqual({
        weaponry: { WeaponryId: 301101, Level: 1, JjLevel: 1, ChipNum: 6 },
        relicCoin: 7488,
        adamaCoin: 5,
      });
    expect(player.held(adamaCoin)).toBe(0);
  });

  test.each([[40, 1, '碎片不足'], [39, 1, '紫金陨铁不足'], [320, 8, '神兵已满级']])(
    'level %i of rank %i is refused: %s',
    (level, rank, reason) =>
      expect(() => armed(level, rank, 4).ask('UpWeaponry', { id: 301101, lv: 1 })).toThrow(reason),
  );

  test('shards are exchanged only as far as they are held, however often a weapon is named', () => {
    const player = lordWith([[301401, 5]]);
    const three = { key: 301401, value: 3 };
    expect(() => player.ask('ResolveWeaponry', { weaponry: [three, three] })).toThrow('碎片不足');
    expect(() => player.ask('ResolveWeaponry', { weaponry: [{ key: 301401, value: -1 }] })).toThrow(
      '碎片不足',
    );
    expect(player.ask('ResolveWeaponry', { weaponry: [three] })).toMatchObject({
      adamaCoin: 75,
      weaponry: [{ ChipNum: 1 }],
    });
  });
});

test('assist slots open with stage and level, and a general fills only one', () => {
  const player = lordWith([[109, 1]], ({ account }) => account.lord.level = 100);
  expect(player.ask('GeneralCheer', { id: 2, generalId: 9 }).generalCheer).toEqual([0, 9, -1, -1, -1, -1]);
  expect(() => player.ask('GeneralCheer', { id: 1, generalId: 9 })).toThrow('已在助阵');
  expect(() => player.ask('GeneralCheer', { id: 3, generalId: 1 })).toThrow('尚未解锁');
  expect(() => player.ask('GeneralCheer', { id: 1, generalId: 7 })).toThrow('尚未拥有');
});

describe('titles', () => {
  const ownedBy = (player: TestPlayer) => Object.keys(player.ask('Titles', {}).titleOwn).map(Number);

  test('count what was done before and what is reported, and pay once', () => {
    const player = lordWith([[109, 1], [110, 1]], (context) => {
      context.bump('kill', 10_000);
      context.account.arena.bestGrade = 20301;
    });
    expect(ownedBy(player)).toEqual([1000101, 1000105, 1000106, 1000109, 1000110, 1000115]);
    expect(player.ask('Titles', {}).titleProcess[1000102]).toBe(10_000);
    player.ask('ClaimTitleReward', { id: 1000101 });
    expect(() => player.ask('ClaimTitleReward', { id: 1000101 })).toThrow('已经领取');
    expect(() => player.ask('WearTitle', { id: 1000102 })).toThrow('尚未获得');
  });

  test('for a first place run out, and leave the sheet and their reward, which comes only once', () => {
    const player = lordWith([], (context) => reportToTitles(context, 'ladderFirst'));
    const speed = () => player.game.edit((context) => ownPlayer(context).sheet.aspd);
    player.ask('WearTitle', { id: 1000124 });
    expect(speed()).toBe(115);
    player.game.moveClock(8 * secondsADay);
    expect(ownedBy(player)).not.toContain(1000124);
    expect(speed()).toBe(100);
    player.game.edit((context) => reportToTitles(context, 'ladderFirst'));
    player.game.moveClock(8 * secondsADay);
    expect(ownedBy(player)).not.toContain(1000124);
    const letters = player.game.edit(({ account }) =>
      account.mail.box.filter(({ title }) => title.includes('四海独尊'))
    );
    expect(letters.map(({ Items }) => Items.length)).toEqual([3]);
  });
});

test('an element steps over the free rows to its end, and a reset returns the stones alone', () => {
  expect(attributesOf(reachedRows(wxTray, 200103))).toEqual({ 3: 40 });
  const player = lordWith([[coin, 3e9], [wxStone, 81_900]]);
  const goldBefore = player.held(coin);
  const steps = Array.from({ length: 90 }, () => player.ask('RaiseElement', { type: 1 }));
  expect(steps.slice(0, 4).map(({ nextId }) => nextId)).toEqual([200002, 200003, 200004, 200102]);
  expect(steps.at(-1)).toEqual({ type: 1, nextId: 202904, stone: 1800, yxCoin: 45_000_000 });
  expect(() => player.ask('RaiseElement', { type: 1 })).toThrow('已满级');
  expect(player.ask('ResetElement', { type: 1 }).award).toEqual({ goods: { [wxStone]: 81_900 } });
  expect(goldBefore - player.held(coin)).toBe(4095 * 500_000);
});

test.each(['stage1000', 'stage2000', 'stage8600'] as const)(
  'the prepared account %s can pay for the next step of an element',
  (account) => {
    const player = new TestPlayer(undefined, { serverIndex: preparedServers[account] });
    player.login();
    expect(player.ask('RaiseElement', { type: 1 })).toMatchObject({ type: 1 });
  },
);

describe('wings', () => {
  const eater = 401101;
  const food = 401201;

  test('reach their last level with the values that they are meant to have', () => {
    expect(wingLev[24].des).toEqual(['生命加成+78%', '攻击加成+54%', '破甲+32%', '速度+54', '命中+12.4%']);
    expect(wingLev[23]).toMatchObject({ upExp: 20_000, expend: [coin, 20_000_000] });
  });

  test.each([
    ['start again from a spare copy', 1, { cfgId: food, chip: 0, exp: 0, level: 1 }, food],
    ['are gone and taken off without one', 2, undefined, 0],
  ])('that are devoured %s', (_, spares, left, inUse) => {
    const player = lordWith([[eater, 1], [food, 3], [coin, 1e6]], ({ account: { wings } }) => {
      Object.assign(wings.owned[food], { level: 3, exp: 100 });
      wings.worn = food;
    });
    expect(player.ask('DevourWings', { wingId: eater, wingList: [food], wingChipMap: { [food]: spares } }))
      .toEqual({ coin: 30_000, level: 2 });
    const now = player.ask('Wings', {});
    expect(now).toMatchObject({ inUse, WingMap: { [eater]: { level: 3, exp: 100 + 500 * spares } } });
    expect(now.WingMap[food]).toEqual(left);
  });

  test.each([
    [{ wingList: [eater] }, '不能吞噬自己'],
    [{ wingList: [food] }, '未升级'],
    [{ wingChipMap: { [food]: 2 } }, '数量不足'],
    [{ wingChipMap: { [food]: -1 } }, '数量不足'],
    [{}, '请先选择'],
  ])('refuse the meal %j', (meal, reason) => {
    const player = lordWith([[eater, 1], [food, 2]]);
    expect(() => player.ask('DevourWings', { wingId: eater, ...meal })).toThrow(reason);
  });
});
