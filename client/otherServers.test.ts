/** Other servers may offer more than the tables of this client know. */
import { expect, test } from 'vitest';
import { documents, keyedTables } from '#content/tables/index';
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { mainButtonNames } from '#core/navigation/mainButtons';
import { Tool } from '#core/Tool';
import { refresh } from '#net/request';
import { type Answer, type Call, codeOf, pushFrame, type ReplyOf } from '#protocol/calls';
import { GENERAL_COUNT } from '#rules/roles';
import { featureServices } from '#shared/featureServices';
import { type Game, type GameOptions, openGame, startGame, tapEntry } from '#testing';
import { openHall } from '#testing/alliance';
import { changeAnswer } from '#testing/standIns';

/**
 * Serves as an id and as a level alike, so the tests hold as long as the client's tables stay
 * below it.
 */
const UNKNOWN = 999_999;
const unknownHorse = { id: UNKNOWN, num: 1 };

/**
 * Returns a function, so that the game starts when the test calls it and not while the table of
 * cases is being built. The views that open by a jump share this.
 */
const jump = (account: GameOptions['account'], number: number) => () => {
  const game = startGame({ account });
  Tool.jumpTo(number);
  return game.wait(1);
};
const market = (tab: string) => () => tapEntry(startGame({ account: 'stage60' }), 'btn_heis').tap(tab);
const tower = () => tapEntry(startGame({ account: 'stage60' }), 'btn_cz').wait(0.5);

// A row names the list in the reply, the call whose reply carries it, the entry to add, the piece
// that stands for one entry on screen, and the steps that open the view. The last step must leave
// that view open, since the test refreshes it in place and counts the same pieces again.
test.each<[list: string, call: Answer & Call, more: object | number, cell: string, open: () => Game]>([
  ['shopData', 'GetLeagueShopData', 1, 'offer', () => openHall().tap('btn_shop').wait(0.5)],
  ['pkShop', 'LadderShop', 1, 'offer', jump('stage600', 20004)],
  ['horseShopBuyStata', 'RanchShop', unknownHorse, 'stall', jump('stage300', 20007)],
  ['racecourseBuyStata', 'RanchData', unknownHorse, 'horse', jump('stage300', 20006)],
  ['horseTask', 'RanchData', unknownHorse, 'task', () => jump('stage300', 20006)().tap('btn_task')],
  ['hsGoodList', 'GetCurHsShopData', { propType: 199 }, 'good', market('btn_wjdu')],
  ['sbBuyStata', 'GetCurSbShopData', { key: UNKNOWN, value: 1 }, 'good', jump('stage1000', 10602)],
  ['AllLayerData', 'GetAllTowerTime', { id: UNKNOWN, lv: 1, seat: 99 }, 'czItem', tower],
  ['treasure', 'DragonTreasure', { cfgId: UNKNOWN }, 'treasure', () => {
    const game = tapEntry(startGame({ account: 'stage2000' }), 'btn_zt').tap('btn_zlbz');
    return game.until(() => game.find('treasure')).wait(0.5);
  }],
  ['starSoulShop', 'StarSoulShop', unknownHorse, 'offer', () => {
    const game = startGame({ account: 'stage2000' });
    featureServices.openStarSoulShop?.();
    return game.wait(1);
  }],
])('the rest of %s is shown when the server adds what the client lacks', (list, call, more, cell, open) => {
  // The unchanged view comes first and gives the count to compare with. Then the server's own list
  // is fetched and sent again with one more entry. If 6 cells were shown, 7 entries arrive and
  // there must still be 6 cells: a dropped view would give fewer, and a cell for the unknown entry
  // one more.
  const game = open();
  const shown = game.findAll(cell).length;
  expect(shown).toBeGreaterThan(0);
  let told: Record<string, unknown[]> = {};
  refresh(call, {}, (reply) => told = reply as never);
  game.until(() => told[list]);
  changeAnswer(game, call, { [list]: [...told[list], more] } as Partial<ReplyOf<Answer>>);
  G.event.emit('loggedIn');
  refresh(call);
  expect(game.wait(0.5).findAll(cell)).toHaveLength(shown);
});

/**
 * Copies each entry under its old id and lays the same fields over it, so the map of the server's
 * reply itself stays as it was.
 */
const changeAll = <Entry extends object>(map: Record<number, Entry>, fields: Partial<Entry>) =>
  Object.fromEntries(Object.entries(map).map(([id, entry]) => [id, { ...entry, ...fields }]));

type Changes = { [A in Answer]?: (reply: ReplyOf<A>) => Partial<ReplyOf<A>> };

/** The first id after a table's last one. The ids of most kinds are a hundred apart. */
const idAfter = (rows: { id: number }[], step = 100) => Math.max(...rows.map(({ id }) => id)) + step;
/**
 * Ids just past the tables, as a newer server would give out. With a step of 100, a last id of 500
 * leads to 600; skins and star souls count by 1. The largest id is taken, so the order of the rows
 * doesn't matter.
 */
const next = {
  general: GENERAL_COUNT + 1,
  mount: idAfter(keyedTables.mount),
  weapon: idAfter(documents.lord.zgEquipList),
  wings: idAfter(documents.wing.wingCodex),
  skin: idAfter(documents.lord.skinList, 1),
  starSoul: idAfter(keyedTables.davids, 1),
};

