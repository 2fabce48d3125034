import type { CounterKey } from '#rules/items';

/** What is said about an item once; the tables `Item` and `tips` are both made from it. */
export type Description = [type: number, name: string, quality: number, sentence: string];

export interface ItemRow {
  id: number;
  Name: string;
  /** 2 green, 3 blue, 4 purple, 5 orange, 6 red, 7 gold. */
  quality: number;
  /** 1 currencies and props, 2 generals, 4 festival packs. */
  ItemType: number;
  isbag: 0 | 1;
  /** The counter that holds the item. */
  sName: CounterKey | '';
  isopen: 0 | 1;
  /** The jump to where the item is used. */
  useAdd: number | '';
  StackMax: number;
  Introduce: string;
}

export interface TipRow {
  id: number;
  name: string;
  describe: string;
  /** The item's frame in the atlas of frames. */
  icon: string;
  /** The colour of the item's name, as six hexadecimal digits. */
  wordsize: string;
}
