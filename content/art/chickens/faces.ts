/**
 * Faces, seen from three quarters: the beak points to the right, the far eye is narrower.
 * 0, 0 lies between the eyes; the crown is at y = -38.
 */
import { type Art, blob, box, cap, curve, form, ink, join, mix, oval, palette, patch, type Point, shadeOf,
  soft, strand, stroke } from '../board/index.ts';
import { beakGold, combRed, cord, hornPlum } from './kit.ts';

// Eyes

/** Where an eye sits. `line` is the colour of what is only drawn: faces in the dark need a light one. */
interface Socket {
  /**
   * The middle of the eye; its y is 0 in each face.
   */
  x: number;
  /**
   * Factor for widths only, 1 for the near eye and 0.84 for the far one. Heights stay the same.
   */
  narrow: number;
  /**
   * Tells on which side of the eye the beak lies: left of the far one, right of the near one.
   */
  far: boolean;
  /**
   * Tints the lids, so that they look like part of the bird.
   */
  feathers: string;
  line: string;
}
type Eye = (socket: Socket) => Art;

/** `lid` are the angles at which the lid's edge meets the eye, at the beak and at the temple; `look` shifts the pupil. */
interface Gaze {
  /**
   * Half the width before narrowing. The height is 1.08 of it, so the usual 19 gives a far eye of
   * about 16 by 20.5.
   */
  size?: number;
  pupil?: number;
  /**
   * To the right and down, in the same direction for both eyes unless a gaze looks at `far`.
   */
  look?: Point;
  lid?: [inner: number, outer: number];
  /**
   * Adds a lower lid.
   */
  under?: boolean;
  iris?: string;
  white?: string;
}
const dark = '#3b1a24';

function ball({ x, narrow, far, feathers }: Socket, gaze: Gaze = {}): Art {
  const { size = 19, pupil = 8, look: [right, down] = [4, 2], lid, under, iris = dark, white = '#fff8e2' } =
    gaze;
  // Angles start at the right and grow clockwise, as y points down. They are written for the far
  // eye; the near one gets 180 minus each, its mirror image. `grumpy` with 174 and 326 has its lid
  // low at the beak and high at the temple, and for the near eye that becomes 6 and -146, again
  // low at the beak. An outer angle may exceed 360, as in `worried`, so that the lid still runs
  // over the top.
  const lidded = ([inner, outer]: [number, number]) => {
    const path = far
      ? cap(x, 0, size * narrow, size * 1.08, inner, outer)
      : cap(x, 0, size * narrow, size * 1.08, 180 - inner, 180 - outer);
    return join(patch(path, mix(feathers, '#7a2f5a', 0.26)), stroke(path, 3.8));
  };
  // Painted from back to front, with the lids last so that they cover pupil and highlights. With
  // the usual dark iris one disc is iris and pupil in one; a coloured iris needs a dark disc of
  // 0.55 its size on top. The highlights move with `look`.
  return join(
    form(oval(x, 0, size * narrow, size * 1.08), white, 4),
    patch(oval(x + right, down, pupil * narrow, pupil * 1.16), iris),
    iris !== dark && patch(oval(x + right, down, pupil * 0.55), dark),
    patch(oval(x + right + pupil * 0.38, down - pupil * 0.46, pupil * 0.36), '#ffffff'),
    patch(oval(x + right - pupil * 0.34, down + pupil * 0.5, pupil * 0.17), '#ffffff'),
    lid && lidded(lid),
    under && lidded([22, 158]),
  );
}
/**
 * Turns a description into an eye that only waits for its socket.
 */
const seen = (gaze: Gaze): Eye => (socket) => ball(socket, gaze);

/** A closed eye: bent upwards it laughs, downwards it sleeps. */
const closed = (bend: number, tilt = 0): Eye => ({ x, narrow, far, line }) => {
  // Mirrors the tilt: a positive one lowers the temple end of both eyes.
  const slope = far ? tilt : -tilt;
  return stroke(curve([x - 14 * narrow, -slope], [x, bend], [x + 14 * narrow, slope]), 5, line);
};
/**
 * `inner` and `outer` are heights, at the beak and at the temple. The ends are fixed in x and
 * don't follow the socket; the middle is raised by 3 to give an arch.
 */
const brow = ({ far, line }: Socket, inner: number, outer: number) => {
  const [from, to] = far ? [11, 36] : [-6, -34];
  return stroke(curve([from, inner], [(from + to) / 2, (inner + outer) / 2 - 3], [to, outer]), 5.5, line);
};
/** Points for the near eye and for the far one. */
const slit = (far: boolean, near: Point[], other: Point[], radius: number) =>
  soft(far ? other : near, radius);

