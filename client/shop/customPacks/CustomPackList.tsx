import type { CustomPackRow } from '#content/tables/shop/customPacks';
import { Tool } from '#core/Tool';
import { Prefab } from '#engine';
import { Art, Board, Button, Column, ItemCell, Line, Note, Row, setBoard, setCell } from '#kit';
import { factList } from '#shared/activity/index';
import { FREE_PACK } from './record.ts';

export interface CustomPackFacts {
  pack: CustomPackRow;
  times: number;
  /** For each slot, the position of its offer, if one is picked. */
  picks: readonly (number | undefined)[];
  pick(slot: number): void;
  buy(): void;
}

const Slot = ({ button, cell }: { button: string; cell: string }) => (
  <node width={96} height={96}>
    <ItemCell name={cell} size="small" />
    <node name={button} stretch button>
      <Art name="empty" of="board_deep" stretch>
        <Art of="sign_plus" y={14} />
        <Note tone="ink" align="center" y={-28}>自选</Note>
      </Art>
    </node>
  </node>
);

const row = new Prefab([
  'describe',
  'awardA',
  'awardB',
  'awardC',
  'btnB',
  'btnC',
  'count',
  'btn_buy',
  'buyRed',
], () => (
  <Board name="pack">
    <Column gap="hair" grow={1}>
      <Line name="describe" />
      <Row>
        <ItemCell name="awardA" size="small" />
        <Slot button="btnB" cell="awardB" />
        <Slot button="btnC" cell="awardC" />
      </Row>
    </Column>
    <Column gap="hair" width={200}>
      <Note name="count" align="center" />
      <Button name="btn_buy" size="small" red="buyRed" />
    </Column>
  </Board>
));

export const { Piece: CustomPackList, fill: setCustomPacks } = factList(
  row,
  (nodes, facts: CustomPackFacts) => {
    const { pack, times, picks } = facts;
    const isSoldOut = times >= pack.buyNum;
    setBoard(nodes.cell, isSoldOut ? 'done' : 'plain');
    nodes.describe.setString(pack.name);
    setCell(nodes.awardA, pack.fixedReward, { clickable: false });
    const slots = [
      [nodes.btnB, nodes.awardB, pack.RewardSet1],
      [nodes.btnC, nodes.awardC, pack.RewardSet2],
    ] as const;
    slots.forEach(([button, cell, offers], slot) => {
      const picked = offers.find((_, position) => position === picks[slot]);
      cell.active = picked !== undefined;
      if (picked) setCell(cell, picked, { clickable: isSoldOut });
      button.active = !isSoldOut;
      button.children[0].active = !picked;
      Tool.setClickEvent(button, () => facts.pick(slot));
    });
    nodes.count.setString(`今日限购次数${pack.buyNum - times}/${pack.buyNum}`);
    nodes.btn_buy.setString(isSoldOut ? '已售罄' : pack.showPrice);
    nodes.btn_buy.setInteractable(!isSoldOut);
    nodes.buyRed.active = pack.id === FREE_PACK && !isSoldOut;
    Tool.setClickEvent(nodes.btn_buy, () => facts.buy());
  },
);
