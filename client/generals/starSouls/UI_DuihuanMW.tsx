/*
 * Shows the day's star souls as offers priced in fragments, and lets the player renew them by
 * watching a video. Mingwen holds the stock and the number of refreshes; the window only reads
 * them and sends purchases back. Its two followers split the work: a change of stock redraws the
 * offers, while a new day restarts the countdown and fetches a new stock. The button for more
 * fragments leads to the window where souls are melted.
 */
import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { countDown } from '#core/util/countdown';
import { vv } from '#core/vv';
import { X } from '#core/X';
import { definePrefab } from '#engine';
import { Button, Currency, Note, Page, Poster, PurseBar, Row } from '#kit';
import { reportVideo } from '#platform/analytics';
import { itemType } from '#rules/items';
import {
  Awning,
  ExchangeShop,
  nextMidnight,
  type OfferFacts,
  setOffers,
  showReplyAward,
} from '#shared/activity/index';
import { Mingwen } from './record.ts';
import { colourOf, titleOf } from './pieces.tsx';
import { UI_FenjieMW } from './UI_FenjieMW.ts';

const FRAGMENT = itemType.starSoulCoin;
const VIDEO = '星魂兑换刷新';

/**
 * The controller reaches its nodes by these names, so a renamed node must be changed here as well
 * as in the layout.
 */
const names = ['time_refresh', 'offers', 'num_refresh', 'btn_refresh', 'btn_add'] as const;

const shopPrefab = definePrefab('prefab/ui/general/UIDuihuanMW', names, () => {
  const page = (
    <Page title="星魂兑换" height={1130} gap="small">
      <Poster
        colour="blue"
        general={24}
        title="摘星小铺"
        words={'昨夜刚摘的星星，\n只收碎片，概不赊账。'}
        timer="time_refresh"
      />
      <Awning />
      <ExchangeShop name="offers" />
      <Row>
        <Note name="num_refresh" size="body" grow={1} />
        <Button name="btn_refresh" colour="blue">视频刷新</Button>
      </Row>
    </Page>
  );
  page.addChild(
    <PurseBar>
      <Currency name="label_huobi" of={FRAGMENT} plus="btn_add" />
    </PurseBar>,
  );
  return page;
});

/**
 * Souls without an entry in xhstore are skipped. A num of 0 gives a limit of 1 with 1 bought,
 * which reads as sold out; a num of 2 gives a limit of 2 with none bought.
 */
const offers = (): OfferFacts[] =>
  Mingwen.starSoulShop.flatMap(({ id, num }, index) =>
    id in G.gc.xhstore
      ? [{
        item: [id, 0],
        name: titleOf(G.gc.davids[id]),
        colour: colourOf(G.gc.davids[id]),
        price: [FRAGMENT, G.gc.xhstore[id].price],
        limit: Math.max(1, num),
        bought: num > 0 ? 0 : 1,
        single: true,
        staysPressable: true,
        // The position counts from one over the whole stock, skipped souls included. If the second
        // is skipped, the third still buys as 3.
        buy: () => Mingwen.buyXhShopData(index + 1, showReplyAward),
      }]
      : []
  );

/** Sells the day's star souls for fragments. */
export class UI_DuihuanMW extends UIController {
  readonly prefab = shopPrefab;

  protected override onCreated(): void {
    reportVideo(VIDEO, 1);
    this.onButtons({ btn_refresh: this.refresh, btn_add: () => UI_FenjieMW.show() });
    this.follow(['starSoulShop_change'], this.draw);
    // Nothing is drawn here, since drawing hangs on the stock's own event.
    this.follow(['dayChange', 'PushDailyUpdate'], () => {
      countDown(this.nodes.time_refresh, { until: nextMidnight(), text: '{1}后换新' });
      Mingwen.getCurXhShopData();
    });
  }

  /**
   * The first number is what remains, not what was used: the refresh is refused once it reaches 0.
   */
  private draw(): void {
    setOffers(this.nodes.offers, offers());
    this.nodes.num_refresh.setString(`今日刷新次数:${Mingwen.xhUpdateNum}/${Mingwen.maxUpdateNum}`);
  }

  private refresh(): void {
    // The press is reported before the check, so presses with no refresh left are counted too.
    reportVideo(VIDEO, 2);
    if (Mingwen.xhUpdateNum <= 0) return vv.configMgr.addTips('刷新次数已用完');
    // The new stock is asked for only in the video's callback, and the sound waits for the
    // callback after that.
    X.lookVideoAd(VIDEO, () => Mingwen.updateXhShopData(() => vv.gameMgr.playEffect('sound/starLands')));
  }
}
