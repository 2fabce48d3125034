/*
 * Plays the growth of general 9 through a TestPlayer: requests that must be refused, climbs with
 * short or ample coins, and resets that must pay back what was spent. `playerWith` sets up the
 * general and the items before login, `ask` sends a request, and `accountOf` reads the account for
 * comparison. Stored levels are one below the shown ones, so 0 is shown as 1 and 199 as 200.
 */
import { expect, test } from 'vitest';
import { generalNpc } from '#content/tables/generals/cast';
import type { Call } from '#protocol/calls';
import { generalRefund } from '#rules/generals/growth';
import { TestPlayer } from '../../testPlayer.ts';
import { addGeneral, type OwnedGeneral, ownedGeneral, raisedOf } from './roster.ts';
import { tables } from './tables.ts';

const id = 9;
const PLENTY = 1e9;
const plenty = { 1: PLENTY, 5: PLENTY, 9: PLENTY, 2000: PLENTY, 2001: PLENTY, 2002: PLENTY, 2003: PLENTY };

function playerWith(general: Partial<OwnedGeneral>, items: Record<number, number> = plenty): TestPlayer {
  const player = new TestPlayer();
  player.game.edit((context) => {
    Object.assign(addGeneral(context, id), general);
    // Replaces all that the account held. The copy keeps spending away from `plenty`, which the
    // tests share and the first reset test compares against.
    context.account.items = { ...items };
  });
  player.login();
  return player;
}

const accountOf = (player: TestPlayer) => player.game.edit(({ account }) => account);

const wearer = { level: 199, jjLevel: 1 };
/**
 * Piece 0 is at the top level of 640 and can be forged; piece 1 is one level short and can't.
 */
const forger = { level: 700, jjLevel: 7, equipList: [640, 639, 1, 1] };
const forge = (equipIndex: number) => ({ generalId: id, equipIndex });

// Rows without items get `plenty`, so a lack of coins can't be what refuses them. The numbers 2
// and -1 add up to 1, which the 3 cards would cover, so only a check of each number refuses that
// row.
test.each<[string, Partial<OwnedGeneral>, Call, object, Record<number, number>?]>([
  ['金币不足', {}, 'UpLevel', { id, lv: 5 }, { 1: 19 }],
  ['升级次数有误', {}, 'UpLevel', { id, lv: -3 }],
  ['尚未拥有', {}, 'UpLevel', { id: 60, lv: 1 }],
  ['请先突破', { level: 19 }, 'UpLevel', { id, lv: 5 }],
  ['鸡魂币不足', { level: 19 }, 'UpLevel', { id, lv: 1 }, { 1: PLENTY }],
  ['请先升阶', { level: 99 }, 'UpLevel', { id, lv: 1 }],
  ['武将已满级', { level: 8099, jjLevel: 80 }, 'UpLevel', { id, lv: 1 }],
  ['卡片不足', {}, 'UpQuality', { id }],
  ['已满阶', { jjLevel: 80, chipNum: 99 }, 'UpQuality', { id }],
  ['已最低养成', {}, 'ResetGeneral', { id }],
  ['请选择', { chipNum: 3 }, 'ResolveGeneral', { generalList: [{ id, num: 0 }] }],
  ['请选择', { chipNum: 3 }, 'ResolveGeneral', { generalList: [{ id, num: 2 }, { id, num: -1 }] }],
  ['卡片不足', { chipNum: 3 }, 'ResolveGeneral', { generalList: [{ id, num: 2 }, { id, num: 2 }] }],
  ['尚未拥有该皮肤', {}, 'UseGeneralSkin', { generalId: id, skinId: 109004 }],
  ['200级开启', { level: 198 }, 'UpGeneralEquip', { id, index: 1, lv: 1 }],
  ['装备不存在', wearer, 'UpGeneralEquip', { id, index: 5, lv: 1 }],
  ['请提升武将等级', { ...wearer, equipList: [200, 0, 0, 0] }, 'UpGeneralEquip', { id, index: 1, lv: 1 }],
  ['装备已满级', forger, 'UpGeneralEquip', { id, index: 1, lv: 1 }],
  ['无需重置', wearer, 'AllResetGeneralEquip', { id }],
  ['满级之后', forger, 'ForgeEquip', forge(1)],
  ['装备不存在', forger, 'ForgeEquip', forge(-1)],
  ['神铸材料不足', forger, 'ForgeEquip', forge(0), { 2000: 999 }],
  ['神铸已满级', { ...forger, foundryDeplete: [7, 0, 0, 0] }, 'ForgeEquip', forge(0)],
])('refuses with "%s" and changes nothing (%#)', (reason, general, call, request, items) => {
  const player = playerWith(general, items);
  const before = accountOf(player);
  expect(() => player.ask(call, request)).toThrow(reason);
  // The row asking for 2 + 2 of 3 cards takes two before its second entry refuses, so a refused
  // request has to be undone as a whole.
  expect(accountOf(player)).toEqual(before);
});

