/*
 * Checks the generals' tables against each other and against the rules that read them. The first
 * part looks for dangling buffs, repeated ids and texts whose numbers differ from the kits. The
 * second builds a roster from the real tables through `sources` and compares the computed stats
 * with figures worked out by hand, so rebalancing a table can require new figures here.
 */
import { type Raised, type Roster, type Seat, unraised } from '#rules/generals/roster';
import { battleStats, skillLevel, statSheet, statSources } from '#rules/generals/stats';
import { describe, expect, test } from 'vitest';
import { equipmentLists } from './equipment.ts';
import { heroDocument, skillDocument, wjSkillStr } from './index.ts';
import { jbanList } from './bonds.ts';
import { kits } from './kits/index.ts';

const finder = <Row extends { id: number }>(rows: Row[]) => (id: number) => rows.find((row) => row.id === id);
const skill = finder(skillDocument.skills);
const buff = finder(skillDocument.buffList);

/**
 * Stats sources of one general, with the real tables behind a made-up roster. `raised` names only
 * what differs from an unraised general that is owned; `seats` is empty unless the test is about
 * the team.
 */
function sources(id: number, raised: Record<number, Partial<Raised>> = {}, seats: Seat[] = []) {
  const roster: Roster = {
    seats,
    // The order of the spreads matters: a test's own fields come last and win over the defaults.
    raised: (general) => ({ ...unraised, getType: 1, ...raised[general] }),
    tables: {
      general: finder(heroDocument.generalNpc),
      statRow: finder(heroDocument.sxList),
      skin: finder(heroDocument.generalSkin),
      suit: finder(heroDocument.SkinSuit),
      equip: finder(equipmentLists.wjequipArr),
      skill,
      buff,
      bonds: () => jbanList,
    },
  };
  return statSources(roster, id)!;
}

/**
 * Seats the generals side by side in row 0, in the order given.
 */
const seated = (...ids: number[]) => ids.map((id, index) => ({ id, posx: index, posy: 0 }));

describe('the tables', () => {
  test('name only buffs that exist, and no id twice', () => {
    const named = skillDocument.skills.flatMap(({ buffid, fjbuffid, auraBuff, jbanBuff }) =>
      [buffid, fjbuffid, auraBuff, jbanBuff].flat(2)
    );
    // An id of 0 or a missing one counts as no buff and is passed over. Comparing with an empty
    // list makes a failure print the ids at fault.
    expect([...named, ...jbanList.flatMap((bond) => bond.buff)].filter((id) => id && !buff(id))).toEqual([]);
    for (const rows of [skillDocument.skills, skillDocument.buffList, heroDocument.sxList]) {
      expect(new Set(rows.map(({ id }) => id)).size).toBe(rows.length);
    }
  });

  test.each(heroDocument.generalNpc)('give $name a step for every skill level, and its text', (general) => {
    const [attack, big] = general.Skill.map(skill);
    const texts = wjSkillStr[general.id - 1];
    expect(attack?.name).toBe('普攻');
    // The big skill needs exactly two steps fewer than the skill level reached at rank 80.
    // Generals below quality 5 are exempt.
    if (general.quality >= 5) expect(big?.buffid).toHaveLength(skillLevel(general.quality, 80) - 2);
    for (const rank of [0, 1, 3, 5, 7, 10, 25, 60])
      expect(texts[`order${rank}`], `rank ${rank}`).toBeTruthy();
  });
});

/** Percentages and seconds that a text names, but that stand in the general's rules or in a neighbour's kit. */
const fromRules: Record<number, number[] | undefined> = {
  26: [10],
  30: [19],
  34: [24],
  35: [19],
  39: [15, 50],
  41: [19],
  46: [5],
  48: [20, 40],
  55: [10],
  56: [5],
  57: [15, 20],
  58: [1.5, 19],
  59: [9, 200],
  60: [10],
};

/**
 * Collects numbers from nested arrays and objects at any depth; strings, null and undefined yield
 * none.
 */
const numbersIn = (value: unknown): number[] =>
  typeof value === 'number'
    ? [value]
    : value && typeof value === 'object'
    ? Object.values(value).flatMap(numbersIn)
    : [];

test.each(kits)('the attack page of $id names the numbers of its kit', (kit) => {
  const { id, text, talentText = '', attack, automatic, spare } = kit;
  // A roll below 20 gives 19 chances in a hundred, and a result of 3 is 300 %.
  const known = numbersIn([attack, automatic, spare]).flatMap((number) => [number, number - 1, 100 * number]);
  // Takes only numbers directly before a percent sign or 秒; the lookahead leaves the unit out.
  // Other numbers in a text go unchecked.
  const named = [...(text + talentText).matchAll(/([\d.]+)(?=%|秒)/g)].map(([number]) => Number(number));
  expect(named.filter((number) => !known.includes(number) && !fromRules[id]?.includes(number))).toEqual([]);
});

