/*
 * Plays the generals' windows through their buttons against a game that carries its own server
 * account. A test prepares a general and his items, taps buttons by name, and then compares four
 * views of the outcome: the window's text, the client's record, the account, and the general on
 * the field. expectInStep is the shared check that client and server agree. Delayed and lost
 * replies are produced on purpose, because the record must come out right even when the window has
 * closed or the answer never came.
 */
import { expect, test, vi } from 'vitest';
import { credit } from '#core/awards/credit';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { counterOf } from '#rules/items';
import { generalRecord, ownedGeneral } from '#server/generals/roster/roster';
import { featureServices } from '#shared/featureServices';
import { type Game, loseReply, startGame } from '#testing';
import { gameWithGeneral, generalWindow, seated } from '#testing/generals';
import { UI_General } from './open.ts';
import { recordOf } from './facts.ts';

const rich = { 1: 1e7, 5: 1e6, 9: 1e6, 2000: 5000, 2002: 5000 };
/**
 * Stored level 199 is shown as 200, the level from which the equipment panel opens; 198 is refused
 * in the table of refusals below.
 */
const wearer = { level: 199, jjLevel: 1, limitLv: 200, items: rich };

/**
 * The window's name is part of the path, so that a node of the same name in another window is not
 * read.
 */
const textOf = (game: Game, name: string) => game.get(`UIgeneral/${name}`).getString();
/**
 * Turns a label such as "x120" into 120. Any other text left in the label would give NaN and fail
 * the comparison.
 */
const priceOf = (game: Game, button: string) => Number(textOf(game, `${button}/num`).replace('x', ''));
/**
 * Gives undefined when there is no battle controller, which equals neither 0 nor 1, so a missing
 * controller fails the test.
 */
const pauses = () => controllers.g_gameContol?._pauseCount;

/** Expects the general's record and the purse to be the same in the client and on the server. */
function expectInStep(game: Game, id: number): void {
  // The account is read at the time of the call, since a request replaces it.
  const { account } = game;
  // Two fields are taken out of the comparison: the client's record calls the number id rather
  // than wjId, and the forging steps are checked in PDA instead.
  const { wjId: _id, foundryDeplete, ...record } = generalRecord(account, ownedGeneral(account, id));
  expect(recordOf(id)).toMatchObject(record);
  // PDA counts levels from 1 and the record from 0, so a record at level 9 must stand at 10 here.
  expect(PDA.General.getDataById(id)).toMatchObject({ foundryDeplete, level: record.level + 1 });
  for (const type of [1, 5, 9, 2000, 2002]) {
    // An item type without a counter of its own is looked up as coin, and an item the account
    // lacks counts as 0.
    expect(g_DataMgr.pinfo[counterOf(type) ?? 'coin'], `item ${type}`).toBe(account.items[type] ?? 0);
  }
}

// Stored level 9 appears as 10. With nothing added, the attack of 114 equals the base stat. The
// pause count must be 1 while the window is open and return to 0, or the battle would stay halted.
test('a plain general at level 10 shows the stats of his row alone, and the battle waits meanwhile', () => {
  const game = generalWindow(1, { level: 9 });
  const sheet = ['base', 'added', 'crit', 'critdmg', 'penetrate', 'aspd', 'range'];
  expect(sheet.map((stat) => textOf(game, `sx_${stat}`))).toEqual([
    '114',
    '0',
    '5%',
    '150%',
    '0%',
    '0.80',
    '170码',
  ]);
  expect([textOf(game, 'level'), textOf(game, 'attack'), pauses()]).toEqual(['10/20', '114', 1]);
  game.tap('UIgeneral/btn_back');
  expect(pauses()).toBe(0);
});

