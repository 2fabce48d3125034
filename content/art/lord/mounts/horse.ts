/** The common horse, and the eyes and saddle that all mounts share. */
import { type Art, blob, box, cap, curve, form, ink, join, lightOf, oval, patch, place, type Point, shadeOf,
  soft, star, strand, stroke } from '../../board/index.ts';
import { gleam } from '../bits.ts';

const dark = '#3b1a24';

/** Drawn around 0, 0; the lid has the colour of the coat. */
const gazes = {
  bright: () =>
    join(
      patch(oval(0, 0, 13, 17), dark),
      patch(oval(0, 6.5, 8.6, 8.6), '#a8552f'),
      patch(oval(0, 1, 5.4, 6.4), dark),
      patch(oval(4.4, -7.6, 5, 5.8), '#ffffff'),
      patch(oval(-4.4, 8.6, 2.6), '#ffffff'),
      stroke(curve([-14, -13], [0, -19], [15, -11]), 4.6),
    ),
  nervous: () =>
    join(
      form(oval(0, -1, 18, 19), '#fffdf2', 3.4),
      patch(oval(5, 2, 6, 7), dark),
      patch(oval(7, 0, 2.2), '#ffffff'),
      stroke(curve([-14, -28], [2, -32], [14, -24]), 4.6),
    ),
  fierce: (coat: string) =>
    join(
      patch(oval(0, 0, 13.5, 16), dark),
      patch(oval(1, 6, 8.6, 8), '#f2a02e'),
      patch(oval(1, 2, 5, 6), dark),
      patch(oval(5, -5, 4.2, 4.8), '#ffffff'),
      patch(soft([[-18, -22], [18, -20], [18, -6], [-17, -15]], 2), coat),
      stroke(curve([-16, -14], [2, -10], [18, -4]), 5.6),
    ),
  proud: (coat: string) =>
    join(
      patch(oval(0, 1, 13, 15), dark),
      patch(oval(0, 7, 8.6, 7.6), '#3f8fb5'),
      patch(oval(4, -1, 3.8, 4.4), '#ffffff'),
      patch(cap(0, 1, 15, 17, 186, 354), coat),
      stroke(curve([-16, -1], [0, -5], [18, -5]), 5),
    ),
  painted: () => join(form(oval(0, 0, 14), '#fff3d8', 3.4), patch(oval(-2, 3, 5), dark)),
  glowing: () =>
    join(
      gleam(0, 0, 34, '#7fe8ff', 0.9),
      patch(oval(0, 0, 14, 16), dark),
      patch(oval(1, 1, 10.5, 12), '#6fe8f5'),
      patch(oval(2, 2, 5.4, 6.4), '#f2ffff'),
      stroke(curve([-17, -17], [0, -15], [16, -8]), 5.4),
    ),
  burning: () =>
    join(
      gleam(0, 0, 34, '#ff9a2e', 0.9),
      patch(oval(0, 0, 14, 16), dark),
      patch(oval(1, 1, 10.5, 12), '#ff8a2e'),
      patch(oval(2, 2, 5.4, 6.4), '#fff3b0'),
      stroke(curve([-17, -17], [0, -14], [16, -6]), 6),
    ),
  starry: () =>
    join(
      patch(oval(0, 0, 14, 18), dark),
      patch(oval(0, 6, 9.6, 9.6), '#8a5fd0'),
      patch(soft(star(3, -5, 7.6, 3.2, 4), 0.6), '#ffffff'),
      patch(oval(-4, 8, 2.8), '#ffffff'),
      stroke(curve([-15, -13], [0, -20], [16, -11]), 4.6),
      stroke(curve([13, -13], [22, -20]), 3.6),
      stroke(curve([14, -7], [24, -10]), 3.2),
    ),
} satisfies Record<string, (coat: string) => Art>;

export type MountEyeName = keyof typeof gazes;

export const eye = (name: MountEyeName, coat: string, [x, y]: Point = [107, -152], size = 1) =>
  place(gazes[name](coat), x, y, 0, size);

