/** Bodies that a chicken would rather not have: wet, fried, baked, cast in bronze, or full of leaves. */
import { blob, curve, form, join, lightOf, mix, oval, palette, patch, place, type Point, shadeOf, soft,
  stroke } from '../../board/index.ts';
import { cord, rivet, scattered } from '../kit.ts';
import type { Body } from './pieces.ts';

/**
 * Shoulders, hips and rump that the shells share. Each shell spreads this first, so an entry
 * further down replaces the shared one, as the bush does with its rump and the barrel with its
 * shoulders. `Pick` leaves `trunk` and `face` out, so a shell that forgets either fails the check
 * against `Body` below.
 */
const standing: Pick<Body, 'near' | 'far' | 'hips' | 'rump'> = {
  near: [-34, -62],
  far: [56, -56],
  hips: [[-16, -18], [20, -20]],
  rump: [-50, -50],
};

/**
 * A jagged ring around 6, -70. Odd points lie at 1.05 of the radius and even ones at 0.96, so the
 * count has to stay even, or two equal points would meet where the ring closes. Since y grows
 * downwards, a positive sine is the lower half, which is made wider than the upper: point 1 lands
 * at x = 69.6, its mirror image above, point 25, at 62.3.
 */
const crumbs: Point[] = Array.from({ length: 26 }, (_, i): Point => {
  const angle = (i / 26) * Math.PI * 2;
  const out = i % 2 ? 1.05 : 0.96;
  return [
    6 + Math.cos(angle) * 60 * out * (Math.sin(angle) > 0 ? 1.04 : 0.92),
    -70 + Math.sin(angle) * 61 * out,
  ];
});

/**
 * Runs from the lower left over the top and back along the ground. The lower edge dips to y = 4,
 * past the ground line, and as the body is painted over the legs, little but the toes can peep
 * out.
 */
const bushShape: Point[] = [[-84, -8], [-94, -30], [-78, -50], [-80, -76], [-52, -88], [-36, -112], [-6,
  -108], [18, -124], [44, -110], [72, -108], [84, -80], [104, -62], [98, -36], [108, -14], [84, 2], [44, -4],
  [8, 4], [-34, -4], [-62, 4]];

/**
 * Place and turn in degrees; those at the sides lean outwards. The order counts too, because the
 * index picks the colour in the trunk below.
 */
const bushTufts: [number, number, number][] = [[-70, -30, -30], [-60, -62, -20], [-22, -98, -8], [24, -108,
  6], [64, -94, 20], [88, -58, 30], [92, -20, 24], [48, -16, 8], [14, -16, -6], [-42, -16, -14]];

/**
 * Drawn around 0, 0 with its tips up, so that `place` can turn it on the spot.
 */
const leafTuft = (colour: string) =>
  patch(
    soft([[-15, 6], [-14, -7], [-8, -2], [-4, -14], [2, -4], [9, -12], [10, -1], [17, -4], [13, 8]], 3),
    colour,
  );

/**
 * The petal's middle lies 7 above 0, 0, so five turns of 72 degrees swing it round in a full
 * circle before it is moved to x, y. The gold centre comes last and hides the inner ends of the
 * petals.
 */
const blossom = (x: number, y: number, colour: string) =>
  join(
    ...[0, 72, 144, 216, 288].map((turn) => place(form(oval(0, -7, 5, 6), colour, 2), x, y, turn)),
    patch(oval(x, y, 3.4), palette.gold),
  );

/**
 * `satisfies` checks each shell but keeps the keys as they are; the figure builds its list of body
 * names from them, which a plain `Record<string, Body>` would widen to any string.
 */
