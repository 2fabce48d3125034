/** The rows of the two boards, and the window that shows what they pay. */
import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { definePrefab, type Node, Prefab } from '#engine';
import {
  Avatar,
  Board,
  Column,
  Icon,
  Line,
  Medal,
  Note,
  Page,
  Poster,
  Row,
  setBoard,
  setPlace,
  Tab,
  Tabs,
} from '#kit';
import { warRewardGroups } from '#rules/alliance/war';
import { factList } from '#shared/activity/index';
import { AllianceFlag, setAllianceFlag } from '#shared/alliance/index';
import { RankRewards, setRankRewards } from '#shared/ranks/index';
import { ownPlace, war, type WarBoard, type WarRankRow } from './record.ts';

/**
 * One kind of row serves both boards. `board` and `isOwn` are added by `setWarRanks`, and the rest
 * comes from the server's row.
 */
const rows = factList(
  new Prefab(['place', 'flag', 'player', 'head', 'rankName', 'detail', 'unit', 'amount'], () => (
    <Board name="warRank" height={108} gap="medium" padding={[8, 20, 8, 14]}>
      <Medal name="place" />
      <AllianceFlag name="flag" />
      <node name="player" width={88} height={88}>
        <Avatar name="head" />
      </node>
      <Column gap="none" grow={1}>
        <Row>
          <Line name="rankName" grow={1} mayCut />
          <Note name="unit" />
        </Row>
        <Row>
          <Note name="detail" grow={1} />
          <Line name="amount" size="headline" tone="strong" />
        </Row>
      </Column>
    </Board>
  )),
  (nodes, { board, isOwn, ...row }: WarRankRow & { board: WarBoard; isOwn: boolean }, index) => {
    const isAlliance = board === 'score';
    setBoard(nodes.cell, isOwn ? 'chosen' : 'plain');
    // Places count from 1 and rows from 0. The place is the position in the list, so the list has
    // to arrive sorted.
    setPlace(nodes.place, index + 1);
    // The flag and the player's head share one spot, and exactly one of them is active. Both are
    // set each time, as a row may have been drawn for the other board before.
    nodes.flag.active = isAlliance;
    nodes.player.active = !isAlliance;
    // `headIcon` means a flag on the score board and a player's portrait on the kill board, so
    // each needs its own setter.
    if (isAlliance) setAllianceFlag(nodes.flag, row.headIcon);
    else Tool.setHeadIcon(nodes.head, row.headIcon);
    nodes.rankName.setString(row.name || '主公');
    // Kills have no detail; the text is cleared so that nothing remains from an alliance's row.
    nodes.detail.setString(isAlliance ? `战力: ${g_getBigNumAbb(row.power ?? 0)}` : '');
    nodes.unit.setString(isAlliance ? '积分' : '击杀数');
    nodes.amount.setString(row.points);
  },
);

export const WarRanks = rows.Piece;

/**
 * Fills the list with one board and marks the player's own row by its place. With an own place of
 * 2, the row at index 1 is chosen; without a place no row matches. A board that hasn't been
 * fetched gives an empty list.
 */
export function setWarRanks(node: Node, board: WarBoard): void {
  const place = ownPlace(board);
  rows.fill(
    node,
    (war.rankData[board] ?? []).map((row, index) => ({ ...row, board, isOwn: index + 1 === place })),
  );
}

const rewardPrefab = definePrefab('prefab/ui/lianmeng/UIRankingReward', [
  'tab_scoreReward',
  'tab_killReward',
  'rewards',
], () => (
  <Page title="排行奖励" gap="small">
    <Poster colour="amber" title="论功行赏" words={'赛季结束后由邮件发放，\n报了名的才有份。'}>
      <Icon of="chest" size={150} />
    </Poster>
    <Tabs>
      <Tab name="tab_scoreReward">积分奖励</Tab>
      <Tab name="tab_killReward">击杀奖励</Tab>
    </Tabs>
    <RankRewards name="rewards" />
  </Page>
));

/**
 * Shows what the places of either board pay. Both tabs draw into the same list, so turning a tab
 * replaces the rewards of the other.
 */
export class UI_RankingReward extends UIController {
  readonly prefab = rewardPrefab;

  protected override onCreated(): void {
    this.onTabs({ tab_scoreReward: () => this.draw('score'), tab_killReward: () => this.draw('kills') });
  }

  /**
   * `warRewardGroups` leads from the board to its group in `activityList`, whose entries become
   * the rows. The player's own place is passed along from the board as last fetched, so it may be
   * lacking for kills until that board has been opened.
   */
  private draw(board: WarBoard): void {
    setRankRewards(
      this.nodes.rewards,
      Object.values(G.gc.activityList[warRewardGroups[board]]),
      ownPlace(board),
    );
  }
}
