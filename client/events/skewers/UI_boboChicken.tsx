import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import { g_getBigNumAbb } from '#core/util/text';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import {
  Board,
  Button,
  Buttons,
  Centre,
  Check,
  Column,
  heldOf,
  ItemCell,
  Line,
  Note,
  ScenePage,
  SideButton,
  Spring,
  Timer,
} from '#kit';
import { request } from '#net/request';
import { itemType } from '#rules/items';
import { skewerGrandPrizes } from '#rules/skewers';
import { EventScreen, packWindow, playToy, toTheSecond } from '#shared/activity/index';
import { rankWindow } from '#shared/ranks/index';
import { boboChicken } from './Data_boboChicken.ts';

const RULES_PAGE = 11, STALL_PUPPET = 'skeleton_data/boboji', COUPON = itemType.coupon;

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
  fetch: (done) => request('SkewerRank', {}, done),
  ownScore: () => boboChicken.record.bunches,
  rewards: () => boboChicken.rankRewards(),
});

const Stall = () => (
  <sprite frame="image/skewers/stall">
    <puppet name="boboji" path={STALL_PUPPET} y={-190} />
  </sprite>
);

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
    <ScenePage title="欢乐钵钵鸡" scene={<Stall />} purse={[COUPON]} help="btn_explain" gap="small">
      <Centre>
        <Timer name="time" />
      </Centre>
      <Spring />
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
      <Centre>
        <Check name="btn_jump" mark="duigou" tone="cream">跳过动画</Check>
      </Centre>
      <Buttons>
        <Button name="btn_fiveShot" size="large" colour="jade" price={[COUPON, 1]}>来一串</Button>
        <Button name="btn_tenShot" size="large" price={[COUPON, 10]}>来十串</Button>
      </Buttons>
    </ScenePage>
  ),
);

/** The stall at the night market. */
export class UI_boboChicken extends EventScreen {
  readonly prefab = prefab;
  protected readonly event = boboChicken;
  protected override readonly music = 'sound/boboji';

  protected override getRes(): string[] {
    return [STALL_PUPPET];
  }

  protected override onCreated(): void {
    const { boboji, time, label_longZhu, btn_jump } = this.nodes;
    playToy(boboji, 'appear', 'loop');
    this.follow([boboChicken.change], () => {
      label_longZhu.setString(g_getBigNumAbb(boboChicken.record.bunches));
    });
    this.bindSkip(btn_jump);
    this.onButtons({
      btn_fiveShot: () => this.eat(1),
      btn_tenShot: () => this.eat(10),
      btn_ceremony: () => UI_boboPack.show(),
      btn_rank: () => UI_boboRank.open(),
      btn_explain: () => UI_Wanfa.show(RULES_PAGE),
      btn_back: () => this.isPlaying || this.hide(),
    });
    this.countDown(time, toTheSecond);
  }

  private eat(times: 1 | 10): void {
    if (this.isPlaying) return;
    if (heldOf(COUPON) < times) {
      vv.configMgr.addTips('美食券不足');
      return void UI_boboPack.show();
    }
    request('EatSkewers', { times }, ({ award }) => this.revealDraw(award, this.nodes.boboji, times));
  }
}
