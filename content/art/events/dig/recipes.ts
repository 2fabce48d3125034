/** The relic dig: its hall, tiles and door, and what flies when the pickaxe lands. */
import { atlas, picture, type Recipe, troupe } from '#content/recipes';
import { type Art, box, form, join, type Key, oval, palette, patch, stroke } from '../../board/index.ts';
import { bits } from '../../effects/bits.ts';
import { skinned } from '../../effects/combine.ts';
import { acting, type Actor, around, burst, still } from '../../effects/effect.ts';
import { keys, later } from '../../effects/keys.ts';
import { raised } from '../../icons/index.ts';
import { several } from '../../lord/ranch/pasture.ts';
import { marker, openedBoxes, pit, radar, slabs, vault } from './vault.ts';

/**
 * Gathers the art of the relic dig: a picture of the hall, an atlas of board pieces, and a troupe
 * of three puppets. The door is an acting effect with closed, open and opened clips, whose leaves
 * fold aside to show the stairs behind them. Chips and find are short bursts that throw bits
 * outwards from 0, 0. `always` holds a part still through all three door clips.
 */
const always = { closed: still, open: still, opened: still };
/**
 * The sides are straight up to `half - height` and a half circle closes the top, so `height` is
 * the full height and must not be less than `half`. With 100 and 200 the curve starts at -100 and
 * peaks at -200.
 */
const arch = (half: number, height: number) =>
  `M${-half} 0V${half - height}A${half} ${half} 0 0 1 ${half} ${half - height}V0Z`;

/** A leaf is drawn from its hinge, and folds towards it. */
function leaf(side: number): Actor {
  // Used as the end of `open` and, moved to 0, as the whole of `opened`, so the leaf does not jump
  // between the two clips.
  const folded: Key = { at: 1, wide: 0.14 };
  // The free edge lies at `-side * 76` from the hinge and so meets the other leaf in the middle.
  // The arc's sweep flag flips with the side; otherwise one leaf would curve inwards.
  const art = join(
    form(`M0 0V-98A76 76 0 0 ${side < 0 ? 1 : 0} ${-side * 76} -174V0Z`, '#4f8f7c'),
    several(6, (i) => patch(oval(-side * (20 + i % 2 * 24), -24 - Math.floor(i / 2) * 44, 5), palette.gold)),
    stroke(oval(-side * 62, -82, 8, 11), 4, palette.gold),
  );
  // The leaf rattles by 3 each way and is back in place at 0.3 before it folds.
  const open: Key[] = [{ at: 0 }, { at: 0.1, x: 3 }, { at: 0.2, x: -3 }, { at: 0.3 }, folded];
  return [art, { closed: still, open, opened: [{ ...folded, at: 0 }] }, [side * 76, 0]];
}

/**
 * Each step is 19 higher, 22 narrower and fainter than the last, from full strength down to 0.4,
 * which makes the stairs recede.
 */
const stairs = join(
  form(arch(100, 200), '#a8907c'),
  form(arch(76, 174), '#ffe9a0'),
  several(4, (i) => patch(box(-72 + i * 11, -20 - i * 19, 144 - i * 22, 15, 3), '#e8a84a', 1 - i * 0.2)),
);

/**
 * The stairs come first so that the leaves cover them. The twinkles have a track for `opened`
 * alone, a third of the clip apart.
 */
const door = acting([
  [stairs, always],
  leaf(-1),
  leaf(1),
  [raised('chicken', palette.gold, { size: 52 }), always, [0, -190]],
  ...[-44, 0, 44].map((x, i): Actor => [bits.twinkle(), { opened: later(keys.rise(70), i / 3) }, [x, -50]]),
], { closed: [1], open: [1.1], opened: [1.8] });

/**
 * The factor 0.42 squeezes a full circle into about 151 degrees from 200 on, so the stones fly out
 * as a fan while the puffs go all round.
 */
const chips = burst(0.5, [
  ...around(3, (angle) => [bits.puff('#e8d2a8', 20), keys.away(angle, 46)], 30),
  ...around(
    7,
    (angle, i) => [bits.stone('#c9a878', 7 + i % 3 * 2), keys.away(200 + angle * 0.42, 86, 240, 70)],
  ),
]);

const find = burst(0.8, [
  [bits.ring(palette.gold), keys.ring()],
  ...around(8, (angle) => [bits.star(), keys.away(angle, 105, 200, 30), [0, 0], 0.7]),
]);

/**
 * Expects art centred on 0, 0: a side of 120 puts the frame's corner at -60, -60. Larger art needs
 * a larger `side`, as the radar has.
 */
const square = ({ paint }: Art, side = 120) => ({
  svg: paint,
  left: -side / 2,
  top: -side / 2,
  width: side,
  height: side,
});

/**
 * Slabs are numbered from 0 but opened boxes from 1, so code that looks up these names has to
 * count each in its own way.
 */
export const recipes: Recipe[] = [
  picture('resources', 'image/dig/vault', () => ({ svg: vault(), width: 740, height: 1600, density: 1.3 })),
  atlas('UITextrue', 'dig', () => ({
    ...Object.fromEntries(slabs.map((slab, index) => [`slab${index}`, square(slab)])),
    ...Object.fromEntries(openedBoxes.map((opened, index) => [`opened${index + 1}`, square(opened, 100)])),
    pit: square(pit),
    marker: square(marker),
    radar: square(radar, 280),
  })),
  troupe('resources', 'dig', () => ({
    'skeleton_data/relicDoor': { ...skinned({ default: door }, 'closed open opened', 1), density: 1.5 },
    'skeleton_data/relicChips': skinned({ default: chips }, 'animation', 1),
    'skeleton_data/relicFind': skinned({ default: find }, 'animation', 1),
  })),
];
