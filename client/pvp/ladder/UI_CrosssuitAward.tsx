/*
 * Shows the rewards for the daily and the season settlement on two tabs, together with the
 * player's own rank and what it earns. The window's data is that rank, and both tabs are filled by
 * one draw method from the entries of pages. When the countdown of the open tab ends, the ranking
 * is fetched, the new rank replaces the data and the same tab is drawn again.
 */
import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { countDown } from '#core/util/countdown';
import { definePrefab } from '#engine';
import { Awards, Board, Centre, Column, Line, Note, Page, Row, setAwards, Tab, Tabs, Timer } from '#kit';
import { refresh } from '#net/request';
import { nextMidnight } from '#shared/activity/index';
import { RankRewards, rewardFor, setRankRewards } from '#shared/ranks/index';
import { seasonEnd } from './record.ts';

/**
 * The ends are kept as functions and called at each draw. A stored value would still name the old
 * end after the countdown has run out.
 */
const pages = {
  btn_daily: { span: '每日', table: 'kfdaily', until: nextMidnight },
  btn_season: { span: '赛季', table: 'kfrankin', until: seasonEnd },
} as const;

const prefab = definePrefab(
  'prefab/ui/crosssuit/UICrosssuitAward',
  ['btn_daily', 'btn_season', 'time', 'ownRank', 'ownReward', 'when', 'rewards'],
  () => (
    <Page title="排名奖励" gap="small">
      <Tabs>
        <Tab name="btn_daily">每日结算</Tab>
        <Tab name="btn_season">赛季结算</Tab>
      </Tabs>
      <Centre>
        <Timer name="time" />
      </Centre>
      <Board kind="chosen" height={200}>
        <Column width={190} gap="hair">
          <Line tone="soft" align="center">当前排名</Line>
          <Line name="ownRank" size="title" tone="strong" align="center" />
        </Column>
        <Column grow={1} gap="hair">
          <Line tone="soft" align="center">当前排名奖励:</Line>
          <Awards name="ownReward" height={96} />
          <Note name="when" align="center" />
        </Column>
      </Board>
      <Row padding={[0, 20]}>
        <Line tone="soft" align="center" width={140}>排名</Line>
        <Line tone="soft" align="center" width={312}>奖励</Line>
      </Row>
      <RankRewards name="rewards" />
    </Page>
  ),
);

/** What each rank earns at the two settlements. It opens with the player's rank. */
export class UI_CrosssuitAward extends UIController<number> {
  readonly prefab = prefab;
  /**
   * Remembers the open tab, so that a reply redraws the tab that is open when it arrives, even if
   * the player has switched since the request.
   */
  private page: keyof typeof pages = 'btn_daily';

  protected override onCreated(): void {
    this.onTabs({ btn_daily: () => this.draw('btn_daily'), btn_season: () => this.draw('btn_season') });
  }

  private draw(page: keyof typeof pages): void {
    const { nodes, data: rank } = this;
    // The page is stored in the same step in which its settings are looked up, so the two can't
    // differ.
    const { span, table, until } = pages[this.page = page];
    const rows = Object.values(G.gc[table]).map(({ ranking, reward }) => ({ list: ranking, reward }));
    // Rank 0 means that the player isn't ranked, so the text takes the place of the number.
    nodes.ownRank.setString(rank || '未上榜');
    nodes.when.setString(`${span}结算后下发`);
    // A rank that no row covers gives an empty reward list, which also clears what the previous
    // tab showed.
    setAwards(nodes.ownReward, rewardFor(rows, rank)?.reward ?? []);
    setRankRewards(nodes.rewards, rows, rank);
    countDown(nodes.time, { until: until(), text: '结束倒计时: {1}', ended: () => this.fetch() });
  }

  private fetch(): void {
    refresh(
      'LadderRanking',
      {},
      this.whileOpen(({ selfRanking }) => {
        // The new rank must be stored before drawing, because draw reads it from the data.
        this.data = selfRanking;
        this.draw(this.page);
      }),
    );
  }
}
