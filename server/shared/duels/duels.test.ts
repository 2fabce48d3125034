/*
 * Checks the fight rules mostly by statistics: two equal lords are built, one gets a single
 * advantage, and his share of wins over many duels must pass a threshold. The seeds are fixed, so
 * a result changes only when the rules or tables do, never from run to run. The later tests look
 * at exact outcomes instead: effects in the log, states on a lone `Fighter`, gaps in the tables, a
 * war of three rounds and the archive.
 */
import { duelPassives, godEquipstr, zqskill } from '#content/tables/lord/duelSkills';
import { mount } from '#content/tables/lord/mounts';
import { zgsuit } from '#content/tables/lord/suits';
import type { ReplyZgCombat } from '#protocol/messages/combatLog';
import { Chance } from '#rules/chance';
import { buffKind } from '#rules/duels';
import { lordStats } from '#rules/lord/sheet';
import { lordWith } from '#testing/duels';
import { expect, test } from 'vitest';
import { testServer } from '../../testPlayer.ts';
import type { LordLook } from '../players.ts';
import { Fighter } from './Fighter.ts';
import { type Contender, FightArchive, fightDuel, fightTeams } from './index.ts';

const POWER = 12_000;
/**
 * With 400 fights between equals, the share of wins strays from 0.5 by about 0.025 (one standard
 * deviation), so a threshold of 0.6 lies well beyond luck, and 0.54 only a little.
 */
const FIGHTS = 400;

const lord = (globalId: number, look: Partial<LordLook> = {}, power = POWER) =>
  lordWith(globalId, { weaponryId: 301101, ...look }, power);

function fights(one: Contender, other: Contender, count = FIGHTS): ReplyZgCombat[] {
  // One `Chance` serves the whole series, so its fights differ from each other, while each call
  // repeats the same series.
  const chance = new Chance(7);
  return Array.from({ length: count }, () => fightDuel({ chance }, one, other));
}

/**
 * A draw has a `winUser` of 0 and so counts as not won.
 */
const winShare = (one: Contender, other: Contender) =>
  fights(one, other).filter(({ winUser }) => winUser === one.globalId).length / FIGHTS;

const effectsOf = ({ history }: ReplyZgCombat) =>
  history.flatMap(({ attack }) => attack.actionList.flatMap(({ actionList }) => actionList));

test.each([2000, POWER, 300_000])(
  'at a power of %i equals win equally often, and a fifth more mostly wins',
  (power) => {
    expect(Math.abs(winShare(lord(1, {}, power), lord(2, {}, power)) - 0.5)).toBeLessThan(0.08);
    expect(winShare(lord(1, {}, power * 1.2), lord(2, {}, power))).toBeGreaterThan(0.8);
  },
);

test.each(lordStats)('more %s wins more often', (stat) => {
  const better = lord(1);
  // At least 60 is added, so that a small stat gets a noticeable raise as well: 20 becomes 80,
  // while 1000 becomes 1500.
  better.sheet[stat] += Math.max(60, better.sheet[stat] / 2);
  expect(winShare(better, lord(2))).toBeGreaterThan(0.56);
});

// The numbers are those in `Fighter.ts`, with shares in ten-thousandths. `ofBoth` gives both lords
// what the attribute needs to matter: with 4000 of dodge each, 4000 of accuracy leaves the other a
// dodge of 0.05 + 0.4 - 0.4 = 0.05, against 0.45 for the better lord.
test.each<[attribute: number, value: number, ofBoth?: Record<number, number>]>([
  [8, 3000],
  [9, 200],
  [10, 4000, { 11: 4000 }],
  [11, 3000],
  [12, 400],
  [13, 400],
  [14, 200],
  [15, 5000, { 4: 9000 }],
  [20, 5000],
  [21, 3000],
  [22, 10_000, { 9: 200 }],
  [23, 5000],
  [26, 2000],
  [27, 9000, { 4: 9000 }],
])('the further attribute %i helps', (attribute, value, ofBoth = {}) => {
  const [better, other] = [lord(1), lord(2)];
  for (const each of [better, other]) {
    each.lord.bonuses.push({ attributes: ofBoth });
    // `damageOf` reads the critical chance from the sheet and not from the bonuses, so attribute 4
    // is added here by hand: 9000 becomes 90 percent.
    each.sheet.crit += (ofBoth[4] ?? 0) / 100;
  }
  better.lord.bonuses.push({ attributes: { [attribute]: value } });
  expect(winShare(better, other)).toBeGreaterThan(0.6);
});

