/*
 * Draws the horse dealer's page, whose two tabs show either stalls with mounts or ropes on offer.
 * The stock and the remaining purchases come from the shared record `ranch`, while names, prices
 * and quotas come from the config tables in `G.gc`. Buying a mount and renewing the stock send
 * requests from here; ropes are bought through `buyRopes`. None of these functions redraws the
 * page, so a changed record becomes visible through the `studfarm_red` event, on which both lists
 * and the renewal count are filled again.
 */
import { G } from '#core/G';
import { g_skinAtlas } from '#core/resPath';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { session } from '#core/session';
import { Tool } from '#core/Tool';
import { lookVideoAd } from '#core/util/video';
import { vv } from '#core/vv';
import { definePrefab, Prefab } from '#engine';
import {
  Board,
  Button,
  Column,
  Currency,
  Heading,
  Line,
  Note,
  Page,
  Poster,
  Row,
  runTimer,
  setChildren,
  setPrice,
  Stamp,
  Tab,
  Tabs,
} from '#kit';
import { claim } from '#net/claims';
import { request } from '#net/request';
import { itemType } from '#rules/items';
import { brands, type Rope, ropeQuotaKeys, ropes, shopRenewalPrice } from '#rules/lord/ranch';
import {
  Awning,
  ExchangeShop,
  factList,
  nextMidnight,
  type OfferFacts,
  setOffers,
} from '#shared/activity/index';
import { mountQualities } from '#shared/lord/mountQualities';
import { fetchDealer, ranch, type Stall } from './record.ts';
import { buyRopes } from './ropes.ts';

const MA_DAI = 59;

/**
 * The badge floats over the card and is part of the stall from the start; `stalls` switches it on
 * or off at each fill. The price given here is only a placeholder until then.
 */
const stall = new Prefab(['card', 'horse', 'title', 'btn_buy', 'soldOut'], () => (
  <Column name="stall" gap="hair" width={194}>
    <sprite name="card" width={194} height={220}>
      <sprite name="horse" width={164} height={164} y={20} />
      <Line name="title" tone="cream" align="center" y={-78} width={170} />
    </sprite>
    <Button name="btn_buy" size="small" colour="jade" price="free" />
    <Board name="soldOut" floating y={60} angle={9} padding={0}>
      <Stamp tone="strong" angle={0}>已售罄</Stamp>
    </Board>
  </Column>
));

/**
 * The server is asked for a slot of the shop, not for a mount id, though the field is called `id`.
 * A reply with horse data opens the splash of its first mount; a reply without any falls back to
 * the ordinary award popup.
 */
function buyMount(slot: number): void {
  request('BuyAtRanchShop', { id: slot }, ({ award }) => {
    const mount = award.horseData?.at(0);
    if (!mount) return Tool.showAward(award);
    UIManager.showPrefab('prefab/hall/getBuy', (splash) => splash.initGetHeroSkin([mount.sID], true));
  });
}

/**
 * Joins a stall of the record with two tables under the same `id`: `mount` for the looks and
 * `zqstore` for the price. `num` is the stock left, so 0 marks the stall as sold out.
 */
const stalls = factList(stall, (nodes, { id, num, slot }: Stall) => {
  const { name, quality } = G.gc.mount[id];
  const [of, amount] = G.gc.zqstore[id].price;
  const isSold = num <= 0;
  // Card frames are numbered one above the quality: a mount of quality 3 gets `tj4`.
  nodes.card.setSpriteFrame(g_skinAtlas.pzk, `tj${quality + 1}`);
  nodes.horse.setSpriteFrame(g_skinAtlas.wjequip, `mount_${id}`);
  nodes.title.setString(name);
  nodes.soldOut.active = isSold;
  setPrice(nodes.btn_buy, { of, amount, ...isSold && { held: Infinity } });
  // A sold-out stall keeps its place in the list, but its button must not send a purchase.
  nodes.btn_buy.setInteractable(!isSold);
  Tool.setClickEvent(nodes.btn_buy, () => buyMount(slot));
}, { across: 3 });

/**
 * The record counts the purchases that are left, whereas an offer wants those already made, hence
 * the subtraction: a quota of 10 with 4 left gives 6 bought.
 */
function ropeOffer(rope: Rope): OfferFacts {
  const { price, quota } = G.gc.msstore[rope];
  return {
    item: [rope, 1],
    name: G.gc.lassorope[rope].name,
    price: [itemType.yxCoin, price],
    bought: quota - ranch[ropeQuotaKeys[rope]],
    limit: quota,
    buy: (num) => buyRopes(rope, num),
  };
}

