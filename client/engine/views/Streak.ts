import type { Frame } from '../assets/format.ts';
import { distance, Matrix, type Point } from '../geometry.ts';
import { timers } from '../time/timers.ts';
import { BLANK } from './Sprite.ts';
import { type Painter, View } from './View.ts';

const place = new Matrix();
const world = new Matrix();

/** A node that has moved less than this leaves no new point. */
const SHORTEST = 3;

/** A fading trail behind a moving node, in the node's colour. It is only a look: it lives while it is drawn. */
export class Streak extends View {
  private points: (Point & { time: number })[] = [];

  constructor(public width = 24, public seconds = 0.25, public frame: Frame = BLANK) {
    super();
  }

  /** Forgets the trail, so that a leap draws none. */
  reset(): void {
    this.points = [];
  }

  override onDisable(): void {
    this.reset();
  }

  paint(painter: Painter): void {
    const { points } = this;
    const { alpha } = painter;
    // Its own place, since whoever only asks for the pictures has set no matrix.
    const head = { ...this.node.toWorld(), time: timers.now };
    if (!points.length || distance(head, points[points.length - 1]) >= SHORTEST) points.push(head);
    while (points.length && timers.now - points[0].time >= this.seconds) points.shift();
    if (!painter.has(this.frame)) return;
    for (let i = 1; i < points.length; i++) {
      const from = points[i - 1];
      const to = points[i];
      const life = 1 - (timers.now - to.time) / this.seconds;
      const dx = to.x - from.x;
      const dy = to.y - from.y;
      const side = this.width * life / distance(from, to);
      place.compose(world, dx, dy, dy * side, -dx * side, from.x - dy * side / 2, from.y + dx * side / 2);
      painter.alpha = alpha * life;
      painter.picture(this.frame, place, (i - 1) / (points.length - 1), 0, i / (points.length - 1), 1);
    }
  }
}
