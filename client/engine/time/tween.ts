import { lerp, type Point } from '../geometry.ts';
import type { Node } from '../tree/Node.ts';
import { type Action, actions, instant, type Run, sequence, timed, together } from './actions.ts';
import type { Easing } from './easing.ts';

type Property = 'x' | 'y' | 'scale' | 'scaleX' | 'scaleY' | 'angle' | 'opacity' | 'width' | 'height';
export type TweenValues = Partial<Record<Property, number>>;

/** `tween(node).to(0.2, { scale: 1 }, 'backOut').delay(1).call(done).start()`. */
class Tween {
  private steps: Action[] = [];

  constructor(private readonly node?: Node) {}

  to(seconds: number, values: TweenValues, easing: Easing = 'linear'): this {
    return this.change(seconds, values, easing, 0);
  }

  by(seconds: number, values: TweenValues, easing: Easing = 'linear'): this {
    return this.change(seconds, values, easing, 1);
  }

  set(values: TweenValues): this {
    return this.add(instant((node) => Object.assign(node, values)));
  }

  delay(seconds: number): this {
    return this.during(seconds, () => {});
  }

  call(callback: () => void): this {
    return this.add(instant(() => callback()));
  }

  /** Moves what is no property of the node: `show` gets the share of the way, 0 to 1, at every step. */
  during(seconds: number, show: (share: number) => void, easing: Easing = 'linear'): this {
    return this.add(timed(seconds, easing, () => show));
  }

  /** Moves the node along a cubic Bézier curve, from where it is. */
  bezierTo(seconds: number, first: Point, second: Point, end: Point, easing: Easing = 'linear'): this {
    return this.add(timed(seconds, easing, (node) => {
      const { x, y } = node;
      return (t) => {
        const a = (1 - t) ** 3;
        const b = 3 * t * (1 - t) ** 2;
        const c = 3 * t * t * (1 - t);
        const d = t ** 3;
        node.setPosition(
          a * x + b * first.x + c * second.x + d * end.x,
          a * y + b * first.y + c * second.y + d * end.y,
        );
      };
    }));
  }

  jumpTo(seconds: number, end: Point, height: number, jumps = 1): this {
    return this.jump(seconds, () => end, height, jumps);
  }

  jumpBy(seconds: number, way: Point, height: number, jumps = 1): this {
    return this.jump(seconds, ({ x, y }) => ({ x: x + way.x, y: y + way.y }), height, jumps);
  }

  /** Runs tweens made with `tween()` side by side, and goes on when the last has ended. */
  parallel(...branches: Tween[]): this {
    return this.add(together(branches.map((branch) => sequence(branch.steps))));
  }

  /** Goes on with the steps of a tween made with `tween()`. */
  append(next: Tween): this {
    return this.add(sequence(next.steps));
  }

  /** Runs all steps so far `times` times in all. */
  repeat(times: number): this {
    this.steps = times > 0 ? [sequence(this.steps, times)] : [];
    return this;
  }

  repeatForever(): this {
    return this.repeat(Infinity);
  }

  destroyNode(): this {
    return this.add(instant((node) => node.destroy()));
  }

  /** Starts the tween. It runs until it ends, is stopped or its node is destroyed, also while the node is hidden. */
  start(node = this.node): Run {
    if (!node) throw new Error('A tween needs a node to start on.');
    return actions.start(node, sequence(this.steps));
  }

  private add(step: Action): this {
    this.steps.push(step);
    return this;
  }

  private change(seconds: number, values: TweenValues, easing: Easing, shareOfStart: 0 | 1): this {
    const properties = Object.keys(values) as Property[];
    return this.add(timed(seconds, easing, (node) => {
      const starts = properties.map((property) => node[property]);
      const ends = properties.map((property, i) => starts[i] * shareOfStart + (values[property] ?? 0));
      return (share) => {
        for (let i = 0; i < properties.length; i++) {
          node[properties[i]] = share === 1 ? ends[i] : lerp(starts[i], ends[i], share);
        }
      };
    }));
  }

  private jump(seconds: number, endFrom: (start: Point) => Point, height: number, jumps: number): this {
    return this.add(timed(seconds, 'linear', (node) => {
      const start = node.position;
      const end = endFrom(start);
      return (share) => {
        const hop = (share * jumps) % 1;
        node.setPosition(
          lerp(start.x, end.x, share),
          lerp(start.y, end.y, share) + height * 4 * hop * (1 - hop),
        );
      };
    }));
  }
}

export const tween = (node?: Node) => new Tween(node);
