/** The three teams of a formation, as both the editor and the opponent's view draw them. */
import { Tool } from '#core/Tool';
import { g_getBigNumAbb } from '#core/util/text';
import type { Node, NodeProps } from '#engine';
import { Art, Avatar, Board, Line, Note, Row, Tag } from '#kit';
import type { FormationSlot } from '#protocol/messages/alliance/war';
import { TEAM_SIZE, TEAMS } from '#rules/alliance/war';
import type { Formation } from '../record.ts';

/**
 * TEAM_SIZE has to be even, as this value cuts the slots and numbers the places. With six places
 * the front row holds 0 to 2 and the back row 3 to 5.
 */
const ROW_SIZE = TEAM_SIZE / 2;
const HEAD_SIZE = 88;

/**
 * Teams count from 0 but the frames from 1: team 0 has the frame `team_1`.
 */
export const teamBadge = (team: number) => `image/lianmeng/team_${team + 1}`;

/**
 * `of` is taken out of the properties so that only real node properties are spread onto the node.
 */
export function Head({ of, ...props }: NodeProps & { of: FormationSlot }): Node {
  const head = (
    <node width={HEAD_SIZE} height={HEAD_SIZE} {...props}>
      <Avatar name="face" rim="gold" />
    </node>
  );
  Tool.setHeadIcon(head.nameMap().face, of.headIcon);
  return head;
}

/**
 * The name of the inner node is the key that `slotNode` looks up, and the child named `head` tells
 * the editor that the slot is taken. A missing userId and 0 both mean empty; the plus sign is
 * drawn only where the slot can be filled.
 */
const Slot = (
  { team, place, of, isEditable }: { team: number; place: number; of: FormationSlot; isEditable: boolean },
) => (
  <Row gap="none" grow={1}>
    <node name={`slot_${team}_${place}`} width={HEAD_SIZE} height={HEAD_SIZE}>
      <sprite frame="allianceWar/emptySlot" />
      {of.userId ? <Head name="head" of={of} /> : isEditable && <Art of="sign_plus" />}
    </node>
    <Note align="center" width={76}>{`${place + 1}号位`}</Note>
  </Row>
);

/** The boards of all teams, for a column. `slotNode` finds a slot in them. */
export const teamBoards = (formation: Formation, isEditable: boolean): Node[] =>
  formation.slice(0, TEAMS).map((slots, team) => (
    <Board column gap="hair" padding={[12, 10, 14, 14]}>
      <Row height={60}>
        <sprite frame={teamBadge(team)} />
        <Note grow={1}>{`第${team + 1}局出战`}</Note>
        <Line name={`total_${team}`} tone="strong">
          {`总战力: ${g_getBigNumAbb(slots.reduce((sum, { power = 0 }) => sum + power, 0))}`}
        </Line>
      </Row>
      {['前排', '后排'].map((rowName, row) => (
        <Row gap="hair">
          <Tag colour={row === 0 ? 'red' : 'blue'}>{rowName}</Tag>
          {slots.slice(row * ROW_SIZE, (row + 1) * ROW_SIZE).map((slot, index) => (
            <Slot team={team} place={row * ROW_SIZE + index} of={slot} isEditable={isEditable} />
          ))}
        </Row>
      ))}
    </Board>
  ));

/**
 * The pattern must match the name given in `Slot`: team 2, place 5 is `slot_2_5`, which the player
 * reads as position 6 of the third team.
 */
export const slotNode = (boards: Node, team: number, place: number): Node =>
  boards.nameMap()[`slot_${team}_${place}`];
