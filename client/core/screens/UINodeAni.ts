import { Component, type Run, tween, type TweenValues, VIEW } from '#engine';

const animations = {
  SmallToBig: [{ scale: 0.8 }, { scale: 1 }],
  LeftToRight: [{ x: -VIEW.width }, { x: 0 }],
  UpToDown: [{ y: VIEW.height }, { y: 0 }],
} satisfies Record<string, [from: TweenValues, to: TweenValues]>;

export type OpeningAnimation = keyof typeof animations;

/** Plays one of the animations with which a window comes into view, on its own node. */
export class UINodeAni extends Component {
  private mTweenAni: Run | undefined = undefined;

  play(name: OpeningAnimation): void {
    this.stop();
    const [from, to] = animations[name];
    Object.assign(this.node, from);
    this.mTweenAni = tween(this.node).to(0.4, to, 'backOut').start();
  }

  stop(): void {
    this.mTweenAni?.stop();
  }
}
