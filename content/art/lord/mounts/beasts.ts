/** Mounts that are no horses. Each gives the same pieces as the horse. */
import { type Art, bar, blob, box, curve, form, ink, join, mix, oval, palette, patch, place, type Point,
  shadeOf, soft, star, strand, stroke } from '../../board/index.ts';
import { cloud, flat, gem, glow, twinkle } from '../bits.ts';
import { bodyShape, eye, horseLeg, neckRoot } from './horse.ts';

const { gold, red } = palette;

/** The pieces of a mount; `leg` gets the x of its hip. */
export interface Beast {
  body: () => Art;
  head: () => Art;
  tail: () => Art;
  leg: (x: number, far: boolean) => Art;
  wing?: () => Art;
  behind?: () => Art;
}

const paw = (colour: string, claw: string) => (x: number, far: boolean) => {
  const tone = far ? shadeOf(colour) : colour;
  return join(
    form(strand([[x, -56], [x + 1, -30], [x + 2, -12]], [40, 33, 30]), tone),
    form(blob([[x - 18, -5], [x - 13, -19], [x + 10, -20], [x + 24, -7], [x + 18, 2], [x - 13, 2]]), tone),
    ...[6, 14].map((dx) => stroke(`M${x + dx} -5L${x + dx + 2} 0`, 3.4, claw)),
  );
};
const stripes = (colour: string, width: number, ...paths: Point[][]) =>
  join(...paths.map((path) => stroke(curve(...path), width, colour)));

const wheel = (x: number, far: boolean, loose: boolean) =>
  place(
    join(
      form(oval(0, 0, 21), far ? '#8a5a36' : '#c9824a'),
      flat(stroke(oval(0, 0, 12.5), 3.4, '#8a4b2d')),
      stroke('M0 -13L0 13M-13 0L13 0', 4, '#8a4b2d'),
      form(oval(0, 0, 5), gold, 2.6),
    ),
    x,
    -21,
    loose ? 16 : 0,
  );

/** The toy: two planks, four wheels, and a look that has seen nothing. */
const woodenHorse: Beast = {
  body: () =>
    join(
      form(soft([[-78, -104], [74, -104], [80, -58], [-84, -58]], 13), '#d9a05f'),
      stroke(curve([-66, -92], [-10, -90], [62, -94]), 3, '#b5763c'),
      stroke(curve([-70, -70], [0, -74], [66, -70]), 3, '#b5763c'),
      ...[[-66, -66], [64, -66]].map(([x, y]) => form(oval(x, y, 4.4), '#8a4b2d', 2.2)),
    ),
  head: () =>
    join(
      form(
        soft([[38, -76], [62, -194], [84, -206], [108, -196], [158, -146], [154, -110], [112, -112], [92,
          -78]], 12),
        '#e6b573',
      ),
      form(soft([[72, -194], [70, -222], [92, -202]], 3), '#d9a05f'),
      stroke(curve([126, -124], [140, -120], [152, -126]), 4),
      patch(oval(144, -142, 3.6), ink),
      stroke(curve([74, -96], [82, -130], [78, -160]), 3, '#b5763c'),
      patch(oval(120, -130, 10, 6.6), '#e2433f', 0.5),
      eye('painted', '#e6b573'),
      ...[[64, -186], [54, -160], [48, -134], [42, -108]].map(([x, y], i) =>
        form(
          soft([[x - 17, y - 8], [x + 11, y - 12], [x + 8, y + 12], [x - 12, y + 13]], 5),
          i % 2 ? '#d8412f' : '#f2a23a',
          3,
        )
      ),
      bar(curve([108, -112], [60, -100], [22, -112]), 4.6, red),
    ),
  tail: () =>
    join(
      ...[-1, 0, 1].map((i) =>
        form(strand([[-78, -88], [-104, -92 + i * 9], [-124, -68 + i * 15]], [7, 9, 5]), '#f2a23a', 3)
      ),
      form(box(-92, -97, 15, 17, 4), '#d8412f', 3),
    ),
  leg: (x, far) =>
    join(
      form(strand([[x, -60], [x, -24]], [15, 15]), far ? '#a87040' : '#c98d50'),
      wheel(x, far, x > 50 && !far),
    ),
};

