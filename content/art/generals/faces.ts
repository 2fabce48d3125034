/** Faces: eyes, mouths, brows and the tempers made of them. The head's middle is at 0, -150. */
import { type Art, blob, box, cap, curve, form, ink, join, mirrored, mix, oval, palette, patch, place,
  type Point, soft, star, strand, stroke } from '../board/index.ts';
import { bothSides, type Gaze, stretched } from './kit.ts';

/**
 * -139 is 11 below the middle of the head. The eyes hang on `eyeY`; mouths, brows and marks use
 * absolute heights, so a change here moves the eyes and leaves the others where they are.
 */
const eyeY = -139, dark = '#3b1a24', mouthRed = '#8e2433', tongue = '#f0798a';
const white = '#ffffff';

/** A glossy toy eye: dark bead, coloured lower half, two lights. */
const bead = (x: number, y: number, iris: string, size = 1) =>
  join(
    patch(oval(x, y, 11.5 * size, 15.5 * size), dark),
    patch(oval(x, y + 6 * size, 8 * size, 7.5 * size), iris),
    patch(oval(x, y + 1 * size, 5 * size, 6 * size), dark),
    patch(oval(x + 4.2 * size, y - 6.5 * size, 4.4 * size, 5.2 * size), white),
    patch(oval(x - 4.5 * size, y + 7.5 * size, 2.3 * size), white),
  );

/**
 * The inner end gets `tilt` added and the outer end has it taken away, around a fixed middle. At 0
 * the lid runs through -151, -156 and -148; the -4 of `lash` turns that into -155, -156 and -144,
 * lower at the outer corner.
 */
const lid = (side: number, tilt = 0, width = 4.5) =>
  stroke(curve([side * 10, eyeY - 12 + tilt], [side * 23, eyeY - 17], [side * 37, eyeY - 9 - tilt]), width);

/** Skin that covers the upper part of an eye, with a touch of rouge. */
const heavyLid = (side: number, skin: string, from: number, to: number) => {
  // Callers think of the right eye only. For the left, each angle is reflected in the upright
  // axis: 180 to 360 in `drowsy` becomes 0 to -180, which is again the upper half.
  const [start, end] = side > 0 ? [from, to] : [180 - from, 180 - to];
  return patch(cap(side * 24, eyeY, 14, 18, start, end), mix(skin, '#c9507a', 0.2));
};

/** White eyeball with a pupil that looks somewhere. */
const ball = (side: number, iris: string, [rx, ry]: Point, [px, py]: Point, pupil = 7.5) =>
  join(
    form(oval(side * 23, eyeY, rx, ry), palette.white, 3.5),
    patch(oval(side * 23 + px, eyeY + py, pupil, pupil * 1.1), dark),
    patch(oval(side * 23 + px, eyeY + py + pupil * 0.4, pupil * 0.55, pupil * 0.5), iris),
    patch(oval(side * 23 + px + 3, eyeY + py - 3.5, pupil * 0.36), white),
  );

/**
 * All eyes are called alike, with side -1 or 1, iris and skin. The skin is there for lids and
 * rouge, which are mixed from it and so suit any complexion.
 */
type Eye = (side: number, iris: string, skin: string) => Art;
/**
 * Does nothing at run time. It lets the compiler check every entry against `Eye` and still
 * remember the exact names, on which the parameters of `face` are built.
 */
const eyeDrawer = <Name extends string>(entries: Record<Name, Eye>) => entries;

/**
 * Within an entry the order is back to front: the eyeball or bead, then skin over it, then the
 * dark line that covers the edge of the skin. `royal` puts its rouge first because the bead should
 * lie on top of it.
 */
