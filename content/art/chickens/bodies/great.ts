/** The bodies of the great ones: some 250 wide and high, feet at 0, 0. */
import { type Art, bar, blob, curve, form, join, lightOf, mix, oval, patch, place, type Point, shadeOf, soft,
  strand, stroke } from '../../board/index.ts';
import { scattered } from '../kit.ts';
import { type Body, boneSkull, chest, type Plumage, roundSkull } from './pieces.ts';

/**
 * The default grey serves the boulder; idol and magma pass their own colour.
 */
const crack = (path: string, colour = '#5d5a58') => stroke(path, 4, colour);

/**
 * Shared by lord and magma, so the plates and veins of magma must be checked after any change
 * here.
 */
const lordShape: Point[] = [[14, -178], [54, -166], [90, -138], [110, -98], [102, -54], [66, -24], [10, -16],
  [-48, -24], [-88, -56], [-98, -102], [-74, -142], [-30, -168]];

/**
 * Defaults that each entry below spreads first and then overrides; a spread placed last would undo
 * the overrides. An entry that wants no skull or no hips must say undefined, because leaving the
 * field out keeps the value from here. The trunk is omitted, as each entry brings its own.
 */
const lord: Omit<Body, 'trunk'> = {
  skull: roundSkull,
  face: [22, -188, 1.14],
  near: [-66, -116],
  far: [94, -108],
  hips: [[-32, -26], [40, -28]],
  rump: [-78, -70],
  wing: 1.55,
  foot: 1.5,
};

/**
 * The radius should stay small beside the stone: the boulder uses up to 24 for its big blocks but
 * 5 for stones about 30 wide, which would otherwise lose their corners.
 */
const rock = (points: Point[], colour: string, radius = 16): Art => form(soft(points, radius), colour);

/**
 * Used for both the head and the neck of the turkey, so that they look like one piece of skin.
 */
const baldBlue = '#8fc3d0';

/**
 * Draws the same path twice. The wide stroke must come first: the narrow one then leaves 2.5 of
 * orange on each side as a glow.
 */
const lavaGlow = (path: string) => join(stroke(path, 9, '#ffb52e'), stroke(path, 4, '#fff0a0'));

/** Feathers of the breast in rows, like tiles on a roof. */
const tiles = (x: number, y: number, rows: number[], colours: string[]) =>
  join(
    ...rows
      .flatMap((count, row) =>
        Array.from({ length: count }, (_, i) => {
          // This is the middle of the tile, not its left edge. A row is centred on x: four tiles
          // sit at -51, -17, 17 and 51 from it, five at -68 to 68, so rows of 4 and 5 are
          // staggered by half a step. Each tile is 36 wide on a step of 34, so neighbours overlap
          // by 2. Each further row moves 3 to the right.
          const left = x + (i - (count - 1) / 2) * 34 + row * 3;
          // Rows are 21 apart while a tile is 31 high, so each row overlaps the next by about 10.
          // The outer tiles are raised to bend the row: with four tiles the outer ones rise by 6
          // and the inner ones by 2.
          const top = y + row * 21 - Math.abs(i - (count - 1) / 2) * 4;
          // The two reversals below put the bottom row first and the top row last, so that upper
          // tiles cover the heads of lower ones, while each row still runs from left to right.
          // Dropping the outer one would turn the roof upside down. The colour index starts one
          // further in each row: with three colours the rows begin 0, 1, 2, which makes diagonals.
          // The list of colours must not be empty.
          return form(
            blob([
              [left - 18, top - 12],
              [left + 18, top - 12],
              [left + 15, top + 8],
              [left, top + 19],
              [left - 15, top + 8],
            ]),
            colours[(i + row) % colours.length],
            3,
          );
        }).reverse()
      )
      .reverse(),
  );

/** A ruff between head and breast. */
const ruff = (x: number, y: number, colour: string, size = 1) =>
  place(
    form(
      soft([[-50, -14], [-20, -26], [16, -28], [50, -16], [64, 6], [48, 4], [44, 24], [24, 12], [10, 32], [-6,
        12], [-28, 26], [-34, 6], [-58, 10]], 6),
      colour,
    ),
    x,
    y,
    0,
    size,
  );

/**
 * Every entry starts from lord, so a change to a default there reaches each entry that does not
 * override it.
 */
