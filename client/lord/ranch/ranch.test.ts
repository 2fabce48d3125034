/*
 * Plays the ranch, its dealer, packs and tutorial through taps and waits, against a server whose
 * account and clock the tests can change. `atTheRanch` prepares the account, starts the game and
 * walks in through the manor, and most tests go on from there. The client books costs and gains
 * from the replies by itself, so `expectPurseAsOnServer` closes many tests by comparing its
 * balances with the server's.
 */
import { expect, test } from 'vitest';
import { credit } from '#core/awards/credit';
import { controllers } from '#core/controllers';
import { g_DataMgr } from '#core/g_DataMgr';
import { PDA } from '#core/PDA';
import { selfOpeningOffers } from '#core/mainEntries';
import { session } from '#core/session';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { touch } from '#engine';
import { heldOf } from '#kit';
import type { RanchHorse } from '#protocol/messages/lord/ranch';
import { type Context, secondsADay } from '#server/core/index';
import { manorPlaces } from '#shared/manor/index';
import { followFinger, type Game, seesFinger, startGame, tapEntry, throwAtHorse } from '#testing';
import { house } from './house.tsx';

const WOODEN_HORSE = 501101;
const DI_LU = 501501;
const EMPTY_GRASS = { x: 370, y: 480 };

function atTheRanch(field?: RanchHorse[], prepare?: (context: Context) => void): Game {
  const game = startGame({
    account: 'stage300',
    // The field is set first, so `prepare` works on an account that already has it.
    prepare(context) {
      if (field) context.account.ranch.field = field;
      prepare?.(context);
    },
  });
  return tapEntry(game, 'btn_manor').wait(0.6).tap('btn_studfarm').wait(0.6);
}

const diLu = () => [{ id: DI_LU, num: 60 }];

/**
 * A cost or gain that the client books wrongly shows up here as a difference. The account may have
 * no entry for a type the client counts as 0, hence `?? 0`. The mounts are compared too, because a
 * catch or a purchase can bring one.
 */
function expectPurseAsOnServer(game: Game): void {
  const types = [2, 20, 21, 22, 23, 24, 25, 26];
  const { items, lord } = game.account;
  expect(types.map(heldOf)).toEqual(types.map((type) => items[type] ?? 0));
  expect(PDA.zuoqi.horseData).toEqual(lord.horses);
}

test('a horse is worn down and caught, and its catch is shown, counted and claimed', () => {
  // The wooden horse has no health left, so Di Lu, with 60, is the one that index 0 finds. The
  // `cao` rope takes him to 40 and the `pi` rope takes the rest.
  const game = atTheRanch([{ id: WOODEN_HORSE, num: 0 }, ...diLu()]);
  expect(game.tapAt(EMPTY_GRASS).sees('请先选择绳索')).toBe(true);
  throwAtHorse(game.tap('cao'), 0).until(() => game.sees('HP:40'), 1);
  throwAtHorse(game.wait(6).tap('pi'), 0).until(() => game.find('UIobtained'), 2);
  expect(game.texts('UIobtained')).toEqual(expect.arrayContaining(['的卢', '银马牌', '×15']));

  game.tap('UIobtained/btn_true').wait(2);
  expect(game.find('horse')).toBeUndefined();
  // A rope is still selected here, so the refusal comes from the empty field and not from the
  // missing choice as at the start.
  expect(game.tapAt(EMPTY_GRASS).sees('没有可供套取的坐骑')).toBe(true);
  game.tap('houseScens/btn_task').tap(game.findAll('btn_lq')[0]).acceptReward();
  expect(game.texts('UIhouseTask/done')).toContain('1/11');
  const heights = (name: string) => game.findAll(`UIhouseTask/${name}`).map((node) => node.toWorld().y);
  // Comparing the smallest of one group with the largest of the other covers all pairs of rows, so
  // the two groups may not mix in the list.
  expect(Math.min(...heights('ylq'))).toBeGreaterThan(Math.max(...heights('btn_lq')));
  expectPurseAsOnServer(game);
});

test('a rope meets a horse up to 100 points beside it and 75 above', () => {
  const horse = atTheRanch(diLu()).get('horse');
  const meets = (x: number, y: number) => horse.require(house).isMetAt({ x: horse.x + x, y: horse.y + y });
  horse.x = 0;
  // Both limits hold independently: 100 to the side and 75 in height still meet when taken
  // together, while 101 or -76 alone is enough to miss.
  expect([meets(100, 75), meets(101, 0), meets(0, -76)]).toEqual([true, false, false]);
});

test('a rope that lands on a body meets that horse, though the range of the one above reaches as far', () => {
  const [upper, lower] = atTheRanch([...diLu(), ...diLu()]).findAll('horse');
  const hoofs = lower.y + lower.children[0].y;
  // With both horses at the same x, height alone decides between them.
  upper.x = lower.x = 0;
  const metAt = (height: number) =>
    [upper, lower].map((horse) => horse.require(house).isMetAt({ x: 0, y: hoofs + height }));
  // At all three heights the lower horse has to be the one that is met, and the upper one must not
  // claim the rope as well.
  expect([20, 50, 80].map(metAt)).toEqual(Array(3).fill([false, true]));
});

