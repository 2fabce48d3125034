/** Faces: a temper is a set of eyes, brows and mouth. */
import { type Art, blob, curve, ink, join, mirrored, mix, patch, place, type Point, strand,
  stroke } from '../../board/index.ts';
import { bothSides, type Gaze, stretched } from '../kit.ts';
import { eyes, mouths } from './features.ts';

/**
 * `tilt` pushes the inner end down and the outer end up, so a positive value frowns and a negative
 * one pleads. `width` is the thickness of the stroke, and `lift` raises the whole brow without
 * turning it.
 */
type Brow = [tilt: number, width: number, lift?: number];

/** A temper is a whole face: eyes, mouth, brows, the tilt of the head; `right` if the eyes differ. */
const face = (
  left: keyof typeof eyes,
  mouth: keyof typeof mouths,
  brow: Brow,
  tilt = 0,
  right = left,
) => ({ left, right, mouth, brow, tilt });

/**
 * `Temper` is taken from these keys, so a new entry can be used by name at once. `kind` has
 * 'bright' on both sides because `right` falls back to `left`; `teasing` gives a fifth argument
 * and gets 'royal' on the left, 'happy' on the right. The head's `tilt` is only stored here:
 * neither `eyesOf` nor `mouthOf` applies it.
 */
export const tempers = {
  heroic: face('keen', 'smile', [6, 9], -3),
  dashing: face('keen', 'smirk', [4, 8, 2], -4),
  fiery: face('keen', 'grin', [9, 9], -5),
  cool: face('keen', 'calm', [3, 7], 3),
  merry: face('happy', 'laugh', [-4, 7], -4),
  kind: face('bright', 'smile', [-9, 7, 3], 4),
  proud: face('serene', 'calm', [-1, 11, -9], -3),
  lordly: face('serene', 'smirk', [4, 9, 1], -5),
  stormy: face('bulging', 'roar', [11, 14, -3], -4),
  clever: face('drowsy', 'smirk', [-3, 6, 4], -5),
  sly: face('sidelong', 'smirk', [7, 8], 3),
  foxy: face('slit', 'smirk', [3, 6, 4], 5),
  grim: face('glaring', 'pout', [12, 11], 0),
  wild: face('glaring', 'grin', [9, 11], -5),
  brutish: face('glaring', 'tusks', [10, 13], 3),
  bloody: face('ember', 'fangs', [13, 13, -2], -3),
  sleepy: face('drowsy', 'oh', [-7, 8], -8),
  tired: face('drowsy', 'wobble', [-9, 6, 2], 6),
  sweet: face('lash', 'smile', [-3, 5, 4], -4),
  regal: face('royal', 'lips', [2, 5, 5], -3),
  teasing: face('royal', 'kiss', [-2, 5, 4], -7, 'happy'),
  daring: face('happy', 'laugh', [4, 6], -5, 'lash'),
  blazing: face('royal', 'grin', [8, 7], -5),
  gentle: face('happy', 'smile', [-6, 10], 4),
  dreaming: face('closed', 'smile', [-5, 5, 4], 6),
  sturdy: face('bright', 'grin', [7, 10], -2),
  simple: face('button', 'onetooth', [-6, 12, 4], 5),
  loyal: face('button', 'smile', [4, 11], -3),
  stubborn: face('button', 'pout', [8, 15, -2], 2),
  jolly: face('happy', 'gap', [-5, 12], -5),
  crazy: face('bulging', 'gap', [-6, 10], 5),
  startled: face('startled', 'oh', [-8, 7, 9], 4),
  burdened: face('squeezed', 'clenched', [-8, 8, 2], 7),
  disgusted: face('squeezed', 'wobble', [-7, 8], -10, 'sidelong'),
  aiming: face('squeezed', 'smirk', [6, 9], 4, 'keen'),
  hungry: face('upward', 'lick', [-4, 13, 6], -5),
  cross: face('crossed', 'wobble', [-5, 9, 4], 5),
  winking: face('squeezed', 'onetooth', [-4, 9, 6], -7, 'bright'),
  singing: face('closed', 'sing', [-8, 8, 5], -9),
  playful: face('lash', 'cat', [-4, 5, 3], -6),
  dreamy: face('drowsy', 'cat', [-7, 6, 3], -7),
  verse: face('upward', 'smile', [-6, 6, 6], -8),
  spoilt: face('bright', 'cat', [-8, 8, 3], 4),
  stern: face('sidelong', 'pout', [5, 9], 4),
  rebel: face('keen', 'laugh', [6, 10], -6),
  hidden: face('ember', 'none', [0, 0], 0),
} as const;

