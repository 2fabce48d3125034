/*
 * Shows the owned generals in a drawer, from which the player picks one for the slot whose number
 * was passed as data. The table asks `drawItem` to fill a cell for a general, and a tap on that
 * cell goes through `choose` to the server. Who assists is looked up in the store each time, so
 * the sheet keeps no list of its own. It stays open after a choice, and 'updateHeroSx' makes it
 * show the generals afresh.
 */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { guideSteps } from '#core/guide';
import { g_loadPrefab, g_skinAtlas } from '#core/resPath';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import type { GeneralRecord } from '#core/store/records';
import { vv } from '#core/vv';
import { definePrefab, type Node, type NodesOf } from '#engine';
import {
  Board,
  Button,
  Column,
  Drawer,
  Flag,
  ItemCell,
  Line,
  List,
  Note,
  rankText,
  Row,
  setBoard,
  setCell,
  setColour,
} from '#kit';
import { request } from '#net/request';
import { generalType } from '#rules/items';
import { linesOf } from './record.ts';

const lesson = guideSteps({ choose: 311 });

/**
 * Looked up with `job - 1`, so job 1 is the red 战士 and job 3 the blue 策士.
 */
const jobs = [['战士', '#FF0000'], ['射手', '#00FF24'], ['策士', '#00F0FF']];

const wjAssistItem = definePrefab(
  g_loadPrefab.wjAssistItem,
  ['head', 'nation', 'rank', 'name', 'job', 'sxA', 'sxB', 'yzz'],
  () => (
    <Board width={322} height={132} padding={14} button={0.96}>
      <node width={96} height={96}>
        <ItemCell name="head" size="small" />
        <sprite name="nation" width={34} height={34} stretch={{ left: -10, bottom: -8 }} />
        <Line name="rank" size="note" tone="cream" align="right" stretch={{ right: 2, bottom: -6 }} />
      </node>
      <Column gap="none" grow={1}>
        <Row gap="hair">
          <Line name="name" tone="strong" grow={1} />
          <Line name="job" size="note" />
        </Row>
        <Note name="sxA" tone="good" />
        <Note name="sxB" tone="good" />
      </Column>
      <Flag name="yzz" colour="jade">助阵中</Flag>
    </Board>
  ),
);

const prefab = definePrefab(
  'prefab/ui/zhugong/wjselect',
  ['btn_close', 'btn_pz', 'btn_JJ', 'generals'],
  () => (
    <Drawer title="选择助阵武将" close="btn_close" height={900}>
      <Row>
        <Note grow={1}>品质和阶数越高，加成越多</Note>
        <Button name="btn_pz" size="small" colour="blue">按品质</Button>
        <Button name="btn_JJ" size="small" colour="blue" active={false}>按阶数</Button>
      </Row>
      <List name="generals" across={2} />
    </Drawer>
  ),
);

type General = Readonly<GeneralRecord>;

/**
 * `filter` returns a new array. The sorting below works in place and would otherwise reorder the
 * store itself.
 */
const ownedGenerals = (): General[] => g_DataMgr.generalSaveArr.filter(({ getType }) => getType > 0);
const assists = ({ id }: General) => g_DataMgr.zhugData.generalCheer.includes(id);

/** Chooses the general for a slot; its data is that slot, counted from 1. The sheet above it shows what he lends. */
export class wjselect extends UIController<number> {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { nodes } = this;
    const list = new TableView(nodes.generals, {
      cellPrefab: wjAssistItem,
      setItemFun: (item, general: General) => this.drawItem(item, general),
    });
    // Returns the handler for one key, highest value first: levels 1, 4, 2 are listed as 4, 2, 1,
    // and equals keep the store's order. The button just used is hidden and the other one shown,
    // so the visible button offers the order that is not in use.
    const sortBy = (key: 'pzLevel' | 'jjLevel') => () => {
      list.setData(ownedGenerals().sort((one, other) => other[key] - one[key])).reload();
      nodes.btn_pz.active = key !== 'pzLevel';
      nodes.btn_JJ.active = key !== 'jjLevel';
    };
    this.follow(['updateHeroSx'], () => list.show(ownedGenerals()));
    this.onButtons({ btn_close: this.hide, btn_pz: sortBy('pzLevel'), btn_JJ: sortBy('jjLevel') });
    // An index in the store's order, the one passed to `list.show`, and not in a sorted one. It is
    // -1 if all owned generals assist already.
    const firstFree = ownedGenerals().findIndex((general) => !assists(general));
    // The cell is looked up when the lesson asks for it, and `?.` covers an index for which the
    // list has no cell.
    lesson.choose.offer(() => list.cellAt(firstFree)?.cell);
  }

  /**
   * Sets both outcomes of each state, chosen or plain and flag on or off, so a cell drawn again
   * for another general keeps nothing of the former one.
   */
  private drawItem(item: NodesOf<typeof wjAssistItem> & { cell: Node }, general: General): void {
    const { id, jjLevel } = general;
    const { name, nation, job } = G.gc.hero[id];
    const [jobName, colour] = jobs[job - 1];
    // Only the first two lines have room. A general with fewer leaves an empty text, not
    // `undefined`.
    const [sxA = '', sxB = ''] = linesOf(id);
    setBoard(item.cell, assists(general) ? 'chosen' : 'plain');
    setCell(item.head, [generalType(id), 0], { clickable: false });
    item.nation.setSpriteFrame(g_skinAtlas.pzk, `nation_${nation}`);
    item.rank.setString(rankText(jjLevel));
    item.name.setString(name);
    item.job.setString(jobName);
    setColour(item.job, colour);
    item.sxA.setString(sxA);
    item.sxB.setString(sxB);
    item.yzz.active = assists(general);
    // Asks again at the tap whether he assists, so one who has been placed since the cell was
    // drawn is not sent a second time.
    this.onButtonEvent(item.cell, () => assists(general) || this.choose(id));
  }

  /**
   * Sound and lesson wait for the reply, so the lesson does not count as done on the tap alone.
   */
  private choose(generalId: number): void {
    request('GeneralCheer', { id: this.data, generalId }, () => {
      vv.gameMgr.playEffect('sound/gu');
      lesson.choose.done();
    });
  }
}
