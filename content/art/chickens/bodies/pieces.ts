/** What a body is, and the pieces that many share. */
import { type Art, bar, blob, curve, form, join, lightOf, mix, oval, patch, place, type Point, shadeOf, soft,
  strand, stroke } from '../../board/index.ts';
import { beakGold } from '../kit.ts';

export interface Plumage {
  feathers: string;
  tail: string;
}

export interface Body {
  trunk: (plumage: Plumage) => Art;
  /** Where the face's 0, 0 lies, how large and how tilted it is. */
  face: [x: number, y: number, scale?: number, tilt?: number];
  /** Drawn around the face's 0, 0 for birds whose head isn't part of the egg. */
  skull?: (plumage: Plumage) => Art;
  near: Point;
  far: Point;
  /** The hips of the near and the far leg; none for those who float or lie. */
  hips?: [near: Point, far: Point];
  rump: Point;
  /** One leg is drawn up. */
  folded?: true;
  /** Size of the wings and of the feet. */
  wing?: number;
  foot?: number;
}

/** Three rows of little feather marks on a light chest. */
export const chest = (x: number, y: number, wide: number, high: number, feathers: string) =>
  join(
    patch(oval(x, y, wide, high), lightOf(feathers), 0.72),
    stroke(
      [[-0.3, -0.32], [0.34, -0.3], [0.02, 0.08], [-0.42, 0.3], [0.44, 0.32]].map(
        ([dx, dy]) => `M${(x + dx * wide - 6).toFixed(1)} ${(y + dy * high).toFixed(1)}q6 8 12 0`,
      ).join(''),
      2.6,
      mix(feathers, shadeOf(feathers), 0.75),
    ),
  );

export const roundSkull = ({ feathers }: Plumage) =>
  form(
    blob([[2, -41], [30, -33], [42, -6], [35, 22], [10, 35], [-20, 32], [-39, 10], [-36, -20], [-20, -37]]),
    feathers,
  );

const toes = (colour: string) =>
  form(
    soft([[-13, 4], [-9, -3], [1, -9], [12, -6], [21, 1], [20, 5], [10, 3], [7, 8], [1, 4], [-6, 7]], 3),
    colour,
    3,
  );

/** A leg from its hip to the ground, with three toes that point ahead. */
export const leg = ([x, y]: Point, colour = beakGold, size = 1): Art =>
  join(bar(curve([x, y], [x - 2, y / 2], [x, -5]), 6.5 * size, colour), place(toes(colour), x, 0, 0, size));

/** A leg drawn up in front of the belly. */
export const foldedLeg = ([x, y]: Point, colour = beakGold): Art =>
  join(
    bar(curve([x, y], [x + 22, y + 3], [x + 18, y + 17]), 6.5, colour),
    place(toes(colour), x + 18, y + 22, 24),
  );

export const bone = '#f8f0df';

export const boneSkull = form(
  blob([[2, -42], [32, -34], [44, -8], [36, 14], [28, 28], [4, 33], [-16, 28], [-36, 12], [-39, -14], [-24,
    -36]]),
  bone,
);

/** A rib cage: bone with dark gaps, which stays readable when it is small. */
export const cage = (x: number, y: number, wide: number, high: number) =>
  join(
    form(
      blob([
        [x - wide * 0.5, y - high * 0.86],
        [x + wide * 0.3, y - high],
        [x + wide, y - high * 0.5],
        [x + wide * 0.94, y + high * 0.3],
        [x + wide * 0.3, y + high],
        [x - wide * 0.5, y + high * 0.84],
        [x - wide, y + high * 0.1],
      ]),
      bone,
    ),
    ...[-0.5, -0.04, 0.42].map((row, i) =>
      patch(
        strand(
          [
            [x - wide * 0.72, y + high * (row + 0.14)],
            [x - wide * 0.05, y + high * (row + 0.24)],
            [x + wide * (0.74 - i * 0.1), y + high * (row - 0.04)],
          ],
          [high * 0.14, high * 0.27, high * 0.14],
        ),
        '#4b3a52',
      )
    ),
  );
