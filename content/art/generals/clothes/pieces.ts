/** Pieces that many robes share. */
import { blob, box, curve, form, join, mirrored, oval, stroke } from '../../board/index.ts';

export const torso = (flare: number, hem = -10) =>
  blob(mirrored([[0, -106], [24, -104], [36, -84], [36, -56], [flare, -20], [flare - 6, hem - 2], [0, hem]]));

/** The wearer's left lapel lies on top, as it must for the living. */
export const collar = (colour: string) =>
  join(...[curve([-21, -102], [-12, -92], [-3, -82]), curve([21, -102], [6, -84], [-13, -66])]
    .flatMap((lapel) => [stroke(lapel, 11), stroke(lapel, 6, colour)]));

export const belt = (colour: string, buckle: string) =>
  join(form(box(-38, -64, 76, 12, 5), colour, 3), form(oval(0, -58, 9), buckle, 3));

export const hem = (flare: number, colour: string, width = 6) =>
  stroke(curve([-flare + 2, -21], [0, -17], [flare - 2, -21]), width, colour);