const eyes = eyeDrawer({
  bright: (side, iris) => join(bead(side * 24, eyeY, iris), lid(side)),
  /** A hero's: straight lid, a lot of fire. */
  keen: (side, iris) =>
    join(
      bead(side * 24, eyeY + 1, iris, 0.95),
      stroke(curve([side * 8, eyeY - 6], [side * 22, eyeY - 13], [side * 42, eyeY - 15]), 6.5),
    ),
  // Neither iris nor skin has any effect here. Both lights are shifted to the right, not mirrored,
  // so the two eyes seem to share one lamp.
  button: (side) =>
    join(patch(oval(side * 25, eyeY + 2, 7.5, 9), dark), patch(oval(side * 25 + 2.5, eyeY - 2, 2.8), white)),
  lash: (side, iris) =>
    join(
      bead(side * 24, eyeY, iris, 1.08),
      lid(side, -4, 4.5),
      stroke(curve([side * 35, eyeY - 7], [side * 43, eyeY - 13]), 4),
      stroke(curve([side * 36, eyeY - 1], [side * 44, eyeY - 4]), 3.5),
    ),
  /** A queen's: long lid with a wing of rouge. */
  royal: (side, iris, skin) =>
    join(
      patch(
        strand([[side * 8, eyeY - 8], [side * 26, eyeY - 16], [side * 50, eyeY - 18]], [6, 14, 3]),
        mix(skin, '#d8416a', 0.62),
      ),
      bead(side * 24, eyeY + 2, iris, 0.98),
      stroke(curve([side * 9, eyeY - 5], [side * 24, eyeY - 13], [side * 47, eyeY - 15]), 5.5),
    ),
  // The middle lies at -149, above the ends at -136, and this arch reads as laughter. `closed`
  // bends the other way, its middle at -132, and looks asleep.
  happy: (side) => stroke(curve([side * 11, eyeY + 3], [side * 24, eyeY - 10], [side * 37, eyeY + 3]), 6),
  closed: (side) =>
    join(
      stroke(curve([side * 11, eyeY - 1], [side * 24, eyeY + 7], [side * 38, eyeY - 1]), 5.5),
      stroke(curve([side * 34, eyeY + 4], [side * 41, eyeY + 8]), 3.5),
    ),
  // Written as a path, because a curve would round off the corner. For the right eye it goes from
  // (38, -151) to (14, -139) and back out to (38, -128).
  squeezed: (side) => stroke(`M${side * 38} ${eyeY - 12}L${side * 14} ${eyeY}L${side * 38} ${eyeY + 11}`, 6),
  slit: (side) =>
    join(
      stroke(curve([side * 9, eyeY + 4], [side * 24, eyeY - 4], [side * 44, eyeY - 9]), 6.5),
      stroke(curve([side * 20, eyeY + 6], [side * 34, eyeY + 2]), 3),
    ),
  // The two conditions are 180 - angle worked out by hand: 165 and 345 on the right, 15 and -165
  // on the left. Change one pair and the other must follow, or the two lids will slant
  // differently.
  serene: (side, iris, skin) =>
    join(
      bead(side * 24, eyeY + 3, iris, 0.86),
      patch(
        cap(side * 24, eyeY + 2, 13, 16, side > 0 ? 165 : 15, side > 0 ? 345 : -165),
        mix(skin, '#8e2433', 0.3),
      ),
      stroke(curve([side * 9, eyeY + 5], [side * 24, eyeY], [side * 45, eyeY - 12]), 6),
    ),
  drowsy: (side, iris, skin) =>
    join(
      bead(side * 24, eyeY, iris),
      heavyLid(side, skin, 180, 360),
      stroke(curve([side * 9, eyeY + 1], [side * 24, eyeY - 2], [side * 39, eyeY + 1]), 5.5),
    ),
  // The pupil's x offset decides the look. Multiplied by -side it leads both pupils to the nose.
  bulging: (side, iris) => ball(side, iris, [18, 19], [-side * 4, 2]),
  // The pupil of 4.5, against the usual 7.5, in a large white is what gives the fright; the offset
  // of 2 is the same for both eyes.
  startled: (side, iris) => ball(side, iris, [16, 18], [2, 0], 4.5),
  // The strongest inward look: the pupils end up at 23 - 8 = 15 and at -15.
  crossed: (side, iris) => ball(side, iris, [16, 16], [-side * 8, 3], 6),
  // Both pupils go 5 to the right and 7 up. That is 8.6 from the middle, and with the radius of 7
  // they just stay inside the 16 of the eyeball.
  upward: (side, iris) => ball(side, iris, [16, 16], [5, -7], 7),
  // The lid stops at 322, short of the outer corner, and its line climbs from eyeY + 1 at the nose
  // to eyeY - 12 outside. Together they give the scowl.
  glaring: (side, iris, skin) =>
    join(
      ball(side, iris, [15, 14], [-side * 3, 2], 8),
      heavyLid(side, skin, 178, 322),
      stroke(curve([side * 7, eyeY + 1], [side * 24, eyeY - 8], [side * 41, eyeY - 12]), 5.5),
    ),
  // The plain 8 makes both eyes look to the same side. The lid's arc is even on either side of
  // 270, so it needs no mirrored angles.
  sidelong: (side, iris, skin) =>
    join(
      ball(side, iris, [16, 12], [8, 1], 7),
      patch(cap(side * 24, eyeY + 1, 18, 14, 195, 345), mix(skin, '#c9507a', 0.2)),
      stroke(curve([side * 8, eyeY - 3], [side * 24, eyeY - 5], [side * 42, eyeY - 6]), 5.5),
    ),
  /** Burning: for those whom one would rather not meet. */
  ember: (side, iris) =>
    join(
      patch(
        soft(
          [[side * 4, eyeY + 4], [side * 40, eyeY - 16], [side * 38, eyeY + 10], [side * 18, eyeY + 14]],
          5,
        ),
        dark,
      ),
      patch(
        soft([[side * 12, eyeY + 4], [side * 35, eyeY - 8], [side * 33, eyeY + 7], [side * 19, eyeY + 9]], 4),
        iris,
      ),
      patch(oval(side * 25, eyeY + 1, 4, 5), '#fff6c9'),
    ),
});

