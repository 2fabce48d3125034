/*
 * Shows the handbook and turns taps on it into claims. The list is rebuilt from the saved records,
 * sorted and filtered by nation, while the board is drawn from the star progress. A claim goes to
 * the server, whose reply updates the saved data and raises stars_change; the window listens for
 * that event and draws both parts again. It therefore changes no record itself, and its own state
 * is just the table and the chosen nation.
 */
import { G } from '#core/G';
import { g_DataMgr, type GeneralRecord } from '#core/g_DataMgr';
import { tables } from '#shared/generals/generalRoster';
import { g_prefabPath, g_skinAtlas } from '#core/resPath';
import { BaseUI } from '#core/screens/BaseUI';
import { type CellNodes, TableView } from '#core/screens/TableView';
import { UIManager } from '#core/screens/UIManager';
import { vv } from '#core/vv';
import type { Node, NodesOf } from '#engine';
import { setAwards, setButtonColour, setCard } from '#kit';
import { rankCost } from '#rules/generals/growth';
import { nationTabs, passesFilter } from '../NationFilter.tsx';
import { UI_General } from '../open.ts';
import { recordOf } from '../facts.ts';
import { claimMilestone, claimStar, milestones, offersStar, starProgress } from './stars.ts';
import { flyStars, handbookCard, handbookPrefab } from './UItujian.prefab.tsx';

type CardName = keyof NodesOf<typeof handbookCard>;

/**
 * From this pzLevel on, a general who is not owned gets the coloured lock instead of the grey one.
 */
const SUPREME = 7;

/**
 * Seated generals come first, then the higher pzLevel. Equal ones keep their saved order, as the
 * sort is stable.
 */
const seatedThenBest = (a: GeneralRecord, b: GeneralRecord) => b.szState - a.szState || b.pzLevel - a.pzLevel;

/** How many cards the handbook shows before anybody scrolls. */
const FIRST_CARDS = 16;

/**
 * Uses the same order as the unfiltered list, so the paths belong to the cards that are seen
 * first. With fewer than sixteen records it returns fewer paths.
 */
export const firstPortraits = () =>
  g_DataMgr.generalSaveArr.toSorted(seatedThenBest).slice(0, FIRST_CARDS).map(({ id }) =>
    `${g_skinAtlas.head}/head_${id}`
  );

/** The handbook: every general, owned or not, and the stars that their ranks are worth. */
export class UItujian extends BaseUI {
  readonly prefab = handbookPrefab;
  protected override readonly pausesBattle = true;
  private table: TableView<GeneralRecord, CardName> | undefined = undefined;
  /** The nation whose generals are shown; 0 for all. */
  private nation = 0;

  protected override onCreated(): void {
    // The table needs the created nodes, so it cannot be built any earlier; until then the field
    // is undefined.
    this.table = new TableView(this.nodes.cards, {
      cellPrefab: handbookCard,
      setItemFun: (nodes, record: GeneralRecord) => this.drawCard(nodes, record),
    });
    this.onTabs(nationTabs((nation) => {
      // The nation is set before the redraw that reads it. Another nation means another list, so
      // the scroll position is not kept.
      this.nation = nation;
      this.initWJtujian(false);
    }));
    this.follow(['stars_change', 'updatesx'], this.drawProgress);
    // The arrow function keeps event data from arriving as keepPosition. After a new login the
    // records may differ, so the cards are redrawn then too.
    for (const event of ['stars_change', 'updatesx', 'loggedIn'] as const)
      this.on(event, () => this.initWJtujian());
    this.onButtons({ btn_box: claimMilestone, btn_Awardjd: this.listMilestones });
  }

  private initWJtujian(keepPosition = true): void {
    // Sorts a copy, because the saved array is shared with other code.
    const all = g_DataMgr.generalSaveArr.toSorted(seatedThenBest);
    const filtered = all.filter(({ id }) => passesFilter(id, this.nation));
    // A nation without matches falls back to the whole list rather than an empty page.
    const shown = filtered.length ? filtered : all;
    this.nodes.collected.setString(`${shown.filter(({ getType }) => getType).length}/${all.length}`);
    this.table?.setData(shown).reload(keepPosition);
  }

  private drawCard(
    nodes: CellNodes<CardName>,
    record: GeneralRecord,
  ): void {
    const { general, card, ysz, shade, suo, cfSuo, wjkjj, btn_star, yl } = nodes;
    const { id, getType, jjLevel, level, szState, chipNum, pzLevel } = record;
    const cost = rankCost(tables, id, jjLevel);
    setCard(card, {
      id,
      nation: true,
      caption: getType ? `${G.gc.hero[id].name}+${jjLevel}` : undefined,
      corner: `lv.${level + 1}`,
    });
    shade.active = !getType;
    suo.active = !getType && pzLevel < SUPREME;
    cfSuo.active = !getType && pzLevel >= SUPREME;
    ysz.active = szState === 1;
    // A cost of 0 means there is no rank to buy; without that check a general with no cards would
    // be marked as ready.
    wjkjj.active = cost > 0 && chipNum >= cost;
    yl.active = !offersStar(record);
    btn_star.setString(`　+${pzLevel}`);
    setButtonColour(btn_star, yl.active ? 'grey' : 'jade');
    // The handler carries the id, so it is set again at each draw to match the general now in the
    // cell.
    this.onButtonEvent(btn_star, () => this.takeStar(id, btn_star));
    this.onButtonEvent(
      general,
      () => UI_General.show({ wjId: id, onClose: this.whileOpen(() => this.initWJtujian()) }),
    );
  }

  private drawProgress(): void {
    const { total, missing, segment, prize, btn_box, boxRed } = this.nodes;
    // The progress has a field called missing as well, so it stays in the rest object to leave
    // that name to the node.
    const { complete, reached, done, size, achieve, ...progress } = starProgress();
    total.setString(`${g_DataMgr.starSaverData.starNum}/${milestones().at(-1)?.integral}`);
    missing.setString(complete ? '奖励已全部领取' : `还差${progress.missing}个星星可领取奖励`);
    segment.setString(`星星:${done}/${size}`);
    // Unclaimed stars can run past the milestone: with 70 done of 50 the text says 70/50 while the
    // bar stops at full.
    segment.setProgress(Math.min(1, done / size));
    setAwards(prize, achieve, { state: complete ? 'taken' : undefined });
    btn_box.setString(complete ? '已完成' : reached ? '可领取' : '暂未激活');
    setButtonColour(btn_box, reached ? 'jade' : 'grey');
    boxRed.active = reached;
  }

  private takeStar(id: number, button: Node): void {
    // The grey button still takes taps, and the record may have changed since the card was drawn,
    // so the current one is checked.
    if (!offersStar(recordOf(id))) return vv.configMgr.addTips('暂无星星可领');
    // Taken before the request, since the list may have scrolled or been redrawn when the reply
    // comes.
    const from = button.toWorld();
    claimStar(
      id,
      this.whileOpen(() => flyStars(this.nodes.flights, G.gc.hero[id].quality, from, this.nodes.btn_Awardjd)),
    );
  }

  /**
   * Hands over the number of the next unclaimed milestone along with the score.
   */
  private listMilestones(): void {
    const { starNum, sAwardID } = g_DataMgr.starSaverData;
    UIManager.showPrefab(g_prefabPath.UIjfpro, undefined, {
      rows: milestones(),
      score: starNum,
      nextId: sAwardID,
    });
  }
}
