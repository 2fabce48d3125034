import { Component } from '../tree/Component.ts';
import { queues } from '../tree/queues.ts';

/** Distances from the parent's edges, inwards. One side of an axis pins the node; both stretch it. */
export interface Edges {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
}

export const ALL_EDGES: Edges = { left: 0, right: 0, top: 0, bottom: 0 };

/** Holds a node at its parent's edges. A layout leaves such a node alone. */
export class Stretch extends Component {
  constructor(private held: Edges = ALL_EDGES) {
    super();
  }

  override onAttach(): void {
    this.node.stretch = this;
    queues.unsettle(this);
  }

  get edges(): Edges {
    return this.held;
  }

  set edges(edges: Edges) {
    this.held = edges;
    queues.unsettle(this);
  }

  arrange(): void {
    const { node } = this;
    const { parent } = node;
    const { left, right, top, bottom } = this.held;
    if (!parent) return;
    node.setSize(
      left !== undefined && right !== undefined ? parent.width - left - right : node.width,
      top !== undefined && bottom !== undefined ? parent.height - top - bottom : node.height,
    );
    if (left !== undefined) node.x = parent.left + left - node.left;
    else if (right !== undefined) node.x = parent.left + parent.width - right - (node.left + node.width);
    if (bottom !== undefined) node.y = parent.bottom + bottom - node.bottom;
    else if (top !== undefined) node.y = parent.bottom + parent.height - top - (node.bottom + node.height);
  }
}