/**
 * x and y are the upper left corner: in `laugh`, -13 with a width of 26 centres the row.
 */
const teeth = (x: number, y: number, width: number, high = 7) => patch(box(x, y, width, high, 2), white);
/**
 * y is the root and y + high the tip. `fangs` passes 12 and gets points hanging down to -106;
 * `tusks` passes -17 and gets points standing up to -125.
 */
const fang = (x: number, y: number, high: number, width = 7) =>
  form(soft([[x - width / 2, y], [x + width / 2, y], [x, y + high]], 1.5), white, 2.4);

/**
 * Each mouth is a function, so its drawing is made only when a face asks for it. The heights are
 * absolute and do not follow `eyeY`.
 */
const mouths = {
  smile: () => stroke('M-13 -115Q0 -100 14 -116', 4.5),
  laugh: () =>
    join(
      form(soft([[-19, -118], [19, -118], [13, -101], [0, -96], [-13, -101]], 9), mouthRed, 4),
      teeth(-13, -116.5, 26, 6),
      patch(oval(1, -101, 8, 4), tongue),
    ),
  grin: () =>
    join(
      form(soft([[-20, -119], [21, -121], [15, -104], [-12, -103]], 7), white, 4),
      stroke(curve([-15, -111], [2, -110], [18, -113]), 2.5),
    ),
  // Two teeth from -13 to -2 and from 4 to 13, leaving 6 units of red between them.
  gap: () =>
    join(
      form(soft([[-19, -118], [19, -118], [12, -102], [-12, -102]], 8), mouthRed, 4),
      teeth(-13, -116.5, 11),
      teeth(4, -116.5, 9),
    ),
  onetooth: () =>
    join(
      form(soft([[-17, -116], [17, -116], [11, -102], [-11, -102]], 8), mouthRed, 4),
      teeth(2, -115, 9, 8),
    ),
  // The two lower teeth come after the tongue, so that they stand in front of it.
  roar: () =>
    join(
      form(soft([[-24, -122], [24, -122], [21, -98], [0, -90], [-21, -98]], 11), mouthRed, 4.5),
      teeth(-17, -120, 34),
      patch(oval(0, -98, 12, 6), tongue),
      patch(soft([[-16, -98], [-9, -99], [-12, -107]], 1), white),
      patch(soft([[16, -98], [9, -99], [12, -107]], 1), white),
    ),
  smirk: () =>
    join(stroke(curve([-10, -109], [4, -108], [17, -118]), 4.5), stroke(curve([16, -122], [20, -116]), 3)),
  pout: () => stroke('M-11 -104Q0 -116 11 -104', 5),
  calm: () => stroke('M-8 -111Q0 -107 8 -111', 4.5),
  kiss: () =>
    form(blob([[-8, -112], [-3, -115], [0, -113], [3, -115], [8, -112], [0, -104]]), '#e0485a', 2.5),
  lips: () =>
    join(
      patch(blob([[-9, -111], [-3, -115], [0, -113], [3, -115], [9, -111], [0, -105]]), '#d8405a'),
      stroke(curve([-8, -111], [0, -109.5], [8, -111]), 2, '#8e2433'),
    ),
  cat: () => stroke('M-13 -113Q-7 -104 0 -111Q7 -104 13 -113', 4.5),
  oh: () => form(oval(1, -108, 7, 8.5), mouthRed, 4),
  sing: () => join(form(oval(1, -106, 13, 13), mouthRed, 4), patch(oval(1, -98, 8, 4.5), tongue)),
  lick: () =>
    join(
      stroke('M-16 -115Q0 -102 16 -116', 4.5),
      form(blob([[6, -108], [15, -112], [21, -103], [14, -97], [7, -101]]), tongue, 2.8),
    ),
  wobble: () => stroke('M-16 -108Q-11 -115 -6 -109Q-1 -103 4 -109Q9 -115 15 -107', 4.5),
  // The line at -112 halves the box, which runs from -119 to -105. The uprights at -8, 0 and 8
  // stay 1 unit inside its upper and lower edges.
  clenched: () =>
    join(
      form(box(-17, -119, 34, 14, 6), white, 4),
      stroke('M-16 -112H16', 2.4),
      ...[-8, 0, 8].map((x) => stroke(`M${x} -118V-106`, 2.2)),
    ),
  fangs: () =>
    join(
      form(soft([[-23, -119], [23, -119], [17, -103], [-17, -103]], 7), mouthRed, 4),
      fang(-14, -118, 12),
      fang(14, -118, 12),
      fang(-5, -118, 6, 6),
      fang(5, -118, 6, 6),
    ),
  // The tusks are 10 wide around x = 17 and -17, so their outer edges meet the ends of the lip at
  // 22 and -22.
  tusks: () => join(stroke('M-22 -108Q0 -116 22 -108', 5), fang(-17, -108, -17, 10), fang(17, -108, -17, 10)),
  // Used by `hidden`, which also has a brow width of 0: eyes and the nose stroke are then all that
  // is left.
  none: () => join(),
};

