/**
 * The lord's own face: full cheeks, big ears, and a grain of rice that he is saving for later.
 * Drawn from the front; `facing` turns whatever belongs to the front of the head to the right.
 */
import { type Art, blob, box, cap, curve, form, ink, join, lightOf, mirrored, mix, oval, patch, type Point,
  shadeOf, soft, strand, stroke } from '../board/index.ts';
import { bothSides, moved } from './bits.ts';

/**
 * Builds the lord's head from layered shapes, with x = 0 on its middle line and y growing more
 * negative upwards. A mood's name picks eyes and a mouth from two tables and gives three numbers
 * for the brows; faceOf lays these over the bare head. Hair comes from a separate table and must
 * be joined after the face, or the skin would cover it, and nearEar after the hair. Pass the same
 * view to every step, since it shifts the features, picks the hairline and decides which ears are
 * drawn.
 */
export type View = 'side' | 'front';

/** The front of a head that looks a little to the right. */
export const facing = (art: Art, view: View) => view === 'side' ? moved(art, 12, 0, 0.93) : art;

export const skin = '#ffd9ae';
/**
 * The eyes, lids and lashes are all offsets from this height. Mouths, cheeks and brows have fixed
 * heights of their own, so they stay behind if it changes.
 */
const eyeY = -139;
const dark = '#3b1a24';
const mouthRed = '#8e2433';

/**
 * Later patches cover earlier ones: outline, iris, pupil, then glints. The glints' own offsets are
 * not multiplied by side, so the light falls from the same direction in both eyes.
 */
const bead = (side: number, iris: string) =>
  join(
    patch(oval(side * 24, eyeY, 12.5, 16.5), dark),
    patch(oval(side * 24, eyeY + 6.5, 8.8, 8), iris),
    patch(oval(side * 24, eyeY + 1, 5.4, 6.4), dark),
    patch(oval(side * 24 + 4.6, eyeY - 7, 4.8, 5.6), '#ffffff'),
    patch(oval(side * 24 - 4.8, eyeY + 8, 2.5), '#ffffff'),
  );
/**
 * The two shifts move just the ends, while the middle point stays at eyeY - 18. Shining eyes pass
 * 2 and -4, which puts the inner end at -149 and the outer at -152.
 */
const lash = (side: number, inner: number, outer: number) =>
  stroke(curve([side * 9, eyeY - 12 + inner], [side * 23, eyeY - 18], [side * 38, eyeY - 9 + outer]), 4.8);

const eyes = {
  bright: (side: number, iris: string) => join(bead(side, iris), lash(side, 0, 0)),
  glad: (side: number) =>
    stroke(curve([side * 10, eyeY + 4], [side * 24, eyeY - 11], [side * 38, eyeY + 4]), 6),
  // The lid is a skin-toned cap over a finished bead, so it has to come after it. Its angles are
  // set separately for each side and are not mirror images.
  stern: (side: number, iris: string) =>
    join(
      bead(side, iris),
      patch(
        cap(side * 24, eyeY, 15, 19, side > 0 ? 196 : 150, side > 0 ? 390 - 50 : 344),
        mix(skin, '#c9507a', 0.16),
      ),
      stroke(curve([side * 7, eyeY - 2], [side * 24, eyeY - 9], [side * 41, eyeY - 12]), 5.5),
    ),
  shining: (side: number, iris: string) =>
    join(
      patch(oval(side * 24, eyeY, 14, 17), dark),
      patch(oval(side * 24, eyeY + 2, 10, 13), iris),
      patch(oval(side * 24, eyeY + 4, 6, 8), '#fffbe0'),
      patch(oval(side * 24 + 5, eyeY - 8, 4.4, 5), '#ffffff'),
      lash(side, 2, -4),
    ),
};

