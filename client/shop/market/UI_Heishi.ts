/*
 * Shows the four pages of the market on one screen, with their goods, the purse and the refresh
 * button. The tabs share the same nodes: choosing one sets `stall`, and `draw` rebuilds the page
 * from that stall's functions, so no goods are kept here. A purchase or refresh sends its request,
 * the records change with the reply, and `market_change` brings control back to `draw`.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { UIController } from '#core/screens/UIController';
import { session } from '#core/session';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { tween } from '#engine';
import { chooseTab, heldOf, runTimer, setPrice, setPurseIcon } from '#kit';
import { claim } from '#net/claims';
import { refresh } from '#net/request';
import { report } from '#platform/analytics';
import { WEAPONS_STAGE } from '#rules/market';
import { hasNoVideos, videoPrice } from '#rules/videos';
import { scrollToGood, setGoods } from './Goods.tsx';
import { type Stall, stalls } from './stalls.ts';
import { nextMidnight } from '#shared/activity/index';
import { marketPrefab } from './UI_Heishi.prefab.tsx';

const VIDEO = '黑市刷新';

/**
 * The stage itself is enough: with the limit at 300, 299 is locked and 300 is open.
 */
const areWeaponsLocked = () => g_DataMgr.pinfo.gkNum < WEAPONS_STAGE;

/** The black market. Its data is the page to begin with, which a jump may show before its tab opens. */
export class UI_Heishi extends UIController<number | undefined> {
  readonly prefab = marketPrefab;
  protected override readonly pausesBattle = true;
  private stall = stalls[0];
  /** The pages that were fetched in this opening: once is enough. */
  private readonly fetched = new Set<Stall>();

  protected override onCreated(): void {
    const { nodes } = this;
    const [jade, amount] = videoPrice;
    report('video', { name: VIDEO, type: 1, unitId: 'video' });
    setPrice(
      nodes.btn_refresh,
      hasNoVideos(session.platformName) ? { of: jade, amount, text: `x${amount}` } : 'video',
    );
    nodes.weaponsLock.active = areWeaponsLocked();
    for (const stall of stalls) this.onButtonEvent(nodes[stall.tab], () => this.choose(stall));
    this.onButtons({
      btn_refresh: this.refresh,
      btn_add: () => {
        this.hide();
        this.stall.getMore();
      },
    });
    // This goes past `choose`, so a jump to the weapons shows them even while their tab is locked.
    this.showStall(stalls[this.data ?? 0]);
    this.follow(['market_change', 'PinfoChange'], this.draw);
    this.follow(['PushDailyUpdate'], () => {
      runTimer(nodes.time_refresh, nextMidnight());
      this.draw();
    });
  }

  private choose(stall: Stall): void {
    if (stall.tab === 'btn_shenbing' && areWeaponsLocked())
      return vv.configMgr.addTips(`通关${WEAPONS_STAGE}关开启`);
    if (stall !== this.stall) this.showStall(stall);
  }

  private showStall(stall: Stall): void {
    const { nodes } = this;
    this.stall = stall;
    // The page is marked only in the callback, so one left unanswered is asked for again when its
    // tab is next shown. The goods at hand are drawn meanwhile.
    if (stall.drawn && !this.fetched.has(stall))
      refresh(stall.drawn.fetch, {}, () => this.fetched.add(stall));
    chooseTab(nodes[stall.tab]);
    setPurseIcon(nodes.huobi, stall.currency);
    nodes.poster.setString(stall.words);
    // The keeper ducks below the counter, and comes up as somebody else.
    nodes.keeper.setSpriteFrame('market', `keeper_${stalls.indexOf(stall)}`);
    tween(nodes.keeper).to(0, { y: -260 }).to(0.3, { y: -88 }, 'backOut').start();
    this.draw();
    scrollToGood(nodes.goods, 0);
  }

  private draw(): void {
    const { nodes, stall: { currency, goods, drawn } } = this;
    nodes.huobi.setString(g_getBigNumAbb(heldOf(currency)));
    setGoods(nodes.goods, goods());
    nodes.refreshing.active = drawn !== undefined;
    nodes.promise.active = !drawn;
    if (!drawn) return;
    nodes.btn_refresh.setString(drawn.refreshLabel);
    nodes.num_refresh.setString(`今日次数:${drawn.refreshes().join('/')}`);
  }

  private refresh(): void {
    const { drawn } = this.stall;
    if (!drawn) return;
    report('video', { name: VIDEO, type: 2, unitId: 'video' });
    if (drawn.refreshes()[0] <= 0) return vv.configMgr.addTips('刷新次数已用完');
    X.lookVideoAd(VIDEO, () => {
      // The count is read inside the callback, since it may have changed after the button was
      // pressed. With 3 left, the refresh has arrived once the records say 2, which the reply's
      // handler in `record.ts` writes.
      const [left] = drawn.refreshes();
      const hasArrived = () => drawn.refreshes()[0] < left;
      claim(drawn.refresh, {}, hasArrived, () => vv.gameMgr.playEffect('sound/marketRestock'));
    });
  }
}