/**
 * Each entry is called once per socket. `satisfies` gives the functions their parameter type and
 * still keeps the names for `GazeName`.
 */
export const gazes = {
  open: seen({}),
  grumpy: seen({ lid: [174, 326] }),
  worried: seen({ lid: [214, 372], look: [3, 5], pupil: 7.5 }),
  weary: seen({ lid: [178, 362], look: [2, 8], pupil: 7 }),
  sneaky: seen({ lid: [186, 354], under: true, look: [7, 1], pupil: 6.5 }),
  mean: seen({ size: 21, lid: [166, 322], iris: combRed, white: '#ffe98a', pupil: 10 }),
  red: seen({ size: 19, lid: [168, 320], iris: '#d8322f', pupil: 10.5 }),
  // The pupils move in opposite directions, 9 to the right in the near eye and 9 to the left in
  // the far one, so they meet over the beak.
  crossed: (socket) => ball(socket, { size: 20, pupil: 6.5, look: [socket.far ? -9 : 9, 4] }),
  crazy: (socket) => {
    // Points away from the beak, so the veins lie in the outer corners.
    const out = socket.far ? 1 : -1;
    const vein = (up: number) =>
      stroke(curve([socket.x + out * 10, up * 8], [socket.x + out * 15, up * 12]), 2.2, combRed);
    return join(ball(socket, { size: 21, pupil: 4.6, look: [1, 0], white: '#ffe98a' }), vein(-1), vein(1));
  },
  tearful: (socket) =>
    join(
      ball(socket, { pupil: 12, look: [2, 2], lid: [222, 352] }),
      patch(oval(socket.x + 2, 14, 9, 4), '#a8e4f7'),
    ),
  // The slot is centred on the iris: its left edge at x - 1.5 plus half its width, 3.5, is x + 2,
  // as in `look`. Change both together.
  greedy: (socket) =>
    join(
      ball(socket, { white: '#fff0a8', pupil: 11, iris: '#e8a21f', look: [2, 1] }),
      patch(box(socket.x - 1.5, -3, 7, 8, 1), dark),
    ),
  asleep: closed(8),
  zen: closed(7, 2),
  happy: closed(-11),
  // The brow's heights differ at the beak, -18 and -14, but meet the same -26 at the temples.
  proud: (socket) => join(closed(6, 1)(socket), brow(socket, socket.far ? -18 : -14, -26)),
  wink: (socket) => socket.far ? closed(-8, 3)(socket) : ball(socket, { size: 21, lid: [190, 350] }),
  // Drawn at fixed places, without the socket's x; if the eyes in `face` move, this one stays
  // behind.
  strained: ({ far, line }) => stroke(far ? 'M31 -11L13 0L31 11' : 'M-30 -11L-10 0L-30 11', 5.5, line),
  dizzy: ({ x, narrow }) =>
    join(
      form(oval(x, 0, 19 * narrow, 20), '#fff8e2', 4),
      stroke(curve([x, 1], [x + 4, -2], [x, -6], [x - 6, 0], [x, 8], [x + 9, 0], [x + 2, -12]), 3),
    ),
  blank: ({ x, narrow }) =>
    join(form(oval(x, 0, 18 * narrow, 19), '#f6e2b8', 4), patch(oval(x, 0, 4.6), dark)),
  hollow: ({ x, narrow }) =>
    join(patch(oval(x, 1, 14 * narrow, 18), '#3b2a4a'), patch(oval(x + 2, 3, 4.5), '#ffe27a')),
  // The slits have fixed points for each eye, and only the pupil follows x. The same holds for
  // `fury` and `glints`.
  ember: ({ x, far }) =>
    join(
      form(
        slit(far, [[-36, -14], [-4, 0], [-8, 14], [-28, 10]], [[38, -14], [9, 0], [12, 14], [32, 10]], 5),
        '#fff3a8',
        4,
      ),
      patch(oval(x + 3, 4, 4, 5.5), '#a8261f'),
    ),
  glow: ({ x, narrow }) =>
    join(
      patch(oval(x, 0, 16 * narrow, 14), '#3a2a26'),
      patch(oval(x + 1, 0, 12 * narrow, 9.5), '#6ff0d8'),
      patch(oval(x + 3, -2, 5, 4), '#ffffff'),
    ),
  fury: ({ x, narrow, far }) =>
    join(
      patch(
        slit(
          far,
          [[-36, -18], [-4, -2], [-6, 14], [-20, 19], [-34, 10]],
          [[38, -18], [10, -2], [11, 14], [22, 19], [36, 10]],
          7,
        ),
        '#232050',
      ),
      patch(oval(x + 1, 5, 6.5 * narrow, 8), '#aef4ff'),
      patch(oval(x + 2, 3, 2.6), '#ffffff'),
    ),
  glints: ({ x, far }) =>
    join(
      patch(
        slit(far, [[-30, -10], [-8, 0], [-10, 8], [-26, 6]], [[33, -10], [14, 0], [15, 8], [29, 6]], 4),
        '#d9a8ff',
      ),
      patch(oval(x + 2, 2, 2.6), '#ffffff'),
    ),
} satisfies Record<string, Eye>;
export type GazeName = keyof typeof gazes;

