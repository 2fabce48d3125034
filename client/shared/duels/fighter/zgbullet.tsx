import { Component, type Node } from '#engine';
import { SHOT } from './looks.ts';

/** A lord's shot: it flies at a node, by `speed` units a step. */
class zgbullet extends Component {
  constructor(private readonly shot: Shot) {
    super();
  }

  override update(): void {
    const { node, shot: { target, height, speed, arrived } } = this;
    const dx = target.x - node.x;
    const dy = target.y + height - node.y;
    const distance = Math.hypot(dx, dy);
    if (distance <= speed) {
      node.destroy();
      return arrived();
    }
    node.angle = Math.atan2(dy, dx) * 180 / Math.PI;
    node.setPosition(node.x + dx / distance * speed, node.y + dy / distance * speed);
  }
}

interface Shot {
  target: Node;
  /** The weapon's skin. */
  skin: string;
  /** How high the shot flies above the feet of shooter and target. */
  height: number;
  speed: number;
  arrived(): void;
}

export function shoot(shooter: Node, shot: Shot): void {
  const size = 2 * shooter.scale;
  const isLeftwards = shot.target.x < shooter.x;
  shooter.parent?.addChild(
    <puppet
      name="zgbullet"
      path={SHOT}
      skin={shot.skin}
      clip="animation"
      x={shooter.x}
      y={shooter.y + shot.height}
      angle={isLeftwards ? 180 : 0}
      scaleX={size}
      scaleY={isLeftwards ? -size : size}
      zIndex={100}
      use={new zgbullet(shot)}
    />,
  );
}
