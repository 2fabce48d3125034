/** The shooting stars of a draw. Each has the colour of its star soul's level, so the sky tells what is coming. */
import { type Node, type Point, tween } from '#engine';
import { soulGlows } from '#rules/generals/starSouls';

export const colourOfLevel = (level: number): string => soulGlows[level - 1];

interface Flight {
  level: number;
  /** The direction from which the star comes, in degrees from the right; `distance` says from how far. */
  angle: number;
  distance?: number;
  to: Point;
  delay?: number;
  seconds: number;
  landed?(): void;
}

export function shootStar(
  sky: Node,
  { level, angle, distance = 900, to, delay = 0, seconds, landed }: Flight,
): void {
  const radians = angle * Math.PI / 180;
  const star = sky.addChild(
    <sprite
      frame="image/astrology/meteor"
      color={colourOfLevel(level)}
      x={to.x + distance * Math.cos(radians)}
      y={to.y + distance * Math.sin(radians)}
      angle={angle + 180}
      scale={0.55 + 0.27 * level}
      opacity={0}
    />,
  );
  tween(star).delay(delay).set({ opacity: 255 }).to(seconds, { x: to.x, y: to.y }, 'sineIn').call(() =>
    landed?.()
  )
    .to(0.1, { scaleX: 0, opacity: 0 }).destroyNode().start();
}

const FLIGHT_SECONDS = 0.6;

/** The stars fall into the middle of `sky` one after the other, the best one last; all within `seconds`. */
export function gatherStars(sky: Node, levels: readonly number[], seconds: number): void {
  const rising = levels.toSorted((one, other) => one - other);
  rising.forEach((level, index) => {
    const after = rising.length - 1 - index;
    // The best star comes from the upper right, the others from all over the sky.
    const angle = after === 0 ? 55 : 10 + after * 67 % 170;
    shootStar(sky, {
      level,
      angle,
      to: { x: 0, y: 0 },
      delay: (seconds - FLIGHT_SECONDS) * (1 - after / rising.length),
      seconds: FLIGHT_SECONDS,
    });
  });
}
