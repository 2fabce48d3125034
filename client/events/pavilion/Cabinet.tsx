/** The 25 cells of a floor, as the drawers of a cabinet. */
import { G } from '#core/G';
import { type Node, type NodeProps, tween } from '#engine';
import { Art, ItemCell, popIn, setCell } from '#kit';
import { CELLS, cellStatus } from '#rules/pavilion';

const ACROSS = 5;
const PITCH = 124;

const Cell = ({ position }: { position: number }) => (
  <sprite
    name="btn_cell"
    frame="pavilion/hollow"
    x={(position % ACROSS - 2) * PITCH}
    y={(2 - Math.floor(position / ACROSS)) * PITCH}
    button={0.95}
  >
    <ItemCell name="find" size="small" />
    <sprite name="drawer" frame="pavilion/drawer" />
  </sprite>
);

export const Cabinet = (props: NodeProps) => (
  <node {...props}>{Array.from({ length: CELLS }, (_, position) => <Cell position={position} />)}</node>
);

export const cellsOf = (cabinet: Node): Node[] => cabinet.children.slice(0, CELLS);

export function setCells(cabinet: Node, treasure: readonly { id: number; status: number }[]): void {
  cellsOf(cabinet).forEach((cell, position) => {
    const { id, status } = treasure[position];
    const { find, drawer } = cell.nameMap();
    find.active = status === cellStatus.opened;
    if (find.active) setCell(find, G.gc.treasury[id].rewardGroup[0], { clickable: false });
    drawer.active = !find.active;
    drawer.setSpriteFrame('pavilion', status === cellStatus.marked ? 'drawerMarked' : 'drawer');
  });
}

/** The drawer flies out and tumbles down, and light comes from where it was. What it held comes with the record. */
export function pullDrawer(cabinet: Node, position: number, isUltimate: boolean): void {
  const cell = cellsOf(cabinet)[position];
  const { x, y } = cell;
  const side = position % 2 ? 1 : -1;
  cell.nameMap().drawer.active = false;
  tween(cabinet.addChild(<Art of="rays" size={200} x={x} y={y} color="#ffe27a" />))
    .to(isUltimate ? 0.9 : 0.45, { scale: isUltimate ? 5 : 1.6, angle: 60, opacity: 0 }, 'quadOut')
    .destroyNode().start();
  tween(cabinet.addChild(<sprite frame="pavilion/drawer" x={x} y={y} />))
    .to(0.1, { scale: 1.3 }, 'quadOut')
    .to(0.4, { x: x + 50 * side, y: y - 260, angle: 50 * side, opacity: 0 }, 'quadIn')
    .destroyNode().start();
}

/** The drawers of a new floor, or those that the ruler has marked, spring out one after another. */
export function rippleDrawers(cabinet: Node, positions: readonly number[], every: number): void {
  positions.forEach((position, turn) => popIn(cellsOf(cabinet)[position].nameMap().drawer, turn * every));
}
