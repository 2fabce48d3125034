/** The alliances' banners: twelve cloths and twelve emblems, each in the order and the colour of its name. */
import { centred, type Drawing } from '../../../recipes.ts';
import { bar, box, clipped, drawn, form, group, join, oval, palette, place, type Point, soft, star,
  stroke } from '../../board/index.ts';
import { type MotifName, raised } from '../../icons/motifs/index.ts';
import { fill, line } from '../../kit/surfaces.ts';
import { drawMany } from '../../places/brush.ts';

/** The lower edge of a cloth that is 100 wide, from right to left. */
// dprint-ignore
const hems = {
  straight: [[50, 72], [-50, 72]],
  tails: [[50, 80], [0, 52], [-50, 80]],
  point: [[50, 46], [0, 84], [-50, 46]],
  three: [[50, 78], [25, 58], [0, 82], [-25, 58], [-50, 78]],
  torn: [[50, 72], [38, 60], [28, 76], [14, 62], [2, 80], [-12, 60], [-26, 74], [-38, 56], [-50, 70]],
  steps: [[50, 56], [26, 56], [26, 76], [-26, 76], [-26, 56], [-50, 56]],
} satisfies Record<string, Point[]>;

/**
 * Four arcs of 30 run from x -60 to 60, past the cloth's edges at ±50, so the clipping hides their
 * ends. Each t mirrors the arc before it, which makes crest and trough alternate.
 */
const wave = (y: number) => `M-60 ${y}q15 -12 30 0t30 0t30 0t30 0`;
const starSpots: Point[] = [[-36, -42], [36, -38], [-34, 40], [35, 44]];

/**
 * The patterns are painted past the edges without regard to the hem, since banner clips them to
 * the cloth. The satisfies keeps the key names, from which Cloth takes its choices.
 */
const patterns = {
  border: (colour) => line('M-40 -60V90M40 -60V90', 7, colour),
  middle: (colour) => fill(box(-21, -80, 42, 180, 1), colour),
  slant: (colour) => fill('M-60 10L60 -62L60 -26L-60 46Z', colour),
  top: (colour) => fill('M-60 -70H60V-44L40 -34L20 -44L0 -34L-20 -44L-40 -34L-60 -44Z', colour),
  halves: (colour) => fill('M0 -80H60V100H0Z', colour),
  waves: (colour) => line(wave(44) + wave(58), 6, colour),
  stars: (colour) => starSpots.map(([x, y]) => fill(soft(star(x, y, 9, 4, 5), 1), colour)).join(''),
  flames: (colour) =>
    fill(
      'M-60 100V38Q-48 54 -42 26Q-28 46 -22 18Q-10 44 0 12Q10 44 22 18Q28 46 42 26Q48 54 60 38V100Z',
      colour,
    ),
  // Eight wedges, one for each 45 degrees. They reach out to 130, beyond the corners of the cloth,
  // so no ray ends in view.
  rays: (colour) => drawMany(8, (i) => group(fill('M0 0L-18 -130L18 -130Z', colour), 0, 0, 1, 45 * i)),
} satisfies Record<string, (colour: string) => string>;

type Cloth = [main: string, second: string, hem: keyof typeof hems, pattern: keyof typeof patterns];

const cloths: Cloth[] = [
  ['#b82f2f', '#ffc93f', 'tails', 'border'],
  ['#b98a48', '#d6ac68', 'steps', 'halves'],
  ['#2f62ac', '#9fd4f5', 'straight', 'waves'],
  ['#f2862e', '#ffc35a', 'three', 'flames'],
  ['#7a4a9e', '#9a6ac0', 'torn', 'slant'],
  ['#d6386e', '#ffd6e2', 'three', 'top'],
  ['#ffc93f', '#ffe48a', 'point', 'rays'],
  ['#2f7a50', '#215c3c', 'point', 'halves'],
  ['#452c70', '#ffe27a', 'tails', 'stars'],
  ['#62b4e6', '#9ad4f6', 'straight', 'middle'],
  ['#72b447', '#e6f5a8', 'steps', 'border'],
  ['#d78ad0', '#f3bdec', 'torn', 'rays'],
];

const emblems: [MotifName, string][] = [
  ['swords', '#eaf1f8'],
  ['yinyang', '#fff0d8'],
  ['bow', '#e8b884'],
  ['shield', '#e8a05a'],
  ['phoenix', '#ff8a5a'],
  ['wave', '#9fe2ff'],
  ['skull', '#f2dfc0'],
  ['swirl', '#d9b8ff'],
  ['tortoise', '#a9e08a'],
  ['tiger', '#fff6e6'],
  ['crown', '#ffd94f'],
  ['dragon', '#6fdcc0'],
];

/**
 * The index serves just to name the clip, so that no two cloths share an outline under one name.
 */
function banner([main, second, hem, pattern]: Cloth, index: number): Drawing {
  // The top edge runs from left to right and the hem goes on from right to left, so the path goes
  // round once. A hem listed the other way would make the outline cross itself.
  const outline = soft([[-50, -66], [50, -66], ...hems[hem]], 5);
  // The pattern is clipped to the outline and covers the inner half of its line, so the outline is
  // stroked again on top. The pattern's empty rim means it adds nothing to the outer edge. The
  // loops come last, over both rod and cloth.
  const hanging = join(
    bar('M-58 -68H58', 11, palette.wood),
    ...[-62, 62].map((x) => form(oval(x, -68, 8.5), palette.gold)),
    form(outline, main),
    { rim: '', paint: clipped(`cloth${index}`, outline, patterns[pattern](second)) },
    stroke(outline, 3.6),
    ...[-38, -6, 26].map((x) => form(box(x, -76, 12, 18, 3), second, 3)),
  );
  // The knobs reach 62 + 8.5 = 70.5 from the middle, more than half of the 140 wide frame. At 0.92
  // that becomes about 65 and fits.
  return centred(drawn(place(hanging, 0, -2, 0, 0.92)), 140, 180);
}

/**
 * Both lists are numbered from 1 by their order, so moving a row changes which banner or emblem a
 * number shows. An emblem of 74 in its frame of 90 keeps a margin of 8.
 */
export const flagParts = (): Record<string, Drawing> =>
  Object.fromEntries([
    ...cloths.map((cloth, index) => [`qizi_${index + 1}`, banner(cloth, index)]),
    ...emblems.map(([motif, colour], index) => [
      `huawen_${index + 1}`,
      centred(drawn(raised(motif, colour, { size: 74 })), 90),
    ]),
  ]);
