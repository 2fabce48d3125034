/** What stands so close to the eye that it is out of focus. */
import { blob, curve, drawn, form, group, join, mix, oval, palette, patch, type Point, shadeOf, soft, strand,
  stroke } from '../board/index.ts';
import { blurred, flat, glow } from './brush.ts';
import type { Look } from './look.ts';

/**
 * Blade with its foot at 0, 0, growing upwards through negative y: 14 wide at the foot, `width` at
 * two fifths of its length, 4 at the tip. The midrib stops at 84% of the length, so on a leaf of
 * 150 it ends 24 short of the tip.
 */
const leaf = (length: number, colour: string, width = 52) =>
  drawn(
    join(
      form(
        strand([[0, 0], [0, -length * 0.4], [0, -length * 0.75], [0, -length]], [14, width, width * 0.8, 4]),
        colour,
      ),
      stroke(`M0 -8V${-length * 0.84}`, 4, shadeOf(colour)),
    ),
  );
/**
 * Sets several drawings on nearly one root. The order of `turns` is the painting order and not a
 * sweep from side to side: a later one covers an earlier one and sits 5 lower. `draw` gets the
 * index alone, so a list it looks up there must be as long as `turns`.
 */
const fan = (turns: number[], draw: (i: number) => string) =>
  turns.map((turn, i) => group(draw(i), 0, i * 5, 0.72, turn)).join('');

/**
 * A front returns its markup at 0, 0 and in its own scale; place on the page, mirroring and blur
 * are added in `foreground`.
 */
