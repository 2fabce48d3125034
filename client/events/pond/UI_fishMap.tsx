/*
 * Shows the codex of fish by class and lets the player collect waiting catches for points. A tab
 * hands its class's rows to one table, whose `setItemFun` dresses each cell from the fishpond
 * record. Collecting a fish sends a request, and its reply sends icons flying to the point
 * counter. The figures themselves are redrawn on 'fishpond_change', which refreshes the points,
 * the red dots and the cells together.
 */
import type { FishRow } from '#content/tables/events/pond';
import { G } from '#core/G';
import { g_prefabPath } from '#core/resPath';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { UIManager } from '#core/screens/UIManager';
import { vv } from '#core/vv';
import { definePrefab, type Node, Prefab, tween } from '#engine';
import {
  Art,
  Bar,
  Board,
  Button,
  Column,
  ItemCell,
  Line,
  List,
  Note,
  Page,
  Row,
  setBoard,
  setCell,
  setColour,
  setCount,
  Tab,
  Tabs,
  Tag,
} from '#kit';
import { request } from '#net/request';
import { showReplyAward } from '#shared/activity/index';
import { fishpond } from './record.ts';

/**
 * The types must run upwards without a gap, because a fish finds its colour at `row.type -
 * classes[0].type`: type 4 gives index 2, the third entry.
 */
const classes = [
  { type: 2, tab: 'btn_class2', title: '常见', colour: '#57b7ff' },
  { type: 3, tab: 'btn_class3', title: '稀有', colour: '#ff00fc' },
  { type: 4, tab: 'btn_class4', title: '珍品', colour: '#ffd206' },
  { type: 5, tab: 'btn_class5', title: '传说', colour: '#ff0000' },
] as const;

const POINT_ICON = 'pond/point';
const FLYERS = 10;
/**
 * Offsets from the middle of the cell for the first four flyers. The other six have no entry and
 * start at the middle itself.
 */
const flyerStarts = [[50, 0], [-50, 0], [0, -50], [0, 50]];

/** `jifen` are the codex's points, with their bar `prodi`; a tap there shows all their rewards. */
const prefab = definePrefab(
  'prefab/ui/fishpond/UIfishMap',
  [
    'jifen',
    'pointIcon',
    'jifenNum',
    'prodi',
    'btn_jifen',
    'mapred',
    'list',
    ...classes.map(({ tab }) => tab),
  ],
  () => (
    <Page title="图鉴" gap="small">
      <Board kind="deep" height={140}>
        <Row name="jifen" grow={1} height={116} button={0.97}>
          <sprite name="pointIcon" frame={POINT_ICON} width={96} height={96} sizing="contain" />
          <Column gap="hair" grow={1}>
            <Row>
              <Line name="jifenNum" size="title" tone="strong" grow={1} />
              <Note>奖励一览</Note>
              <Art of="arrow" size={24} />
            </Row>
            <Bar name="prodi" colour="amber" />
          </Column>
        </Row>
        <Button name="btn_jifen" size="small" colour="jade" red="mapred">领取</Button>
      </Board>
      <Tabs>{classes.map(({ tab, title }) => <Tab name={tab} red="red">{title}</Tab>)}</Tabs>
      <List name="list" across={3} />
    </Page>
  ),
);

/** One fish of the codex. `suo` says that it was never caught, and `yhq` collects a catch that waits. */
const fishCell = new Prefab(['fish', 'fishName', 'points', 'gatherPoint', 'suo', 'yhq'], () => (
  <Board width={194} height={224}>
    <node stretch>
      <ItemCell name="fish" y={44} />
      <Line name="fishName" align="center" y={-40} width={180} />
      <Row name="points" gap="hair" y={-80}>
        <sprite frame={POINT_ICON} width={36} height={36} sizing="contain" />
        <Note name="gatherPoint" tone="ink" />
      </Row>
      <Note name="suo" y={-80} align="center">尚未钓到</Note>
      <node name="yhq" stretch button={1}>
        <Tag colour="red" y={92}>可激活</Tag>
      </node>
    </node>
  </Board>
));

/**
 * Filters the whole codex on each call, keeping the order of the table's rows.
 */
const fishOfClass = (type: number) => Object.values(G.gc.fishCodex).filter((fish) => fish.type === type);

/** The codex of fish, in which a catch is collected for points. */
export class UI_fishMap extends UIController {
  readonly prefab = prefab;

