/** The part of the scene that the gallery judges: the front-most window. */
import { Clickable, type Node, overlapOf, type Rect, stage, takesTouches, VIEW } from '#engine';
import { lineageOf, pathOf, shownBelow, textOf } from '#testing/Player';

const TOLERANCE = 3;

export const area = ({ width, height }: Rect) => width * height;

export function isWithin(inner: Rect, outer: Rect): boolean {
  const shared = overlapOf(inner, outer);
  return shared.width >= inner.width - TOLERANCE && shared.height >= inner.height - TOLERANCE;
}

export const masksOf = (node: Node) =>
  lineageOf(node.parent).filter(({ clips }) => clips).map((mask) => mask.getWorldBox());

/** Whether a node belongs to the battle's field. The scene is called "Game" too, but it holds the windows as well. */
export const isOnField = (node: Node) =>
  lineageOf(node).some((one) =>
    one !== stage.scene && ['Game', 'monsterNode', 'roadNode'].includes(one.name)
  );

/** What is on the move, such as a rising tip, is only passing. */
export const isMoving = (node: Node) => lineageOf(node).some(({ runs }) => runs.length);

/**
 * Whether a node covers all that lies behind it. The tutorial's "blockBg" is a veil in four pieces, and that of a tray
 * lets touches through.
 */
const isVeil = (node: Node) =>
  node.name === 'blockBg'
  || (takesTouches(node) || node.hasListener('touchthrough'))
    && area(node.getWorldBox()) >= VIEW.width * VIEW.height * 0.98;

/**
 * The nodes that are shown in front, back to front. All that lies behind the front-most veil is meant to be covered.
 */
export function frontNodes(): Node[] {
  const shown = shownBelow(stage.scene);
  return shown.slice(Math.max(0, shown.findLastIndex(isVeil)));
}

/** The buttons among the nodes, without those that are partly scrolled out of sight. */
export const buttonsAmong = (nodes: Node[]) =>
  nodes.filter((node) =>
    node.getComponent(Clickable) && !isVeil(node)
    && masksOf(node).every((mask) => isWithin(node.getWorldBox(), mask))
  );

/** Names a label in a report. */
export const quoted = (label: Node) =>
  `"${textOf(label)?.slice(0, 16).replaceAll('\n', ' ')}" in ${pathOf(label)}`;
