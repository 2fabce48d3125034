/** Every reference from table to table. Awards and item types are found by their columns; a feature adds its others. */
import { describe, expect, test } from 'vitest';
import { AttrMap, counterKeys, generalOfSkin, isLordSkinAward, lordSkinOfAward } from '#rules/items';
import * as scriptTables from '#rules/scriptTables';
import { tableKeys, tableNames } from '#rules/tables';
import { itemTypesIn } from '#testing/tableItems';
import { documents, keyedTables } from './index.ts';

const { Item, tips, davids, mount } = keyedTables;
const { hero, skill, lord, equip, tabel, equipLeve } = documents;
const monsters = documents.monster.monstArr;
/**
 * Both lists are joined, so the checks of bosses, terrains and figures cover them alike.
 */
const invaders = [...scriptTables.g_yjrq, ...scriptTables.g_yjrqSj];

/**
 * An award may have its row in either table. The counters are checked against Item alone, so a row
 * in davids would not do for them.
 */
const items = [...Item, ...davids];

type Reference = [what: string, ids: (number | undefined)[], rows: readonly { id: number }[]];

/** An id of 0 or below refers to nothing. */
const references: Reference[] = [
  ...Object.entries({ ...keyedTables, ...documents, ...scriptTables }).map(([name, table]): Reference => [
    `items in ${name}`,
    itemTypesIn(table).map((type) => isLordSkinAward(type) ? lordSkinOfAward(type) : type),
    items,
  ]),
  ['items of tooltips', tips.map(({ id }) => id), items],
  ['items of counters', Object.keys(counterKeys).map(Number), Item],
  ['stats of generals', hero.generalNpc.map(({ jsArr }) => jsArr), hero.sxList],
  ['skills of generals', hero.generalNpc.flatMap(({ Skill }) => Skill), skill.skills],
  ['talents of generals', hero.generalNpc.map(({ talent }) => talent), skill.talents],
  ['texts of generals', hero.generalNpc.map(({ id }) => id), documents.string.wjSkillStr],
  ['wearers of skins', hero.generalSkin.map(({ id }) => generalOfSkin(id)), hero.generalNpc],
  ['skins of suits', hero.SkinSuit.flatMap(({ base }) => base), hero.generalSkin],
  ['buffs of bonds', tabel.jbanList.flatMap(({ buff }) => buff), skill.buffList],
  [
    'skills of enemies',
    monsters.flatMap(({ Skill, AuraSkill = [] }) => [...Skill, ...AuraSkill]),
    skill.skills,
  ],
  ['skills of lord skins', lord.skinList.map(({ Skill }) => Skill), skill.skills],
  ['levels of lord skills', lord.zgSkill.map(({ sx }) => sx + 1), lord.zgSSXList],
  ['ranks of weapons', equip.heroEquip.map(({ nextclass }) => nextclass), equip.heroEquip],
  ['skins of lord suits', lord.zgsuit.map(({ baseA }) => baseA), lord.skinList],
  ['weapons of lord suits', lord.zgsuit.map(({ baseB }) => baseB), equip.heroEquip],
  ['mounts of lord suits', lord.zgsuit.map(({ baseC }) => baseC), mount],
  ['bosses', [...scriptTables.g_BOSSArr, ...invaders].map(({ lvArr1 }) => lvArr1[0][0]), monsters],
  ['terrains of invaders', invaders.map(({ mapArr }) => mapArr), equipLeve.fbTerrain],
];

test('every reference finds its row', () => {
  // Collects readable lines instead of stopping at the first fault, so one run names every id that
  // has no row.
  const broken = references.flatMap(([what, ids, rows]) => {
    const known = new Set(rows.map(({ id }) => id));
    // The default turns an undefined id into 0, which the test for a positive id then drops. The
    // set reports a missing id once per reference: with rows 1 to 5, the ids 0, undefined, 7 and 7
    // give a single line that ends in 7.
    return [...new Set(ids)].filter((id = 0) => id > 0 && !known.has(id)).map((id) => `${what}: ${id}`);
  });
  expect(broken).toEqual([]);
});

