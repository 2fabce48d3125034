import { g_DataMgr } from '#core/g_DataMgr';
import { showPurchase } from '#core/rewards/showPurchase';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import {
  Amount,
  Button,
  Column,
  Keeper,
  Line,
  Note,
  Poster,
  RoundButton,
  Row,
  Segment,
  Segments,
  setPrice,
  Stamp,
} from '#kit';
import { isUnclaimed } from '#rules/store';
import { type FundKind, fundKinds, fundTiers } from '#rules/tables';
import { scrollToTask, setTasksInOrder, TaskList } from '#shared/activity/index';
import { shops } from './record.ts';
import { ShopPage } from './ShopPage.ts';

const looks = {
  fund: { button: 'btn_chicken', name: '鸡魂币', colour: 'plum', words: '鸡生蛋，蛋生鸡。\n这就叫复利。' },
  cutter: {
    button: 'btn_zijin',
    name: '紫金陨铁',
    colour: 'blue',
    words: '天上不掉馅饼，\n只掉陨铁。戴好头盔。',
  },
  strengthen: {
    button: 'btn_strong',
    name: '强化石',
    colour: 'jade',
    words: '本金坚如磐石，\n因为它就是石头。',
  },
} as const;

/** `jjbyn_buy` buys the tier, and `jjbyn_ygm` says that it is bought. */
const prefab = definePrefab(
  'prefab/ui/shop/ViewFundMall',
  [
    'btn_chicken',
    'btn_zijin',
    'btn_strong',
    'heads',
    'btn_left',
    'btn_right',
    'tier',
    'total',
    'jjbyn_buy',
    'jjbyn_ygm',
    'rows',
  ],
  () => (
    <Column width={608} gap="small" stretch>
      <Segments>
        {fundKinds.map((kind) => <Segment name={looks[kind].button} red="red">{looks[kind].name}</Segment>)}
      </Segments>
      <node name="heads" height={184}>
        {fundKinds.map((kind) => (
          <Poster
            name={`top_${kind}`}
            title={`${looks[kind].name}基金`}
            colour={looks[kind].colour}
            words={looks[kind].words}
          >
            <Keeper frame={`store/banker_${kind}`} y={-88} />
          </Poster>
        ))}
      </node>
      <Row height={88}>
        <RoundButton name="btn_left" sign="back" />
        <Column gap="none" grow={1}>
          <Line name="tier" tone="strong" align="center" />
          <Row gap="hair" justify="center">
            <Note>共可领</Note>
            <Amount name="total" />
          </Row>
        </Column>
        <RoundButton name="btn_right" sign="next" />
        <node width={180} height={88}>
          <Button name="jjbyn_buy" size="small" width={172} />
          <Stamp name="jjbyn_ygm">已购买</Stamp>
        </node>
      </Row>
      <TaskList name="rows" />
    </Column>
  ),
);

/** The three funds, one tier at a time. */
export class View_FundMall extends ShopPage {
  readonly prefab = prefab;
  private kind: FundKind = 'fund';
  private tier = 1;

  protected override onCreated(): void {
    const { nodes } = this;
    const show = (kind: FundKind) => () => this.turnTo(kind, 1);
    this.onTabs({ btn_chicken: show('fund'), btn_zijin: show('cutter'), btn_strong: show('strengthen') });
    for (const kind of fundKinds)
      this.onRedEvent(nodes[looks[kind].button].nameMap().red, () => shops.checkFundRed(kind), [
        'FundChange',
      ]);
    for (const arrow of [nodes.btn_left, nodes.btn_right]) Tool.setBreathingAnim(arrow);
    this.onButtons({
      btn_left: () => this.turnTo(this.kind, this.tier - 1),
      btn_right: () => this.turnTo(this.kind, this.tier + 1),
      jjbyn_buy: () => shops.buyFund(this.kind, this.tier, () => showPurchase('超值基金')),
    });
    this.follow(['FundChange'], this.draw);
  }

  private turnTo(kind: FundKind, tier: number): void {
    if (tier < 1) return vv.configMgr.addTips('已到达第一页');
    if (tier > fundTiers.length) return vv.configMgr.addTips('敬请期待');
    this.kind = kind;
    this.tier = tier;
    this.draw();
    scrollToTask(this.nodes.rows, 0);
  }

  private draw(): void {
    const { nodes, kind, tier } = this;
    const rows = Object.values(vv.gameMgr[kind][tier]);
    const record = shops.getCoinFundByType(kind)[tier - 1];
    const isBought = record > 0;
    for (const head of nodes.heads.children) head.active = head.name === `top_${kind}`;
    nodes.tier.setString(`(第${tier}档)`);
    setPrice(nodes.total, [rows[0].propType, rows.reduce((sum, { reward: [, count] }) => sum + count, 0)]);
    nodes.jjbyn_buy.active = !isBought;
    nodes.jjbyn_buy.setString(rows[0].PriceShows);
    nodes.jjbyn_ygm.active = isBought;
    setTasksInOrder(
      nodes.rows,
      rows.map(({ id, level, reward }) => ({
        text: `通过第${level}关`,
        progress: g_DataMgr.pinfo.gkNum,
        target: level,
        reward: [reward],
        locked: !isBought,
        taken: isBought && g_DataMgr.pinfo.gkNum >= level && !isUnclaimed(record, id),
        waiting: isBought || g_DataMgr.pinfo.gkNum < level ? '未完成' : '未购买',
        cheer: '任务已完成点击即可领取奖励',
        claim: () => shops.toGetValueFund(kind, tier, id, ({ award }) => Tool.showAward(award)),
      })),
    );
  }
}
