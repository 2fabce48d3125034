import { expect, test } from 'vitest';
import { flop } from '#content/tables/events/treasureBoxes';
import { shopArr } from '#content/tables/shop/market';
import { type AwardPair, isGeneralSkin, isLordSkinAward, itemType } from '#rules/items';
import type { Context, Items } from '../core/index.ts';
import { preparedServers } from '../game.ts';
import { specials } from '../shop/market/stalls.ts';
import { loggedIn, type TestPlayer } from '../testPlayer.ts';

type Stage = keyof typeof preparedServers;

const playerAt = (stage: Stage) => loggedIn(undefined, { serverIndex: preparedServers[stage] });
const edit = <T>({ game }: TestPlayer, stage: Stage, change: (context: Context) => T): T =>
  game.edit(change, { serverIndex: preparedServers[stage] });
const give = (player: TestPlayer, stage: Stage, items: Items) =>
  edit(player, stage, (context) => context.grant(items));

test.each<[string, AwardPair, object]>([
  ["a general's skin", [109004, 3], { SkinList: [109004] }],
  ["a lord's skin", [603, 3], { knapsack: [{ gID: 603, glv: 1, gNum: 1 }] }],
  ["a lord's skin in its short form", [63, 3], { knapsack: [{ gID: 603, glv: 1, gNum: 1 }] }],
])('of %s only the first copy is kept, and each other one comes as 600 skin coins', (_, skins, first) => {
  const player = playerAt('stage60');
  expect(give(player, 'stage60', [skins])).toEqual({ ...first, skinCoin: 1200 });
  expect(give(player, 'stage60', [skins])).toEqual({ skinCoin: 1800 });
});

test.each<[string, Stage, Items, (player: TestPlayer) => unknown]>([
  [
    'the pavilion',
    'stage1000',
    [[159002, 1], [itemType.cbOrder, 9000]],
    (player) => player.ask('PavilionExchange', { id: 33, num: 1 }),
  ],
  [
    'the secret area',
    'stage8600',
    [[158002, 1], [itemType.wishCoin, 9000]],
    (player) => player.ask('SecretAreaExchange', { id: 59, num: 1 }),
  ],
  [
    'the market',
    'stage60',
    [[502, 1], [itemType.yxCoin, 9000]],
    (player) => {
      const offer = shopArr.find(({ propType }) => propType === 52)?.id ?? NaN;
      edit(player, 'stage60', ({ account }) => account.market.specials.goods[1] = offer);
      return player.ask('BuyShopData', { id: 2 });
    },
  ],
])('%s sells no skin to whoever has it', (_, stage, items, buy) => {
  const player = playerAt(stage);
  give(player, stage, items);
  expect(() => buy(player)).toThrow('已拥有该皮肤');
});

test.each<[string, Stage, number[], (player: TestPlayer, turn: number) => number[]]>([
  ['the specials offer', 'stage60', [502, 503], (player, turn) =>
    edit(player, 'stage60', (context) => {
      specials.restock(context, turn);
      return specials.goods(context.account).map(({ propType }) => propType);
    })],
  ['a set of boxes holds', 'stage600', [158002, 159002], (player) => {
    const { replyYaoJiTreasureData: { bonusPreview } } = player.ask('RefreshBoxes', {});
    return bonusPreview.map(({ id }) => flop[id - 1].rewardId);
  }],
])('%s no skin that the player has', (_, stage, owned, deal) => {
  const player = playerAt(stage);
  const isSkin = (type: number) => isGeneralSkin(type) || isLordSkinAward(type);
  const skinsDealt = () => Array.from({ length: 100 }, (_, turn) => deal(player, turn)).flat().filter(isSkin);
  give(player, stage, [[itemType.yxCoin, 1e6]]);
  expect(skinsDealt()).not.toEqual([]);
  give(player, stage, owned.map((skin) => [skin, 1]));
  expect(skinsDealt()).toEqual([]);
});