describe('the stats', () => {
  test('of a fresh general are its row at its level', () => {
    // The stored level counts from 0, so 9 is the tenth level: 60 + 6 * 9 = 114 attack.
    expect(statSheet(sources(1, { 1: { level: 9 } }))).toMatchObject({
      id: 310100,
      baseAttack: 114,
      attack: 114,
      addedAttack: 0,
      crit: 5,
      critdmg: 150,
      aspd: 80,
      range: 170,
      fight: 300,
      fightA: 30,
    });
  });

  test.each([[5, 6, 5], [6, 6, 6], [6, 12, 7], [3, 4, 4]])(
    'quality %i at rank %i has skill level %i',
    (quality, rank, level) => expect(skillLevel(quality, rank)).toBe(level),
  );

  test('count equipment from level 200 on, and its suits once', () => {
    const equipment = (level: number, equipList: number[], id = 1) =>
      sources(id, { [id]: { level, equipList } }).equipment;
    // The general's own attack at stored level 199, or 1,254; the suits' percentages are taken
    // from it.
    const base = 60 + 6 * 199;
    const secondWeapon = 100 + 81 * 12;
    expect(equipment(198, [0, 0, 0, 0]).attack).toBe(0);
    expect(equipment(199, [0, 0, 0, 0]).attack).toBe(110);
    // Three pieces of the second material complete a suit worth 5 %, or 62.7 attack. In the next
    // case two pieces each of the second and third give 5 % and 10 % together.
    expect(equipment(199, [81, 81, 81, 0]).attack).toBe(secondWeapon + base * 0.05);
    expect(equipment(199, [81, 81, 161, 161]).attack).toBeCloseTo(secondWeapon + base * 0.15);
    // A fourth matching piece adds the suit's range but doesn't count the 5 % again.
    expect(equipment(199, [81, 81, 81, 81], 2)).toMatchObject({
      attack: secondWeapon + base * 0.05,
      range: 4,
    });
  });

  test('count a suit of costumes only while one of them is worn', () => {
    // Both calls own the same costumes and differ only in the one worn, so the 10 crit can come
    // only from wearing 109004.
    const skin = (curSkinId: number) =>
      sources(9, { 9: { curSkinId, skinList: [109001, 109004] }, 20: { skinList: [120004] } }).skin;
    expect(skin(109001).crit).toBe(0);
    expect(skin(109004)).toMatchObject({ crit: 10, penetrate: 0 });
  });

  test("take the lower bonds from the general's own nation, the highest from any", () => {
    const wei = [4, 18, 21, 22];
    const crit = (id: number, team: number[]) => sources(id, {}, seated(...team)).bonus.critNum;
    // Two of the nation are too few; four give 15, not 10 and 15 added up. General 3 gets nothing
    // from those four, but the fifth member opens the highest tier to him as well.
    expect([crit(4, wei.slice(0, 2)), crit(4, wei), crit(3, wei), crit(3, [...wei, 23])]).toEqual([
      0,
      15,
      0,
      20,
    ]);
  });

  test('take a pair bond from rank 1, while both are seated', () => {
    const crit = (jjLevel: number, ...team: number[]) =>
      sources(48, { 48: { jjLevel } }, seated(...team)).bonus.critNum;
    // Neither condition is enough alone: rank 0 with both seated gives nothing, nor does rank 1
    // without the partner.
    expect([crit(0, 48, 49), crit(1, 48), crit(1, 48, 49)]).toEqual([0, 0, 20]);
  });

  test.each([[3, 3, 0, 72], [3, 3, 7, 81], [3, 2, 7, 60], [5, 3, 7, 60]])(
    'with the aura giver at %i, %i and rank %i, the attack is %i',
    (posx, posy, jjLevel, attack) => {
      // The receiver stays at 3, 1 with 60 attack. A giver at 3, 3 adds 20 % at rank 0 and 35 % at
      // rank 7, making 72 and 81; from the other two seats the aura doesn't reach, whatever the
      // rank of 7 would add.
      const seats = [{ id: 1, posx: 3, posy: 1 }, { id: 46, posx, posy }];
      expect(battleStats(sources(1, { 46: { jjLevel } }, seats)).attack).toBe(attack);
    },
  );
});
