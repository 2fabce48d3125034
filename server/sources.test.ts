/** Everything that a player can own or spend comes from somewhere, and from where its window says. */
import { resolve } from 'node:path';
import { expect, test } from 'vitest';
import { generalNpc } from '#content/tables/generals/cast';
import { generalSkin } from '#content/tables/generals/skins';
import { heroNameStr } from '#content/tables/generals/texts';
import { token } from '#content/tables/generals/tokens';
import { itemName } from '#content/tables/items/index';
import { mount } from '#content/tables/lord/mounts';
import { lassohorse } from '#content/tables/lord/ranch';
import { lordSkins } from '#content/tables/lord/skins';
import { title } from '#content/tables/lord/titles';
import { zgEquipList } from '#content/tables/lord/weapons';
import { wingCodex } from '#content/tables/lord/wings';
import { grading } from '#content/tables/pvp/arena';
import { novice } from '#content/tables/shop/firstCharge';
import { mountSource } from '#rules/lord/mounts';
import { titleGoals } from '#rules/lord/titles';
import { weaponSource } from '#rules/lord/weapons';
import { type CounterKey, generalType, isLordSkinAward, itemType, lordSkinOfAward } from '#rules/items';
import { recruitOdds } from '#rules/recruiting';
import * as scriptTables from '#rules/scriptTables';
import { unitPrices } from '#rules/unitPrices';
import { itemsGivenIn } from '#testing/tableItems';
import { sourceFiles } from '#tools/folders';
import { preparedServers } from './game.ts';
import { testServer } from './testPlayer.ts';

/** The modules that only gather the tables of others are left out. */
const tableFiles = sourceFiles(/^content\/tables\/\w+\/(?!index|kit\.)\w+\.ts$/);
const tables = await Promise.all(
  tableFiles.map(async (file) => ({ file, exported: await import(resolve(file)) as object })),
);

const tablesOf = (place: string) =>
  tables.filter(({ file }) => file.includes(place)).map(({ exported }) => exported);
const givenIn = (place: string) =>
  itemsGivenIn(tablesOf(place)).map((type) => isLordSkinAward(type) ? lordSkinOfAward(type) : type);

const recruited = generalNpc.filter(({ quality }) =>
  Object.values(recruitOdds).some((odds) => odds.quality === quality)
);

/** The item types that are to be had at each place that a window names as a source. */
const places: Record<string, number[] | undefined> = {
  招募获得: recruited.map(({ id }) => generalType(id)),
  黑市兑换: givenIn('shop/market'),
  黑市购买获得: givenIn('shop/market'),
  首充福利获得: novice.ListConfigModel.flatMap(({ lvArr1 }) => lvArr1.map(([type]) => type)),
  超值礼包获得: givenIn('shop/sprees'),
  VIP福利获得: givenIn('shop/store'),
  限时福利获得: givenIn('shop/limitedPacks'),
  精华商店兑换: givenIn('modes/invasion'),
  限时活动获得: givenIn('events/'),
  金龙送福获得: givenIn('events/lanterns'),
  妖鸡宝藏获得: givenIn('events/treasureBoxes'),
  秘境获得: givenIn('events/secretArea'),
  藏宝阁获得: givenIn('events/pavilion'),
  大富翁获得: givenIn('events/dice'),
  砸金蛋获得: givenIn('events/eggs'),
  幸运扭蛋获得: givenIn('events/capsules'),
  活动获得: givenIn('events/'),
  限时活动: givenIn('events/'),
  马场捕获: lassohorse.map(({ id }) => id),
};

test.each<[string, [type: number, place: string][]]>([
  ['general', heroNameStr.map(({ id, get }) => [generalType(id), get])],
  ['general’s skin', generalSkin.map(({ id, source }) => [id, source])],
  // The other skins are bought in their own window.
  ['lord’s skin', lordSkins.filter(({ unlock }) => unlock < 0).map((skin) => [skin.id, skin.switch])],
  ['weapon', zgEquipList.map((weapon) => [weapon.id, weaponSource(weapon)])],
  ['mount', mount.map((row) => [row.id, mountSource(row)])],
  ['wing', wingCodex.map(({ id }) => [id, '限时活动'])],
])('every %s is to be had where its window says', (_, things) => {
  const missing = things.filter(([type, place]) => !places[place]?.includes(type));
  expect(missing.map(([type, place]) => `${itemName(type)} (${type}): ${place}`)).toEqual([]);
});

test('no title asks for more than the game has', () => {
  const generalsFrom = (least: number) => generalNpc.filter(({ quality }) => quality >= least).length;
  const isInReach: Record<number, ((goal: number[]) => boolean) | undefined> = {
    [titleGoals.named]: (types) =>
      types.every((type) => generalNpc.some(({ id }) => generalType(id) === type)),
    [titleGoals.arenaGrade]: ([grade]) => grading.pkGrading.some(({ id }) => id === grade),
    [titleGoals.generals]: ([count]) => count <= generalNpc.length,
    [titleGoals.mythical]: ([count]) => count <= generalsFrom(6),
    [titleGoals.peerless]: ([count]) => count <= generalsFrom(7),
    [titleGoals.titles]: ([count]) => count < title.length,
  };
  expect(title.filter(({ type, jdNum }) => isInReach[type]?.(jdNum) === false)).toEqual([]);
});

/** The same tables, without the rows that are sold for money and the paid sides of the passes. */
const withoutMoney = (value: unknown): unknown =>
  JSON.parse(JSON.stringify(value), (column, inner) => {
    const isPaid = /^(Luxury|upAward|buyAward|seniorAward)$/.test(column)
      || inner?.price > 0 && ('PriceShows' in inner || 'showPrice' in inner);
    return isPaid ? undefined : inner;
  });

/** No table of prizes pays these items: what a draw earns, and what an event's first letter brings. */
const paidByRules: CounterKey[] = ['longZhu', 'cbOrder', 'luckCion', 'coupon', 'xhKeys'];
/** These items have a counter only so that they can be shown. */
const neverSpent: CounterKey[] = ['muBox', 'tieBox', 'tongBox', 'yinBox', 'jinBox', 'lingExp'];

test('every currency can be earned without money, and every token found or made', () => {
  const earned = new Set([
    ...itemsGivenIn(withoutMoney([tablesOf(''), scriptTables])),
    ...Object.keys(unitPrices).map(Number),
    ...[...paidByRules, ...neverSpent].map((counter) => itemType[counter]),
    ...token.map(({ nextOrder }) => nextOrder),
  ]);
  const wanted = [...Object.values(itemType), ...token.map(({ id }) => id)];
  expect(wanted.filter((type) => !earned.has(type)).map((type) => `${itemName(type)} (${type})`)).toEqual([]);
});

const PACK_ICON = 8;

// A letter or a pass with an item that the server can't keep could never be claimed.
test('every item that a table gives can be granted', () => {
  const game = testServer();
  const who = { serverIndex: preparedServers.stage2000 };
  const types = new Set(
    itemsGivenIn([tablesOf(''), scriptTables]).filter((type) => type > 0 && type !== PACK_ICON),
  );
  const refused = game.edit((context) => [...types].filter((type) => {
    try {
      return !context.grant([[type, 1]]);
    } catch {
      return true;
    }
  }), who);
  expect(refused).toEqual([]);
});
