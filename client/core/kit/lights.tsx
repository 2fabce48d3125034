import { type Node, type NodeProps, type Point, tween, VIEW } from '#engine';
import { Art } from './boxes.tsx';

/** Light that goes out from a point and turns slowly. */
export function Rays({ size = 1700, color = '#ffd45c', ...props }: NodeProps & { size?: number }): Node {
  const rays = <Art of="rays" size={size} color={color} opacity={70} />;
  tween(rays).by(60, { angle: -360 }).repeatForever().start();
  return (
    <node {...props}>
      {rays}
      <Art of="glow" size={size * 0.55} color={color} opacity={110} />
    </node>
  );
}

/** A straight line between two points. It grows out of the first with its `scaleX`. */
export function Beam({ from, to, ...props }: NodeProps & { from: Point; to: Point }): Node {
  const across = to.x - from.x;
  const up = to.y - from.y;
  const angle = Math.atan2(up, across) * 180 / Math.PI;
  return (
    <Art
      of="blank"
      {...from}
      width={Math.hypot(across, up)}
      height={5}
      anchor={[0, 0.5]}
      angle={angle}
      {...props}
    />
  );
}

const confettiColours = ['#ffe27a', '#ff9d8a', '#9be0b8', '#fff6df'];

/** Stars and petals that drift down the view. They are scattered by rule, so that they use up no chance. */
export function Confetti(): Node {
  const flake = (_: unknown, i: number) => {
    const node = (
      <Art
        of={i % 3 ? 'spark' : 'petal'}
        x={(i * 173) % 692 - 346}
        scale={0.5 + (i * 7) % 8 / 10}
        color={confettiColours[i % confettiColours.length]}
        opacity={215}
      />
    );
    const fall = (share: number) => {
      node.y = VIEW.height * (0.5 - (share + i * 0.311) % 1);
      node.angle = 720 * share + 40 * i;
    };
    fall(0);
    tween(node).during(14 + i % 7, fall).repeatForever().start();
    return node;
  };
  return <node>{Array.from({ length: 30 }, flake)}</node>;
}

/** Lets a node spring from nothing to its size. */
export function popIn(node: Node, delay = 0): Node {
  node.scale = 0;
  tween(node).delay(delay).to(0.5, { scale: 1 }, 'backInOut').start();
  return node;
}

/** Brings a seal or a stamp down on its place. */
export function slamIn(node: Node): void {
  node.scale = 2.6;
  tween(node).to(0.18, { scale: 1 }, 'backOut').start();
}
