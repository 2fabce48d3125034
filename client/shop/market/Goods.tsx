/** The goods of a page of the market, three in a row. */
import { g_skinAtlas } from '#core/resPath';
import { Tool } from '#core/Tool';
import { Prefab } from '#engine';
import { Board, Button, Flag, ItemCell, Line, setBoard, setCell, setPrice, Stamp } from '#kit';
import type { AwardPair } from '#rules/items';
import { BareShelf, factList } from '#shared/activity/index';

export interface Good {
  name: string;
  /** A good is shown as an item, or as a card. */
  item?: AwardPair;
  card?: { quality: number; picture: string };
  flag?: string;
  /** The day's gift has no price. */
  price?: AwardPair;
  sold: boolean;
  /** The button of a sold good can still be pressed, and the server is left to refuse it. */
  staysPressable?: boolean;
  buy(): void;
}

/** `sw` is the mark of what is sold. */
const cell = new Prefab(['title', 'item', 'card', 'picture', 'flag', 'sw', 'btn_free', 'btn_price'], () => (
  <Board name="good" column gap="hair" width={194} padding={[10, 6]}>
    <Line name="title" size="note" align="center" />
    <node height={138}>
      <ItemCell name="item" />
      <sprite name="card" width={122} height={138}>
        <sprite name="picture" width={110} height={124} sizing="contain" y={1} />
      </sprite>
      <Flag name="flag" stretch={{ left: -12, top: 4 }} />
      <Board name="sw" angle={9} padding={0}>
        <Stamp tone="strong" angle={0}>已售罄</Stamp>
      </Board>
    </node>
    <Button name="btn_free" size="small" colour="jade" active={false}>免费领取</Button>
    <Button name="btn_price" size="small" price="free" />
  </Board>
));

export const { Piece: Goods, fill: setGoods, scrollTo: scrollToGood } = factList(
  cell,
  (nodes, good: Good) => {
    const { item, card, flag, price, sold } = good;
    setBoard(nodes.cell, sold ? 'done' : price ? 'plain' : 'chosen');
    nodes.title.setString(good.name);
    nodes.item.active = item !== undefined;
    if (item) setCell(nodes.item, item);
    nodes.card.active = card !== undefined;
    if (card) nodes.card.setSpriteFrame(g_skinAtlas.pzk, `tj${card.quality}`);
    nodes.picture.setSpriteFrame(card?.picture);
    nodes.flag.active = flag !== undefined;
    nodes.flag.setString(flag ?? '');
    nodes.sw.active = sold;
    nodes.btn_free.active = !price;
    nodes.btn_price.active = !!price;
    if (price)
      setPrice(nodes.btn_price, { of: price[0], amount: price[1], held: sold ? Infinity : undefined });
    const button = price ? nodes.btn_price : nodes.btn_free;
    button.setInteractable(!sold || good.staysPressable === true);
    Tool.setClickEvent(button, () => good.buy());
  },
  { across: 3 },
  BareShelf,
);
