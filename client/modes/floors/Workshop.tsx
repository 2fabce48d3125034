/** The inside of a floor: a general at work, and the box that he fills. */
import type { FloorRow } from '#content/tables/modes/floors';
import { Tool } from '#core/Tool';
import { Component, type Node, type NodeProps, Puppet } from '#engine';
import { Art, Tag } from '#kit';
import { generalType } from '#rules/items';

const ROOM = { width: 536, height: 196 };
const FEET = -82;

/** The generals who work in the floors of each type, in turn up the tower. */
const crews = [[1, 5, 23], [20, 35, 25], [12, 3, 26], [6, 19, 49], [9, 10, 7]];

export function workerOf({ id, type }: FloorRow): number {
  const crew = crews[type];
  const turn = Math.floor((id - 1) / crews.length);
  return crew[turn % crew.length];
}

class Work extends Component {
  private floor: FloorRow | undefined = undefined;

  show(floor: FloorRow, doubled: boolean, filled: number): void {
    const { worker, heap, select } = this.node.nameMap();
    const puppet = worker.require(Puppet);
    if (floor !== this.floor) {
      this.floor = floor;
      this.node.setSpriteFrame(`floors/room_${floor.Item}`);
      heap.setSpriteFrame(`floors/heap_${floor.Item}`);
      Tool.setWjSpain(worker, generalType(workerOf(floor)), 'idle');
    }
    select.active = doubled;
    heap.active = filled > 0;
    heap.y = FEET + 24 + 40 * Math.sqrt(filled);
    // Beside a full box, the general has nothing to do.
    if (filled < 1 && puppet.getCurrent()?.loop) {
      puppet.setAnimation(0, 'attack');
      puppet.addAnimation(0, 'idle', true);
    }
  }
}

export const Workshop = (props: NodeProps) => (
  <sprite {...ROOM} use={new Work()} {...props}>
    <puppet name="worker" x={-198} y={FEET} />
    <node x={4}>
      <sprite frame="floors/lid" y={FEET + 72} />
      <sprite name="heap" width={76} height={56} />
      <sprite frame="floors/box" y={FEET + 24} />
    </node>
    <node name="select" {...ROOM}>
      <Art of="glow" size={190} x={-104} y={-20} color="#ffe27a" opacity={120} />
      <Tag x={-96} y={54}>双倍</Tag>
    </node>
    {props.children}
  </sprite>
);

/**
 * Draws a workshop. Called once a second: each time, the general strikes a blow. `filled` is the share of the box.
 */
export function setWorkshop(workshop: Node, floor: FloorRow, doubled: boolean, filled: number): void {
  workshop.require(Work).show(floor, doubled, filled);
}
