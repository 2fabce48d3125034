import { Tool } from '#core/Tool';
import { Prefab } from '#engine';
import { Awards, Board, Button, Column, Line, Note, setAwards, setBoard } from '#kit';
import type { AwardPair } from '#rules/items';
import { factList } from '../factList.tsx';

export interface PackFacts {
  title: string;
  reward: readonly AwardPair[];
  /** As it stands on the button: "6元". */
  price: string;
  bought: number;
  limit: number;
  buy(): void;
}

const row = new Prefab(['title', 'reward', 'limit', 'btn_buy'], () => (
  <Board name="pack">
    <Column gap="hair" grow={1}>
      <Line name="title" />
      <Awards name="reward" size="small" most={3} justify="start" height={96} />
    </Column>
    <Column gap="hair" width={190}>
      <Note name="limit" align="center" />
      <Button name="btn_buy" size="small" />
    </Column>
  </Board>
));

export const { Piece: PackList, fill: setPacks } = factList(row, (nodes, pack: PackFacts) => {
  const left = Math.max(0, pack.limit - pack.bought);
  setBoard(nodes.cell, left ? 'plain' : 'done');
  nodes.title.setString(pack.title);
  setAwards(nodes.reward, pack.reward);
  nodes.limit.setString(`限购次数${left}/${pack.limit}`);
  nodes.btn_buy.setString(pack.price);
  nodes.btn_buy.setInteractable(left > 0);
  Tool.setClickEvent(nodes.btn_buy, () => pack.buy());
});
