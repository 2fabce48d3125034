/** The contest's ranking and its rewards. Both windows have the same two boards under the same podium. */
import { G } from '#core/G';
import type { Screen } from '#core/screens/Screen';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { type Children, definePrefab } from '#engine';
import {
  Board,
  Button,
  Column,
  Fact,
  ItemCell,
  Line,
  Note,
  Page,
  setCell,
  type ShowcaseProps,
  Tab,
  Tabs,
} from '#kit';
import {
  myself,
  Podium,
  type Ranking,
  RankList,
  RankRewards,
  RankRow,
  setPodium,
  setRanking,
  setRankRewards,
} from '#shared/ranks/index';
import { Zhaomu } from './record.ts';

const UNIT = '积分';
const DAILY = 1;
const FINAL = 2;
/** The row of `overall` that holds the daily gift. */
const GIFT_ROW = 2;

const boardNames = ['podium', 'btn_daily', 'btn_final'] as const;

const Boards = (
  { title, colour, children }: { title: string; colour: ShowcaseProps['colour']; children: Children },
) => (
  <Page title={title} gap="small">
    <Podium name="podium" colour={colour} />
    <Tabs name="btnArr">
      <Tab name="btn_daily">每日榜</Tab>
      <Tab name="btn_final">总榜</Tab>
    </Tabs>
    {children}
  </Page>
);

/**
 * A window with both boards. It opens with the first one's ranking; the other's is fetched when its tab is first
 * chosen, and then kept.
 */
abstract class BoardWindow extends UIController<Ranking> {
  private readonly boards = new Map<number, Ranking>();
  private chosen = DAILY;

  protected abstract showBoard(id: number, ranking: Ranking): void;

  protected choose(id: number): void {
    const ranking = id === DAILY ? this.data : this.boards.get(id);
    this.chosen = id;
    if (ranking) return this.showBoard(id, ranking);
    Zhaomu.recruitScoreRank(
      id,
      this.whileOpen((arrived) => {
        this.boards.set(id, arrived);
        this.choose(this.chosen);
      }),
    );
  }

  protected get tabs() {
    return { btn_daily: () => this.choose(DAILY), btn_final: () => this.choose(FINAL) };
  }
}

export function openBoards(
  from: Screen<unknown>,
  window: typeof UI_ZhaomuRanking | typeof UI_ZhaomuAward,
): void {
  Zhaomu.recruitScoreRank(
    DAILY,
    from.whileOpen((ranking) => UIManager.showUI<BoardWindow>(window, undefined, ranking)),
  );
}

const rankingPrefab = definePrefab(
  'prefab/ui/zhaomu/UIZhaomuRanking',
  [...boardNames, 'ranks', 'ownRow'],
  () => (
    <Boards title="招募排行" colour="red">
      <RankList name="ranks" />
      <RankRow name="ownRow" kind="chosen" />
    </Boards>
  ),
);

export class UI_ZhaomuRanking extends BoardWindow {
  readonly prefab = rankingPrefab;

  protected override onCreated(): void {
    this.onTabs(this.tabs);
  }

  protected showBoard(_id: number, { rank, userRank }: Ranking): void {
    setRanking(this.nodes, rank, myself(Zhaomu.record.score), userRank, UNIT);
  }
}

const awardNames = [...boardNames, 'rewards', 'myRankNum', 'prop_day', 'btn_get', 'giftRed'] as const;

const awardPrefab = definePrefab('prefab/ui/zhaomu/UIZhaomuAward', awardNames, () => (
  <Boards title="招募奖励" colour="amber">
    <RankRewards name="rewards" />
    <Note align="center">按招募积分排名，奖励通过邮件发放</Note>
    <Board kind="chosen" gap="medium">
      <ItemCell name="prop_day" size="small" />
      <Column gap="hair" grow={1}>
        <Line>每日好礼</Line>
        <Fact name="myRankNum" of="我的排名" />
      </Column>
      <Button name="btn_get" size="small" colour="jade" red="giftRed" />
    </Board>
  </Boards>
));

export class UI_ZhaomuAward extends BoardWindow {
  readonly prefab = awardPrefab;

  protected override onCreated(): void {
    const { prop_day, btn_get, giftRed } = this.nodes;
    const [type, count] = G.gc.overall[GIFT_ROW].number;
    setCell(prop_day, [type, count]);
    this.onTabs(this.tabs);
    this.onButtons({ btn_get: () => Zhaomu.recruitScoreYxCoin() });
    this.follow(['hasReceiveToday_change'], () => {
      giftRed.active = !Zhaomu.record.hasReceiveToday;
      btn_get.setInteractable(giftRed.active);
      btn_get.setString(giftRed.active ? '领取' : '已领取');
    });
  }

  protected showBoard(id: number, { rank, userRank }: Ranking): void {
    const { podium, rewards, myRankNum } = this.nodes;
    const rows = Object.values(id === DAILY ? G.gc.ckday : G.gc.cklist);
    setPodium(podium, rank, UNIT);
    setRankRewards(rewards, rows.map(({ ranking, reward }) => ({ list: ranking, reward })), userRank);
    myRankNum.setString(userRank || '未上榜');
  }
}
