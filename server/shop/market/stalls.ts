/** The three stalls of the market whose goods are drawn: what is on each, and how it is bought and refreshed. */
import { amountAt, exchanges, heisArr, shopArr } from '#content/tables/shop/market';
import { Chance } from '#rules/chance';
import { generalOfType } from '#rules/items';
import { DAILY_REFRESHES, drawGoods, MARKET_STAGE } from '#rules/market';
import { videoCost } from '#rules/videos';
import { type Account, type Context, refuse } from '../../core/index.ts';
import { ownsSkin } from '../../shared/skins.ts';
import { privilegesOf } from '../store/privileges.ts';

/** What lies on a stall. `goods` are the ids of rows, and `bought` the positions, from 0, of those that were bought. */
interface Stock {
  goods: number[];
  bought: number[];
  refreshed: number;
  /** The player's stage when the goods were drawn, by which the specials' amounts go. */
  stage?: number;
}

type StallName = 'specials' | 'generals' | 'weapons';

declare module '../../core/account.ts' {
  interface Account {
    market: Record<StallName, Stock>;
  }
  interface Actions {
    marketPurchase: true;
  }
}

/** How many goods a full stall has. */
const SHELF = 9;

export const emptyStock = (): Stock => ({ goods: [], bought: [], refreshed: 0 });

export const refreshesADay = (account: Account): number =>
  DAILY_REFRESHES + privilegesOf(account).marketRefreshes;

export function checkMarketOpen({ gkNum }: Account): void {
  if (gkNum < MARKET_STAGE) refuse(`通关${MARKET_STAGE}关解锁`);
}

class Stall<Row extends { id: number }> {
  constructor(
    private readonly name: StallName,
    private readonly rows: readonly Row[],
    private readonly draw: (chance: Chance, account: Account) => Row[],
    /** A row as it is offered to a player who has come so far. */
    private readonly offered = (row: Row, _stage: number) => row,
  ) {}

  goods(account: Account): Row[] {
    const { goods, stage = 0 } = account.market[this.name];
    return goods.map((id) => this.offered(this.rows[id - 1], stage));
  }

  isBought = (account: Account, position: number): boolean =>
    account.market[this.name].bought.includes(position);

  refreshesLeft = (account: Account): number => refreshesADay(account) - account.market[this.name].refreshed;

  /**
   * Draws new goods. These follow from the player and the day, so that stocking at a login takes nothing from the
   * world's chance.
   */
  restock({ account, globalId, calendar }: Context, refreshed = 0): void {
    const chance = new Chance(Math.imul(globalId, 7919) + 100 * calendar.day + refreshed);
    account.market[this.name] = {
      goods: this.draw(chance, account).map(({ id }) => id),
      bought: [],
      refreshed,
      stage: account.gkNum,
    };
  }

  /** Draws again where the player was too new to fill the stall, and hasn't bought from it yet. */
  fillUp(context: Context): void {
    const { goods, bought, refreshed } = context.account.market[this.name];
    if (goods.length < SHELF && bought.length === 0) this.restock(context, refreshed);
  }

  refresh(context: Context): void {
    checkMarketOpen(context.account);
    if (this.refreshesLeft(context.account) <= 0) refuse('刷新次数已用完');
    context.spend(videoCost(context.account.build));
    this.restock(context, context.account.market[this.name].refreshed + 1);
  }

  /** Marks the good at a position, counted from 1, as bought. */
  sell(context: Context, id: number): Row {
    const { account } = context;
    checkMarketOpen(account);
    const row = this.goods(account)[id - 1] ?? refuse('商品不存在');
    if (this.isBought(account, id - 1)) refuse('商品已售罄');
    account.market[this.name].bought.push(id - 1);
    context.bump('marketPurchase');
    return row;
  }
}

export const specials = new Stall('specials', shopArr, (chance, account) => {
  const gifts = shopArr.filter(({ price: [, jade] }) => jade === 0);
  const priced = shopArr.filter((row) =>
    !gifts.includes(row) && row.level <= account.gkNum && !ownsSkin(account, row.propType)
  );
  return [...drawGoods(chance, gifts, 1), ...drawGoods(chance, priced, SHELF - 1)];
}, (row, stage) => ({ ...row, getNum: amountAt(row, stage) }));

/** The stall with generals' cards, which are only those of generals whom the player has. */
export const generals = new Stall('generals', heisArr, (chance, account) => {
  const owned = heisArr.filter(({ propType }) => generalOfType(propType) in account.generals.owned);
  return drawGoods(chance, owned, SHELF);
});

export const weapons = new Stall(
  'weapons',
  exchanges,
  (chance) => drawGoods(chance, exchanges, SHELF),
);