test('levels, a breakthrough and a rank cost what their buttons say, and the seated general takes each up', () => {
  // The star of rank 0 is marked as taken and the next one is due at rank 1, so the later rank-up
  // can show that a new star is on offer.
  const game = generalWindow(9, { level: 14, chipNum: 1, starIsLq: 1, jjStarLv: 1, items: rich });
  // The steps build on one another: 15 rises to 16, then five levels are asked for but the limit
  // of 20 allows four, and the breakthrough lifts the limit to 40.
  const steps = [['btn_sj', 1, '16/20'], ['btn_yysj', 1, '20/20'], ['btn_tp', 5, '21/40']] as const;
  for (const [button, type, level] of steps) {
    const before = game.account.items[type];
    // Price, stock and attack are read before the tap, because the tap redraws the button with the
    // price of the next step.
    const price = priceOf(game, button);
    const { attack } = seated(game, 9);
    game.tap(button);
    expect([textOf(game, 'level'), before - game.account.items[type]]).toEqual([level, price]);
    expect(seated(game, 9).attack).toBeGreaterThan(attack);
  }
  game.tap('btn_jj');
  // The rank raises the limit by 100, from 40 to 140, and sets starIsLq back to 0, which makes the
  // handbook offer a star again.
  expect([textOf(game, 'level'), textOf(game, 'rank'), recordOf(9).starIsLq]).toEqual(['21/140', '1阶', 0]);
  expect(textOf(game, 'attack')).toBe(String(Math.floor(seated(game, 9).attack)));
  expect(textOf(game, 'power')).toBe(String(recordOf(9).power));
  expectInStep(game, 9);
  // Two seconds are enough for the success banners to run out; they must not stay on the screen.
  game.wait(2);
  expect([game.find('jjcg'), game.find('UIUpdateSuccess')]).toEqual([undefined, undefined]);
});

// Stored level 16 is shown as 17, and the limit stops the five levels at 20, so the banner reads
// 19 to 20 with attack 168 to 174, not 17 to 20. The piece climbs fifty levels and ends with 50 to
// 51.
test.each([
  ['of a general', { level: 16 }, ['btn_yysj'], ['19', '20', '168', '174']],
  ['of a piece', wearer, ['btn_equip', 'equip_2', 'btn_equipyj_10', 'btn_equipsj'], ['50', '51']],
])('after several levels at once the banner shows the last step %s', (_, general, taps, step) => {
  const game = generalWindow(1, { items: rich, ...general });
  for (const button of taps) game.tap(button);
  expect(game.wait(0.5).texts('jjcg').join(' ').match(/\d+/g)).toEqual(step);
});

/**
 * The pieces stand at 640, their last level, where forging begins. The purse has material for
 * pieces 1 and 2 but none for piece 3, which one of the refusals relies on.
 */
const forger = { level: 699, jjLevel: 6, limitLv: 700, equipList: [640, 640, 640, 640], items: rich };

// Each row sits right at the edge of its rule: 198 is one level short of the equipment panel, 19
// is the last level before a breakthrough, and 7 forging steps are the full number. The general
// given is number 9 at his defaults wherever a row names nothing else.
test.each([
  ['突破等级上限100级，需要武将达到1阶', { level: 99, limitLv: 100 }, ['btn_sj']],
  ['金币不足', { items: { 1: 0 } }, ['btn_sj']],
  ['鸡魂币不足', { level: 19, items: { 5: 0 } }, ['btn_tp']],
  ['当前拥有武将卡片不足', {}, ['btn_jj']],
  ['武将等级到达200级开启', { level: 198 }, ['btn_equip']],
  ['已最低养成，无法重置', {}, ['btn_cz', 'btn_reset']],
  ['请提升武将等级', { ...wearer, equipList: [200, 0, 0, 0] }, ['btn_equip', 'equip_1', 'btn_equipsj']],
  ['升级材料不足', { ...wearer, items: { 9: 0 } }, ['btn_equip', 'btn_equipyjsj']],
  ['神铸材料不足', forger, ['btn_equip', 'equip_3', 'btn_equipsz']],
  ['神铸已满级', { ...forger, foundryDeplete: [7, 0, 0, 0] }, ['btn_equip', 'equip_1', 'btn_equipsz']],
])('what cannot be done is answered with "%s", and changes nothing', (tip, general, taps) => {
  const game = generalWindow(9, general);
  for (const button of taps) game.tap(button);
  expect(game.sees(tip)).toBe(true);
  expectInStep(game, 9);
});

