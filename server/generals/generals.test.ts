/*
 * Tests the generals' features through a prepared server: requests go in as a client would send
 * them, and replies, pushes and the stored account are checked. Most set-ups come from
 * `playerWith`, which edits the account before it logs in. Where time matters, a test moves the
 * game's clock and logs in again with a new `TestPlayer` on the same game. The odds of the koi
 * general are tested on `drawGeneral` directly, with a seeded `Chance`.
 */
import { describe, expect, test } from 'vitest';
import { generalNpc } from '#content/tables/generals/cast';
import { Chance } from '#rules/chance';
import { type Context, itemType, secondsADay } from '../core/index.ts';
import { preparedServers } from '../game.ts';
import { TestPlayer, testServer } from '../testPlayer.ts';
import { drawGeneral } from './recruit/draws.ts';

const who = { serverIndex: preparedServers.stage2000 };
/** Two mythic generals, and a rare one at level 1. */
const VETERAN = 26;
const OTHER = 23;
const NOVICE = 3;
/** The ids of the prepared tokens: twelve of iron from 1, four of bronze from 13, and one that carries two skills. */
const IRON = 1;
const BRONZE = 13;
const TORTOISE = 19;
/**
 * Five ids in a row: `five(12)` gives 12 to 16, which is the last iron token and the four bronze
 * ones.
 */
const five = (first: number) => [0, 1, 2, 3, 4].map((step) => first + step);
const slot = { generalId: VETERAN, xhType: 1, xhIndex: 1 };

/**
 * Builds a new server for each call, so no test sees another's changes. `change` runs after the
 * veteran's level is set and before the login.
 */
function playerWith(change?: (context: Context) => unknown): TestPlayer {
  const player = new TestPlayer(testServer(), who);
  player.game.edit((context) => {
    // Levels are stored from 0, so 499 is shown as 500: too low for the slot that opens at 700.
    Object.assign(context.account.generals.owned[VETERAN] ?? {}, { level: 499 });
    change?.(context);
  }, who);
  player.login();
  return player;
}

/**
 * Returns a deep copy, because a reference would change along with the account and make a
 * comparison of before and after pointless.
 */
const accountOf = (player: TestPlayer) => player.game.edit(({ account }) => structuredClone(account), who);

// Each row holds the expected refusal and the request that provokes it. The merges fail for
// different reasons: an id repeated within a group, two kinds mixed, and token 1 used by two
// groups.
test.each<[string, (player: TestPlayer) => unknown]>([
  ['武将700级解锁该槽位', (player) => player.ask('WearStarSoul', { ...slot, xhIndex: 2, xhId: 20001 })],
  ['槽位不存在', (player) => player.ask('WearStarSoul', { ...slot, xhIndex: 11, xhId: 30006 })],
  ['该星魂不能装备在此槽位', (player) => player.ask('WearStarSoul', { ...slot, xhId: 30006 })],
  ['星魂不足', (player) => player.ask('WearStarSoul', { ...slot, xhId: 20045 })],
  ['该槽位没有星魂', (player) => player.ask('TakeOffStarSoul', slot)],
  [
    '星魂不足',
    (player) => player.ask('ResolveStarSouls', { starSoulList: [2, 2].map((num) => ({ id: 20001, num })) }),
  ],
  [
    '请选择要分解的星魂',
    (player) => player.ask('ResolveStarSouls', { starSoulList: [{ id: 20001, num: -1 }] }),
  ],
  ['累计占星20次后可领取', (player) => player.ask('ClaimAstrologyReward', {})],
  ['5个相同令牌', (player) => player.ask('MergeTokens', { ids: [[1, 1, 2, 3, 4]] })],
  ['5个相同令牌', (player) => player.ask('MergeTokens', { ids: [five(BRONZE - 1)] })],
  ['5个相同令牌', (player) => player.ask('MergeTokens', { ids: [five(IRON), [6, 7, 8, 9, 1]] })],
  ['该令牌无法洗练', (player) => player.ask('RefineToken', { id: BRONZE })],
  ['锁定的技能有误', (player) => player.ask('RefineToken', { id: TORTOISE, lockSkill: [0] })],
  ['该武将不能成为锦鲤武将', (player) => player.ask('SetXycWjData', { id: NOVICE, disXyc: true })],
])('"%s" is refused and changes nothing', (refusal, ask) => {
  const player = playerWith();
  // Taken after the login, so that whatever the login itself changes doesn't count as a
  // difference.
  const before = accountOf(player);
  expect(() => ask(player)).toThrow(refusal);
  expect(accountOf(player)).toEqual(before);
});

