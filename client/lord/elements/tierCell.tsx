/** One tier of an element: its free first row and its three levels. */
import type { ElementRow } from '#content/tables/lord/elements';
import { g_skinAtlas } from '#core/resPath';
import { definePrefab, type Node, type NodesOf } from '#engine';
import { Board, Line, Note, setBoard, Tag } from '#kit';

/**
 * The free first row has order 0 and is not counted, so a tier has four rows.
 */
export const LEVELS_A_TIER = 3;

export const tierCell = definePrefab(
  'prefab/ui/zhugong/upItem',
  ['socket', 'skill', 'level', 'name', 'des'],
  () => (
    <Board width={298} height={132} padding={[0, 8, 0, 10]} gap="hair" button={0.96}>
      <sprite name="socket" width={96} height={96}>
        <sprite name="skill" width={68} height={68} />
        <Tag name="level" colour="jade" y={-40} />
      </sprite>
      <column align="stretch" grow={1}>
        <Line name="name" tone="strong" />
        <Note name="des" tone="good" lines={2} lineHeight={1.15} />
      </column>
    </Board>
  ),
);

export type TierNodes = NodesOf<typeof tierCell> & { cell: Node };

/**
 * The path joins the type and the `bgId` of a row: type 2 with `bgId` 3 ends in `type_2_3`.
 */
export const socketOf = ({ type, bgId }: ElementRow) => `${g_skinAtlas.fiveSkill}/type_${type}_${bgId}`;
export const iconOf = ({ type, sType }: ElementRow) => `${g_skinAtlas.fiveSkill}/typeSkill_${type}_${sType}`;

/** `isCurrent` marks the first tier that is not complete; the ones after it are dimmed. */
export function setTierCell(
  nodes: TierNodes,
  tier: readonly ElementRow[],
  reached: number,
  isCurrent: boolean,
): void {
  // Shows the furthest row reached within this tier. For ids 5 to 8, a reached id of 6 shows row
  // 6, and 9 shows row 8, the complete tier. With 4 or 0 none is reached, and the first row stands
  // in.
  const shown = tier.findLast(({ id }) => id <= reached) ?? tier[0];
  // The current tier is lit even while it stands at 0 of 3. Any other tier needs at least one
  // level.
  const isLit = isCurrent || shown.order > 0;
  setBoard(nodes.cell, isCurrent ? 'chosen' : isLit ? 'plain' : 'done');
  nodes.socket.setSpriteFrame(socketOf(shown));
  nodes.skill.setSpriteFrame(iconOf(shown));
  nodes.socket.gray = nodes.skill.gray = !isLit;
  nodes.level.active = isLit;
  nodes.level.setString(`${shown.order}/${LEVELS_A_TIER}`);
  nodes.name.setString(shown.wxName);
  // The description is hidden for a row that has no text.
  nodes.des.active = shown.des !== '';
  nodes.des.setString(shown.des);
}