test('a reply that comes after the window has closed still reaches the record and the field', () => {
  const game = generalWindow(9, { items: rich });
  const { attack } = seated(game, 9);
  // The delay is set after the window has opened, so it affects just the level request. The window
  // closes before the reply, and the three seconds leave ample time for it to arrive.
  game.network.latency = 0.5;
  game.tap('btn_yysj').tap('UIgeneral/btn_back').wait(3);
  expect([recordOf(9).level, seated(game, 9).attack > attack]).toEqual([5, true]);
  expectInStep(game, 9);
});

test.each([
  ['UpLevel', ['btn_yysj']],
  ['UpQuality', ['btn_jj']],
  ['ResetGeneral', ['btn_cz', 'btn_reset']],
  ['ResolveGeneral', ['btn_dh', 'btn_sdh']],
  ['forging', ['btn_equip', 'equip_1', 'btn_equipsz']],
])('what %s did shows after the reconnect, though its reply was lost', (_, taps) => {
  // Level 650 under a limit of 700 leaves room for five more levels, and nine cards serve both the
  // rank-up and the exchange.
  const game = generalWindow(9, { ...forger, level: 650, chipNum: 9 });
  // Kept as the earlier state. The comparison further down works because a request puts a new
  // account in place instead of changing this one.
  const before = game.account;
  for (const button of taps.slice(0, -1)) game.tap(button);
  // The taps before the last one are answered normally; just the request of the last tap loses its
  // reply.
  loseReply(game, () => game.tap(taps[taps.length - 1]));
  // Proves that the server did carry out the request. Without this, a request that never arrived
  // would pass as well, since both sides would still agree.
  expect(game.account.generals).not.toEqual(before.generals);
  expectInStep(game, 9);
  expect(textOf(game, 'power')).toBe(String(recordOf(9).power));
  // The window's sheet rounds down twice, so it may differ a little.
  expect(Math.abs(Number(textOf(game, 'attack')) - seated(game, 9).attack)).toBeLessThan(2);
});

// The button names the price of all fifty levels, 2950 from level 1. With 30 in the purse the
// piece reaches level 3 for 22, and the remaining 8 do not pay for another. From 75 the purse
// would allow more, but the breakthrough at 80 ends the rise after 810.
test.each([
  ['the purse', 1, 30, 2950, [3, 22]],
  ['the next breakthrough', 75, 5000, 10182, [80, 810]],
])(
  'fifty levels of a piece are priced in full, but rise and cost only as far as %s',
  (_, level, held, price, rise) => {
    const game = generalWindow(9, { ...wearer, equipList: [level, 0, 0, 0], items: { 9: held } });
    game.tap('btn_equip').tap('equip_1').tap('btn_equipyj_10');
    expect(priceOf(game, 'btn_equipsj')).toBe(price);
    game.tap('btn_equipsj').wait(0.5);
    // Compares the level reached and the amount spent, so a rise that charged the full price would
    // show.
    expect([recordOf(9).equipList[0], held - g_DataMgr.pinfo.zbCoin]).toEqual(rise);
    expectInStep(game, 9);
  },
);

