/*
 * Drives the team windows through a running test game: taps go in, and the checks read the texts
 * on screen, the seats in battle and the client's records. The account behind the game stands for
 * the server, so editing it or losing a reply makes the two sides disagree on purpose. The tests
 * cover the seating picker first, then the bonds, then the handbook with its stars and milestones.
 */
import { expect, test } from 'vitest';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { G_onSendMessage } from '#net/G_onSendMessage';
import { GENERAL_COUNT } from '#rules/roles';
import { controller, type Game, loseReply, startGame, tapEntry } from '#testing';
import { gameWithGeneral, gameWithTeam, tapSeat } from '#testing/generals';

/** The nodes on a path, from the upper left to the lower right. */
const inReadingOrder = (game: Game, path: string) =>
  game.findAll(path).sort((a, b) => b.toWorld().y - a.toWorld().y || a.toWorld().x - b.toWorld().x);
/**
 * A card's first text is taken as its name, so a text placed before it in the prefab would break
 * these checks.
 */
const namesOn = (game: Game, path: string) => inReadingOrder(game, path).map((card) => game.texts(card)[0]);
const seatOf = (id: number) => controller()._ztArr.find((seat) => seat._wjObj?._ID === id);

const bench = { 6: {}, 9: {}, 10: { jjLevel: 1 }, 13: { level: 5 }, 20: {} };

// Tapping a card must do three things together: put general 9 on the seat the picker was opened
// for, end the battle pause, and set szState to 1, which keeps him off the bench from then on.
test('the picker offers the bench, the best first, and seats whoever is tapped', () => {
  const game = tapSeat(gameWithGeneral(1, { others: bench }), 7, 5).wait(0.3);
  expect(namesOn(game, 'UIIwjsz/card').slice(0, 5)).toEqual(['周瑜', '赵云', '关羽', '许褚', '张飞']);
  expect(game.tap('btn_4').texts('UIIwjsz')).toContain('没有可上阵的武将哦~');
  expect(namesOn(game.tap('btn_2'), 'UIIwjsz/card')).toEqual(['赵云', '关羽', '张飞']);
  game.tapText('关羽');
  expect(seatOf(9)).toMatchObject({ _row: 7, _col: 5 });
  expect([game.find('UIIwjsz'), controller()._pauseCount, PDA.General.getDataById(9)?.szState]).toEqual([
    undefined,
    0,
    1,
  ]);
});

// The general is deleted on the server's side only, so the client still lists him and sends the
// request. Changing the tab afterwards rebuilds the list, which proves that his record was left
// untouched.
test('a general whom the server refuses stays on the bench', () => {
  const game = tapSeat(gameWithGeneral(1, { others: bench }), 7, 5);
  game.edit(({ account }) => delete account.generals.owned[9]);
  game.tapText('关羽').tap('btn_2');
  expect([seatOf(9), game.sees('关羽', 'UIIwjsz'), PDA.General.getDataById(9)?.szState]).toEqual([
    undefined,
    true,
    0,
  ]);
});

// The request is sent directly, without the picker, so the bench must be right even when the
// change came from elsewhere.
test('whoever loses his seat to a general from the bench is on the bench again', () => {
  const game = gameWithGeneral(1, { others: bench });
  G_onSendMessage.GeneralIntoBattle(9, 5, 3);
  expect(tapSeat(game.wait(0.3), 7, 5).tap('btn_4').sees('潘凤', 'UIIwjsz')).toBe(true);
});

// The server has carried out the request although its reply is gone, so general 9 ends up in row 7
// and the picker must close by itself.
test('after a lost reply the picker does not offer a seat that may be taken', () => {
  const game = tapSeat(gameWithGeneral(1, { others: bench }), 7, 5);
  loseReply(game, () => game.tapText('关羽'));
  expect([game.find('UIIwjsz'), seatOf(9)?._row]).toEqual([undefined, 7]);
});

// At step 7 general 3 is still in his lesson and goes to 5, 3 although 7, 5 was opened. At step 8
// the lesson is over, so the opened seat counts.
test.each([[3, '小乔', 7, 5, 3], [2, '公孙瓒', 24, 3, 3], [3, '小乔', 8, 7, 5]])(
  'general %i (%s) at the step %i of the tutorial goes to %i, %i',
  (id, name, step, _row, _col) => {
    const game = tapSeat(gameWithTeam([]), 7, 5);
    // Setting the step after the picker is open is enough, because the seat is chosen at the
    // moment of the tap.
    g_DataMgr.pinfo.guideNum = step;
    game.tapText(name, 'UIIwjsz');
    expect(seatOf(id)).toMatchObject({ _row, _col });
  },
);

