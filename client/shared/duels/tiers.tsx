import type { ArenaGradeRow } from '#content/tables/pvp/arena';
import { vv } from '#core/vv';
import type { Node, NodeProps } from '#engine';
import { setStars, Stars } from '#kit';
import { gradeOf } from '#rules/arena';

const STARS = 4;

/** The arena's grade for a number of points. */
export const getTier = (points: number): ArenaGradeRow => gradeOf(vv.gameMgr.grading.pkGrading, points);

/** A tier's emblem with the grade's stars at its foot. */
export const TierEmblem = ({ size, ...props }: NodeProps & { size: number }) => (
  <sprite width={size} height={size} {...props}>
    <Stars name="stars" height={size / 4.4} y={-size * 0.44} />
  </sprite>
);

export function setTierEmblem(emblem: Node, { beas, star }: ArenaGradeRow): void {
  emblem.setSpriteFrame('duel', `tier_${beas}`);
  setStars(emblem.children[0], star, STARS);
}
