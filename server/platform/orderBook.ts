/** The table of orders. An order outlives its connection, the server's run, and even its account. */
import { Receipt } from '#protocol/messages/pay';
import type { Context } from '../core/index.ts';

export const orderTable = `
  CREATE TABLE IF NOT EXISTS orders (
    billNo TEXT PRIMARY KEY,
    server INTEGER NOT NULL,
    player INTEGER NOT NULL,
    time INTEGER NOT NULL,
    goodsType INTEGER NOT NULL,
    goodsId INTEGER NOT NULL,
    amount INTEGER NOT NULL,
    route TEXT NOT NULL,
    state TEXT NOT NULL,
    receipt TEXT NOT NULL DEFAULT ''
  );
  CREATE INDEX IF NOT EXISTS ordersOfPlayer ON orders (server, player, state);`;

export interface Order {
  billNo: string;
  goodsType: number;
  goodsId: number;
  /** The price in fen. */
  amount: number;
  /** How the order is paid. No money moves for a test order. */
  route: 'money' | 'test' | 'voucher';
  /** How far the order has come. A cancelled one may still be paid: the host has the last word on money. */
  state: 'open' | 'cancelled' | 'paid' | 'granted';
}

/** The orders of one account. */
export class OrderBook {
  constructor(private readonly context: Context) {}

  /** The number of the account's next order, unique among all accounts. */
  billNo(): string {
    const { serverIndex, id, createTime } = this.context.account;
    return [serverIndex, id, createTime, this.select('').length + 1].join('-');
  }

  add(order: Order): Order {
    const { database, account, now } = this.context;
    const { billNo, goodsType, goodsId, amount, route, state } = order;
    const values = [billNo, account.serverIndex, account.id, now, goodsType, goodsId, amount, route, state];
    database.run(`INSERT INTO orders VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, '')`, ...values);
    return order;
  }

  find(billNo: string): Order | undefined {
    return this.select('AND billNo = ?', billNo).at(0);
  }

  /** The orders that are paid and not handed over yet. */
  owed(): Order[] {
    return this.select(`AND state = 'paid'`);
  }

  /** The receipt of an order that was granted. */
  receiptOf({ billNo }: Order): Receipt {
    // The receipt is read leniently, because an older run of the server may have written it.
    return Receipt.parse(JSON.parse(this.select('AND billNo = ?', billNo)[0].receipt), true);
  }

  setState({ billNo }: Order, state: Order['state'], receipt?: Receipt): void {
    const text = receipt ? JSON.stringify(receipt) : '';
    this.context.database.run(
      'UPDATE orders SET state = ?, receipt = ? WHERE billNo = ?',
      state,
      text,
      billNo,
    );
  }

  private select(condition: string, ...values: string[]) {
    const { database, account } = this.context;
    const sql = `SELECT * FROM orders WHERE server = ? AND player = ? ${condition} ORDER BY rowid`;
    return database.rows<Order & { receipt: string }>(sql, account.serverIndex, account.id, ...values);
  }
}