  protected override onCreated(): void {
    const { nodes } = this;
    const table = new TableView(nodes.list, {
      cellPrefab: fishCell,
      // Each property is set for both outcomes, so a cell that is filled again keeps nothing of
      // its earlier look.
      setItemFun: ({ cell, fish, fishName, points, gatherPoint, suo, yhq }, row: FishRow) => {
        // The key's presence counts, not its value: a fish listed with a 0 would still pass as
        // caught.
        suo.active = !(row.fishId in fishpond.record.fishMap);
        points.active = !suo.active;
        yhq.active = fishpond.isWaiting(row.fishId);
        // A waiting catch comes first, then a fish never caught, and the plain look is for what
        // remains.
        setBoard(cell, yhq.active ? 'chosen' : suo.active ? 'done' : 'plain');
        // While the catch waits, the item itself takes no clicks, which leaves the tap to `yhq`,
        // stretched over the whole cell.
        setCell(fish, [row.fishId, 0], { state: suo.active ? 'locked' : undefined, clickable: !yhq.active });
        fishName.setString(row.name);
        setColour(fishName, classes[row.type - classes[0].type].colour);
        gatherPoint.setString(`x${row.gatherPoint}`);
        // The flight is wrapped in `whileOpen`, since it needs the cell and the counter of a
        // window that is still there.
        this.onButtonEvent(
          yhq,
          () => request('CollectFish', { fishId: row.fishId }, this.whileOpen(() => this.flyPoints(cell))),
        );
      },
    });
    // The outer call only makes the handler; the rows are filtered when the tab is opened.
    const page = (type: number) => () => table.show(fishOfClass(type));
    this.onTabs({ btn_class2: page(2), btn_class3: page(3), btn_class4: page(4), btn_class5: page(5) });
    this.follow(['fishpond_change'], () => {
      this.drawPoints();
      table.reload(true);
    });
    this.onButtons({
      btn_jifen: () => request('ClaimFishMilestones', {}, showReplyAward),
      jifen: () =>
        UIManager.showPrefab(g_prefabPath.UIjfpro, undefined, {
          rows: Object.values(G.gc.codexRewards),
          score: fishpond.record.score,
          nextId: fishpond.nextMilestoneId,
          icon: POINT_ICON,
        }),
    });
  }

  private drawPoints(): void {
    const { nodes } = this;
    const { score } = fishpond.record;
    const rows = Object.values(G.gc.codexRewards);
    // The first reward not yet passed sets the bar's goal. With rows 1 to 3 and a next id of 4,
    // `find` gives nothing and row 3 stays the goal, so the bar still has a target after the last
    // reward.
    const target = rows.find(({ id }) => id >= fishpond.nextMilestoneId) ?? rows[rows.length - 1];
    nodes.jifenNum.setString(score);
    setCount(nodes.prodi, score, target.integral);
    nodes.mapred.active = fishpond.hasMilestoneReady();
    // A tab's dot looks at all fish of its class, so it also tells of catches on pages that are
    // not shown.
    for (const { tab, type } of classes)
      nodes[tab].nameMap().red.active = fishOfClass(type).some(({ fishId }) => fishpond.isWaiting(fishId));
  }

  /** Little fish swim from a cell to the points. */
  private flyPoints(cell: Node): void {
    const layer = this.node;
    const middleOf = (node: Node) => node.toWorld({ x: 0, y: 0 });
    if (!layer) return;
    // The cell and the counter have different parents, so both middles go through world
    // coordinates into the layer's own, where the flyers live.
    const from = layer.toLocal(middleOf(cell));
    const goal = layer.toLocal(middleOf(this.nodes.pointIcon));
    for (let index = 0; index < FLYERS; index++) {
      const [x, y] = flyerStarts[index] ?? [0, 0];
      // The flyers leave 0.1 seconds apart and take 0.7 each: the first lands at 0.7, the tenth at
      // 1.6. Each plays its sound on landing and then destroys itself, so none stays on the layer.
      tween(layer.addChild(<sprite frame={POINT_ICON} x={from.x + x} y={from.y + y} scale={0.5} />))
        .delay(0.1 * index).to(0.7, { ...goal, scale: 1 }, 'backIn')
        .call(() => vv.gameMgr.playEffect('sound/levelup')).destroyNode().start();
    }
  }
}
