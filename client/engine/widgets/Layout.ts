import { Component } from '../tree/Component.ts';
import type { Node } from '../tree/Node.ts';
import { queues } from '../tree/queues.ts';

export interface LayoutOptions {
  /** A row runs from the left, a column from the top. */
  direction: 'row' | 'column';
  gap?: number;
  /**
   * Room along the node's edges: one number for all, [above and below, left and right], or [top, right, bottom, left].
   */
  padding?: number | [number, number] | [number, number, number, number];
  /** Where the children lie across the direction; "center" by default. */
  align?: 'start' | 'center' | 'end' | 'stretch';
  /** Where they lie along the direction, if there is spare room; "start" by default. */
  justify?: 'start' | 'center' | 'end' | 'between';
  /** Makes a grid: a new line after so many children. */
  wrap?: number;
  /** The room between the lines of a grid; `gap` by default. */
  lineGap?: number;
}

const shares = { start: 0, center: 0.5, end: 1, between: 0, stretch: 0 };
const sum = (values: number[], gap = 0) =>
  values.reduce((total, value) => total + value + gap, values.length && -gap);

/**
 * Places the node's active children by their boxes; their scale is left out of account, so they can pop and
 * pulse. The node hugs them on each axis on which nobody else has given it a size.
 */
export class Layout extends Component {
  private hugsWidth = true;
  private hugsHeight = true;
  private hugged = { width: 0, height: 0 };

  constructor(readonly options: LayoutOptions) {
    super();
  }

  override onAttach(): void {
    this.node.layout = this;
    queues.unsettle(this);
  }

  arrange(): void {
    const { node } = this;
    const { direction, gap = 0, lineGap = gap, align = 'center', justify = 'start' } = this.options;
    const inRow = direction === 'row';
    const [top, right, bottom, left] = this.padding();
    const along = inRow ? 'width' : 'height';
    const across = inRow ? 'height' : 'width';
    this.hugsWidth &&= node.width === this.hugged.width;
    this.hugsHeight &&= node.height === this.hugged.height;
    const hugsAlong = inRow ? this.hugsWidth : this.hugsHeight;

    const lines = this.lines();
    const lengthOf = (line: Node[]) =>
      sum(line.map((child) => child.grow && !hugsAlong ? 0 : child[along]), gap);
    const thicknesses = lines.map((line) => Math.max(...line.map((child) => child[across])));
    const content = { [along]: Math.max(0, ...lines.map(lengthOf)), [across]: sum(thicknesses, lineGap) };
    this.hugged = {
      width: this.hugsWidth ? content.width + left + right : node.width,
      height: this.hugsHeight ? content.height + top + bottom : node.height,
    };
    node.setSize(this.hugged.width, this.hugged.height);
    const room = { width: node.width - left - right, height: node.height - top - bottom };

    let offset = 0;
    lines.forEach((line, index) => {
      const thickness = this.options.wrap ? thicknesses[index] : room[across];
      const growth = hugsAlong ? 0 : sum(line.map((child) => child.grow));
      const spare = room[along] - lengthOf(line);
      const spread = !growth && justify === 'between' && line.length > 1 ? spare / (line.length - 1) : 0;
      let position = growth ? 0 : spare * shares[justify];
      for (const child of line) {
        if (growth && child.grow) child[along] = Math.max(0, spare) * child.grow / growth;
        if (align === 'stretch') child[across] = thickness;
        const inset = offset + (thickness - child[across]) * shares[align];
        child.x = node.left + left + (inRow ? position : inset) - child.left;
        child.y = node.bottom + node.height - top - (inRow ? inset : position)
          - (child.bottom + child.height);
        position += child[along] + gap + spread;
      }
      offset += thickness + lineGap;
    });
  }

  private lines(): Node[][] {
    const placed = this.node.children.filter((child) => child.active && !child.floating && !child.stretch);
    const perLine = this.options.wrap ?? Math.max(1, placed.length);
    const count = Math.ceil(placed.length / perLine);
    return Array.from({ length: count }, (_, line) => placed.slice(line * perLine, (line + 1) * perLine));
  }

  private padding(): [top: number, right: number, bottom: number, left: number] {
    const { padding = 0 } = this.options;
    const [top, right = top, bottom = top, left = right] = typeof padding === 'number' ? [padding] : padding;
    return [top, right, bottom, left];
  }
}
