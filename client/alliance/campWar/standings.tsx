/** Who leads the war, what the places pay, and last war's star player. */
import { G } from '#core/G';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import { definePrefab, type Node } from '#engine';
import {
  Avatar,
  Awards,
  Board,
  Dialog,
  Fact,
  Line,
  Note,
  Page,
  Poster,
  setAwards,
  setColour,
  Showcase,
  Tab,
  Tabs,
} from '#kit';
import { refresh } from '#net/request';
import type { ReplyOf } from '#protocol/calls';
import {
  myself,
  nameOf,
  Podium,
  RankList,
  RankRewards,
  RankRow,
  serverTag,
  setPodium,
  setRankRewards,
  setRankRow,
  setRanks,
  spelledOut,
} from '#shared/ranks/index';
import { ALL_CAMPS, war } from './record.ts';

/**
 * The podium, the list and the player's own row share this unit, so the three can't differ.
 */
const UNIT = '积分';

/**
 * Nation 0 gives an empty name. UI_SanStarPlayer passes 0 when there is no star, and the
 * configuration is then not read.
 */
const campName = (nation: number) => nation > 0 ? G.remoteConf.sanguo.zhenying[nation].name : '';

const rankPrefab = definePrefab(
  'prefab/ui/sanguo/UISanRank',
  ['btn_wei', 'btn_shu', 'btn_wu', 'btn_all', 'podium', 'ranks', 'ownRow'],
  () => (
    <Page title="争霸排行" gap="small">
      <Podium name="podium" colour="blue" />
      <Tabs>
        <Tab name="btn_wei">魏国</Tab>
        <Tab name="btn_shu">蜀国</Tab>
        <Tab name="btn_wu">吴国</Tab>
        <Tab name="btn_all">总排名</Tab>
      </Tabs>
      <RankList name="ranks" />
      <RankRow name="ownRow" kind="chosen" />
    </Page>
  ),
);

type Ranking = ReplyOf<'CampWarRanking'>;

/** The ranking's window. Its data are the boards that have arrived, by their number. */
export class UI_SanRank extends UIController<Map<number, Ranking>> {
  readonly prefab = rankPrefab;
  /**
   * The board on show: 1 to 3 for a camp, ALL_CAMPS for the overall ranking. It is both the `id`
   * of the request and the key under which the reply is kept.
   */
  private board = 1;

  protected override onCreated(): void {
    const turnTo = (board: number) => () => {
      this.board = board;
      this.draw();
    };
    this.onTabs({ btn_wei: turnTo(1), btn_shu: turnTo(2), btn_wu: turnTo(3), btn_all: turnTo(ALL_CAMPS) });
    // A board that has arrived is drawn again from the map. One whose request failed isn't in it,
    // so the login asks for it anew.
    this.on('loggedIn', this.draw);
  }

  /**
   * Shows the chosen board from `data`, or fetches it first. A reply is kept under the number it
   * was asked for, and draw then looks up the board chosen by that time. If the player turns from
   * 1 to 2 while 1 is on its way, the reply goes under 1 and the window goes on with 2.
   */
  private draw(): void {
    const { board, data: boards } = this;
    const ranking = boards.get(board);
    if (ranking) return this.show(ranking);
    refresh(
      'CampWarRanking',
      { id: board },
      this.whileOpen((reply) => {
        boards.set(board, reply);
        this.draw();
      }),
      // After a failure the board is empty, lest another board's rows stand under its name until the next login.
      this.whileOpen(() => board === this.board && this.show({ rankList: [], selfRank: 0 })),
    );
  }

