/** The two players of a duel: on the plates of the matching, and in the bar at the top. */
import { G } from '#core/G';
import { g_loadPrefab } from '#core/resPath';
import { Tool } from '#core/Tool';
import { findPrefab, type Node } from '#engine';
import { Avatar, Board, Column, Line, Tag } from '#kit';
import type { ZgUserData } from '#protocol/messages/combatLog';
import { nameOf } from '../../ranks/ranked.ts';
import { getTier, setTierEmblem, TierEmblem } from '../tiers.tsx';

export const Plate = ({ isOwn }: { isOwn?: boolean }) => (
  <Board column width={330} padding={[24, 16]} align="center">
    <Tag colour={isOwn ? 'blue' : 'red'}>{isOwn ? '我方' : '对手'}</Tag>
    <Avatar name="head" size={120} rim="gold" />
    <Line name="nickname" size="headline" align="center" width={298} mayCut />
    <Line name="zl" tone="strong" align="center" width={298} />
    <TierEmblem name="tier" size={150} />
    <Line name="points" tone="soft" align="center" width={298} />
  </Board>
);

export function TopSide({ isOwn }: { isOwn?: boolean }): Node {
  const align = isOwn ? 'left' : 'right';
  // In the own side's order, from the outer edge inwards. The foe's parts are reversed, so the two
  // bars mirror each other with the avatars outside.
  const parts = [
    <Avatar name="head" rim="gold" />,
    <Column gap="none" grow={1}>
      <Line name="nickname" size="body" colour={isOwn ? '#a9d8ff' : '#ffb9a0'} align={align} mayCut />
      <Line name="zl" size="note" tone="gold" align={align} />
      <Line name="points" size="note" tone="cream" align={align} />
    </Column>,
  ];
  // At 182 to either side of the middle, two boards 352 wide leave a gap of 12 between them.
  return (
    <Board kind="glass" width={352} padding={12} x={isOwn ? -182 : 182}>
      {isOwn ? parts : parts.toReversed()}
      <node name="chengh" floating y={-104} />
    </Board>
  );
}

/** Fills a `Plate` or a `TopSide`. A ladder's fight shows ranks in place of points and tiers. */
export function setSide(side: Node, fighter: ZgUserData, isLadder: boolean): void {
  // A `Plate` has no `chengh` and a `TopSide` has no `tier`, so either may be undefined here and
  // is checked before use.
  const { head, nickname, zl, points, tier, chengh } = side.nameMap();
  Tool.setHeadIcon(head, fighter.headIcon);
  nickname.setString(nameOf(fighter));
  zl.setString(`战力:${fighter.Power}`);
  // Rank and points are those from before the fight. A rank of 0 reads “无排名”.
  points.setString(isLadder ? `排名:${fighter.rankBefore || '无排名'}` : `胜点:${fighter.lastScore}`);
  if (tier) {
    tier.active = !isLadder;
    setTierEmblem(tier, getTier(fighter.lastScore));
  }
  // The cast admits that a title may have no row in the table; then no badge is made.
  const title = G.gc.title[fighter.title] as typeof G.gc.title[number] | undefined;
  const badge = chengh && title && findPrefab(g_loadPrefab.chenghaoItem)?.instantiate();
  // Each call adds a badge and removes none, so a side is meant to be filled once.
  if (badge) chengh.addChild(badge).nameMap().chenhao.setSkin(title.skin);
}
