/** A general who walks the lanes as a boss. His own self may sit on a seat below, so he must be plainly another. */
import { type Art, curve, type Figure, form, join, mix, type Part, shadeOf, strand,
  stroke } from '../board/index.ts';
import { bothSides } from './kit.ts';
import type { Person } from './person.ts';

const hornColour = '#8a3fc0';
const glow = '#c44df0';
const GLOW_WIDTH = 13;

export const horns = (): Art =>
  bothSides((side) =>
    join(
      form(
        strand([[side * 44, -184], [side * 80, -198], [side * 98, -230], [side * 84, -272]], [36, 32, 21, 3]),
        hornColour,
      ),
      stroke(curve([side * 66, -208], [side * 78, -184]), 3.4, shadeOf(hornColour)),
      stroke(curve([side * 83, -220], [side * 104, -212]), 3.4, shadeOf(hornColour)),
    )
  );

export const demonOf = (person: Person): Person => ({
  ...person,
  skin: mix(person.skin, '#a48ad8', 0.75),
  temper: 'bloody',
  iris: '#ff2e2e',
  horned: true,
});

/** A second, glowing rim beneath the dark one. Each piece of it hangs on the joint of the part that it surrounds. */
export function withGlowingRim({ parts }: Figure): Figure {
  const glowOf = (part: Part): Part => {
    const wider = part.art.rim.replace(
      /stroke-width="([\d.]+)"/g,
      (_, width) => `stroke-width="${Number(width) + GLOW_WIDTH}"`,
    );
    return {
      ...part,
      z: part.z - 500,
      art: { rim: `<g fill="${glow}" stroke="${glow}">${wider}</g>`, paint: '' },
    };
  };
  return { parts: [...parts, ...parts.filter(({ art, hidden }) => art.rim && !hidden).map(glowOf)] };
}
