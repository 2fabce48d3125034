import { generalCards, luckyBags } from '#content/tables/account/bag';
import { generalNpc } from '#content/tables/generals/cast';
import { generalType } from '#rules/items';
import type { ItemKind } from '../../core/index.ts';

// The client has no counter for lucky bags and general cards, so they are opened as they are granted, and the award
// lists what they held.

const bags: ItemKind = {
  matches: (type) => type in luckyBags,
  grant(context, type, count, award) {
    const [item, each] = luckyBags[type];
    context.grant([[item, each * count]], award);
  },
};

const cards: ItemKind = {
  matches: (type) => type in generalCards,
  grant(context, type, count, award) {
    const drawn = Array.from({ length: count }, () => {
      const { quality } = context.chance.weighted(generalCards[type], ({ percent }) => percent);
      return [generalType(context.chance.pick(generalNpc.filter((row) => row.quality === quality)).id), 1];
    });
    context.grant(drawn, award);
  },
};

export const itemKinds = [bags, cards];