  /**
   * Fills the window from one reply. In the player's own row the rank alone comes from the reply;
   * his score and camp come from `war`.
   */
  private show(ranking: Ranking): void {
    const { nodes, board } = this;
    // Rows carry their camp's badge on the overall board; on a camp's own board the badge is 0.
    const badge = (nation: number) => board === ALL_CAMPS ? nation : 0;
    const players = ranking.rankList.map((row) => (
      { ...row, nikeName: row.name, badge: badge(row.nation) }
    ));
    const { score, nation } = war.hegemonyUserData;
    // The podium gets names of two lines, the server above the player, while the list keeps the
    // plain rows. Hence the copies.
    const tagged = players.map((player) => ({
      ...player,
      nikeName: `${serverTag(player)}\n${nameOf(player)}`,
    }));
    setPodium(nodes.podium, tagged, UNIT);
    setRanks(nodes.ranks, players, UNIT);
    setRankRow(nodes.ownRow, { ...myself(score), badge: badge(nation) }, ranking.selfRank, UNIT);
  }
}

const rewardPrefab = definePrefab(
  'prefab/ui/sanguo/UISanJiangli',
  ['tab_A', 'tab_B', 'tab_C', 'rewards'],
  () => (
    <Page title="争霸奖励" gap="small" height={1340}>
      <Poster
        colour="red"
        general={8}
        title="论功行赏"
        words={'先看阵营名次，再看个人名次。\n周日22:00邮件发放。'}
      />
      <Tabs>
        <Tab name="tab_A">冠军阵营</Tab>
        <Tab name="tab_B">亚军阵营</Tab>
        <Tab name="tab_C">季军阵营</Tab>
      </Tabs>
      <RankRewards name="rewards" />
    </Page>
  ),
);

export class UI_SanJiangli extends UIController {
  readonly prefab = rewardPrefab;

  protected override onCreated(): void {
    // Makes the handler of one tab, which reads `rewarddA`, `rewarddB` or `rewarddC` when it runs.
    // Object.values puts whole-number keys in ascending order, however the table was written.
    const list = (letter: 'A' | 'B' | 'C') => () => {
      const rows = Object.values(G.gc[`rewardd${letter}`]);
      setRankRewards(this.nodes.rewards, rows.map(spelledOut));
    };
    this.onTabs({ tab_A: list('A'), tab_B: list('B'), tab_C: list('C') });
  }
}

/**
 * Tells three cases apart: a star with a name, a star whose name is empty and who is called 主公,
 * and no star at all, which gives the vacancy text and the unknown head.
 */
export function showStar(head: Node, name: Node): void {
  const { star } = war;
  name.setString(star ? star.name || '主公' : '虚位以待');
  if (star) Tool.setHeadIcon(head, star.headIcon);
  else head.setSpriteFrame('image/public/head_who');
}

const starPrefab = definePrefab('prefab/ui/sanguo/UISanStarPlayer', [
  'head',
  'starName',
  'score',
  'camp',
  'reward',
], () => (
  <Dialog title="明星玩家">
    <Showcase colour="amber" width={536} height={300}>
      <Avatar name="head" rim="gold" size={160} y={24} />
      <sprite frame="activity/crown_gold" x={-56} y={104} angle={24} scale={1.5} />
      <Line name="starName" size="headline" tone="cream" align="center" width={460} y={-100} />
    </Showcase>
    <Fact name="score" of="总积分：" />
    <Fact name="camp" of="阵营：" />
    <Board kind="deep" column>
      <Note align="center">明星玩家奖励，奖励会以邮件发放</Note>
      <Awards name="reward" size="medium" />
    </Board>
    <Note align="center">本周最强明星玩家，下周重新评选</Note>
  </Dialog>
));

export class UI_SanStarPlayer extends UIController {
  readonly prefab = starPrefab;

  /**
   * Reads `war` once and follows no event. Without a star the score and camp stay empty and the
   * camp's colour is left alone, but the reward is still shown, since it comes from the overview
   * and not from the star.
   */
  protected override onCreated(): void {
    const { nodes } = this;
    const { star } = war;
    showStar(nodes.head, nodes.starName);
    nodes.score.setString(star?.score ?? '');
    nodes.camp.setString(campName(star?.nation ?? 0));
    if (star) setColour(nodes.camp, G.remoteConf.sanguo.zhenying[star.nation].color1);
    setAwards(nodes.reward, war.overview.topStarUser.reward);
  }
}
