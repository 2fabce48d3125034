/** One floor of the tower, with who waits there and what he guards. */
import type { LevelData } from '#content/tables/battle/types';
import { Tool } from '#core/Tool';
import type { Node, NodeProps } from '#engine';
import { Art, Awards, Column, Figure, Line, Note, setAwards, Stamp, Tag } from '#kit';
import { TOP_TRIAL_FLOOR } from '#rules/trial';
import { knownFloor } from './record.ts';

/**
 * The distance between neighbouring floors. The prefab spaces the three by it, and a climb starts
 * the tower exactly this much higher, so both must use the same value.
 */
export const STOREY_HEIGHT = 372;

export const Storey = (props: NodeProps) => (
  <sprite {...props}>
    <Line name="cs" size="headline" tone="gold" align="center" width={200} y={133} />
    <node name="keeper" x={-160} y={-60}>
      <Figure name="monster" width={180} height={200} />
    </node>
    <Art name="builder" of="sleeper" size={190} x={-164} y={-62} />
    <Column name="di" width={324} x={92} y={-36}>
      <Line name="csjl" align="center" />
      <Awards name="award" size="tiny" />
      <Note name="limit" tone="ink" align="center" />
    </Column>
    <Tag name="dqc" x={-200} y={76}>当前</Tag>
    <node x={70} y={-20} scale={1.5}>
      <Stamp name="ytg">已通过</Stamp>
    </node>
  </sprite>
);

/** Who is shown on a floor: its boss, or else the enemy who comes first. */
function keeperOf({ lvArr1 = [] }: LevelData): number {
  // An entry is either the list itself or an object that holds it in `value`; the first number in
  // the list is the enemy.
  const enemies = lvArr1.map((entry) => ('value' in entry ? entry.value : entry)[0]);
  // Enemies 3, 101 and 102 give 101, the first from 100 upwards; 3 and 7 give 3.
  return enemies.find((enemy) => enemy >= 100) ?? enemies[0];
}

function lookOf(floor: number, next: number): string {
  // This must come first: with all 12,000 floors passed, `next` is 12,001, and the building site
  // would otherwise be lit as the current floor.
  if (floor > TOP_TRIAL_FLOOR) return 'storey_site';
  if (floor < next) return 'storey_done';
  return floor === next ? 'storey_lit' : 'storey';
}

/** Draws a floor. `next` is the one that is to be played. */
export function setStorey(storey: Node, floor: number, next: number): void {
  const { cs, keeper, monster, builder, di, csjl, award, limit, dqc, ytg } = storey.nameMap();
  const exists = floor <= TOP_TRIAL_FLOOR;
  const isPassed = floor < next;
  // Undefined until the server has described the floor. The floor is then still drawn, but without
  // rewards, time limit or keeper.
  const level = knownFloor(floor);
  const isCurrent = exists && floor === next;
  storey.setSpriteFrame('trial', lookOf(floor, next));
  cs.setString(`第${floor}层`);
  dqc.active = isCurrent;
  ytg.active = isPassed;
  di.active = !isPassed;
  csjl.setString(exists ? `第${floor}层奖励` : '暂未开放');
  award.active = exists;
  setAwards(award, level?.reward ?? []);
  // Three cases: a described floor shows its seconds, one that isn't described yet an empty text,
  // and one above the top the sleeping builder's line.
  limit.setString((exists ? level && `限时${level.timi}秒` : '工匠午睡中，请轻声。') ?? '');
  builder.active = !exists;
  keeper.active = !isPassed && level !== undefined;
  if (level && !isPassed) Tool.setMonsterSpain(monster, keeperOf(level));
}
