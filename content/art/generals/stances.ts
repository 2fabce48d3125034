/** How generals are built, how they stand, and where their hands are. Data only. */
import type { Point } from '../board/index.ts';

/** `wide` and `high` stretch the body, `head` the head, `arms` thickens the arms; `stoop` moves the head forward and down. */
export interface Build {
  wide: number;
  high: number;
  head: number;
  arms: number;
  stoop: number;
}
const build = (wide: number, high: number, head: number, arms = 1, stoop = 0): Build => ({
  wide,
  high,
  head,
  arms,
  stoop,
});

export const builds = {
  usual: build(1, 1, 1),
  slim: build(0.86, 1.04, 0.97, 0.9),
  tall: build(0.94, 1.26, 0.95),
  hero: build(1.1, 1.16, 0.97, 1.05),
  lady: build(0.84, 1.12, 0.96, 0.82),
  girl: build(0.86, 0.86, 1.04, 0.86),
  child: build(1.12, 0.72, 1.1, 0.9),
  broad: build(1.24, 1.06, 1, 1.15),
  square: build(1.55, 0.95, 1, 1.35),
  squat: build(1.3, 0.72, 1.06, 1.15),
  round: build(1.5, 1.02, 1, 1.2),
  barrel: build(1.95, 1.1, 1.03, 1.35),
  giant: build(1.5, 1.36, 0.92, 1.5),
  bull: build(1.7, 1.18, 0.9, 1.6),
  muscled: build(1.2, 1.04, 0.95, 2.5),
  hunched: build(1.08, 0.8, 0.98, 0.95, 13),
  elder: build(0.92, 0.88, 0.97, 0.88, 7),
  granny: build(1.12, 0.78, 1, 0.9, 4),
};
export type BuildName = keyof typeof builds;

/** A foot on the ground: x, y and the turn of the boot; a bent knee has a place of its own. */
export type Foot = [x: number, y: number, turn: number, knee?: Point];

/** `lift` raises the hips, `lean` bends the whole body; without feet the robe hides them. `front` legs lie over the robe. */
export interface Stance {
  feet: Foot[];
  lift: number;
  lean: number;
  front?: boolean;
}
const stance = (lift: number, lean: number, ...feet: Foot[]): Stance => ({ feet, lift, lean });

export const stances = {
  stand: stance(0, 0, [-18, 0, 0], [18, 0, 0]),
  wide: stance(9, 0, [-37, 0, -6], [37, 0, 6]),
  stride: stance(10, 4, [-42, 0, 10], [32, 0, -6]),
  /** All weight on the weapon, one foot idle. */
  leaning: stance(10, 6, [-30, 0, -4], [4, -2, 34]),
  run: stance(18, 15, [-70, -34, 76, [-40, -24]], [26, 0, -8]),
  /** One leg kicked up: nobody knows why, everybody likes it. */
  kick: stance(20, 8, [-78, -50, 96, [-46, -26]], [8, 0, 0]),
  tiptoe: stance(12, -3, [-8, -3, 26], [12, -3, 26]),
  dance: stance(14, -6, [6, -2, 24], [36, -20, -38]),
  /** On one knee. */
  kneel: { ...stance(4, 3, [-62, -2, 66, [-30, -8]], [50, 0, 0, [46, -44]]), front: true },
  /** On the own heels. */
  heels: stance(-9, 0),
  crossed: { ...stance(-4, 0, [-22, 2, 62], [22, 2, -62]), front: true },
  sit: { ...stance(0, 0, [-20, 22, -14], [20, 22, 14]), front: true },
  ride: stance(0, 0),
  /** The robe reaches the ground. */
  still: stance(0, 0),
};
export type StanceName = keyof typeof stances;

/** The right hand and the lean of what it holds: `behind` the head, or `turned` so that the edge shows to the other side. */
export interface Hold {
  hand: Point;
  lean: number;
  behind?: boolean;
  turned?: boolean;
}

export const holds = {
  guard: { hand: [62, -54], lean: 11 },
  wide: { hand: [74, -64], lean: 20 },
  plant: { hand: [66, -60], lean: 2 },
  back: { hand: [58, -62], lean: 34 },
  low: { hand: [60, -36], lean: 28 },
  show: { hand: [72, -72], lean: 15 },
  reach: { hand: [84, -84], lean: 8 },
  raised: { hand: [66, -106], lean: 10 },
  high: { hand: [84, -104], lean: 4 },
  /** On the flat hand, like a tray. */
  aloft: { hand: [92, -98], lean: 4 },
  /** For birds that sit on the arm. */
  perch: { hand: [94, -70], lean: 0 },
  shoulder: { hand: [52, -46], lean: -60, behind: true },
  front: { hand: [40, -46], lean: 0 },
  belly: { hand: [44, -32], lean: 0 },
  strum: { hand: [34, -38], lean: 42 },
  drawn: { hand: [80, -76], lean: 0 },
  mouth: { hand: [40, -104], lean: 0 },
  /** Two weapons make a cross: a low one before the belt, a high one before the chest. */
  crossed: { hand: [54, -34], lean: -66 },
  barred: { hand: [44, -30], lean: -52, turned: true },
} satisfies Record<string, Hold>;
export type HoldName = keyof typeof holds;

/** The left hand: `near` lies over the face, `lean` is that of what it holds. */
export interface FreeHand {
  hand: Point;
  near?: boolean;
  lean?: number;
}

export const freeHands = {
  rest: { hand: [-50, -48] },
  low: { hand: [-56, -30] },
  hip: { hand: [-38, -60] },
  belly: { hand: [-14, -46] },
  chest: { hand: [-8, -74] },
  out: { hand: [-76, -72] },
  raised: { hand: [-66, -108] },
  up: { hand: [-52, -128] },
  wave: { hand: [-72, -124] },
  lips: { hand: [10, -104], near: true },
  nose: { hand: [4, -118], near: true },
  /** On the string of the bow, on those of a zither, on the pole that the right hand holds. */
  string: { hand: [26, -76] },
  strings: { hand: [-36, -44] },
  pole: { hand: [30, -42] },
  holding: { hand: [-62, -58] },
  shield: { hand: [-46, -58], lean: -6 },
  tucked: { hand: [-44, -52], lean: -74 },
  reading: { hand: [-30, -64], near: true, lean: 0 },
  crossed: { hand: [-54, -34], lean: 66, near: true },
  barred: { hand: [-44, -30], lean: 52, near: true },
} satisfies Record<string, FreeHand>;
export type FreeHandName = keyof typeof freeHands;
