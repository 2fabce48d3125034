/*
 * Draws a pair of wings as a cell, and supplies the icon and the coloured name that the detail
 * window uses by themselves. The codex row gives the name and the quality, which picks both the
 * name's colour and the icon's frame. The two lists hand `wingCell` to their `TableView` and fill
 * each cell through `setWingCell`.
 */
import { G } from '#core/G';
import { g_skinAtlas } from '#core/resPath';
import { definePrefab, type Node, type NodeProps, type NodesOf } from '#engine';
import { Art, Board, Flag, Line, Note, RedDot, setBoard, setColour } from '#kit';

/**
 * Indexed by quality less 1: quality 4 gives `#ffb400`. A sixth quality would need a colour here.
 */
const nameColours = ['#1eff00', '#00a2ff', '#ff00fc', '#ffb400', '#df0000'];

export function setWingName(line: Node, id: number): void {
  const { name, quality } = G.gc.wingCodex[id];
  line.setString(name);
  setColour(line, nameColours[quality - 1]);
}

/**
 * The outer sprite is the frame, the inner one the picture at 86%: 72.24 wide in a frame of 84.
 * `setWingIcon` finds the picture as the first child, so it must stay first.
 */
export const WingIcon = ({ size = 116, ...props }: Omit<NodeProps, 'children'> & { size?: number }) => (
  <sprite width={size} height={size} {...props}>
    <sprite width={0.86 * size} height={0.86 * size} sizing="contain" />
  </sprite>
);

export function setWingIcon(icon: Node, id: number): void {
  icon.setSpriteFrame(g_skinAtlas.pzk, `wing_${G.gc.wingCodex[id].quality}`);
  icon.children[0].setSpriteFrame(g_skinAtlas.prop, `prop_${id}`);
}

/** A pair of wings in the list, or among the materials. Three fill a line. */
export const wingCell = definePrefab(
  'prefab/ui/wing/wingCell',
  ['picture', 'name', 'level', 'lock', 'tick', 'worn', 'red'],
  () => (
    <Board
      width={194}
      height={216}
      column
      gap="none"
      align="center"
      justify="center"
      padding={8}
      button={0.96}
    >
      <WingIcon name="picture" />
      <Line name="name" align="center" />
      <Note name="level" align="center" />
      <Art name="lock" of="lock" size={36} stretch={{ right: 10, top: 8 }} />
      <Art name="tick" of="tick" size={52} stretch={{ right: 6, top: 6 }} />
      <Flag name="worn" colour="jade">佩戴中</Flag>
      <RedDot name="red" quiet />
    </Board>
  ),
);

export type WingCellNodes = NodesOf<typeof wingCell> & { cell: Node };

/**
 * Optional facts count as false when left out: the list of wings gives no `marked`, the materials
 * give neither `missing` nor `red`.
 */
interface WingFacts {
  id: number;
  caption: string;
  worn: boolean;
  missing?: boolean;
  marked?: boolean;
  red?: boolean;
}

/**
 * Sets each changing node on each call, also to off, so that a redrawn cell keeps no tick, lock or
 * dot from before.
 */
export function setWingCell(nodes: WingCellNodes, facts: WingFacts): void {
  const { id, worn, missing = false, marked = false, red = false } = facts;
  setBoard(nodes.cell, marked ? 'chosen' : missing ? 'done' : 'plain');
  setWingIcon(nodes.picture, id);
  setWingName(nodes.name, id);
  nodes.picture.opacity = missing ? 150 : 255;
  nodes.level.setString(facts.caption);
  nodes.lock.active = missing;
  nodes.tick.active = marked;
  nodes.worn.active = worn;
  nodes.red.active = red;
}