// Each row gives the seated ids, the second text of each reached line, and the texts of the
// summary. The empty team checks that nothing is marked.
test.each<[number[], string[], string[]]>([
  [[], [], []],
  [[27, 30, 6], ['蜀国攻击力+10%'], ['所有蜀国武将攻击力+10%']],
  [
    [20, 22, 23, 25, 50],
    ['全体暴击率+20%', '全体暴击伤害+30%'],
    ['全体阵营武将暴击率+20%', '全体阵营武将暴击伤害+30%'],
  ],
])('the seated generals %j have their bonds marked and summed up', (team, marked, summary) => {
  const game = tapEntry(gameWithTeam(team), 'btn_jban');
  expect(game.findAll('reached').map((line) => game.texts(line)[1])).toEqual(marked);
  expect(game.findAll('all').flatMap((list) => game.texts(list))).toEqual(summary);
  expect(namesOn(game, 'jpitem').join('')).toBe('魏国战士蜀国射手吴国策士群雄');
});

// Rank 3 yields four claims, one more than its number, and they bring the count to 24. The first
// milestone takes 20 of these, which leaves 4 towards the next 60.
test('stars are claimed rank by rank, and open a milestone', () => {
  const game = tapEntry(gameWithGeneral(7, { jjLevel: 3 }), 'btn_tj').wait(0.3);
  const jade = g_DataMgr.pinfo.yxCoin;
  const tapStar = () => game.tap(inReadingOrder(game, 'btn_star')[0]);
  for (let claims = 0; claims < 4; claims++) tapStar();
  expect(game.texts('UItujian')).toEqual(
    expect.arrayContaining(['吕布+3', '24/25000', '星星:24/20', '可领取']),
  );
  // A fifth tap must only show the tip. It must not fall through to the card beneath and open the
  // general's window.
  expect([tapStar().sees('暂无星星可领'), game.find('UIgeneral')]).toEqual([true, undefined]);

  game.tap('btn_box').acceptReward();
  expect([g_DataMgr.pinfo.yxCoin, game.sees('星星:4/60'), game.find('boxRed')]).toEqual([
    jade + 120,
    true,
    undefined,
  ]);
  // The last two verdicts in reading order show the milestone just paid at the very bottom, below
  // one not yet earned.
  game.tap('btn_Awardjd').wait(0.3);
  expect(inReadingOrder(game, 'verdict').slice(-2).map((line) => line.getString())).toEqual([
    '未获得奖励',
    '奖励已获得',
  ]);
  game.tap('UIjfpro/btn_back').tapText('吕布+3').until(() => game.find('UIgeneral'));
});

// After the last reward there is no next goal to count towards, so the counter stands full at
// 100/100.
test('past the last milestone the handbook is complete', () => {
  const game = startGame({ prepare: ({ account }) => account.handbook = { starNum: 25_010, sAwardID: 301 } });
  tapEntry(game, 'btn_tj').tap('btn_box').acceptReward();
  expect(game.texts('UItujian')).toEqual(expect.arrayContaining(['星星:100/100', '已完成']));
});

// With 30 stars and 20 spent, 10/60 remains. The jade must rise by 120 exactly once, even though
// the client never saw the reply.
test('a milestone whose reply was lost is paid after the reconnect, and not offered again', () => {
  const game = startGame({ prepare: ({ account }) => account.handbook = { starNum: 30, sAwardID: 1 } });
  const jade = g_DataMgr.pinfo.yxCoin;
  loseReply(tapEntry(game, 'btn_tj'), () => game.tap('btn_box'));
  expect([g_DataMgr.pinfo.yxCoin, game.sees('星星:10/60')]).toEqual([jade + 120, true]);
});

test('a star whose reply was lost is not offered again', () => {
  const game = tapEntry(gameWithGeneral(7), 'btn_tj').wait(0.3);
  // The difference of the two node counts is the number of stars still on offer.
  const offered = () => game.findAll('btn_star').length - game.findAll('yl').length;
  expect(offered()).toBe(1);
  loseReply(game, () => game.tap(inReadingOrder(game, 'btn_star')[0]));
  expect(offered()).toBe(0);
});

test('the open handbook shows whom the player recruits by way of it', () => {
  const game = tapEntry(gameWithGeneral(7, { items: { 7: 10 } }), 'btn_tj');
  game.tapText('吕布+0').tap('btn_adcard').tap('jump').tap('btn_ten').wait(1);
  // The count comes from the server's account after the draws, so the check holds whichever
  // generals the ten draws bring.
  const owned = Object.keys(game.account.generals.owned).length;
  expect(game.get('collected').getString()).toBe(`${owned}/${GENERAL_COUNT}`);
});