test('a piece rises to its breakthrough, joins a suit, and is reset in full', () => {
  // Piece 1 is five levels short of the breakthrough at 80 and piece 2 is already past it. The
  // suit therefore forms at the moment piece 1 breaks through.
  const game = generalWindow(9, { ...wearer, equipList: [75, 81, 0, 0] });
  const { attack } = seated(game, 9);
  game.tap('btn_equip').tap('equip_1').tap('btn_equipyj_5').tap('btn_equipsj');
  // At 80 the level button gives way to the breakthrough. Having reached the level is not enough
  // for the suit.
  expect([game.find('btn_equipsj'), game.sees('无套装效果')]).toEqual([undefined, true]);

  game.tap('btn_equipjj');
  // Two of four pieces already give an effect that is felt on the field, but the bonus for four
  // must not be listed yet.
  expect([game.sees('蓝色套装(2/4)'), game.sees('四件套'), seated(game, 9).attack > attack]).toEqual([
    true,
    false,
    true,
  ]);
  game.tap('btn_equiptips').tap('btn_equipyjsj');
  // Raising the pieces together brings all four to the next suit. The red dot goes out once
  // nothing more can be raised.
  expect([game.sees('紫色套装(4/4)'), game.sees('四件套:攻速'), game.find('equipRed')]).toEqual([
    true,
    true,
    undefined,
  ]);
  expectInStep(game, 9);

  game.tap('btn_equipyjcz').acceptReward();
  expect(recordOf(9).equipList).toEqual([0, 0, 0, 0]);
  expectInStep(game, 9);
});

test("forging takes the piece's own material and is felt on the field", () => {
  const game = generalWindow(9, forger);
  const { critdmg } = seated(game, 9);
  game.tap('btn_equip').tap('equip_2').tap('btn_equipsz');
  // One forging step takes 1000 of the 5000 held and adds 5 to the critical damage of the seated
  // general, the same figure that the window prints.
  expect([g_DataMgr.pinfo.zhuQue, seated(game, 9).critdmg - critdmg, game.sees('暴击伤害：+5%')]).toEqual([
    4000,
    5,
    true,
  ]);
  expectInStep(game, 9);
});

test('a reset returns cards as cards, even while new ones are exchanged', () => {
  // Automatic exchange is switched on and one forging step is spent, so the reset has both cards
  // and material to give back.
  const game = generalWindow(9, { ...forger, foundryDeplete: [1, 0, 0, 0], isDuiHuan: 1 });
  game.tap('btn_cz').tap('btn_reset').acceptReward();
  // Returned cards must not pass through the automatic exchange, or the player would get coins for
  // them. The stock of 5000 becomes 6000 as the forging step is refunded in full.
  expect(game.wait(0.2).sees('武将卡已自动兑换成鸡魂币')).toBe(false);
  expect([textOf(game, 'level'), recordOf(9).chipNum > 0, g_DataMgr.pinfo.qinLong]).toEqual([
    '1/20',
    true,
    6000,
  ]);
  expectInStep(game, 9);
});

test('some cards are exchanged, and the rest are chosen next', () => {
  const game = generalWindow(1, { chipNum: 5, items: { 5: 0 } });
  // The choice starts at the full five cards, and two taps on minus bring it to three. They pay
  // 300, and the count then shows the two that are left.
  game.tap('btn_dh').tap('btn_jian').tap('btn_jian').tap('btn_sdh').tap('UIgeneral/check');
  expect([g_DataMgr.pinfo.jjCoin, textOf(game, 'count'), recordOf(1).isDuiHuan]).toEqual([300, '2', 1]);
  expectInStep(game, 1);
});

// A general at level 0 has nothing to refund and leaves without a question. From level 1 on the
// player chooses between leaving grown, leaving reset and staying; closing the question counts as
// staying.
test.each([
  ['a fresh general leaves at once', 0, [], { level: 0, szState: 0 }],
  ['a grown one leaves as he is', 5, ['btn_cancel'], { level: 5, szState: 0 }],
  ['or reset', 5, ['btn_true'], { level: 0, szState: 0 }],
  ['or stays after all', 5, ['TCchongz/btn_back'], { level: 5, szState: 1 }],
])('%s', (_, level, taps, expected) => {
  const game = generalWindow(9, { level }).tap('btn_xz');
  for (const button of taps) game.tap(button);
  // Just the reset hands out a reward, and its window has to be accepted before the pause count
  // can fall to 0.
  if (taps.includes('btn_true')) game.acceptReward();
  game.wait(0.5);
  expect(recordOf(9)).toMatchObject(expected);
  expect([g_DataMgr.pinfo.curSZArr, pauses()]).toEqual([game.account.generals.seats, 0]);
  // seated throws for a general who is not on the field, so the throw is the proof that he has
  // left.
  if (!expected.szState) expect(() => seated(game, 9)).toThrow('not seated');
  expectInStep(game, 9);
});