test('astrology keeps both guarantees, and a ten draw leaves the free one', () => {
  const player = playerWith((context) => context.grant([[itemType.astrologyCoin, 300]]));
  const tens = Array.from({ length: 30 }, () => player.ask('DrawStarSouls', { astrologyType: 2 }));
  // Whether at least one of the `count` ten draws starting at `from` gave a soul of that level.
  const has = (level: number, from: number, count: number) =>
    tens.slice(from, from + count).some(({ starSoulData }) => starSoulData.some(({ sLv }) => sLv === level));
  // Every ten draw must hold a level 4 soul, and every three in a row a level 5 one. The last full
  // window of three starts at index 27, so later starts skip that check.
  expect(tens.every((_, from) => has(4, from, 1) && (from > 27 || has(5, from, 3)))).toBe(true);
  expect(player.ask('Astrology', {})).toEqual({ starSoulCount: 300, starSoulDailyFree: 1 });
  // Claiming takes the 20 draws of one reward off the count and leaves the rest: 300 - 20 = 280.
  expect(player.ask('ClaimAstrologyReward', {}).starSoulCount).toBe(280);
});

describe('tokens', () => {
  test('a change frees the old one and takes the new one from its wearer', () => {
    const player = playerWith();
    player.ask('WearToken', { id: IRON, generalId: VETERAN });
    player.ask('WearToken', { id: BRONZE, generalId: OTHER });
    player.ask('WearToken', { id: BRONZE, generalId: VETERAN });
    const { heroTokenMap } = player.heard('HeroToken').at(-1)!;
    // Only one token may still name a wearer: iron was replaced on the veteran, and bronze left
    // the other general.
    expect(Object.values(heroTokenMap).filter(({ generalId }) => generalId)).toMatchObject([{
      id: BRONZE,
      generalId: VETERAN,
    }]);
    expect(() => player.ask('MergeTokens', { ids: [five(BRONZE)] })).toThrow('5个相同令牌');
  });

  test('a locked skill keeps its place and doubles the price, and one skill must stay unlocked', () => {
    const player = playerWith();
    // The request's `lockSkill` lists places to keep, counted from 0, while the reply's
    // `lockSkill` holds the skills themselves.
    const refine = (lockSkill: number[]) => player.ask('RefineToken', { id: TORTOISE, lockSkill });
    const first = refine([]);
    const later = Array.from({ length: 8 }, () => refine([1]));
    expect([first.stoneNeed, later[0].stoneNeed]).toEqual([50, 100]);
    expect(new Set(later.map(({ lockSkill }) => lockSkill[1]))).toEqual(new Set([first.lockSkill[1]]));
    // Without this check, a refinement that changed nothing would pass as well.
    expect(new Set(later.map(({ lockSkill }) => lockSkill[0])).size).toBeGreaterThan(1);
    expect(() => refine([0, 1])).toThrow('锁定的技能有误');
  });
});

describe('the koi pond', () => {
  test('an owned supreme general joins the mythic draws, and the koi general takes over half of them', () => {
    const [owned, stranger] = generalNpc.filter(({ quality }) => quality === 7).map(({ id }) => id);
    const chance = new Chance(1);
    const luck = { owns: (id: number) => id === owned, koi: VETERAN };
    // The drought is a new object for each draw, since drawing resets it in place. With `maxPeak`
    // at 19 the guarantee makes every one of these draws mythic.
    const drawn = Array.from({ length: 2000 }, () => drawGeneral(chance, { maxPeak: 19, minPeak: 0 }, luck));
    expect([drawn.includes(owned), drawn.includes(stranger)]).toEqual([true, false]);
    // Half come outright, and the koi general keeps his even share of the other half, hence
    // slightly over 0.5. One digit of precision accepts a difference below 0.05.
    expect(drawn.filter((id) => id === VETERAN).length / drawn.length).toBeCloseTo(0.52, 1);
  });

  test('closes with the card', () => {
    const player = playerWith();
    player.ask('SetXycWjData', { id: VETERAN, disXyc: true });
    expect(new TestPlayer(player.game, who).login().XycWj).toBe(VETERAN);
    player.game.moveClock(30 * secondsADay);
    const later = new TestPlayer(player.game, who);
    // The choice is still stored, but without the card the login reports the pond as closed,
    // whatever general was picked.
    expect(later.login().XycWj).toBe(0);
    expect(() => later.ask('SetXycWjData', { id: VETERAN, disXyc: true })).toThrow('锦鲤池尚未开启');
  });
});

test('the contest pays its first every day and at the end, and then counts nothing', () => {
  const player = playerWith((context) => context.bump('recruit', 5000));
  const { startTime, endTime } = new TestPlayer(player.game, who).login().recruitScore;
  expect(endTime - startTime).toBe(7 * secondsADay);
  player.game.moveClock(6 * secondsADay);
  const later = new TestPlayer(player.game, who);
  later.login();
  // Other mail may be in the box, so only the contest's own titles are compared.
  const letters = later.ask('GetAllMail', {}).mailData.map(({ title }) => title).filter((title) =>
    /^招募排行.+榜奖励$/.test(title)
  );
  // `sort` goes by character code, which puts the overall prize before the six daily ones.
  expect(letters.sort()).toEqual([
    '招募排行总榜奖励',
    ...Array.from({ length: 6 }, () => '招募排行每日榜奖励'),
  ]);
  later.ask('Recruit', { recruitType: 1 });
  expect(later.heard('RecruitContest')).toEqual([]);
  expect(() => later.ask('ClaimContestGift', {})).toThrow('活动暂未开启');
});
