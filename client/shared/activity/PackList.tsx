import { Tool } from '#core/Tool';
import { Prefab } from '#engine';
import {
  Awards,
  Board,
  Button,
  Column,
  CONTROL,
  Line,
  Note,
  Row,
  setAwards,
  setBoard,
  setPrice,
  Stamp,
  Tag,
} from '#kit';
import type { AwardPair } from '#rules/items';
import { factList } from '../factList.tsx';

export interface PackFacts {
  title: string;
  reward: readonly AwardPair[];
  /** How many times its price the pack is worth. */
  times?: number;
  /** A short text that stands beside the reward. */
  caption?: string;
  /** The price: money as it stands on the button ("6元"), or items. */
  price: string | AwardPair;
  bought: number;
  limit: number;
  buy(): void;
  /** The words before the count of packs that are left, in place of "限购次数". */
  limitWords?: string;
  /** Whether a sold-out pack shows a stamp in place of a grey button. */
  stamped?: boolean;
  /** Whether the button wears a red dot while any pack is left. */
  dotted?: boolean;
}

const row = new Prefab(['times', 'title', 'reward', 'caption', 'limit', 'btn_buy', 'red', 'soldOut'], () => (
  <Board name="pack">
    <Column gap="hair" grow={1}>
      <Row gap="hair">
        <Tag name="times" colour="red" />
        <Line name="title" grow={1} />
      </Row>
      <Row>
        <Awards name="reward" size="small" most={3} justify="start" height={96} />
        <Note name="caption" />
      </Row>
    </Column>
    <Column gap="hair" width={210}>
      <Note name="limit" align="center" />
      <node height={CONTROL}>
        <Button name="btn_buy" size="small" width={210} red="red" price="free" />
        <Stamp name="soldOut" tone="strong">已售罄</Stamp>
      </node>
    </Column>
  </Board>
));

export const { Piece: PackList, fill: setPacks, scrollTo: scrollToPack } = factList(
  row,
  (nodes, pack: PackFacts) => {
    const left = Math.max(0, pack.limit - pack.bought);
    setBoard(nodes.cell, left ? 'plain' : 'done');
    nodes.title.setString(pack.title);
    nodes.times.active = left > 0 && pack.times !== undefined;
    nodes.times.setString(`${pack.times}倍`);
    setAwards(nodes.reward, pack.reward);
    nodes.caption.setString(pack.caption ?? '');
    nodes.limit.setString(`${pack.limitWords ?? '限购次数'}${left}/${pack.limit}`);
    const { price } = pack;
    const isMoney = typeof price === 'string';
    nodes.btn_buy.setString(isMoney ? price : '');
    setPrice(nodes.btn_buy, isMoney ? undefined : price);
    nodes.btn_buy.setInteractable(left > 0);
    nodes.soldOut.active = left === 0 && pack.stamped === true;
    nodes.btn_buy.active = !nodes.soldOut.active;
    nodes.red.active = left > 0 && pack.dotted === true;
    Tool.setClickEvent(nodes.btn_buy, () => pack.buy());
  },
);
