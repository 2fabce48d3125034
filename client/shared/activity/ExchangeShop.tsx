import { UI_BuyAlert } from '#core/dialogs/UI_BuyAlert';
import { Tool } from '#core/Tool';
import { Prefab } from '#engine';
import {
  Board,
  Button,
  Centre,
  ItemCell,
  Line,
  nameOfItem,
  Note,
  type PosterProps,
  setBoard,
  setButtonColour,
  setCell,
  setColour,
  setPrice,
  Stamp,
  Tag,
} from '#kit';
import type { AwardPair } from '#rules/items';
import { factList } from '../factList.tsx';

export interface OfferFacts {
  /** What one purchase gives. */
  item: AwardPair;
  /** What one purchase costs. */
  price: AwardPair;
  /** The offer's title; the item's name by default. */
  name?: string;
  /** The title's colour, where that tells something. */
  colour?: string;
  bought: number;
  /** How many the player may buy. Without a limit, the offer never sells out. */
  limit?: number;
  /** What opens the offer, in up to seven characters. Only while it can't be bought yet. */
  locked?: string;
  /** A text in place of the limit's line. */
  note?: string;
  /** The words on a sold-out offer's stamp, in place of "已售罄". */
  soldOutWords?: string;
  /** The grey button of a sold-out offer can still be pressed, and the server is left to refuse it. */
  staysPressable?: boolean;
  /** Whether the item is on offer for a limited time, which a tag on its cell says. */
  isLimited?: boolean;
  /** Whether a tap buys one piece, without asking how many. */
  single?: boolean;
  /** Called with the quantity that the player chose. */
  buy(quantity: number): void;
}

const cell = new Prefab(['title', 'item', 'limit', 'btn_buy', 'soldOut', 'stamp', 'limited'], () => (
  <Board name="offer" column gap="hair" width={194} padding={[12, 6]}>
    <Line name="title" align="center" />
    <Centre>
      <ItemCell name="item" />
    </Centre>
    <Centre>
      <Note name="limit" />
    </Centre>
    <Button name="btn_buy" size="small" colour="jade" price="free" />
    <Board name="soldOut" floating y={44} angle={9} padding={0}>
      <Stamp name="stamp" tone="strong" angle={0} />
    </Board>
    <Tag name="limited" floating x={-58} y={66} angle={14}>限定</Tag>
  </Board>
));

/** Fills the places of a shop's last row that have no goods. */
export const BareShelf = () => (
  <Board column justify="center" gap="hair" width={194}>
    <Centre>
      <sprite frame="activity/nest" />
    </Centre>
    <Note align="center">新货孵化中</Note>
  </Board>
);

function askQuantity(
  { item: [propId], price: [costPropId, singlePrice], buy }: OfferFacts,
  left: number,
): void {
  UI_BuyAlert.show({ propId, costPropId, singlePrice, maxBuyNum: left, shop: true, buyCall: buy });
}

export const { Piece: ExchangeShop, fill: setOffers } = factList(
  cell,
  (nodes, offer: OfferFacts) => {
    const { item, price, limit, locked } = offer;
    const left = Math.max(0, (limit ?? Infinity) - offer.bought);
    setBoard(nodes.cell, left ? 'plain' : 'done');
    nodes.title.setString(offer.name ?? nameOfItem(item[0]));
    if (offer.colour) setColour(nodes.title, offer.colour);
    setCell(nodes.item, item, { state: locked ? 'locked' : undefined });
    nodes.limit.setString(
      locked ?? offer.note ?? (limit === undefined ? '不限购' : `限购（${left}/${limit}）`),
    );
    nodes.limited.active = offer.isLimited === true;
    nodes.soldOut.active = left === 0;
    nodes.stamp.setString(offer.soldOutWords ?? '已售罄');
    // The price of a sold-out offer never turns red, so `held` is endless.
    setPrice(nodes.btn_buy, left ? price : { of: price[0], amount: price[1], held: Infinity });
    nodes.btn_buy.setInteractable((left > 0 || offer.staysPressable === true) && !locked);
    setButtonColour(nodes.btn_buy, left ? 'jade' : 'grey');
    Tool.setClickEvent(nodes.btn_buy, () => offer.single ? offer.buy(1) : askQuantity(offer, left));
  },
  { across: 3 },
  BareShelf,
);

/** The striped roof of a stall, to stand above an `ExchangeShop`, in the colour of its poster. */
export const Awning = ({ colour = 'red' }: Pick<PosterProps, 'colour'>) => (
  <sprite frame={`activity/awning_${colour}`} />
);