test('a reset whose reply was lost is not offered again', () => {
  const game = generalWindow(9, { level: 5 }).tap('btn_xz');
  // The server has reset him, so the reconnect must also close the question. Left open, it would
  // offer a reset of a general who is already at level 0.
  loseReply(game, () => game.tap('btn_true'));
  expect([recordOf(9).level, game.find('TCchongz'), pauses()]).toEqual([0, undefined, 0]);
});

test('a general who is not owned can be read but not raised', () => {
  const game = startGame();
  const onClose = vi.fn<() => void>();
  UI_General.show({ wjId: 7, onClose });
  // The window opens after the server has answered, so the test waits for the node and then for it
  // to settle.
  game.until(() => game.find('UIgeneral')).wait(0.3);
  // Filters for buttons that do exist, so that a failure names them.
  expect(['btn_sj', 'btn_jj', 'btn_yysj', 'btn_xz'].filter((button) => game.find(button))).toEqual([]);
  expect([game.tap('btn_jn').sees('第7阶解锁'), recordOf(7).getType]).toEqual([true, 0]);
  game.tap('UIgeneral/btn_back');
  expect(onClose).toHaveBeenCalledOnce();
});

// Both requests are under way when their replies come. openGeneral remembers 9 as the last one
// wanted and drops the reply for 7, whose onClose is therefore not called. The wait at the end
// would reveal a window that opened late.
test('of two generals who are tapped on a slow line, only the second one’s window opens', () => {
  const game = startGame();
  const closed: number[] = [];
  game.network.latency = 0.5;
  for (const wjId of [7, 9]) UI_General.show({ wjId, onClose: () => closed.push(wjId) });
  game.until(() => game.find('UIgeneral')).tap('UIgeneral/btn_back').wait(2);
  expect([closed, game.find('UIgeneral')]).toEqual([[9], undefined]);
});

test('the best weapon, forged three times at its last level, shows its whole attack', () => {
  const game = generalWindow(9, { ...forger, foundryDeplete: [3, 0, 0, 0] }).tap('btn_equip');
  expect(game.texts('equip_1')).toContain('攻击+158249');
});

test.each([[7, '超能战神', '攻击力+5%', '暴击伤害+5%'], [20, '白虎', '攻击力+15%', '破甲+15%']])(
  'general %i has the skin %s with %s and %s',
  (id, skin, ...lines) => {
    // The search is limited to the skin list, since the same name may also stand elsewhere in the
    // window.
    const game = generalWindow(id).tap('btn_pf').tapText(skin, 'skincontent');
    expect([game.get('sxA').getString(), game.get('sxB').getString()]).toEqual(lines);
  },
);

test('only an owned skin is worn, and it counts', () => {
  // Two skins are owned. The third one tapped is not, so it has no button to wear it and names
  // where it can be had.
  const game = generalWindow(9, { skinList: [109001, 109004] });
  const { attack } = seated(game, 9);
  const { power } = recordOf(9);
  game.tap('btn_pf').tapText('夜读春秋', 'skincontent');
  expect([game.find('btn_skincd'), game.get('btn_skinOpen').getString()]).toEqual([undefined, '黑市兑换']);
  game.tapText('青龙', 'skincontent').tap('btn_skincd');
  expect([game.sees('穿戴中'), seated(game, 9).attack > attack, recordOf(9).power > power]).toEqual([
    true,
    true,
    true,
  ]);
  expectInStep(game, 9);
});

