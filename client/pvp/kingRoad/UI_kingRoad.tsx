import { UI_BuyAlert } from '#core/dialogs/UI_BuyAlert';
import { UI_Wanfa } from '#core/dialogs/UI_Wanfa';
import type { Screen } from '#core/screens/Screen';
import { UIController } from '#core/screens/UIController';
import { countDown } from '#core/util/countdown';
import { definePrefab } from '#engine';
import { Button, Buttons, Column, Currency, Row, ScenePage, setPrice, SideButton, Timer } from '#kit';
import { refresh } from '#net/request';
import type { TeamFight } from '#protocol/messages/combatLog';
import { FREE_MATCHES } from '#rules/kingRoad';
import { prefetchFight, requestDuel, teamFightKind, UI_LianmengPk } from '#shared/duels/index';
import { myself, type Ranking, RankList, RankRow, setRankRow, setRanks } from '#shared/ranks/index';
import { playMatching } from './matching.tsx';
import { KING_COIN, kingRoad } from './record.ts';
import { showRecords, UI_kingRoadAward, UI_kingRoadRank, UI_kingRoadTask } from './sideWindows.tsx';

const RULES_PAGE = 17;
const UNIT = '分数';
/** How long to wait after the season's end by this clock, and again while the server's season goes on. */
const GRACE_SECONDS = 2;
const season = { present: 0, last: 1 };

const prefab = definePrefab(
  'prefab/ui/kingRoad/UIkingRoad',
  [
    'time',
    'ranks',
    'ownRow',
    'taskRed',
    'passRed',
    'btn_wanfa',
    'btn_add',
    'btn_task',
    'btn_pass',
    'btn_rank',
    'btn_record',
    'btn_start',
  ],
  () => (
    <ScenePage title="王者之路" scene="image/kingRoad/court" help="btn_wanfa" gap="small">
      <Row justify="between" height={72} padding={[0, 20]}>
        <Timer name="time" />
        <Currency name="tickets" of={KING_COIN} plus="btn_add" />
      </Row>
      <Row justify="between" align="start" height={434}>
        <Column>
          <SideButton name="btn_task" icon="task" red="taskRed">任务</SideButton>
          <SideButton name="btn_pass" icon="crown" red="passRed">战令</SideButton>
        </Column>
        <Column>
          <SideButton name="btn_rank" icon="rank">奖励</SideButton>
          <SideButton name="btn_record" icon="hourglass">记录</SideButton>
        </Column>
      </Row>
      <RankList name="ranks" fadeTo="#4a1c3a" fadeAbove={false} />
      <RankRow name="ownRow" kind="chosen" />
      <Buttons>
        <Button name="btn_start" size="large" width={400} price="free">开始匹配</Button>
      </Buttons>
    </ScenePage>
  ),
);

/** The season's ranking, and the way into a match. */
export class UI_kingRoad extends UIController<Ranking> {
  readonly prefab = prefab;

  static open(whileWanted: Screen['whileOpen']): void {
    const show = whileWanted((ranking: Ranking) => UI_kingRoad.show(ranking));
    refresh('KingRoad', {}, () => refresh('KingRank', { type: season.present }, show));
  }

  protected override onCreated(): void {
    this.follow(['kingRoad_change', 'kingExp_change'], this.draw);
    this.drawRanking(this.data);
    this.on('loggedIn', this.fetchRanking);
    this.onButtons({
      btn_wanfa: () => UI_Wanfa.show(RULES_PAGE),
      btn_add: () => UI_BuyAlert.show({ propId: KING_COIN }),
      btn_task: () => UI_kingRoadTask.show(),
      btn_pass: () => refresh('KingRoad', {}, this.whileOpen(() => UI_kingRoadAward.show())),
      btn_record: () => refresh('KingHistory', {}, this.whileOpen(showRecords)),
      btn_rank: () =>
        refresh(
          'KingRank',
          { type: season.last },
          this.whileOpen(({ rank }) => UI_kingRoadRank.show({ last: rank, ownPlace: this.data.userRank })),
        ),
      btn_start: () => requestDuel(this, 'KingMatch', {}, (match) => this.play(match)),
    });
  }

  private draw(): void {
    const { time, taskRed, passRed, btn_start } = this.nodes;
    const { freeMatches, record } = kingRoad;
    countDown(time, {
      until: record.endTime,
      text: '赛季结束时间： {1}',
      ended: () => this.scheduleOnce(this.reload, GRACE_SECONDS),
    });
    taskRed.active = kingRoad.getTaskRed();
    passRed.active = kingRoad.getAwardRed();
    btn_start.setString(freeMatches > 0 ? `免费挑战(${freeMatches}/${FREE_MATCHES})` : '开始匹配');
    setPrice(btn_start, freeMatches > 0 ? undefined : [KING_COIN, 1]);
  }

  /** Called when the season has ended. */
  private reload(): void {
    refresh('KingRoad');
    this.fetchRanking();
  }

  private fetchRanking(): void {
    refresh('KingRank', { type: season.present }, this.whileOpen((ranking) => this.drawRanking(ranking)));
  }

  private drawRanking(ranking: Ranking): void {
    this.data = ranking;
    setRanks(this.nodes.ranks, ranking.rank, UNIT);
    setRankRow(this.nodes.ownRow, myself(kingRoad.record.score), ranking.userRank, UNIT);
  }

  private play(pkdata: TeamFight): void {
    const [round] = pkdata.replyZgCombat;
    const replay = () =>
      UI_LianmengPk.show({
        pkdata,
        pkType: teamFightKind.kingRoad,
        endCall: this.whileOpen(() => this.fetchRanking()),
      });
    prefetchFight(round, pkdata.award);
    if (this.node) playMatching(this.node, round.zgUserData, replay);
    else replay();
  }
}