export type Temper = keyof typeof tempers;

/**
 * A width of 0, as in `hidden`, gives no brows at all. Since y grows downwards, `fiery` with [9,
 * 9] gets its inner end at -164 + 9 = -155 and its outer end at -163 - 6.3 = -169.3, a frown. The
 * outer tip keeps 40 per cent of the width, here 3.6.
 */
const brows = ([tilt, width, lift = 0]: Brow, colour: string) =>
  width
    ? bothSides((side) =>
      patch(
        strand(
          [[side * 9, -164 + tilt - lift], [side * 23, -169 - lift], [side * 41, -163 - tilt * 0.7 - lift]],
          [width, width, width * 0.4],
        ),
        mix(colour, ink, 0.35),
      )
    )
    : join();

/** The right half of a head's outline, from the crown to the chin. */
const skulls: Record<'round' | 'oval' | 'square' | 'long' | 'plump', Point[]> = {
  round: [[0, -207], [36, -200], [58, -173], [61, -139], [49, -108], [24, -94], [0, -91]],
  oval: [[0, -207], [36, -200], [57, -173], [58, -142], [44, -110], [18, -92], [0, -88]],
  square: [[0, -207], [38, -201], [60, -174], [62, -136], [58, -106], [36, -91], [0, -89]],
  long: [[0, -207], [35, -200], [54, -173], [55, -136], [45, -102], [22, -84], [0, -80]],
  plump: [[0, -207], [36, -200], [58, -174], [66, -134], [60, -104], [30, -88], [0, -86]],
};

export type Skull = keyof typeof skulls;

/** The chin follows the gaze. */
export const skull = (name: Skull, gaze: Gaze) =>
  blob(mirrored(skulls[name]).map(([x, y]): Point => [x + gaze * 6 * Math.max(0, (y + 175) / 85), y]));

/** Moves what lies on the face towards the gaze; the far side becomes narrower. */
export const facing = (art: Art, gaze: Gaze, side = 0): Art => {
  // Looking straight ahead needs no change, so the art goes back without a wrapper.
  if (!gaze) return art;
  // The eye on the side the face turns to is the far one: it shifts by 12 and shrinks to 0.84 of
  // its width, while the other shifts by 9 at full width. Mouth and brows leave `side` at 0 and
  // shift by 9 too.
  const far = side === gaze;
  const wide = side === 0 ? 1 : far ? 0.84 : 1;
  // The stretch lies inside the shift, so the 12 units are not themselves shortened to 0.84.
  return place(stretched(art, wide, 1), gaze * (far ? 12 : 9), 0);
};

export interface Feeling {
  temper: Temper;
  iris: string;
  skin: string;
  browColour: string;
  gaze: Gaze;
}

export const mouthOf = ({ temper, gaze }: Feeling) => facing(mouths[tempers[temper].mouth](), gaze);

export const eyesOf = ({ temper, iris, skin, browColour, gaze }: Feeling) => {
  const { left, right, brow } = tempers[temper];
  // Back to front: the small nose stroke, the eyes, then the brows. Each eye is shifted by itself
  // because only one of them may be narrowed; a single `facing` around the pair could not do that.
  return join(
    facing(stroke(curve([-3, -126], [2, -124], [4, -128]), 3.5, mix(skin, '#a5413f', 0.6)), gaze),
    facing(eyes[left](-1, iris, skin), gaze, -1),
    facing(eyes[right](1, iris, skin), gaze, 1),
    facing(brows(brow, browColour), gaze),
  );
};
