/** The secret area: wish stones draw prizes from a layer, until its grand prize opens the next. */
import { uncharted, welcomeStones } from '#content/tables/events/secretArea';
import type { ReplyOf } from '#protocol/calls';
import { mayWishOn, wishPrizeType } from '#rules/secretArea';
import { type Context, type Feature, itemType, refuse } from '../../core/index.ts';
import { defineActivity, rotation } from '../../shared/activity/index.ts';

declare module '../../core/account.ts' {
  interface Actions {
    wishStoneUsed: true;
  }
}

const { wishStone, wishCoin, wishExp } = itemType;

const event = defineActivity('secretArea', {
  title: '秘境',
  schedule: rotation.secretArea,
  fresh: () => ({ layer: 1 }),
  welcome: {
    title: '秘境开启了',
    content: '云上的秘境只开七天。许愿石奉上，心诚则灵，不灵就再许一次。',
    items: [[wishStone, welcomeStones]],
  },
  push: (context) => context.push('SecretArea', {}),
});

function record(context: Context): ReplyOf<'SecretArea'> {
  const { own: { layer }, pass } = event.read(context);
  return {
    ...event.record(context),
    ...pass,
    layer,
    coin: context.count(wishCoin),
    stone: context.count(wishStone),
    exp: context.count(wishExp),
  };
}

export const secretArea: Feature = {
  handlers: {
    SecretArea: record,
    SecretAreaExchange: (context, order) => event.exchange(context, order),
    SecretAreaPass: (context) => event.claimPass(context),

    MakeWish(context, { layer, times }) {
      if (times !== 1 && times !== 10) refuse('只能许愿一次或十次');
      const { own } = event.change(context);
      const prizes = uncharted.filter((row) => row.layer === layer);
      if (prizes.length === 0 || !mayWishOn(layer, own.layer)) refuse('不能在这一层许愿');
      const stone = times * prizes[0].deplete;
      context.spend([[wishStone, stone]]);
      context.bump('wishStoneUsed', stone);
      // All ten wishes fall on this layer, also those after the grand prize.
      const won = Array.from(
        { length: times },
        () => context.chance.weighted(prizes, ({ weight }) => weight),
      );
      const isSenior = won.some(({ type }) => type === wishPrizeType.grand);
      if (isSenior && layer === own.layer) own.layer++;
      const award = context.grant(won.map(({ rewardId, rewardNum }) => [rewardId, rewardNum]));
      return { stone, cfgId: won.map(({ id }) => id), isSenior, award };
    },
  },
};
