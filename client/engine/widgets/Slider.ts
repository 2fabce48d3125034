import { clamp, type Point } from '../geometry.ts';
import { Component } from '../tree/Component.ts';

declare module '../tree/Node.ts' {
  interface NodeEvents {
    /** The player moved a slider to this share. */
    slide: number;
  }
}

/** A share from 0 to 1 that is shown somehow; `node.setProgress` sets it. `show` draws it. */
export class Gauge extends Component {
  private share = 0;

  constructor(private readonly show: (progress: number) => void) {
    super();
  }

  get progress(): number {
    return this.share;
  }

  set progress(progress: number) {
    this.share = clamp(progress || 0, 0, 1);
    this.show(this.share);
  }
}

/** A gauge that the player drags along its node's width. */
export class Slider extends Gauge {
  override onAttach(): void {
    this.node.on('touchstart', this.follow, this);
    this.node.on('touchmove', this.follow, this);
  }

  private follow(touch: Point): void {
    const { node } = this;
    this.progress = (node.toLocal(touch).x - node.left) / node.width;
    node.emit('slide', this.progress);
  }
}