const tigerStripe = '#8f8aa6';
const whiteTiger: Beast = {
  behind: () => glow(0, -90, 156, '#fff6c9', 0.75),
  body: () =>
    join(
      form(bodyShape, '#fffaf0'),
      stripes(
        tigerStripe,
        8,
        [[-72, -98], [-64, -80], [-70, -66]],
        [[-54, -40], [-50, -54], [-58, -64]],
        [[44, -102], [50, -84], [42, -70]],
        [[30, -40], [34, -54]],
        [[66, -92], [68, -78]],
      ),
      stripes('#ffe9a0', 3, [[-60, -94], [-54, -78]], [[56, -94], [60, -78]]),
    ),
  head: () =>
    join(
      form(strand([[46, -78], [72, -106], [92, -132]], [62, 60, 56]), '#fffaf0'),
      neckRoot('#fffaf0'),
      stripes(tigerStripe, 7, [[46, -104], [58, -96]], [[52, -76], [62, -82]]),
      form(oval(66, -188, 17), '#fffaf0'),
      patch(oval(67, -186, 8.5), '#f2a08a'),
      form(oval(130, -186, 14, 15), '#fffaf0'),
      patch(oval(130, -184, 7), '#f2a08a'),
      form(
        soft([[52, -150], [62, -180], [98, -196], [132, -180], [146, -150], [138, -118], [100, -102], [66,
          -110], [46, -128]], 14),
        '#fffaf0',
      ),
      form(
        blob([[104, -132], [128, -136], [148, -124], [138, -108], [118, -104], [104, -114]]),
        '#ffffff',
        2.8,
      ),
      form(soft([[120, -137], [138, -136], [130, -125]], 3), '#f2806e', 2.8),
      stroke(curve([118, -117], [128, -114], [130, -124], [134, -115], [142, -118]), 3.4),
      stripes(
        tigerStripe,
        7.4,
        [[98, -190], [98, -174]],
        [[84, -186], [86, -176]],
        [[113, -187], [111, -176]],
        [[52, -148], [66, -146]],
        [[54, -128], [68, -132]],
      ),
      patch(oval(94, -122, 10, 6.6), '#f2604e', 0.4),
      eye('bright', '#fffaf0', [84, -148], 0.86),
      eye('bright', '#fffaf0', [121, -150], 0.74),
      form(box(54, -106, 44, 13, 6), red, 3),
      gem(78, -96, 8, gold),
    ),
  tail: () =>
    join(
      bar(curve([-82, -80], [-116, -70], [-138, -96], [-128, -132], [-148, -148]), 17, '#fffaf0'),
      stripes(
        tigerStripe,
        7,
        [[-112, -80], [-108, -66]],
        [[-140, -106], [-126, -102]],
        [[-138, -126], [-122, -124]],
      ),
    ),
  leg: paw('#fffaf0', '#8f8aa6'),
};

const wool = '#fff3dc';
const racingRam: Beast = {
  body: () =>
    join(
      form(soft(star(-6, -74, 94, 80, 15).map(([x, y]): Point => [x, -74 + (y + 74) * 0.5]), 12), wool),
      ...[[-62, -86], [-44, -60], [50, -84], [40, -58], [-76, -66], [62, -66]].map(
        ([x, y]) => stroke(curve([x - 8, y], [x, y - 8], [x + 8, y], [x + 1, y + 5]), 3, '#d9b98f'),
      ),
    ),
  head: () =>
    join(
      form(strand([[50, -92], [68, -114], [88, -140]], [46, 44, 40]), wool),
      neckRoot(wool, -66),
      form(
        blob([[68, -164], [86, -186], [112, -184], [136, -158], [152, -134], [142, -114], [116, -110], [84,
          -116], [66, -138]]),
        '#c98a62',
      ),
      patch(oval(142, -134, 3.4, 4.4), ink),
      stroke(curve([120, -117], [132, -113], [144, -119]), 3.6),
      form(soft(star(92, -188, 33, 24, 9), 7), wool),
      bar(
        curve([98, -180], [62, -206], [30, -180], [36, -142], [66, -136], [72, -158], [56, -164]),
        23,
        '#e0a85a',
      ),
      ...[[76, -202, 78, -184], [46, -204, 56, -188], [26, -176, 44, -174], [30, -146, 46, -154]].map(
        ([x, y, toX, toY]) => stroke(curve([x, y], [toX, toY]), 3.6, '#a8703a'),
      ),
      stroke(curve([84, -164], [110, -166], [134, -154]), 12),
      stroke(curve([84, -164], [110, -166], [134, -154]), 7, '#d8412f'),
      form(oval(113, -153, 20, 18), gold),
      form(oval(113, -153, 13, 11.5), '#8fe0f0', 3),
      patch(oval(115, -151, 5.4, 6.6), ink),
      patch(oval(119, -157, 3.4), '#ffffff'),
    ),
  tail: () => form(soft(star(-98, -84, 22, 16, 8), 6), wool),
  leg: (x, far) => horseLeg({ coat: '#c98a62', mane: wool, hoof: '#5d3a30' }, x, far),
};

