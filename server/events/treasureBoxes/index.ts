/** The treasure boxes: a set shows its eight prizes, and each box costs twice the keys of the one before. */
import {
  boxRefreshPrice,
  boxSignIn,
  flop,
  gradeWeights,
  operaPacks,
  shelves,
  welcomeKeys,
} from '#content/tables/events/treasureBoxes';
import type { ReplyOf } from '#protocol/calls';
import { Chance } from '#rules/chance';
import { dayState } from '#rules/signIn';
import { BOXES, closedBoxes, KEY_PACK_GOODS, keysFor } from '#rules/treasureBoxes';
import { type Context, type Feature, itemType, refuse, secondsADay, zeros } from '../../core/index.ts';
import { type Bought, defineActivity, packSeller, rotation } from '../../shared/activity/index.ts';
import { ownsSkin } from '../../shared/skins.ts';

declare module '../../core/account.ts' {
  interface Actions {
    goldKeyUsed: true;
  }
}

const { treasureCoin: key } = itemType;

/** A new set, without the skins that the player has. */
const deal = ({ account }: Context, chance: Chance) => ({
  prizes: shelves.map((shelf) => {
    const wanted = shelf.filter(({ rewardId }) => !ownsSkin(account, rewardId));
    return chance.weighted(wanted, ({ weight }) => weight).id;
  }),
  openList: zeros(BOXES),
});

const freshDay = (): { refreshTimes: number; packsBought: Bought } => ({ refreshTimes: 0, packsBought: {} });

const event = defineActivity('treasureBoxes', {
  title: '妖鸡宝藏',
  schedule: rotation.treasureBoxes,
  // The first set follows from the player and the window, so that a refused request can't deal it anew.
  fresh: (context) => ({
    ...deal(context, new Chance(context.globalId + context.calendar.period(rotation.treasureBoxes).start)),
    ...freshDay(),
    daysSigned: 0,
  }),
  welcome: {
    title: '妖鸡宝藏现世了',
    content: '八只宝箱长着鸡脸，五天后就会自己跑掉。钥匙奉上，请主公趁它们打盹时下手。',
    items: [[key, welcomeKeys]],
  },
  push: (context) => context.push('TreasureBoxes', {}),
});

/** One day of the sign-in opens each day, and the last day opens all that are left. */
function daysOpen({ calendar, now }: Context): number {
  const window = calendar.running(rotation.treasureBoxes);
  if (!window) return 0;
  return window.end - now <= secondsADay
    ? boxSignIn.length
    : 1 + Math.floor((now - window.start) / secondsADay);
}

function record(context: Context): ReplyOf<'TreasureBoxes'> {
  const { prizes, openList, refreshTimes, packsBought, daysSigned } = event.read(context).own;
  const open = daysOpen(context);
  return {
    ...event.record(context),
    openList,
    bonusPreview: prizes.map((id) => ({ id, received: openList.includes(id) })),
    refreshTimes,
    payBox: operaPacks.map(({ id }) => packsBought[id] ?? 0),
    sign: boxSignIn.map((_, day) =>
      day < daysSigned ? dayState.signed : day < open ? dayState.due : dayState.ahead
    ),
  };
}

const keyPacks = operaPacks.map(({ id, price, name, conday, reward, number }) => ({
  id,
  price,
  describe: name,
  limit: conday,
  reward: [[reward, number]],
}));

export const treasureBoxes: Feature = {
  sells: { [KEY_PACK_GOODS]: packSeller(keyPacks, (context) => event.change(context).own.packsBought) },
  login: (context) => ({ yaoJiTreasure: { ...record(context), treasureCoin: context.count(key) } }),

  newDay(context) {
    Object.assign(event.read(context).own, freshDay());
  },

  dailyPush(context) {
    const { payBox, sign, refreshTimes } = record(context);
    return { YaoJiTreasurePayBox: payBox, YaoJiTreasureSign: sign, YaoJiTreasureRefreshTimes: refreshTimes };
  },

  handlers: {
    TreasureBoxes: record,

    RefreshBoxes(context) {
      const { own } = event.change(context);
      const [jade, price] = boxRefreshPrice.number;
      const yxCoin = own.refreshTimes > 0 ? price : 0;
      context.spend([[jade, yxCoin]]);
      Object.assign(own, deal(context, context.chance), { refreshTimes: own.refreshTimes + 1 });
      const { openList, bonusPreview, refreshTimes } = record(context);
      return { openList, replyYaoJiTreasureData: { bonusPreview, refreshTimes }, yxCoin };
    },

    OpenBoxes(context, { id: boxes }) {
      const { prizes, openList } = event.change(context).own;
      const closed = closedBoxes(openList);
      const chosen = closed.filter((box) => boxes.includes(box));
      if (chosen.length === 0 || chosen.length !== boxes.length) refuse('请选择未开启的宝箱');
      const treasureCoin = keysFor(BOXES - closed.length, chosen.length);
      context.spend([[key, treasureCoin]]);
      if (treasureCoin > 0) context.bump('goldKeyUsed', treasureCoin);

      const found = chosen.map((box) => {
        const left = prizes.filter((id) => !openList.includes(id)).map((id) => flop[id - 1]);
        const { id, rewardId, rewardNum } = context.chance.weighted(
          left,
          ({ r_Type }) => gradeWeights[r_Type],
        );
        openList[box] = id;
        return [rewardId, rewardNum];
      });
      return {
        openList,
        bonusPreview: record(context).bonusPreview,
        treasureCoin,
        award: context.grant(found),
      };
    },

    BoxSignIn(context) {
      const { own } = event.change(context);
      if (own.daysSigned >= daysOpen(context)) refuse('没有可领取的奖励');
      const award = context.grant([boxSignIn[own.daysSigned++].reward]);
      return { sign: record(context).sign, award };
    },
  },
};