// Beaks

const upper: Point[] = [[-10, 21], [-5, 11], [6, 6], [18, 9], [30, 17], [38, 31], [27, 29], [12, 31], [-4,
  29]];
/**
 * `lift` raises the whole upper half, spots included, to open the beak; y grows downwards, hence
 * the minus.
 */
const upperBeak = (lift = 0, colour = beakGold) =>
  join(
    form(blob(upper.map(([x, y]): Point => [x, y - lift])), colour, 3.6),
    patch(oval(13, 15 - lift, 1.8, 2.3), '#a8502f'),
    patch(oval(2, 14 - lift, 1.5, 2.1), '#a8502f'),
  );
/**
 * `drop` lowers only the bottom. The upper edge stays at y = 22, behind the upper beak, so this
 * has to be drawn before it or the seam would show.
 */
const lowerBeak = (drop: number) =>
  join(
    form(soft([[-5, 22], [25, 22], [24, 30 + drop], [8, 36 + drop], [-3, 30 + drop]], 7), '#8e2433', 3.4),
    form(soft([[-2, 28 + drop], [24, 28 + drop], [17, 37 + drop], [3, 37 + drop]], 4), shadeOf(beakGold), 3),
  );
/**
 * Teeth are 8 wide and 8 apart, so they stand without gaps. Four of them reach from x = -2 to 30,
 * about as far as the open beak.
 */
const teeth = (colours: string[]) =>
  join(...colours.map((colour, i) => form(box(-2 + i * 8, 25, 8, 9, 2), colour, 2.2)));

/**
 * The order within `join` decides what is inside the mouth: what comes between the lower and the
 * upper beak is partly covered, what comes after both hangs out over them.
 */
const beaks = {
  shut: () => upperBeak(),
  smile: () =>
    join(
      upperBeak(),
      stroke(curve([-10, 24], [-4, 31], [10, 32], [28, 30]), 3.4),
      stroke(curve([-13, 21], [-10, 25]), 3.4),
    ),
  grumble: () =>
    join(form(blob([[-6, 26], [26, 26], [20, 37], [2, 37]]), shadeOf(beakGold), 3), upperBeak(3)),
  squawk: () => join(lowerBeak(12), patch(oval(11, 36, 8, 6), '#f0798a'), upperBeak(5)),
  scream: () => join(lowerBeak(22), patch(oval(11, 45, 9, 8), '#f0798a'), upperBeak(8)),
  // The single tooth comes last, so it sticks out over the beak, unlike the rows below.
  tooth: () => join(lowerBeak(6), upperBeak(4), form(box(7, 25, 8, 10, 2), '#ffffff', 2.4)),
  grit: () => join(lowerBeak(6), teeth(['#ffffff', '#ffffff', '#ffffff', '#ffffff']), upperBeak(4)),
  goldtooth: () => join(lowerBeak(7), teeth(['#ffffff', palette.gold, '#ffffff', '#ffffff']), upperBeak(4)),
  tongue: () =>
    join(
      lowerBeak(5),
      upperBeak(3),
      form(strand([[16, 28], [24, 40], [22, 52]], [11, 14, 9]), '#f0798a', 3),
      stroke(curve([19, 33], [23, 43]), 2, '#b83f5a'),
    ),
  drool: () =>
    join(
      lowerBeak(8),
      patch(oval(10, 33, 8, 5), '#f0798a'),
      upperBeak(4),
      form(strand([[27, 32], [29, 42], [28, 50]], [4, 6, 8]), '#a8e4f7', 2.2),
    ),
  bony: () => join(upperBeak(0, '#f1e2c0'), stroke(curve([-8, 24], [12, 25], [33, 29]), 2.6)),
  tip: () => form(blob([[8, 20], [20, 15], [34, 22], [42, 34], [28, 33], [14, 32]]), beakGold, 3.6),
  // Empty art rather than a missing entry, so `face` can call each beak without a check.
  none: () => join(),
} satisfies Record<string, () => Art>;
export type BeakName = keyof typeof beaks;

