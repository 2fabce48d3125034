/** What each place of a ranking wins. */
import type { Places } from '#content/tables/rows';
import { type Node, Prefab } from '#engine';
import { Awards, Board, Line, Medal, setAwards, setBoard, setPlace } from '#kit';
import type { AwardPair } from '#rules/items';
import { factList } from '../factList.tsx';

export interface RankRewardFacts {
  list: Places;
  reward: readonly AwardPair[];
}

const row = new Prefab(['medal', 'places', 'reward'], () => (
  <Board name="rankReward" height={120} padding={[12, 14]}>
    <node width={140} height={74}>
      <Medal name="medal" />
      <Line name="places" size="headline" tone="soft" align="center" width={140} />
    </node>
    <Awards name="reward" most={4} justify="start" grow={1} />
  </Board>
));

const list = factList(row, (nodes, { list, reward, isMine }: RankRewardFacts & { isMine: boolean }) => {
  const hasMedal = list.length === 1 && list[0] <= 3;
  setBoard(nodes.cell, isMine ? 'chosen' : 'plain');
  nodes.medal.active = hasMedal;
  setPlace(nodes.medal, list[0]);
  nodes.places.setString(hasMedal ? '' : list.join('-'));
  setAwards(nodes.reward, reward);
});

export const RankRewards = list.Piece;

/** The row that pays a place; of two rows that hold it, the first pays. */
export const rewardFor = <Row extends RankRewardFacts>(
  rows: readonly Row[],
  place: number,
): Row | undefined => rows.find(({ list: [first, last = first] }) => first <= place && place <= last);

/** Fills a `RankRewards`. The row that pays the player's own place stands out. */
export function setRankRewards(node: Node, rows: readonly RankRewardFacts[], ownPlace = 0): void {
  const mine = rewardFor(rows, ownPlace);
  list.fill(node, rows.map((row) => ({ ...row, isMine: row === mine })));
}