export interface Coat {
  coat: string;
  mane: string;
  hoof: string;
  muzzle?: string;
  sock?: string;
}

export const bodyShape = blob([[-90, -76], [-78, -100], [-42, -106], [0, -98], [44, -106], [76, -92], [80,
  -62], [58, -40], [0, -34], [-54, -38], [-84, -52]]);

const neckShape = strand([[42, -70], [64, -104], [88, -142]], [62, 54, 48]);

/** Hides the lower end of a neck, which lies on the body: the two become one animal. */
export const neckRoot = (colour: string, low = -42) =>
  patch(blob([[28, -92], [50, -98], [74, -84], [76, (low - 74) / 2], [56, low], [34, low - 10]]), colour);

const skull = blob([[64, -162], [78, -188], [106, -192], [128, -172], [152, -150], [164, -126], [152, -108], [
  124,
  -107,
], [92, -112], [70, -130]]);

export const horseBody = ({ coat }: Coat) =>
  join(form(bodyShape, coat), stroke(curve([-70, -74], [-64, -56], [-48, -46]), 3, shadeOf(coat)));

export function horseHead(
  { coat, mane, muzzle = lightOf(coat) }: Coat,
  eyes: MountEyeName,
  fiery = false,
): Art {
  return join(
    form(strand([[100, -182], [106, -204], [104, -220]], [19, 19, 4]), shadeOf(coat), 3),
    form(neckShape, coat),
    neckRoot(coat),
    form(skull, coat),
    patch(blob([[134, -146], [154, -138], [160, -122], [149, -111], [128, -111], [121, -126]]), muzzle),
    patch(oval(147, -131, 3.6, 4.6), ink),
    stroke(curve([122, -117], [136, -113], [152, -119]), 3.6),
    patch(oval(114, -127, 11, 7), '#f2604e', 0.38),
    form(strand([[78, -180], [78, -204], [70, -222]], [22, 23, 4]), coat),
    patch(strand([[78, -188], [77, -202], [72, -213]], [8, 10, 3]), '#f2a08a'),
    eye(eyes, coat),
    !fiery
      && form(
        soft([[86, -198], [68, -200], [52, -182], [40, -160], [24, -138], [12, -112], [30, -112], [34, -98], [
          48,
          -114,
        ], [62, -120], [64, -142], [76, -156], [78, -172], [102, -168], [96, -188]], 7),
        mane,
      ),
    !fiery && stroke(curve([66, -186], [54, -164], [40, -134]), 3, lightOf(mane)),
  );
}

/** A leg that hangs from its hip at x; `far` ones lie in the shade of the body. */
export function horseLeg({ coat, hoof, sock }: Coat, x: number, far: boolean): Art {
  const tone = far ? shadeOf(coat) : coat;
  return join(
    form(strand([[x, -56], [x + 1, -32], [x, -10]], [36, 27, 27]), tone),
    sock && form(box(x - 13.5, -28, 27, 18, 5), far ? shadeOf(sock) : sock, 3),
    form(soft([[x - 14, -15], [x + 13, -15], [x + 19, 1], [x - 17, 1]], 5), far ? shadeOf(hoof) : hoof),
  );
}

export const horseTail = ({ mane }: Coat) =>
  join(
    form(
      strand([[-80, -88], [-108, -104], [-132, -80], [-128, -46], [-146, -28]], [20, 32, 38, 28, 3]),
      mane,
    ),
    stroke(curve([-100, -94], [-120, -76], [-120, -50]), 3, lightOf(mane)),
  );

export const saddle = (cloth: string, trim: string) =>
  join(
    form(soft([[-52, -104], [26, -102], [32, -58], [-12, -48], [-58, -58]], 9), cloth),
    stroke(curve([-50, -62], [-12, -55], [26, -63]), 4.6, trim),
    form(
      blob([[-58, -116], [-46, -108], [-12, -102], [20, -108], [30, -118], [34, -104], [18, -94], [-14, -90],
        [-48, -94], [-62, -104]]),
      '#8a4b2d',
      3,
    ),
  );
