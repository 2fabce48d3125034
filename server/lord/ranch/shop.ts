/** What the ranch sells: mounts for brands, ropes for jade, and three packs for money. */
import { MountLB, msstore, zqstore } from '#content/tables/lord/ranch';
import { brands, type Rope, shopRenewalPrice } from '#rules/lord/ranch';
import { type Context, type Handlers, itemType, refuse, type Seller } from '../../core/index.ts';
import { exchange } from '../../shared/activity/index.ts';
import { drawHorse, grantMount, ranchOf, type RanchSlice } from './slice.ts';

const SLOTS = 6;
const RENEWALS_A_DAY = 3;

export const shopRenewalsLeft = ({ shopRenewals }: RanchSlice): number => RENEWALS_A_DAY - shopRenewals;

export function ropeQuotas({ ropesBought }: RanchSlice) {
  const left = (rope: Rope) => (msstore.find(({ id }) => id === rope)?.quota ?? 0) - (ropesBought[rope] ?? 0);
  return { ropeBuyNum: left(20), leatherRopeBuyNum: left(21), goldRopeBuyNum: left(22) };
}

const newStock = (context: Context) =>
  Array.from({ length: SLOTS }, () => ({ id: drawHorse(context).id, num: 1 }));

export const shopHandlers: Handlers = {
  RanchShop(context) {
    const ranch = ranchOf(context);
    if (ranch.shop.length === 0) ranch.shop = newStock(context);
    return {
      maxUpdateNum: RENEWALS_A_DAY,
      horseUpdateNum: shopRenewalsLeft(ranch),
      horseShopBuyStata: ranch.shop,
    };
  },

  RenewRanchShop(context) {
    const ranch = ranchOf(context);
    const price = shopRenewalPrice(context.account.build);
    if (shopRenewalsLeft(ranch) <= 0) refuse('次数已用完，请明天再来吧');
    context.spend([[itemType.yxCoin, price]]);
    ranch.shopRenewals++;
    ranch.shop = newStock(context);
    return { horseShopBuyStata: ranch.shop };
  },

  BuyAtRanchShop(context, { id }) {
    const ranch = ranchOf(context);
    const slot = ranch.shop[id - 1] ?? refuse('商品不存在');
    const { price } = zqstore.find(({ propType }) => propType === slot.id) ?? refuse('商品不存在');
    if (slot.num <= 0) refuse('商品已售罄');
    context.spend([price]);
    slot.num = 0;
    const [copperHorseBrand, silverHorseBrand, goldHorseBrand] = brands.map((type) =>
      type === price[0] ? price[1] : 0
    );
    const award = grantMount(context, slot.id);
    return { id, copperHorseBrand, silverHorseBrand, goldHorseBrand, racecourseExp: ranch.experience, award };
  },

  BuyRopes(context, { id, num }) {
    const ranch = ranchOf(context);
    const { price, quota } = msstore.find((row) => row.id === id) ?? refuse('商品不存在');
    exchange(context, ranch.ropesBought, {
      id,
      goods: [[id, 1]],
      price: [[itemType.yxCoin, price]],
      limit: quota,
    }, num);
    return { ...ropeQuotas(ranch), yxCoin: price * num, num };
  },
};

/** Sells the three packs. Their goods ids are 1 to 3, and each is sold once, in that order. */
export const packSeller: Seller = {
  offer(context, number) {
    const { price } = MountLB[number - 1] ?? refuse('礼包不存在');
    const next = ranchOf(context).packsBought + 1;
    if (number !== next) refuse(number < next ? '礼包已售罄' : '请先购买前一个礼包');
    return { price, name: '马场礼包' };
  },
  deliver(context, number) {
    const { ranch } = context.account;
    ranch.packsBought = Math.max(ranch.packsBought, number);
    return { award: context.grant(MountLB[number - 1].reward) };
  },
};