/**
 * Units of the drawing, not degrees: `tilt` is a difference in height. A negative `lift` brings
 * the brow down towards the eye, as the -9 of `proud` does.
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
 * The arguments are left eye, mouth, brow, head tilt and, where the eyes differ, the right eye.
 * `winking` squeezes the left and keeps the right 'bright'; `aiming` squeezes the left and has
 * 'keen' on the right. Names of eyes and mouths are checked by the compiler, so renaming one in
 * its table shows up here.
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
 * With [-9, 7, 3], as in `kind`, the inner end rises to -164 - 9 - 3 = -176, the middle to -172,
 * and the outer end sits at -163 + 6.3 - 3 = -159.7: a worried slope. A width of 0 yields empty
 * art. The colour is mixed with ink so that brows stand out from hair of the same colour.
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

// ---------------------------------------------------------------- heads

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
  // A gaze of 0 must leave early: `side` is 0 for mouth and brows, which would otherwise count as
  // far.
  if (!gaze) return art;
  // `far` holds for the eye on the side of the gaze. With a gaze of 1 the right eye shrinks to
  // 0.84 and moves 12, the left keeps its width and moves 9.
  const far = side === gaze, wide = side === 0 ? 1 : far ? 0.84 : 1;
  return place(stretched(art, wide, 1), gaze * (far ? 12 : 9), 0);
};

/**
 * `mouthOf` needs only `temper` and `gaze`; the colours are for `eyesOf`, where `skin` also tints
 * the nose.
 */
export interface Feeling {
  temper: Temper;
  iris: string;
  skin: string;
  browColour: string;
  gaze: Gaze;
}

/**
 * The temper gives the name and the table gives the function, which is called here. No side is
 * passed, so a mouth is shifted but never narrowed.
 */
export const mouthOf = ({ temper, gaze }: Feeling) => facing(mouths[tempers[temper].mouth](), gaze);
export const eyesOf = ({ temper, iris, skin, browColour, gaze }: Feeling) => {
  const { left, right, brow } = tempers[temper];
  // The order puts the brows over the eyes, which matters when a low brow meets a tall lid. The
  // eyes are drawn with -1 and 1, and the same number goes to `facing`, which has to know which
  // one is far.
  return join(
    facing(stroke(curve([-3, -126], [2, -124], [4, -128]), 3.5, mix(skin, '#a5413f', 0.6)), gaze),
    facing(eyes[left](-1, iris, skin), gaze, -1),
    facing(eyes[right](1, iris, skin), gaze, 1),
    facing(brows(brow, browColour), gaze),
  );
};

// ---------------------------------------------------------------- marks on a face