/** The things that the player owns, wears and has seated are unknown to this client. */
const unknownThings: Changes = {
  // What is worn is also added to what is owned: the new mount stands in `horseData` as well as in
  // `equipHorse`, and the weapon and the skin likewise. The known things stay, so that there is
  // something left to show. Of the seats, only the first (place 0) gets the unknown general.
  Login: (login) => ({
    horseData: [...login.horseData, { sID: next.mount, sLv: 1, sNum: 5 }],
    saddleHorseData: { ...login.saddleHorseData, equipHorse: next.mount },
    weaponry: [...login.weaponry, { WeaponryId: next.weapon, Level: 1, JjLevel: 1, ChipNum: 5 }],
    knapsack: [...login.knapsack, { gID: next.skin, glv: 1, gNum: 0 }],
    zgData: { ...login.zgData, relicId: next.weapon, skinID: next.skin },
    curSZArr: login.curSZArr.map((seat, place) => place ? seat : { ...seat, id: next.general }),
    starSoulData: [...login.starSoulData, { sID: next.starSoul, sNum: 5, sType: 1, sLv: 1 }],
  }),
  // The unknown general takes the first place instead of being put before the others, so a list
  // that had entries keeps its length.
  GetZgData: ({ generalCheer }) => ({ generalCheer: [next.general, ...generalCheer.slice(1)] }),
  // The tokens keep their ids and only their skills are unknown.
  HeroToken: ({ heroTokenMap }) => ({
    heroTokenMap: changeAll(heroTokenMap, { skillGroup: [UNKNOWN] }),
  }),
  // The map is keyed by the wings' id, so the key and `cfgId` must agree, and `inUse` points at
  // the same entry.
  Wings: ({ WingMap }) => ({
    WingMap: { ...WingMap, [next.wings]: { cfgId: next.wings, chip: 2, exp: 0, level: 1 } },
    inUse: next.wings,
  }),
};

/** All that can be raised stands above the last level of this client's tables. */
const higherLevels: Changes = {
  // The ids remain known here and only the levels leave the tables, so a lookup by id succeeds and
  // the one by level finds nothing.
  Login: (login) => ({
    horseData: login.horseData.map((mount) => ({ ...mount, sLv: UNKNOWN })),
    weaponry: login.weaponry.map((weapon) => ({ ...weapon, Level: UNKNOWN, JjLevel: UNKNOWN })),
    knapsack: login.knapsack.map((skin) => ({ ...skin, glv: UNKNOWN })),
    generalList: login.generalList.map((general) => ({ ...general, jjLevel: UNKNOWN })),
    czData: { ...login.czData, czLvData: login.czData.czLvData.map(({ key }) => ({ key, value: UNKNOWN })) },
  }),
  Wings: ({ WingMap }) => ({ WingMap: changeAll(WingMap, { level: UNKNOWN }) }),
  RanchData: () => ({ racecourseLv: UNKNOWN }),
};

// The same account starts twice, first with the server's own answers and then with changed ones.
// The main buttons must be the same, after which the views that show the changed things are opened
// one after another.
test.each([['things', unknownThings], ['levels', higherLevels]])(
  'a player whose server knows more %s has all buttons, and can use what this client knows',
  (_what, changes) => {
    // Goes through the names in their fixed order, so that two games can be compared as plain
    // lists.
    const buttonsOf = (game: Game) => mainButtonNames.filter((name) => game.find(name));
    const usual = buttonsOf(startGame({ account: 'stage2000' }));
    // The game is opened without entering it, because the changes must be in place before
    // `enter()` brings the answer to `Login`.
    const game = openGame({ account: 'stage2000' });
    for (const [answer, change] of Object.entries(changes))
      changeAnswer(game, answer as Answer, change as never);
    expect(buttonsOf(game.enter())).toEqual(usual);

    // The piece's name is passed as the message too, so a failure tells which of the views stayed
    // empty.
    const sees = (piece: string) => expect(game.wait(0.5).findAll(piece).length, piece).toBeGreaterThan(0);
    // Each tap starts from the view that the one before it has left open, so these steps can't be
    // reordered or taken out singly.
    tapEntry(game, 'btn_jban');
    sees('UIxjban');
    game.tap('btn_back');
    tapEntry(game, 'btn_zg').tap('btn_assist');
    sees('ysz');
    game.tap('btn_zuoqi').tap('btn_add');
    sees('UIZQFenjie/shard');
    game.tap('UIZQFenjie/btn_back').tap('btn_god').tap('btn_addAdamaCoin');
    sees('wpItem');
    featureServices.openStarSoulShop?.();
    game.wait(0.5).tap('btn_add');
    sees('tile');
    Tool.jumpTo(20006);
    sees('horse');
  },
);

test('a push that comes before the tables counts', () => {
  // A function, because the number is read once in each of two games.
  const draws = () => g_DataMgr.signData.xycjNum;
  startGame({ account: 'stage300' });
  // Must be read before the second game opens, since `g_DataMgr` then tells of that one.
  const usual = draws();
  const game = openGame({ account: 'stage300' });
  // Gives the frames that reach the client in place of the one sent. Two pushes follow directly on
  // the answer to `Login`; other frames pass unchanged.
  game.network.toClient = (frame, code) =>
    code !== codeOf('Login') ? [frame] : [
      frame,
      pushFrame('PushVipUp', { vipLv: 8, payMoney: 1 }),
      pushFrame('NewServerProgress', { eventType: 1, eventId: 1, eventData: [1] }),
    ];
  game.enter();
  expect(g_DataMgr.buyData.vipLv).toBe(8);
  expect(draws()).toBeGreaterThan(usual);
});
