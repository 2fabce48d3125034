import { Node, Sprite } from '#engine';

const HEIGHT = 11;
const RIM = 2;

/** A small bar over a unit. */
export class Bar {
  readonly node = new Node('hp');
  private readonly fill = new Node('hppro');

  constructor(parent: Node, private readonly width: number) {
    this.node.addComponent(new Sprite('textrue/units/barBack', 'stretch'));
    this.node.setSize(width, HEIGHT);
    this.fill.addComponent(new Sprite('textrue/units/barFill', 'stretch'));
    this.fill.anchorX = 0;
    this.fill.x = RIM - width / 2;
    this.node.addChild(this.fill);
    parent.addChild(this.node);
  }

  show(share: number, colour: string): void {
    // The last sliver stays visible for as long as its owner lives.
    this.fill.setSize(Math.max(3, (this.width - 2 * RIM) * share), HEIGHT - 2 * RIM);
    this.fill.color = colour;
  }
}
