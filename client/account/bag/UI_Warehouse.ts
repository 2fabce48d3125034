import type { ItemRow } from '#content/tables/items/types';
import { G } from '#core/G';
import { TableView } from '#core/screens/TableView';
import { UIController } from '#core/screens/UIController';
import { Tool } from '#core/Tool';
import type { Node } from '#engine';
import { heldOf, setCell, setColour, tones } from '#kit';
import { book } from '#net/books';
import { request } from '#net/request';
import { bagCell, bagPrefab } from './UI_Warehouse.prefab.tsx';

function writeName(line: Node, { Name, quality }: ItemRow): void {
  line.setString(Name);
  setColour(line, G.const.QualityColor[quality] ?? tones.gold);
}

book('OpenGiftPack', (_reply, { id }) => ({ cost: [[id, 1]] }));

function openPack({ id }: ItemRow): void {
  request('OpenGiftPack', { id }, ({ award }) => Tool.showAward(award));
}

/** The bag. */
export class UI_Warehouse extends UIController {
  readonly prefab = bagPrefab;
  protected override readonly pausesBattle = true;
  /** The kind of items that is shown: 1 for props, 4 for gift packs. */
  private curItemType = 1;
  /** The selected item. */
  private showItemId: number | undefined = undefined;
  private _table!: TableView<ItemRow, 'item' | 'name'>;

  private get chosen(): ItemRow | undefined {
    return this.showItemId === undefined ? undefined : G.gc.Item[this.showItemId];
  }

  protected override onCreated(): void {
    this._table = new TableView(this.nodes.list, {
      cellPrefab: bagCell,
      setItemFun: ({ cell, item, name }, row) => {
        setCell(item, [row.id, heldOf(row.id)], {
          state: row.id === this.showItemId ? 'chosen' : undefined,
          clickable: false,
        });
        writeName(name, row);
        this.onButtonEvent(cell, () => this.choose(row.id));
      },
    });
    this.onButtons({
      btn_use: () => this.chosen && Tool.jumpTo(this.chosen.useAdd, { from: this }),
      btn_open: () => this.chosen && openPack(this.chosen),
    });
    this.onTabs({ btn_type1: () => this.showKind(1), btn_type4: () => this.showKind(4) });
    this.on('PinfoChange', () => this.choose(this.showItemId));
  }

  private showKind(kind: number): void {
    this.curItemType = kind;
    this.choose(undefined);
    this._table.ScrollToCell(0, 0);
  }

  /** Draws everything, with this item selected if the player still has it. */
  private choose(itemId: number | undefined): void {
    const held = (G.gc.bagItemList[this.curItemType] ?? []).map((id) => G.gc.Item[id]).filter(({ id }) =>
      heldOf(id) > 0
    );
    this.showItemId = held.find(({ id }) => id === itemId)?.id;
    this.nodes.shelf.active = held.length > 0;
    this.drawInfo();
    this._table.show(held);
  }

  private drawInfo(): void {
    const { panel_info, item_info, name_info, describe, btn_use, btn_open } = this.nodes;
    const item = this.chosen;
    panel_info.active = item !== undefined;
    if (!item) return;
    setCell(item_info, [item.id, heldOf(item.id)]);
    writeName(name_info, item);
    describe.setString(item.Introduce);
    btn_use.active = item.useAdd !== '';
    btn_open.active = item.isopen === 1;
  }
}
