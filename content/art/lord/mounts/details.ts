/** What a horse may wear or be made of. */
import { type Art, curve, form, ink, join, oval, palette, patch, place, type Point, soft, star, strand,
  stroke } from '../../board/index.ts';
import { flame, flat, gem, gleam, glow, icicle, spark, twinkle } from '../bits.ts';
import { bodyShape } from './horse.ts';

const { gold, red } = palette;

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
        ] satisfies Point[][]).map((spine) => flame(spine, [32, 42, 26, 3])),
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
