/*
 * Playing is a clock and a list: `play` resets both and shows the first picture, `update` turns
 * elapsed time into an index, and an empty list means that nothing runs.
 */
import { Component } from '../tree/Component.ts';
import { type Picture, Sprite } from './Sprite.ts';

/** Shows pictures in turn in the node's sprite. @public */
export class FrameAnimation extends Component {
  private pictures: readonly Picture[] = [];
  private perSecond = 0;
  private loop = false;
  private elapsed = 0;
  private done: (() => void) | undefined = undefined;

  play(pictures: readonly Picture[], perSecond: number, loop = true, done?: () => void): void {
    this.pictures = pictures;
    this.perSecond = perSecond;
    this.loop = loop;
    this.done = done;
    this.elapsed = 0;
    this.node.require(Sprite).show(pictures[0]);
  }

  stop(): void {
    this.pictures = [];
  }

  override update(seconds: number): void {
    const { pictures, perSecond } = this;
    if (!pictures.length) return;
    const before = Math.floor(this.elapsed * perSecond);
    const now = Math.floor((this.elapsed += seconds) * perSecond);
    // At 10 pictures a second, going from 0.25 to 0.45 seconds jumps from index 2 to 4.
    if (now === before) return;
    if (this.loop || now < pictures.length)
      return this.node.require(Sprite).show(pictures[now % pictures.length]);
    // Stopped first, since `done` may call `play`, whose new list this would empty.
    this.stop();
    this.done?.();
  }
}