test('the walk finds item types in pairs, lists of pairs and single columns', () => {
  // hp has the same shape as the pair in levelcost, yet its 5 must stay out, and so must the price
  // of 600. Shape alone therefore cannot decide what an item type is.
  const rows = [{
    id: 1,
    reward: [[901, 1], [902, 5]],
    levelcost: [903, 1],
    propType: 904,
    price: 600,
    hp: [5, 1],
  }];
  // The sort makes the order of the walk irrelevant. Without a comparator it compares the numbers
  // as text, which works here because all have three digits.
  expect(itemTypesIn({ rows }).sort()).toEqual([901, 902, 903, 904]);
});

test('no row hides another, but for the few that ship twice', () => {
  const hidden = tableNames.flatMap((name) => {
    const rows: object[] = keyedTables[name];
    // A table may have several key columns, and rows clash only if they agree in all of them. The
    // values 3 and 2 make the key "3/2".
    const keys = rows.map((row) => tableKeys[name].map((column) => Reflect.get(row, column)).join('/'));
    // indexOf finds the first row with a key, so each later one is reported: a key that occurs
    // three times is listed twice.
    return keys.filter((key, index) => keys.indexOf(key) < index).map((key) => `${name} ${key}`);
  });
  // The list is exact and in table order, so the test fails for a new duplicate and also when one
  // of these goes away.
  expect(hidden).toEqual(['tips 30', 'tips 31', 'tips 32', 'tips 105', 'Item 4001']);
});

test('bosses are shown with the figure and name that they fight with', () => {
  for (const { lvArr1, skin, name } of [...scriptTables.g_BOSSArr, ...invaders]) {
    // The first pair of lvArr1 starts with the monster's id. If no monster has it, find gives
    // undefined and the match fails too.
    expect(monsters.find(({ id }) => id === lvArr1[0][0])).toMatchObject({ skin, name });
  }
});

describe('items', () => {
  test('all are there, with complete sentences', () => {
    expect(Item.length).toBeGreaterThanOrEqual(325);
    expect(tips.length).toBeGreaterThanOrEqual(399);
    const sentences = [...Item.map(({ Introduce }) => Introduce), ...tips.map(({ describe }) => describe)];
    // Catches empty and stub texts by their length, and templates that were filled with a missing
    // value by the words that this leaves behind. A failure prints the sentences themselves.
    expect(sentences.filter((sentence) => sentence.length < 8 || /undefined|NaN/.test(sentence))).toEqual([]);
  });

  test('a currency has the same name and counter wherever it is named', () => {
    for (const [sName, { ptype, name }] of Object.entries(AttrMap)) {
      expect(Item.find(({ id }) => id === ptype)).toMatchObject({ sName, Name: name });
    }
  });
});

test('VIP levels raise the tower from 0 to 230 percent, and add boss tries at 3 and at 5', () => {
  const privileges = documents.shopping.vipLv.map(({ privilege }) => privilege);
  expect([privileges[0][0], privileges[29][0]]).toEqual([0, 230]);
  // Level 1 is at index 0, hence the subtraction. Levels 2 and 4 lie just below the two steps, and
  // level 30 shows that nothing is added after the second.
  expect([2, 3, 4, 5, 30].map((level) => privileges[level - 1][8])).toEqual([0, 1, 1, 2, 2]);
});

test('random names have three whole parts, and no surname of one character, as real people have', () => {
  const names = keyedTables.nameGroup.map(({ prefix, middle, suffix }) => prefix + middle + suffix);
  expect(names).toHaveLength(100);
  // The u flag is needed for the script class, and makes the count go by whole characters, even
  // those that take two UTF-16 units.
  for (const name of names) expect(name).toMatch(/^\p{Script=Han}{4}$/u);
});