test('the rope that was thrown is paid, and the next throw waits for a moment', () => {
  const game = atTheRanch(diLu()).tap('cao');
  const before = [20, 21].map(heldOf);
  touch.down(EMPTY_GRASS);
  touch.up(EMPTY_GRASS);
  // The throw was made with `cao`, and choosing `pi` afterwards must not change what is paid: one
  // of type 20 goes. The tap on the grass comes during the pause, so type 21 keeps its number
  // until the tap after the wait.
  game.tap('pi').tapAt(EMPTY_GRASS).wait(2);
  expect([20, 21].map(heldOf)).toEqual([before[0] - 1, before[1]]);
  expect(game.tapAt(EMPTY_GRASS).wait(0.5).account.items[21]).toBe(before[1] - 1);
});

test('a throw that is refused releases the next one at once', () => {
  const game = atTheRanch(diLu());
  const ropes = heldOf(20);
  // A rope of which the server knows nothing.
  credit({ gain: [[22, 1]] });
  game.tap('jin').tapAt(EMPTY_GRASS).until(() => game.sees('不足'), 1);
  // The refused throw has left no pause behind, so this one goes out directly and its rope is
  // paid.
  expect(game.tap('cao').tapAt(EMPTY_GRASS).wait(0.5).account.items[20]).toBe(ropes - 1);
});

test('a renewal that raises the ranch is celebrated, and the renewal that the level adds comes tomorrow', () => {
  const game = atTheRanch(
    diLu(),
    ({ account }) => Object.assign(account.ranch, { level: 4, experience: 790 }),
  );
  game.tap('btn_shuax').until(() => game.find('UIUpdateSuccess'), 1);
  expect(game.findAll('horse')).toHaveLength(10);
  // A renewal takes one from the number left, so 2 means that 3 were left before it. The total of
  // 4 already belongs to level 5, but the renewal it adds is not credited today.
  expect(game.texts('houseScens')).toEqual(expect.arrayContaining(['等级：5', '刷新次数:2/4']));
  expectPurseAsOnServer(game);
});

test.each([true, false])('midnight renews an open ranch, connected or not (%s)', (isConnected) => {
  const game = atTheRanch(diLu());
  const ropes = heldOf(20);
  // The line is cut before the clock moves, so the day turns while the client is out of reach.
  if (!isConnected) game.network.cut();
  game.server.moveClock(secondsADay);
  // The field began with one horse, so ten prove the renewal. The further half second lets the
  // counters arrive, which `fetchRanch` requests after the ranch itself and which alone tell of
  // the five free ropes.
  game.until(() => game.findAll('horse').length === 10).wait(0.5);
  expect(heldOf(20)).toBe(ropes + 5);
  expectPurseAsOnServer(game);
});

test('leaving the ranch brings back the music and the battle', () => {
  const game = atTheRanch(diLu());
  game.tap('houseScens/btn_back').tap('manor/btn_back');
  expect(vv.gameMgr._curMusicPath).not.toContain('houser');
  // Two screens have been left by now, and a pause that either failed to undo would keep the count
  // above 0.
  expect(controllers.g_gameContol).toMatchObject({ _pauseCount: 0, _isScene: undefined });
});

test('a missing rope is bought on the spot, and a mount at the dealer', () => {
  const game = atTheRanch(diLu(), ({ account }) => account.ranch.shop = [{ id: WOODEN_HORSE, num: 1 }]);
  game.tap('jin').tap('btn_add').tap('btn_true').acceptReward();
  expect(heldOf(22)).toBe(2);

  game.tap('btn_houseShop').tap('stall/btn_buy').wait(1.2).tap('getBuy/block');
  expect(game.sees('已售罄')).toBe(true);
  expect(game.tap('btn_refresh').sees('今日次数:2/3')).toBe(true);
  // The two ropes bought at the ranch count against the same daily limit that the dealer shows: 50
  // - 2 = 48.
  expect(game.tap('btn_sheng').sees('限购（48/50）')).toBe(true);
  expectPurseAsOnServer(game);
});

test('the dealer whom the bag leads to has all that he has at the ranch', () => {
  const game = startGame({ account: 'stage300' });
  // The jump skips the manor and the ranch, so the stock and the rope limits both have to come
  // from `fetchDealer`.
  Tool.jumpTo(20007);
  game.until(() => game.find('UIHoserShop'), 1);
  expect(game.findAll('stall')).toHaveLength(6);
  expect(game.sees('今日次数:3/3')).toBe(true);
  expect(game.tap('btn_sheng').sees('限购（50/50）')).toBe(true);

  game.tap('btn_buy').tap('btn_true').acceptReward();
  expect(game.sees('限购（49/50）')).toBe(true);
  game.server.moveClock(secondsADay);
  // The window stays open over midnight, and its limit has to change without being opened again.
  game.until(() => !game.sees('限购（49/50）'), 5);
  expectPurseAsOnServer(game.wait(1));
});

