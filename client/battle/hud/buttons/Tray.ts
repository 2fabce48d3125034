import { type Node, tween } from '#engine';

export interface TrayNodes {
  /** Carries the tray and its handle. */
  slider: Node;
  tray: Node;
  arrow: Node;
  /** Covers the view while the tray is out, and notices the touch that folds it. */
  mask: Node;
}

/** How far a tray slides into the view. */
const REACH = 248;

/** Buttons that wait beyond the edge of the view. */
export class Tray {
  isOpen = false;
  private readonly home: number;
  /** 1 at the left edge, -1 at the right. */
  private readonly inwards: number;

  constructor(private readonly nodes: TrayNodes) {
    this.home = nodes.slider.x;
    this.inwards = -Math.sign(this.home);
    this.close(0);
  }

  toggle(): void {
    if (this.isOpen) return this.close();
    const { slider, tray, mask } = this.nodes;
    this.turn(true);
    tray.active = true;
    tween(slider).to(0.5, { x: this.home + REACH * this.inwards }, 'elasticOut')
      .call(() => mask.active = true).start();
  }

  close(seconds = 0.1): void {
    const { slider, tray } = this.nodes;
    const stow = () => {
      slider.x = this.home;
      tray.active = false;
    };
    this.turn(false);
    if (seconds > 0) tween(slider).to(seconds, { x: this.home }).call(stow).start();
    else stow();
  }

  private turn(open: boolean): void {
    const { slider, arrow, mask } = this.nodes;
    this.isOpen = open;
    mask.active = false;
    slider.stopAllActions();
    slider.zIndex = open ? 2 : 0;
    arrow.scaleX = open ? -this.inwards : this.inwards;
  }
}
