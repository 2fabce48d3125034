/** Rings on the ground that show whom a skill reaches. They are round, as reach is, and as large. */
import type { Node, Point } from '#engine';
import { appearing, type Effect, playOnce, playStanding } from '#shared/effects/Effect';

const RING = 'textrue/effect/reach';
const DRAWN_RADIUS = 200;
/** The widest ring: that of a skill for the whole field would have left it before it could be seen. */
const WIDEST = 520;

const colours = {
  blood: '#e2402f',
  fire: '#f4742f',
  gold: '#f0a818',
  earth: '#a8683a',
  jade: '#3fae74',
  ice: '#3fa8e8',
  storm: '#7a62e0',
  cloud: '#7d8aa6',
  rose: '#f064a4',
  ink: '#4b3f52',
};

export type Hue = keyof typeof colours;

const scaleFor = (reach: number) => Math.min(reach, WIDEST) / DRAWN_RADIUS;

/** Shows a ring that spreads once to the reach of an area hit. */
export function showWave(layer: Node, { x, y }: Point, reach: number, hue: Hue): void {
  playOnce(layer, RING, { x, y, scale: scaleFor(reach) }).node.color = colours[hue];
}

/** Shows a ring that stands around its parent, and goes with it. */
export function showRim(parent: Node, reach: number, hue: Hue): Effect {
  const rim = playStanding(parent, RING, { ...appearing, scale: scaleFor(reach) });
  rim.node.color = colours[hue];
  rim.node.zIndex = -1;
  return rim;
}
