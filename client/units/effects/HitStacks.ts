import type { Enemy } from '../unit.ts';
import { Countdown } from './Countdown.ts';
import type { Effect } from '#shared/effects/Effect';
import { showMark } from '#shared/effects/marks';

/** Hits that pile up on one enemy, with their marks, and lapse when no further one comes in time. */
export class HitStacks {
  count = 0;
  private readonly marks: Effect[] = [];
  private readonly lapse: Countdown;

  constructor(private readonly enemy: Enemy, private readonly lapseSeconds: number) {
    this.lapse = new Countdown(enemy, 0.5, () => this.forget());
  }

  /** Counts one hit and returns the count. */
  add(): number {
    this.lapse.start(this.lapseSeconds);
    return ++this.count;
  }

  show(mark: Effect): void {
    this.marks.push(mark);
    this.enemy.field._fireNode = mark.node;
  }

  /** Ends the pile: the count returns to 0 and the marks go at once. */
  clear(): void {
    this.lapse.end();
  }

  /** Ends the pile: the count returns to 0 and the marks burst. */
  burst(): void {
    for (const mark of this.marks.splice(0)) mark.fadeOut();
    this.clear();
  }

  private forget(): void {
    this.count = 0;
    for (const mark of this.marks.splice(0)) mark.remove();
  }
}

/** Marks a hit with a heart-shaped target; the second one lies larger around the first. */
export const stackMark = ({ node, stature }: Enemy, count: number) =>
  showMark(node, 'stack', { head: stature.head, scale: stature.scale * (count > 1 ? 1.2 : 1) });

export const inkMark = ({ node, stature }: Enemy) => showMark(node, 'ink', stature);
