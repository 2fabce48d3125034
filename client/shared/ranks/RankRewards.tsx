/** What each place of a ranking wins. */
import type { Places, RankReward } from '#content/tables/rows';
import { type Node, Prefab } from '#engine';
import { Awards, Board, Line, Medal, setAwards, setBoard, setPlace } from '#kit';
import type { AwardPair } from '#rules/items';
import { factList } from '../factList.tsx';

export interface RankRewardFacts {
  list: Places;
  reward: readonly AwardPair[];
  /** Words for the places, instead of a medal or "4-10". */
  words?: string;
}

const row = new Prefab(['medal', 'places', 'reward'], () => (
  <Board name="rankReward" height={120} padding={[12, 14, 12, 8]}>
    <node width={152} height={74}>
      <Medal name="medal" />
      <Line name="places" size="headline" tone="soft" align="center" width={152} />
    </node>
    <Awards name="reward" most={4} justify="start" grow={1} />
  </Board>
));

const list = factList(
  row,
  (nodes, { list, reward, words, isMine }: RankRewardFacts & { isMine: boolean }) => {
    const hasMedal = !words && list.length === 1 && list[0] <= 3;
    setBoard(nodes.cell, isMine ? 'chosen' : 'plain');
    nodes.medal.active = hasMedal;
    setPlace(nodes.medal, list[0]);
    nodes.places.setString(hasMedal ? '' : words ?? list.join('-'));
    setAwards(nodes.reward, reward);
  },
);

export const RankRewards = list.Piece;

/** The facts of a row whose places are spelt out: "第1名", "4-10名". */
export const spelledOut = ({ ranking, reward }: RankReward): RankRewardFacts => ({
  list: ranking,
  reward,
  words: ranking.length === 1 ? `第${ranking[0]}名` : `${ranking.join('-')}名`,
});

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
