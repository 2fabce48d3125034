/*
 * Shows the lord's figure over a list of the wings in the codex, owned or not. Opening fixes the
 * order of the ids; what a cell says is read from `wings` each time it is drawn, so `updateHeroSx`
 * brings new levels and marks without moving a cell. A tap tries the wings on the figure and opens
 * their own window, where they can be worn or fed.
 */
import { G } from '#core/G';
import { g_DataMgr } from '#core/g_DataMgr';
import { g_heroRes } from '#core/resPath';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { definePrefab, type Node, tween } from '#engine';
import { List, Note, Page, Showcase } from '#kit';
import { wings } from './record.ts';
import { view_wingUP } from './view_wingUP.ts';
import { setWingCell, wingCell, type WingCellNodes } from './wingCell.tsx';
import { WINGS } from './wingItem.tsx';

const FIGURE_SCALE = 1.5;
/** The `kind` by which `setzgWing` knows that the figure stands in this list. */
const PREVIEW = 4;

/**
 * The tween moves the node around the figure by 12 and back, 1.7 seconds each way. It ends at
 * -128, where it starts, so the endless round has no jump.
 */
function Hovering(): Node {
  const lord = (
    <node y={-128}>
      <puppet name="figure" />
    </node>
  );
  tween(lord).to(1.7, { y: -116 }, 'sineInOut').to(1.7, { y: -128 }, 'sineInOut').repeatForever().start();
  return lord;
}

const prefab = definePrefab('prefab/ui/wing/UIwing', ['figure', 'list', 'btn_back'], () => (
  <Page title="神翼">
    <Showcase colour="blue" picture="gear/sky">
      <node stretch={{ left: 8, right: 8, top: 8, bottom: 8 }} clips>
        <Hovering />
      </node>
    </Showcase>
    <Note align="center">未获取的神翼可在鱼塘和限时活动中获得</Note>
    <List name="list" across={3} />
  </Page>
));

export class UI_wing extends UIController {
  readonly prefab = prefab;

  protected override getRes(): string[] {
    return [g_heroRes[0].spinePath, WINGS];
  }

  protected override onCreated(): void {
    const list = new TableView(this.nodes.list, {
      cellPrefab: wingCell,
      setItemFun: (item, id: number) => this.drawCell(item, id),
    });
    // The list keeps the order in which it opened, so that no cell moves away under the finger.
    const place = (id: number) => id === wings.inUse ? 0 : wings.WingMap[id] ? 1 : 2;
    // Equal places keep the codex's order, as the sort is stable: of ids 1 to 4, with 3 worn and 2
    // owned, the list is 3, 2, 1, 4.
    const ids = Object.values(G.gc.wingCodex).map(({ id }) => id).sort((one, other) =>
      place(one) - place(other)
    );
    Tool.setLordSpain(this.nodes.figure, g_DataMgr.zhugData.skinID, 0, 0, FIGURE_SCALE, wings.inUse);
    this.follow(['updateHeroSx'], () => list.show(ids));
  }

  private drawCell(item: WingCellNodes, id: number): void {
    const entry = wings.WingMap[id];
    const worn = id === wings.inUse;
    // While a pair is worn, only its cell can be red, and only if there is something to devour.
    // With none worn (`inUse` is 0), each owned pair below the last level is red.
    setWingCell(item, {
      id,
      caption: entry ? `lv:${entry.level}` : '未获取',
      worn,
      missing: !entry,
      red: wings.inUse ? worn && wings.getWingRed(id) : wings.canGrow(id),
    });
    this.onButtonEvent(item.cell, () => {
      Tool.setzgWing(this.nodes.figure, id, FIGURE_SCALE, false, PREVIEW);
      UIManager.showView(view_wingUP, { owner: this }, id);
    });
  }
}