test.each(mount)('the skill of $name helps its rider', ({ id }) => {
  expect(winShare(lord(1, { horseId: id }), lord(2))).toBeGreaterThan(0.54);
});

test('a higher rank of a weapon strikes harder, as its text says', () => {
  const raised = lord(1);
  raised.lord.weaponRank = 8;
  expect(winShare(raised, lord(2))).toBeGreaterThan(0.6);
  expect(godEquipstr[7].skill).toBe('造成192%攻击的伤害；自身攻击提高15%，持续2回合。');
});

test('two pieces of the frost suit freeze, a frozen lord loses his turn, and the log names rows of zqskill', () => {
  const { baseA: skinId, baseB: weaponryId } = zgsuit[3];
  const effects = fights(lord(1, { skinId, weaponryId }), lord(2), 30).flatMap(effectsOf);
  const freezes = effects.filter(({ key, touchId }) => key === 'add_buff' && touchId === buffKind.frozen);
  const lostTurns = effects.filter(({ key, id }) => key === 'frozen' && id === 2);
  expect(freezes.length).toBeGreaterThan(5);
  // Not every freeze costs a turn: the fight can end before the frozen lord's turn comes.
  expect(lostTurns.length).toBeGreaterThan(freezes.length * 0.8);
  const passives = new Set(
    effects.filter(({ key }) => key === 'touch_passive').map(({ touchId }) => touchId),
  );
  expect([...passives]).toEqual([601401]);
});

test('an immune lord is neither stunned nor frozen, until his immunity ends', () => {
  const fighter = new Fighter(lord(1), 1, 1);
  const control = () =>
    (['stunned', 'frozen'] as const).map((buff) => fighter.gain({ buff, turns: 1 }) && fighter.has(buff));
  fighter.gain({ buff: 'immune', turns: 1 });
  expect(control()).toEqual([false, false]);
  // The immunity had one turn, so this takes it off.
  fighter.endTurn();
  expect(control()).toEqual([true, true]);
});

test('every mount and suit has a text, and every skill without a bonus does something', () => {
  const used = [
    ...mount.map(({ skillid }) => skillid),
    ...zgsuit.flatMap(({ skillA, skillB }) => [skillA, skillB]),
  ];
  const idle = used.filter((uid) => {
    const row = zqskill.find((skill) => skill.uid === uid);
    // A row of just two columns has no bonus, so its skill must have an entry in `duelPassives`.
    return !row?.entry || (Object.keys(row).length === 2 && !duelPassives[uid]);
  });
  expect(idle).toEqual([]);
});

test('a war goes to the side that wins more rounds, an empty team loses, and kills are counted', () => {
  // The gap keeps position 2 empty, so the second lord stands at position 3 although he comes
  // second in the log.
  const strong = (id: number) => [lord(id, {}, POWER * 5), undefined, lord(id + 1, {}, POWER * 5)];
  const { replyZgCombat, winUser, kills } = fightTeams(
    { chance: new Chance(1) },
    { teams: [strong(1), [], strong(3)], winUser: 11, leagueId: 11 },
    { teams: [[lord(5), lord(6)], [lord(7)], [lord(8)]], winUser: 22, leagueId: 22 },
  );
  // The empty team loses the second round without a bout, so nobody is killed in it. The three
  // kills are lords 5 and 6 in the first round and lord 8 in the third.
  expect(replyZgCombat.map((round) => round.winUser)).toEqual([11, 22, 11]);
  expect(winUser).toBe(11);
  expect(replyZgCombat[0].zgUserData[1]).toMatchObject({ id: 2, team: 1, position: 3, leagueId: 11 });
  expect(kills[1] + kills[2] + kills[3] + kills[4]).toBe(3);
});

test('an archive keeps the latest fights, and shows them to their owners alone', () => {
  const archive = new FightArchive<{ name: string }, { bouts: number }>('test', 2);
  const game = testServer();
  for (const bouts of [1, 2, 3])
    game.edit((context) => archive.add(context, [7], { name: `${bouts}` }, { bouts }));
  game.edit((context) => {
    expect(archive.list(context, 7)).toEqual([{ id: 3, name: '3' }, { id: 2, name: '2' }]);
    expect(archive.fight(context, 7, 2)).toEqual({ bouts: 2 });
    // Fight 1 was dropped when the third came in, as the archive keeps two. An owner who never had
    // the fight gets the same refusal.
    expect(() => archive.fight(context, 7, 1)).toThrow('过期');
    expect(() => archive.fight(context, 8, 2)).toThrow('过期');
  });
});
