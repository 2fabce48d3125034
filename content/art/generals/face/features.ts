/** Eyes and mouths. */
import { type Art, blob, box, cap, curve, form, join, mix, oval, palette, patch, type Point, soft, strand,
  stroke } from '../../board/index.ts';

/**
 * The eyes are placed relative to this height, while mouths, brows and marks carry their own
 * absolute numbers. Changing it moves the eyes alone, and the rest of the face would have to
 * follow by hand.
 */
export const eyeY = -139;
export const dark = '#3b1a24';
export const mouthRed = '#8e2433';
export const tongue = '#f0798a';

export const white = '#ffffff';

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
 * `tilt` works on the two ends in opposite directions and leaves the middle at eyeY - 17. With -4,
 * as in `lash`, the inner end rises to -155 and the outer end sinks to -144.
 */
const lid = (side: number, tilt = 0, width = 4.5) =>
  stroke(curve([side * 10, eyeY - 12 + tilt], [side * 23, eyeY - 17], [side * 37, eyeY - 9 - tilt]), width);

/** Skin that covers the upper part of an eye, with a touch of rouge. */
const heavyLid = (side: number, skin: string, from: number, to: number) => {
  // The angles are given for the right eye, where 180 is the inner corner, 270 the top and 360 the
  // outer corner. Taking them from 180 mirrors them: 178 to 322 in `glaring` becomes 2 to -142 on
  // the left, so the opening stays at the outer corner of both eyes.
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
 * `side` is -1 for the left eye and 1 for the right; multiplying x by it mirrors the drawing. A
 * drawer may leave out trailing parameters it has no use for.
 */
type Eye = (side: number, iris: string, skin: string) => Art;

/**
 * Hands its argument back unchanged and exists for the types: the parameters of each drawer are
 * inferred from `Eye`, yet the exact names survive for `keyof typeof eyes`. A plain record keyed
 * by string would accept a misspelt eye in a temper.
 */
const eyeDrawer = <Name extends string>(entries: Record<Name, Eye>) => entries;

export const eyes = eyeDrawer({
  bright: (side, iris) => join(bead(side * 24, eyeY, iris), lid(side)),
  /** A hero's: straight lid, a lot of fire. */
  keen: (side, iris) =>
    join(
      bead(side * 24, eyeY + 1, iris, 0.95),
      stroke(curve([side * 8, eyeY - 6], [side * 22, eyeY - 13], [side * 42, eyeY - 15]), 6.5),
    ),
  // Takes no iris colour. The light sits at +2.5 on both sides, not mirrored, so that both eyes
  // are lit from the same direction, as in `bead`.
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
  happy: (side) => stroke(curve([side * 11, eyeY + 3], [side * 24, eyeY - 10], [side * 37, eyeY + 3]), 6),
  closed: (side) =>
    join(
      stroke(curve([side * 11, eyeY - 1], [side * 24, eyeY + 7], [side * 38, eyeY - 1]), 5.5),
      stroke(curve([side * 34, eyeY + 4], [side * 41, eyeY + 8]), 3.5),
    ),
  // A path with straight lines, since the corner at side * 14 must stay sharp. The corner points
  // to the nose on both sides.
  squeezed: (side) => stroke(`M${side * 38} ${eyeY - 12}L${side * 14} ${eyeY}L${side * 38} ${eyeY + 11}`, 6),
  slit: (side) =>
    join(
      stroke(curve([side * 9, eyeY + 4], [side * 24, eyeY - 4], [side * 44, eyeY - 9]), 6.5),
      stroke(curve([side * 20, eyeY + 6], [side * 34, eyeY + 2]), 3),
    ),
  // The lid's angles follow the mirroring of `heavyLid`, 180 - 165 = 15 and 180 - 345 = -165, but
  // are written out because centre, radii and rouge differ. Starting at 165 the lid hangs lower at
  // the nose, and the line above it slants the same way.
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
  // In these `ball` eyes a pupil offset with `side` in it is mirrored, so -side * 4 draws both
  // pupils towards the nose. A plain number, like the 5 in `upward`, sends both the same way.
  bulging: (side, iris) => ball(side, iris, [18, 19], [-side * 4, 2]),
  startled: (side, iris) => ball(side, iris, [16, 18], [2, 0], 4.5),
  crossed: (side, iris) => ball(side, iris, [16, 16], [-side * 8, 3], 6),
  upward: (side, iris) => ball(side, iris, [16, 16], [5, -7], 7),
  glaring: (side, iris, skin) =>
    join(
      ball(side, iris, [15, 14], [-side * 3, 2], 8),
      heavyLid(side, skin, 178, 322),
      stroke(curve([side * 7, eyeY + 1], [side * 24, eyeY - 8], [side * 41, eyeY - 12]), 5.5),
    ),
  // Offset and pupil must stay inside the eyeball: 8 + 7 = 15 of 16 here. The lid's arc from 195
  // to 345 is symmetrical about the top at 270, so it fits either eye without mirroring.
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

const teeth = (x: number, y: number, width: number, high = 7) => patch(box(x, y, width, high, 2), white);

/**
 * The tip lies at y + high, so a negative `high` turns the fang upwards.
 */
const fang = (x: number, y: number, high: number, width = 7) =>
  form(soft([[x - width / 2, y], [x + width / 2, y], [x, y + high]], 1.5), white, 2.4);

/**
 * Mouths take no arguments and are not mirrored, which lets `smirk` and `grin` be lopsided.
 */
export const mouths = {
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
  // The first tooth spans -13 to -2, the second 4 to 13; the 6 units between them are the gap.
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
  // The box runs from -119 to -105, so the line at -112 parts the rows in the middle, and the
  // upright strokes stop 1 unit short of either edge.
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
  tusks: () => join(stroke('M-22 -108Q0 -116 22 -108', 5), fang(-17, -108, -17, 10), fang(17, -108, -17, 10)),
  // An empty drawing, so `mouthOf` needs no special case for a face without a mouth.
  none: () => join(),
};
