/** The rows of a ranking, and the player's own row below them. */
import { g_DataMgr } from '#core/g_DataMgr';
import { g_skinAtlas } from '#core/resPath';
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import { type Node, Prefab } from '#engine';
import { Avatar, Board, type BoardProps, Column, Line, Medal, Note, setPlace } from '#kit';
import { factList } from '../factList.tsx';
import { setPodium } from './Podium.tsx';
import { metals, nameOf, type Ranked, serverTag } from './ranked.ts';

export const RankRow = (props: BoardProps) => (
  <Board height={112} padding={[8, 12, 8, 10]} gap="hair" {...props}>
    <node width={84} height={74}>
      <Medal name="place" />
      <Line name="unranked" tone="soft" align="center" width={84}>未上榜</Line>
    </node>
    <node width={88} height={88}>
      <Avatar name="head" />
      <sprite name="crown" x={-24} y={40} angle={24} />
      <sprite name="badge" width={44} height={44} x={32} y={-28} />
    </node>
    <Column gap="none" grow={1}>
      <Line name="nickname" />
      <Note name="detail" />
    </Column>
    <Column gap="none" align="end">
      <Note name="unit" />
      <Line name="score" size="headline" tone="strong" />
    </Column>
  </Board>
);

/**
 * Fills a row of a ranking; a tap on it opens the player's card. `place` counts from 1; 0 is not ranked. `unit` says
 * what the score counts.
 */
export function setRankRow(row: Node, player: Ranked, place: number, unit: string): void {
  const nodes = row.nameMap();
  const metal = metals[place - 1];
  nodes.unranked.active = place === 0;
  nodes.place.active = place > 0;
  setPlace(nodes.place, place);
  nodes.crown.active = metal !== undefined;
  if (metal) nodes.crown.setSpriteFrame(`activity/crown_${metal}`);
  Tool.setHeadIcon(nodes.head, player.headIcon);
  Tool.linkToPlayerCard(row, player.id, player.serverIndex);
  nodes.badge.active = Boolean(player.badge);
  if (player.badge) nodes.badge.setSpriteFrame(g_skinAtlas.pzk, `g${player.badge}`);
  nodes.nickname.setString(nameOf(player));
  const detail = player.detail ?? serverTag(player);
  nodes.detail.active = detail !== '';
  nodes.detail.setString(detail);
  nodes.unit.setString(unit);
  nodes.score.setString(player.scoreText ?? g_getBigNumAbb(player.score ?? 0));
}

const list = factList(
  new Prefab([], () => <RankRow name="rankRow" button={1} />),
  ({ cell }, { player, unit }: { player: Ranked; unit: string }, index) =>
    setRankRow(cell, player, player.place ?? index + 1, unit),
  { empty: { title: '虚位以待', words: '还没有人上榜，现在出手就是第一。' } },
);

export const RankList = list.Piece;

/** Fills a `RankList` with the players, from the first place on. */
export function setRanks(rankList: Node, players: readonly Ranked[], unit: string): void {
  list.fill(rankList, players.map((player) => ({ player, unit })));
}

/** Fills a window that has a podium, all rows and the player's own row. */
export function setRanking(
  { podium, ranks, ownRow }: Record<'podium' | 'ranks' | 'ownRow', Node>,
  players: readonly Ranked[],
  own: Ranked,
  ownPlace: number,
  unit: string,
): void {
  setPodium(podium, players, unit);
  setRanks(ranks, players, unit);
  setRankRow(ownRow, own, ownPlace, unit);
}

/** The player himself, for his own row. */
export function myself(score: number): Ranked {
  const { nickname, headIcon } = g_DataMgr.pinfo;
  return { nikeName: nickname, headIcon, score };
}
