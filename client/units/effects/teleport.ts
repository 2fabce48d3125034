import type { Node } from '#engine';
import { playOnce } from '#shared/effects/Effect';

/** Shows a star hole where the unit stands now, and then another wherever it has gone meanwhile. */
export function showTeleport(layer: Node, unit: Node, arrived?: () => void): void {
  const effect = playOnce(layer, 'textrue/effect/chuansong', {
    clip: 'a1',
    next: 'a2',
    x: unit.x,
    y: unit.y,
  });
  effect.onStart = ({ name }) => {
    if (name !== 'a2') return;
    if (unit.isDestroyed) return effect.remove();
    effect.node.setPosition(unit.x, unit.y);
    if (arrived) effect.scheduleOnce(arrived, 0.1);
  };
}