const mouths = {
  smile: () => stroke('M-14 -115Q0 -99 15 -117', 4.8),
  laugh: () =>
    join(
      form(soft([[-20, -119], [20, -119], [14, -101], [0, -95], [-14, -101]], 9), mouthRed, 4),
      patch(box(-14, -117.5, 28, 6.5, 2), '#ffffff'),
      patch(oval(1, -101, 8.5, 4.5), '#f0798a'),
    ),
  goldTooth: () =>
    join(
      form(soft([[-22, -120], [22, -122], [16, -102], [0, -97], [-14, -102]], 8), '#ffffff', 4),
      stroke(curve([-18, -111], [2, -109], [19, -112]), 2.4),
      patch(box(3, -119.5, 9.5, 9.5, 2), '#ffc02e'),
      patch(oval(9, -117, 2), '#ffffff'),
    ),
  cat: () => stroke('M-14 -114Q-7 -104 0 -112Q7 -104 14 -114', 4.8),
  firm: () =>
    join(
      stroke(curve([-12, -109], [2, -110], [15, -114]), 5),
      stroke(curve([-5, -102], [4, -102]), 3, mix(skin, '#a5413f', 0.5)),
    ),
  fangs: () =>
    join(
      form(soft([[-21, -119], [22, -122], [16, -101], [0, -96], [-14, -101]], 8), mouthRed, 4),
      ...[-13, 13].map((x) => patch(soft([[x - 5, -118], [x + 5, -118.5], [x, -106]], 1.5), '#ffffff')),
    ),
  /** Teeth that chatter. */
  shiver: () =>
    join(
      form(soft([[-20, -112], [20, -115], [18, -99], [-18, -98]], 6), '#ffffff', 4),
      stroke('M-17 -105L-10 -109L-4 -103L3 -108L9 -103L17 -108', 2.8),
    ),
};

/** [tilt, width, lift] of the brows: positive tilt is angry. */
type Brow = [tilt: number, width: number, lift: number];
export interface Mood {
  eyes: keyof typeof eyes;
  mouth: keyof typeof mouths;
  brow: Brow;
  /**
   * Without one, faceOf uses a brown. Glad eyes are mere arcs and ignore it.
   */
  iris?: string;
}

/**
 * Checking with satisfies keeps the literal keys, so MoodName is the exact set of names, while a
 * misspelt eye or mouth still fails to compile.
 */
export const moods = {
  rich: { eyes: 'glad', mouth: 'goldTooth', brow: [-4, 9, 4] },
  eager: { eyes: 'bright', mouth: 'laugh', brow: [4, 9, 1] },
  cheeky: { eyes: 'bright', mouth: 'cat', brow: [-5, 7, 4] },
  brave: { eyes: 'bright', mouth: 'smile', brow: [6, 9, 0] },
  stormy: { eyes: 'stern', mouth: 'laugh', brow: [10, 13, 0] },
  kind: { eyes: 'glad', mouth: 'smile', brow: [-7, 8, 4] },
  noble: { eyes: 'stern', mouth: 'smile', brow: [6, 8, 0] },
  divine: { eyes: 'shining', mouth: 'smile', brow: [-3, 7, 4], iris: '#c79bf5' },
  frosty: { eyes: 'shining', mouth: 'firm', brow: [11, 10, 0], iris: '#5fe0f0' },
  fiendish: { eyes: 'shining', mouth: 'fangs', brow: [12, 12, 0], iris: '#ff7a2e' },
  chilly: { eyes: 'bright', mouth: 'shiver', brow: [-8, 8, 4], iris: '#3f8fd0' },
  serene: { eyes: 'bright', mouth: 'smile', brow: [5, 7, 3], iris: '#d9962a' },
} satisfies Record<string, Mood>;
export type MoodName = keyof typeof moods;

const headShape = blob(
  mirrored([[0, -207], [37, -200], [60, -172], [65, -136], [56, -107], [30, -92], [0, -89]]),
);