export const quirks = {
  bubble: () => join(form(oval(14, -113, 12, 13), '#bfe8f4', 2.5), patch(oval(18, -118, 3, 4), white)),
  // One long cut and two short ones across it, all at negative x, hence on the left side only.
  scar: () =>
    join(
      stroke(curve([-46, -150], [-30, -124]), 4.5, '#b5443f'),
      stroke(curve([-46, -136], [-34, -143]), 3.4, '#b5443f'),
      stroke(curve([-42, -127], [-29, -133]), 3.4, '#b5443f'),
    ),
  // Strap, cloth, gold stitch, in that order: the cloth has to hide the part of the strap that
  // runs behind it.
  patch: () =>
    join(
      stroke(curve([-60, -168], [0, -158], [58, -122]), 6, '#3b2430'),
      form(soft([[-40, -158], [-8, -154], [-10, -130], [-26, -122], [-42, -134]], 8), '#4a3040', 3.5),
      stroke(curve([-32, -144], [-18, -134]), 3, palette.gold),
    ),
  tipsy: () =>
    join(
      bothSides((side) => patch(oval(side * 34, -120, 17, 9), '#ee5f5f', 0.6)),
      patch(oval(0, -124, 9, 6), '#ee5f5f', 0.6),
    ),
  tear: () => form('M-38 -129C-46 -116 -44 -108 -37 -108C-30 -108 -30 -118 -38 -129Z', '#a8e2f5', 2.2),
  // `as Point[]` types the literal as pairs instead of loose arrays of numbers, so x and y are
  // taken from a proper point. Three spots a side make six.
  freckles: () =>
    bothSides((side) =>
      join(
        ...([[30, -122], [38, -126], [37, -117]] as Point[]).map(([x, y]) =>
          patch(oval(side * x, y, 2.2), '#b5623e')
        ),
      )
    ),
  straw: () =>
    join(
      stroke(curve([10, -109], [28, -104], [42, -112]), 3.5, '#6b8f3a'),
      form(blob([[40, -112], [50, -122], [54, -110], [46, -106]]), '#8cc152', 2.5),
    ),
  mark: () => patch(blob([[0, -184], [5, -176], [0, -167], [-5, -176]]), '#e2433f'),
  // Three petals, each drawn just above the origin, turned by 0, 120 or 240 degrees and then
  // carried to the forehead. The turn has to happen around the origin, or they would scatter.
  flower: () =>
    join(...[0, 120, 240].map((turn) => place(patch(oval(0, -5, 3.2, 5), '#e2433f'), 0, -175, turn))),
  paint: () => bothSides((side) =>
    join(
      stroke(curve([side * 36, -124], [side * 52, -128]), 4.5, '#e2433f'),
      stroke(curve([side * 36, -115], [side * 49, -117]), 4.5, '#e2433f'),
    )
  ),
  stripes: () =>
    bothSides((side) =>
      join(...[-126, -117].map((y) => stroke(curve([side * 38, y], [side * 54, y - 5]), 4.5, '#4b3a44')))
    ),
  wrinkles: () => bothSides((side) =>
    join(
      stroke(curve([side * 38, -127], [side * 47, -124]), 2.8, '#b5735a'),
      stroke(curve([side * 20, -121], [side * 26, -110]), 2.8, '#b5735a'),
    )
  ),
  sweat: () => form('M44 -176C36 -163 38 -156 45 -156C52 -156 52 -164 44 -176Z', '#a8e2f5', 2.2),
  beautyspot: () => patch(oval(30, -114, 2.8), dark),
  inkblot: () =>
    join(
      patch(blob([[-44, -122], [-34, -126], [-30, -118], [-38, -111], [-45, -115]]), '#3b3440'),
      patch(oval(-28, -109, 2.6), '#3b3440'),
    ),
  // Both sparks are centred below the chin line, which lies between -91 and -80 depending on the
  // skull.
  gleam: () =>
    join(
      patch(soft(star(26, -78, 17, 4, 4), 1), '#fff8dc'),
      patch(soft(star(-26, -58, 10, 2.5, 4), 1), '#fff8dc'),
    ),
  // The hem follows the first five points of the cloth. They are written twice, so an edit to one
  // list belongs in the other too.
  veil: () =>
    join(
      patch(
        blob([[-56, -124], [-20, -128], [0, -124], [20, -128], [56, -124], [40, -82], [0, -66], [-40, -82]]),
        '#e6ecff',
        0.62,
      ),
      stroke(curve([-56, -124], [-20, -128], [0, -124], [20, -128], [56, -124]), 3, '#ffe27a'),
    ),
  cold: () => bothSides((side) => patch(oval(side * 38, -120, 12, 8), '#7fb8e0', 0.6)),
};
export type Quirk = keyof typeof quirks;

/** Brows so long that they hang over the cheeks. */
export const longBrows = (colour: string) =>
  bothSides((side) =>
    form(
      strand(
        [[side * 10, -166], [side * 34, -172], [side * 56, -150], [side * 62, -112], [side * 56, -92]],
        [8, 13, 13, 10, 3],
      ),
      colour,
      2.8,
    )
  );
