/*
 * Shows the lord in his worn gear with his title above him, and below him a table of the titles in
 * two columns. The state comes from the shared `titles` record: its `titles_change` event sorts
 * the rows afresh, draws the table again and updates the count of owned titles. Tapping a cell
 * opens `View_chenghao` with the cell's row as its data. Wearing and claiming happen there, and
 * their effect comes back here through the same event.
 */
import type { TitleRow } from '#content/tables/lord/titles';
import { LordTitle } from '#core/display/LordTitle';
import { G } from '#core/G';
import { g_heroRes } from '#core/resPath';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { countDown, stopCountdown } from '#core/util/countdown';
import { definePrefab, type Node, type NodesOf } from '#engine';
import { Art, Board, Flag, Line, List, Note, Page, RedDot, setBoard, Showcase, Stamp } from '#kit';
import { wornPieces } from '#shared/lord/gear';
import { titles } from './record.ts';
import { SIGN, Sign } from './sign.tsx';
import { View_chenghao } from './View_chenghao.tsx';

const chitem = definePrefab(
  'prefab/ui/zhugong/chitem',
  ['sign', 'still', 'goal', 'time', 'wjs', 'yzb', 'end', 'red'],
  () => (
    <Board width={298} height={168} button={0.96}>
      <node stretch>
        <Sign name="sign" y={22} scale={1.35} />
        <sprite name="still" y={24} opacity={190} />
        <Note name="goal" align="center" width={278} y={-54} />
        <Line name="time" size="note" colour="#3CEC3B" align="center" width={278} y={-54} />
        <Art name="wjs" of="lock" size={36} stretch={{ left: 8, top: 8 }} />
        <Flag name="yzb" colour="jade">佩戴中</Flag>
        <Stamp name="end" tone="strong" y={-44}>已过期</Stamp>
        <RedDot name="red" />
      </node>
    </Board>
  ),
);

const prefab = definePrefab(
  'prefab/ui/zhugong/UIchenghao',
  ['btn_close', 'stage', 'figure', 'title', 'list'],
  () => (
    <Page title="称号" close="btn_close">
      <Showcase name="stage" colour="red" height={372} caption="">
        <node y={-112}>
          <puppet name="figure" />
        </node>
        <node name="title" y={118} scale={1.4} />
      </Showcase>
      <List name="list" across={2} />
    </Page>
  ),
);

/** All titles: the worn one, then those that are owned, then the others. */
function inOrder(): TitleRow[] {
  // The worn title takes place 0, owned ones 1 and the others 2. With titles 1 to 4, of which 1
  // and 3 are owned and 3 is worn, the places are 1, 2, 0, 2 and the order becomes 3, 1, 2, 4.
  const place = ({ id }: TitleRow) => id === titles.titleIng ? 0 : titles.owns(id) ? 1 : 2;
  // `Object.values` makes a new array, so sorting in place leaves the config table alone. The sort
  // is stable: rows with the same place keep the table's order.
  return Object.values(G.gc.title).sort((one, other) => place(one) - place(other));
}

export class UI_chenghao extends UIController {
  readonly prefab = prefab;

  protected override getRes(): string[] {
    return [SIGN, g_heroRes[0].spinePath];
  }

  protected override onCreated(): void {
    const { nodes } = this;
    const { skinId, weaponryId } = wornPieces();
    const list = new TableView(nodes.list, {
      cellPrefab: chitem,
      setItemFun: (item, row: TitleRow) => this.drawCell(item, row),
    });
    Tool.setLordSpain(nodes.figure, skinId, weaponryId, 0, 1.25);
    nodes.title.addComponent(new LordTitle()).refresh();
    this.follow(['titles_change'], () => {
      list.show(inOrder());
      // `owned` counts ids that are in the config table and no others, so the first number can't
      // exceed the second.
      nodes.stage.setString(`已获得 ${titles.owned.length}/${Object.keys(G.gc.title).length}`);
    });
    this.onButtons({ btn_close: this.hide });
  }

  /**
   * Sets each changing part both ways, on and off, because a cell may be drawn again after its
   * title's state, or the order of the rows, has changed.
   */
  private drawCell(item: NodesOf<typeof chitem> & { cell: Node }, row: TitleRow): void {
    const { id, skin } = row;
    const owned = titles.owns(id);
    const worn = id === titles.titleIng;
    // 0 stands both for a title that isn't owned and for an owned one without an end. An owned
    // title can't give a negative number here, since `owns` asks for at least 0.
    const end = owned ? titles.titleOwn[id] ?? 0 : 0;
    setBoard(item.cell, worn ? 'chosen' : owned ? 'plain' : 'done');
    item.sign.active = owned;
    // The sign's puppet may still be loading. `Sign` reads the skin set here and applies it again
    // once the data has come.
    if (owned) item.sign.setSkin(skin);
    else item.still.setSpriteFrame('textrue/title', skin);
    item.still.active = item.wjs.active = !owned;
    item.goal.setString(row.Content);
    // The goal and the countdown lie on the same spot of the cell, so exactly one of them is
    // shown.
    item.goal.active = end === 0;
    item.time.active = end > 0;
    item.yzb.active = worn;
    item.end.active = false;
    item.red.active = titles.titleRed(id);
    // A countdown left from an earlier drawing would otherwise go on, and could stamp a title
    // without an end as expired.
    if (end === 0) stopCountdown(item.time);
    else {
      // Changes the look of the cell and nothing else: the record keeps the title until the next
      // `Titles` message replaces it.
      const runOut = () => {
        item.time.active = item.yzb.active = false;
        item.end.active = true;
      };
      countDown(item.time, { until: end, text: '{1}后到期', ended: runOut });
    }
    this.onButtonEvent(item.cell, () => UIManager.showView(View_chenghao, { owner: this }, row));
  }
}