const ear = (x: number) =>
  join(
    form(oval(x, -134, 14, 21), mix(skin, '#f2a07a', 0.25)),
    stroke(curve([x + 4, -145], [x - 5, -135], [x + 2, -124]), 3, '#c9805f'),
  );

const riceGrain = () => form(strand([[-48, -114], [-43, -110], [-37, -110]], [5, 8.5, 5]), '#fffdf2', 2);

/**
 * Tilt moves the two ends in opposite directions. Stormy, [10, 13, 0], puts the inner end at -155,
 * the middle at -170 and the outer end at -171, which is a frown; its width tapers from 13 to
 * 5.85. Lift raises all three points alike.
 */
const browOf = ([tilt, width, lift]: Brow, colour: string) => bothSides((side) =>
  patch(
    strand(
      [[side * 9, -165 + tilt - lift], [side * 23, -170 - lift], [side * 41, -164 - tilt * 0.7 - lift]],
      [width, width, width * 0.45],
    ),
    colour,
  )
);

/** Head and face without hair and hat. */
export function faceOf(mood: MoodName, hair: string, view: View): Art {
  // The Mood annotation matters: some entries have no iris, and their narrower literal types would
  // not let it be destructured with a default.
  const { eyes: gaze, mouth, brow, iris = '#a8552f' }: Mood = moods[mood];
  return join(
    view === 'front' ? bothSides((side) => ear(side * 65)) : undefined,
    form(headShape, skin),
    facing(
      join(
        bothSides((side) => patch(oval(side * 42, -116, 14, 9), '#f2604e', 0.45)),
        mouths[mouth](),
        stroke(curve([-3, -127], [2, -124.5], [5, -128]), 3.6, mix(skin, '#a5413f', 0.6)),
        eyes[gaze](-1, iris),
        eyes[gaze](1, iris),
        browOf(brow, mix(hair, ink, 0.3)),
        riceGrain(),
      ),
      view,
    ),
  );
}

/** The near ear lies on the hair when he looks aside. */
export const nearEar = (view: View) => view === 'side' && ear(-55);

// Hair

const scalp = (...hairline: Point[]) =>
  blob([[-64, -134], [-69, -170], [-48, -206], [0, -219], [48, -206], [68, -170], [63, -138], ...hairline]);
const shine = (colour: string) => stroke(curve([14, -207], [35, -200], [49, -183]), 5, lightOf(colour));
/**
 * These points continue the outline that scalp starts at the left temple and carries over the
 * crown to the right one, so they must run from right to left, or the outline crosses itself. The
 * side view ends lower, at (-44, -136), which leaves hair in front of the near ear.
 */
const hairlines: Record<View, Point[]> = {
  front: [[55, -160], [38, -182], [0, -190], [-38, -182], [-55, -160]],
  side: [[61, -160], [50, -180], [18, -190], [-18, -180], [-40, -160], [-44, -136]],
};

export const hairs = {
  swept: (colour: string, view: View) => join(form(scalp(...hairlines[view]), colour), shine(colour)),
  // The knot comes first so that the scalp hides its root, and the red band last so that it covers
  // the place where they meet.
  topknot: (colour: string, view: View) =>
    join(
      form(strand([[-4, -214], [-10, -236], [8, -250], [26, -240]], [18, 26, 24, 5]), colour),
      form(scalp(...hairlines[view]), colour),
      shine(colour),
      form(box(-18, -223, 32, 11, 5), '#d8412f', 3),
    ),
  flowing: (colour: string, view: View) =>
    join(
      form(strand([[-2, -212], [0, -236], [-14, -254]], [18, 24, 4]), colour),
      form(scalp(...hairlines[view]), colour),
      shine(colour),
      form(strand([[-58, -168], [-68, -132], [-58, -92], [-70, -64]], [14, 22, 18, 3]), colour),
      stroke(curve([-62, -150], [-62, -116]), 2.6, shadeOf(colour)),
    ),
};
export type HairName = keyof typeof hairs;