type Front = (place: Look) => string;
/** Drawn for the left corner, growing up and to the right from 0, 0. */
const fronts = {
  // The gold-hearted flowers are appended after the fan and so lie over the blades.
  leaves: ({ grass, dusk, leaves }) => {
    const green = mix(grass, '#2f8a5a', 0.45);
    // `dusk` is a pair of colour and strength; the colour alone is mixed in here.
    const deep = mix(green, dusk[0], 0.34);
    // Indices 0 and 1 are painted first, so the dark leaves at 64 and 10 degrees lie behind the
    // two green ones at 44 and 24. Index 3, for example, is 205 long, turned by 24 and green.
    return fan([64, 10, 44, 24], (i) => leaf([150, 150, 190, 205][i], i < 2 ? deep : green))
      + ([[26, -104], [62, -64], [70, -112]] as Point[]).map(([x, y]) =>
        group(drawn(form(oval(0, 0, 15, 14), leaves)) + flat(oval(0, 0, 5), palette.gold), x, y, 0.7)
      ).join('');
  },
  // Blades are 24 wide instead of the usual 52, and the one that leans furthest, 54 degrees, is
  // also the shortest, 140. Even indices take the yellowish green, odd ones the bluish. Two brown
  // heads on stalks come last, in front of the blades.
  reeds: ({ grass }) =>
    fan(
      [40, 4, 22, 54, 12],
      (i) => leaf([170, 210, 230, 140, 190][i], mix(grass, i % 2 ? '#2f6a5a' : '#7fa04a', 0.5), 24),
    )
    + ([[16, -120, 8], [48, -104, 24]] as const).map(([x, y, turn]) =>
      group(
        drawn(
          join(
            form(strand([[0, 30], [0, 10], [0, -26]], [20, 22, 18]), '#9a5a3a'),
            stroke('M0 -26V-44', 5, '#9a5a3a'),
          ),
        ),
        x,
        y,
        0.72,
        turn,
      )
    ).join(''),
  // `cover` is optional in a look, hence the default. Four tiers are stacked, each 38 higher and
  // 14 narrower at its base: the lowest runs from -40 to 40, the highest from -19 to 19 with its
  // tip at -184. The upper patch of cover ends at -182, just under that tip, so the two must be
  // moved together.
  pine: ({ cover = '#7fa07a' }) =>
    fan(
      [62, 36, 12],
      () =>
        drawn(
          join(
            ...[0, 1, 2, 3].map((k) =>
              form(soft([[-40 + k * 7, -k * 38], [40 - k * 7, -k * 38], [0, -70 - k * 38]], 9), '#4d8074')
            ),
          ),
        )
        + flat(blob([[-16, -130], [0, -182], [16, -134], [2, -142]]), cover)
        + flat(blob([[-36, -8], [-20, -50], [-2, -30], [-12, -8]]), cover),
    ),
  // Painted from the tallest to the lowest, so the big rock stands behind. The share of dusk falls
  // from 0.4 over 0.3 to 0.2, which sets the nearer rocks apart from it.
  rocks: ({ wall, dusk }) =>
    drawn(
      join(
        ...([[0, 0, 96, 116], [70, 10, 60, 62], [26, 14, 62, 50]] as const).map(([x, y, w, h], i) =>
          form(
            soft([
              [x - w * 0.7, y + 20],
              [x - w * 0.5, y - h * 0.7],
              [x, y - h],
              [x + w * 0.5, y - h * 0.5],
              [x + w * 0.7, y + 20],
            ], 14),
            mix(wall, dusk[0], 0.4 - i * 0.1),
          )
        ),
      ),
    ),
  // Stem and arms are each stroked twice along the same line, the gold one 7 narrower, which
  // leaves a rim of 3.5 on either side. The three glows at the end repeat the candle positions 60
  // higher, about where the flames are: a candle at -96 glows at -156. Move a candle and its glow
  // has to follow.
  candles: ({ pillars }) =>
    drawn(
      join(
        stroke('M40 20V-150', 17),
        stroke('M40 20V-150', 10, palette.gold),
        stroke(curve([-6, -96], [2, -66], [40, -56], [78, -66], [86, -96]), 15),
        stroke(curve([-6, -96], [2, -66], [40, -56], [78, -66], [86, -96]), 8, palette.gold),
        ...([[-6, -96], [40, -146], [86, -96]] as Point[]).map(([x, y]) =>
          join(
            form(soft([[x - 12, y], [x + 12, y], [x + 10, y - 44], [x - 10, y - 44]], 4), pillars),
            form(
              soft([[x - 18, y - 4], [x + 18, y - 4], [x + 12, y + 8], [x - 12, y + 8]], 4),
              palette.gold,
              3,
            ),
            form(
              blob([
                [x - 8, y - 50],
                [x - 5, y - 66],
                [x + 1, y - 84],
                [x + 9, y - 62],
                [x + 7, y - 50],
                [x, y - 46],
              ]),
              '#ffc648',
              3,
            ),
            patch(oval(x + 1, y - 57, 4, 7), '#fff6c9'),
          )
        ),
      ),
    )
    + ([[-6, -156], [40, -206], [86, -156]] as Point[]).map(([x, y]) => glow(x, y, 70, 70, '#ffb04a', 0.55))
      .join(''),
  // Each crystal is 14 taller than the one before, with tips from -150 to -192, while its pale
  // facet grows by 12 and so stays inside the outline.
  crystals: ({ blossom, leaves, dusk }) =>
    fan(
      [58, 8, 32, 72],
      (i) =>
        drawn(
          join(
            form(
              soft([[-24, 0], [-28, -90 - i * 14], [0, -150 - i * 14], [26, -96 - i * 14], [22, 0]], 3),
              mix(i % 2 ? blossom : leaves, dusk[0], 0.34),
            ),
            patch(soft([[4, -20], [6, -120 - i * 12], [20, -92 - i * 12], [16, -20]], 2), '#ffffff', 0.2),
          ),
        ),
    ),
  // The cloth is measured from `-length`, so it hangs from the top of its pole whatever the
  // length: on the pole of 148 it spans -148 to -72. Index 0 takes the colour of the pillars,
  // index 1 that of the tiles.
  flags: ({ pillars, tiles, dusk }) =>
    ([[6, 4, 196], [30, 20, 148]] as const).map(([x, turn, length], i) =>
      group(
        drawn(
          join(
            stroke(`M0 10V${-length}`, 13),
            stroke(`M0 10V${-length}`, 8, mix('#a8623a', dusk[0], 0.3)),
            form(
              blob([
                [4, -length],
                [60, -length + 10],
                [94, -length + 2],
                [80, -length + 62],
                [44, -length + 76],
                [4, -length + 68],
              ]),
              mix(i ? tiles : pillars, dusk[0], 0.3),
            ),
            patch(oval(40, -length + 37, 14), mix('#fff0cf', dusk[0], 0.25)),
          ),
        ),
        x,
        0,
        0.74,
        turn,
      )
    ).join(''),
  // Takes nothing from the look, so it has the same colours in each place. The three coils are 14
  // thick and 16 apart, which lets a little of the post show between them.
  ropes: () =>
    drawn(
      join(
        form(soft([[-30, 20], [-26, -96], [-34, -112], [34, -112], [26, -96], [30, 20]], 7), '#7a4f3c'),
        ...[-40, -56, -72].map((y) =>
          form(blob([[-36, y], [0, y + 8], [37, y], [37, y + 14], [0, y + 23], [-36, y + 14]]), '#e6c98c', 3)
        ),
        stroke(curve([30, -50], [90, 10], [160, 30]), 17),
        stroke(curve([30, -50], [90, 10], [160, 30]), 10, '#e6c98c'),
      ),
    ),
} satisfies Record<string, Front>;

/**
 * Taken from the keys of the table: a new drawing there can be picked by name at once. An
 * annotation in place of `satisfies` would widen this to any string.
 */
export type FrontName = keyof typeof fronts;

/**
 * `y` is the line on which both clumps stand, and `size` scales them from there upwards.
 */
export function foreground(place: Look & { front: FrontName }, y = 1350, size = 1): string {
  // Built once and used twice, so both corners show the same clump.
  const clump = (fronts[place.front] as Front)(place);
  // The left copy puts x at -16 + x * size, the right one at 756 - x * size, so the two mirror
  // each other about 370. The last list is the box that is blurred: it starts 320 * size above the
  // foot line and ends at 1600 for whatever `y`; with the defaults that is 1030 and a height of
  // 570. A drawing taller than 320 would need a higher box.
  return blurred(
    group(clump, -16, y, size) + `<g transform="translate(756 ${y}) scale(${-size} ${size})">${clump}</g>`,
    1.1 * size,
    [-2, y - 320 * size, 742, 1600 - y + 320 * size],
  );
}
