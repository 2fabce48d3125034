/*
 * Shows what arena places and tiers pay, under three tabs. The day and season tabs share one page,
 * which `drawRanks` rebuilds from two fields, `isSeason` and `tier`; the tab and segment handlers
 * set a field and then redraw. The tiers tab shows a list of its own, filled from the claim states
 * in `jjcData` whenever `arena_change` is followed. A claim goes to the server as a request.
 */
import type { ArenaTierRow } from '#content/tables/pvp/arena';
import { G } from '#core/G';
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { vv } from '#core/vv';
import { definePrefab, Prefab } from '#engine';
import {
  Awards,
  Board,
  Button,
  Centre,
  Column,
  Line,
  Note,
  Page,
  Segment,
  Segments,
  setAwards,
  setBoard,
  Stamp,
  Tab,
  Tabs,
  Timer,
} from '#kit';
import { request } from '#net/request';
import { rewardOfTier } from '#rules/arena';
import { claimState } from '#rules/claims';
import { factList, nextMidnight, showReplyAward } from '#shared/activity/index';
import { getTier } from '#shared/duels/index';
import { RankRewards, rewardFor, setRankRewards } from '#shared/ranks/index';
import { type ArenaData, hasTierReward, jjcData } from './record.ts';
import { daysUntil } from './seasons.ts';

/**
 * The order matters: index + 1 is the tier's number, and each button is paired by index with an
 * entry of `gradeList`. A seventh grade would find no name here.
 */
const tierButtons = ['tier1', 'tier2', 'tier3', 'tier4', 'tier5', 'tier6'] as const;

/**
 * The two buttons and the stamp share one place at the right, so whoever fills the row must leave
 * just one of them active.
 */
const tierRow = new Prefab(['emblem', 'tierName', 'reward', 'btn_lq', 'btn_wdc', 'ylq'], () => (
  <Board name="tierRow" height={188} padding={[8, 16, 8, 12]}>
    <Column gap="none" width={104} align="center">
      <sprite name="emblem" width={100} height={100} />
      <Line name="tierName" align="center" />
    </Column>
    <Awards name="reward" justify="start" grow={1} gap="hair" />
    <node width={140} height={76}>
      <Button name="btn_lq" size="small" colour="jade" width={140}>领取</Button>
      <Button name="btn_wdc" size="small" colour="grey" width={140}>未达成</Button>
      <Stamp name="ylq">已领取</Stamp>
    </node>
  </Board>
));

const tierList = factList(tierRow, (nodes, { name, beas, integral }: ArenaTierRow) => {
  // `beas` counts from 1 and `rankAward` from 0. A tier without an entry counts as locked.
  const state = jjcData().rankAward[beas - 1] ?? claimState.locked;
  // The state itself is the index, so the numbers in `claimState` must keep this order: locked is
  // plain, ready is chosen, taken is done.
  setBoard(nodes.cell, (['plain', 'chosen', 'done'] as const)[state]);
  nodes.emblem.setSpriteFrame('duel', `tier_${beas}`);
  nodes.tierName.setString(name);
  setAwards(nodes.reward, rewardOfTier(vv.gameMgr.dwAward[0], beas));
  nodes.btn_wdc.active = state === claimState.locked;
  nodes.btn_lq.active = state === claimState.ready;
  nodes.ylq.active = state === claimState.taken;
  Tool.setClickEvent(nodes.btn_wdc, () => vv.configMgr.addTips(`胜点达到${integral}可领取`));
  // The reply's award is shown, but the row isn't touched here; it changes when `arena_change`
  // fills the list again.
  Tool.setClickEvent(nodes.btn_lq, () => request('GetSeasonAward', { id: beas }, showReplyAward));
});

const names = [
  'btn_day',
  'btn_season',
  'btn_tiers',
  'tiersRed',
  'rankPage',
  ...tierButtons,
  'shownTier',
  'rule',
  'time',
  'rewards',
  'own',
  'ownRank',
  'ownReward',
  'note',
  'tiers',
] as const;

