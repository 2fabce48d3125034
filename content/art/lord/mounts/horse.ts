/** The horse in pieces. It looks to the right and stands on y = 0; whoever rides it sits at `saddlePoint`. */
import { type Art, blob, box, cap, curve, form, ink, join, lightOf, oval, palette, patch, place, type Point,
  shadeOf, soft, star, strand, stroke } from '../../board/index.ts';
import { flame, flat, gem, gleam, glow, icicle, spark, twinkle } from '../bits.ts';

const { gold, red } = palette, dark = '#3b1a24';

// ---------------------------------------------------------------- eyes: the whole temper of an animal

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

// ---------------------------------------------------------------- the common horse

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

// ---------------------------------------------------------------- what a horse may wear or be made of

export type Detail = 'head' | 'body' | 'tail' | 'behind' | 'legs';
const bridle = (colour: string) =>
  join(
    ...[8.6, 4.6].map((width) =>
      join(...[[[143, -164], [134, -142], [125, -112]], [[128, -124], [94, -106], [44, -112]]].map(
        (path) => stroke(curve(...path as Point[]), width, width > 5 ? ink : colour),
      ))
    ),
    form(oval(128, -125, 6), gold, 2.6),
  );

/** A band of light on polished metal. */
const sheen = (band: Point[]) => patch(soft(band, 4), '#fffbe0', 0.85);

