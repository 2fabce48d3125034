/** Calls that a day allows only so often, for the tests that use them up. */
import type { Call, ReplyOf, RequestOf } from '#protocol/calls';
import type { ReplyLogin } from '#protocol/messages/login';
import type { Draft } from '#protocol/schema';
import { ExchangeType } from '#rules/goldExchange';
import { itemType } from '#rules/items';
import type { Context } from '#server/core/index';

/** Asks the server in whatever way a test does; a refusal is thrown or gives nothing. */
export type Ask = <C extends Call>(call: C, fields: Draft<RequestOf<C>>) => ReplyOf<C> | undefined;

interface DailyLimit {
  call: Call;
  /** How often the login says that the day still allows the call. */
  left(login: ReplyLogin): number;
  /** Makes the call, and returns how often that counts: ten exchanges at once count ten times. */
  use(ask: Ask): number;
}

function limit<C extends Call>(
  call: C,
  left: DailyLimit['left'],
  fields: Draft<RequestOf<C>>,
  countOf: (reply: ReplyOf<C>) => number = () => 1,
): DailyLimit {
  return {
    call,
    left,
    use(ask) {
      const reply = ask(call, fields);
      return reply ? countOf(reply) : 0;
    },
  };
}

const FIRST_BOSS = 1;

export const dailyLimits: readonly DailyLimit[] = [
  limit(
    'BuyCoin',
    ({ otherData }) => otherData.buyCoin,
    { bType: ExchangeType.ten },
    ({ coin }) => coin.length,
  ),
  limit('UpdateShopData', ({ signData }) => signData.shopUpdateNum, {}),
  limit('UpdateHsShopData', ({ signData }) => signData.hsUpdateNum, {}),
  limit('UpdateSbShopData', ({ signData }) => signData.sbUpdateNum, {}),
  limit('LuckyDraw', ({ signData }) => signData.xycjNum, {}),
  limit('RenewRanch', ({ saddleHorseData }) => saddleHorseData.racecourseUpdateNum, {}),
  limit('RenewRanchShop', ({ saddleHorseData }) => saddleHorseData.horseShopUpdateNum, {}),
  limit(
    'SweepBoss',
    ({ signData }) => signData.bossTZNum.find(({ key }) => key === FIRST_BOSS)?.value ?? 0,
    { bossId: [[FIRST_BOSS, 1]] },
  ),
];

/** Lets only the limits stop the player: he can pay, and the free exchanges, which come one by one, are spent. */
export function prepareToUseUp({ account }: Context): void {
  account.goldExchange.today = 3;
  Object.assign(account.items, { [itemType.yxCoin]: 1e6, [itemType.coin]: 1e9 });
}
