import { expect, test } from 'vitest';
import { capsulePrizes } from '#content/tables/events/capsules';
import { yjBattle, yjMonopoly } from '#content/tables/events/dice';
import { chValue, yjJourney } from '#content/tables/events/journey';
import { activityList, activityPacks, activityTask, exchangeMall } from '#content/tables/events/kit';
import { skewerPrizes } from '#content/tables/events/skewers';
import { testServer } from '../testPlayer.ts';

test('the server can grant every prize of the events, the rarest too', () => {
  const prizes = [
    ...[...capsulePrizes, ...skewerPrizes].map(({ prize }) => prize),
    ...[...activityList, ...activityPacks, ...activityTask, ...yjJourney].flatMap(({ reward }) => reward),
    ...exchangeMall.map(({ exchangeId, exchangeNum }) => [exchangeId, exchangeNum]),
    ...yjBattle.flatMap(({ generalAward, upAward }) => [...generalAward, ...upAward]),
    ...yjMonopoly.flatMap(({ goodsGroup }) => goodsGroup),
    ...chValue.map(({ reward }) => reward),
  ];
  expect(prizes.filter(([, count]) => !Number.isInteger(count) || count < 1)).toEqual([]);
  expect(() => testServer().edit((context) => context.grant(prizes))).not.toThrow();
});
