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

test('a dearer pack never gives fewer event items a fen', () => {
  // The secret area's first pack is a taster, which no later one matches.
  const packs = activityPacks.filter(({ describe, limit }) => describe !== '许愿礼包' || limit > 2);
  const eventItem = ({ reward }: typeof packs[number]) => reward[reward.length - 1];
  const poor = packs.filter((dear) =>
    packs.some((cheap) =>
      cheap.type === dear.type && cheap.price < dear.price && eventItem(cheap)[0] === eventItem(dear)[0]
      && eventItem(cheap)[1] / cheap.price > eventItem(dear)[1] / dear.price
    )
  );
  expect(poor).toEqual([]);
});
