import { type CellNodes, TableView } from '#core/screens/TableView';
import { Component, type Node, type Prefab } from '#engine';
import { List, type ListProps } from '#kit';

/**
 * Makes a piece that lists facts in cells of one kind, and the function that fills such a piece. `filler` makes what
 * stands in the places that the last row of a grid leaves free.
 */
export function factList<Facts, Name extends string>(
  cellPrefab: Prefab<Name>,
  draw: (nodes: CellNodes<Name>, facts: Facts, index: number) => void,
  usual: ListProps = {},
  filler?: () => Node,
) {
  class Rows extends Component {
    constructor(readonly table: TableView<Facts, Name>) {
      super();
    }
  }
  return {
    Piece(props: ListProps): Node {
      const list = <List {...usual} {...props} />;
      list.addComponent(new Rows(new TableView(list, { cellPrefab, setItemFun: draw, filler })));
      return list;
    },
    fill: (list: Node, facts: readonly Facts[]): void => list.require(Rows).table.show(facts),
    scrollTo: (list: Node, index: number): void => list.require(Rows).table.ScrollToCell(index, 0),
  };
}