test("in the publisher's build the dealer renews his stock for jade, until that runs out", () => {
  // One renewal succeeds with 59 jade and the second is refused, so the price in this build must
  // lie between 30 and 59.
  const game = atTheRanch(diLu(), ({ account }) => account.items[2] = 59);
  // The client works out the price from `session.platformName`, while the account carries the
  // build for the server, so both are set together.
  game.edit(({ account }) => account.build = session.platformName = 'Brind');
  expect(game.tap('btn_houseShop').wait(0.5).tap('btn_refresh').sees('今日次数:2/3')).toBe(true);
  expect(game.tap('btn_refresh').sees('妖鸡玉不足')).toBe(true);
  expectPurseAsOnServer(game);
});

test('the packs are sold one after the other, and then their button goes', () => {
  // The 48 of item 49 match the three prices together: 0.06 + 0.12 + 0.3 = 0.48元.
  const game = atTheRanch(diLu(), (context) => context.grant([[49, 48]])).tap('btn_lb');
  for (const price of ['0.06元', '0.12元', '0.3元']) game.tapText(price).tapText('确定').acceptReward();
  expect([game.find('UIhouseLb'), game.find('btn_lb')]).toEqual([undefined, undefined]);
  expectPurseAsOnServer(game);
});

test('the pack opens by itself at the first visit of a day, and only then', () => {
  const game = atTheRanch(diLu());
  const revisit = () => game.tap('houseScens/btn_back').wait(0.3).tap('btn_studfarm').wait(0.6);
  // Set after the first visit, which therefore must not have used up the day's opening.
  selfOpeningOffers.allowed = true;
  revisit().tap('UIhouseLb/btn_back');
  expect(revisit().find('UIhouseLb')).toBeUndefined();
});

test('the manor says what opens a place, and which places are closed', () => {
  const game = tapEntry(startGame({ account: 'stage300' }), 'btn_manor').wait(0.6);
  expect(game.findAll('manor/red')).toEqual([game.get('btn_studfarm/red')]);
  expect(game.tap('btn_yutang').sees('通过1750关开启')).toBe(true);
  expect(game.tap('btn_biaoju').wait(1).sees('功能暂未开放')).toBe(true);
});

// The account starts without ropes or mounts. From step 312 the lesson still leads to the wooden
// horse, but from 317 there is nothing to ride, and the tutorial has to reach its end at 322 all
// the same.
test.each([[312, WOODEN_HORSE], [317, 0]])(
  'from step %d the tutorial ends with the mount %d ridden',
  (step, ridden) => {
    const game = startGame({
      account: 'stage300',
      prepare({ account }) {
        account.guideNum = step;
        account.items[20] = 0;
        Object.assign(account.lord, { horses: [], equipHorse: 0 });
      },
    });
    // The limit of 40 rounds makes a stuck lesson fail instead of looping forever.
    for (let left = 40; left > 0 && g_DataMgr.pinfo.guideNum < 322; left--) followFinger(game.wait(0.5));
    game.wait(1);
    expect({ step: game.account.guideNum, ridden: game.account.lord.equipHorse, finger: seesFinger(game) })
      .toEqual({ step: 322, ridden, finger: false });
  },
);

test('the offers that have waited for the lesson follow once the first mount is ridden', () => {
  const game = startGame({
    account: 'stage300',
    offers: true,
    prepare({ account }) {
      account.guideNum = 317;
      account.lord.equipHorse = 0;
    },
  });
  // Counts the entries of `dayUItc` that are set: none while the lesson runs, one after it has
  // reached 322.
  const offers = () => Object.values(g_DataMgr.pinfo.dayUItc).filter(Boolean).length;
  for (let left = 10; left > 0 && !game.find('zuoqiInfo'); left--) followFinger(game.wait(0.5));
  expect(offers(), 'during the lesson').toBe(0);
  expect(game.wait(0.5).tap('zuoqiInfo/btn_cd').wait(1).account.guideNum).toBe(322);
  expect(offers(), 'after it').toBe(1);
});

test("the next day's renewals light the dot before the player has gone there", () => {
  // Three renewals spent use up the day's three, so the dot starts dark. After midnight
  // `DailyUpdate` fetches the shop anew, and the fresh `horseUpdateNum` lights it.
  const game = startGame({ account: 'stage300', prepare: ({ account }) => account.ranch.shopRenewals = 3 });
  const isRed = () => manorPlaces.get('btn_studfarm')?.red?.();
  expect(isRed()).toBe(false);
  game.server.moveClock(secondsADay);
  game.until(isRed, 5);
});
