import { UI_Alert } from '#core/dialogs/UI_Alert';
import { G } from '#core/G';
import { showPurchase } from '#core/rewards/showPurchase';
import { UIController } from '#core/screens/UIController';
import { vv } from '#core/vv';
import { definePrefab } from '#engine';
import { Awards, Board, Line, moneyText, Page, Poster, Prose, setAwards } from '#kit';
import { refresh, request } from '#net/request';
import { purchase } from '#platform/purchase';
import { claimState } from '#rules/claims';
import { bountyGoods } from '#rules/invasion';
import { secondsADay } from '#rules/time';
import { Pass, setPass, showReplyAward, statedClaims } from '#shared/activity/index';
import { invasion } from './record.ts';

const TITLE = '悬赏令';
const MILESTONE_EVERY = 10;

const prefab = definePrefab(
  'prefab/pk/UIxsl',
  ['btn_rules', 'time', 'pass', 'goal', 'goalFree', 'goalPaid'],
  () => (
    <Page title={TITLE} help="btn_rules" gap="small">
      <Poster colour="red" title="重金悬赏" words="活要见鸡，死要见鸡腿。" timer="time">
        <sprite frame="image/yjrq/wanted" width={190} height={190} angle={6} />
      </Poster>
      <Board kind="deep" height={112}>
        <Awards name="goalFree" size="tiny" width={110} />
        <Line name="goal" size="headline" tone="strong" align="center" grow={1} />
        <Awards name="goalPaid" size="tiny" width={180} />
      </Board>
      <Pass name="pass" />
      <Prose align="center">Ps：购买悬赏令可额外获得15级悬赏令经验，解锁后达到30级可领取神话武将大奖</Prose>
    </Page>
  ),
);

/** The bounty pass (悬赏令). */
export class UIxsl extends UIController {
  readonly prefab = prefab;

  protected override onCreated(): void {
    this.follow(['bountyPass_change'], this.draw);
    for (const event of ['PushDailyUpdate', 'loggedIn'] as const)
      this.on(event, () => refresh('BountyPass'));
    this.schedule(this.drawDays, 1);
    this.onButtons({
      btn_rules: () =>
        UI_Alert.show({
          title: '悬赏令经验',
          content: '野外boss伤害目标奖励可获得<br/>野外boss击杀奖励可获得',
        }),
    });
  }

  private drawDays(): void {
    const days = Math.floor(Math.abs(invasion.endTime - G.time) / secondsADay);
    this.nodes.time.setString(`倒计时：${days}天`);
  }

  private draw(): void {
    const { nodes } = this;
    const rows = vv.gameMgr.xslAward;
    const { battlePassOne, battlePassTwo } = invasion;
    const grade = Math.min(Math.max(1, invasion.bossPassLv), rows.length);
    const goal = rows.find(({ id }) => id % MILESTONE_EVERY === 0 && id >= grade) ?? rows[rows.length - 1];
    const isWaiting = (_row: unknown, index: number) =>
      [battlePassOne, battlePassTwo].some((states) => states[index] === claimState.ready);
    this.drawDays();
    nodes.goal.setString(`${goal.id}级大奖`);
    setAwards(nodes.goalFree, [goal.Normal]);
    setAwards(nodes.goalPaid, goal.Luxury);
    setPass(nodes.pass, {
      colour: 'red',
      grade,
      points: invasion.bossPassExp,
      goal: rows[grade - 1].ex,
      from: 0,
      opensAt: Math.max(1, rows.findIndex(isWaiting) + 1),
      rewards: rows.map(({ Normal, Luxury }) => ({ simpleReward: [Normal], seniorReward: Luxury })),
      ...statedClaims(battlePassOne, battlePassTwo),
      price: moneyText(bountyGoods.fen),
      buy: () => purchase(bountyGoods.type, bountyGoods.id, () => showPurchase(TITLE)),
      claim: (lv, lane) =>
        request('ClaimBountyPass', { id: lane === 'simpleReward' ? 1 : 2, lv }, showReplyAward),
    });
  }
}
