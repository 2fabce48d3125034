import { Node } from '../tree/Node.ts';
import { queues } from '../tree/queues.ts';
import { type Axis, ScrollView } from './ScrollView.ts';

/** What a list asks about its items. */
export interface ListSource {
  count(): number;
  /** A new cell of a kind. */
  create(kind: string): Node;
  /** Shows an item in a cell that may have shown any other. */
  fill(cell: Node, index: number): void;
  /** The length of an item's cell along the axis. The first of a row sets the row's. */
  sizeOf(index: number): number;
  /** Cells are reused within their kind; an item of the kind `undefined` leaves its place empty. */
  kindOf?(index: number): string | undefined;
}

export interface ListOptions {
  axis?: Axis;
  /** Cells in a row. */
  perRow?: number;
  /** The room between rows. */
  gap?: number;
  /** The room between the cells of a row. */
  cellGap?: number;
  /** The room before the first row and after the last. */
  head?: number;
  foot?: number;
  /** Items that don't fill the view lie at its end, as in a conversation. */
  fromEnd?: boolean;
  /** The room before the first cell of each row; without it, a full row lies in the middle. */
  side?: number;
}

/** Cells exist from the view's start to this many view lengths beyond it. */
const REACH = 1.5;

/** A list of any length that keeps only the cells near the view as nodes. */
export class RecycledList extends ScrollView {
  /** The first and last index that have cells; -1 when none has. */
  range: readonly [first: number, last: number] = [-1, -1];
  private count = 0;
  private rowStarts = new Float64Array();
  private rowEnds = new Float64Array();
  private readonly cells = new Map<number, { cell: Node; kind: string }>();
  private readonly spares = new Map<string, Node[]>();

  constructor(public source: ListSource, readonly options: ListOptions = {}) {
    super(new Node('content'), options.axis);
    this.content.anchorX = 0;
    this.content.anchorY = 1;
  }

  override onAttach(): void {
    super.onAttach();
    this.node.on('scrolling', this.refresh, this);
  }

  override onDestroy(): void {
    for (const cells of this.spares.values()) for (const cell of cells) cell.destroy();
  }

  /** Measures and fills everything anew. */
  reload(keepPosition = false): void {
    queues.settle();
    this.stop();
    for (const index of [...this.cells.keys()].reverse()) this.recycle(index);
    this.range = [-1, -1];
    this.measure();
    this.offset = keepPosition ? Math.min(this.offset, this.maxOffset) : 0;
    this.arrange();
  }

  override arrange(): void {
    const { node, content } = this;
    if (this.axis === 'vertical') content.width = node.width;
    else content.height = node.height;
    super.arrange();
    this.refresh();
  }

  /** Gives cells to the items near the view and takes them from the others. */
  refresh(): void {
    if (!this.count) return;
    const { perRow } = this;
    const first = this.rowAt(this.offset) * perRow;
    const last = Math.min(this.count, (this.rowAt(this.offset + this.viewLength * REACH) + 1) * perRow) - 1;
    if (first === this.range[0] && last === this.range[1]) return;
    this.range = [first, last];
    for (const index of this.cells.keys()) if (index < first || index > last) this.recycle(index);
    for (let index = first; index <= last; index++) if (!this.cells.has(index)) this.show(index);
  }

  cellAt(index: number): Node | undefined {
    return this.cells.get(index)?.cell;
  }

  /** The offset at which an item's row begins; `undefined` outside the list. */
  startOf(index: number): number | undefined {
    return index >= 0 && index < this.count ? this.rowStarts[Math.floor(index / this.perRow)] : undefined;
  }

  scrollToCell(index: number, seconds = 0, eased = true): void {
    this.scrollTo((this.startOf(index) ?? 0) - (this.options.head ?? 0), seconds, eased);
  }

  /** Where the last row ends; 0 for an empty list. */
  get rowsEnd(): number {
    return this.rowEnds.at(-1) ?? 0;
  }

  private get perRow(): number {
    return this.options.perRow ?? 1;
  }

  private measure(): void {
    const { gap = 0, head = 0, foot = 0, fromEnd = false } = this.options;
    this.count = this.source.count();
    const rows = Math.ceil(this.count / this.perRow);
    this.rowStarts = new Float64Array(rows);
    this.rowEnds = new Float64Array(rows);
    let end = head;
    for (let row = 0; row < rows; row++) {
      this.rowStarts[row] = row ? end + gap : end;
      end = this.rowEnds[row] = this.rowStarts[row] + this.source.sizeOf(row * this.perRow);
    }
    const spare = fromEnd ? Math.max(0, this.viewLength - end - foot) : 0;
    if (spare > 0) {
      for (const edges of [this.rowStarts, this.rowEnds])
        edges.forEach((edge, row) => edges[row] = edge + spare);
    }
    this.content[this.axis === 'vertical' ? 'height' : 'width'] = end + foot + spare;
  }

  /** The first row that reaches an offset, or the last of all. */
  private rowAt(offset: number): number {
    let low = 0;
    let high = this.rowEnds.length - 1;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (this.rowEnds[middle] >= offset) high = middle;
      else low = middle + 1;
    }
    return low;
  }

  private show(index: number): void {
    const { source, perRow, content } = this;
    const kind = source.kindOf ? source.kindOf(index) : '';
    if (kind === undefined) return;
    const cell = this.spares.get(kind)?.pop() ?? source.create(kind);
    this.cells.set(index, { cell, kind });
    content.addChild(cell);
    source.fill(cell, index);
    queues.settle();

    const vertical = this.axis === 'vertical';
    const across = vertical ? 'width' : 'height';
    const { cellGap = 0 } = this.options;
    const pitch = cell[across] + cellGap;
    const side = this.options.side ?? (content[across] - pitch * perRow + cellGap) / 2;
    const along = this.rowStarts[Math.floor(index / perRow)];
    const inset = side + pitch * (index % perRow);
    cell.x = (vertical ? inset : along) - cell.left;
    cell.y = -(vertical ? along : inset) - (cell.bottom + cell.height);
  }

  private recycle(index: number): void {
    const shown = this.cells.get(index);
    if (!shown) return;
    this.cells.delete(index);
    shown.cell.removeFromParent();
    const spares = this.spares.get(shown.kind);
    if (spares) spares.push(shown.cell);
    else this.spares.set(shown.kind, [shown.cell]);
  }
}