test('a skin whose general the player lacks counts as his, and only wearing it needs the general', () => {
  // Grants the skin without its general, which leaves the record of general 20 unowned.
  const game = startGame({ prepare: (context) => void context.grant([[120002, 1]]) });
  UI_General.show({ wjId: 20 });
  game.until(() => game.find('UIgeneral')).wait(0.3).tap('btn_pf');
  const buttons = ['虎痴掌勺', '白虎', '经典'].map((skin) => {
    game.tapText(skin, 'skincontent');
    return [game.get('btn_skinOpen').getString(), game.find('btn_skincd')];
  });
  // The owned skin and the classic one lack just the general, while the unowned skin still names
  // its source. That one alone carries a lock.
  expect(buttons).toEqual([
    ['未获得武将', undefined],
    ['限时福利获得', undefined],
    ['未获得武将', undefined],
  ]);
  expect(game.findAll('skincontent/suo')).toHaveLength(1);
});

test("a skin that completes a suit is felt at once by the general who wears the suit's other piece", () => {
  // General 9 wears his half of the suit, and general 20 is owned but has no skins yet.
  const game = generalWindow(9, { skinList: [109001, 109004], curSkinId: 109004, others: { 20: {} } });
  const { crit } = seated(game, 9);
  credit({ gain: [[120004, 1]] });
  // General 9 himself was not touched, so the 10 points show that a new skin also refreshes the
  // generals it pairs with.
  expect(seated(game, 9).crit).toBe(crit + 10);
});

test('cards are decomposed quality by quality, but the rarest only by hand', () => {
  const others = { 4: { chipNum: 2 }, 54: { chipNum: 1 } };
  const game = generalWindow(1, { chipNum: 3, others, items: { 5: 0 } }).tap('btn_adjx').wait(0.3);
  expect(game.find('btn_fj')).toBeUndefined();
  // Two taps pick the cards of generals 1 and 4. The third finds nothing, although general 54
  // still has a card, because the rarest quality is left out.
  game.tap('btn_all').tap('btn_all').tap('btn_all');
  expect(game.sees('没有可选择的武将')).toBe(true);
  // A tap on a chosen card puts one back, here one of general 4's two. What remains is three cards
  // of general 1 and one of general 4, worth 650 together.
  game.tap('fjcontent/card');
  expect(game.sees('x650')).toBe(true);
  game.tap('btn_fj').acceptReward();
  expect([g_DataMgr.pinfo.jjCoin, ...[1, 4, 54].map((id) => recordOf(id).chipNum)]).toEqual([650, 0, 1, 1]);
  expect(game.find('btn_fj')).toBeUndefined();
  expectInStep(game, 1);
});

test('after a lost reply the skin shows as worn, and cards that are left are not picked in place of others', () => {
  const game = generalWindow(9, { chipNum: 5, skinList: [109001, 109004] });
  loseReply(game.tap('btn_pf').tapText('青龙', 'skincontent'), () => game.tap('btn_skincd'));
  expect([game.sees('穿戴中'), game.find('btn_skincd')]).toEqual([true, undefined]);

  // Two taps on the same card choose two of the five.
  game.tap('btn_backskin').tap('btn_adjx').wait(0.3).tap('listContent/card').tap('listContent/card');
  loseReply(game, () => game.tap('btn_fj'));
  // The choice has to be emptied after the reconnect. If it were kept, the next tap on the button
  // would take two of the three cards that are left.
  expect([recordOf(9).chipNum, game.find('btn_fj'), game.texts('listContent')]).toEqual([3, undefined, [
    '×3',
  ]]);
  expectInStep(game, 9);
});

test('the preview prints the power that the server gives at rank 30', () => {
  // The general is put at level 3100, the limit of rank 30, so that the server's figure can be
  // compared with the one the preview prints.
  const game = gameWithGeneral(9, { level: 3099, jjLevel: 30 });
  featureServices.previewGeneral?.(9);
  expect(game.wait(0.5).sees(`战力：${recordOf(9).power}`)).toBe(true);
  featureServices.previewGeneral?.(4);
  expect([game.wait(0.5).sees('天赋技能'), game.sees('无双技能')]).toEqual([true, false]);
});
