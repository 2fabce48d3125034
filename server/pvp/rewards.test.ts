import { activityList, exchangeMall } from '#content/tables/events/kit';
import { dragonTreasure } from '#content/tables/modes/dragon';
import { kingBattle } from '#content/tables/pvp/kingRoad';
import { kfdaily, kfrankin, kfshop, spshop } from '#content/tables/pvp/ladder';
import { expect, test } from 'vitest';
import type { Items } from '../core/index.ts';
import { preparedServers } from '../game.ts';
import { loggedIn, testServer } from '../testPlayer.ts';

// A letter or a pass with an item that the server can't keep could never be claimed.
test.each<[string, Items]>([
  ['rank rewards', [...activityList, ...kfdaily, ...kfrankin].flatMap(({ reward }) => reward)],
  ['the king’s pass', kingBattle.flatMap(({ kingAward, seniorAward }) => [kingAward, ...seniorAward])],
  ['the ladder’s shops', [...kfshop, ...spshop].map(({ propType }) => [propType, 1])],
  ['the exchange shops', exchangeMall.map(({ exchangeId }) => [exchangeId, 1])],
  ['the treasures', dragonTreasure.flatMap(({ fixedDrop, mayDrop }) => [...fixedDrop, mayDrop])],
])('every item of %s can be granted', (_, items) => {
  const game = testServer(), who = { serverIndex: preparedServers.stage2000 };
  loggedIn(game, who);
  expect(() => game.edit((context) => context.grant(items), who)).not.toThrow();
});