/**
 * The far cheek is smaller, in keeping with the turned head.
 */
export const cheeks = () =>
  join(patch(oval(-32, 20, 9, 6), '#f2604e', 0.45), patch(oval(36, 16, 5, 5), '#f2604e', 0.4));
/**
 * Its upper edge lies at y = 28, behind the beak; the figure joins it before the face for that
 * reason.
 */
export const wattle = () =>
  form(blob([[0, 28], [-5, 41], [1, 50], [7, 42], [12, 50], [18, 42], [15, 29]]), combRed, 3);

// Combs

export const combs = {
  // Like the other combs it starts below the crown at y = -38, so that no gap opens between comb
  // and head.
  flames: () =>
    form(soft([[-22, -32], [-30, -56], [-13, -51], [-8, -76], [7, -54], [21, -68], [27, -32]], 6), combRed),
  swept: () =>
    form(
      soft([[-8, -30], [-46, -42], [-25, -48], [-44, -70], [-8, -60], [-14, -82], [18, -52], [24, -32]], 6),
      combRed,
    ),
  flopped: () =>
    form(
      blob([[-18, -34], [-12, -58], [6, -70], [30, -66], [46, -46], [42, -36], [32, -42], [20, -34]]),
      combRed,
    ),
  // All three strands grow from one root and pass through half their sideways reach on the way,
  // which makes them fan out.
  tuft: () =>
    join(
      ...[[-22, -58], [-8, -70], [12, -68]].map(([x, y]) =>
        cord(curve([0, -34], [x * 0.5, -52], [x, y]), 4.4, '#ffd84f')
      ),
    ),
  single: () => cord(curve([0, -34], [4, -54], [-8, -66], [-16, -58]), 4.4, '#ffd84f'),
  grand: () =>
    form(
      soft([[-26, -26], [-44, -54], [-24, -52], [-28, -84], [-6, -62], [2, -96], [16, -62], [36, -82], [34,
        -48], [50, -52], [32, -24]], 7),
      combRed,
    ),
  // The gold flame is a smaller one with its tips inside the red, and has to be drawn second.
  blaze: () =>
    join(
      form(
        soft([[-34, -26], [-54, -58], [-33, -54], [-32, -88], [-11, -64], [2, -106], [16, -64], [36, -92], [
          36,
          -54,
        ], [56, -62], [36, -26]], 7),
        '#f2542d',
      ),
      patch(
        soft([[-18, -28], [-22, -54], [-9, -46], [2, -76], [13, -46], [25, -58], [20, -28]], 5),
        palette.gold,
      ),
    ),
} satisfies Record<string, () => Art>;
export type CombName = keyof typeof combs;

/** What tells a demon chicken from dinner: two small horns, which grow through any hat. */
export const horns = (colour = hornPlum) =>
  join(
    form(strand([[-31, -26], [-45, -34], [-51, -47], [-45, -60]], [15, 14, 9, 2]), colour),
    stroke(curve([-41, -40], [-49, -33]), 2.6, shadeOf(colour)),
    stroke(curve([-46, -48], [-55, -44]), 2.4, shadeOf(colour)),
    form(strand([[37, -26], [48, -33], [52, -45], [46, -57]], [12, 11, 8, 2]), colour),
    stroke(curve([44, -37], [52, -31]), 2.4, shadeOf(colour)),
  );

/**
 * `line` reaches only the gazes that are drawn as strokes. The sockets almost touch: the usual
 * near eye ends at x = 2 and the far one starts at 4, so larger eyes overlap and the far one lies
 * on top. The beak comes last, over the inner edges of both.
 */
export function face(eyes: GazeName, beak: BeakName, feathers: string, line = ink): Art {
  const gaze: Eye = gazes[eyes];
  return join(
    gaze({ x: -17, narrow: 1, far: false, feathers, line }),
    gaze({ x: 20, narrow: 0.84, far: true, feathers, line }),
    beaks[beak](),
  );
}
