/*
 * Shows the skewer event as a screen with a night stall, two draw buttons, a pack window and a
 * ranking. A draw button hands 1 or 10 to the inherited `draw`; `request` sends the call and
 * `refuse` answers a lack of coupons. The count of skewers lives in `boboChicken.record`, which
 * the label, the ranking and the packs read, so a reply changes the record first and the views
 * follow its change event.
 */
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Board, Column, ItemCell, Line, Note, SideButton } from '#kit';
import { refresh, request } from '#net/request';
import { itemType } from '#rules/items';
import { skewerGrandPrizes } from '#rules/skewers';
import {
  type Drawn,
  DrawPage,
  DrawScreen,
  type DrawTimes,
  packWindow,
  toTheSecond,
} from '#shared/activity/index';
import { rankWindow } from '#shared/ranks/index';
import { boboChicken } from './record.ts';

const RULES_PAGE = 11;
const STALL_PUPPET = 'skeleton_data/boboji';
const COUPON = itemType.coupon;

const UI_boboPack = packWindow({
  path: 'prefab/ui/boboChicken/UIboboPack',
  title: '啵啵鸡礼包',
  poster: { colour: 'red', general: 36, title: '微辣起步', words: '在我们南中，\n这个叫清汤。' },
  purse: [COUPON],
  facts: () => boboChicken.packs(),
  events: [boboChicken.change],
});

const UI_boboRank = rankWindow({
  path: 'prefab/ui/boboChicken/UIboboRank',
  title: '大胃王榜',
  colour: 'amber',
  unit: '串',
  note: '本服排名，奖励在活动结束后通过邮件发放',
  fetch: (done) => refresh('SkewerRank', {}, done),
  // The player's own score comes from the local record, while the list of the others comes from
  // the server's reply.
  ownScore: () => boboChicken.record.bunches,
  rewards: () => boboChicken.rankRewards(),
});

const Stall = () => (
  <sprite frame="image/skewers/stall">
    <puppet name="boboji" path={STALL_PUPPET} y={-190} />
  </sprite>
);

/**
 * These names are the ones that `onCreated` takes from `this.nodes` and `onButtons` binds, so a
 * renamed node has to change here, in the page and in the class.
 */
const prefab = definePrefab(
  'prefab/ui/boboChicken/UIboboChicken',
  [
    'boboji',
    'time',
    'label_longZhu',
    'btn_fiveShot',
    'btn_tenShot',
    'btn_jump',
    'btn_ceremony',
    'btn_rank',
    'btn_explain',
    'btn_back',
  ],
  () => (
    <DrawPage
      title="欢乐钵钵鸡"
      scene={<Stall />}
      help="btn_explain"
      timer="time"
      coin={COUPON}
      one={{ name: 'btn_fiveShot', words: '来一串' }}
      ten={{ name: 'btn_tenShot', words: '来十串' }}
    >
      <Board height={132} gap="medium">
        <Column gap="none" grow={1}>
          <Note>已吃串数</Note>
          <Line name="label_longZhu" size="title" tone="strong" />
        </Column>
        <Line tone="strong">大奖</Line>
        {skewerGrandPrizes.map((prize) => <ItemCell size="small" item={prize} />)}
        <SideButton name="btn_rank" icon="rank">排行</SideButton>
        <SideButton name="btn_ceremony" icon="gift">礼包</SideButton>
      </Board>
    </DrawPage>
  ),
);

/** The stall at the night market. */
export class UI_boboChicken extends DrawScreen {
  readonly prefab = prefab;
  protected readonly event = boboChicken;
  protected override readonly music = 'sound/boboji';
  protected readonly coin = COUPON;

  protected override getRes(): string[] {
    return [STALL_PUPPET];
  }

  protected override onCreated(): void {
    const { boboji, time, label_longZhu, btn_jump } = this.nodes;
    this.setToy(boboji);
    // `bunches` grows by the coupons of each `EatSkewers` reply. A draw of ten on an empty count
    // makes it 10, and the label is rewritten by the event, not by the draw.
    this.follow([boboChicken.change], () => {
      label_longZhu.setString(g_getBigNumAbb(boboChicken.record.bunches));
    });
    this.bindSkip(btn_jump);
    this.onButtons({
      btn_fiveShot: () => this.draw(1),
      btn_tenShot: () => this.draw(10),
      btn_ceremony: () => UI_boboPack.show(),
      btn_rank: () => UI_boboRank.open(this),
      btn_explain: () => UI_Wanfa.show(RULES_PAGE),
    });
    this.countDown(time, toTheSecond);
  }

  /**
   * Only the call and its callback belong here. The record's own `EatSkewers` handler adds the
   * skewers, so adding them here too would count them twice.
   */
  protected request(times: DrawTimes, drawn: Drawn): void {
    request('EatSkewers', { times }, drawn);
  }

  protected refuse(): void {
    vv.configMgr.addTips('美食券不足');
    UI_boboPack.show();
  }
}
