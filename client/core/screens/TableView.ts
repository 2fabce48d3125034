import { type Node, type Prefab, RecycledList, settleLayout } from '#engine';

declare module '#engine/tree/Node' {
  interface NodeEvents {
    /** A list was laid out anew with this many items. */
    reloaded: number;
  }
}

/** The kind of the cells that fill up the last row. */
const FILLER = 'filler';

/** The named nodes of a cell, and its root as `cell`. */
export type CellNodes<Name extends string> = Record<Name | 'cell', Node>;

export interface TableOptions<Item, Name extends string> {
  cellPrefab: Prefab<Name>;
  /** Shows an item in a cell that may have shown any other: set everything, every time. */
  setItemFun(nodes: CellNodes<Name>, item: Item, index: number): void;
  /** The length of an item's cell along the list; that of the prefab by default. */
  getCellSize?(item: Item, index: number): number;
  /** Cells are reused only among the items of one key. */
  getResIdentifer?(item: Item, index: number): string;
  /** Makes what stands in the places that the last row leaves free. */
  filler?(): Node;
  /** Called on every move while the list is dragged beyond an end. */
  scrollEvent?(beyond: 'start' | 'end'): void;
}

/**
 * Shows items in the kit's `<List>`, which knows the direction, the gaps and the cells in a row. Only the cells near
 * the view exist. A cell that has a row to itself is made as wide as the list.
 */
export class TableView<Item, Name extends string = string> {
  private dataArray: readonly (Item | undefined)[] = [];
  private readonly list: RecycledList;
  private readonly nodesOf = new Map<Node, CellNodes<Name>>();
  private usualSize: number | undefined = undefined;
  /** The cell that was built to be measured, until the list needs one. */
  private sample: Node | undefined = undefined;

  constructor(readonly node: Node, private readonly options: TableOptions<Item, Name>) {
    this.list = (node.getChildByName('scroller') ?? node).require(RecycledList);
    this.list.source = {
      count: () => this.dataArray.length + this.freePlaces,
      create: (kind) =>
        kind === FILLER && options.filler
          ? this.asHighAsCells(options.filler())
          : this.takeSample() ?? this.createCell(),
      fill: (cell, index) => this.fill(cell, index),
      sizeOf: (index) => this.ask(options.getCellSize, index) ?? this.measureSample(),
      kindOf: (index) => {
        if (index >= this.dataArray.length) return FILLER;
        return this.dataArray[index] === undefined
          ? undefined
          : this.ask(options.getResIdentifer, index) ?? 'NormalCell';
      },
    };
    if (options.scrollEvent) this.list.node.on('scrolling', this.tellEnds, this);
  }

  /** Draws these items and keeps the scroll position. */
  show(items: readonly (Item | undefined)[]): void {
    this.setData(items).reload(true);
  }

  /** Replaces the items without drawing them. An absent one leaves its place empty. */
  setData(items: readonly (Item | undefined)[]): this {
    this.dataArray = items;
    return this;
  }

  reload(keepPosition = false): void {
    this.list.reload(keepPosition);
    this.node.emit('reloaded', this.dataArray.length);
  }

  /** Gives cells to the items that have come near the view. */
  refresh(): void {
    this.list.refresh();
  }

  /** An index outside the list scrolls to its start. */
  ScrollToCell(index: number, seconds = 1, eased = true): void {
    this.list.scrollToCell(index, seconds, eased);
  }

  /** The offset at which an item's row begins. */
  GetScrollPosOfCell(index: number): number | undefined {
    return this.list.startOf(index);
  }

  getActiveCellIndex(): readonly [first: number, last: number] {
    return this.list.range;
  }

  IsCellVisible(index: number): boolean {
    const [first, last] = this.list.range;
    return index >= Math.max(0, first) && index <= last;
  }

  /** The nodes that show an item, while it has a cell. */
  cellAt(index: number): CellNodes<Name> | undefined {
    const cell = this.list.cellAt(index);
    return cell && this.nodesOf.get(cell);
  }

  /** Changes the size of the list's window. No screen uses it. */
  setViewSize(width = this.node.width, height = this.node.height): void {
    this.node.setSize(width, height);
  }

  private ask<T>(question: ((item: Item, index: number) => T) | undefined, index: number): T | undefined {
    const item = this.dataArray[index];
    return item === undefined ? undefined : question?.(item, index);
  }

  private fill(cell: Node, index: number): void {
    const nodes = this.nodesOf.get(cell);
    const item = this.dataArray[index];
    if (nodes && item !== undefined) this.options.setItemFun(nodes, item, index);
  }

  /** How many places the last row leaves free for fillers; 0 for a list without them. */
  private get freePlaces(): number {
    const { perRow = 1 } = this.list.options;
    const inLastRow = this.dataArray.length % perRow;
    return this.options.filler && inLastRow > 0 ? perRow - inLastRow : 0;
  }

  private asHighAsCells(filler: Node): Node {
    filler.height = this.measureSample();
    settleLayout();
    return filler;
  }

  private createCell(): Node {
    const { cellPrefab } = this.options;
    const { axis, options: { perRow = 1, side = 0 }, node } = this.list;
    const cell = cellPrefab.instantiate();
    if (axis === 'vertical' && perRow === 1) cell.width = node.width - 2 * side;
    settleLayout();
    this.nodesOf.set(cell, { ...cellPrefab.bind(cell), cell });
    return cell;
  }

  private measureSample(): number {
    if (this.usualSize === undefined) {
      this.sample = this.createCell();
      this.usualSize = this.list.axis === 'vertical' ? this.sample.height : this.sample.width;
    }
    return this.usualSize;
  }

  private takeSample(): Node | undefined {
    const { sample } = this;
    this.sample = undefined;
    return sample;
  }

  private tellEnds(offset: number): void {
    if (offset <= -1) this.options.scrollEvent?.('start');
    else if (offset >= this.list.maxOffset + 1) this.options.scrollEvent?.('end');
  }
}
