/** The eleven prizes of a layer, in a ring around the wishing stone. The grand prize is the first, at the top. */
import { type Node, type NodeProps, tween } from '#engine';
import { Art, Flag, ItemCell, Rays, setCell } from '#kit';
import type { AwardPair } from '#rules/items';

const SPOTS = 11;
const RADIUS = 278;
/** The grand prize's larger frame takes this much more of the ring, in radians on each side. */
const GRAND_ROOM = 0.12;
const layerColours = ['#9be0b8', '#8fd4ff', '#d9a8ff', '#ffa8c4', '#ffd45c'];

function Spot({ index }: { index: number }): Node {
  const isGrand = index === 0;
  const angle = isGrand ? 0 : GRAND_ROOM + index * (2 * Math.PI - 2 * GRAND_ROOM) / SPOTS;
  return (
    <node name="spot" x={RADIUS * Math.sin(angle)} y={RADIUS * Math.cos(angle) + (isGrand ? 16 : 0)}>
      <sprite frame={isGrand ? 'secretArea/grandSeat' : 'secretArea/seat'} />
      <sprite name="light" frame="secretArea/light" scale={isGrand ? 1.3 : 1} active={false} />
      <ItemCell name="prize" size={isGrand ? 'large' : 'small'} />
      {isGrand && (
        <node width={140} height={164}>
          <Flag>大奖</Flag>
        </node>
      )}
    </node>
  );
}

export function PrizeRing(props: NodeProps): Node {
  const circle = <sprite name="circle" frame="secretArea/circle" />;
  const stone = <sprite name="stone" frame="secretArea/stone" y={36} />;
  tween(circle).by(80, { angle: 360 }).repeatForever().start();
  tween(stone).to(1.6, { y: 60 }, 'sineInOut').to(1.6, { y: 36 }, 'sineInOut').repeatForever().start();
  return (
    <node {...props}>
      {circle}
      <Rays y={40} size={520} color="#ffe9f2" />
      <sprite frame="secretArea/well" y={-98} />
      {stone}
      {Array.from({ length: SPOTS }, (_, index) => <Spot index={index} />)}
    </node>
  );
}

const spotsOf = (ring: Node) => ring.children.filter(({ name }) => name === 'spot');

export function setPrizes(ring: Node, layer: number, prizes: readonly AwardPair[], isLocked: boolean): void {
  ring.nameMap().circle.color = layerColours[layer - 1];
  spotsOf(ring).forEach((spot, index) => {
    const { prize } = spot.nameMap();
    setCell(prize, prizes[index]);
    prize.walk((part) => part.setGray(isLocked));
  });
}

export function darken(ring: Node): void {
  for (const spot of spotsOf(ring)) spot.nameMap().light.active = false;
}

/** Lights a spot. One that was won stays lit and hops; any other goes dark after `seconds`. */
export function lightSpot(ring: Node, index: number, isWon: boolean, seconds: number): void {
  const spot = spotsOf(ring)[index];
  const { light } = spot.nameMap();
  light.active = true;
  spot.scale = isWon ? 1.35 : 1.12;
  tween(spot).to(0.3, { scale: 1 }, 'backOut').start();
  if (!isWon) tween(spot).delay(seconds).call(() => light.active = false).start();
}

/** The stone shakes and throws off sparks. */
export function stirStone(ring: Node): void {
  const { stone } = ring.nameMap();
  tween(stone).to(0.12, { scale: 1.25, angle: 14 }).to(0.16, { angle: -14 })
    .to(0.6, { scale: 1, angle: 0 }, 'elasticOut').start();
  for (let spark = 0; spark < SPOTS; spark++) {
    const angle = 2 * Math.PI * spark / SPOTS;
    tween(ring.addChild(<Art of="spark" y={40} color="#ffe27a" scale={1.4} />))
      .to(0.7, { x: 220 * Math.sin(angle), y: 220 * Math.cos(angle), angle: 180, opacity: 0 }, 'quadOut')
      .destroyNode().start();
  }
}