test.each([
  ['the levels asked for', 0, PLENTY, { level: 10, coin: 650 }],
  ['as far as the coins reach', 0, 95, { level: 3, coin: 90 }],
  ['up to the next breakthrough', 17, PLENTY, { level: 19, coin: 390 }],
])('ten levels at once give %s', (_, level, coins, expected) => {
  const { general, coin } = playerWith({ level }, { 1: coins }).ask('UpLevel', { id, lv: 10 });
  expect({ level: general.level, coin }).toEqual(expected);
});

test("all pieces rise evenly, through their breakthroughs, up to their wearer's level", () => {
  const raiseAll = (items?: Record<number, number>) =>
    playerWith(wearer, items).ask('AllUpGeneralEquip', { id, lv: 400 });
  expect(raiseAll()).toMatchObject({ equipList: [200, 200, 200, 200], jjCoin: 4 * 2500 });
  expect(raiseAll({ 9: PLENTY }).equipList).toEqual([80, 80, 80, 80]);
  // The pieces rise in turn: 53 coins leave the first one level ahead and 1 coin unspent.
  expect(raiseAll({ 9: 53 })).toMatchObject({ equipList: [3, 2, 2, 2], zbCoin: 52 });
  expect(raiseAll({})).toMatchObject({ equipList: [0, 0, 0, 0], zbCoin: 0 });
});

test('a reset pays its preview, which is all that the whole way up has cost', () => {
  const player = playerWith({ chipNum: 50, isDuiHuan: 1 });
  const general = () => ownedGeneral(accountOf(player), id);
  // Ranks come first because rank 0 locks the level at 99. Eighty single steps then pass the
  // breakthroughs, and thirteen requests of up to 50 make the other 619 levels.
  for (let rank = 0; rank < 6; rank++) player.ask('UpQuality', { id });
  for (let step = 0; step < 93; step++) player.ask('UpLevel', { id, lv: step < 80 ? 1 : 50 });
  for (let round = 0; round < 2; round++) player.ask('AllUpGeneralEquip', { id, lv: 400 });
  for (const slot of [0, 0, 1, 3]) player.ask('ForgeEquip', forge(slot));
  expect(general()).toMatchObject({ limitLv: 700, foundryDeplete: [2, 1, 0, 1] });
  expect(accountOf(player).actions).toMatchObject({
    generalLevelUp: 699,
    generalRankUp: 6,
    equipLevel: 4 * 639,
  });

  // Worked out before the reset, which clears the levels and ranks that the refund is reckoned
  // from.
  const preview = new Map(generalRefund(tables, id, raisedOf(general())));
  const reply = player.ask('ResetGeneral', { id });
  expect([reply.coin, reply.jjCoin, reply.wjNum, reply.zbCoin]).toEqual(
    [1, 5, 109, 9].map((type) => preview.get(type)),
  );
  // With `isDuiHuan` set, granted cards would turn into coins. Unchanged items and the 50 cards
  // below show that the reset avoids this.
  expect(accountOf(player).items).toEqual(plenty);
  expect(reply.general).toMatchObject({ level: 0, jjLevel: 0, limitLv: 20, chipNum: 50 });
  expect(general().foundryDeplete).toEqual([0, 0, 0, 0]);
  expect(reply.general.starSoulData).toHaveLength(3);
});

test("a reset of the equipment pays its forging back too, and keeps the general's level", () => {
  const player = playerWith({ ...forger, equipList: [640, 640, 640, 640] });
  for (const slot of [0, 2]) player.ask('ForgeEquip', forge(slot));
  expect(player.ask('AllResetGeneralEquip', { id }).equipList).toEqual([0, 0, 0, 0]);
  expect(ownedGeneral(accountOf(player), id)).toMatchObject({ level: 700, foundryDeplete: [0, 0, 0, 0] });
  const { 2000: dragon, 2002: phoenix } = accountOf(player).items;
  expect([dragon, phoenix]).toEqual([PLENTY, PLENTY]);
});

test('the power of every general is what the windows print for him: fresh, and at rank 30', () => {
  const player = playerWith({});
  // Stored level, rank, shown level, and 20 points for each rank counted from 0: rank 30 gives 31
  // * 20 = 620.
  for (const [level, jjLevel, levels, extra] of [[0, 0, 1, 20], [3099, 30, 3100, 620]]) {
    player.game.edit((context) => {
      for (const row of generalNpc) Object.assign(addGeneral(context, row.id), { level, jjLevel });
    });
    const printed = generalNpc.map(({ jsArr }) => {
      const row = tables.statRow(jsArr + jjLevel);
      return row && row.fight + levels * row.fightA + extra;
    });
    // Compared by position. The list follows the numeric keys of `owned`, which run upward, so
    // `generalNpc` must be in order of id too.
    expect(player.ask('GetAllGeneral', {}).generalList.map(({ power }) => power)).toEqual(printed);
  }
});
