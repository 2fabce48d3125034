import { countDown } from '#core/util/countdown';
import type { CustomPackRow } from '#content/tables/shop/customPacks';
import { G } from '#core/G';
import { BaseUI } from '#core/screens/BaseUI';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { emphasised, Keeper, Page, Poster, Speech, Tab, Tabs } from '#kit';
import { request } from '#net/request';
import { purchase } from '#platform/purchase';
import { goodsTypes } from '#rules/goods';
import { itemType } from '#rules/items';
import { REBATE_TYPE } from '#rules/welfare';
import { nextMonday, roughly, setTasksInOrder, showReplyAward, TaskList } from '#shared/activity/index';
import { type CustomPackFacts, CustomPackList, setCustomPacks } from './CustomPackList.tsx';
import { customBox } from './record.ts';
import { UI_customChoice } from './UI_customChoice.tsx';

// dprint-ignore
const names = ['poster', 'timeLb', 'btn_type1', 'btn_type2', 'typeRedA', 'typeRedB', 'packs', 'rebates', 'advice'] as const;

const prefab = definePrefab('prefab/ui/customBox/UIcustomBox', names, () => (
  <Page title="定制礼包" purse={[itemType.voucher, itemType.yxCoin]} gap="small">
    <Poster name="poster" colour="rose" title="自选鸳鸯锅" timer="timeLb">
      <Keeper frame="customPacks/waiter" x={-12} y={-100} />
    </Poster>
    <Tabs>
      <Tab name="btn_type1" red="typeRedA">定制礼包</Tab>
      <Tab name="btn_type2" red="typeRedB">达标返利</Tab>
    </Tabs>
    <CustomPackList name="packs" />
    <TaskList name="rebates" />
    <Speech name="advice" general={30} />
  </Page>
));

export class UI_customBox extends BaseUI {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;
  /** The positions of the offers that were confirmed in this window, by pack. */
  private readonly picks: Partial<Record<number, (number | undefined)[]>> = {};

  protected override onCreated(): void {
    const { nodes } = this;
    nodes.advice.setString(emphasised('返利*每周刷新*，达标了记得来领。'));
    const showPage = (isPacks: boolean, words: string) => () => {
      nodes.packs.active = isPacks;
      nodes.rebates.active = nodes.advice.active = !isPacks;
      nodes.poster.setString(words);
      this.draw();
    };
    this.onTabs({
      btn_type1: showPage(true, '锅底固定，涮菜自选两样。\n本店不涮鸡。'),
      btn_type2: showPage(false, '积分攒够了，\n本店就返利。'),
    });
    this.follow(['customBox_change'], this.draw);
    countDown(nodes.timeLb, {
      ...roughly,
      until: nextMonday(),
      text: '返利刷新：<color=#EEFF5B>{1}</color>',
      ended: () => this.hide(),
    });
  }

  private draw(): void {
    const { nodes } = this;
    nodes.typeRedA.active = customBox.hasFreePack();
    nodes.typeRedB.active = customBox.setTaskRed();
    if (nodes.packs.active)
      return setCustomPacks(
        nodes.packs,
        Object.values(G.gc.customizePacks).map((pack) => this.factsOf(pack)),
      );
    setTasksInOrder(
      nodes.rebates,
      vv.gameMgr.purposeWeek.map(({ id, content, value, reward }) => {
        const claim = () => request('RebateAward', { type: REBATE_TYPE, taskId: id }, showReplyAward);
        const { num = 0, hasTaken = false } = customBox.weekTaskTaken[id] ?? {};
        return {
          text: content,
          progress: num,
          target: value,
          taken: hasTaken,
          reward,
          cheer: '点击即可领取',
          claim,
          tapped: claim,
        };
      }),
    );
  }

  private factsOf(pack: CustomPackRow): CustomPackFacts {
    const picks = this.picks[pack.id] ??= [];
    const pick = (slot: number) =>
      UI_customChoice.show({
        offers: [pack.RewardSet1, pack.RewardSet2][slot],
        confirm: this.whileOpen((position: number) => {
          picks[slot] = position;
          vv.gameMgr.playEffect('sound/plop');
          this.draw();
        }),
      });
    const times = customBox.timesOf(pack.id);
    return {
      pack,
      times,
      picks: times > 0 ? customBox.payBox[pack.id]?.choice ?? [] : picks,
      pick,
      buy: () => buy(pack, picks),
    };
  }
}

function buy({ id, price }: CustomPackRow, [first, second]: (number | undefined)[]): void {
  if (first === undefined || second === undefined) return vv.configMgr.addTips('请先选择奖励');
  request(
    'ChooseCustomPack',
    { id, customizeSet: [first, second] },
    () => purchase(goodsTypes.customPack, id, showReplyAward, price),
  );
}
