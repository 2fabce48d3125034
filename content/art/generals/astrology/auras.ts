/** The light around a drawn star soul, and the burst in which it lands. Both grow with its level. */
import { soulGlows } from '#rules/generals/starSouls';
import { oval, patch, soft, star } from '../../board/index.ts';
import { bits } from '../../effects/bits.ts';
import { around, burst, type Effect, type Sprite } from '../../effects/effect.ts';
import { keys } from '../../effects/keys.ts';

/**
 * Builds two tables of effects from the glow colours of the soul levels. The auras combine each
 * hue with each level under keys such as red1, while the landings depend on the level alone and
 * are keyed t1 onwards.
 */
const hues = { red: '#f0705c', green: '#5fc48c', blue: '#6cc3ea' };

/**
 * Levels count from 1. Level 3 reads soulGlows[2], is the first with a corona, and spaces its
 * three twinkles a third of an orbit apart.
 */
function aura(hue: string, level: number): Effect {
  const colour = soulGlows[level - 1];
  const corona: Sprite = [patch(soft(star(0, 0, 56 + 10 * level, 46, 2 * level + 2), 2), colour, 0.6),
    keys.spin(0.5)];
  return burst(4, [
    [patch(oval(0, 0, 62), hue, 0.3), keys.pulse(0.14)],
    ...level >= 3 ? [corona] : [],
    ...around(level, (_, i) => [bits.twinkle('#fffbe8', 11), keys.orbit(66, 66, i / level)]),
  ]);
}

export const auras = Object.fromEntries(
  Object.entries(hues).flatMap(([name, hue]) =>
    soulGlows.map((_, index) => [`${name}${index + 1}`, aura(hue, index + 1)])
  ),
);

export const landings = Object.fromEntries(soulGlows.map((colour, index) => [
  `t${index + 1}`,
  burst(0.7, [
    [bits.ring(colour, 7), keys.ring(0.3, 1.3 + 0.45 * index)],
    ...around(4 + 3 * index, (angle, i) => [
      bits.twinkle(i % 2 ? colour : '#ffffff', 13),
      keys.away(angle, 90 + 26 * index + i % 3 * 16, 180),
    ]),
  ]),
]));
