import * as messages from '#protocol/messages/events';
import { type Feature, itemType, zeros } from '../core/index.ts';

const pickaxes = [itemType.tiePickaxe, itemType.yinPickaxe, itemType.jinPickaxe];
const baits = [itemType.noviceBait, itemType.normalBait, itemType.topBait];

/** No timed event is running: their windows start and end at 0, and only their currencies are kept. */
export const events: Feature = {
  login: (context) => ({
    yaoJiTreasure: context.counters('treasureCoin'),
    jinLong: { ...context.counters('longZhu', 'firecrackers'), opened: zeros(15) },
    yaoJiJourney: { heart: context.count(itemType.yjPoint) },
    yaoJiRich: context.counters('dice', 'randomDice', 'yaojiMedal', 'diceScore'),
  }),

  handlers: {
    SmashEggs: (context) =>
      messages.SmashEggs.reply.create({
        ...context.counters('luckyEggCoin'),
        medal: context.count(itemType.medalEgg),
      }),
    Skewers: (context) => messages.Skewers.reply.create(context.counters('coupon')),
    Capsules: (context) => messages.Capsules.reply.create({ GachaCoin: context.count(itemType.luckCion) }),
    Pavilion: (context) =>
      messages.Pavilion.reply.create({ ...context.counters('cbOrder'), key: context.count(itemType.xhKeys) }),
    RelicDig: (context) =>
      messages.RelicDig.reply.create({
        floor: 1,
        level: 1,
        coin: context.count(itemType.oldCoin),
        Hoe: Object.fromEntries(pickaxes.map((type) => [type, { Num: context.count(type) }])),
      }),
    FishPond: (context) =>
      messages.FishPond.reply.create({
        coin: context.count(itemType.fishCoin),
        baitMap: Object.fromEntries(baits.map((type) => [type, context.count(type)])),
      }),
    SecretArea: (context) =>
      messages.SecretArea.reply.create({
        layer: 1,
        coin: context.count(itemType.wishCoin),
        stone: context.count(itemType.wishStone),
        exp: context.count(itemType.wishExp),
      }),
  },
};
