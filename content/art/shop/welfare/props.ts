/** The things that stand in the welfare windows. */
import { centred, type Drawing } from '../../../recipes.ts';
import { type Art, bar, box, drawn, form, join, oval, palette, patch, place, silhouette, soft, stroke,
  text } from '../../board/index.ts';
import { painted } from '../../effects/effect.ts';
import { type DrawerName, icons } from '../../icons/index.ts';
import { keeperArt, type KeeperLook } from '../keepers.ts';

/** For art whose foot is at 0, 0. */
export const standing = (art: Art, width: number, height: number): Drawing => ({
  svg: drawn(art),
  left: -width / 2,
  top: 8 - height,
  width,
  height,
});

const bamboo = '#e9bd6e';

/**
 * Drawn around its middle and not from its foot. The body is 168 by 36 in a frame of 184 by 52,
 * which leaves 8 on each side for the outline.
 */
export const steamer = () =>
  centred(
    drawn(join(
      form(box(-84, -18, 168, 36, 8), bamboo),
      stroke('M-82 -7H82M-82 8H82', 2, '#b98532'),
      form(box(-12, -14, 24, 28, 3), palette.red, 2),
    )),
    184,
    52,
  );

export const steamerLid = () =>
  centred(
    drawn(join(
      form(oval(0, -26, 14, 10), palette.wood),
      form('M-86 18Q-80 -22 0 -22Q80 -22 86 18Z', bamboo),
      stroke('M-44 16L-26 -16M0 16V-20M44 16L26 -16', 2, '#b98532'),
    )),
    190,
    90,
  );

/**
 * The foot is at 0, 0 and the top at -72, as standing expects. The whole egg and the cracked one
 * share this path, so they cover each other exactly.
 */
const shell = 'M0 -72C22 -72 31 -40 31 -26C31 -8 17 0 0 0C-17 0 -31 -8 -31 -26C-31 -40 -22 -72 0 -72Z';
export const egg = () => form(shell, palette.white);
export const crackedEgg = () =>
  join(form(shell, palette.gold), stroke('M-26 -46l13 9l11 -13l13 13l14 -10', 3));

/**
 * The broken shell comes last, so it hides the lower part of the body. Its jagged edge starts at
 * -31, -32 and ends at 31, -30, and from there it closes with nearly the same curves as the foot
 * of the whole shell. Whoever reshapes that one must reshape this path too.
 */
export const chick = () =>
  join(
    form(oval(0, -48, 26), '#ffe066'),
    patch(oval(-9, -54, 3.5) + oval(11, -54, 3.5), '#3b1a24'),
    form(soft([[-5, -47], [9, -47], [2, -37]], 2), palette.amber, 2),
    form('M-31 -32l12 8l10 -9l10 9l10 -9l20 3C31 -8 17 0 0 0C-17 0 -31 -8 -31 -32Z', palette.white),
  );

/** Somebody looks out from under the lid. */
export const blindBox = (colour: string, gaze = 0) =>
  join(
    patch(box(-58, -146, 116, 44, 4), '#2b1238'),
    ...[-20, 20].map((x) =>
      join(patch(oval(x, -122, 12, 9), palette.white), patch(oval(x + gaze, -122, 5), '#2b1238'))
    ),
    form(box(-64, -110, 128, 110, 8), colour),
    painted(text('?', 0, -26, 84, { fill: palette.gold, outline: '#5a2430' })),
    place(
      join(
        form(oval(-20, -36, 20, 12) + oval(20, -36, 20, 12), palette.gold),
        form(box(-72, -28, 144, 28, 6), colour),
        form(box(-9, -42, 18, 42, 4), palette.gold),
      ),
      0,
      -134,
      -5,
    ),
  );

/**
 * The smoke climbs from -112 by two bends of 22 to -156, the second mirroring the first. In the
 * frame of 176 that the recipes give it, the top is at -168, so 12 are left above. An unlit stick
 * has the same height.
 */
export const incense = (isLit: boolean) =>
  join(
    bar('M0 0V-96', 4, isLit ? palette.red : '#a08a7a'),
    isLit
      && join(
        patch(oval(0, -100, 13), palette.gold, 0.6),
        patch(oval(0, -100, 6), '#fffbe0'),
        painted(stroke('M0 -112q-10 -12 0 -22t0 -22', 4, palette.white).paint),
      ),
  );

/**
 * The legs come first, so that the bowl covers their upper ends.
 */
export const censer = () =>
  centred(
    drawn(join(
      bar('M-46 24L-54 48M46 24L54 48', 10, '#b9832f'),
      form('M-74 -24H74Q78 36 0 36Q-78 36 -74 -24Z', '#d9a441'),
      form(box(-84, -34, 168, 16, 7), palette.gold),
      place(icons.ingot(), 0, 8, 0, 0.42),
    )),
    190,
    120,
  );

/** A keeper on a heap of his goods. */
export const hoard = (look: KeeperLook, goods: DrawerName) => {
  // The order is the order of painting: the upper pair lies behind and the lower things overlap
  // it. The keeper is painted before them all, so the heap hides his feet. The tilt comes from the
  // index and not from chance, so each drawing is the same: -15, 8, 1, -6, -13, 10, 3.
  const heap = [[-100, -96], [100, -96], [-150, -40], [150, -40], [-76, -36], [76, -36], [0, -40]];
  return standing(
    join(
      place(keeperArt(look), 0, -76, 0, 1.3),
      ...heap.map(([x, y], i) => place(icons[goods](), x, y, i * 23 % 30 - 15, 0.9)),
    ),
    420,
    380,
  );
};

/** A shadow puppet on its stick. */
export const shadowPuppet = (look: KeeperLook): Drawing => {
  // Only the rim is kept and the paint is dropped, since a shadow has one colour. The stick starts
  // at 30, above the bird's foot at 66, so the two shapes join without a gap, and it ends at 120,
  // the foot of the frame.
  const { rim } = join(bar('M0 30V120', 1, palette.wood), place(keeperArt(look), 0, 66, 0, 0.95));
  return centred(silhouette(rim, '#6b2f2a'), 260, 240);
};