const blue = '#5fb0ec';
const babyDragon: Beast = {
  body: () =>
    join(
      form(
        blob([[-86, -70], [-70, -102], [-20, -108], [40, -104], [74, -84], [72, -48], [38, -26], [-30, -24], [
          -74,
          -38,
        ]]),
        blue,
      ),
      patch(blob([[-62, -42], [-20, -50], [40, -50], [66, -46], [34, -29], [-28, -27]]), '#ffe9b0'),
      ...[-40, -16, 8, 32].map((x) => stroke(curve([x, -47], [x + 3, -36], [x, -28]), 2.8, '#e0b86a')),
    ),
  head: () =>
    join(
      form(strand([[44, -74], [66, -106], [84, -134]], [60, 54, 50]), blue),
      neckRoot(blue),
      ...[[56, -168, -24], [40, -140, -34], [26, -114, -40]].map(([x, y, turn]) =>
        place(form(soft([[-14, 6], [0, -20], [14, 6]], 4), '#ffb04a', 3), x, y, turn)
      ),
      form(
        blob([[50, -160], [68, -194], [104, -200], [132, -180], [156, -152], [158, -126], [134, -108], [96,
          -106], [62, -120]]),
        blue,
      ),
      ...[[76, -194, -10], [104, -200, 10]].map(([x, y, turn]) =>
        place(form(strand([[0, 6], [0, -14], [8, -28]], [15, 13, 4]), '#ffe9b0', 3), x, y, turn)
      ),
      patch(blob([[126, -138], [152, -138], [154, -124], [134, -111], [106, -110], [116, -124]]), '#a5dcff'),
      patch(oval(146, -138, 3.4, 4), ink),
      stroke(curve([108, -118], [128, -112], [152, -122]), 4),
      form(soft([[132, -116], [140, -117], [137, -106]], 1.5), '#ffffff', 2.4),
      patch(oval(88, -126, 12, 8), '#f2705e', 0.45),
      eye('bright', blue, [106, -154], 1.25),
    ),
  tail: () =>
    join(
      form(strand([[-70, -62], [-112, -52], [-140, -74], [-150, -100]], [46, 36, 24, 8]), blue),
      form(soft([[-150, -92], [-172, -110], [-152, -112], [-146, -134], [-134, -110]], 4), '#ffb04a', 3),
    ),
  leg: paw(blue, '#fff3d8'),
  wing: () =>
    join(
      form(
        soft([[-58, -100], [-72, -140], [-96, -152], [-92, -128], [-104, -122], [-88, -110], [-86, -98]], 5),
        '#ffb04a',
      ),
      stroke(curve([-62, -104], [-74, -124], [-90, -144]), 3, '#c9702a'),
    ),
};

