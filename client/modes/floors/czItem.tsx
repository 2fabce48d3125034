/** One floor in the tower's list. */
import type { FloorRow } from '#content/tables/modes/floors';
import { G_time } from '#core/GameConst';
import { g_gameLoadPrefab } from '#core/resPath';
import { UIManager } from '#core/screens/UIManager';
import { Tool } from '#core/Tool';
import { Component, type Node, Prefab, VIEW } from '#engine';
import { backing, Bar, Board, Centre, levelText, Line, RedDot, Row } from '#kit';
import { yieldOf } from '#rules/floors';
import { bonuses, boxNow, canUpgrade, isFull, levelsOf, placeOf } from './tower.ts';
import { setWorkshop, Workshop } from './Workshop.tsx';

/**
 * The click area below is 20 less, 242, which leaves a gap between the buttons of cells stacked at
 * this height.
 */
export const FLOOR_HEIGHT = 262;

/**
 * The listed names are the nodes that `bind` hands to `czItem`. `left` and `full` share one place
 * on the board, and `updataShow` shows one of them at a time.
 */
const floorPrefab = new Prefab(
  ['btn_click', 'workshop', 'place', 'title', 'level', 'item', 'output', 'bar', 'left', 'full', 'red'],
  () => (
    <node name="czItem" width={VIEW.width} height={FLOOR_HEIGHT}>
      <Workshop name="workshop" y={-13} />
      <sprite frame="floors/storey" />
      <node name="btn_click" width={600} height={FLOOR_HEIGHT - 20} button={1}>
        <Centre y={100} height={46} padding={[0, 24]} use={backing('woodPlate')}>
          <Line name="place" size="body" tone="cream" />
          <Line name="title" tone="gold" />
          <Line name="level" size="body" tone="cream" />
        </Centre>
        <Board kind="glass" column gap="hair" x={164} y={-22} width={188} padding={[10, 14]}>
          <Row gap="hair" justify="center">
            <sprite name="item" width={42} height={42} sizing="contain" />
            <Line name="output" tone="cream" maxWidth={110} />
          </Row>
          <Bar name="bar" colour="amber" height={22} />
          <Line name="left" size="body" tone="cream" align="center" />
          <Line name="full" size="body" tone="gold" align="center">奖励已满</Line>
          <RedDot name="red" quiet />
        </Board>
      </node>
    </node>
  ),
);

/**
 * Splits the drawing in two: `initCS` sets what depends on the floor's row, order and level, and
 * `updataShow` what changes as time passes. A new order or level therefore needs `initCS` again,
 * while the passing of time needs `updataShow` alone.
 */
export class czItem extends Component {
  /**
   * Undefined between `create` and the first `initCS`.
   */
  private floor: FloorRow | undefined = undefined;

  constructor(private readonly nodes: ReturnType<typeof floorPrefab.bind>) {
    super();
  }

  /**
   * The cell comes back without a floor; the caller has to reach the component and call `initCS`
   * before it shows anything of use.
   */
  static create(): Node {
    const cell = floorPrefab.instantiate();
    cell.addComponent(new czItem(floorPrefab.bind(cell)));
    return cell;
  }

  initCS(floor: FloorRow): void {
    const { place, title, level, item, btn_click } = this.nodes;
    // Must be set before `updataShow` runs below, which reads the floor from this field.
    this.floor = floor;
    place.setString(placeOf(floor));
    title.setString(floor.name);
    level.setString(levelText(levelsOf(floor).level.lv));
    Tool.setItemIcon(item, floor.Item, false);
    // The row itself is passed on and becomes the popup's `data`, which that popup compares by
    // identity with the built floors.
    Tool.setClickEvent(btn_click, () => UIManager.showPrefab(g_gameLoadPrefab.cbsUp, undefined, floor));
    this.updataShow();
  }

  updataShow(): void {
    const { floor, nodes } = this;
    // A refresh may reach a cell that has no floor yet.
    if (!floor) return;
    const box = boxNow(floor);
    const filled = box.stored / box.capacity;
    setWorkshop(nodes.workshop, floor, box.doubled, filled);
    nodes.output.setString(yieldOf(box, bonuses()));
    nodes.bar.setProgress(filled);
    nodes.left.setString(G_time(box.capacity - box.stored, 0));
    // The two lines are exact opposites, so the time left gives way to the full notice in the same
    // refresh.
    nodes.left.active = !isFull(box);
    nodes.full.active = isFull(box);
    nodes.red.active = canUpgrade(floor);
  }
}
