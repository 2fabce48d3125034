/*
 * Shows three top lists in one window, each with a podium, a scrolling list and the player's own
 * row. The `boards` table says which tab, caption and column belong together, so the drawing code
 * is shared. Opening or turning to another board asks the server for its rows, and the reply leads
 * to `draw`. `shown` is the board on screen and `chosen` the one wanted; comparing them with a
 * reply's board keeps late replies from being drawn.
 */
import { g_DataMgr } from '#core/g_DataMgr';
import { BaseUI } from '#core/screens/BaseUI';
import { Tool } from '#core/Tool';
import { definePrefab } from '#engine';
import { chooseTab, Dialog, Page, points, Tab, Tabs } from '#kit';
import { refresh } from '#net/request';
import type { RankingData } from '#protocol/messages/pvp/leaderboards';
import {
  metals,
  myself,
  Podium,
  RankList,
  RankRow,
  setPodium,
  setRankRow,
  setRanks,
} from '#shared/ranks/index';

interface Leaderboard {
  id: number;
  tab: 'btn_zl' | 'btn_gk' | 'btn_zgzl';
  caption: string;
  column: 'power' | 'gkNum';
  /** The board's podium shows the lords, not their strongest generals. */
  showsLords?: boolean;
  /**
   * Used when the player isn't among the board's rows.
   */
  ownValue(): number;
}

// dprint-ignore
const boards: Leaderboard[] = [
  { id: 1, tab: 'btn_zl', caption: '战力', column: 'power', ownValue: () => g_DataMgr.pinfo.power },
  { id: 2, tab: 'btn_gk', caption: '关卡', column: 'gkNum', ownValue: () => g_DataMgr.pinfo.gkNum },
  { id: 3, tab: 'btn_zgzl', caption: '主公战力', column: 'power', showsLords: true, ownValue: () => g_DataMgr.zhugData.jjcData.zgPower },
];

const HELP =
  '1：每张榜单列出本服排名靠前的主公\n2：每次打开或切换榜单，都是最新的名次\n3：点击榜上的主公，可查看详情';

const prefab = definePrefab(
  'prefab/uipre/UIRank',
  ['btn_zl', 'btn_gk', 'btn_zgzl', 'podium', 'ranks', 'ownRow', 'help', 'btn_wen', 'btn_back', 'btn_close'],
  () => {
    const page = (
      <Page title="群雄榜" help="btn_wen" close="btn_close">
        <Tabs>{boards.map(({ tab, caption }) => <Tab name={tab}>{caption}</Tab>)}</Tabs>
        <Podium name="podium" colour="amber" />
        <RankList name="ranks" />
        <RankRow name="ownRow" kind="chosen" />
      </Page>
    );
    page.addChild(<Dialog name="help" title="榜单说明" active={false}>{points(HELP)}</Dialog>);
    return page;
  },
);

/** The server's top lists. It opens with the rows of the first. */
export class UIrank extends BaseUI<readonly RankingData[]> {
  readonly prefab = prefab;
  protected override readonly pausesBattle = true;
  private shown = boards[0];
  /** The board whose tab was tapped last. On a slow line, another may still be on its way. */
  private chosen = boards[0];

  static open(): void {
    // The window opens once the rows are there. `shown` starts as this same board, so the first
    // draw in `onCreated` fits them.
    refresh('GetRanking', { id: boards[0].id }, ({ rank }) => UIrank.show(rank));
  }

  protected override onCreated(): void {
    const { nodes } = this;
    this.onButtons({
      btn_close: this.hide,
      btn_wen: () => nodes.help.active = true,
      btn_back: () => nodes.help.active = false,
    });
    for (const board of boards) this.onButtonEvent(nodes[board.tab], () => this.turnTo(board));
    this.draw(this.shown, this.data);
  }

  /** The tab changes with the reply, so that it always names the rows below it. */
  private turnTo(board: Leaderboard): void {
    // Set before the early return: after a tap on another tab and then on the shown one again, the
    // pending reply fails the check below and isn't drawn.
    this.chosen = board;
    if (board === this.shown) return;
    refresh(
      'GetRanking',
      { id: board.id },
      this.whileOpen(({ rank }) => board === this.chosen && this.draw(board, rank)),
    );
  }

  private draw(board: Leaderboard, rows: readonly RankingData[]): void {
    const { nodes } = this;
    const { caption, column } = board;
    // Stage numbers are passed on as ready text; for power the text is left undefined.
    const valued = (score: number) => ({ score, scoreText: column === 'gkNum' ? String(score) : undefined });
    // A row without a name is called 主公 with its zero-based place, so 主公0 for the first.
    const players = rows.map((row, place) => ({
      ...row,
      ...valued(row[column]),
      nikeName: row.nikeName || `主公${place}`,
      general: board.showsLords ? 0 : row.general,
    }));
    const place = players.findIndex(({ id }) => id === g_DataMgr.pinfo.playerId);
    this.shown = board;
    chooseTab(nodes[board.tab]);
    // A step of the podium has room for two characters before the value.
    setPodium(nodes.podium, players, caption.slice(-2));
    const steps = nodes.podium.nameMap();
    // A step beyond the end of a short list is linked with an undefined id.
    for (const index of metals.keys())
      Tool.linkToPlayerCard(steps[`player${index}`], players.at(index)?.id);
    setRanks(nodes.ranks, players, caption);
    // A newly drawn board starts at its first row, wherever the last one was scrolled to.
    nodes.ranks.find('scroller')?.scrollToTop();
    // An unlisted player has `place` -1, so the row falls back to the board's `ownValue` and gets
    // rank 0. The first in the list has `place` 0 and gets rank 1.
    setRankRow(
      nodes.ownRow,
      players[place] ?? { ...myself(0), ...valued(board.ownValue()) },
      place + 1,
      caption,
    );
  }
}