const jade = '#2fae8a';
const cream = '#fff3d0';
/** Quality six: horse by its legs, dragon by its face, weather by its tail. */
const ancientDragon: Beast = {
  behind: () => join(glow(20, -120, 200, '#fff0a0', 0.8)),
  body: () =>
    join(
      form(bodyShape, jade),
      ...[[-72, -84], [-58, -68], [-72, -56], [-44, -52], [42, -90], [58, -76], [44, -62], [64, -56], [-20,
        -46], [6, -46], [28, -48]].map(
          ([x, y]) => stroke(`M${x - 8} ${y}q8 12 16 0`, 3, '#a5f0cf'),
        ),
      patch(blob([[-50, -40], [0, -44], [52, -42], [40, -36], [0, -33], [-44, -35]]), cream),
    ),
  head: () =>
    join(
      ...([
        [[46, -96], [8, -104], [-18, -130]],
        [[54, -124], [16, -140], [-6, -172]],
        [[64, -152], [30, -176], [16, -212]],
        [[78, -178], [54, -208], [50, -244]],
      ] satisfies Point[][]).map((spine, i) =>
        join(
          form(strand(spine, [38, 40, 3]), i % 2 ? '#ffb52e' : '#ff8a3c'),
          stroke(curve(...spine), 3, '#fff0a0'),
        )
      ),
      form(strand([[40, -68], [60, -108], [88, -150]], [66, 60, 56]), jade),
      neckRoot(jade),
      gem(62, -66, 13, '#ff6a4a'),
      twinkle(70, -74, 9),
      ...[[48, -92], [62, -108], [54, -122], [72, -132]].map(([x, y]) =>
        stroke(`M${x - 8} ${y}q8 12 16 0`, 3, '#a5f0cf')
      ),
      form(strand([[70, -56], [92, -94], [106, -122]], [22, 23, 18]), cream, 3),
      ...[[76, -104, 94, -100], [68, -84, 90, -78]].map(([x, y, toX, toY]) =>
        stroke(curve([x, y], [toX, toY]), 2.8, '#d9b878')
      ),
      ...[[86, -206, -16, 1.1], [116, -208, 8, 1]].map(([x, y, turn, size]) =>
        place(
          join(
            form(strand([[0, 8], [-2, -26], [-16, -52], [-10, -82]], [18, 16, 13, 3]), gold),
            form(strand([[-3, -28], [16, -44], [20, -66]], [12, 10, 3]), gold),
          ),
          x,
          y,
          turn,
          size,
        )
      ),
      form(strand([[74, -176], [48, -186], [34, -206]], [20, 20, 3]), jade, 3),
      form(
        blob([[56, -178], [70, -212], [106, -224], [138, -206], [156, -188], [178, -186], [192, -168], [186,
          -148], [162, -138], [126, -134], [82, -130], [58, -150]]),
        jade,
      ),
      form(blob([[102, -138], [138, -139], [176, -144], [170, -124], [142, -112], [106, -116]]), cream, 3),
      stroke(curve([98, -142], [112, -135], [140, -135], [170, -141], [186, -152]), 4.4),
      ...[136, 158].map((x) =>
        form(soft([[x - 6, -141], [x + 6, -141], [x + 1, -126]], 1.5), '#ffffff', 2.4)
      ),
      form(
        blob([[158, -186], [170, -200], [188, -192], [195, -172], [178, -166], [162, -172]]),
        mix(jade, '#ffffff', 0.3),
        3,
      ),
      patch(oval(184, -180, 4.4, 3.6), ink),
      patch(oval(92, -148, 14, 9), '#f2705e', 0.55),
      eye('bright', jade, [114, -174], 1.3),
      form(strand([[88, -202], [112, -211], [140, -194]], [6, 16, 4]), gold, 3),
      ...[
        [[182, -160], [212, -150], [206, -118], [230, -100]],
        [[176, -154], [194, -128], [178, -104], [194, -80]],
      ].map(
        (path) => form(strand(path as Point[], [9, 9, 7, 2]), gold, 3),
      ),
      cloud([[94, -116, 17], [118, -106, 16], [74, -130, 14], [136, -96, 11]], '#fffaf0', '#8fd0e0'),
    ),
  tail: () =>
    join(
      glow(-136, -96, 78, '#ffffff', 0.6),
      cloud(
        [[-92, -80, 20], [-118, -94, 27], [-152, -112, 33], [-184, -144, 25], [-172, -174, 17], [-150, -180,
          10]],
        '#fffaf0',
        '#8fd0e0',
      ),
    ),
  leg: (x, far) =>
    join(
      horseLeg({ coat: jade, mane: gold, hoof: gold, sock: cream }, x, far),
      far ? undefined : cloud([[x - 15, 0, 12], [x + 15, -1, 13], [x, 3, 12]], '#fffaf0', '#8fd0e0'),
    ),
};

export const beasts = { woodenHorse, whiteTiger, racingRam, babyDragon, ancientDragon };
export type BeastName = keyof typeof beasts;