/** How many ropes of each kind a horse of each quality takes. */
function ThrowsNeeded() {
  // Both lists come from the tables, and the headings and the cells below them map the same
  // `kinds`, which keeps every number under its own rope. The 190 of padding before the headings
  // equals the picture and the name of a row, 90 + 100.
  const breeds = Object.values(G.gc.lassohorse);
  const kinds = Object.values(G.gc.lassorope);
  const cells = (words: string[]) =>
    words.map((word) => <Note tone="ink" align="center" width={126}>{word}</Note>);
  return (
    <Board name="throwsNeeded" kind="deep" column gap="none">
      <Heading>几索能套住</Heading>
      <Row gap="none" padding={[0, 0, 0, 190]}>{cells(kinds.map(({ name }) => name))}</Row>
      {mountQualities.map(({ name, colour }, index) => {
        // Qualities count from 1 and the index from 0. The first breed of a quality stands for it,
        // and a quality without a breed gets no row.
        const breed = breeds.find(({ quality }) => quality === index + 1);
        return breed && (
          <Row gap="none" height={58}>
            <sprite
              frame={`${g_skinAtlas.wjequip}/mount_${breed.id}`}
              width={90}
              height={88}
              sizing="contain"
            />
            <Line colour={colour} align="center" width={100}>{name}</Line>
            {cells(kinds.map(({ damage }) => `${Math.ceil(breed.hp / damage)}`))}
          </Row>
        );
      })}
    </Board>
  );
}

/**
 * A price of 0 means that the renewal is paid for with a video; both the button and `renewStock`
 * rely on this.
 */
const renewalPrice = () => shopRenewalPrice(session.platformName);

const prefab = definePrefab(
  'prefab/ui/zuoqi/UIHoserShop',
  [
    'btn_back',
    'purses',
    'time',
    'btn_mapai',
    'btn_sheng',
    'horses',
    'ropes',
    'throwsNeeded',
    'renewal',
    'renewals',
    'btn_refresh',
  ],
  () => (
    <Page title="马场商城" purse={[]} gap="small" height={1220}>
      <Poster
        colour="amber"
        general={MA_DAI}
        title="西凉马商"
        words={'套不着的，\n都在我这儿。'}
        timer="time"
      />
      <Tabs>
        <Tab name="btn_mapai">马匹</Tab>
        <Tab name="btn_sheng">道具</Tab>
      </Tabs>
      <Awning />
      <stalls.Piece name="horses" />
      <ExchangeShop name="ropes" />
      <ThrowsNeeded />
      <Row name="renewal">
        <Note name="renewals" grow={1} />
        <Button name="btn_refresh" price={renewalPrice() ? [itemType.yxCoin, renewalPrice()] : 'video'}>
          商城刷新
        </Button>
      </Row>
    </Page>
  ),
);

/** The horse dealer: mounts for brands, ropes for jade. */
export class UI_HoserShop extends UIController {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { nodes } = this;
    this.onTabs({ btn_mapai: () => this.turnTo('horses'), btn_sheng: () => this.turnTo('ropes') });
    this.follow(['studfarm_red'], () => {
      stalls.fill(nodes.horses, ranch.stalls);
      setOffers(nodes.ropes, ropes.map(ropeOffer));
      nodes.renewals.setString(`今日次数:${ranch.horseUpdateNum}/${ranch.shopmaxUpdateNum}`);
    });
    this.follow(['dayChange', 'PushDailyUpdate'], () => runTimer(nodes.time, nextMidnight()));
    // These events fetch the dealer's record anew instead of redrawing, since what the client
    // holds may be outdated by then.
    for (const event of ['ranchDay_change', 'loggedIn'] as const) this.on(event, () => fetchDealer());
    this.onButtons({ btn_refresh: renewStock });
  }

  /**
   * The renewal row belongs to the mounts and the table of throws to the ropes, so each pair is
   * switched together. The purses are rebuilt too: brands pay for mounts, and on the other page
   * they show the ropes held.
   */
  private turnTo(page: 'horses' | 'ropes'): void {
    const { nodes } = this;
    const counted: readonly number[] = page === 'horses' ? brands : ropes;
    nodes.horses.active = nodes.renewal.active = page === 'horses';
    nodes.ropes.active = nodes.throwsNeeded.active = page === 'ropes';
    setChildren(nodes.purses, counted.map((type) => <Currency of={type} />));
  }
}

function renewStock(): void {
  // The count is read before the claim, so that the condition can compare against it: with 3 left
  // at the press, it holds once the record says 2.
  const left = ranch.horseUpdateNum;
  const renew = () => claim('RenewRanchShop', {}, () => ranch.horseUpdateNum < left);
  // The order matters: without renewals left, neither a video nor the jade check may start. The
  // video receives `renew` as a callback, while jade must suffice before the claim is sent.
  if (left <= 0) vv.configMgr.addTips('次数已用完，请明天再来吧');
  else if (!renewalPrice()) lookVideoAd('每日视频领取', renew);
  else if (Tool.isEnough([itemType.yxCoin, renewalPrice()], true)) renew();
}
