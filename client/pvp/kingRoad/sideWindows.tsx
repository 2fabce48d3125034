/** The windows behind the buttons of the king's road. */
import { UIController } from '#core/screens/UIController';
import { countDown } from '#core/util/countdown';
import { definePrefab } from '#engine';
import { Centre, Heading, Line, Page, Timer } from '#kit';
import { request } from '#net/request';
import type { KingFight } from '#protocol/messages/pvp/kingRoad';
import { passWindow, rankRewardsOf, taskWindow } from '#shared/activity/index';
import { isOwnId, teamFightKind, type TeamRecord, UI_LMPKRecord } from '#shared/duels/index';
import {
  nameOf,
  Podium,
  type Ranked,
  RankRewards,
  serverTag,
  setPodium,
  setRankRewards,
} from '#shared/ranks/index';
import { kingRoad, plan } from './record.ts';

/**
 * The second event is needed because the pass takes its experience from the player's data, which
 * can change without the king road record.
 */
const events = ['kingRoad_change', 'kingExp_change'] as const;

export const UI_kingRoadTask = taskWindow({
  path: 'prefab/ui/kingRoad/UIkingRoadTask',
  title: '任务',
  poster: { colour: 'rose', general: 44, title: '霸王的日课', words: '王者经验没有捷径，\n输了也算一场。' },
  note: '每日零点刷新',
  // The facts are passed as a function, so they are worked out from the record as it stands when
  // the window asks.
  facts: () => kingRoad.tasks(),
  events,
});

export const UI_kingRoadAward = passWindow({
  path: 'prefab/ui/kingRoad/UIkingRoadAward',
  title: '王者战令',
  poster: { colour: 'plum', general: 52, title: '王者战令', words: '王者之路, 升级领好礼' },
  countdown: { until: () => kingRoad.record.endTime, text: '倒计时：{1}', closes: true },
  // Each call builds the pass anew, so its grade and claims match the current experience and
  // record.
  facts: () => kingRoad.pass(),
  events,
});

const rankPrefab = definePrefab(
  'prefab/ui/kingRoad/UIkingRoadRank',
  ['podium', 'nobody', 'time', 'rewards'],
  () => (
    <Page title="排行奖励" gap="small">
      <Heading>上赛季三甲</Heading>
      <node height={360}>
        <Podium name="podium" colour="rose" />
        <Line name="nobody" size="title" tone="gold" align="center" y={70}>王座虚位以待</Line>
      </node>
      <RankRewards name="rewards" />
      <Centre>
        <Timer name="time" />
      </Centre>
    </Page>
  ),
);

/** The last season's first three, and what each place of this season wins. */
export class UI_kingRoadRank extends UIController<{ last: readonly Ranked[]; ownPlace: number }> {
  readonly prefab = rankPrefab;

  /**
   * The last season's players and the own place come in with the window's data, while the rewards
   * come from the plan and the end time from the record.
   */
  protected override onCreated(): void {
    const { nodes, data: { last, ownPlace } } = this;
    // The new nikeName replaces the one in the copied player: the name stands on the first line
    // and the server tag on the second.
    setPodium(
      nodes.podium,
      last.map((player) => ({ ...player, nikeName: `${nameOf(player)}\n${serverTag(player)}` })),
      '积分',
    );
    // This line lies over the podium and shows when the last season has left no players to put
    // there.
    nodes.nobody.active = last.length === 0;
    setRankRewards(nodes.rewards, rankRewardsOf(plan.rankRewards ?? 0), ownPlace);
    countDown(nodes.time, {
      until: kingRoad.record.endTime,
      text: '排名奖励邮件发放倒计时：{1}',
    });
  }
}

/**
 * The time is divided by 1000 and rounded down, so 61999 becomes 61. The sides are named by
 * colour, not by player: red for the player's own id, blue for another.
 */
const recordOf = ({ timestamp, winner, pKZgData }: KingFight): TeamRecord => ({
  time: Math.floor(timestamp / 1000),
  winner,
  sides: pKZgData.map((side) => ({
    ...side,
    name: isOwnId(side.id) ? '红方' : '蓝方',
    picture: { head: side.headIcon },
  })),
  // The replay is requested when the record asks for it, not with the list. The request needs the
  // undivided timestamp, as the rounded time would no longer match the fight.
  fetch: (done) =>
    request('KingReplay', { timestamp }, (pkdata) => done({ pkdata, pkType: teamFightKind.kingRoad })),
});

export const showRecords = ({ data }: { data: KingFight[] }): void => UI_LMPKRecord.show(data.map(recordOf));
