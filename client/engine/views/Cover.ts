import { VIEW } from '../geometry.ts';
import { perRun } from '../perRun.ts';
import { Component } from '../tree/Component.ts';
import type { Node } from '../tree/Node.ts';

const covers = perRun(() => ({ nodes: new Set<Node>() }));

/** Says that nothing shows through its node's box. While that fills the view, what lies beneath is not drawn. */
export class Cover extends Component {
  override onEnable(): void {
    covers.nodes.add(this.node);
  }

  override onDisable(): void {
    covers.nodes.delete(this.node);
  }
}

function fillsView(node: Node): boolean {
  const { x, y, width, height } = node.getWorldBox();
  return x <= 0 && y <= 0 && x + width >= VIEW.width && y + height >= VIEW.height;
}

const isSolid = (node: Node) =>
  node.opacity >= 255 && !node.awaitsPictures && !node.angle && (!node.clips || fillsView(node));

/** The nodes from `root` down to the newest cover that hides all beneath it; empty if none does. */
export function pathToCover(root: Node): readonly Node[] {
  let found: Node[] = [];
  for (const cover of covers.nodes) {
    const path = [];
    for (let node: Node | undefined = cover; node; node = node.parent) path.unshift(node);
    if (path[0] === root && fillsView(cover) && path.every(isSolid)) found = path;
  }
  return found;
}