export const shells = {
  soaked: {
    ...standing,
    face: [10, -86],
    // The lower edge alternates between points near the ground and points some 12 higher, which
    // makes the feathers hang in drips. None goes below y = 0.
    trunk: ({ feathers }) =>
      join(
        form(
          blob([[8, -126], [36, -118], [52, -94], [56, -64], [66, -38], [56, -26], [50, -4], [38, -16], [26,
            -2], [10, -14], [-6, 0], [-18, -14], [-36, -2], [-44, -20], [-62, -18], [-54, -46], [-52, -74], [
            -44,
            -102,
          ], [-22, -120]]),
          feathers,
        ),
        stroke(
          'M-34 -40q2 12 -4 20M-14 -34q2 12 -2 18M12 -36q3 12 0 20M36 -40q4 10 2 18M48 -62q4 8 3 16',
          3,
          shadeOf(feathers),
        ),
      ),
  },
  crispy: {
    ...standing,
    face: [10, -88],
    // The small rounding of 6 keeps the notches of the ring visible. The flecks leave out the area
    // of the eyes, which are painted over the trunk anyway.
    trunk: ({ feathers }) =>
      join(
        form(soft(crumbs, 6), feathers),
        scattered(
          () => patch(oval(0, 0, 4.6, 3.4), shadeOf(feathers)),
          [-34, -38],
          [-8, -24],
          [22, -22],
          [48, -44],
          [-44, -66],
          [34, -36],
          [4, -40],
          [-20, -48],
          [52, -72],
        ),
        scattered(
          () => patch(oval(0, 0, 4, 3), lightOf(feathers)),
          [-24, -28],
          [10, -30],
          [40, -26],
          [-38, -52],
          [24, -46],
          [54, -58],
        ),
      ),
  },
  bell: {
    ...standing,
    face: [12, -84, 0.86],
    // Takes no plumage: the metal looks the same whatever the chicken's feathers are. The ring
    // comes first so that the bell covers its lower end, and the dark opening comes last so that
    // no band or stain crosses the hole in which the face sits.
    trunk: () =>
      join(
        cord(oval(8, -166, 14, 12), 7, '#8a6a3a'),
        form(
          blob([[8, -160], [40, -152], [58, -124], [62, -80], [68, -44], [82, -20], [46, -12], [8, -10], [-32,
            -12], [-68, -20], [-54, -46], [-48, -82], [-44, -124], [-26, -152]]),
          '#d09a4c',
        ),
        stroke(curve([-46, -120], [8, -110], [60, -122]), 4, '#7d5a34'),
        stroke(curve([-54, -44], [8, -34], [68, -46]), 4, '#7d5a34'),
        stroke(curve([-62, -26], [8, -18], [76, -28]), 3.4, '#7d5a34'),
        scattered(
          () => rivet('#d8ac62', 5),
          [-30, -134],
          [-10, -130],
          [28, -130],
          [46, -136],
          [-40, -58],
          [56, -60],
        ),
        patch(blob([[-46, -112], [-34, -110], [-36, -84], [-42, -70], [-48, -88]]), '#4fa88a', 0.75),
        patch(blob([[50, -42], [66, -44], [64, -22], [56, -30]]), '#4fa88a', 0.75),
        patch(blob([[26, -154], [42, -148], [50, -128], [36, -134]]), '#4fa88a', 0.75),
        form(
          soft([[-30, -104], [-8, -112], [10, -106], [32, -114], [50, -98], [46, -78], [54, -60], [26, -52], [
            6,
            -58,
          ], [-18, -52], [-34, -68], [-26, -84]], 5),
          '#4a2c33',
        ),
      ),
  },
  clay: {
    ...standing,
    face: [10, -84],
    // The cracks are one path in which each M starts a new crack. The pale chip follows them,
    // because it has to cover the bend of the left one.
    trunk: ({ feathers }) =>
      join(
        form(
          soft([[-30, -128], [10, -136], [46, -122], [66, -86], [70, -40], [46, -12], [-36, -12], [-62, -40],
            [-58, -90]], 20),
          feathers,
        ),
        patch(blob([[-40, -108], [-14, -124], [14, -122], [-8, -112], [-30, -92]]), lightOf(feathers), 0.8),
        stroke(
          'M-56 -64L-42 -54L-46 -40L-30 -30L-34 -16M62 -72L50 -60L56 -46L44 -34M20 -132L14 -122L24 -114',
          3.4,
        ),
        patch(soft([[-44, -52], [-32, -42], [-36, -30], [-50, -38]], 3), '#ffe9c4'),
      ),
  },
  bush: {
    ...standing,
    face: [18, -64, 0.96],
    rump: [-60, -40],
    // Tufts 0, 3, 6 and 9 get the greener colour, the others the light one. The dark hollow for
    // the face goes over the tufts, and the blossoms are placed outside it. Without `as const` the
    // rows would be arrays of mixed strings and numbers, which `blossom` doesn't accept.
    trunk: ({ feathers }) =>
      join(
        form(blob(bushShape), feathers),
        ...bushTufts.map(([x, y, turn], i) =>
          place(leafTuft(i % 3 ? lightOf(feathers) : mix(feathers, '#2f6b3a', 0.3)), x, y, turn)
        ),
        form(
          soft([[-30, -74], [-14, -94], [14, -88], [36, -98], [62, -84], [70, -62], [58, -40], [28, -34], [2,
            -40], [-24, -36], [-36, -52]], 9),
          '#33402f',
          3,
        ),
        ...(
          [
            [-50, -70, '#ff9ab0'],
            [80, -34, '#fff6e6'],
            [-14, -20, '#fff6e6'],
          ] as const
        ).map(([x, y, colour]) => blossom(x, y, colour)),
      ),
  },
  barrel: {
    ...standing,
    face: [10, -86, 0.96],
    near: [-56, -78],
    far: [70, -78],
    trunk: ({ feathers }) =>
      join(
        form(
          blob([[8, -134], [50, -128], [66, -104], [74, -66], [66, -28], [48, -12], [8, -8], [-36, -12], [-52,
            -28], [-60, -66], [-52, -104], [-36, -128]]),
          feathers,
        ),
        ...[-118, -26].map((y) => stroke(curve([-48, y], [8, y + 10], [62, y - 1]), 9, '#8fb3dd')),
        ...[-118, -26].map((y) => stroke(curve([-48, y + 5], [8, y + 15], [62, y + 4]), 2.6)),
        scattered(
          () => rivet('#d9e2ee', 3.4),
          [-38, -114],
          [-10, -109],
          [24, -108],
          [52, -114],
          [-40, -22],
          [-8, -17],
          [26, -17],
          [54, -23],
        ),
        form(soft([[-16, -50], [40, -50], [36, -36], [-12, -36]], 5), '#2f3650', 3),
        stroke('M-8 -48V-38M4 -48V-38M16 -48V-38M28 -48V-38', 3, '#8fb3dd'),
      ),
  },
} satisfies Record<string, Body>;