export const bossBodies = {
  lord: {
    ...lord,
    // The ruff comes last because it has to cover the top of the trunk, where the head meets it.
    // At this place it reaches from y = -176 to -116.
    trunk: ({ feathers }) =>
      join(
        form(blob(lordShape), feathers),
        chest(26, -62, 58, 32, feathers),
        ruff(20, -148, lightOf(feathers)),
      ),
  },
  /** Tall, with a narrow waist: one who poses. */
  champion: {
    ...lord,
    face: [26, -222, 1.1],
    near: [-66, -150],
    far: [96, -144],
    hips: [[-18, -48], [34, -48]],
    rump: [-48, -78],
    wing: 1.45,
    // The shoulders are about 194 wide near y = -135 and the waist about 110 near -65. The outline
    // ends at -40, so the hips are raised to -48 to stay inside it.
    trunk: ({ feathers, tail }) =>
      join(
        form(
          blob([[20, -210], [62, -194], [104, -166], [112, -130], [88, -94], [66, -62], [26, -40], [-14, -44],
            [-44, -70], [-70, -108], [-82, -144], [-58, -176], [-18, -198]]),
          feathers,
        ),
        chest(30, -112, 44, 34, feathers),
        ruff(22, -180, mix(feathers, tail, 0.5)),
      ),
  },
  boulder: {
    ...lord,
    face: [34, -218, 0.86],
    // Uses the same fixed cream as the neck in the trunk instead of the bird's feathers; change
    // both together.
    skull: () => roundSkull({ feathers: '#fff1dc', tail: '' }),
    near: [-92, -132],
    far: [112, -126],
    hips: [[-34, -18], [44, -20]],
    wing: 1.5,
    foot: 1.3,
    // The order builds the pile: neck, upper block over its root, lower block, then the two
    // shoulders. The four small stones follow because they hide the seam between the blocks, near
    // y = -100. A stone at -58, -104 with size 17 spans x = -75 to -41. Light, shade, cracks and
    // moss go on top, and the pale dots must come after the moss they lie on. Only the tail colour
    // is used; as const keeps each row a tuple of numbers and a colour.
    trunk: ({ tail }) =>
      join(
        form(strand([[30, -150], [34, -206]], [54, 46]), '#fff1dc'),
        rock(
          [[-64, -112], [-40, -172], [14, -184], [76, -176], [116, -134], [122, -84], [60, -70], [-30, -72]],
          lightOf(tail),
          22,
        ),
        rock([[-84, -98], [10, -112], [104, -98], [122, -58], [88, -14], [-58, -12], [-100, -52]], tail, 24),
        rock(
          [[-118, -134], [-86, -182], [-36, -186], [-22, -146], [-54, -106], [-100, -104]],
          mix(tail, '#8a8f9a', 0.4),
          18,
        ),
        rock(
          [[78, -178], [122, -158], [136, -120], [112, -98], [80, -110], [66, -148]],
          mix(tail, '#8a8f9a', 0.4),
          16,
        ),
        ...([
          [-58, -104, 17, '#8f958f'],
          [-22, -112, 13, '#b5b3a2'],
          [74, -106, 19, '#8a8f9a'],
          [106, -92, 12, '#b5b3a2'],
        ] as const).map(([x, y, size, colour]) =>
          rock(
            [
              [x - size, y + size * 0.5],
              [x - size * 0.7, y - size * 0.7],
              [x + size * 0.4, y - size],
              [x + size, y - size * 0.1],
              [x + size * 0.6, y + size * 0.8],
            ],
            colour,
            5,
          )
        ),
        patch(soft([[16, -92], [70, -84], [98, -58], [80, -50], [30, -68]], 10), lightOf(tail), 0.6),
        patch(soft([[-78, -60], [-44, -36], [-44, -20], [-60, -20]], 8), shadeOf(tail), 0.6),
        crack('M-40 -100L-30 -78L-46 -62L-34 -46M96 -44L76 -40L68 -22M40 -174L48 -152L36 -138'),
        form(
          blob([[-120, -136], [-104, -168], [-80, -188], [-38, -190], [-28, -172], [-44, -160], [-50, -170], [
            -64,
            -154,
          ], [-76, -164], [-86, -140], [-98, -146], [-106, -128]]),
          '#7fae4f',
        ),
        form(
          blob([[78, -180], [112, -166], [136, -130], [126, -126], [116, -140], [106, -138], [100, -156], [86,
            -158]]),
          '#7fae4f',
        ),
        form(
          blob([[-92, -62], [-76, -66], [-56, -52], [-62, -42], [-76, -50], [-84, -42], [-98, -48]]),
          '#7fae4f',
          3,
        ),
        ...[[-92, -166], [-60, -180], [110, -154], [-78, -57]].map(([x, y]) =>
          patch(oval(x, y, 5, 3.4), '#b5d67a')
        ),
      ),
  },
  idol: {
    ...lord,
    face: [20, -178, 1.08],
    near: [-76, -126],
    far: [98, -120],
    skull: undefined,
    // The head is part of this outline, which rises to y = -236 around the face at -178, so the
    // skull from lord is switched off. The breast plate comes after the tail-coloured patches and
    // covers the inner edge of the lowest one on the right.
    trunk: ({ feathers, tail }) =>
      join(
        form(
          soft([[-36, -222], [20, -236], [72, -220], [78, -166], [112, -128], [104, -52], [76, -18], [-50,
            -18], [-88, -52], [-94, -130], [-46, -164]], 18),
          feathers,
        ),
        patch(soft([[40, -226], [68, -214], [70, -180], [54, -176]], 8), tail, 0.7),
        patch(soft([[-90, -100], [-66, -110], [-60, -70], [-82, -56]], 9), tail, 0.7),
        patch(blob([[72, -60], [100, -76], [98, -44], [78, -22]]), tail, 0.7),
        form(
          soft([[-46, -122], [18, -112], [86, -122], [80, -58], [50, -34], [-10, -34], [-40, -58]], 12),
          mix(feathers, '#d8a45e', 0.5),
        ),
        crack('M92 -150L74 -140L80 -126M-70 -40L-54 -48L-50 -66', '#5f3a2a'),
      ),
  },
  turkey: {
    ...lord,
    face: [46, -206, 0.98, 4],
    near: [-60, -100],
    far: [92, -100],
    rump: [-42, -90],
    hips: [[-22, -30], [40, -30]],
    wing: 1.12,
    foot: 1.5,
    // Keeps the head bald in the colour of the neck, whatever the plumage.
    skull: () => roundSkull({ feathers: baldBlue, tail: '' }),
    // The neck bends forward to x = 72 and back to 48 while it narrows from 74 to 42. The trunk
    // follows it and hides its root. Of the three tile colours only the middle one is mixed with
    // the feathers, so the breast stays mostly red on any bird.
    trunk: ({ feathers }) =>
      join(
        form(strand([[34, -86], [72, -130], [48, -168], [50, -206]], [74, 60, 46, 42]), baldBlue),
        stroke('M58 -146q10 6 18 0M46 -168q8 6 16 0M68 -122q10 4 18 -2', 3, shadeOf(baldBlue)),
        ...[[42, -150], [70, -138], [60, -112]].map(([x, y]) => patch(oval(x, y, 5, 4), '#e2504a')),
        form(
          blob([[20, -142], [70, -132], [104, -96], [100, -54], [62, -26], [6, -20], [-52, -32], [-84, -66], [
            -74,
            -108,
          ], [-34, -136]]),
          feathers,
        ),
        tiles(22, -112, [4, 5, 4], ['#c9423a', mix(feathers, '#e2504a', 0.45), '#a8383f']),
      ),
  },
  boneKing: {
    ...lord,
    face: [26, -196, 1.12],
    near: [-44, -140],
    far: [78, -128],
    hips: [[-40, -40], [8, -40]],
    rump: [-62, -72],
    wing: 1.7,
    foot: 1.4,
    // The crack and the dent use the skull's own coordinates, close to 0, 0, not those of the
    // body, whose face is at y = -196.
    skull: () =>
      join(boneSkull, stroke('M-24 -32L-14 -20L-22 -10L-16 -2', 3.2), patch(oval(34, -20, 4, 3), '#d8c9b4')),
    // The joints come first, so that pelvis and ribs overlap them; each is drawn at 0, 0 and
    // repeated at the listed points. The dark shape must lie under the ribs to show as a hollow
    // between them. Each rib is centred on x = 24: the top one, with y = -134 and a half width of
    // 44, runs from -20, -138 to 68, -140 and sags to about -126 between. The breastbone comes
    // last to cross them all.
    trunk: () =>
      join(
        scattered(
          () => form(oval(0, 0, 15, 11), '#f8f0df', 3),
          [-26, -66],
          [-8, -78],
          [18, -152],
          [24, -168],
        ),
        form(blob([[-70, -70], [-44, -82], [-10, -66], [2, -46], [-20, -32], [-58, -38]]), '#e6d9c2'),
        patch(oval(-36, -56, 10, 8), '#4b3a6a'),
        form(
          blob([[-26, -140], [26, -152], [74, -136], [84, -106], [62, -70], [24, -62], [-18, -74], [-36,
            -106]]),
          '#4b3a6a',
        ),
        ...([[-134, 44], [-113, 55], [-92, 50], [-73, 36]] as const).map(([y, wide]) =>
          bar(
            curve([24 - wide, y - 4], [24 - wide * 0.4, y + 8], [24 + wide * 0.5, y + 8], [24 + wide, y - 6]),
            13,
            '#f8f0df',
          )
        ),
        bar(curve([28, -142], [32, -104], [28, -68]), 12, '#f8f0df'),
      ),
  },
  phantom: {
    ...lord,
    hips: undefined,
    face: [24, -164, 1.16],
    skull: undefined,
    near: [-64, -112],
    far: [88, -108],
    // The body ends in a trail towards the lower left instead of legs, so hips are cleared. The
    // pale patch repeats outline points such as -62, 4 and -132, -14 to keep its edge on the rim;
    // move both together.
    trunk: ({ feathers }) =>
      join(
        form(
          blob([[18, -222], [64, -210], [88, -170], [104, -118], [100, -72], [70, -44], [28, -40], [4, -22], [
            -36,
            -16,
          ], [-62, 4], [-104, 8], [-132, -14], [-116, -18], [-96, -30], [-94, -54], [-84, -96], [-62, -166], [
            -26,
            -210,
          ]]),
          feathers,
        ),
        patch(
          blob([[-60, -40], [-10, -34], [-36, -16], [-62, 4], [-104, 8], [-132, -14], [-110, -18], [-84,
            -26]]),
          '#c9e4ff',
          0.4,
        ),
        chest(34, -84, 52, 28, feathers),
      ),
  },
  magma: {
    ...lord,
    near: [-76, -118],
    // The skull takes the feather colour to match the trunk. The glowing patch is in the skull's
    // own coordinates.
    skull: ({ feathers }: Plumage) =>
      join(
        roundSkull({ feathers, tail: '' }),
        patch(soft([[-34, 10], [-20, 12], [-16, 30], [-32, 22]], 4), '#ffd84f', 0.8),
      ),
    // The heat lies under the crust: a large glow, a smaller and brighter one, then the veins. The
    // six plates follow in the tail colour, and the glow shows only in the gaps between them, so
    // larger plates would smother it. The check against Point[][] keeps the corners as pairs,
    // which rock needs.
    trunk: ({ feathers, tail }) =>
      join(
        form(blob(lordShape), feathers),
        patch(oval(30, -82, 62, 56), '#ffb23a', 0.75),
        patch(oval(34, -76, 38, 34), '#ffd25a', 0.8),
        lavaGlow('M-30 -100L10 -84L0 -56L34 -38M10 -84L52 -96M60 -60L86 -70'),
        ...(
          [
            [[-104, -110], [-80, -160], [-30, -184], [-16, -156], [-40, -130], [-46, -98], [-84, -84]],
            [[60, -172], [96, -148], [118, -104], [96, -94], [78, -118], [50, -134]],
            [[-98, -72], [-56, -82], [-34, -56], [-44, -22], [-76, -36]],
            [[-22, -46], [8, -52], [24, -30], [8, -12], [-24, -16]],
            [[52, -52], [78, -62], [104, -62], [84, -24], [50, -20], [40, -34]],
            [[16, -124], [44, -122], [42, -104], [18, -98], [4, -108]],
          ] satisfies Point[][]
        ).map((points) => rock(points, tail, 9)),
        crack('M-84 -134L-62 -132L-56 -148M90 -136L82 -122', '#ff8f2e'),
      ),
  },
  cloak: {
    ...lord,
    face: [20, -162, 1.02],
    skull: undefined,
    near: [-58, -108],
    far: [82, -106],
    // The hem swings between about y = -20 and 6, so its tips hang slightly below the ground line.
    // The hood lies over the cloak and the dark opening over the hood. The face at 20, -162 falls
    // inside that opening, which has a fixed colour and stays dark with any plumage; the skull is
    // cleared so that it does not fill the opening.
    trunk: ({ feathers, tail }) =>
      join(
        form(
          soft([[18, -236], [52, -222], [78, -184], [88, -136], [108, -70], [124, -8], [96, -20], [80, 2], [
            54,
            -16,
          ], [30, 6], [8, -14], [-20, 4], [-42, -16], [-70, 2], [-82, -20], [-112, -6], [-94, -74], [-62,
            -140], [-48, -192], [-20, -230]], 9),
          feathers,
        ),
        form(
          blob([[18, -236], [54, -222], [82, -180], [80, -132], [52, -108], [10, -104], [-34, -112], [-60,
            -142], [-50, -192], [-20, -228]]),
          mix(feathers, tail, 0.3),
        ),
        form(
          blob([[24, -212], [54, -198], [68, -168], [62, -138], [30, -122], [-8, -126], [-30, -150], [-26,
            -184], [-4, -206]]),
          '#241a33',
        ),
        stroke('M-60 -90Q-70 -50 -64 -22M96 -92Q94 -50 88 -26M20 -92Q22 -50 18 -24', 3.4, shadeOf(feathers)),
      ),
  },
} satisfies Record<string, Body>;