export const details: Record<string, { on: Detail; art: () => Art }> = {
  bridle: { on: 'head', art: () => bridle(red) },
  goldBridle: { on: 'head', art: () => bridle(gold) },
  darkBridle: { on: 'head', art: () => bridle('#7a5a8a') },
  boltBlaze: {
    on: 'head',
    art: () =>
      form(
        soft([[130, -176], [121, -160], [131, -159], [126, -142], [145, -158], [136, -160], [142, -170]], 2),
        '#ffd23f',
        2.8,
      ),
  },
  browSpot: {
    on: 'head',
    art: () =>
      join(
        patch(oval(138, -158, 7, 9), '#ffffff'),
        place(
          form('M0 -16C7 -6 10 0 10 5C10 11 5 14 0 14C-5 14 -10 11 -10 5C-10 0 -7 -6 0 -16Z', '#9adcf5', 3),
          148,
          -196,
          14,
          0.9,
        ),
      ),
  },
  hareEars: {
    on: 'head',
    art: () =>
      join(
        form(strand([[98, -184], [112, -226], [104, -268]], [18, 30, 10]), '#c9352f'),
        patch(strand([[102, -196], [111, -226], [106, -254]], [6, 14, 5]), '#ffb09a'),
        form(strand([[78, -184], [72, -222], [36, -246], [20, -232]], [20, 32, 26, 8]), '#e8453c'),
        patch(strand([[78, -194], [71, -220], [40, -238]], [6, 15, 8]), '#ffb09a'),
      ),
  },
  bronzeMask: {
    on: 'head',
    art: () =>
      join(
        form(
          soft([[84, -190], [112, -194], [134, -172], [156, -148], [160, -130], [136, -132], [120, -138], [
            122,
            -166,
          ], [104, -172], [92, -160], [90, -134], [78, -140]], 6),
          '#f0bd62',
        ),
        stroke(curve([112, -186], [134, -164], [150, -146]), 3.4, '#fff3c4'),
        ...[[82, -172], [82, -148], [136, -142]].map(([x, y]) => form(oval(x, y, 3.4), '#a8652a', 2)),
        form(
          soft([[116, -190], [110, -228], [92, -246], [64, -244], [40, -222], [24, -186], [18, -146], [36,
            -136], [46, -168], [62, -188], [84, -196]], 7),
          '#d8412f',
        ),
        ...[[104, -230, 100, -200], [82, -240, 84, -206], [58, -230, 68, -204], [36, -204, 54, -190], [24,
          -170, 42, -166]].map(
            ([x, y, toX, toY]) => stroke(curve([x, y], [toX, toY]), 3.2, '#9c2a35'),
          ),
      ),
  },
  goldPlates: {
    on: 'head',
    art: () =>
      join(
        form(soft([[78, -188], [108, -194], [134, -170], [128, -154], [110, -172], [88, -174]], 5), gold),
        gem(118, -179, 6, '#e2433f'),
      ),
  },
  sunChest: {
    on: 'head',
    art: () =>
      join(
        form(soft([[36, -104], [72, -98], [84, -66], [62, -40], [34, -58]], 9), gold),
        form(soft(star(58, -72, 17, 10, 9), 2), '#fff3c4', 2.8),
      ),
  },
  halo: {
    on: 'behind',
    art: () =>
      join(
        glow(100, -156, 112, '#fff0a0', 0.85),
        flat(join(stroke(oval(96, -160, 72), 11), stroke(oval(96, -160, 72), 6, '#ffe27a'))),
      ),
  },
  horn: {
    on: 'head',
    art: () =>
      join(
        glow(140, -214, 46, '#ffe9ff', 0.95),
        place(
          join(
            form(soft([[-10, 0], [10, 0], [0, -58]], 2), '#ffe9a8'),
            ...[-10, -23, -36].map((y) =>
              stroke(`M${-8 - y * -0.13} ${y}L${8 + y * 0.13} ${y - 6}`, 3, '#d99a3c')
            ),
          ),
          120,
          -184,
          30,
        ),
        twinkle(150, -238, 13),
      ),
  },
  rivets: {
    on: 'body',
    art: () =>
      join(
        sheen([[-78, -92], [-66, -98], [-72, -58], [-80, -62]]),
        sheen([[-60, -100], [-54, -102], [-60, -52], [-66, -54]]),
        sheen([[52, -100], [62, -96], [60, -54], [50, -50]]),
        stroke(curve([-38, -104], [-34, -70], [-40, -38]), 3.4, '#b5722a'),
        stroke(curve([40, -104], [46, -70], [40, -40]), 3.4, '#b5722a'),
        ...[[-76, -78], [-74, -62], [-50, -50], [54, -54], [66, -68], [66, -86]].map(([x, y]) =>
          form(oval(x, y, 4), '#fff0b8', 2)
        ),
      ),
  },
  shines: {
    on: 'head',
    art: () =>
      join(
        sheen([[62, -134], [74, -142], [66, -98], [52, -92]]),
        sheen([[112, -186], [120, -182], [134, -160], [130, -158]]),
        stroke(curve([84, -112], [72, -90], [52, -78]), 3.4, '#b5722a'),
        twinkle(136, -180, 15),
        twinkle(58, -84, 11),
        form(oval(92, -120, 4), '#fff0b8', 2),
        gem(119, -179, 6, '#e2433f'),
      ),
  },
  iceArmour: {
    on: 'head',
    art: () =>
      join(
        ...([[62, -176, -52, 40], [74, -188, -30, 54], [90, -196, -8, 64], [106, -194, 12, 52]] as const).map(
          ([x, y, turn, length]) =>
            place(
              form(
                soft([[-10, 6], [-8, -length * 0.6], [0, -length], [8, -length * 0.55], [10, 6]], 2),
                '#5fd0e8',
                3,
              ),
              x,
              y,
              turn,
            ),
        ),
        form(
          soft(
            [[72, -184], [106, -196], [132, -174], [156, -148], [140, -142], [118, -168], [94, -174]],
            2.5,
          ),
          '#a5f0fa',
        ),
        stroke(curve([108, -188], [130, -168]), 4, '#ffffff'),
      ),
  },
  iceChest: {
    on: 'head',
    art: () =>
      join(
        form(
          soft([[34, -104], [66, -112], [92, -84], [80, -72], [88, -46], [62, -50], [44, -34], [34, -64]], 3),
          '#5fd0e8',
        ),
        stroke(curve([54, -98], [74, -82]), 4.6, '#eaffff'),
        ...[56, 74].map((x) => icicle(x, -46, 22, 11)),
      ),
  },
  blueFire: { on: 'legs', art: () => join() },
  fireMane: {
    on: 'head',
    art: () =>
      join(
        gleam(66, -186, 84, '#ff7a2e', 0.5),
        ...([
          [[34, -104], [4, -124], [0, -150], [-18, -166]],
          [[46, -132], [16, -158], [18, -186], [0, -208]],
          [[60, -156], [38, -190], [46, -218], [30, -244]],
          [[76, -174], [64, -212], [80, -240], [66, -272]],
          [[96, -182], [98, -212], [112, -228], [108, -256]],
        ] as Point[][]).map((spine) => flame(spine, [32, 42, 26, 3])),
        ...[[166, -128], [176, -140]].map(([x, y], i) => patch(oval(x, y, 5 - i * 1.6), '#ffb04a')),
      ),
  },
  fireTail: {
    on: 'tail',
    art: () =>
      join(
        glow(-122, -92, 76, '#ff6a2e', 0.7),
        flame([[-76, -84], [-116, -82], [-140, -112], [-172, -132]], [26, 44, 34, 3]),
        flame([[-80, -78], [-118, -64], [-144, -78], [-170, -76]], [22, 32, 22, 3]),
      ),
  },
  embers: {
    on: 'body',
    art: () =>
      join(
        ...[
          [[-76, -72], [-62, -60], [-66, -48]],
          [[48, -96], [60, -80], [52, -64], [62, -52]],
          [[-44, -46], [-26, -52], [-10, -44]],
        ].map(
          (path) =>
            join(
              stroke(curve(...path as Point[]), 7, '#d8412f'),
              stroke(curve(...path as Point[]), 3.2, '#ffc94a'),
            ),
        ),
      ),
  },
  /** The horse is here already; its shadow is still on the way. */
  lateShadow: {
    on: 'behind',
    art: () => ({
      rim: '',
      paint: [[-92, 0.24], [-48, 0.4]].map(([x, strength]) =>
        `<g opacity="${strength}" transform="translate(${x} 0)">` + join(
          patch(bodyShape, '#5f4fa8'),
          patch(
            strand([[-80, -88], [-108, -104], [-132, -80], [-128, -46], [-146, -28]], [20, 32, 38, 28, 3]),
            '#5f4fa8',
          ),
          ...[-60, -34, 42, 66].map((x) =>
            patch(strand([[x, -56], [x - 6, -30], [x - 12, -1]], [36, 27, 27]), '#5f4fa8')
          ),
        ).paint + '</g>'
      ).join(
        '',
      ),
    }),
  },
  sparks: {
    on: 'behind',
    art: () =>
      join(
        spark([[-132, -30], [-108, -48], [-112, -26], [-88, -40]], 6),
        spark([[-122, -4], [-104, -16], [-106, -2], [-88, -12]], 5),
        spark([[92, -34], [112, -50], [112, -28], [134, -42]], 6),
      ),
  },
};
