/** Something has grown, or could. */
import { type Art, box, form, ink, join, lightOf, mix, soft } from '../../board/index.ts';
import { icons } from '../../icons/index.ts';
import { bits } from '../bits.ts';
import { together } from '../combine.ts';
import { around, burst, type Effect, lasting, type Sprite } from '../effect.ts';
import { keys } from '../keys.ts';
import { rays } from '../light.ts';
import { lettering, sparkle, stamp } from './words.ts';

/**
 * The floor's lower edge lies at 4, close to the origin, so when towerRoof squashes it on landing
 * it flattens towards the ground. The eaves reach 140 to each side, beyond the walls at 110.
 */
const floorPiece = join(
  form(box(-110, -60, 220, 64, 6), '#d59a5c'),
  ...[-70, 0, 70].map((x) => form(box(x - 18, -46, 36, 34, 4), '#ffe3a8', 3)),
  form(soft([[-140, -56], [-104, -88], [104, -88], [140, -56]], 8), '#4f8a86'),
);
/**
 * Odd chips keep the given colour and spin one way, even ones are lighter and spin the other, so
 * the burst does not look like one turning ring. The angle is used twice: as the direction of
 * flight and as the tilt at the start.
 */
const chips = (colour: string): Sprite[] =>
  around(9, (angle, i) => [
    form(box(-13, -6, 26, 12, 4), i % 2 ? colour : lightOf(colour), 3),
    keys.away(angle, 120, i % 2 ? 240 : -240, 50),
    [0, 0],
    1,
    angle,
  ]);
/**
 * Just the first four keys of stamp are taken, so whatever comes after them is not played and the
 * words of grew stay in place. The number has to be checked again when stamp gains or loses a key.
 */
const landing = stamp.slice(0, 4);
/** It stays as it ends, for as long as the window is open. */
const grew = (words: string, colour: string, sign: Art) =>
  burst(1.3, [
    [rays(colour, lightOf(colour), 220), [
      { at: 0, wide: 0.1, high: 0.1 },
      { at: 0.25, by: 'snap' },
      { at: 1, turn: 28 },
    ]],
    [sign, [{ at: 0, y: 60, wide: 0.2, high: 0.2 }, { at: 0.3, by: 'spring' }], [0, -56], 1.5],
    [lettering(words, 62, '#fff6df', mix(colour, ink, 0.7)), keys.after(0.18, landing), [0, 52]],
    ...sparkle(8, 125),
  ]);

/**
 * In towerRoof the floor drops from -320 and lands at 0.4, the moment at which the four puffs
 * begin; both numbers must change together. Each puff drifts outwards by half its own x, so the
 * one at 110 moves 55 further and the one at -60 moves 30 to the left. The arrow is a part of its
 * own because it repeats, while the landing plays once.
 */
export const growth = {
  level: grew('等级提升', '#ffb52e', bits.arrow('#ffcf4a')),
  rank: grew('品阶提升', '#a86ae0', icons.star()),
  limit: grew('突破上限', '#e2402f', bits.crown()),
  blessing: grew('祈福成功', '#5fc98a', icons.peach()),
  upgraded: grew('升级成功', '#ffb52e', icons.hammer()),
  enhanced: grew('强化成功', '#5fa9e6', icons.sword()),
  ranch: grew('马场升级', '#8cc457', icons.egg()),
  token: grew('洗练成功', '#f0a83c', icons.tally()),
  forged: grew('神铸成功', '#f4662f', icons.armour()),
  skillReady: burst(0.45, [[bits.ring('#fff6c0', 12, 60), keys.ring(0.8, 1.5)], ...sparkle(6, 84)]),
  skillRaised: burst(0.4, [[bits.flash('#ffe27a', 8, '#ffffff'), keys.pop(1.4)], ...sparkle(5, 70)]),
  towerFloor: burst(0.6, chips('#c98a4f')),
  towerRoof: together({
    a1: lasting(0.8, [[bits.arrow('#7fdc6a'), keys.blink(), [0, 0], 1.2]]),
    a2: burst(
      0.8,
      [
        [floorPiece, [
          { at: 0, y: -320 },
          { at: 0.4, by: 'fall' },
          { at: 0.48, high: 0.8, wide: 1.08 },
          { at: 0.62, high: 1.05 },
          { at: 0.75 },
          { at: 1 },
        ]],
        ...[-110, -60, 60, 110].map((x): Sprite => [
          bits.puff('#fff0d2', 26),
          keys.after(0.4, [
            { at: 0, wide: 0.4, high: 0.4 },
            { at: 1, x: x * 0.5, y: -20, alpha: 0, by: 'snap' },
          ]),
          [x, 0],
        ]),
      ],
      [0.4, 'sound_jianzao'],
    ),
  }),
} satisfies Record<string, Effect>;
