import { g_DataMgr } from '#core/g_DataMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { Puppet, tween } from '#engine';
import { setPrice, slamIn } from '#kit';
import { request } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import { BATCH, EXCHANGE_PRICE, ExchangeType } from '#rules/goldExchange';
import { itemType } from '#rules/items';
import { privilegesAt } from '#rules/store';
import { currentRow, freeLeft } from './record.ts';
import { exchangePrefab, GOLD_HEN, Nugget } from './UIgetCion.prefab.tsx';

const sayings = ['妖鸡玉换金币，有多少我要多少', '这里是有钱人才会光顾的地方。', '来吧，让我看看你的实力'];
const SECONDS_A_RESULT = 0.1;

const exchangesLeft = () => Math.max(0, g_DataMgr.buyData.buyCoin);

function mayPayFor(count: number): boolean {
  if (exchangesLeft() > 0) return Tool.isEnough([itemType.yxCoin, count * EXCHANGE_PRICE], true);
  vv.configMgr.addTips('点金次数不足');
  return false;
}

/** The hen who eats jade and lays gold. */
export class UIgetCion extends BaseUI {
  readonly prefab = exchangePrefab;
  protected override readonly pausesBattle = true;
  /** True from a tap until the results lie there, or the request has failed. */
  private isLocked = false;

  protected override getRes(): string[] {
    return [GOLD_HEN];
  }

  protected override onCreated(): void {
    const unlocked = (callback: () => void) => () => this.isLocked || callback();
    this.onButtons({
      bg: unlocked(() => this.hide()),
      itemBg: unlocked(() => this.clearResults()),
      btn_free: unlocked(() => this.exchange(ExchangeType.one)),
      btn_once: unlocked(() => mayPayFor(1) && this.exchange(ExchangeType.one)),
      btn_ten: unlocked(() => mayPayFor(BATCH) && this.exchange(ExchangeType.ten)),
    });
    this.follow(['goldExchange_change', 'PushDailyUpdate'], this.draw);
    this.play('appear');
    this.scheduleOnce(() => this.say(0), 0.6);
  }

  private draw(): void {
    const { nodes } = this;
    const { allBuyNum, vipLv } = g_DataMgr.buyData;
    const row = currentRow();
    const free = freeLeft();
    const total = allBuyNum + privilegesAt(vv.gameMgr.vipLv, vipLv).goldExchanges;
    setPrice(nodes.once, [itemType.coin, row.once]);
    nodes.count.setString(`点金次数:${exchangesLeft()}/${total}`);
    nodes.btn_free.setString(`免费 ${free}/${row.opportunityA}`);
    nodes.btn_free.active = free > 0;
    nodes.btn_once.active = nodes.btn_ten.active = free <= 0;
  }

  private play(clip: 'appear' | 'click', ended?: () => void): void {
    const hen = this.nodes.title.require(Puppet);
    hen.onComplete = () => {
      hen.onComplete = undefined;
      hen.setAnimation(0, 'loop', true);
      ended?.();
    };
    hen.setAnimation(0, clip, false);
  }

  private say(turn: number): void {
    const { words } = this.nodes;
    words.setString(sayings[turn % sayings.length]);
    words.active = true;
    words.scale = 0;
    tween(words).to(0.2, { scale: 1 }).delay(1.5).to(0.2, { scale: 0 }).call(() => {
      words.active = false;
      this.scheduleOnce(() => this.say(turn + 1), 5);
    }).start();
  }

  private exchange(bType: number): void {
    this.isLocked = true;
    vv.gameMgr.playEffect('sound/dianjin');
    this.play(
      'click',
      () =>
        request(
          'BuyCoin',
          { bType },
          this.whileOpen((reply) => this.layOut(reply)),
          () => this.isLocked = false,
        ),
    );
  }

  private layOut({ coin, double, allCoin }: ReplyOf<'BuyCoin'>): void {
    const { itemPar, items, sum, total } = this.nodes;
    itemPar.active = true;
    sum.active = coin.length > 1;
    setPrice(total, [itemType.coin, allCoin]);
    coin.forEach((gold, index) =>
      this.scheduleOnce(() => {
        slamIn(items.addChild(<Nugget gold={gold} times={double[index]} />));
        vv.gameMgr.playEffect(double[index] > 1 ? 'sound/goldJackpot' : 'sound/goldDrop');
      }, SECONDS_A_RESULT * index)
    );
    this.scheduleOnce(() => this.isLocked = false, SECONDS_A_RESULT * coin.length);
  }

  private clearResults(): void {
    this.nodes.itemPar.active = false;
    this.nodes.items.destroyAllChildren();
  }
}
