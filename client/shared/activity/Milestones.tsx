/** A score, and a bar along which a handful of rewards stand. */
import { Tool } from '#core/Tool';
import { type Node, type NodeProps, tween } from '#engine';
import { Art, Bar, Board, Column, ItemCell, Line, Note, RedDot, Row, setChildren } from '#kit';
import type { AwardPair } from '#rules/items';

export interface MilestoneFacts {
  points: number;
  reward: AwardPair;
  taken: boolean;
  claim(): void;
}

export const Milestones = ({ unit, ...props }: Omit<NodeProps, 'children'> & { unit: string }) => (
  <Board kind="deep" height={176} {...props}>
    <Column gap="none" width={100}>
      <Line name="label_centerpiece" size="headline" tone="strong" align="center" />
      <Note align="center">{unit}</Note>
    </Column>
    <Row name="milestones" gap="none" grow={1} />
  </Board>
);

function ClaimButton({ claim }: Pick<MilestoneFacts, 'claim'>): Node {
  const halo = <Art of="halo" stretch />;
  // One round lasts 1.2 seconds and ends at full opacity, so the next begins without a jump.
  tween(halo).to(0.6, { opacity: 90 }, 'sineInOut').to(0.6, { opacity: 255 }, 'sineInOut').repeatForever()
    .start();
  const button = (
    <node name="btn_get" stretch button={1}>
      {halo}
      <RedDot active />
    </node>
  );
  Tool.setClickEvent(button, claim);
  return button;
}

/** The part of the bar from the milestone before, with the reward above its end. */
function Leg(
  { from, score, milestone }: { from: number; score: number; milestone: MilestoneFacts },
): Node {
  const { points, reward, taken, claim } = milestone;
  const reached = score >= points;
  // The score is clamped to this leg before it becomes a share from 0 to 1. For a leg from 20 to
  // 60, a score of 50 gives 30 / 40 = 0.75, 10 gives 0 and 80 gives 1. `points` must lie above
  // `from`, or the division is by zero.
  const share = (Math.min(Math.max(score, from), points) - from) / (points - from);
  const cell = (
    <ItemCell size="small" item={reward} state={taken ? 'taken' : undefined} stretch={{ top: 0 }} />
  );
  // The button exists only between reaching the milestone and taking its reward. As a child of the
  // cell it stretches over the item, so a tap on the picture claims.
  if (reached && !taken) cell.addChild(<ClaimButton claim={claim} />);
  return (
    <node name="award_point" height={148} grow={1}>
      {cell}
      <Bar
        name="pro_point"
        colour="amber"
        height={36}
        progress={share}
        stretch={{ left: 2, right: 2, bottom: 2 }}
      >
        {points}
      </Bar>
    </node>
  );
}

/**
 * Milestones must come in ascending order of points, since each leg starts where the one before it
 * ends, and the first at 0. Legs are built from the facts passed in, so call this again after a
 * score or a claim changes.
 */
export function setMilestones(
  node: Node,
  score: number,
  milestones: readonly MilestoneFacts[],
  sign = 'x',
): void {
  const nodes = node.nameMap();
  nodes.label_centerpiece.setString(`${sign}${score}`);
  setChildren(
    nodes.milestones,
    milestones.map((milestone, index) => (
      <Leg from={milestones[index - 1]?.points ?? 0} score={score} milestone={milestone} />
    )),
  );
}
