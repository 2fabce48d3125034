/** Effects that the tables name by number. */
import { G } from '#core/G';
import type { Node } from '#engine';
import { type Effect, playOnce } from '#shared/effects/Effect';

const NOTHING = 1;
const AT_THE_FEET = 3;
/** A hit must not hide whom it hits. */
const HIT_SCALE = 0.75;

/** The puppet of a skill's `hitEffectID` or `hitEffectID_2`. */
export const hitEffectPath = (id: number | undefined) =>
  id === undefined ? undefined : G.gc.effects[id]?.spinePath ?? undefined;

/** The puppet of a skill's `bSpineID` or `effectID`. */
export const skillEffectPath = (id: number | undefined) =>
  id === undefined ? undefined : G.gc.heroEffectRes[id]?.spinePath ?? undefined;

/** Shows a hit on the unit whose node is `parent`. */
export function showHitEffect(
  parent: Node,
  id: number | undefined,
  { clip, skin }: { clip?: string; skin?: string } = {},
): Effect | undefined {
  const path = id === NOTHING ? undefined : hitEffectPath(id);
  if (!path) return undefined;
  return playOnce(
    parent,
    path,
    id === AT_THE_FEET ? { clip, skin, around: true } : { clip, skin, y: 50, scale: HIT_SCALE },
  );
}
