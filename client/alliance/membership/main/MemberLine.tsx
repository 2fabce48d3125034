/** A member or an applicant, as every list of the alliance shows him. */
import { G } from '#core/G';
import { Tool } from '#core/Tool';
import { X } from '#core/X';
import type { Children, Node } from '#engine';
import { Avatar, Column, Line, Note, Row, setTone } from '#kit';
import type { LeagueApplicant, LeagueMember } from '#protocol/messages/alliance/membership';
import { isOfficer } from '#rules/alliance/membership';
import { nameOf } from '#shared/ranks/index';

/** A line's `children` stand at its right end. */
export const MemberLine = ({ children }: { children?: Children }) => (
  <Row name="line" grow={1}>
    <Avatar name="head" />
    <Column gap="hair" grow={1}>
      <Row gap="hair">
        <sprite name="badge" width={88} height={38} />
        <Line name="nickname" grow={1} mayCut />
      </Row>
      <Row>
        <Note name="power" grow={1} />
        <Note name="presence" />
      </Row>
    </Column>
    {children}
  </Row>
);

/**
 * Fills a line for members and applicants alike. The child nodes are found by name inside the
 * line, so it works in any row that holds a `MemberLine`.
 */
export function setMemberLine(line: Node, player: LeagueApplicant & Partial<LeagueMember>): void {
  const { head, badge, nickname, power, presence } = line.nameMap();
  const { position, isOnline, leaveTime } = player;
  Tool.setHeadIcon(head, player.headIcon);
  badge.active = isOfficer(position);
  // The picture is chosen by the post's number, and is set just for officers, whose badge is
  // visible.
  if (badge.active) badge.setSpriteFrame(`image/lianmeng/zhiwei_${position}`);
  nickname.setString(nameOf(player));
  power.setString(`战力：${player.power}`);
  // Without a `leaveTime` the presence is hidden, and the 0 below merely keeps the sum valid.
  presence.active = leaveTime !== undefined;
  // With `G.time` at 5000 and a `leaveTime` of 4400, `X.moment` gets 600.
  presence.setString(isOnline ? '在线' : `${X.moment(G.time - (leaveTime ?? 0))}在线`);
  setTone(presence, isOnline ? 'good' : 'soft');
}
