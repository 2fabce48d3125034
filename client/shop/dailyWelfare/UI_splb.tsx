import { BaseUI } from '#core/screens/BaseUI';
import { vv } from '#core/vv';
import { definePrefab, tween } from '#engine';
import {
  Bubble,
  Button,
  Buttons,
  emphasised,
  Heading,
  Keeper,
  Note,
  Page,
  popIn,
  Showcase,
  Tab,
  Tabs,
} from '#kit';
import { purchase } from '#platform/purchase';
import { goodsTypes } from '#rules/goods';
import { welfareSlots } from '#rules/welfare';
import { Prizes, setPrizes, splb } from '#shared/welfare/index';

const TIER_HEIGHT = 36;
const STOVE_Y = -116;

/** What the seller says, by the number of tiers that are bought. */
const patter = [
  '刚出笼的福利！\n*从上往下*吃。',
  '一笼哪够？\n下面这笼*馅更大*。',
  '客官好胃口！',
  '放心，\n*不是鸡肉馅*的。',
  '隔壁张飞\n也才吃了四笼。',
  '要不要\n松一松腰带？',
  '最后一笼，\n*压锅底*的宝贝。',
  '连笼屉都舔干净了。\n*明早*再来！',
];

// dprint-ignore
const names = ['btn_jblb', 'btn_hblb', 'btn_qhlb', 'steamers', 'lid', 'words', 'tier', 'prizes', 'btn_buy'] as const;

const prefab = definePrefab('prefab/ui/hallUI/UIsplb', names, () => (
  <Page title="每日福利" lively height="fit">
    <Showcase picture="image/welfare/kitchen">
      <Keeper frame="dailyWelfare/cook" x={-170} y={-188} />
      <node name="steamers" x={170}>
        {welfareSlots(1).map((_, tier, { length }) => (
          <sprite
            frame="dailyWelfare/steamer"
            y={STOVE_Y + (length - 1 - tier) * TIER_HEIGHT}
            zIndex={-tier}
          />
        ))}
      </node>
      <sprite name="lid" frame="dailyWelfare/lid" x={170} y={STOVE_Y + 7 * TIER_HEIGHT} />
      <Bubble name="words" tail="below" width={270} x={-130} y={108} />
    </Showcase>
    <Tabs>
      <Tab name="btn_jblb">金币福利</Tab>
      <Tab name="btn_hblb">魂币福利</Tab>
      <Tab name="btn_qhlb">强化福利</Tab>
    </Tabs>
    <Heading name="tier" />
    <Prizes name="prizes" />
    <Buttons>
      <Button name="btn_buy" size="large" />
    </Buttons>
    <Note align="center">每日限购1次</Note>
  </Page>
));

/** A stall with a stack of seven steamers, one for each tier; the stack shrinks as they are bought. */
export class UI_splb extends BaseUI {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;
  private tab = 1;

  protected override onCreated(): void {
    const showTab = (tab: number) => () => {
      this.tab = tab;
      this.draw();
    };
    this.onTabs({ btn_jblb: showTab(1), btn_hblb: showTab(2), btn_qhlb: showTab(3) });
    this.follow(['splb_change'], this.draw);
    popIn(this.nodes.words, 0.1);
  }

  private draw(): void {
    const { nodes } = this;
    const slots = welfareSlots(this.tab);
    const left = slots.filter((slot) => !splb.dailyWelfare[slot]);
    const { id, name, reward, showPrice } = vv.gameMgr.dailytv[(left[0] ?? slots[slots.length - 1]) - 1];
    nodes.tier.setString(name);
    setPrizes(nodes.prizes, reward);
    nodes.btn_buy.setString(left.length ? showPrice : '已购买');
    nodes.btn_buy.setInteractable(left.length > 0);
    nodes.words.setString(emphasised(patter[slots.length - left.length]));

    const top = STOVE_Y + left.length * TIER_HEIGHT;
    for (const steamer of nodes.steamers.children) steamer.active = steamer.y < top;
    nodes.lid.stopAllActions();
    tween(nodes.lid).to(0.3, { y: top }, 'backOut').start();
    this.onButtons({ btn_buy: () => this.buy(id) });
  }

  private buy(slot: number): void {
    purchase(goodsTypes.dailyWelfare, slot, ({ award }) =>
      this.reveal(award, (done) => {
        vv.gameMgr.playEffect('sound/steamer');
        this.scheduleOnce(done, 0.4);
      }));
  }
}
