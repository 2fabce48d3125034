/** What makes one fish different from the next: its face, its pattern and what it wears. */
import { type Art, blob, box, form, ink, join, mirrored, oval, patch, place, soft, star, strand,
  stroke } from '../../board/index.ts';
import { bothSides } from '../pieces.ts';

export type FishMood = 'glad' | 'grim' | 'shocked' | 'sleepy' | 'smug' | 'silly';

/** Two bulging eyes that sit too close: that is what makes a fish funny. */
export function fishFace(x: number, y: number, mood: FishMood, size = 1): Art {
  const look =
    { glad: [1, 1], grim: [2, 2], shocked: [0, 0], sleepy: [0, 4], smug: [3, 1], silly: [0, 0] }[mood];
  const eye = (side: number) =>
    join(
      form(oval(side * 8.5, 0, 9.4, mood === 'shocked' ? 11.5 : 10), '#fffaf0', 3),
      patch(
        oval(
          side * (mood === 'silly' ? 11 : 8.5) + look[0],
          look[1] - (mood === 'silly' ? side * 3 : 0),
          mood === 'shocked' ? 3 : 4.6,
          mood === 'shocked' ? 3.6 : 5.4,
        ),
        ink,
      ),
      patch(oval(side * 8.5 + look[0] + 1.6, look[1] - 2.4, 1.7), '#ffffff'),
    );
  const mouths: Record<FishMood, Art> = {
    glad: stroke('M-8 16Q0 23 9 15', 3.4),
    grim: stroke('M-8 21Q0 13 9 21M-19 -13L-2 -8M19 -13L4 -8', 3.8),
    shocked: form(oval(1, 19, 5, 6), '#8e2433', 3),
    sleepy: join(stroke('M-18 -1H-1M1 -1H18', 4), stroke('M-4 17H6', 3.4)),
    smug: join(stroke('M-6 18Q5 21 12 13M-17 -9L-2 -4M19 -15L4 -10', 3.6)),
    silly: join(
      stroke('M-8 15Q0 21 9 15', 3.4),
      form(blob([[1, 18], [9, 17], [9, 26], [3, 27]]), '#f0798a', 2.6),
    ),
  };
  return place(join(eye(-1), eye(1), mouths[mood]), x, y, 0, size);
}

export const patterns = {
  none: () => join(),
  stripes: (colour: string) => stroke('M-22 -40L-30 40M-4 -40L-12 40M14 -44L8 -22', 8, colour),
  spots: (colour: string) =>
    join(
      ...([[-14, -10, 6], [2, -18, 5], [-6, 6, 5], [-24, 4, 4], [10, 22, 5]] as const).map(([x, y, size]) =>
        patch(oval(x, y, size), colour)
      ),
    ),
  streak: (colour: string) => stroke('M-30 4Q4 -4 44 6', 8, colour),
  /** Half of it is dark, and each half has an eye of the other. */
  taiji: (colour: string) =>
    join(
      patch(blob([[-40, 40], [-34, 0], [-14, -8], [4, 6], [24, 14], [40, 4], [40, 40]]), colour),
      patch(oval(-18, -20, 5), colour),
      patch(oval(-16, 14, 5), '#fffaf0'),
    ),
  scales: (colour: string) =>
    stroke('M-22 -8q7 6 0 13M-10 -14q7 6 0 13M-10 2q7 6 0 13M2 -20q7 6 0 13M2 12q7 6 0 13', 3.2, colour),
  patches: (colour: string) =>
    join(
      patch(blob([[-24, -14], [-2, -30], [4, -10], [-12, 2]]), colour),
      patch(blob([[-10, 14], [10, 10], [8, 32], [-10, 30]]), colour),
      patch(blob([[22, -30], [40, -24], [34, -14]]), colour),
    ),
};
/** Worn on the head at 0, 0, or over the face (`face`). */
export const wear: Record<string, { art: () => Art; onFace?: boolean }> = {
  crown: {
    art: () =>
      join(
        form(
          soft([[-15, 5], [-19, -16], [-8, -7], [0, -21], [8, -7], [19, -16], [15, 5]], 3),
          '#ffc93f',
          3.2,
        ),
        patch(oval(0, -3, 3.4), '#e2483a'),
      ),
  },
  hat: {
    art: () =>
      join(
        form(soft([[-14, 2], [-12, -16], [0, -20], [12, -16], [14, 2]], 4), '#4a4560', 3.2),
        bothSides((side) =>
          form(strand([[side * 12, -2], [side * 24, -4], [side * 33, 0]], [5, 9, 7]), '#4a4560', 3)
        ),
      ),
  },
  band: {
    art: () =>
      join(
        form(strand([[-17, 4], [0, -3], [17, 4]], [9, 11, 9]), '#e2483a', 3.2),
        form(strand([[-15, 3], [-28, -2], [-34, 6]], [5, 9, 4]), '#e2483a', 3),
      ),
  },
  flower: {
    art: () =>
      join(
        ...star(7, -3, 7, 7, 2.5).map(([x, y]) => form(oval(x, y, 5.4), '#ff9fb8', 2.6)),
        patch(oval(7, -3, 4), '#ffe27a'),
      ),
  },
  helm: {
    art: () =>
      join(
        form(blob(mirrored([[0, -17], [14, -11], [19, 5], [0, 3]])), '#aab7c8', 3.2),
        form(strand([[0, -15], [-9, -26], [-20, -21]], [6, 10, 3]), '#e2483a', 3),
      ),
  },
  sun: { art: () => form(oval(0, 3, 12, 7), '#e2483a', 3) },
  mane: {
    art: () =>
      join(
        ...[[-17, 10], [-12, -2], [0, -6], [12, -2], [19, 9]].map(([x, y]) =>
          form(oval(x, y, 9.5), '#f2562f', 3)
        ),
      ),
  },
  comb: {
    art: () =>
      form(soft([[-17, 7], [-22, -12], [-9, -7], [-3, -23], [6, -8], [19, -17], [17, 7]], 6), '#e2302f', 3.2),
  },
  straw: { art: () => form(soft([[-26, 5], [0, -17], [26, 5], [0, 8]], 4), '#e8c47a', 3.2) },
  horns: {
    art: () =>
      bothSides((side) =>
        form(strand([[side * 9, 4], [side * 20, -4], [side * 21, -18]], [11, 10, 2]), '#ffdf8a', 3)
      ),
  },
  knot: { art: () => join(form(oval(0, -9, 9), '#4a3036', 3), form(box(-9, -4, 18, 6, 2), '#ffc93f', 2.6)) },
  tash: {
    onFace: true,
    art: () =>
      bothSides((side) =>
        form(strand([[side * 2, 13], [side * 13, 13], [side * 23, 5]], [7, 9, 2]), '#4a3036', 2.4)
      ),
  },
  beard: {
    onFace: true,
    art: () => form(soft([[-12, 20], [12, 20], [8, 34], [0, 43], [-7, 34]], 4), '#fffaf0', 3),
  },
  glass: {
    onFace: true,
    art: () =>
      join(
        stroke(oval(9, 0, 13), 6),
        stroke(oval(9, 0, 13), 3, '#ffd45c'),
        stroke('M22 4Q28 18 24 28', 3, '#ffd45c'),
      ),
  },
  patch: {
    onFace: true,
    art: () => join(form(oval(-9, 0, 11), '#3d3548', 3), stroke('M-19 -6L-26 -14M0 -6L14 -16', 3.4)),
  },
};