const prefab = definePrefab('prefab/uipre/UIjjcAward', names, () => (
  <Page title="竞技场奖励" gap="small">
    <Tabs>
      <Tab name="btn_day">今日奖励</Tab>
      <Tab name="btn_season">赛季奖励</Tab>
      <Tab name="btn_tiers" red="tiersRed">段位奖励</Tab>
    </Tabs>
    <Column name="rankPage" gap="small" grow={1}>
      <Segments>
        {vv.gameMgr.grading.gradeList.map(({ name }, index) => (
          <Segment name={tierButtons[index]}>{`${name}场`}</Segment>
        ))}
      </Segments>
      <Board kind="deep" padding={[4, 12]}>
        <sprite name="shownTier" width={112} height={112} />
        <Column gap="hair" grow={1}>
          <Note name="rule" align="center" />
          <Centre>
            <Timer name="time" />
          </Centre>
        </Column>
      </Board>
      <RankRewards name="rewards" />
      <Board name="own" kind="chosen" height={128}>
        <Column gap="none" grow={1}>
          <Note>当前竞技场排名</Note>
          <Line name="ownRank" size="headline" tone="strong" />
          <Note>保持排名可获得奖励</Note>
        </Column>
        <Awards name="ownReward" />
      </Board>
      <Note name="note" align="center">(天子令立即发放，其余奖励0点时通过邮件发放)</Note>
    </Column>
    <tierList.Piece name="tiers" />
  </Page>
));

/** What the places of each tier win by day and by season, and the rewards for reaching a tier. */
export class UIjjcAward extends BaseUI<ArenaData> {
  readonly prefab = prefab;
  private isSeason = false;
  /**
   * Counts from 1 like `beas`, not from 0 like the buttons.
   */
  private tier = 1;

  protected override onCreated(): void {
    const { nodes } = this;
    // Makes the handler of a tab. The tiers tab also sets `isSeason` to false and redraws the rank
    // page, though that is hidden by then.
    const page = (shown: 'day' | 'season' | 'tiers') => () => {
      nodes.tiers.active = shown === 'tiers';
      nodes.rankPage.active = !nodes.tiers.active;
      this.isSeason = shown === 'season';
      this.drawRanks();
    };
    const column = (index: number) => () => {
      this.tier = index + 1;
      this.drawRanks();
    };
    const columns: object = Object.fromEntries(tierButtons.map((name, index) => [name, column(index)]));
    // Names the button of the player's own tier: `beas` 3 gives index 2, which is 'tier3'.
    this.onTabs(columns, tierButtons[getTier(this.data.score).beas - 1]);
    this.onTabs({ btn_day: page('day'), btn_season: page('season'), btn_tiers: page('tiers') });
    this.onRedEvent(nodes.tiersRed, hasTierReward, ['arena_change']);
    // No other line fills the tier list, so whatever changes a claim state has to raise this event
    // to be seen.
    this.follow(['arena_change'], () => tierList.fill(nodes.tiers, vv.gameMgr.grading.gradeList));
    this.schedule(this.drawCountdown, 1);
  }

  /**
   * Redraws the rank page for the chosen tier and period. The player's own board appears just for
   * his own tier, since `myRank` is his place within that.
   */
  private drawRanks(): void {
    const { nodes, tier, isSeason, data: { score, myRank } } = this;
    const isOwnTier = tier === getTier(score).beas;
    // Each row covers a range of places and holds the rewards of all tiers, from which the chosen
    // tier's is taken.
    const rows = vv.gameMgr[isSeason ? 'seasonAward' : 'everydayAward']
      .map((row) => ({ list: row.ranking, reward: rewardOfTier(row, tier) }));
    // Looked up before the rows without a reward are dropped, so a place that pays nothing in this
    // tier is still told by its number. A place outside every row gives undefined, and the board
    // then says that there is no rank.
    const own = rewardFor(rows, myRank);
    nodes.shownTier.setSpriteFrame('duel', `tier_${tier}`);
    nodes.rule.setString(
      isSeason ? '赛季奖励：根据赛季排名获得对应奖励' : '今日奖励：根据每日排名获得对应奖励',
    );
    // For another tier 0 is passed, because `myRank` would point at a place there that isn't his.
    setRankRewards(nodes.rewards, rows.filter(({ reward }) => reward.length > 0), isOwnTier ? myRank : 0);
    // Without this the list would keep the scroll position of the tier or period shown before.
    nodes.rewards.find('scroller')?.scrollToTop();
    nodes.own.active = isOwnTier;
    nodes.ownRank.setString(own ? `第${myRank}名` : '暂无排名');
    setAwards(nodes.ownReward, own?.reward ?? []);
    // The wording depends on `isSeason`; waiting for the next tick would leave the old one for up
    // to a second.
    this.drawCountdown();
  }

  /**
   * Splits the seconds to midnight without padding: 3725 gives 1:2:5. For a season, the days come
   * from `daysUntil` and the rest from the same midnight.
   */
  private drawCountdown(): void {
    const left = nextMidnight() - G.time;
    const [hours, minutes, seconds] = [left / 3600, left / 60 % 60, left % 60].map(Math.floor);
    const text = this.isSeason
      ? `${daysUntil(this.data.endTime)}天${hours}时${minutes}分${seconds}秒`
      : `${hours}:${minutes}:${seconds}`;
    this.nodes.time.setString(`结算倒计时：${text}`);
  }
}
